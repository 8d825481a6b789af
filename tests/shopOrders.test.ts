/*
 * Follows an order from the shop's list to the buyer's phone, with both on one server. A common
 * opening step gives each test the two pages, a locator for the order's card and a way to read the
 * sent fields. The server can hold an answer back or fail a request, which lets the tests press
 * again at the worst moment. The buyer's page is loaded after the shop has finished, so it shows
 * what the server has stored.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { openApp, openScreen } from './app'

/**
 * The exact name keeps a short word from matching longer labels, and the filter passes over
 * buttons that are in the document but not visible.
 */
const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true })
const shown = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first()
/**
 * The text is run as an expression inside the page, where openScreens() lists the open screens
 * with the top one last.
 */
const onTop = (page: Page, route: string) => page.waitForFunction(`openScreens().at(-1).name === '${route}'`)

/** The shop on its list of orders, and the buyer of this one on another phone. */
async function openBoth(t: TestContext, order_id: number, tab: number) {
  const { page: shop, server } = await openApp(t, { user: 'shopOwner' })
  const { page: buyer } = await openApp(t, { user: 'buyer', server })
  await shop.goto(`${server.url}/#/LocalECommerceShopOrder?type=${tab}`)
  // The card is found by the end of its order number. For 8023 the digits must end in 8023 and be
  // followed by something that is no digit, so a number ending in 80231 doesn't match.
  return {
    shop,
    buyer,
    server,
    card: shop.getByRole('article').filter({ hasText: new RegExp(`订单编号：\\d+${order_id}\\D`) }),
    sent: async (path: string) => (await server.heard(path)).map(({ fields }) => fields),
    async buyerLooks() {
      await buyer.goto(server.url)
      await openScreen(buyer, 'LocalECommerceOrderDetail', { order_id })
    },
  }
}

test('five presses on a slow server ship one parcel, the list below follows, and the buyer receives it', async (t) => {
  const { shop, buyer, server, card, sent, buyerLooks } = await openBoth(t, 8023, 2)
  const toShip = shop.getByRole('tab', { name: '待发货' })
  // The number on the tab is read before anything is shipped, so that the list can later be
  // compared with one less.
  const waiting = Number(await toShip.getByText(/^\d+$/).innerText())
  // The server keeps its answer until letGo is called, so the presses below fall into the time
  // when the first request is still open.
  const letGo = await server.hold('shop/deliverGoods')

  await card.getByText('总金额').tap()
  await shown(shop, '用户信息').waitFor()
  const ship = button(shop, '快递发货').last()
  await ship.tap()
  // Blanks, the hyphen and the Chinese characters must not reach the server: 'LH 2046-单号77' is
  // sent as 'LH204677', as the last check shows.
  await shop.getByLabel('输入快递单号：').fill('LH 2046-单号77')
  await shown(shop, '临禾速运').waitFor()
  // The five clicks run in one go inside the page, so no answer of the server can come between
  // them. Separate taps would leave the page time to react after the first.
  await button(shop, '确定').evaluate((sure: HTMLElement) => {
    for (let press = 0; press < 5; press++) sure.click()
  })
  await server.heard('shop/deliverGoods', 1)
  // The event is sent straight to the element, because an ordinary tap would first wait until the
  // button could be pressed.
  await ship.dispatchEvent('click') // nor can it be begun anew meanwhile
  await letGo()
  await button(shop, '修改快递单号').waitFor()
  assert.equal(await button(shop, '确定').count(), 0)

  await button(shop, '返回').last().tap()
  await onTop(shop, 'LocalECommerceShopOrder')
  // The list beneath has to follow without a reload: the count falls by one and the card leaves
  // the tab.
  await toShip.getByText(String(waiting - 1), { exact: true }).waitFor()
  await card.waitFor({ state: 'detached' })

  await buyerLooks()
  await shown(buyer, /LH204677/).waitFor()
  await button(buyer, '确认收货').tap()
  await button(buyer, '是').tap()
  await button(buyer, '评价').waitFor()
  // The ids are turned into numbers before comparing, and the single row proves that one shipment
  // was sent in spite of all the presses.
  const shipments = (await sent('deliverGoods')).map((one) => [Number(one.order_id), one.courier_number])
  assert.deepEqual(shipments, [[8023, 'LH204677']])
})

test('a refund is refused, and the order is shipped from its card, at the second try', async (t) => {
  const { shop, buyer, server, card, sent, buyerLooks } = await openBoth(t, 8015, 0)
  await card.getByText('总金额').tap()
  await button(shop, '拒绝').tap()
  await button(shop, '是').tap()
  await shop.getByPlaceholder('输入内容......').fill('已经出锅了')
  await button(shop, '是').tap()
  await button(shop, '删除记录').waitFor()
  await shown(shop, '拒绝理由：').waitFor()
  // The first request is taken apart: the refusal goes out as 2, together with the typed reason.
  const [{ is_agree, shop_deny_reason }] = await sent('examineRefund')
  assert.deepEqual([Number(is_agree), shop_deny_reason], [2, '已经出锅了'])
  await button(shop, '返回').last().tap()
  await onTop(shop, 'LocalECommerceShopOrder')

  await server.next({ path: 'shop/deliverGoods', code: 2000, msg: '系统维护中' })
  await button(card, '商家发货').tap()
  await button(shop, '选择配送人员').tap()
  await button(shop, '罗大福').tap()
  // Watched from within the page, where even a slow machine can't miss a toast.
  await shop.evaluate(`
    new MutationObserver(() => (globalThis.wasTold ||= document.body.textContent.includes('系统维护中')))
      .observe(document.body, { childList: true, characterData: true, subtree: true })`)
  // The watcher is in place before this press, so the message is noted even if it has vanished by
  // the time the test asks.
  await button(shop, '确定').tap()
  await shop.waitForFunction('globalThis.wasTold')

  // The choice is kept.
  await button(card, '商家发货').tap()
  await button(shop, '罗大福').waitFor()
  await button(shop, '确定').tap()
  await button(card, '商家发货').waitFor({ state: 'detached' })

  await buyerLooks()
  await button(buyer, '确认收货').waitFor()
  // Both tries reached the server, the failed one and the one that shipped the order.
  assert.equal((await sent('deliverGoods')).length, 2)
})
