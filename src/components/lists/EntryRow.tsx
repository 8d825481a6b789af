/*
 * Draws a list of entries as pressable rows, each with its icon, a name on one line, a count badge
 * and an arrow. The rows come back as a bare array without a wrapper, so the parent decides how
 * they are laid out. A press runs the `open` of that entry.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { CountBadge } from '../basics/CountBadge'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Entry {
  /**
   * Also the React key, so two entries of one list must not share a name.
   */
  name: string
  /** An `Icon`, as the next two. */
  picture: string
  width: number
  height?: number
  /** What waits for the user behind it. */
  num?: Id
  open(): void
}

/** A menu of pages. */
export const EntryRow = ({ list, hideSidePadding }: { list: Entry[]; hideSidePadding?: boolean }) =>
  list.map(({ name, picture, width, height, num, open }, i) => (
    <Pressable key={name} role="button" style={[styles.entry, !hideSidePadding && styles.side]} onPress={open}>
      <View style={[styles.row, i > 0 && styles.line]}>
        <Icon picture={picture} width={width} height={height} />
        <Text numberOfLines={1} style={[look.secondary, styles.name]}>
          {name}
        </Text>
        <CountBadge count={num} style={styles.num} />
        <Icon picture="/moxBenefits/more.png" width={15} height={25} />
      </View>
    </Pressable>
  ))

/**
 * `name` takes the free width and so pushes badge and arrow to the right end.
 */
const styles = StyleSheet.create({
  entry: { backgroundColor: color.white },
  side: { paddingHorizontal: SW(30) },
  row: { flexDirection: 'row', alignItems: 'center', height: SH(94) },
  line: { borderTopWidth: SW(1), borderColor: color.borderBottomColor },
  name: { flex: 1, marginHorizontal: SW(15) },
  num: { marginRight: SW(10) },
})
