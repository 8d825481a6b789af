/*
 * Shows an errand as a card, for buying something or for sending something, with its costs, its
 * two places and a button. The errand's `type` selects the facts, the icons and the wording. The
 * upper part and the button report to separate callbacks, and taking an errand first passes
 * through the agreement. `ErrandTaskCard` wraps the same card and puts the type's name on top.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type TextStyle } from 'react-native'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { askAgreement, ErrandAgreement } from '../agreement/askAgreement'
import { Text } from '../basics/Text'
import { GuardedButton } from '../buttons/GuardedButton'
import { ErrandPlace } from '../lists/DeliveryOrderSection'
import { errandTypeOf } from './errandTypeOf'
import { card, Cut, Gap, joined, Line, Tag } from './listing'

/** An errand as the lists give it. */
export interface ErrandOrder {
  order_id: Id
  /** 1 = something is bought, 2 = something is sent. */
  type?: Id
  /** Of what is bought: 1 = at a set place, 2 = anywhere. */
  buy_type?: Id
  /**
   * The first of the two places, where the thing is bought or fetched. For a purchase it is
   * followed by `shop_name`, if the errand has one.
   */
  address_info?: string
  shop_name?: string
  /**
   * The second place, where the thing goes, for both types.
   */
  user_address_info?: string
  remarks?: string
  goods_name?: string
  is_insured?: Id
  goods_weight?: Id
  number?: Id
  publish_time?: string
  distance?: Id
  goods_price?: Id
  freight_fee?: Id
  service_fee?: Id
  order_amount?: Id
}

/**
 * Names a field of the order together with its label. The field also serves as React key, so it
 * may stand only once in a column.
 */
type Fact = [label: string, field: keyof ErrandOrder, style?: TextStyle]
const published: Fact = ['发布时间：', 'publish_time']
const distance: Fact = ['距离：', 'distance']
/**
 * Sets off the one amount that matters most: `order_amount` for a purchase, `freight_fee` for a
 * delivery.
 */
const sum = { color: color.orange, fontSize: ST(28) }

/** By the errand's type, in two columns. */
const FACTS: Record<number, Fact[][] | undefined> = {
  1: [
    [['数量：', 'number'], published, distance],
    [
      ['物品费：￥', 'goods_price'],
      ['配送费：￥', 'freight_fee'],
      ['服务费：￥', 'service_fee'],
      ['合   计：￥', 'order_amount', sum],
    ],
  ],
  2: [
    [['物品重量：', 'goods_weight'], published],
    [distance, ['配送费：￥', 'freight_fee', sum]],
  ],
}

/**
 * Generic, so that the callbacks get back the owner's own, possibly richer, type of order.
 */
interface Props<Order> {
  content: Order
  /** 1 = the button reads "详情". Any other reads "抢单", and first asks for the agreement. */
  buttonStatus?: Id
  /** Without remarks and button. */
  hideBottom?: boolean
  /** Stands above the rest. */
  children?: ReactNode
  /**
   * For a press on the upper part of the card.
   */
  handleClick?(content: Order): void
  /**
   * For the button: at once when it reads "详情", after consent when it reads "抢单".
   */
  clickBtn?(content: Order): void
}

export function ErrandOrderCard<Order extends ErrandOrder>(props: Props<Order>) {
  const { content: order, buttonStatus, hideBottom, children, handleClick, clickBtn } = props
  const isBuying = isOne(order.type)
  // `buy_type` has a say only for purchases. With `type` 1 and `buy_type` 2 the first place reads
  // 未指定地点购买; with `type` 2 the address is shown whatever `buy_type` holds.
  const isAnywhere = isBuying && int(order.buy_type) === 2
  // Undefined for a type other than 1 and 2, in which case the block of facts is left out.
  const facts = FACTS[int(order.type)]
  const act = useAction()
  // `clickBtn` runs only if the agreement resolves to something truthy, so declining ends here
  // without a call to the owner. The question and the call run as one action.
  const grab = () => act(async () => (await askAgreement(ErrandAgreement.taking)) && clickBtn?.(order))

  // The button stands beside the inner `Pressable`, not in it, so pressing it does not also call
  // `handleClick`. With `hideBottom` the second place is the last thing on the card and loses its
  // rule.
  return (
    <View style={[card.column, card.frame]}>
      <Pressable role="link" style={styles.words} onPress={() => handleClick?.(order)}>
        {children}
        <Line>
          <Cut lines={2} style={look.cardTitle}>
            物品名称：{order.goods_name}
          </Cut>
          {isOne(order.is_insured) && <Tag style={card.outlinedTag}>保价</Tag>}
        </Line>
        {facts && (
          <View style={[styles.facts, styles.ruled]}>
            {facts.map((column, i) => (
              <View key={i} style={styles.column}>
                {column.map(([label, field, style]) => (
                  <Text key={field} style={[look.secondary, style]}>
                    {label}
                    {order[field]}
                  </Text>
                ))}
              </View>
            ))}
          </View>
        )}
        {isOne(order.buy_type) && <Text style={look.cardTitle}>指定地点购买</Text>}
        <View style={styles.ruled}>
          <ErrandPlace icon={isBuying ? 'buy' : 'ji'}>
            <Text style={look.body}>
              {isAnywhere ? '未指定地点购买' : joined('', order.address_info, order.shop_name)}
            </Text>
          </ErrandPlace>
        </View>
        <View style={!hideBottom && styles.ruled}>
          <ErrandPlace icon={isBuying ? 'song' : 'shou'}>
            <Text style={look.body}>{order.user_address_info}</Text>
          </ErrandPlace>
        </View>
      </Pressable>
      {!hideBottom && (
        <>
          <Text style={look.secondary}>备注：{order.remarks}</Text>
          {isOne(buttonStatus) ? (
            <GuardedButton title="详情" uploadTo={() => clickBtn?.(order)} />
          ) : (
            <GuardedButton title="抢单" color={color.orange} uploadTo={grab} />
          )}
        </>
      )}
    </View>
  )
}

/** Tells both types apart where they stand together. */
export const ErrandTypeText = ({ order }: { order: ErrandOrder }) => (
  <Text style={[look.cardTitle, isOne(order.type) && styles.buying]}>{errandTypeOf(order)}</Text>
)

/** An errand to be taken, among those of both types. */
export const ErrandTaskCard = <Order extends ErrandOrder>(props: Omit<Props<Order>, 'children'>) => (
  <ErrandOrderCard {...props}>
    <Line>
      <Gap />
      <ErrandTypeText order={props.content} />
    </Line>
  </ErrandOrderCard>
)

/**
 * `ruled` draws the line below a block and keeps the content off it. `column` may shrink, so that
 * two columns with long values still share the width.
 */
const styles = StyleSheet.create({
  buying: { color: color.themeColor },
  words: { gap: SW(14) },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: SW(20) },
  ruled: { ...card.hairline, paddingBottom: SW(14) },
  column: { flexShrink: 1, gap: SW(8) },
})
