import { StyleSheet, View } from 'react-native'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { Gap, Line } from '../../../components/cards/listing'
import { Price } from '../../../components/cards/Price'
import { color, look } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'
import type { Id } from '../../../utils/values'

export const SubmitOrderBar = ({ order_amount, uploadTo }: { order_amount: Id; uploadTo(): void }) => (
  <Line style={styles.bar}>
    <Text style={look.body}>合计：</Text>
    <Price amount={order_amount} />
    <Gap />
    <View>
      <GuardedButton title="提交订单" uploadTo={uploadTo} />
    </View>
  </Line>
)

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
