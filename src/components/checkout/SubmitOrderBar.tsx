/*
 * Draws the bar that ends a checkout, with the total at the left and the submit button at the
 * right. `uploadTo` and `disabled` pass straight through to `GuardedButton`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { Gap, Line } from '../cards/listing'

interface Props {
  amount: ReactNode
  title?: string
  uploadTo(): void
  disabled?: boolean
}

/** The foot of a checkout. */
export const SubmitOrderBar = ({ amount, title = '提交订单', ...button }: Props) => (
  <Line style={styles.bar}>
    <Text style={look.body}>合计：</Text>
    {amount}
    <Gap />
    <View>
      <GuardedButton title={title} {...button} />
    </View>
  </Line>
)

/**
 * `columnGap` 0 overrides the gap `Line` sets, so the amount follows its label directly.
 */
const styles = StyleSheet.create({
  bar: {
    columnGap: 0,
    height: SH(108),
    paddingHorizontal: SW(30),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
})
