/*
 * Plays the owner who manages staff and roles, and the person invited, on two phones with a common
 * server. The first test leads one person from the invitation to the removal and looks after each
 * change at what the other phone allows. The second does without the other person: it creates,
 * edits and deletes a role and compares the sent rights. Its requests go to the family paths,
 * because the page is opened for a shop for home services.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { buttonsOf, openApp, openScreen, swipe } from './app'

const SHOP = 'LocalECommerceMyShop'

test('somebody is invited, accepts, gets a role, is refused what it lacks, and is removed', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopOwner' })
  const staff = await openApp(t, { user: 'jobSeeker', server })
  await page.goto(`${server.url}/#/LocalECommerceStaffManagement`)
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // The dialog stays open after a number that nobody has, so the second call can fill the same
  // field again.
  const invite = async (typed: string) => {
    await page.getByPlaceholder('请输入用户ID或手机号：').fill(typed)
    await button('确定').tap()
  }

  await button('添加员工').tap()
  await invite('1')
  await page.getByText('没有找到该用户').waitFor()
  // The blanks typed within the phone number must not keep the person from being found.
  await invite('138 0000 7135')
  await page.getByText('廖欣悦').waitFor()
  await page.getByText('待确认').waitFor()

  await staff.page.goto(`${server.url}/#/SystemMsg`)
  await staff.page.getByRole('button', { name: '店铺邀请' }).tap()
  await staff.page.getByText('罗大福邀请您成为老罗牛肉面中的员工，是否接受？').waitFor()
  await staff.page.getByRole('button', { name: '接受', exact: true }).tap()
  await staff.page.getByText('店铺邀请（已接受）').waitFor()
  await openScreen(staff.page, SHOP)
  // Accepting makes the person staff but grants no right yet, so the shop's page says to ask the
  // owner.
  await staff.page.getByText('您还没有管理权限，请联系店主').waitFor()

  await button('设置权限').first().tap()
  await page.getByRole('radio', { name: '送餐员' }).tap()
  await button('确定').tap()
  await page.getByText('(送餐员)').waitFor()

  // The screen is opened directly, without an entry that leads to it, so the refusal has to come
  // from more than a hidden link.
  await openScreen(staff.page, 'LocalECommerceShippingPlan')
  await staff.page.getByText('您没有该权限，请联系店主').waitFor()
  await staff.page.goBack()
  const entries = staff.page.getByTestId(SHOP).getByRole('link')
  await entries.first().waitFor()
  assert.deepEqual(await entries.allInnerTexts(), ['我的配送'])

  // The swipe on the row brings its button for removal within reach.
  await swipe(page.getByText('廖欣悦'))
  await button('移除').first().tap()
  await page.getByText('廖欣悦').waitFor({ state: 'detached' })
  // The staff's phone still shows the entry from before the removal, and it still opens. Coming
  // back to the shop's page is what reveals that the person no longer belongs to it.
  await entries.tap()
  await staff.page.getByTestId('LocalECommerceMyDistribution').waitFor()
  await staff.page.goBack()
  await staff.page.getByText('您还没有店铺', { exact: true }).waitFor()
  await staff.page.getByTestId(SHOP).waitFor({ state: 'detached' })
})

test('a shop without roles is offered them once, and a role keeps what it allows', async (t) => {
  const { page, server } = await openApp(t, { user: 'homeProvider' })
  await page.clock.install()
  const { press } = buttonsOf(page)
  const right = (name: string) => page.getByRole('switch', { name })
  await page.goto(`${server.url}/#/LocalECommerceStaffManagement?comeType=2`)
  await page.getByText('您的角色列表为空，是否添加？').waitFor()
  await press('是')
  await page.getByTestId('LocalECommerceRoleManagement').waitFor()
  await page.goBack()
  await press('角色管理')
  // The offer has been accepted once. Going back and opening the roles by their button must not
  // bring the question up again.
  assert.equal(await page.getByRole('dialog').count(), 0)

  await press('添加')
  await page.getByPlaceholder('请输入角色名称').fill('师傅')
  // These two rights are stored as '1,6', which the edit below starts from.
  for (const name of ['订单管理', '修改资料']) await page.getByText(name, { exact: true }).tap()
  await press('保存')
  await page.getByText('师傅').waitFor()

  // Without what it allows so far, it can't be saved.
  await server.next({ path: 'family/getEditRoleRuleInfo', code: 2000, msg: '系统维护中' })
  await press('编辑')
  await page.getByText('系统维护中').waitFor()
  // While the present rights are unknown there is no button to save, since saving then would
  // replace them with a guess. The retry loads them.
  assert.equal(await page.getByRole('button', { name: '保存' }).count(), 0)
  await page.getByText('点此重试').tap()
  // One switch goes on and the other goes off: from 1 and 6, the edit adds 7 and drops 1, which
  // leaves '6,7'.
  await right('上门服务').tap()
  await right('修改资料').tap()
  await press('保存')
  await page.getByTestId('LocalECommerceSetLimits').waitFor({ state: 'detached' })
  const [added] = await server.heard('family/addStaffRole')
  const [edited] = await server.heard('family/editRoleRule')
  assert.deepEqual([added.fields, edited.fields.rule], [{ role_name: '师傅', rule: '1,6' }, '6,7'])

  await press('删除')
  await page.getByText('师傅').waitFor({ state: 'detached' })
  // The shop's own path for roles must stay unused when the page serves home services.
  assert.equal((await server.heard('shop/getStaffRoleList', 0)).length, 0)
})
