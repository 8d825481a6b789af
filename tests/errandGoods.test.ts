/*
 * Follows goods from the shop counter to the settled price, once with a changed price and once
 * with the old one. Both tests start from pickUp, which leaves the courier on the confirmation
 * form, and end by comparing the requests that the server received. Failures are armed on the
 * server just before the step that is to meet them, so their place in the order matters.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, pickPictures, stopTime } from './app'

const ORDER = 'TakeDeliveryOrderInfo'
const FORM = 'TakeDeliverySureCode'

/** A courier at the shop, with the goods of an errand in hand. */
async function pickUp(t: TestContext, order_id: number) {
  const phone = await openPhone(t, 'courier', ORDER, { order_id })
  for (const name of ['确认货物', '确认', '确认']) await phone.button(name).tap()
  return { ...phone, form: phone.page.getByTestId(FORM) }
}

test('what the courier says was paid is what both sides settle, also when the first try fails', async (t) => {
  const { page, server, form, button, press, choose, sent } = await pickUp(t, 7434)
  await choose('调整价格')
  const price = page.getByLabel('物品实际价格')
  for (const wrong of ['60.005', '0', '']) {
    await price.fill(wrong)
    await press('确定')
    await page.getByText('请输入有效价格').waitFor()
    // A refused price is wiped from the field, so the courier starts again from nothing.
    assert.equal(await price.inputValue(), '')
  }
  await price.fill('61')

  // One upload of the three fails. The third picture can only be viewed after the retry, which
  // shows that the failed one was sent again and the others kept.
  await server.next({ path: '/api/Common/addFlowUploadImg', code: 2000, msg: '系统维护中' })
  await button('添加图片').tap()
  await pickPictures(page, 3)
  await button('重试').tap()
  await button('查看图片3').waitFor()

  // Another errand's goods are confirmed on a page of their own.
  await server.control('push', { jump_id: 204, detail_id: 7414 })
  await page.getByText('三家店的账本').waitFor()
  for (const name of ['确认货物', '确认', '确认']) await press(name)
  await form.nth(1).getByText('三家店的账本').waitFor()
  assert.equal(await form.nth(1).getByRole('button', { name: '查看图片1' }).count(), 0)
  // The form lies on top of its order, so they close in that order. Each must be gone before the
  // next step back, or the indexes would point at the wrong screen.
  for (const screen of [form.nth(1), page.getByTestId(ORDER).nth(1)]) {
    await page.goBack()
    await screen.waitFor({ state: 'detached' })
  }

  await server.next({ path: 'deliver/priceDifferenceInfo', code: 2000, msg: '系统维护中' })
  await press('确定')
  await page.getByText('系统维护中').waitFor()
  // The answer for 61 is held while the price becomes 60.5. The next press must ask anew: 60.5
  // less the old 58.00 is 2.50, and with 0.03 on top the page shows 2.53, which a difference
  // worked out for 61 could not give.
  const letGo = await server.hold('deliver/priceDifferenceInfo')
  await stopTime(page) // or the waiting mark takes the keyboard
  await press('确定')
  await price.fill('60.5')
  await letGo(page)
  await page.clock.resume()
  await press('确定')
  await page.getByText('调整物品费后会向用户收款¥2.53，').waitFor()
  await button('确认').tap()
  await form.waitFor({ state: 'detached' })
  await page.getByText('帮买-待确认').waitFor()
  const [{ goods_price, goods_pic }, ...others] = await sent('deliver/addConfirmGoodsPic', 1)
  assert.deepEqual([goods_price, String(goods_pic).split(',').length, others], ['60.5', 3, []])
})

test('goods kept at their price go on their way, even if the courier never hears so', async (t) => {
  const { page, server, form, button, press, sent } = await pickUp(t, 7434)
  await press('确定')
  await page.getByText('确定以¥58.00的价格购买').waitFor()
  await button('确认').tap()
  await page.getByText('请上传物品照片').waitFor()
  await button('添加图片').tap()
  await pickPictures(page)
  await button('查看图片1').waitFor()

  // The request takes effect and only its answer is lost, which is why the order reads as on its
  // way afterwards.
  await server.next({ path: 'deliver/addConfirmGoodsPic', lose: true })
  await press('确定')
  await button('确认').tap()
  await page.getByText('刚才的操作可能已经成功').waitFor()
  await button('确定').tap()
  await page.goBack()
  await form.waitFor({ state: 'detached' })
  await page.getByText('帮买-待送达').waitFor()
  // A price that was kept goes out as '0', not as 58.00, and the repeated request says the same.
  assert.deepEqual(
    (await sent('deliver/addConfirmGoodsPic', 1)).map(({ goods_price }) => goods_price),
    ['0', '0'],
  )
})
