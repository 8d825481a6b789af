import assert from 'node:assert/strict'
import test from 'node:test'
import { buttonsOf, openApp, openPhone, openScreen, paramsOf, signIn } from './app'

const SHOP = 'ReachHomeUserShopDetail'
const STAFF_OF_332 = '19900009508'

test('a tile leads to the services of its shop; two quick presses follow a shop once, as its list then shows', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'ReachHomeFocusStore')
  const followed = page.getByTestId('ReachHomeFocusStore')
  await followed.getByText('净亮保洁').waitFor()
  await followed.getByRole('tab', { name: '个人商家' }).tap()
  await server.next({ path: 'family/getShopDetailInfo', delay: 500 })
  await followed.getByText('冰箱不制冷').tap()

  const shop = page.getByTestId(SHOP)
  await shop.getByRole('button', { name: '客服电话' }).waitFor()
  const places = [shop.getByRole('tablist'), shop.getByRole('link', { name: '洗衣机维修' })]
  await page.waitForFunction(
    ([tabs, first]) => {
      const { top, bottom } = tabs!.getBoundingClientRect()
      return top < 150 && first!.getBoundingClientRect().top > bottom
    },
    await Promise.all(places.map((place) => place.elementHandle())),
  )

  await openScreen(page, SHOP, { shop_id: 344 })
  const follow = shop.last().getByRole('button', { name: '关注', exact: true })
  await follow.waitFor()
  await follow.evaluate((button: HTMLElement) => [button.click(), button.click()])
  await page.getByText('关注成功').waitFor()
  assert.equal((await server.heard('family/addUserFocusShop')).length, 1)

  // Each shop is a page of its own.
  await page.goBack()
  await shop.nth(1).waitFor({ state: 'detached' })
  await shop.getByText('冰箱不制冷').waitFor()
  await page.goBack()
  const own = followed.getByText('莲莲奶奶包饺子')
  await own.waitFor()
  await own.tap()
  await shop.getByRole('button', { name: '关注', exact: true }).tap()
  await page.getByText('已取消关注').waitFor()
  await page.goBack()
  await own.waitFor({ state: 'detached' })
})

test('a coupon that was taken in another window meanwhile is refused, and then shown as taken', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  const other = await openApp(t, { user: 'jobSeeker', server })
  const take = (one = page) => one.getByRole('button', { name: '点击领取' }).tap()
  for (const one of [page, other.page]) {
    await one.goto(`${server.url}/#/${SHOP}?shop_id=332`)
    await one.getByText('领       券').tap()
    await one.getByRole('button', { name: '点击领取' }).waitFor()
  }
  await take(other.page)
  await other.page.getByText('领取成功').waitFor()
  await take()
  await page.getByText('您已经领过这张券了').waitFor()
  await page.getByText('领       券').tap()
  await page.getByText('已经领取').waitFor()
})

test('a guest who wants to call signs in first, and whoever works for the shop answers its reviews', async (t) => {
  const { page, server } = await openApp(t)
  await page.clock.install()
  await page.goto(`${server.url}/#/${SHOP}?shop_id=344`)
  const { button } = buttonsOf(page)
  await button('客服电话').tap()
  await page.getByText('暂未发现该店铺的手机号！').waitFor()

  await openScreen(page, SHOP, { shop_id: 332 })
  const shop = page.getByTestId(SHOP).last()
  await shop.getByRole('tab', { name: '评论' }).tap()
  const review = shop.getByRole('article').filter({ hasText: '地砖缝' })
  await review.waitFor()
  assert.equal(await review.getByRole('button', { name: '回复' }).count(), 0)
  await button('客服电话').tap()
  assert.deepEqual(await paramsOf(page, 'HomeLogin'), { source_page_title_login: '店铺详情' })
  await signIn(page, server, STAFF_OF_332)

  await review.getByRole('button', { name: '回复' }).tap()
  await page.getByPlaceholder('请输入内容...').fill('谢谢夸奖')
  await button('发送').tap()
  await review.getByText('卖家回复：谢谢夸奖').waitFor()
  assert.equal(await review.getByRole('button', { name: '回复' }).count(), 0)
})
