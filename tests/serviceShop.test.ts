import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, openScreen, openServer, paramsOf, pickPictures, type Server } from './app'

const SHOP = 'ReachHomeMyServiceShop'
const FORM = 'ReachHomeStoryEntry'

async function openShop(t: TestContext, user: Role, route = SHOP, params = {}, server?: Server) {
  const phone = await openPhone(t, user, route, params, server)
  const { page, press } = phone
  return {
    ...phone,
    home: page.getByTestId(SHOP),
    form: page.getByTestId(FORM),
    async pay(end: '支付' | '取消') {
      await press('立即支付')
      await press(end)
    },
  }
}

test('an owner finds every page of the shop, and closes it only after a question', async (t) => {
  const { page, home, press, see, sent } = await openShop(t, 'serviceOwner', 'HomeUser')
  await page.getByText('Ovani到家').tap()
  const targets = [
    ['修改资料', FORM, { type: 1, editType: 1 }],
    ['保证金', 'SecurityDeposit', { fromPage: 2 }],
    ['员工管理', 'LocalECommerceStaffManagement', { comeType: 2 }],
    ['服务管理', 'LocalECommerceGoodsManagement', { comeType: 2 }],
    ['活动管理', 'ReachHomeActivityMan'],
    ['优惠券', 'ReachHomeCouponMan'],
    ['订单管理', 'ReachHomeShopOrder', { type: 0 }],
    ['评论管理', 'ReachHomeEvaluateMan'],
    ['上门服务', 'ReachHomeDoorService', { type: 0 }],
  ] as const
  for (const [name, route, params] of targets) {
    await home.getByRole('link', { name }).tap()
    await page.getByTestId(route).waitFor()
    if (params) assert.deepEqual([name, await paramsOf(page, route)], [name, params])
    await page.goBack()
    await page.getByTestId(route).waitFor({ state: 'detached' })
  }
  const paused = page.getByRole('radio', { name: '暂停营业' })
  await home.getByText('修改状态').tap()
  await paused.tap()
  await press('确定')
  await home.getByText('暂停营业').waitFor()
  await home.getByText('修改状态').tap()
  assert.equal(await paused.isChecked(), true)
  await page.goBack()

  const close = home.getByRole('link', { name: '关闭店铺' })
  await close.tap()
  await press('取消')
  await close.tap()
  await press('确定')
  await see('已申请关闭店铺，请等待平台审核')
  assert.deepEqual(await sent('common/applyCloseShop'), [{ shop_type: '2' }])
  await press('扫码核销')
  assert.deepEqual(await paramsOf(page, 'LocalECommerceWriteOffQRCode'), { type: 7 })
})

test("staff see nothing before their rights have come, and correct the owner's data once they may", async (t) => {
  const server = await openServer(t)
  await server.next({ path: 'family/getShopIdentity', drop: true })
  const { page, home, press, form, screens } = await openShop(t, 'serviceStaff', SHOP, {}, server)
  const entries = () => home.getByRole('link').allInnerTexts()
  await home.getByText('点此重试').waitFor()
  assert.deepEqual(await entries(), [])
  await home.getByText('点此重试').tap()
  await home.getByText('店铺管理').waitFor()
  assert.deepEqual(await entries(), ['订单管理', '评论管理'])

  const owner = await openPhone(t, 'serviceOwner', 'LocalECommerceSetLimits', { comeType: 2, role_id: 3 }, server)
  await owner.page.getByRole('switch', { name: '修改资料' }).tap()
  await owner.press('保存')
  await owner.page.getByTestId('LocalECommerceSetLimits').waitFor({ state: 'detached' })
  await page.reload()
  await home.getByRole('link', { name: '修改资料' }).tap()
  await form.getByLabel('店铺名称：').fill('净亮保洁（老街店）')
  await press('提交')
  await form.waitFor({ state: 'detached' })
  await home.getByText('净亮保洁（老街店）').waitFor()
  assert.equal(await screens(), `HomeIndex,${SHOP}`)
})

