import { ShopManageApi } from '@/api/ShopManageApi'
import { sendText } from '@/components/dialogs/sendText'
import type { ButtonsOf, OrderButton, Press } from '@/components/orders/OrderButtons'
import { NavigationService } from '@/router/NavigationService'
import { callPhone } from '@/utils/contact'
import { GoodsOrderStatus, WriteOffKind } from '@/utils/numberings'
import { stageOf, type Delivery } from './Delivery'

type Button = OrderButton<Delivery>

const Step = { start: 1, finish: 2 }

const step = (caption: string, type: number): Button => ({
  caption,
  active: true,
  run: ({ order_id }) => ShopManageApi.startDistribution({ type, order_id }),
  reports: 'changed',
})

const NOTE: Button = { caption: '备注', run: note, reports: 'changed', success: '备注成功' }
const CALL: Button = { caption: '联系用户', run: ({ order }) => callPhone(order.phone, '电话号码为空') }
const START = step('开始配送', Step.start)
/** On its page. */
const FINISH = step('已送达', Step.finish)
/** On its card, where the buyer's code is read. */
const SCAN: Button = {
  caption: '已送达',
  active: true,
  run: () => NavigationService.navigate('LocalECommerceWriteOffQRCode', { type: WriteOffKind.goods }),
}

/** For `OrderButtons` and `OrderActionBar`. */
export function buttonsFor(place: 'card' | 'page', order: Partial<Delivery>): ButtonsOf<Delivery> {
  const steps: Record<number, Button | undefined> = {
    [GoodsOrderStatus.toShip]: START,
    [GoodsOrderStatus.toReceive]: place === 'card' ? SCAN : FINISH,
  }
  const next = steps[stageOf(order)]
  return { order: order as Delivery, order_id: order.id!, buttons: next ? [NOTE, CALL, next] : [NOTE] }
}

/** What was sent in this run, by order: the server may not tell it. */
const notes = new Map<string, string>()

/** The field begins with the old note, as a new one replaces it. */
function note({ order, order_id }: Press<Delivery>) {
  const send = async (deliver_note: string) => {
    const answer = await ShopManageApi.addDeliverNote({ order_id, deliver_note })
    if (answer.code === 200) notes.set(String(order_id), deliver_note)
    return answer
  }
  return sendText('备注内容', send, { first: order.deliver_note ?? notes.get(String(order_id)) })
}
