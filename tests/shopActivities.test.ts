/*
 * Takes shop activities through their life: created, filled with goods, reviewed, corrected,
 * withdrawn and filtered. The shop's side works through the screens, while approval and refusal
 * are given through server.control. Where a buyer takes part, both pages share one server, so what
 * the shop enters becomes visible to the other. The screens are also checked against the form
 * fields that reached the server.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { buttonsOf, openApp, openPhone } from './app'

const LIST = 'LocalECommerceActivityManagement'
const GOODS = 'LocalECommerceManagementGoods'

test('a shop starts a seckill and enters goods, and once all is approved buyers get its price', async (t) => {
  const { page, server, press, tab, choose } = await openPhone(t, 'shopOwner', LIST)
  await tab('我的活动')
  await press('添加活动')
  await choose('秒杀')
  await page.getByLabel('活动名称：').fill('半夜面馆')
  // The start time is accepted as offered. Saving with no end time must be refused before the end
  // is set.
  await page.getByText('开始时间：').tap()
  await press('确定')
  await press('保存')
  await page.getByText('请选择结束时间').waitFor()
  await page.getByText('结束时间：').tap()
  // A year ahead puts the end well after the start.
  await page.getByRole('button', { name: '下一年' }).tap()
  await press('确定')
  await press('保存')
  await page.getByText('活动添加成功，是否去添加商品？').waitFor()
  await press('是')

  await press('添加商品')
  await tab('面')
  await page.getByTestId('LocalECommerceSelectGoods').getByText('红烧牛肉面').tap()
  const specification = (name: string) => page.getByRole('group', { name, exact: true })
  // Supply price and stock are the same for each specification; only the sale price varies, as
  // that is what the form is tested on.
  const fill = async (name: string, price: string) => {
    await specification(name).getByLabel('活动供货价：').fill('9')
    await specification(name).getByLabel('活动售出价：').fill(price)
    await specification(name).getByLabel('活动库存：').fill('30')
  }
  await fill('小碗', '9.9')
  // 99 lies above the original price and must be refused; 18 is then accepted.
  await fill('大碗加肉', '99')
  // This size gets no activity prices. Its box is tapped instead, and the buyer later still sees
  // it at ￥16.
  await specification('大碗').getByRole('checkbox').tap()
  await press('确定')
  await page.getByText('不能高于原售出价').waitFor()
  await fill('大碗加肉', '18')
  await press('确定')
  await page.getByTestId(GOODS).getByText('待审核').waitFor()
  await page.goBack()
  await page.getByTestId(LIST).getByText('半夜面馆').waitFor()

  const buyer = await openApp(t, { user: 'buyer', server })
  const price = buyer.page.getByTestId('localECommerceGoodDetail').getByText('￥9.9')
  const noodles = `${server.url}/#/localECommerceGoodDetail?goods_id=2001`
  await buyer.page.goto(noodles)
  // count() does not wait, so the page must have drawn its goods before the missing price means
  // anything.
  await buyer.page.getByText('已选：小碗').waitFor()
  assert.equal(await price.count(), 0)
  await server.control('reviewActivity', { answer: 'approved' })
  // The price is looked for after a fresh load, which fetches the goods as they stand after
  // approval.
  await buyer.page.reload()
  await price.waitFor()
  await buyer.page.getByText('已选：').tap()
  await buyer.page.getByRole('radio', { name: '大碗', exact: true }).tap()
  await buyer.page.getByText('￥16').first().waitFor()

  await buyer.page.goto(`${server.url}/#/LocalECommerceUserShopDetail?shop_id=301`)
  await buyer.page.getByRole('tab', { name: '活动' }).tap()
  await buyer.page.getByRole('link', { name: /半夜面馆/ }).tap()
  const shown = buyer.page.getByTestId(GOODS)
  await shown.getByText('红烧牛肉面').waitFor()
  // A buyer sees the activity's goods without prices, review state or the button for adding more.
  assert.doesNotMatch(await shown.innerText(), /价|审核|添加商品/)
})

test('refused goods are changed or deleted and waiting ones withdrawn; a stored 0 goes out as it is shown', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopOwner' })
  await page.clock.install()
  await page.goto(`${server.url}/#/${GOODS}?activity_id=2724`)
  const { press } = buttonsOf(page)
  const goods = page.getByTestId(GOODS)
  await press('修改信息')
  await press('是')
  await page.getByText('清汤牛肉面').last().waitFor()
  await page.reload() // the form is left for the activity's goods all the same
  await press('确定')
  await goods.getByText('审核拒绝').waitFor({ state: 'detached' })
  const [{ fields }] = await server.heard('shop/editActivityGoods', 1)
  // A stored zero must go out as '0' and not as an empty text, while a limit that was never set
  // stays empty.
  assert.deepEqual([fields.start_buy_num, fields.goods_stock, fields.limit_buy_num], ['0', '90', ''])

  // Withdrawing takes a confirmation, so both presses belong together.
  const withdraw = async () => {
    await press('取消申请')
    await press('确定')
  }
  await server.next({ path: 'shop/cancelApplyActivity', code: 2000, msg: '系统维护中' })
  await withdraw()
  await page.getByText('系统维护中').waitFor()
  // A refused withdrawal leaves both waiting goods in place; the accepted one below brings them
  // from 2 to 1.
  assert.equal(await goods.getByText('待审核').count(), 2)
  await withdraw()
  await page.getByText('已取消申请').waitFor()
  assert.equal(await goods.getByText('待审核').count(), 1)

  await server.control('reviewActivity', { answer: 'refused' })
  await page.reload()
  await press('删除')
  await goods.getByText('审核拒绝').waitFor({ state: 'detached' })
  await goods.getByText('老罗文化衫').waitFor()
})

test('activities are narrowed by how they stand and by their kind, and both stay in force', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopOwner' })
  await page.goto(`${server.url}/#/${LIST}`)
  const tab = (name: string) => page.getByTestId(LIST).getByRole('tab', { name })
  await tab('类别').tap()
  await page.getByRole('radio', { name: '限时秒杀' }).tap()
  await server.heard('shop/getActivityList', 2)
  await tab('进行中').tap()
  // The chosen kind replaces the tab's own title, which shows that it outlasts the change of
  // state.
  await tab('限时秒杀').waitFor()
  const asked = (await server.heard('shop/getActivityList', 3)).map(({ fields }) => fields)
  const first = { page: '1', limit: '10', type: '1' }
  // The requests build on one another: no filter, then the kind, then kind and state together.
  // Each starts again at page 1, since a new filter makes a new list.
  assert.deepEqual(asked, [
    first,
    { ...first, activity_type: '2' },
    { ...first, activity_type: '2', activity_status: '2' },
  ])
  await page.getByText('午间限时秒杀').waitFor()
  assert.equal(await page.getByText('管理商品').count(), 1)
})
