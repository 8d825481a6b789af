/*
 * Takes one suit through its whole life: the owner builds it from two goods, the server approves
 * it, a buyer takes the only one in stock, and the owner fills it up again. The steps depend on
 * each other, as the stock of one is what lets a single purchase sell it out. Locators for the
 * list, the form and the picker keep apart screens that share words such as the names of goods.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen } from './app'

test('a suit is put together, approved, bought until none is left, and refilled', async (t) => {
  const { page, server, press, see } = await openPhone(t, 'shopOwner', 'LocalECommerceSuitManagement')
  const list = page.getByTestId('LocalECommerceSuitManagement')
  const form = page.getByTestId('LocalECommerceAddSuit')
  const picker = page.getByTestId('LocalECommerceSelectGoods')

  await press('添加套装')
  // A class without classes of its own offers all its goods.
  await server.next({ path: 'shop/getGoodsSecondClassifyList', code: 200 })
  await press('添加商品')
  await picker.getByText('酸辣粉').waitFor()
  await picker.getByText('卤蛋').tap()
  // The picker is opened a second time, and its choice must join the egg that is already in the
  // form instead of replacing it.
  await press('添加商品')
  await picker.getByRole('tab', { name: '面', exact: true }).tap()
  await picker.getByText('红烧牛肉面').tap()
  // Taking out two sizes leaves 大碗加肉 as the one kind of noodles in the suit.
  for (const name of ['移除小碗', '移除大碗', '确定']) await press(name)
  await see('红烧牛肉面大碗加肉')
  assert.deepEqual(await form.getByText('数量：').allInnerTexts(), ['数量：180', '数量：60'])
  // The rows follow the order of choosing, so the egg gets 2 and the noodles 1. That makes the
  // three pieces which the buyer's card shows later.
  for (const [row, count] of ['2', '1'].entries()) {
    await form.getByRole('button', { name: '编辑' }).nth(row).tap()
    await page.getByRole('dialog').getByRole('textbox').fill(count)
    await press('确定')
  }
  for (const [label, text] of [
    ['套装名称：', '一碗两蛋'],
    ['供货价：', '20'],
    ['售出价：', '25'],
    ['库存：', '1'],
  ])
    await form.getByLabel(label).fill(text)
  await form.getByRole('radio', { name: '商家自行配送' }).tap()
  await press('保存')
  await see('提交成功，请等待审核')
  await list.getByRole('tab', { name: '审核中' }).tap()
  await see('一碗两蛋')
  await server.control('reviewSuit', { answer: 'approved' })

  const buyer = await openPhone(t, 'buyer', 'LocalECommerceSeasonPass', { goods_id: 2004 }, server)
  const suit = buyer.page.getByRole('article').filter({ hasText: '一碗两蛋' })
  // The pattern [^]* also runs across line breaks, so the price and the number of pieces may stand
  // on different lines of the card.
  assert.match(await suit.innerText(), /25[^]*共3件/)
  await suit.getByRole('button').tap()
  await suit.getByRole('button', { name: '加入购物车' }).tap()
  await buyer.page.getByText('加入购物车').nth(1).waitFor()
  await openScreen(buyer.page, 'LocalECommerceConfirmCarOrder')
  // The two eggs of the suit show up as X2 in the order.
  await buyer.see('X2')
  await buyer.press('提交订单')
  await buyer.button('立即支付').waitFor()

  // One suit was in stock and one was ordered, so it has moved to this tab by itself.
  await list.getByRole('tab', { name: '已下架' }).tap()
  // The step up to the parent element ties the buttons below to this suit and not to another in
  // the list.
  const soldOut = list.getByText('一碗两蛋').locator('xpath=..')
  await soldOut.getByRole('button', { name: '查看原因' }).tap()
  await see('商品库存不足已自动下架')
  await press('知道了')
  await soldOut.getByRole('button', { name: '编辑' }).tap()
  await form.getByLabel('库存：').fill('5')
  await press('保存')
  // With new stock saved, the suit leaves the tab of those taken down.
  await soldOut.waitFor({ state: 'detached' })
})
