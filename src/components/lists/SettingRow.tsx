/*
 * Draws one row with a title, a value at the right, an optional control and, if it can be pressed,
 * an arrow. `onPress` also decides the role and whether the row is one accessible element; without
 * it a control inside can be reached by itself.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Props {
  title: string
  /**
   * Its text is drawn even when empty, since its flexible width keeps control and arrow at the
   * end.
   */
  value?: string
  /** With it the row ends in an arrow. */
  onPress?(): void
  /** A control at the row's end. */
  children?: ReactNode
}

/** A line of a menu without pictures. */
export const SettingRow = ({ title, value, onPress, children }: Props) => (
  <Pressable role={onPress && 'button'} accessible={!!onPress} style={styles.row} onPress={onPress}>
    <Text style={look.body}>{title}</Text>
    <Text numberOfLines={1} style={[look.hint, styles.value]}>
      {value}
    </Text>
    {children}
    {onPress && <Icon picture="/moxBenefits/more.png" width={15} height={25} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.flexCenter,
    ...CommonStyles.borderLine_1px,
    height: SH(94),
    paddingHorizontal: SW(30),
    backgroundColor: color.white,
  },
  value: { flex: 1, marginHorizontal: SW(16), textAlign: 'right' },
})
