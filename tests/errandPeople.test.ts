/*
 * Covers the people of an errand: the addresses at both ends, and the reviews that buyer and
 * courier give each other. The address test moves between form and address book and expects every
 * change made in the book to show in the form. The review test loses one answer on purpose and
 * then opens the same order as the courier, on the same server.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openPhone } from './app'

/** Past the guard against double presses. */
async function press(page: Page, name: string) {
  await page.clock.fastForward(2000)
  await button(page, name).tap()
}

test('one end of an errand is written anew, the other chosen from the book, once that is in order', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'TakeDeliveryPublish', { type: 2 })

  await button(page, /^寄件人信息/).tap()
  await page.getByRole('heading', { name: '地址新增' }).waitFor()
  await page.getByPlaceholder('请填写姓名').fill('周奶奶')
  // The space and the dash are dropped on the way: the form shows 19900001234 afterwards.
  await page.getByPlaceholder('请填写电话').fill('199 0000-1234')
  await button(page, '请选择省市县区').tap()
  await button(page, '确定').tap()
  // Province and city are confirmed by buttons of the same name, so the heading has to appear
  // before the second tap.
  await page.getByRole('heading', { name: '选择城市' }).waitFor()
  await button(page, '确定').tap()
  await page.getByPlaceholder('请输入详细地址').fill('枣树巷3号')
  await press(page, '保存')
  await button(page, /^周奶奶 +19900001234.+枣树巷3号$/).waitFor()

  await page.getByRole('button', { name: '选择地址' }).nth(1).tap()
  // The words go into a pattern, so an empty argument matches every entry in the book. That is how
  // the entries are counted further down.
  const entry = (words: string) => page.getByRole('button', { name: new RegExp(`^联系人：.+${words}`) })
  await entry('枣树巷3号').waitFor()
  await button(page, '编辑').last().tap()
  await page.getByRole('heading', { name: '地址编辑' }).waitFor()
  await page.getByPlaceholder('请输入详细地址').fill('稻香路北门')
  await press(page, '保存')
  await button(page, '删除').nth(1).tap()
  // The first tap is on the entry, this one on the question that follows, whose button comes last
  // in the page.
  await button(page, '删除').last().tap()
  await page.getByText('删除成功').waitFor()
  assert.equal(await entry('').count(), 2)
  await button(page, '设为默认地址').tap()
  // The change of default shows nothing that could be awaited, so the test waits for the request
  // before it leaves the book.
  await server.heard('deliver/setDefaultAddress', 1)
  await entry('青澜街道稻香路北门').tap()
  await button(page, /^周晓敏 +19900005630.+青澜街道稻香路北门$/).waitFor()
  await page.getByRole('button', { name: '选择地址' }).nth(1).tap()
  assert.match(await entry('').first().innerText(), /稻香路北门/) // the default one

  const [{ fields }] = await server.heard('deliver/addAddress', 1)
  assert.equal(fields.type, '2')
})

test('publisher and courier judge each other, once', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'TakeDeliveryOrderInfo', { order_id: 7448 })
  await button(page, '评价捎货员').tap()
  const rows = page.getByRole('radiogroup')
  await rows.nth(0).getByRole('radio', { name: '5星' }).tap()
  await rows.nth(1).getByRole('radio', { name: '4星' }).tap()
  await page.getByRole('textbox').fill('饺子还是热的')
  for (const label of ['态度友好', '准时送达']) await page.getByRole('checkbox', { name: label }).tap()
  await press(page, '提交')
  // Two of three rows have stars. The text and the ticked labels don't make up for the third.
  await page.getByText('请为每一项打分').waitFor()

  await rows.nth(2).getByRole('radio', { name: '3星' }).tap()
  // The server keeps this review although its answer is lost, so the second attempt is told that
  // one exists already.
  await server.next({ path: 'deliver/addCargoManEvaluate', lose: true })
  await press(page, '提交')
  await page.getByText('没有收到结果').waitFor()
  await button(page, '确定').tap()
  await press(page, '提交')
  await page.getByText('您已评价过该订单').waitFor()
  await page.goBack()

  await button(page, '查看评价').tap()
  await page.getByText('准时送达').waitFor()
  const stars = await page.getByRole('img', { name: /^评分/ }).evaluateAll((all) => all.map((one) => one.ariaLabel))
  assert.deepEqual(stars, ['评分5', '评分4', '评分3'])
  // The labels come back in another order than they were ticked, and [^] also matches the line
  // breaks between the parts.
  assert.match(await page.getByTestId('TdViewComments').innerText(), /我的评价[^]+饺子还是热的\s+准时送达\s+态度友好$/)

  const { page: courier } = await openPhone(t, 'courier', 'TakeDeliveryOrderInfo', { order_id: 7448 }, server)
  await button(courier, '评价用户').tap()
  // A single row awaits the courier. With more of them this locator would match several radios and
  // fail.
  await courier.getByRole('radio', { name: '5星' }).tap()
  await button(courier, '提交').tap()
  await courier.getByText('评价成功').waitFor()
  await button(courier, '查看评价').tap()
  await courier.getByRole('img', { name: '评分5' }).waitFor()
})
