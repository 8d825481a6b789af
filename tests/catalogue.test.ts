/*
 * Covers how a shop's goods and services are listed, put on sale, deleted and added. The first
 * test is generated for two list screens that behave alike; the other two check who may add
 * something while a deposit is unpaid or used up. Server controls set the state of the deposit,
 * and the tests then look at which screen or message follows the press.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { buttonsOf, openApp, paramsOf } from './app'

/**
 * With a `word` the list is searched first, so the actions are also tried on a filtered list.
 */
const lists = [
  { route: 'LocalECommerceGoodsManagement', offShelf: '米市街老照片明信片', word: '老' },
  { route: 'LocalECommerceMyCrowdfunding', offShelf: '开店二十年纪念碗' },
]
const IN_ACTIVITY = '老店换新灶台'

for (const { route, offShelf, word } of lists)
  test(`${route}: goods are put up in their place and deleted, unless they take part in an activity`, async (t) => {
    const { page, server } = await openApp(t, { user: 'shopOwner' })
    await page.goto(`${server.url}/#/${route}`)
    if (word) {
      await page.getByRole('textbox').fill(word)
      await page.getByRole('button', { name: '搜索' }).tap()
    }
    const named = (name: string) => page.getByText(name, { exact: true })
    const choose = async (name: string, option: string) => {
      // The menu button is found by position: the first button after the name in document order.
      await named(name).locator('xpath=following::*[@role="button"][1]').tap()
      await page.getByRole('button', { name: option, exact: true }).tap()
    }

    await server.next({ path: 'shop/setShopGoods', code: 2000, msg: '系统维护中' })
    await choose(offShelf, '上架')
    await page.getByText('系统维护中').waitFor()
    // The menu is still open after the refusal, so the option is pressed again without reopening
    // it.
    await page.getByRole('button', { name: '上架', exact: true }).tap()
    // Climbs two levels from the name, so that the status read belongs to these goods and not to
    // others.
    await named(offShelf).locator('xpath=../..').getByText('上架中').waitFor()

    await choose(IN_ACTIVITY, '删除')
    await page.getByRole('dialog').getByText('正在参加活动').waitFor()
    await page.getByRole('button', { name: '取消' }).tap()
    await choose(offShelf, '删除')
    await named(offShelf).waitFor({ state: 'detached' })
    assert.equal(await named(IN_ACTIVITY).count(), 1)
  })

test('a service is added once the deposit is paid, though the platform hasn’t heard of that, and from a template', async (t) => {
  const { page, server } = await openApp(t, { user: 'homeProvider' })
  await page.clock.install()
  // Holds back the payment notice by a minute, so adding the service happens while the payment is
  // still unconfirmed.
  await server.control('lateNotice', { seconds: 60 })
  const { press } = buttonsOf(page)
  const catalogue = `${server.url}/#/LocalECommerceGoodsManagement?comeType=2`
  await page.goto(catalogue)
  await press('添加服务')
  await page.getByText('您还未缴纳保证金，不能发布商品哦~').waitFor()

  await page.goto(`${server.url}/#/SecurityDeposit?fromPage=2`)
  for (const name of ['去缴纳保证金', '立即支付', '支付']) await press(name)
  await page.getByText('已支付，等待平台确认').waitFor()

  await page.goto(catalogue)
  await press('添加服务')
  await page.getByRole('radio', { name: '分规格清洗' }).tap()
  await press('确定')
  // The chosen template must travel along to the edit screen.
  assert.deepEqual(await paramsOf(page, 'LocalECommerceEditServiceType'), { id: -1, template_id: 2 })
})

test('staff put up goods even while the shop owes its deposit', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopStaff' })
  await server.control('useUpDeposit', { user: 'shopOwner', line: 'shops' })
  await page.goto(`${server.url}/#/LocalECommerceGoodsManagement`)
  await page.getByRole('button', { name: '添加商品' }).tap()
  await page.getByText('选择商品模板').waitFor()
})
