import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { FailedView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { Photo } from '@/components/media/Picture'
import type { LoadState } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { AtTop, CloseRoomButton } from './bars'

interface Loaded {
  state: LoadState
  refusal?: string
  reload(): void
}

/** In the middle of a room that could not be loaded. */
export const RoomFailure = ({ state, refusal, reload }: Loaded) =>
  state === 'failed' && (
    <View style={styles.middle}>
      <View style={styles.card}>
        <FailedView isSmall refusal={refusal} retry={reload} />
      </View>
    </View>
  )

/** Whole, since shops write on theirs. */
export const CoverPicture = ({ uri }: { uri?: string }) => (
  <Photo uri={uri} resizeMode="contain" style={styles.picture} />
)

interface Props {
  picture?: string
  live: Loaded
  /** Why there is nothing to see. Without a reason it is on its way. */
  reason?: string
  close(): void
}

/** Covers the whole room while there is nothing to see. Only the way out stays in reach. */
export const RoomCover = ({ picture, live, reason, close }: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <CoverPicture uri={picture} />
    {live.state !== 'failed' && (
      <View style={[styles.middle, styles.low]}>
        {reason ? (
          <Text style={[look.cardTitle, styles.reason]}>{reason}</Text>
        ) : (
          <ActivityIndicator color={color.white} />
        )}
      </View>
    )}
    <RoomFailure {...live} />
    <AtTop>
      <View style={styles.gap} />
      <CloseRoomButton onPress={close} />
    </AtTop>
  </View>
)

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, backgroundColor: color.black },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SW(60),
    pointerEvents: 'box-none',
  },
  low: { justifyContent: 'flex-end', paddingBottom: SH(100) },
  card: { padding: SW(30), borderRadius: SW(16), backgroundColor: color.white },
  reason: {
    paddingVertical: SW(16),
    paddingHorizontal: SW(30),
    borderRadius: SW(40),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    textAlign: 'center',
    color: color.white,
  },
  gap: { flex: 1, height: SW(104) },
})
