// What a shop does with its orders.
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { Distribution } from '@/utils/numberings'
import { Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { goodsOrders, ordersSoldBy } from '../state/orderBook'
import { distributionOf, isIn, ship, tellBuyer, type GoodsOrder } from '../state/orders'
import { areaText } from '../records/addresses'
import { carrierOf, sampleParcel } from '../records/carriers'
import { lines, workplaceOf } from '../records/offers'
import { worksAt } from '../records/shops'
import { byId, region } from '../region'
import type { User } from '../region/users'

/** The owner delivers too. */
function colleaguesOf(user: User) {
  // The list to choose from and the check in `broughtBy` both come from here, so whoever is
  // offered is also accepted.
  const shop = workplaceOf(lines.goods, user)
  return region.people.filter((person) => worksAt(person, shop))
}

function parcel(courier_number = '') {
  // A missing number becomes empty text and fails like a wrong one. “AB12” passes; “AB 12”
  // doesn't, because of the space.
  if (!/^[a-z\d]+$/i.test(courier_number)) throw new Refusal(2000, '请输入快递单号')
  return { courier_number }
}

function broughtBy(staff_id: string, user: User) {
  // The id is looked for among colleagues only, so nobody from outside the shop can be named.
  // Without a `staff_id` the number is NaN, which equals no id, and the refusal follows.
  const staff = colleaguesOf(user).find(({ id }) => id === Number(staff_id))
  if (!staff) throw new Refusal(2000, '请选择配送人员')
  return { staff_id: staff.id }
}

function destinationOf({ address }: GoodsOrder) {
  // Reading and editing both need an address that is already there, so editing can't give one to
  // an order that had none.
  if (!address) throw new Refusal(2000, '该订单没有收货地址')
  return address
}

serveUser(
  ShopClassifyApi.getShopStaffList,
  (_, user) => new TopLevel({ list: colleaguesOf(user).map(({ id, name }) => ({ id, username: name })) }),
)

// The app asks at each letter that is typed, so an unknown number is no error.
serveUser(GoodsOrderApi.distinguishCourierNumber, ({ courier_number = '' }) => ({
  name: carrierOf(courier_number) ?? '',
}))

serveUser(GoodsOrderApi.deliverGoods, ({ order_id, courier_number, staff_id }, user) => {
  const order = byId(ordersSoldBy(user), order_id)
  const plan = distributionOf(order)
  // Such an order isn't shipped from here: the shop has to arrange an errand for it.
  if (plan === Distribution.errand) throw new Refusal(2000, '该订单请通过捎货发货')
  // An express order needs a parcel number, any other that gets this far a colleague. Both are
  // checked before `ship` is called, so a wrong entry leaves the order unshipped and the buyer
  // untold.
  ship(order, plan === Distribution.express ? parcel(courier_number) : broughtBy(staff_id, user))
  tellBuyer(order, '您的订单已发货')
})

serveUser(GoodsOrderApi.editCourierNumber, ({ order_id, courier_number }, user) => {
  const order = byId(ordersSoldBy(user), order_id)
  if (!order.shipment || distributionOf(order) !== Distribution.express) throw new Refusal(2000, '该订单没有快递单号')
  // Changes the number inside the existing shipment. Its other fields stay, and the order isn't
  // shipped a second time.
  Object.assign(order.shipment, parcel(courier_number))
})

serveUser(GoodsOrderApi.getRemarksInfo, ({ order_id }, user) => ({
  shop_note: byId(ordersSoldBy(user), order_id).remark ?? '',
}))

serveUser(GoodsOrderApi.remarksOrder, ({ order_id, note }, user) => {
  // Replaces the earlier remark. If no note is sent, the remark is gone and `getRemarksInfo`
  // answers with empty text.
  byId(ordersSoldBy(user), order_id).remark = note
})

serveUser(GoodsOrderApi.getOrderAddressInfo, ({ order_id }, user) => {
  const address = destinationOf(byId(ordersSoldBy(user), order_id))
  const { linkman, phone, detail } = address
  return { linkman, phone, region_info: areaText(address), user_address_info: detail }
})

serveUser(GoodsOrderApi.editAddressInfo, ({ order_id, linkman, phone, region_info, user_address_info }, user) => {
  const order = byId(ordersSoldBy(user), order_id)
  // Once the order has left this state, the address is fixed.
  if (!isIn(order, 'toShip')) throw new Refusal(2000, '该订单当前不能修改地址')
  if (!linkman?.trim()) throw new Refusal(2000, '请填写姓名')
  // A 1 and ten more digits, eleven in all, without spaces or a country code.
  if (!/^1\d{10}$/.test(phone)) throw new Refusal(2000, '请填写正确的手机号')
  if (!region_info || !user_address_info?.trim()) throw new Refusal(2000, '请填写完整的收货地址')
  // The region arrives as one text and becomes a single area, whose name `areaText` can read back.
  // Other fields of the old address are kept by the spread.
  order.address = { ...destinationOf(order), linkman, phone, area: [{ name: region_info }], detail: user_address_info }
})

control<{ order_id: number }>('ship', {
  group: 'orders',
  title: 'Ship an order, as its shop or the courier of its errand',
  fields: { order_id: 8024 },
  run({ order_id }) {
    // Searches all orders, not those of one shop, and doesn't ask how the order is to be sent.
    // That way errands, which `deliverGoods` refuses, can be shipped here as well.
    const order = byId(goodsOrders(), order_id)
    ship(order, sampleParcel(order))
    tellBuyer(order, '您的订单已发货')
  },
})
