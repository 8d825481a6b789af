/*
 * Tests how service categories and reviews are picked: the filter with its limit of five, the form
 * that hands a category back to its caller, and the tabs of the reviews. Two of the tests hold
 * back the answer for one tab while another is opened, then let it go, to prove that a late answer
 * can't overwrite the newer list. The choices are read from the page, from the request that they
 * lead to, or from callbacks that run inside the page.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen } from './app'

type Category = { classify_name: string }
/** Runs in the page, which gets it below. */
declare function take(name: string): void

const CATEGORIES = '/api/family/v1/getServiceSecondClassifyList'

test('five categories of any group narrow the services; what is given up changes nothing', async (t) => {
  const { page, server } = await openPhone(t, undefined, 'ReachHomeHelpPage')
  const category = (name: string) => page.getByRole('checkbox', { name })
  const open = (heading: string) => page.getByRole('button', { name: heading }).tap()
  const chosen = () => page.getByRole('button', { name: /^移除/ }).allInnerTexts()

  await open('全部类型')
  await category('日常保洁').tap()
  await category('擦玻璃').tap()
  await page.getByRole('tab', { name: '维修安装' }).tap()
  for (const name of ['家电维修', '水电安装', '管道疏通']) await category(name).tap()
  await page.getByPlaceholder('搜索分类').fill('搬')
  await page.keyboard.press('Enter')
  // Five are chosen by now, two from the first group and three from the second, so this sixth one
  // is refused. Once 水电安装 is removed, the same tap succeeds.
  await category('居民搬家').tap()
  await page.getByText('分类最多可选5个').waitFor()
  await page.getByRole('button', { name: '移除水电安装' }).tap()
  await category('居民搬家').tap()
  // In the order of choosing: the newcomer goes to the end and doesn't fill the gap.
  const five = ['日常保洁', '擦玻璃', '家电维修', '管道疏通', '居民搬家']
  assert.deepEqual(await chosen(), five)
  await page.getByRole('button', { name: '确定' }).tap()
  // The first request comes from opening the page, the second from confirming the filter.
  const { fields } = (await server.heard('getServiceList', 2)).at(-1)!
  // Flattening makes a list of the field whether it holds one value or several, so that a single
  // one would be counted as 1.
  assert.equal([fields.goods_classify_2_id].flat().length, 5)

  await open('全部类型')
  await page.getByRole('button', { name: '重置' }).tap()
  await category('钟点工').tap()
  assert.deepEqual(await chosen(), ['钟点工'])
  // The panel is closed without confirming, which must discard both the reset and the new choice.
  await page.mouse.click(380, 400) // beside the panel
  await open('全部类型')
  await category('钟点工').waitFor()
  assert.deepEqual(await chosen(), five)
})

test('a form gets a category with the group that it belongs to, however it was found', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(server.url)
  const handed: string[] = []
  // The list lives in the test's own process, and the callbacks below can reach it only through
  // this function.
  await page.exposeFunction('take', (name: string) => handed.push(name))
  const open = () =>
    openScreen(page, 'ReachHomeClassifyList', {
      backFirstClassify: (group: Category) => take(group.classify_name),
      backSecondClassify: (category: Category) => take(category.classify_name),
    })
  await open()
  const catalogue = page.getByTestId('ReachHomeClassifyList')
  const press = (name: string) => catalogue.getByRole('button', { name }).tap()

  await catalogue.getByPlaceholder('搜索分类').fill('搬')
  await page.keyboard.press('Enter')
  await press('居民搬家')
  await catalogue.waitFor({ state: 'detached' })

  await open()
  await catalogue.getByText('日常保洁').waitFor()
  // The answer for 维修安装 stays on its way while 开锁换锁 is opened and drawn. When it arrives at last,
  // 换锁 must still be there to be pressed.
  const letGo = await server.hold(CATEGORIES)
  await catalogue.getByRole('tab', { name: '维修安装' }).tap()
  await catalogue.getByRole('tab', { name: '开锁换锁' }).tap()
  await catalogue.getByText('换锁', { exact: true }).waitFor()
  await letGo(page)
  await press('换锁')
  await catalogue.waitFor({ state: 'detached' })
  // Each visit hands over the group first and then the category. The first was found by searching,
  // without its group's tab being opened, and the group is named all the same.
  assert.deepEqual(handed, ['搬家拉货', '居民搬家', '开锁换锁', '换锁'])
})

test('the reviews of a service are read by how good they are', async (t) => {
  const { page, server } = await openPhone(t, undefined, 'ReachGoodEvaluate', { service_id: 7001 })
  const reviews = page.getByRole('article')
  await reviews.first().waitFor()
  const letGo = await server.hold('family/getGoodsEvaluateList')
  await page.getByRole('tab', { name: '中评' }).tap()
  await page.getByRole('tab', { name: '差评' }).tap()
  await page.getByText('卖家回复：是我们没说清楚').waitFor()
  await letGo(page)
  // The late answer for 中评 must neither replace the one review under 差评 nor be added to it.
  assert.equal(await reviews.count(), 1)
})
