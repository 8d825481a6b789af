// The orders of a line that has no goods. It writes a table of buttons, a request and a card.
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { SampleOrderApi } from '../server/SampleOrderApi'
import type { Answer } from '@/api/client/operation'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { Cut } from '@/components/cards/listing'
import { CertificatePage as Certificate } from '@/components/orders/CertificatePage'
import { OrderActionBar } from '@/components/orders/OrderActionBar'
import { OrderAmountBlock } from '@/components/orders/OrderAmountBlock'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { OrderButtons, type ButtonsOf, type OrderButton } from '@/components/orders/OrderButtons'
import { OrderCard } from '@/components/orders/OrderCard'
import { announceOrder } from '@/components/orders/orderChanges'
import { OrderGoodsRow } from '@/components/orders/OrderGoodsRow'
import { OrderInfoBlock } from '@/components/orders/OrderInfoBlock'
import { OrderList as List } from '@/components/orders/OrderList'
import { BlocksPage, OrderHead } from '@/components/orders/OrderPage'
import { OrderSteps } from '@/components/orders/OrderSteps'
import { PersonBlock, PhoneButton } from '@/components/orders/PersonBlock'
import { ReceiverCard } from '@/components/orders/ReceiverCard'
import { isDue } from '@/components/payment/paidOrders'
import { color, look } from '@/styles'
import { ModuleType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/**
 * The numbers are also positions in `NAMES` and ids of the tabs: 3 is '待送达' in both. Position 0 is
 * the tab for all orders and no order's state, so a new state must be added to both lists in the
 * same place.
 */
const State = { unpaid: 1, toAccept: 2, onItsWay: 3, delivered: 4 }
const NAMES = ['全部', '待支付', '待接单', '待送达', '已送达']

/**
 * An order's `kind` is the position here, which is how `ErrandCard` finds the caption.
 */
const KINDS = ['帮送', '帮买'].map((type_name, type_id) => ({ type_id, type_name }))

/**
 * Stands in for the server's table: buttons replace the array and `load` reads it, so changes last
 * until the module loads again. A name that begins with '买' makes kind 1, which holds for orders 2
 * and 4. Only the first order is unpaid; the rest wait to be accepted.
 */
let errands = ['取一份中药，要趁热送到', '买两盒布洛芬', '送一把钥匙', '买一束向日葵', '取一件干洗好的西装'].map(
  (goods_name, at) => ({
    order_id: at + 1,
    kind: goods_name.startsWith('买') ? 1 : 0,
    goods_name,
    order_status: at ? State.toAccept : State.unpaid,
  }),
)
type Errand = (typeof errands)[number]

/**
 * The cast lets an answer without a list pass as the general type.
 */
const answer = (msg = '') => ({ code: 200, msg }) as Answer
/**
 * Takes the state first and returns a button's `run`. The order is replaced by a copy, so a list
 * loaded earlier keeps showing the old state until it loads again. An id that isn't found changes
 * nothing and still answers with success.
 */
const moveTo = (order_status: number) => async (press: { order: Errand }) => {
  errands = errands.map((one) => (one.order_id === press.order.order_id ? { ...one, order_status } : one))
  return answer('操作成功')
}

/**
 * `satisfies` checks each button but keeps the exact keys, from which `BY_STATE` gets its type: a
 * misspelt name there fails to compile. `reports` names what a button does to the order, 'changed'
 * or 'gone'. `pay` has none and announces by itself; `refuse` has none either, as it answers 400
 * and leaves the order alone.
 */
const BUTTONS = {
  pay: {
    caption: '去支付',
    active: true,
    async run({ order, order_id, payOrder }) {
      // Handed over as a function, since the way of paying is not known yet: `payOrder` supplies
      // `pay_type`.
      const toPay = (pay_type: number) => SampleOrderApi.toPay({ order_id, pay_type })
      const end = await payOrder({ line: ModuleType.errands, order_id, amount: '59.80', order: toPay })
      // Any other end leaves the order unpaid and announces nothing.
      if (end !== 'paid') return
      // Comes before the announcement, so that whoever loads the orders on hearing it finds the
      // new state.
      await moveTo(State.toAccept)({ order })
      announceOrder(order_id)
    },
  },
  accept: { caption: '接单', active: true, run: moveTo(State.onItsWay), reports: 'changed' },
  deliver: { caption: '确认送达', active: true, run: moveTo(State.delivered), reports: 'changed' },
  refuse: { caption: '拒绝接单', run: async () => ({ ...answer('该订单已被取消'), code: 400 }) },
  delete: {
    caption: '删除订单',
    question: '确认要删除订单吗？',
    async run({ order }) {
      // Compared by id and not by identity, because `moveTo` puts copies into the table and a card
      // may still hold an older one.
      errands = errands.filter((one) => one.order_id !== order.order_id)
      return answer('删除成功')
    },
    reports: 'gone',
  },
} satisfies Record<string, OrderButton<Errand>>

/**
 * The unpaid state is not in the table, because its button also depends on `isDue`.
 */
const BY_STATE: Record<number, (keyof typeof BUTTONS)[]> = {
  [State.toAccept]: ['refuse', 'accept'],
  [State.onItsWay]: ['deliver'],
  [State.delivered]: ['delete'],
}

/**
 * Joins an order with its buttons in the form that both `OrderButtons` and `OrderActionBar` take,
 * so card and page follow the same rules.
 */
function buttonsFor(order: Errand): ButtonsOf<Errand> {
  const { order_id, order_status } = order
  // Asks by line and id as well as by state, so the state alone doesn't decide.
  const canPay = isDue({ line: ModuleType.errands, order_id }, order_status, State.unpaid)
  // An unpaid order that isn't due falls through to the table, finds no entry and gets an empty
  // list of buttons.
  const names = canPay ? (['pay'] as const) : (BY_STATE[order_status] ?? [])
  return { order, order_id, buttons: names.map((name) => BUTTONS[name]) }
}

/**
 * `wanted` is the kind chosen above the list.
 */
async function load(tab: number, page: number, limit: number, wanted?: Id) {
  // Tab 0 lets every state through; tab 2 keeps the orders in state 2. Kinds are compared
  // strictly, as kind 0 is a real value that a test for truth would miss.
  const found = errands.filter(({ kind, order_status }) => kind === wanted && (!tab || order_status === tab))
  // `count` is taken before the page is cut out. At the start, kind 1 under tab 0 finds orders 2
  // and 4 and a count of 2, whatever the limit.
  return { code: 200, list: found.slice((page - 1) * limit, page * limit), count: found.length } as Answer<Errand[]>
}

/**
 * The kind is held here, above the list, which has its own tabs for the states and is handed the
 * kind as a prop.
 */
export function OrderList() {
  const [kind, setKind] = useState(0)
  return (
    <View style={styles.screen}>
      <TopTabList TopTabList={KINDS} activeIndex={kind} handleClick={setKind} />
      <List
        kind={kind}
        tabs={NAMES.map((type_name, type_id) => ({ type_id, type_name }))}
        load={load}
        card={(order) => <ErrandCard order={order} />}
      />
    </View>
  )
}

/**
 * Counts as running in the states 1 to 3, which relies on `delivered` being the highest number.
 */
const ErrandCard = ({ order }: { order: Errand }) => (
  <OrderCard
    heading={<Cut style={look.cardTitle}>{KINDS[order.kind].type_name}</Cut>}
    state={NAMES[order.order_status]}
    isRunning={order.order_status < State.delivered}
  >
    <Text style={[look.body, styles.words]}>{order.goods_name}</Text>
    <OrderButtons {...buttonsFor(order)} />
  </OrderCard>
)

/**
 * A still picture of one order: the state is fixed at 'ready' and `reload` does nothing. The total
 * is the sum of the rows, 26.80 and 6.00 making 32.80, and has to be kept so by hand. The times
 * come in three shapes, the last a single text. Order 9 is not in `errands`, so confirming its
 * delivery alters no order there.
 */
export const OrderPage = () => (
  <View style={styles.screen}>
    <OrderHead title="订单详情">
      <Text style={[look.title, styles.state]}>帮买-待送达</Text>
    </OrderHead>
    <BlocksPage state="ready" reload={() => {}}>
      <ReceiverCard
        shopInfo={{ linkman: '周老师', phone: '13800001002', address_info: '澄溪市临禾区文渊路96号二楼' }}
      />
      <OrderSteps names={['待接单', '待取货', '待确认', '待送货', '已送达']} step={3} />
      <PersonBlock
        title="捎货员信息"
        picture={location.origin + photo('男士头像', 3)}
        name="一位名字很长很长很长很长的捎货员"
        hint="评分 4.8"
      >
        <PhoneButton phone="13900001046" />
      </PersonBlock>
      <OrderBlock title="费用">
        <OrderAmountBlock
          rows={[
            ['物品费', '￥26.80'],
            ['配送费', '￥6.00'],
          ]}
          total="32.80"
        />
      </OrderBlock>
      <OrderInfoBlock
        content={{
          order_sn: '20261227060015',
          time_list: [
            { title: '下单时间', time: '2026-12-27 06:00:15' },
            { name: '接单时间', time_info: '2026-12-27 06:04:10' },
            { name: '2026-12-27 06:20:41 捎货员已取货' },
          ],
        }}
      />
    </BlocksPage>
    <OrderActionBar {...buttonsFor({ order_id: 9, kind: 1, goods_name: '', order_status: State.onItsWay })} />
  </View>
)

/**
 * Goods and facts are passed in as ready elements, so the page itself needs to know nothing about
 * the line they belong to.
 */
export const CertificatePage = () => (
  <View style={styles.screen}>
    <Certificate
      goods={<OrderGoodsRow goodInfo={{ goods_name: '牛肉面', goods_price: '26.80', goods_num: 1 }} />}
      code={{ goods_code: '123', goods_code_pic: `${location.origin}/ovani/qr/MTIz.png` }}
      isUsed={false}
      facts={<Text style={look.secondary}>营业时间：06:30-21:00</Text>}
    />
  </View>
)

/**
 * `screen` gives pages made for a whole screen a height of their own within the gallery.
 */
const styles = StyleSheet.create({
  screen: { height: SH(1400) },
  words: { marginBottom: SW(20) },
  state: { textAlign: 'center', color: color.white },
})
