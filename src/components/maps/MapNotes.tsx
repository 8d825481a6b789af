/*
 * Stands in for what a map can't show yet. `MapNote` floats over a map that is there and follows
 * the state of its markers' loading, while `NoPosition` takes the whole place of a map and offers
 * to locate the user again.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useAction } from '@/hooks/useAction'
import type { LoadState } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { FailedView } from '../basics/EmptyView'
import { Text } from '../basics/Text'
import { usePosition } from '../place/usePosition'

interface Props {
  state: LoadState
  data: unknown[]
  refusal?: string
  reload(): void
  /** Says that there are none. */
  none: string
}

/** Over a map, as long as it lacks its markers. */
export function MapNote({ state, data, refusal, reload, none }: Props) {
  // Having rows isn't enough: during a reload, or after one failed, the note lies over markers
  // that are already there. It goes only when loading is done and brought at least one row.
  if (state === 'ready' && data.length) return null
  return (
    <View style={styles.note}>
      {state === 'loading' && <ActivityIndicator color={color.themeColor} />}
      {state === 'failed' && <FailedView isSmall retry={reload} refusal={refusal} />}
      {state === 'ready' && <Text style={look.secondary}>{none}</Text>}
    </View>
  )
}

/** In place of a map around the user, while nobody knows where that is. */
export function NoPosition() {
  const act = useAction()
  // Its result is dropped on a press, but awaited first, so that `act` gets a promise lasting as
  // long as the search.
  const locate = usePosition()
  return (
    <View style={styles.nowhere}>
      <Text style={look.body}>未获取到定位信息，</Text>
      <Pressable role="button" hitSlop={SH(30)} onPress={() => act(async () => void (await locate()))}>
        <Text style={look.link}>点击重新获取</Text>
      </Pressable>
    </View>
  )
}

/**
 * `note` is absolute and takes no room from the map, so its parent must be the box that holds the
 * map.
 */
const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: SH(24),
    alignSelf: 'center',
    maxWidth: SW(600),
    paddingVertical: SH(16),
    paddingHorizontal: SW(32),
    borderRadius: SH(36),
    backgroundColor: color.white,
    boxShadow: '0 1px 6px #0003',
  },
  nowhere: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
})
