/*
 * Draws the two parts of a list that can be edited: rows which gain a tick, and a bar that ticks
 * everything or deletes what is ticked. Both read a `RowSelection` that is passed in, so nothing
 * is remembered here: a press calls `toggle` or `toggleAll`, and the ticks change once the
 * selection comes back changed.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { RowSelection } from '@/hooks/useRowSelection'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { SmallButton } from '../buttons/small'
import { RadioMark } from '../forms/Radio'

interface RowProps<Row> {
  /**
   * Has to be the selection that the list's `EditBar` gets too, or the ticks and the rows given to
   * `onDelete` drift apart.
   */
  selection: RowSelection<Row>
  /**
   * Looked up in `chosen` with `includes`, which compares objects by identity: an equal copy of a
   * chosen row shows no tick.
   */
  row: Row
  /** What a screen reader calls the mark. */
  label?: string
  style?: ViewStyle
  children: ReactNode
}

/** A row between the page's margins, with a mark before it while its list is edited. */
export const SelectableRow = <Row,>({ selection, row, label, style, children }: RowProps<Row>) => (
  <View style={[styles.row, style]}>
    {selection.isEditing && (
      <Mark label={label} isChosen={selection.chosen.includes(row)} onPress={() => selection.toggle(row)} />
    )}
    <View style={[styles.content, !selection.isEditing && styles.margin]}>{children}</View>
  </View>
)

interface BarProps<Row> {
  selection: RowSelection<Row>
  /** Said in place of deleting while nothing is chosen. */
  hint: string
  /**
   * Gets the chosen rows, never an empty list. Nothing is asked or reset here, so both are up to
   * the caller.
   */
  onDelete(rows: Row[]): void
}

/** Stands below a list while it is edited. */
export function EditBar<Row>({ selection: { isEditing, chosen, isAll, toggleAll }, hint, onDelete }: BarProps<Row>) {
  if (!isEditing) return null
  return (
    <View style={styles.bar}>
      <Mark isChosen={isAll} onPress={toggleAll}>
        <Text style={look.body}>全选</Text>
      </Mark>
      <SmallButton style={styles.delete} onPress={() => (chosen.length ? onDelete(chosen) : toast(hint))}>
        <Text style={CommonStyles.fourTeenTextTextThree}>{t('delete')}</Text>
      </SmallButton>
    </View>
  )
}

interface MarkProps {
  label?: string
  isChosen: boolean
  onPress(): void
  children?: ReactNode
}

/** A tick with the page's margin before it, as high as its row. */
export const Mark = ({ label, isChosen, onPress, children }: MarkProps) => (
  <Pressable role="checkbox" aria-label={label} aria-checked={isChosen} style={styles.mark} onPress={() => onPress()}>
    <RadioMark isChosen={isChosen} />
    {children}
  </Pressable>
)

/**
 * Outside editing the content has its own left margin of 30. While editing, the mark brings that
 * 30 as padding and adds 22 after the tick, so the content moves right by the tick's width plus
 * 22.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: { flex: 1, marginRight: SW(30) },
  margin: { marginLeft: SW(30) },
  mark: { flexDirection: 'row', alignItems: 'center', gap: SW(16), paddingLeft: SW(30), paddingRight: SW(22) },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: SH(108),
    borderTopWidth: 1,
    borderColor: color.borderBottomColor,
    backgroundColor: color.white,
  },
  delete: {
    alignSelf: 'center',
    height: SH(68),
    marginRight: SW(30),
    paddingHorizontal: SW(60),
    borderRadius: SH(34),
    backgroundColor: color.themeColor,
  },
})
