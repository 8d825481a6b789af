/*
 * Covers the courier's side of the work: the hall of open errands, the courier's own errands and
 * the list of past orders. Most checks read the requests, because sorting and periods show best in
 * what the page asks for. Others change the data behind the page's back and expect rows to go.
 * Rows are awaited before tabs are pressed, and presses that follow each other closely go through
 * press, which moves the clock on first.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openPhone, openScreen, readAgreement } from './app'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/**
 * The name becomes part of a pattern. An empty one matches any card, and a longer one can also ask
 * for the distance.
 */
const card = (page: Page, name: string) => page.getByRole('link', { name: new RegExp(`物品名称：${name}`) })

/** The tabs take no press before the first rows are there. */
async function openHall(page: Page) {
  await card(page, '').first().waitFor()
  await tab(page, '抢单大厅').tap()
}

/** Past the guard against double presses. */
async function press(page: Page, name: string) {
  await page.clock.fastForward(2000)
  await page.getByRole('button', { name, exact: true }).first().tap()
}

test('the price is sorted up, then down, then not at all, and each order holds for both tabs', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'CarrierHomepage')
  const asked: string[] = []
  for (const name of ['价格', '价格', '价格', '最新发布', '价格', '抢单大厅', '信誉']) {
    await card(page, '').first().waitFor()
    await tab(page, name).tap()
    // Opening the page has made one request and every press adds one, so the first press waits for
    // two. The last of them is the one just caused.
    const { fields } = (await server.heard('getCargoManTaskList', asked.length + 2)).at(-1)!
    asked.push(`${fields.type}${fields.sort}`)
  }
  // The first digit is the tab and the second the order. Price goes 3, 4 and back to 1, starts at
  // 3 again after another order, and the 3 survives the change to the hall as '23'.
  assert.deepEqual(asked, ['13', '14', '11', '11', '13', '23', '25'])
})

test('what is nearest is told from where the courier is by now', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'CarrierHomepage')
  await openHall(page)
  for (const [place, goods] of [
    ['临禾区 青禾雅苑', '投影仪遥控器'],
    ['临禾区 禾兴家园', '忘带的门禁卡'],
  ]) {
    await page.getByRole('button', { name: '抢单' }).first().waitFor()
    await server.control('position', { place })
    await page.context().grantPermissions(['geolocation'])
    // In the second round this tab is already selected. Pressing it again must read the position
    // anew, or the other errand could not be at 0m.
    await tab(page, '离我最近').tap()
    await card(page, `${goods}.*距离：0m`).waitFor()
  }
})

test('an errand goes to the first courier, stands among their own, and leaves them when it is given up', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'CarrierHomepage')
  await openHall(page)
  await card(page, '忘带的门禁卡').waitFor()
  // Taken while its row is still on the screen, so the courier presses a button that is out of
  // date.
  await server.control('grabErrand', { order_id: 7410 })
  await press(page, '抢单')
  await readAgreement(page)
  await page.getByText('手慢了，这单已经被接走或取消').waitFor()
  await card(page, '忘带的门禁卡').waitFor({ state: 'detached' })

  // Others are quick while the phone is in the pocket.
  await server.control('grabErrand', { order_id: 7411 })
  // The page itself never goes out of sight. The event is sent by hand, and the list has to reload
  // on hearing it.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await card(page, '六寸生日蛋糕').waitFor({ state: 'detached' })

  await press(page, '抢单')
  await readAgreement(page)
  await page.getByText('帮买-待取货').waitFor()
  await page.goBack()
  await card(page, '矿泉水和面包').waitFor({ state: 'detached' })
  await tab(page, '待服务').tap()
  await card(page, '矿泉水和面包').tap()
  await press(page, '取消订单')
  await press(page, '确认')
  await page.getByText('帮买-已取消').waitFor()
  await page.goBack()
  await card(page, '矿泉水和面包').waitFor({ state: 'detached' })
  // A row that stays shows that the list has come back with one errand less and isn't merely empty
  // while it loads.
  await card(page, '卤鸭半只').waitFor()
})

test('who is no courier gets what makes them one in place of the hall', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  // The wait starts together with the opening, because a wait set up afterwards could miss a
  // message this brief.
  await Promise.all([
    page.waitForFunction("document.body.innerText.includes('您非捎货员，请先入驻捎货员后再来接单')"), // shown only for a moment
    openScreen(page, 'CarrierHomepage'),
  ])
  await page.getByTestId('ApplyForResidence').waitFor()
  // The courier's page is not in the stack, so going back doesn't run into the same refusal again.
  assert.equal(await page.evaluate('openScreens().map(({ name }) => name).join()'), 'HomeIndex,ApplyForResidence')
})

test('a period counts once it has its days, and these go out with every later one', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'TakerManOrder', { type: 2 })
  const choose = async (from: string, to: string) => {
    await page.getByRole('button', { name: from }).tap()
    await page.getByText(to, { exact: true }).last().tap()
    await page.getByRole('button', { name: '确定' }).tap()
  }
  const day = (number: number) => page.getByRole('button', { name: new RegExp(`月${number}日`) }).first()
  await page.getByText('共： 17').waitFor()
  await choose('请选择', '自定义')
  // One day is no period yet. The confirmation is refused, and the request made by the next tab
  // carries neither days nor a new sort.
  await day(20).tap()
  await press(page, '确定')
  await page.getByText('请选择结束时间').waitFor()
  await tab(page, '已取消').tap()
  await page.getByText('共： 3').waitFor()

  // The button still has its first label, as nothing was applied. The 20th is still held, so the
  // 10th alone completes the period, and the days go out in order although the later one was
  // picked first.
  await choose('请选择', '自定义')
  await day(10).tap()
  await press(page, '确定')
  await choose('自定义', '今日')
  await page.getByText('共： 0').waitFor()
  const asked = (await server.heard('getCargoManOrderList', 4)).map(({ fields }) => fields)
  assert.deepEqual(
    asked.map(({ type, sort }) => [type, sort]),
    [
      ['2', '0'],
      ['3', '0'],
      ['3', '4'],
      ['3', '1'],
    ],
  )
  // The second request precedes the period and the fourth asks for today. That one still carries
  // the chosen days, while its sort of 1 in place of 4 tells which period is meant.
  const [, before, , after] = asked
  assert.equal(before.time, undefined)
  assert.match(String(after.time), /^\d{4}-\d\d-10,\d{4}-\d\d-20$/)
})
