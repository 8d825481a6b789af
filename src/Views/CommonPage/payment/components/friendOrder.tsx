// What the page that asks a friend and the friend's own page share.
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Page } from '@/components/basics/Page'
import { ImageContentLeft, ImgContent, PlaceholderLine } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { PageGround } from '@/components/media/Picture'
import type { OrderShop } from '@/components/orders/OrderShops'
import { paidBy } from '@/components/payment/paidOrders'
import { useLoad, type LoadState } from '@/hooks/useLoad'
import { color, look } from '@/styles'
import { ModuleType } from '@/utils/numberings'
import { OrderStatusTexts } from '@/utils/OrderStatusTexts'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { useAskAgain } from './useAskAgain'

interface Order {
  pay_order_money: Id
  user_id: Id
  user_name: string
  user_pic: string
  friend_pay_desc: string
  shop_list: OrderShop[]
}

const UNPAID = 1
const CANCELLED = 6

/** `closedText` says why the order can't be paid; while it can, there is none. */
export function useFriendOrder(order_id: Id) {
  const order = useLoad(() => GoodsOrderApi.getOrderInfo<Order>({ order_id }), [order_id], { onReturn: true })
  const { oStatus } = OrderStatusTexts.oStatus(order.data)
  const isBehind = !!paidBy({ line: ModuleType.shops, order_id }, oStatus, UNPAID)
  useAskAgain(order, isBehind || oStatus === UNPAID)

  const isPayable = oStatus === UNPAID && !isBehind
  // Once it is paid, each shop's goods are an order of their own: the buyer still sees all that they have asked for.
  const [asked, setAsked] = useState<typeof order.data>()
  if (isPayable && asked !== order.data) setAsked(order.data)
  // An answer without an order must not read as a paid one.
  const state: LoadState = order.state === 'ready' && oStatus === undefined ? 'failed' : order.state
  return {
    data: asked ?? order.data,
    page: { ...order.page, state },
    closedText: isPayable ? undefined : oStatus === CANCELLED ? '订单已取消' : '订单已支付',
  }
}

type PageProps = ReturnType<typeof useFriendOrder>['page'] & { children: ReactNode }

export const OrderPage = ({ children, ...page }: PageProps) => (
  <Page {...page} skeleton={<Placeholder />} style={styles.page}>
    <PageGround picture="/LocalECommerce/order/myOrderBG.png" height={360} resizeMode="cover" />
    {children}
  </Page>
)

export const Card = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {!!title && <Text style={[look.heading, styles.title]}>{title}</Text>}
    {children}
  </View>
)

const Placeholder = () => (
  <View style={styles.placeholder}>
    <ImgContent width={690} height={250} radius={15} />
    <PlaceholderLine width={90} />
    <ImageContentLeft />
    <ImageContentLeft />
  </View>
)

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SW(20), paddingBottom: SW(40), backgroundColor: color.inputBackground },
  card: { marginHorizontal: SW(30), paddingHorizontal: SW(24), borderRadius: SW(16), backgroundColor: color.white },
  title: { paddingTop: SW(28) },
  placeholder: { flex: 1, gap: SW(30), marginBottom: -SW(40), padding: SW(30), backgroundColor: color.white },
})
