/*
 * Shows how the payment of an order ended, offers the next step, and lists recommended goods below
 * it. The order's line selects `SHOPS` or `SERVICES` through `waysOf`, which supplies the status
 * check, the payment call, the order list and the home page. The result, the goods and the group
 * invitation are loaded separately, and `ResultCard` stands in the goods list's header, so the
 * result shows whether or not there are goods. While the server knows of no payment, `useAskAgain`
 * keeps reloading the result that the card draws.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { PageHeader } from '@/components/bars/PageHeader'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { ButtonPair } from '@/components/buttons/ButtonPair'
import type { Goods } from '@/components/cards/goods/goods'
import { GoodsTile } from '@/components/cards/GoodsTile'
import { PagedList } from '@/components/lists/PagedList'
import { Ground, Icon } from '@/components/media/Picture'
import { paidBy } from '@/components/payment/paidOrders'
import { useOrderPayment } from '@/components/payment/useOrderPayment'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { ModuleType, PayType, UserStatus } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, isSum, type Id } from '@/utils/values'
import { OrderGroupDialog } from './components/OrderGroupDialog'
import { useAskAgain } from './components/useAskAgain'

interface Result {
  pay_status: Id
  pay_momey: Id
  pay_type: Id
}

interface Group {
  order_wechat_group_status: Id
  order_wechat_group_pic: string
}

/**
 * Values of `pay_status`. Any other one, or none so far, leaves the card without a title and
 * without buttons.
 */
const UNPAID = 1
const PAID = 2

/**
 * A type that is not in this map gives `undefined`, and the line for the method then stays blank.
 */
const METHODS = new Map<number, string>([
  [PayType.wechat, '微信支付'],
  [PayType.alipay, '支付宝支付'],
  [PayType.balance, '余额支付'],
  [PayType.friend, '朋友代付'],
])

/**
 * Has the same keys as `SERVICES`, so that `ResultCard` can take either apart without asking which
 * it got. A key added to one belongs in the other too.
 */
const SHOPS = {
  module: ModuleType.shops,
  check: GoodsOrderApi.checkIsBuy,
  toPay: GoodsOrderApi.toPay,
  orders: 'LocalECommerceMyOrder',
  openHome() {
    NavigationService.popToTop() // a live show left open below would still be heard
    NavigationService.navigate('LocalECommerceHome')
  },
} as const
const SERVICES = {
  module: ModuleType.homeServices,
  check: FamilyOrderApi.checkIsBuyHome,
  toPay: FamilyOrderApi.toPayHome,
  orders: 'ReachHomeServiceOrder',
  // It may be open already, at another of its pages.
  openHome: () => NavigationService.navigate('ReachHomeIndex', { type: 0 }),
} as const

/**
 * Home services are the one special case: an order of any other type is checked and paid as a shop
 * order.
 */
const waysOf = (line: number) => (line === UserStatus.homeServices ? SERVICES : SHOPS)

const useResult = (order_id: Id, line: number) =>
  useLoad(() => waysOf(line).check<Result>({ order_id }), [line, order_id], { onReturn: true })

/** Where a buyer lands after paying or trying to. `type` is a `UserStatus`. */
export default function PayStatus({ order_id, type }: { order_id: Id; type: Id }) {
  const result = useResult(order_id, int(type))
  const goods = usePagedList((page, limit) => GoodsOrderApi.getAfterPayGoodsList<Goods[]>({ page, limit }), [], {
    id: 'goods_id',
  })
  // Only `data` is taken, so a failure here is not shown: without a status of one the dialog just
  // stays away.
  const group = useLoad(() => GoodsOrderApi.getWorkChatData<Group>(), []).data
  // Kept apart from the loaded group, so the dialog stays shut once closed, until the page is
  // opened anew.
  const [isGroupClosed, setGroupClosed] = useState(false)
  // What has failed together comes back together.
  const retry = () => {
    // `retry` is passed after `{...goods}` and thereby replaces the list's own retry. Without this
    // call, a retry from the list would bring back the goods and leave a failed result standing
    // above them.
    result.reload()
    goods.retry()
  }

  return (
    <View style={CommonStyles.greyContainer}>
      <Ground picture="/common/luckDrawBack.png" resizeMode="cover" />
      <PageHeader navTitle={t('paymentOrder')} showLeftBtn type={1} />
      <PagedList
        {...goods}
        retry={retry}
        column={2}
        columnStyle={styles.pair}
        footStyle={!goods.groupList.length && goods.state !== 'loading' && styles.empty}
        ListHeaderComponent={
          <>
            <ResultCard order_id={order_id} line={int(type)} result={result} />
            {goods.groupList.length > 0 && <Text style={[look.heading, styles.more]}>更多推荐</Text>}
          </>
        }
        renderList={({ item }) => <GoodsTile goodInfo={item} title={t('paymentOrder')} />}
      />
      {isOne(group.order_wechat_group_status) && !isGroupClosed && (
        <OrderGroupDialog
          workchat_qrcode={group.order_wechat_group_pic ?? ''}
          clickCancel={() => setGroupClosed(true)}
        />
      )}
    </View>
  )
}

