/*
 * Publishes errands from the empty form, from a cancelled order and from a shop's order, and
 * compares what was sent with what was typed. Each test works through openErrand, whose helpers
 * see only visible elements, since covered screens stay in the page with the same labels and
 * buttons. Several presses of the publish button are meant to be refused. Which of them reach the
 * server decides where the valid order stands among the requests.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, openScreen, paramsOf } from './app'

async function openErrand(t: TestContext, user: Role, route: string, params?: object) {
  const phone = await openPhone(t, user, route, params)
  const { page, press } = phone
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  return {
    ...phone,
    shown,
    button,
    /** The row's link, such as "选择时间" or "选择地址". */
    choose: (link: string, row = 0) => button(link).nth(row).tap(),
    type: (field: string, text: string) => page.getByLabel(field).filter({ visible: true }).fill(text),
    agree: () => page.getByRole('checkbox', { name: '我已阅读并同意' }).tap(),
    // Expects an empty address form on top and ends with saving it. The number is the same for
    // everybody, so only name and place tell the entries apart.
    async addAddress(name: string, place: string) {
      await page.getByLabel('姓名').fill(name)
      await page.getByLabel('电话').fill('19900001001')
      await button('请选择省市县区').tap()
      await button('确定').tap() // the province
      // Both steps have a button of the same name, and without this wait the second tap could hit
      // the province again.
      await page.getByRole('heading', { name: '选择城市' }).waitFor()
      await button('确定').tap()
      await page.getByPlaceholder('请输入详细地址').fill(place)
      await press('保存')
    },
  }
}

test('a parcel goes from a known address to a new one, at times that fit', async (t) => {
  const phone = await openErrand(t, 'buyer', 'TakeDeliveryPublish', { type: 2 })
  const { shown, button, choose, press } = phone
  await choose('选择地址')
  await shown(/门卫室/).tap()
  await shown('收件人信息').tap()
  await phone.addAddress('罗大福', '稻香路68号')
  await shown(/罗大福/).waitFor()

  const days = shown(/^\d+年\d+月\d+日星期.$/)
  await choose('选择时间')
  // Only the pick-up moves to the second day offered. The delivery is left alone, which is what
  // the form then objects to.
  await days.nth(1).tap()
  await press('确定')
  await phone.agree()
  await press('发布')
  await shown('送货时间不能早于取货时间').waitFor()
  await choose('选择时间', 1)
  await press('确定') // the first time after the pick-up

  await press('发布')
  await shown('请填写物品名称').waitFor()
  await phone.type('物品名称', '一罐汤圆馅')
  await button('增加重量').tap()
  await press('发布')
  await shown(/待支付/).waitFor()
  // One refused press was sent as well, so the order is the second request. Its weight of '2'
  // comes from one tap on the button, made just before the last press.
  const [, order] = await phone.sent('addHelpSend')
  assert.match(String(order.pick_up_goods_day_time), /^\d+-\d+-\d+$/)
  assert.equal(order.goods_weight, '2')
  // The form is gone from the stack, so going back from the order can't lead to publishing it
  // twice.
  assert.equal(await phone.screens(), 'HomeIndex,TakeDeliveryOrderInfo')
})

test('medicine is bought at a set place, and a lost answer leads to the order, not to a second one', async (t) => {
  const phone = await openErrand(t, 'buyer', 'TakeDeliveryPublish')
  const { page, server, shown, button, choose, press } = phone
  await choose('选择地址')
  await press('保存')
  await shown('请填写具体的门店名称').waitFor()
  await page.getByPlaceholder('请输入具体门店').fill('老街大药房')
  await button('选择位置').tap()
  await page.getByPlaceholder('请输入搜索内容').fill('菜市场')
  await button('搜索').tap()
  await shown(/附近$/).first().tap()
  await press('保存')
  await choose('选择地址', 1)
  await shown(/门卫室/).tap()
  await phone.type('物品名称', '感冒冲剂')
  // Typed key by key so that the field can judge each one: the leading 0 and both letters drop out
  // and '2' is left, as the request shows.
  await page.getByLabel(/^数/).pressSequentially('0a2b')
  await phone.type('物品总价', '36.5')
  await press('发布')
  await shown(/您还没有阅读并同意/).waitFor()
  // Without the agreement the press stops on the phone. This also makes the later request the
  // first one to be sent.
  assert.deepEqual(await phone.sent('addHelpBuy'), [])

  await phone.agree()
  // The order is created although its answer never arrives. The list must lead to it, and a single
  // request in all shows that nothing was sent again by itself.
  await server.next({ path: 'deliver/addHelpBuy', lose: true })
  await press('发布')
  await shown(/订单可能已提交/).waitFor()
  await button('查看订单').tap()
  await shown(/感冒冲剂/).tap()
  const order = page.getByTestId('TakeDeliveryOrderInfo')
  await order.getByText('老街大药房').waitFor()
  await order.getByText('￥36.50').waitFor()
  // No delivery time was chosen, so the field is missing from the request altogether.
  const [{ number, price, send_goods_day_time }, ...others] = await phone.sent('addHelpBuy')
  assert.deepEqual([number, price, send_goods_day_time, others], ['2', '36.5', undefined, []])

  // Published again, it leaves the form below as it was.
  for (const name of ['取消订单', '确认', '重新发布']) await press(name)
  await page.getByTestId('TakeDeliveryPublish').nth(1).waitFor()
})

