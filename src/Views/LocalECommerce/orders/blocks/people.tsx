// Who has ordered, and who brings the order.
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { Cut, Line } from '../../../../components/cards/listing'
import { SmallButton } from '../../../../components/buttons/small'
import { Icon, Photo } from '../../../../components/media/Picture'
import { look } from '../../../../styles'
import { callPhone } from '../../../../utils/contact'
import { SW } from '../../../../utils/ScreenUtils'
import type { GoodsOrderRecord } from '../GoodsOrderRecord'
import { OrderBlock } from './OrderBlock'

interface Props {
  /**
   * Partial, because each field may be missing: ids fall back to an empty string, and the rest
   * goes on as undefined.
   */
  content: Partial<GoodsOrderRecord>
}

/** `children` stand at the right. */
export const BuyerBlock = ({ content, children }: Props & { children?: ReactNode }) => (
  <OrderBlock title="用户信息">
    <Person picture={content.user_pic} name={content.user_name} hint={`ID：${content.user_id ?? ''}`}>
      {children}
    </Person>
  </OrderBlock>
)

/**
 * The phone button stands even when the record has no number. It then shows its icon without
 * digits, and callPhone receives undefined together with the text that says the number is empty.
 */
export const DeliveryPersonBlock = ({ content }: Props) => (
  <OrderBlock title="配送人员信息：">
    <Person
      picture={content.delivery_user_pic}
      name={content.delivery_user_name}
      hint={`ID:${content.delivery_user_id ?? ''}`}
    >
      <SmallButton onPress={() => callPhone(content.delivery_user_phone, '电话号码为空')}>
        <Icon picture="/LocalECommerce/myShop/phone.png" width={36} />
        <Text style={look.body}>{content.delivery_user_phone}</Text>
      </SmallButton>
    </Person>
  </OrderBlock>
)

/**
 * The row that both blocks share: picture, then name above hint, then whatever the caller puts at
 * the right.
 */
const Person = ({
  picture,
  name,
  hint,
  children,
}: {
  picture?: string
  name?: string
  /**
   * Required, unlike name and picture: callers build it from a template and must fill a missing id
   * themselves, or the word "undefined" would be shown.
   */
  hint: string
  children: ReactNode
}) => (
  <Line style={styles.person}>
    <Photo uri={picture} style={styles.avatar} />
    <View style={styles.name}>
      <Cut style={look.cardTitle}>{name}</Cut>
      <Cut style={look.hint}>{hint}</Cut>
    </View>
    {children}
  </Line>
)

/**
 * The radius of 44 is half the side of 88, which makes the picture round. flex: 1 gives the name
 * column all the width left over, and that pushes the children to the right edge.
 */
const styles = StyleSheet.create({
  person: { columnGap: SW(20), marginTop: SW(8) },
  avatar: { width: SW(88), height: SW(88), borderRadius: SW(44) },
  name: { flex: 1, gap: SW(6) },
})
