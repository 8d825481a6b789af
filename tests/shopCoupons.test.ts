/*
 * Follows coupons from the shop's form to the buyer's order, and checks what the coupon list and
 * the edit form send. The shop creates or changes a coupon on its phone, server.control approves
 * it, and a buyer on the same server claims and uses it. Form choices are judged by the fields the
 * server heard or by the reduction shown on the order.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen } from './app'

const LIST = 'LocalECommerceCouponManagement'

test('a coupon for two classes is refused, lost and yet made once; who takes it pays less', async (t) => {
  const { page, server, press, see, tab } = await openPhone(t, 'shopOwner', LIST)
  await tab('我的优惠券')
  await press('添加')
  const fill = (label: string, text: string) => page.getByLabel(label).fill(text)
  const save = async () => {
    await press('保存')
    await press('确定')
  }
  await fill('优惠券名称：', '面和粉减六元')
  await save()
  await see('请填写优惠券数量')
  await fill('优惠券数量：', '10')
  // The calendar names its days by the full Chinese date. It is worked out inside the page, whose
  // clock and time zone may differ from those of the test process.
  const today = await page.evaluate(() => new Date().toLocaleDateString('zh-CN', { dateStyle: 'long' }))
  // Start and end both read 选择时间 until they are set. After the first choice one is left, so nth(1)
  // vanishes; after the second none is left, so nth(0) does.
  for (const left of [1, 0]) {
    await page.getByText('选择时间').first().tap()
    await press(today)
    await press('确定')
    await page.getByText('选择时间').nth(left).waitFor({ state: 'detached' })
  }
  await page.getByRole('radio', { name: '满减' }).tap()
  await fill('条件(金额大于N)：', '20')
  await fill('优惠金额：', '6')
  await page.getByRole('radio', { name: '部分分类' }).tap()
  const food = page.getByRole('group', { name: '美食' })
  for (const name of ['面', '粉']) await food.getByRole('checkbox', { name, exact: true }).tap()
  // The answer is lost although the coupon is made, so the form can only say that it may have been
  // published.
  await server.next({ path: 'shop/addShopCoupon', lose: true })
  await save()
  await see(/信息可能已发布/)
  await press('查看')
  await tab('审核中')
  const card = page.getByText('面和粉减六元')
  await card.waitFor()
  // Had the form sent the coupon a second time after the lost answer, there would be two cards.
  assert.equal(await card.count(), 1)

  await server.control('reviewCoupon', { answer: 'approved' })
  const buyer = await openPhone(t, 'buyer', 'LocalECommerceUserShopDetail', { shop_id: 301 }, server)
  await buyer.tab('商家')
  await buyer.page.getByText(/^领\s+券/).tap()
  await buyer.press('点击领取')
  await buyer.see('领取成功')
  // Two pieces take the order over the condition of 20, so the 6 comes off.
  await openScreen(buyer.page, 'LocalECommerceConfirmOrder', { goods_id: 2002, goods_num: 2, comeType: 1 })
  await buyer.see('-￥6.00')
})

test("the state that is asked for stays with the shop's own coupons; one of the platform's is joined", async (t) => {
  const { page, server, press, see, tab, button } = await openPhone(t, 'shopOwner', LIST)
  await tab('我的优惠券')
  await tab('已上架')
  await press('下架')
  await button('上架').waitFor()
  await tab('平台优惠券')
  await press('添加到店铺')
  await see('是否同意承担该优惠券40%的优惠价格')
  await press('确认')
  await see('添加成功')
  // Joining one coupon must leave no third button, that is two at most.
  await page.getByRole('button', { name: '添加到店铺' }).nth(2).waitFor({ state: 'detached' })
  const asked = (await server.heard('getShopCouponList')).map(({ fields }) => [fields.publish_type, fields.status])
  // In order: the platform's list on opening, the shop's own, the shop's own on sale, the
  // platform's again, and once more after joining. The 1 for the state must not carry over into
  // the platform's requests.
  assert.deepEqual(asked, [
    ['2', '0'],
    ['1', '0'],
    ['1', '1'],
    ['2', '0'],
    ['2', '0'],
  ])
})

test('of a stored coupon nothing but its goods can be changed, and those go out once each', async (t) => {
  const { page, server, press, button, tab } = await openPhone(t, 'shopOwner', 'LocalECommercePublishCoupon', {
    id: '2541',
  })
  // Forced, because a locked radio would otherwise keep the tap waiting. The coupon_type sent
  // below shows that it had no effect.
  await page.getByRole('radio', { name: '折扣' }).tap({ force: true })
  await press('移除卤蛋')
  await button('移除卤蛋').waitFor({ state: 'detached' })
  await press('选择商品')
  await page.getByText('周五卤味拼盘').tap()
  await button('移除周五卤味拼盘').waitFor()
  // Two of its specifications are among the coupon's goods already.
  await press('选择商品')
  await tab('面')
  const picker = page.getByTestId('LocalECommerceSelectGoods')
  await picker.getByText('红烧牛肉面', { exact: true }).tap()
  // Without 小碗 two specifications remain, and both were in the coupon already.
  await press('移除小碗')
  await press('确定')
  await picker.waitFor({ state: 'detached' })
  await press('保存')
  await press('确定')
  const [{ fields }] = await server.heard('editShopCoupon', 1)
  assert.equal(fields.coupon_type, '1')
  // The noodles go out as one entry with each specification named once, the removed egg is
  // missing, and the platter, chosen without a specification, has an empty one.
  assert.deepEqual(fields.coupon_goods_info, [
    { goods_id: '2001', goods_spec_id: '200102,200103' },
    { goods_id: '2182', goods_spec_id: '' },
  ])
})
