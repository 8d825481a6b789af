/*
 * Puts goods into a shop's cart from its cards and checks the count on the card along with the
 * requests the server heard. The opener returns small actions bound to a card's name, and they
 * look the card up anew at each use, so they keep working after a reload or on another shop's
 * screen. The tests cover slow answers, purchase limits, own goods, guests and several shop
 * screens opened in one session.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openApp, openScreen } from './app'

const SHOP = 'LocalECommerceUserShopDetail'

async function openShop(t: TestContext, shop_id: number, user?: Role) {
  const { page, server } = await openApp(t, { user })
  // The clock has to be installed before the page loads, so that the page's timers run on it and
  // pick can skip ahead.
  await page.clock.install()
  await page.goto(`${server.url}/#/${SHOP}?shop_id=${shop_id}`)
  const card = (name: string) => page.getByRole('link', { name })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  return {
    page,
    server,
    card,
    button,
    more: (name: string) => card(name).getByRole('button', { name: '加入购物车' }).tap(),
    less: (name: string) => card(name).getByRole('button', { name: '减少' }).tap(),
    // A count of zero is shown by the absence of the minus button. Otherwise a sibling after that
    // button must read exactly the number, so 2 does not match 12.
    shows: (name: string, count: number) =>
      count
        ? card(name).getByRole('button', { name: '减少' }).locator(`xpath=following-sibling::*[.="${count}"]`).waitFor()
        : card(name).getByRole('button', { name: '减少' }).waitFor({ state: 'detached' }),
    /** Confirms the open picker with this specification. */
    async pick(specification: string) {
      await page.getByRole('radio', { name: specification, exact: true }).tap()
      await page.clock.fastForward(2100) // the press guard
      await button('确定').tap()
      // The picker must be gone before the next step, or it could still cover the card.
      await button('确定').waitFor({ state: 'detached' })
    },
  }
}

test('the count is right after each press, also while the shop itself is slow to answer', async (t) => {
  const { page, server, button, more, less, shows, pick } = await openShop(t, 314, 'buyer')
  await button('电话').waitFor()
  for (const [press, count] of [
    [more, 1],
    [more, 2],
    [less, 1],
    [less, 0],
  ] as const) {
    // Both answers are held back for ten minutes and queued again before each press, so the count
    // cannot be waiting for them.
    for (const path of ['shop/getShopDetailInfo', 'shop/getShopAllCouponList'])
      await server.next({ path, delay: 600_000 })
    await press('茶叶蛋')
    await shows('茶叶蛋', count)
  }

  await more('关东煮')
  // The picker starts at one piece; one more makes the 2 expected on the card.
  await button('增加数量').tap()
  await pick('五串')
  await shows('关东煮', 2)
  await more('关东煮') // the same again, without the picker
  await shows('关东煮', 3)

  // Now the card has forgotten the choice, and a second specification gets a cart line of its own.
  await page.reload()
  await shows('关东煮', 3)
  await more('关东煮')
  await pick('三串')
  // Three of 五串 and one of 三串 add up to 4, as the card sums the cart lines of its goods.
  await shows('关东煮', 4)
  await server.next({ path: 'shop/v1/getShopGoodsList', delay: 1500 }) // names the line that is left
  // Four presses have to empty both lines, going from one over to the other without a picker.
  for (const count of [3, 2, 1, 0]) {
    await less('关东煮')
    await shows('关东煮', count)
  }
})

test('a limit and own goods add nothing', async (t) => {
  const { page, server, button, more, shows, pick } = await openShop(t, 314, 'shopOwner')
  for (const count of [1, 2]) {
    await more('金枪鱼饭团')
    await shows('金枪鱼饭团', count)
  }
  await more('金枪鱼饭团')
  await page.getByText('该商品已超过限购数量。').waitFor()
  await button('知道了').tap()
  await shows('金枪鱼饭团', 2)

  // Here the server's answer sets the limit, after the specification was chosen, and the count
  // must stay at zero.
  await server.next({ path: 'shop/checkGoodsPurchaseLimit', code: 200, data: { is_limit: 1 } })
  await more('关东煮')
  await pick('三串')
  await button('知道了').tap()
  await shows('关东煮', 0)

  await openScreen(page, SHOP, { shop_id: 301 })
  await more('红烧牛肉面')
  // The message is awaited while the picker is still being confirmed, since it might vanish before
  // pick returns.
  await Promise.all([page.getByText('不能添加自己店铺的商品').waitFor(), pick('大碗')])
  // The two are the rice balls that were let through. The third press, the limited skewers and the
  // shop's own noodles sent no request.
  assert.equal((await server.heard('shop/addNormalCart')).length, 2)
})

test('a guest looks around and chooses, and only then has to log in', async (t) => {
  const { page, server, more, pick } = await openShop(t, 314)
  await more('关东煮')
  await pick('五串')
  await page.getByTestId('HomeLogin').waitFor()
  // The choice is made in the picker, yet no cart request may go out before the login.
  assert.deepEqual(await server.heard('shop/v1/editShopSelectStatus'), [])
  assert.deepEqual(await server.heard('shop/addNormalCart'), [])
})

test('a second shop has its own goods and one picker, and the first keeps its cart', async (t) => {
  const { page, server, card, more, shows, pick } = await openShop(t, 314, 'buyer')
  await more('茶叶蛋')
  await shows('茶叶蛋', 1)
  await openScreen(page, 'localECommerceGoodDetail', { goods_id: 2056 })
  await openScreen(page, SHOP, { shop_id: 301 })
  await more('红烧牛肉面')
  await pick('大碗')
  await shows('红烧牛肉面', 1)
  // The first shop's card must not be found on the second shop's screen.
  assert.equal(await card('茶叶蛋').count(), 0)

  await openScreen(page, SHOP, { shop_id: 314 })
  await shows('茶叶蛋', 1)
  const added = await server.heard('shop/addNormalCart')
  assert.deepEqual(
    added.map(({ fields }) => fields.goods_id),
    ['2056', '2001'],
  )
})

test('of two shops that lie on each other only the upper one answers a card', async (t) => {
  const { page, server, card, more, shows, pick } = await openShop(t, 301, 'buyer')
  await card('红烧牛肉面').waitFor()
  await openScreen(page, 'localECommerceGoodDetail', { goods_id: 2012 })
  await card('老罗牛肉面').getByText('老罗牛肉面').tap() // among the stores that honour it
  await more('红烧牛肉面')
  await pick('大碗')
  await shows('红烧牛肉面', 1)
  await more('红烧牛肉面')
  await shows('红烧牛肉面', 2)
  // Two presses on the upper screen make two requests. If the covered screen of the same shop
  // answered as well, there would be more.
  assert.equal((await server.heard('shop/addNormalCart')).length, 2)
})
