/*
 * Walks applicants through the form for opening a shop: a refused one who corrects it, a newcomer,
 * one without a proven name and one who finds entry closed. The first two go from form to review
 * or fee, with a refused or lost answer on the way, and the fields sent are compared with what was
 * chosen. Approval comes through server.control, after which a buyer on the same server looks for
 * the shop.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { loginOf, sampleUser, type Role } from '../server/region/users'
import { becomes, openPhone, openServer, pickPictures } from './app'

/** Somebody who can be located. */
async function openRoute(t: TestContext, user: Role, route: string, params?: object) {
  const server = await openServer(t)
  // The position is set before the phone opens, so that the form can already ask for it.
  await server.control('position', { place: '望湖区 湖心花园' })
  return openPhone(t, user, route, params, server)
}

test('a refused stall is corrected without losing what it was, and once approved buyers find it', async (t) => {
  const { page, server, press, screens } = await openRoute(t, 'expert', 'LocalECommerceMine')
  await page.getByText('如何成为商家?').tap()
  await press('重新提交资料')
  const form = page.getByTestId('StoreEntry')
  await form.getByText('种养殖户').waitFor()
  await form.getByText('Ovani大集').waitFor()
  await press('选择时间')
  await page.getByRole('checkbox', { name: '星期日' }).tap()
  await press('确定') // has neither mornings nor afternoons
  await page.getByTestId('BankingHours').waitFor({ state: 'detached' })
  // Removing the video must send an empty field, as leaving it out could keep the old one.
  await press('删除视频1')
  await server.next({ path: 'shop/editShopInfo', code: 2000, msg: '系统维护中' })
  await press('提交')
  await page.getByText('系统维护中').waitFor()
  await press('提交')
  await page.getByText('等待审核中,请耐心哦！').waitFor()
  // The first request was the refused one; the second must carry the same corrections, so nothing
  // was lost in between.
  const [, { fields }] = await server.heard('shop/editShopInfo', 2)
  const { entry_type, lng, street_id, video, day_business_time, business_date, am_business_time } = fields
  assert.deepEqual([entry_type, lng, video, day_business_time], ['2', '112.8253', '', '00:00,24:00'])
  // Sunday was taken off, leaving days 1 to 6. A shop open from 00:00 to 24:00 sends no morning
  // hours at all.
  assert.deepEqual([business_date, am_business_time, !!street_id], ['1,2,3,4,5,6', undefined, true])
  await page.goBack()
  await form.getByText('正在审核').waitFor()
  // An application under review may be sent again, but only after a further confirmation, and that
  // leads to the home screen.
  await press('提交')
  await press('确认')
  await becomes(screens, 'HomeIndex')

  await server.control('reviewEntry', { user: 'expert', line: 'shops', answer: 'approved' })
  const { page: buyer } = await openPhone(t, 'buyer', 'SmSearch', { fromPage: 8 }, server)
  await buyer.getByPlaceholder('请输入搜索内容').fill('顾家橘园')
  await buyer.getByRole('button', { name: '搜索', exact: true }).tap()
  await buyer.getByRole('link', { name: '顾家橘园' }).first().tap()
  await buyer.getByTestId('LocalECommerceUserShopDetail').getByText('顾家橘园').first().waitFor()
})

test('a newcomer tells of a shop, and a lost answer makes no second application', async (t) => {
  const { page, server, press, button, choose } = await openRoute(t, 'shopkeeper', 'StoreEntry', { type: 1 })
  const form = page.getByTestId('StoreEntry')
  assert.equal(await page.getByLabel('联系电话：').inputValue(), sampleUser('shopkeeper').phone)
  await press('提交')
  // Consent is asked for before the contents are checked; only once it is given does the missing
  // picture come up.
  await page.getByText('请同意入驻须知').waitFor()
  await page.getByRole('checkbox').tap()
  await press('提交')
  await page.getByText('请上传店铺图片').waitFor()

  await page.getByLabel('店铺名称：').fill('红霞毛线铺')
  await press('店铺logo')
  await pickPictures(page)
  for (const nth of [0, 1]) {
    // The gallery of the previous picture must be closed first, and the clock moved on by the span
    // that shop.test.ts skips as its press guard, or the next tap could be lost.
    await button('图库').waitFor({ state: 'detached' })
    await page.clock.runFor(2100)
    await form.getByRole('button', { name: '添加图片' }).nth(nth).tap()
    await pickPictures(page)
  }
  await press('选择分类')
  await choose('服饰鞋包')
  await choose('改衣定制')
  await press('确定')
  await form.getByText('服饰鞋包 改衣定制').waitFor()
  // Confirming without a choice takes the kind that the picker offers first.
  await press('请选择')
  await press('确定')
  await form.getByText('实体门店').waitFor()
  // The second press sets the hours inside the screen that the first one opened, so two
  // confirmations are needed to get back.
  await press('选择时间')
  await press('选择时间')
  await press('确定')
  await press('确定')
  await press('选择位置')
  await page.getByTestId('SelectAddressByMap').getByRole('textbox').fill('云杉花园')
  await press('搜索')
  await choose('云杉花园')
  await page.getByTestId('SelectAddressByMap').waitFor({ state: 'detached' })

  // The application is stored but its answer is lost.
  await server.next({ path: 'shop/addShopApply', lose: true })
  await press('提交')
  await press('确定')
  await form.getByText('尚未缴纳入驻费').waitFor()
  await press('提交')
  await page.getByText('请先缴纳入驻费！').waitFor()
  // The later press must change the stored application through editShopInfo and not apply again.
  assert.equal((await server.heard('shop/addShopApply')).length, 1)
  const [{ fields }] = await server.heard('shop/editShopInfo', 1)
  // Region and city come from the place chosen on the map, and the afternoon hours are those
  // offered by the picker.
  assert.deepEqual([fields.region_id, fields.city_id, fields.pm_business_time], ['730101', '730100', '13:00,16:00'])
})

test('who has to prove their name first is asked before the form, and may leave', async (t) => {
  // The buyer's login is kept except for the platform, and this combination is asked for a proven
  // name.
  const user = { ...loginOf(sampleUser('buyer')), present_platform_id: 5 }
  const { page } = await openPhone(t, user, 'StoreEntry', { type: 2 })
  await page.getByText('入驻需要实名认证可发布，现在去实名认证吗？').waitFor()
  await page.getByRole('button', { name: '否', exact: true }).tap()
  await page.getByTestId('StoreEntry').waitFor({ state: 'detached' })
})

test('nobody gets past the notice that entry is closed, but they can call', async (t) => {
  const { page, server, press } = await openRoute(t, 'buyer', 'StoreEntrySelect', { entryShopType: 2 })
  const session = await page.context().newCDPSession(page)
  // Chromium reports page events to the session only after this call. A tel: link loads no page,
  // so the requested navigation is the trace it leaves.
  await session.send('Page.enable')
  // The listener is in place before the press, since the event is not repeated.
  const call = new Promise((resolve) => session.on('Page.frameRequestedNavigation', ({ url }) => resolve(url)))
  await page.getByText('客服电话：400-000-6621').waitFor()
  await press('联系客服')
  assert.equal(await call, 'tel:400-000-6621')
  await press('再看看')
  await page.getByTestId('StoreEntrySelect').waitFor({ state: 'detached' })
  assert.deepEqual(server.log, [])
})