test('what was cancelled is published again, at times and between addresses that there still are', async (t) => {
  const phone = await openErrand(t, 'buyer', 'TakeDeliveryOrderInfo', { order_id: 7449 })
  const { page, shown, button, choose, press } = phone
  await button('重新发布').tap()
  await choose('选择地址')
  await button('编辑').first().tap()
  await page.getByPlaceholder('请输入详细地址').fill('稻香路北门')
  await press('保存')
  await button('删除').nth(1).tap()
  await button('删除').last().tap()
  await shown('删除成功').waitFor()
  await button('返回').tap()
  await button(/^周晓敏.+稻香路北门$/).waitFor()
  // The address deleted from the book has left the form too, and the bare label is what remains.
  // The edited one stays, with its new text.
  await button(/^收件人信息/).waitFor()
  await phone.agree()
  await press('发布')
  await shown('请选择收件人').waitFor()

  await choose('选择地址', 1)
  await shown(/^详细地址：.+北门$/).tap()
  await press('发布')
  await shown(/待支付/).waitFor()
  const [, { goods_name, goods_weight, insured_price, ...order }] = await phone.sent('addHelpSend')
  assert.deepEqual([goods_name, goods_weight, Number(insured_price)], ['蓝牙音箱', '3', 200])
  // The goods are taken over from the cancelled order, but its times are not, and none has been
  // chosen since.
  assert.deepEqual([order.pick_up_goods_day_time, order.send_goods_day_time], [undefined, undefined])
})

test("a shop's order goes to its buyer by one errand, and once that is cancelled by another", async (t) => {
  const phone = await openErrand(t, 'shopOwner', 'LocalECommerceShopOrder', { type: '2' })
  const { page, shown, button, choose, press } = phone
  // The pattern wants a number that ends in 8024: the \D after it rules out a longer one that
  // merely contains these digits.
  const card = page.getByRole('article').filter({ hasText: /订单编号：\d+8024\D/ })
  await card.getByRole('button', { name: '捎货' }).tap()
  await shown('寄件人信息').tap()
  await shown('当前是捎货订单，收件人信息不可更改').waitFor()
  await choose('选择地址')
  await press('新增地址')
  await phone.addAddress('罗大福', '稻香路68号')
  await shown(/罗大福/).tap()
  await phone.type('物品名称', '牛肉面')
  await phone.agree()
  await press('发布')
  await shown(/待支付/).waitFor()
  // Nobody typed this name. It comes from the shop's order, while the sender was entered by hand.
  await shown('周晓敏').waitFor()
  // Kept because the order leaves the shop's list with its errand, and the errand has to be opened
  // again below.
  const errand = await paramsOf(page, 'TakeDeliveryOrderInfo')
  await button('返回').tap()
  await card.waitFor({ state: 'detached' })

  await openScreen(page, 'TakeDeliveryOrderInfo', errand as object)
  await button('取消订单').tap()
  await button('确认').tap()
  await button('重新发布').tap()
  await shown('请输入收件人完整信息').waitFor() // the buyer isn't in the shop's address book
  await button('返回').tap()
  // The order below has a button of the same name, so the form must be gone before it is pressed.
  await page.getByTestId('TakeDeliveryPublish').waitFor({ state: 'detached' })
  await button('返回').tap()
  await card.getByRole('button', { name: '捎货' }).waitFor()
})