/**
 * Takes the loaded result from the page instead of loading it, because the list's retry has to
 * reload the same one.
 */
function ResultCard({ order_id, line, result }: { order_id: Id; line: number; result: ReturnType<typeof useResult> }) {
  const { module, toPay, orders, openHome } = waysOf(line)
  const { pay_status, pay_momey, pay_type } = result.data
  const due = { line: module, order_id }
  // Gives the pay type if the payment is known on this device while the server may still answer
  // `UNPAID`. Say the server sends 1 and this gives `PayType.alipay`: `status` becomes 2, the
  // title reports success and the method reads 支付宝支付.
  const paidHereBy = paidBy(due, pay_status, UNPAID)
  const status = paidHereBy ? PAID : int(pay_status)
  // The first condition matters although the card already says paid: the server has not confirmed
  // it yet, so the asking goes on until its own status has caught up.
  useAskAgain(result, !!paidHereBy || status === UNPAID)

  const act = useAction()
  const payOrder = useOrderPayment()
  const screen = useScreen()
  // Replaces this page, so going back from the orders does not lead to the result again.
  const checkOrder = () => screen.replace(orders, { type: 0 })
  const repayment = () =>
    act(async () => {
      // Handed over as a function because the way of paying is not known yet: `payOrder` calls it
      // with the one to use.
      const order = (by: number) => toPay({ order_id, pay_type: by })
      // `paid` and `refused` lead to the order list, `closed` leaves the page as it is, and any
      // other end reloads the result, as the outcome is then open.
      const end = await payOrder({ ...due, amount: pay_momey, order })
      // The list also tells of a cancelled order, which is still unpaid here.
      if (end === 'paid' || end === 'refused') checkOrder()
      else if (end !== 'closed') result.reload()
    })

  // A payment known here hides both the skeleton and the failure notice, so a slow or failed check
  // can't contradict the success title. The amount depends on neither and shows as soon as there
  // is a sum.
  return (
    <View style={styles.card}>
      <View style={styles.result}>
        <View style={styles.texts}>
          {status === PAID && <Text style={look.title}>支付成功！</Text>}
          {status === UNPAID && <Text style={look.title}>待支付！</Text>}
          {isSum(pay_momey) && <Text style={[look.price, styles.amount]}>￥{pay_momey}</Text>}
          {status === PAID && <Text style={look.secondary}>{METHODS.get(paidHereBy ?? int(pay_type))}</Text>}
          {!paidHereBy && result.state === 'loading' && <Paragraph widths={[50, 80, 30]} />}
          {!paidHereBy && result.state === 'failed' && (
            <Pressable role="button" hitSlop={SW(20)} style={styles.failed} onPress={result.reload}>
              <Text style={look.body}>暂未查到支付结果</Text>
              <Text style={look.link}>点此重试</Text>
            </Pressable>
          )}
        </View>
        <Icon picture="/common/paySuccess.png" width={178} height={172} />
      </View>
      {(status === PAID || status === UNPAID) && (
        <ButtonPair
          plain={{ title: '查看订单', onPress: checkOrder }}
          filled={status === PAID ? { title: '回首页', onPress: openHome } : { title: '重新支付', onPress: repayment }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: SW(32), margin: SW(30), padding: SW(40), borderRadius: SW(20), backgroundColor: color.white },
  result: { flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  texts: { flex: 1, gap: SW(8) },
  amount: { fontSize: ST(56) },
  failed: { gap: SW(12) },
  more: { marginBottom: SW(24), textAlign: 'center' },
  empty: { marginHorizontal: SW(30), marginBottom: SW(30), borderRadius: SW(20), backgroundColor: color.white },
  pair: { justifyContent: 'space-between', paddingHorizontal: SW(30), paddingBottom: SW(20) },
})
