import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen } from './app'

test('a provider starts a seckill and enters a service; once approved, customers find its price', async (t) => {
  const { page, server, see, tab, press, button } = await openPhone(t, 'serviceOwner', 'ReachHomeActivityMan')
  await tab('我的活动')
  await press('添加活动')
  await page.getByRole('radio', { name: '秒杀' }).tap()
  await page.getByLabel('活动名称：').fill('下雨天擦玻璃')
  for (const time of ['开始时间：', '结束时间：']) {
    await page.getByText(time).tap()
    if (time === '结束时间：') await press('下一年')
    await press('确定')
  }
  await press('保存')
  await press('是')

  await press('添加商品')
  const picker = page.getByTestId('ReachHomeSelectService')
  await picker.getByText('厨房深度清洁').waitFor()
  await tab('擦玻璃')
  await picker.getByText('全屋擦玻璃').tap()
  const size = (name: string) => page.getByRole('group', { name, exact: true })
  await size('两房').getByLabel('活动供货价：').fill('60')
  await size('两房').getByLabel('活动售出价：').fill('69.999')
  await size('两房').getByLabel('活动库存：').fill('5')
  for (const name of ['三房', '四房、复式']) await size(name).getByRole('checkbox').tap()
  await server.next({ path: 'family/addActivityGoods', code: 2000, msg: '系统维护中' })
  await press('确定')
  await see('系统维护中')
  await press('确定')
  await page.getByTestId('ReachHomeManGoods').getByText('待审核').waitFor()
  const { fields } = (await server.heard('family/addActivityGoods')).at(-1)!
  assert.deepEqual(fields.data, [
    { supply_price: '60', goods_price: '69.99', goods_stock: '5', start_buy_num: '', goods_spec_id: '700301' },
  ])
  await page.goBack()
  await see('下雨天擦玻璃')
  assert.equal(await button('保存').count(), 0)

  await server.control('reviewActivity', { answer: 'approved' })
  const { activity_id } = fields
  const looks = { activity_id, shop_id: 332, user_auth: true, titleText: '活动商品' }
  const buyer = await openPhone(t, 'buyer', 'ReachHomeManGoods', looks, server)
  const shown = buyer.page.getByTestId('ReachHomeManGoods')
  await shown.getByText('全屋擦玻璃').waitFor()
  assert.doesNotMatch(await shown.innerText(), /价|审核|添加商品/)
  await shown.getByText('全屋擦玻璃').tap()
  await buyer.see('69.99')
})

test('refused services are deleted by their id, waiting ones withdrawn, unless they were approved meanwhile', async (t) => {
  const { page, server, see, press } = await openPhone(t, 'serviceOwner', 'ReachHomeManGoods', { activity_id: 2731 })
  const goods = page.getByTestId('ReachHomeManGoods')
  await press('删除')
  await goods.getByText('厨房深度清洁').waitFor({ state: 'detached' })
  const [{ fields }] = await server.heard('family/delActivityGoods', 1)
  assert.deepEqual(fields, { activity_id: '2731', goods_id: '7004', activity_type: '2' })

  await server.control('reviewActivity', { answer: 'approved' })
  await press('取消申请')
  await press('确定')
  await see('该商品已审核，不能取消申请')
  await goods.getByText('审核通过').waitFor()
  assert.equal(await goods.getByRole('button', { name: '取消申请' }).count(), 0)
})

const LIST = 'ReachHomeCouponMan'

