/*
 * Follows a need from the form through posting, paying, offers and cancellation, as buyer and as
 * guest. `openNeeds` opens a phone on a chosen screen and adds helpers that fill in the form, with
 * the pictures kept apart so that their absence can be tested. The tests change the server's side
 * with `server.control` or spoil single answers, then check the page, the stack of screens and the
 * fields that were sent. Since `count()` and `allInnerTexts()` don't wait, each such reading
 * follows a wait for something the loaded page shows.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openScreen, openServer, paramsOf, pickPictures, pull, signIn, type Server } from './app'

const FORM = 'ReachHomeAddNeed'
const ORDER = 'ReachHomeNeedOrderDetail'
const API = '/api/family/v1/'

/**
 * Without `user` the phone belongs to a guest. `town` hands in a server that was set up
 * beforehand, for instance with its own clock.
 */
async function openNeeds(t: TestContext, user?: 'buyer', route = FORM, params = {}, town?: Server) {
  const phone = await openPhone(t, user, route, params, town)
  const { page, press } = phone
  const form = page.getByTestId(FORM)
  return {
    ...phone,
    form,
    order: page.getByTestId(ORDER),
    /** All but the pictures. */
    async fillIn() {
      await form.getByText('服务类型').tap()
      await page.getByText('擦玻璃').tap()
      await form.getByText('保洁清洗/擦玻璃').waitFor()
      await form.getByText('预约时间').tap()
      // Takes the time that the picker proposes, which depends on the server's clock.
      await press('确定')
      await form.getByText('预约地址').tap()
      await page.getByText(/柳堤路90号/).tap()
      await form.getByText(/柳堤路90号/).waitFor()
      // The signs around the number are on purpose: the request has to carry plain 66.5.
      await form.getByLabel('赏金金额').fill('¥66.5元')
      await form.getByText('性别要求').tap()
      // Confirming without a choice leaves '不限', which is sent as sex '0'.
      await press('确定')
      await form.getByText('不限').waitFor()
      await form.getByPlaceholder('请输入具体描述').fill('客厅两扇大窗。')
    },
    async addPictures(count: number) {
      await press('添加图片')
      await pickPictures(page, count)
      const removal = form.getByRole('button', { name: '删除图片' })
      // The last of `count` delete buttons appears only once all the pictures are in the form.
      await removal.nth(count - 1).waitFor()
    },
  }
}

test('a need is posted once, for hours to come, and its bounty is paid once though the notice is late', async (t) => {
  // The time is fixed because the proposed slot follows from it: at 16:10 the form offers
  // 18:00-20:00 of the same day, as compared below.
  const server = await openServer(t, { time: '2026-12-30T16:10' })
  const phone = await openNeeds(t, 'buyer', FORM, {}, server)
  const { page, order, button, press, see, screens } = phone
  await press('确定')
  await see('请选择服务类型')
  await phone.fillIn()
  await press('确定')
  await see('请上传需求图片')
  await phone.addPictures(9)

  // Keeps the answer back until `letGo`, so that the further taps fall while the first request is
  // under way.
  const letGo = await server.hold(`${API}publish`)
  const { x, y } = (await button('确定').boundingBox())!
  await press('确定')
  // Taps on bare coordinates, because a locator would wait for the button to be enabled and
  // uncovered, which is just what an impatient finger doesn't do.
  for (let presses = 0; presses < 4; presses++) await page.touchscreen.tap(x + 9, y + 9)
  await letGo()
  await order.getByText('¥66.50').first().waitFor()
  // The order has taken the form's place, so going back can't lead to a filled form that would
  // post the need again.
  assert.equal(await screens(), `HomeIndex,${ORDER}`)
  // Waits for one request and collects any further ones in `others`, which has to stay empty
  // despite five presses.
  const [{ fields }, ...others] = await server.heard('v1/publish', 1)
  const { cover_pic, need_address, goods_classify_1_id, goods_classify_2_id, ...rest } = fields
  assert.deepEqual([String(cover_pic).split(',').length, others], [9, []])
  assert.deepEqual(rest, {
    need_content: '客厅两扇大窗。',
    need_price: '66.5',
    sex: '0',
    need_time_start: '2026-12-30',
    need_time_end: '18:00-20:00',
  })
  await order.getByText(/柳堤路90号/).waitFor()

  await press('去支付')
  await press('立即支付')
  await press('取消')
  await see('支付失败！')
  await server.control('lateNotice', { seconds: 60 })
  await press('去支付')
  await press('立即支付')
  await press('支付')
  await see('支付成功！')
  await button('去支付').waitFor({ state: 'detached' })
  await page.reload()
  // Waits for the loaded order first; on a page still empty, a count of 0 would prove nothing.
  await order.getByText('用户出价').waitFor()
  assert.equal(await button('去支付').count(), 0)
})