test('an owner in debt pays fee and deposit once each, and a payment that fails asks again', async (t) => {
  const { page, server, home, button, press, pay, see } = await openShop(t, 'homeProvider')
  await see('店铺入驻费金额为：￥299.00，为了不影响您的店铺正常使用，请尽早缴纳入驻费')
  await press('暂不缴纳')
  await home.waitFor({ state: 'detached' })

  await openScreen(page, SHOP)
  await press('去缴纳')
  await see('付款详情')
  await page.keyboard.press('Escape')
  await server.next({ path: 'family/shopPayEntryFee', code: 2000, msg: '系统维护中' })
  await press('去缴纳')
  await press('立即支付')
  await see('系统维护中')
  await press('去缴纳')
  await pay('取消')
  await see('支付失败')
  await server.control('lateNotice', { seconds: 600 })
  await press('去缴纳')
  await pay('支付')
  await see('店铺未缴纳保证金，是否去缴纳？')
  await server.control('lateNotice', { seconds: 600 })
  await press('去缴纳')
  assert.deepEqual(await paramsOf(page, 'SecurityDeposit'), { fromPage: 2 })
  await home.waitFor({ state: 'detached' })
  await press('去缴纳保证金')
  await pay('支付')
  await see('已支付，等待平台确认')

  await page.goBack()
  await openScreen(page, SHOP)
  await home.getByText('店铺设置').waitFor()
  assert.equal(await button('去缴纳').count(), 0)
})

test('a newcomer applies once, pays later, and runs the shop when it is approved', async (t) => {
  const server = await openServer(t)
  await server.control('position', { place: '望湖区 湖心花园' })
  const phone = await openShop(t, 'shopkeeper', FORM, { type: 2 }, server)
  const { page, home, form, button, press, pay, see, choose, screens } = phone
  await press('提交')
  await see('请同意入驻须知')
  await form.getByRole('checkbox').tap()
  await press('提交')
  await see('请上传店铺图片')
  assert.equal(await form.getByText('营业执照').count(), 0)

  await form.getByLabel('店铺名称：').fill('红霞收纳')
  await form.getByLabel('服务半径：').fill('5')
  await press('店铺logo')
  await pickPictures(page)
  await button('图库').waitFor({ state: 'detached' })
  await page.clock.runFor(2100)
  await form.getByRole('button', { name: '添加图片' }).first().tap()
  await pickPictures(page)
  await form.getByText('1/6').waitFor()
  for (const row of ['选择分类', '请选择']) {
    await press(row)
    await press('确定')
  }
  await press('选择时间')
  await choose('全天')
  await page.getByRole('checkbox', { name: '星期六' }).tap()
  await press('确定')
  await form.getByText('全天：08:00 - 12:00').waitFor()
  await press('选择位置')
  await page.getByTestId('SelectAddressByMap').getByRole('textbox').fill('云杉花园')
  await press('搜索')
  await choose('云杉花园')
  await page.getByTestId('SelectAddressByMap').waitFor({ state: 'detached' })

  await press('提交')
  await see('入驻商铺需要支付入驻费￥299.00，否则不允许上架~')
  await press('否')
  await form.getByText('正在审核').waitFor()
  await server.control('lateNotice', { seconds: 600 })
  await press('提交')
  await press('是')
  await pay('支付')
  await see('入驻商铺需要支付保证金￥1000.00，否则不允许发布商品~')
  await press('是')
  await pay('取消')
  await see('支付失败')
  await press('提交')
  await press('是') // the fee, of which the server hasn't heard yet, isn't asked for again
  await pay('支付')
  await see('等待审核中,请耐心哦！')
  assert.equal(await screens(), 'HomeIndex,Auditing')

  const [{ fields }, ...others] = await server.heard('family/addShopApply', 1)
  const { entry_type, region_id, city_id, business_date, day_business_time, license_pic, ...rest } = fields
  assert.deepEqual([entry_type, region_id, city_id], ['2', '730101', '730100'])
  assert.deepEqual([business_date, day_business_time, license_pic], ['6', '08:00,12:00', ''])
  assert.deepEqual(['am_business_time' in rest, 'video' in rest, others], [false, false, []])
  assert.equal((await server.heard('family/editShopInfo')).length, 2)

  await server.control('reviewEntry', { user: 'shopkeeper', line: 'homeServices', answer: 'approved' })
  await openScreen(page, SHOP)
  await home.getByText('红霞收纳').waitFor()
  await home.getByText('店铺设置').waitFor()
})

test('who was refused reads why, and corrects the application', async (t) => {
  const { page, server, form, press, see } = await openShop(t, 'expert', 'MoreCertification')
  await page.getByTestId('MoreCertification').getByText('到家服务').tap()
  await press('重新提交资料')
  await form.getByText('审核失败：').waitFor()
  await form.getByPlaceholder('请输入详细地址/街道').fill('长风路60号2栋')
  await server.next({ path: 'family/editShopInfo', code: 2000, msg: '系统维护中' })
  await press('提交')
  await see('系统维护中')
  await press('提交')
  await press('否')
  await form.getByText('正在审核').waitFor()
  assert.equal(await form.getByPlaceholder('请输入详细地址/街道').inputValue(), '长风路60号2栋')
})
