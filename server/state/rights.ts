// What the staff of a shop may do: here alone they are refused what their role lacks.
import { BenefitsApi } from '@/api/BenefitsApi'
import type { Operation } from '@/api/client/operation'
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { FamilyClassifyApi } from '@/api/FamilyClassifyApi'
import { FamilyOrderApi as HomeOrders } from '@/api/FamilyOrderApi'
import { FamilyShopManageApi as Services } from '@/api/FamilyShopManageApi'
import { GoodsApi } from '@/api/GoodsApi'
import { GoodsOrderApi as Orders } from '@/api/GoodsOrderApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ShopClassifyApi as Choices } from '@/api/ShopClassifyApi'
import { ShopManageApi as Goods } from '@/api/ShopManageApi'
import { SuitApi } from '@/api/SuitApi'
import { Refusal } from '../answers'
import { homeOrdersSoldBy } from './homeOrderBook'
import { goodsOrders, sells } from './orderBook'
import type { GoodsOrder } from './orders'
import { goodsShops, homeShops, workplaceIn, worksAt, type Shop } from '../records/shops'
import type { User } from '../region/users'
import { rightsOf } from './staff'

type Operations = Pick<Operation, 'path'>[]

/** Number and name are those of the app's menus. Any of the rights that list an operation allows it. */
const right = (id: number, name: string, ...operations: Operations) => ({ id, name, operations })

/** Those of a table whose names have one of the words. */
const named = (words: RegExp, table: object): Operations =>
  Object.entries(table)
    .filter(([name]) => words.test(name))
    .map(([, operation]) => operation)

// An activity and its goods are shown to buyers too.
const activities = /Activity(?!Info|GoodsList)|AddGoodsInfo/
/** The shop's own goods, to choose from. */
const picker = named(/Choose(?!All)|HasClassify/, Choices)
const catalogue = [
  ...named(/ShopGoods|EditGoods|ContainGoods|GoodsSpec|GoodsTemplate/, Goods),
  Choices.getSelectFreightList,
]

const snapshots = [Orders.getSnapshotList, Orders.getSnapshotInfo]
// Buyers use these too, for orders of their own.
const orders = [
  Orders.getOrderList,
  GoodsApi.getOrderNumInfo,
  Orders.getOrderInfo,
  Orders.getOrderGoodsList,
  Orders.getContactShopList,
  ...snapshots,
]
const endings = [Orders.userCancelOrder, Orders.delUserOrder]
const refunds = [Orders.getRefundOrderList, Orders.getRefundOrderInfo, Orders.delSaleAfterOrder]
const records = [RecruitmentApi.getWriteOffList]
const errands = [DeliverOrderApi.addHelpSend]

const shipping = [
  Orders.deliverGoods,
  Orders.editCourierNumber,
  Orders.getRemarksInfo,
  Orders.remarksOrder,
  Orders.getOrderAddressInfo,
  Orders.editAddressInfo,
  Choices.getShopStaffList,
  ...errands,
]
// Whoever takes codes may also read the records of them. A delivery ends with a code, at the door.
const codes = [Orders.writeOffGoods, ...records]
const deliveries = [...named(/Deliver|Distribution/, Goods), ...snapshots, ...codes]

export const goodsRights = [
  right(2, '商品管理', ...catalogue),
  right(3, '活动管理', ...named(activities, Goods), ...picker),
  right(4, '运费方案', ...named(/Freight/, Goods)),
  right(5, '订单管理', ...orders, ...endings, ...shipping, ...deliveries),
  right(6, '评论管理', ...named(/Evaluate/, Goods)),
  right(7, '售后管理', ...refunds, Orders.examineRefund),
  right(8, '我的配送', ...deliveries),
  right(9, '核销记录', ...records),
  right(10, '直播管理', ...named(/Live/, Goods), ...picker),
  right(11, '优惠券', ...named(/Coupon/, Goods), ...picker),
  right(12, '扫码核销', ...codes, BenefitsApi.writeWelfareOffGoods),
  right(13, '订单预览', ...orders, Orders.getRemarksInfo),
  right(14, '套装管理', ...Object.values(SuitApi), ...picker, Choices.getSelectFreightList),
  right(15, '我的众筹', ...catalogue),
]