test('whoever watches a need learns of offers by a pull, and of a cancellation by what is refused', async (t) => {
  const { page, server, order, press, see } = await openNeeds(t, 'buyer', ORDER, { order_id: '7832' })
  await order.getByText('用户出价').waitFor()
  await server.control('bidForNeed', { order_id: 7832, shop_id: 340, extra: '15.00' })
  // The offer was made while the page was open, and pulling down fetches it.
  await pull(page, order.getByText('用户出价'))
  await order.getByText('商家报价：￥15.00').waitFor()
  await server.control('moveHomeOrder', { order_id: 7832, to: 'cancelled' })
  // The page still offers the choice, as it hasn't heard of the cancellation; the refusal is what
  // tells it.
  await press('选择商家')
  await see('订单已取消')
  await page.goBack()
  await press('删除记录')
  // Declining must keep the record, or the second press on '删除记录' would find no button.
  await press('取消')
  await press('删除记录')
  await press('确定')
  await order.waitFor({ state: 'detached' })

  await openScreen(page, ORDER, { order_id: 7831 })
  await order.getByText('去支付').waitFor()
  // The same for an unpaid order: the refused payment has to turn the open page into that of a
  // cancelled order.
  await server.control('moveHomeOrder', { order_id: 7831, to: 'cancelled' })
  await press('去支付')
  await press('立即支付')
  await see('订单已取消')
  await order.getByText('删除记录').waitFor()
})

test('every state shows its sums, its code and what can be done', async (t) => {
  const { page, order, press } = await openNeeds(t, 'buyer', 'HomeIndex')
  const PAID = ['订单金额', '代金券', '共计']
  const OFFERED = ['用户出价', '共计']
  // Texts and buttons are listed in the order in which the page shows them, since whole arrays are
  // compared. `code` marks the states that show a code for the shop.
  const states: [order_id: number, name: string, sums: string[], buttons: string[], code?: boolean][] = [
    [7831, '待支付', PAID, ['去支付']],
    [7832, '待接单', OFFERED, ['取消订单']],
    [7801, '待确认', OFFERED, ['选择商家', '选择商家', '取消订单']],
    [7833, '待服务', PAID, ['联系商家', '取消订单'], true],
    [7834, '服务中', PAID, ['联系商家', '取消订单'], true],
    [7835, '已完成', PAID, ['删除记录']],
    [7836, '已取消', PAID, ['删除记录']],
  ]
  // Accepts a code of exactly eight digits. The digits are taken out afterwards, so '核销码：12345678'
  // is compared as '核销码：'.
  const words = /^(订单金额|代金券|共计|用户出价|核销码：\d{8})$/
  for (const [order_id, name, sums, buttons, code] of states) {
    await openScreen(page, ORDER, { order_id })
    // Each round opens one more order screen and the earlier ones may still be in the document, so
    // the last is the current one.
    const one = order.last()
    await one.getByText(name).first().waitFor()
    const told = (await one.getByText(words).allInnerTexts()).map((text) => text.replace(/\d/g, ''))
    assert.deepEqual(told, [...(code ? ['核销码：'] : []), ...sums], name)
    assert.deepEqual(await one.getByRole('button', { name: /商家|订单|支付|记录/ }).allInnerTexts(), buttons, name)
  }
  await openScreen(page, ORDER, { order_id: 7833 })
  await order.last().getByText('取消订单').tap()
  assert.deepEqual(await paramsOf(page, 'ReachHomeCancelOrder'), { order_id: 7833, type: 'need' })
  await page.getByRole('radio', { name: '价格不合适' }).tap()
  await press('提交')
  await order.last().getByText('退款中').first().waitFor()
  // Once cancelled, the order must no longer show the code that it had as '待服务'.
  assert.equal(await order.last().getByText('核销码').count(), 0)
})

test('a guest signs in first; what was filled in outlives a refusal, a login that runs out and a lost answer', async (t) => {
  const { page, server, form, press, see, screens, ...phone } = await openNeeds(t)
  await signIn(page, server, '19900005630')
  await phone.fillIn()
  await phone.addPictures(1)
  await server.next({ path: `${API}publish`, code: 2000, msg: '赏金过低' })
  await press('确定')
  await see('赏金过低')
  // This answer makes the app ask for a login. The form isn't filled in again afterwards, so the
  // next press works only if its content was kept.
  await server.next({ path: `${API}publish`, code: 50008 })
  await press('确定')
  await signIn(page, server, '19900005630')
  // With the answer lost the app can't know whether the need was posted, so it has to say so and
  // point to the orders.
  await server.next({ path: `${API}publish`, lose: true })
  await press('确定')
  await see(/订单可能已提交/)
  await press('查看订单')
  assert.deepEqual(await paramsOf(page, 'ReachHomeServiceOrder'), { type: 1 })
  await page.goBack()
  await form.getByText('保洁清洗/擦玻璃').waitFor()
  // Going back returns to the one form on the stack, still filled in.
  assert.equal(await screens(), `HomeIndex,${FORM}`)
})
