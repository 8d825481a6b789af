import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Sheet } from '@/components/dialogs/Sheet'
import { getHasOpenModule } from '@/components/modules/ModuleHelpers'
import { useAppEvent } from '@/hooks/useAppEvent'
import { Pressable } from '@/platform/Pressable'
import { afterFirstRow } from '@/router/firstRow'
import { color, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { ModuleType } from '@/utils/numberings'
import { SH, ST, SW } from '@/utils/ScreenUtils'

const ENTRIES = [
  { name: '发布需求', id: 8, MODULE_TYPE: ModuleType.homeServices },
  { name: '发布闲置', id: 1, MODULE_TYPE: ModuleType.secondHand },
  { name: '发布租房', id: 3, MODULE_TYPE: ModuleType.houses },
  { name: '发布求租', id: 7, MODULE_TYPE: ModuleType.houses },
  { name: '发布求职', id: 2, MODULE_TYPE: ModuleType.jobs },
  { name: 'Ovani圈儿', id: 5, MODULE_TYPE: ModuleType.circle },
  { name: 'Ovani拼车', id: 4, MODULE_TYPE: ModuleType.carpool },
] as const

export type PublishEntry = (typeof ENTRIES)[number]

interface Props {
  visible: boolean
  /** The menu stays open: its screen closes it. */
  handleClick(entry: PublishEntry): void
  requestClose(): void
}

/** What can be published on this platform. */
export function PublishMenu({ visible, handleClick, requestClose }: Props) {
  /** Null without an answer. */
  const [entries, setEntries] = useState<PublishEntry[] | null>()
  const filter = () =>
    void getHasOpenModule<PublishEntry>(ENTRIES).then(setEntries, () => setEntries((known = null) => known))
  useAppEvent(AppEvents.UPDATE_PAGE, filter)
  // Ahead, and when it opens empty: the first answer may have got lost.
  const fill = useEffectEvent(() => entries?.length || filter())
  useEffect(() => void (visible ? fill() : afterFirstRow(fill)), [visible])

  if (!visible) return null
  return (
    <Sheet opacity={0.6} onBack={requestClose} onOutside={requestClose} style={styles.sheet}>
      <View role="menu" style={styles.column}>
        {entries?.map((entry) => (
          <Pressable key={entry.id} role="menuitem" style={styles.entry} onPress={() => handleClick(entry)}>
            <Text style={styles.name}>{entry.name}</Text>
          </Pressable>
        ))}
        {entries === null && (
          <Pressable role="button" style={styles.entry} onPress={filter}>
            <Text style={styles.name}>加载失败，点此重试</Text>
          </Pressable>
        )}
        {entries?.length === 0 && <Text style={[look.body, styles.none]}>暂无开放模块，持续更新中...</Text>}
      </View>
      <PictureButton label="关闭" picture="/home/close1.png" width={50} onPress={requestClose} />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(40), pointerEvents: 'box-none' },
  column: { gap: SW(20) },
  entry: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(320),
    height: SH(90),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.lightGray,
    borderRadius: SH(45),
    backgroundColor: color.white,
  },
  name: { fontSize: ST(24), fontWeight: '700', color: '#3C3C3C' },
  none: { color: color.white },
})
