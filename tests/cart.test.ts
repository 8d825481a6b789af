/*
 * Checks the buyer's cart and address list, comparing the amounts and lines on the page after
 * every change. The cart tests start from `fillCart`, which leaves two shops' goods in the cart
 * and the grocer's page on top; from there they open the cart, whole or for one shop. Amounts
 * follow from 12 元 at the grocer's and 18 元 at the baker's. The address tests need no cart and
 * open the list directly. Refusals are queued on the server just before the tap that is to meet
 * them.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import { openApp, openScreen } from './app'

const SHOP = 'LocalECommerceUserShopDetail'
const TICK_SHOP = 'shop/v1/editShopSelectStatus'

/** The buyer on the grocer's page, with two rice balls (6 元 each) from there and a loaf (18 元) from the baker. */
async function fillCart(t: TestContext) {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const card = (name: string) => page.getByRole('link', { name })
  // Finds the number beside the "-" button by its whole text, so 1 does not match 12.
  const count = (name: string, number: number) =>
    card(name).getByRole('button', { name: '减少' }).locator(`xpath=following-sibling::*[.="${number}"]`)
  // `number` is the count expected after the press, not how many to add: one call is one press.
  async function add(name: string, number: number) {
    await card(name).getByRole('button', { name: '加入购物车' }).tap()
    await count(name, number).waitFor()
  }
  await page.goto(`${server.url}/#/${SHOP}?shop_id=302`)
  await add('全麦核桃吐司', 1)
  await openScreen(page, SHOP, { shop_id: 314 })
  await add('金枪鱼饭团', 1)
  await add('金枪鱼饭团', 2)
  // As it opens and after each press a page leaves only its own lines ticked: that must be over before the cart opens.
  await server.heard(TICK_SHOP, 5)
  return {
    page,
    server,
    button,
    count,
    line: (name: string) => page.getByRole('article').filter({ hasText: name }),
    mark: (name: string, checked: boolean) => page.getByRole('checkbox', { name, checked }),
    // Nothing but non-digits may stand between the label and the amount, so 6 matches neither 16
    // nor 60; "6" and "6.00" both pass.
    costs: (yuan: number) => page.getByText(new RegExp(`合计：\\D*${yuan}(\\.00)?$`)).waitFor(),
  }
}

test('"-" takes one away, and with the last one the line', async (t) => {
  const { page, server, line, costs } = await fillCart(t)
  await openScreen(page, 'LocalECommerceCar')
  const less = line('金枪鱼饭团').getByRole('button', { name: '减少数量' })

  await server.next({ path: 'shop/editCartGoodsNum', code: 2000, msg: '系统维护中' })
  // The wait starts together with the tap, as the message may be gone soon after it appears.
  await Promise.all([page.getByText('系统维护中').waitFor(), less.tap()])
  // Still two at 6 元: the refused press must not change the amount.
  await costs(12)

  await less.tap()
  await costs(6)
  await less.tap()
  await line('金枪鱼饭团').waitFor({ state: 'detached' })
  await costs(0)
})

test("a shop's tick takes its lines along, and what is ticked goes to the checkout", async (t) => {
  const { page, button, mark, costs } = await fillCart(t)
  await openScreen(page, 'LocalECommerceCar')

  // The cart opens with just the grocer's lines ticked. Ticking the baker gives 12 + 18 = 30, and
  // unticking the grocer then leaves 18.
  await mark('晨麦烘焙', false).tap()
  await mark('全选', true).waitFor()
  await costs(30)
  await mark('榆钱便利店', true).tap()
  await mark('金枪鱼饭团', false).waitFor()
  await costs(18)

  await button('结算').tap()
  await button('提交订单').waitFor()
  const shown = (name: string) => page.getByText(name).filter({ visible: true })
  await shown('金枪鱼饭团').first().waitFor({ state: 'detached' })
  await shown('全麦核桃吐司').first().waitFor()
})

test("one shop's cart shows only that shop, whose page below follows its numbers", async (t) => {
  const { page, button, count, line, mark, costs } = await fillCart(t)
  await openScreen(page, 'LocalECommerceCar', { shop_id: 314, is_shop_cart: 1 })

  await line('金枪鱼饭团').getByRole('button', { name: '减少数量' }).tap()
  await costs(6)
  assert.equal(await line('全麦核桃吐司').count(), 0)
  await mark('榆钱便利店', true).tap()
  await costs(0)

  await button('返回').tap()
  // The page below was left showing 2, so it has to take over the cart's change when it is seen
  // again.
  await count('金枪鱼饭团', 1).waitFor()
})

test('another address becomes the default, but not while the server refuses', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/LocalECommerceAddressList?comeType=2`)
  const choose = page.getByRole('button', { name: '设为默认地址' })
  const schoolIsDefault = page.getByText(/门卫室默认地址/).first()

  await server.next({ path: 'shop/addDefaultAddress', code: 2000, msg: '系统维护中' })
  await Promise.all([page.getByText('系统维护中').waitFor(), choose.tap()])
  assert.equal(await schoolIsDefault.count(), 0)

  await choose.tap()
  await schoolIsDefault.waitFor()
  // Tapping needs exactly one such button, and again there is exactly one: the former default has
  // got it back.
  assert.equal(await choose.count(), 1)
  // After a reload the default comes from the server, not from what the page remembered.
  await page.reload()
  await schoolIsDefault.waitFor()
})

test('an address is added, and one that is edited keeps its region', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/LocalECommerceAddressList?comeType=2`)
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // Returns the saved line without its detail, so what remains is the label and the region, and
  // two saves can be compared by region alone.
  async function save(detail: string) {
    await page.getByPlaceholder('请输入详细地址').fill(detail)
    await page.clock.fastForward(2000) // the press guard
    await button('保存').tap()
    const saved = page.getByText(new RegExp(`^详细地址：.+${detail}$`))
    return (await saved.innerText()).replace(detail, '')
  }

  await button('新增地址').tap()
  await page.getByPlaceholder('请填写姓名').fill('周奶奶')
  await page.getByPlaceholder('请填写电话').fill('19900001234')
  await button('请选择省市县区').tap()
  // The picker has two steps; both take what is offered.
  await button('确定').tap()
  await page.getByRole('heading', { name: '选择城市' }).waitFor()
  await button('确定').tap()
  const region = await save('枣树巷3号')

  // Counts on the new address standing first in the list.
  await button('编辑').first().tap()
  assert.equal(await save('枣树巷4号'), region)
  await page.getByText('联系人：周奶奶').waitFor()
})