// Customers use these too, for orders of their own.
const homeOrders = [
  HomeOrders.getOrderList,
  HomeOrders.getOrderInfo,
  HomeOrders.getOrderSnapshotList,
  HomeOrders.getOrderSnapshotInfo,
]
const homeEndings = [HomeOrders.userCancelOrder, HomeOrders.delOrder]
const atTheDoor = [HomeOrders.editOrderPrice, HomeOrders.startServiceTo, HomeOrders.writeOffHomeGoods]
const homePicker = [FamilyClassifyApi.getChooseGoodsList]

export const serviceRights = [
  right(1, '修改资料'), // asked for by `shopEntry.ts`, since staff may also have an application of their own
  right(2, '优惠券', ...named(/Coupon/, Services), Goods.delShopCoupon, Goods.disEnableCoupon, ...homePicker),
  right(3, '服务管理', ...named(/Service|GoodsSpec/, Services)),
  right(4, '活动管理', ...named(activities, Services), ...homePicker),
  right(5, '评论管理', ...named(/Evaluate/, Services)),
  right(
    6,
    '订单管理',
    ...homeOrders,
    ...homeEndings,
    ...atTheDoor,
    HomeOrders.receiveOrder,
    HomeOrders.refuseToTakeOrder,
    FamilyClassifyApi.selectStaffList,
  ),
  right(7, '上门服务', ...homeOrders, ...atTheDoor),
]

const buyersToo = new Set(
  [...orders, ...endings, ...refunds, ...records, ...errands, ...homeOrders, ...homeEndings].map(({ path }) => path),
)

const BUYER = '1'
const SELLER = '2'

/**
 * Whether a request is made for the shop, not for what the user has bought. Lists name their side, an errand the shop's
 * order that it carries, all else an order or an application for money back.
 */
function isForShop(fields: Record<string, unknown>, user: User) {
  const { type, cancel_type, order_id, id, sender_id, shop_order_id } = fields
  if (sender_id) return !!shop_order_id
  if (!order_id && !id) return type !== BUYER
  const isMeant = (order: GoodsOrder) =>
    order_id ? String(order.id) === order_id : order.refunds.some((refund) => String(refund.id) === id)
  const isSoldHere =
    goodsOrders().some((order) => order.user_id !== user.id && sells(user, order) && isMeant(order)) ||
    homeOrdersSoldBy(user).some((order) => order.user_id !== user.id && String(order.id) === (order_id ?? id))
  return cancel_type === SELLER || isSoldHere
}

const lines = [
  { shops: goodsShops, rights: goodsRights },
  { shops: homeShops, rights: serviceRights },
]

/** The rights that allow an operation. One of them is enough. */
const rightsFor = (path: string, rights: typeof goodsRights) =>
  rights.filter(({ operations }) => operations.some((one) => one.path === path))

/** Whether a user may use this operation for a shop. */
export function mayUse({ path }: Pick<Operation, 'path'>, shop: Shop, user?: User) {
  if (!user || !worksAt(user, shop)) return false
  if (shop.owner_id === user.id) return true
  const held = rightsOf(shop, user)
  return lines.some(({ rights }) => rightsFor(path, rights).some(({ id }) => held.includes(id)))
}

/** Refuses staff what their role lacks. Owners may do everything, and whoever has no shop hears that elsewhere. */
export function checkRight(path: string, fields: Record<string, unknown>, user?: User) {
  for (const { shops, rights } of lines) {
    const enough = rightsFor(path, rights)
    const shop = enough.length && workplaceIn(shops(), user)
    if (!user || !shop || shop.owner_id === user.id) continue
    const held = rightsOf(shop, user)
    const isAllowed = enough.some(({ id }) => held.includes(id)) || (buyersToo.has(path) && !isForShop(fields, user))
    if (!isAllowed) throw new Refusal(2000, '您没有该权限，请联系店主')
  }
}