test('a coupon for one specification is reviewed, taken and saves money; off the shelf it leaves the list', async (t) => {
  const { page, server, see, press, tab, button } = await openPhone(t, 'serviceOwner', LIST)
  await tab('我的优惠券')
  await press('添加')
  const fill = (label: string, text: string) => page.getByLabel(label).fill(text)
  await fill('优惠券名称：', '两房擦玻璃减三十')
  await fill('优惠券数量：', '10')
  const today = await page.evaluate(() => new Date().toLocaleDateString('zh-CN', { dateStyle: 'long' }))
  for (const left of [1, 0]) {
    await page.getByText('选择时间').first().tap()
    await press(today)
    await press('确定')
    await page.getByText('选择时间').nth(left).waitFor({ state: 'detached' })
  }
  await page.getByRole('radio', { name: '满减' }).tap()
  await fill('条件(金额大于N)：', '50')
  await fill('优惠金额：', '30')
  await page.getByRole('radio', { name: '否' }).first().tap()
  await page.getByRole('radio', { name: '部分商品' }).tap()
  await press('选择商品')
  const picker = page.getByTestId('ReachHomeSelectService')
  await tab('擦玻璃')
  await picker.getByText('全屋擦玻璃').tap()
  for (const name of ['三房', '四房、复式']) await press(`移除${name}`)
  await press('确定')
  await button('移除全屋擦玻璃两房').waitFor()
  await press('保存')
  await press('确定')
  await tab('审核中')
  await see('两房擦玻璃减三十')
  const [{ fields }] = await server.heard('family/addShopCoupon', 1)
  assert.deepEqual(fields.coupon_goods_info, [{ goods_id: '7003', goods_spec_id: '700301' }])

  await server.control('reviewCoupon', { answer: 'approved' })
  const buyer = await openPhone(t, 'buyer', 'ReachHomeUserShopDetail', { shop_id: 332 }, server)
  await buyer.page.getByText(/^领\s+券/).tap()
  await buyer.see('两房擦玻璃减三十')
  await buyer.press('点击领取')
  await buyer.see('领取成功')
  const order = { service_id: 7003, goods_num: 1, goods_spec: 2 }
  await openScreen(buyer.page, 'ReachHomeConfirmOrder', { ...order, goods_spec_id: 700301 })
  await buyer.see('60.00') // 10 less by a voucher
  await openScreen(buyer.page, 'ReachHomeConfirmOrder', { ...order, goods_spec_id: 700302 })
  await buyer.see('94.00') // by another coupon

  await tab('已上架')
  const own = page.getByTestId(LIST).getByText('两房擦玻璃减三十')
  await own.waitFor()
  await page.getByRole('button', { name: '下架' }).first().tap()
  await own.waitFor({ state: 'detached' })
  await tab('已下架')
  await own.waitFor()
})

test("of the platform's coupons the shop joins one, and changes nothing but the services of another", async (t) => {
  const { page, server, see, press, button } = await openPhone(t, 'serviceOwner', LIST)
  await press('添加到店铺')
  await press('确认')
  await see('添加成功')
  await button('添加到店铺').waitFor({ state: 'detached' })

  await openScreen(page, 'ReachHomePublishCoupon', { id: '2576' })
  await page.getByRole('radio', { name: '折扣' }).tap({ force: true })
  await press('移除新房开荒保洁')
  await button('移除新房开荒保洁').waitFor({ state: 'detached' })
  await press('保存')
  await press('确定')
  const [{ fields }] = await server.heard('family/editPlatformCoupon', 1)
  assert.deepEqual(fields, { coupon_id: '2576', coupon_goods_info: [{ goods_id: '7004', goods_spec_id: '' }] })
  assert.equal((await server.heard('family/delCouponGoods')).length, 1)
})

test('a review is answered once, under its own id', async (t) => {
  const { page, server, see, press } = await openPhone(t, 'serviceStaff', 'ReachHomeEvaluateMan')
  await press('回复')
  await page.getByPlaceholder('请输入内容...').fill('谢谢您')
  await press('发送')
  await see('卖家回复：谢谢您')
  const [{ fields: asked }] = await server.heard('family/getShopEvaluateList')
  assert.deepEqual(asked, { page: '1', limit: '10', evaluate_type: '1' })
  const [{ fields }] = await server.heard('family/addShopEvaluateReply', 1)
  assert.deepEqual(Object.keys(fields), ['order_id', 'reply_content'])
})
