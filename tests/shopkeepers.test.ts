/*
 * Leads people to become shopkeepers: by a leader's invitation, by a corrected application after a
 * refusal, and on a platform that asks for a proved name first. The tests make the server fail or
 * answer late at chosen points, to show that nothing is sent twice and nothing typed is
 * overwritten. What counts in the end is read from the requests heard as well as from the screens.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { loginOf, sampleUser } from '../server/region/users'
import { button, openApp, openPhone, openScreen, openServer, paramsOf } from './app'

test('a leader invites somebody, who applies first and joins the team by one application', async (t) => {
  const { page: leader, server } = await openApp(t, { user: 'shopkeeper' })
  const { page } = await openApp(t, { user: 'buyer', server })
  // Both phones load at once, but on the second one the clock has to be in place before its page
  // starts.
  await Promise.all([leader.goto(server.url), page.clock.install().then(() => page.goto(server.url))])

  await openScreen(leader, 'MyTeam')
  await button(leader, '邀请成为掌柜').tap()
  await leader.getByRole('radio', { name: '用户ID：' }).tap()
  await leader.getByLabel('用户ID：').last().fill('8613245') // no phone number with its country's code
  await button(leader, '确定').tap()
  await leader.getByText('没有找到该用户，请检查后重新填写').waitFor()
  const [{ fields }] = await server.heard('inviteShopkeeper', 1)
  // The invitation by user id is marked with invite_type '2', and the number goes out as typed.
  assert.deepEqual({ ...fields }, { invite_type: '2', keywords: '8613245' })
  await leader.getByRole('radio', { name: '手机号码：' }).tap()
  await leader.getByLabel('手机号码：').last().fill('199 0000 5630')
  await button(leader, '确定').tap()
  const row = leader.getByTestId('MyTeam').getByText('豆豆妈')
  await row.waitFor()
  await leader.getByText('待确定').first().waitFor()

  await openScreen(page, 'SystemMsg')
  await page.getByRole('button', { name: '掌柜邀请' }).tap()
  // Accepting without being a shopkeeper leads to the application first. The invitation is
  // answered after that has been sent.
  await button(page, '接受').tap()
  const form = page.getByTestId('ApplyShopkeeper')
  for (const [field, text] of Object.entries({
    姓名: '周晓敏',
    职业: '小学老师',
    详细地址: '10栋',
    所在村街或小区人数: '250户',
  }))
    await form.getByLabel(field, { exact: true }).fill(text)
  await form.getByRole('button', { name: '请输入您的申请区域' }).tap()
  // The region is confirmed in two sheets, one after the other. The form has a button of the same
  // name, hence the last one is taken.
  await button(page, '确定').last().tap()
  await page.getByRole('heading', { name: '选择城市' }).waitFor()
  await button(page, '确定').last().tap()
  await form.getByRole('checkbox').tap()

  // The application is stored, the invitation's answer isn't.
  await server.next({ path: 'user/userDealShopkeeperInvite', code: 2000, msg: '系统繁忙' })
  await button(page, '确定').tap()
  await page.getByText('待审核', { exact: true }).waitFor()
  await page.clock.fastForward(2000)
  // The application already waits for review, so this press must repeat the answer to the
  // invitation and nothing else.
  await button(page, '确定').tap()
  await page.getByText('掌柜邀请（已接受）').waitFor()
  const sent = (await server.heard()).map(({ path }) => path.split('/').at(-1)!)
  const writes = ['addApplyShopkeeper', 'editShopkeeperInfo', 'userDealShopkeeperInvite']
  // The application went out once and wasn't edited, while the answer was sent twice, the failed
  // time included.
  assert.deepEqual(
    writes.map((write) => sent.filter((path) => path === write).length),
    [1, 0, 2],
  )

  await server.control('reviewShopkeeper', { user: 'buyer', answer: 'approved' })
  await leader.goBack()
  await openScreen(leader, 'MyTeam')
  await button(leader, '查看收益').first().tap()
  // The new member's own id has to reach the screen of earnings, not the leader's.
  assert.deepEqual(await paramsOf(leader, 'SeeProfit'), { shopkeeper_id: 1002, fromPage: 1 })
})

test('who was refused reads why, corrects what is stored, and is reviewed again', async (t) => {
  const { page, server } = await openApp(t, { user: 'carOwner' })
  const data = { user_name: '别人', phone: '1' }
  // The data of another name and phone is held back, to arrive after the form has been filled and
  // changed.
  const letGo = await server.hold('common/getUserAuthenticationInfo', { code: 200, data })
  await page.goto(`${server.url}/#/ApplyShopkeeper`)
  await page.getByText('拒绝原因：所填手机号无法接通').waitFor()
  await page.getByLabel('手机号').fill('13800002058')
  // The late answer must change neither the stored name nor the number just typed, as the fields
  // of the request show.
  await letGo(page)
  await button(page, '确定').tap()
  const [{ fields }] = await server.heard('editShopkeeperInfo', 1)
  assert.deepEqual([fields.name, fields.phone, fields.sex], ['韦国安', '13800002058', '1'])
  await page.getByTestId('ApplyShopkeeper').waitFor({ state: 'detached' })
  await openScreen(page, 'ApplyShopkeeper')
  await page.getByText('待审核', { exact: true }).waitFor()
})

test('where the platform wants proved names, nobody applies without', async (t) => {
  const server = await openServer(t)
  // The login is the buyer's usual one except for the platform, which is set to one that wants a
  // proved name.
  const user = { ...loginOf(sampleUser('buyer'), server.url), present_platform_id: 5 }
  const { page } = await openPhone(t, user, 'ApplyShopkeeper', {}, server)
  await button(page, '去实名').tap()
  await page.getByTestId('Certification').waitFor()
  await page.goBack()
  // Returning from the proof without giving one leaves the question standing, and declining it
  // closes the application.
  await button(page, '取消').tap()
  await page.getByTestId('ApplyShopkeeper').waitFor({ state: 'detached' })
})
