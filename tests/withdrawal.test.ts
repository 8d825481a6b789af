/*
 * Checks that a withdrawal is paid out once, or not at all, when presses repeat, answers get lost,
 * the screen is left or the account changes. A withdrawal takes two requests to the same path,
 * first a check and then the one that moves the money. The tests hold back, lose or delay one of
 * them, so the order in which answers are arranged and buttons are pressed matters throughout.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { leaveMark, openPhone, openScreen, signIn } from './app'

const PATH = 'user/applyWithdraw'

test('money leaves the wallet once, however hard it is pressed and whatever gets lost', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'Withdrawal') // 200 元, and no WeChat
  const amount = page.getByLabel('提现金额')
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const withdraw = async () => {
    await page.clock.fastForward(2000)
    await tap('提现')
  }
  const left = (sum: string) => page.getByText(`当前可提现余额${sum}元`).waitFor()
  // Counts just the requests that move money; the check goes to the same path without this value,
  // which is why a cancelled withdrawal leaves the count as it was.
  const sent = async () => (await server.heard(PATH)).filter(({ fields }) => fields.is_check_threshold === '1').length

  await withdraw()
  await page.getByText('提现金额为0，请重新输入').waitFor()
  await amount.fill('.5')
  await withdraw()
  await page.getByRole('button', { name: '微信', exact: true }).last().tap()
  await tap('允许')
  await page.getByText('1-3个工作日到账').waitFor()
  assert.equal(await sent(), 0)

  // From here the answer is kept back until letGo, so the clicks below all fall while the first
  // withdrawal is still out.
  const letGo = await server.hold(PATH)
  await withdraw()
  for (let i = 0; i < 4; i++) {
    await page.clock.fastForward(2000)
    await page.getByText('提现', { exact: true }).last().dispatchEvent('click') // past the waiting mark
  }
  await letGo()
  // 200 less the 0.50 typed as ".5".
  await left('199.50')
  assert.equal(await amount.inputValue(), '')
  assert.equal(await sent(), 1)

  await amount.fill('150')
  await withdraw()
  await page.getByText('因您的提现金额中包含服务费1.50元，所以您的实际到账金额应为148.50元。').waitFor()
  await tap('取消')
  assert.equal(await sent(), 1)
  await withdraw()
  // Losing the next answer any earlier would hit the check instead of the payment.
  await page.getByRole('button', { name: '确认', exact: true }).waitFor() // the check is through
  await server.next({ path: PATH, lose: true })
  // The balance cannot be read again either, so the page is left without a sure sum until the
  // retry.
  await server.next({ path: 'common/getUserInfo', status: 500 })
  await tap('确认')
  await page.getByText('提现可能已经成功').waitFor()
  await tap('知道了')
  await page.getByText('点此重试').tap() // the old sum may be gone
  // 199.50 less 150: the money went although its answer was lost.
  await left('49.50')

  await amount.fill('50')
  await withdraw()
  await page.getByText('提现金额超出可提现余额').waitFor()
  await tap('全部提现')
  await withdraw()
  await left('0.00')
  // The three are 0.50, 150 and 49.50; the cancelled try and the refused 50 add nothing.
  assert.equal(await sent(), 3)
})

test('whoever leaves a withdrawal that is still out never finds its money in the wallet', async (t) => {
  const { page, server } = await openPhone(t, 'shopkeeper', 'MyBalance')
  const balance = page.getByTestId('MyBalance')
  const way = balance.getByRole('link', { name: /可提现余额 ￥\d/ })
  const [held] = /[\d.]+/.exec(await way.innerText())!
  await way.tap()
  await page.getByLabel('提现金额').fill('20')
  // Lets the check through with an ordinary answer, so that the hold below catches the second
  // request.
  await server.next({ path: PATH }) // the check
  const letGo = await server.hold(PATH, { lose: true })
  await page.getByRole('button', { name: '提现', exact: true }).tap()
  await server.heard(PATH, 2)
  await leaveMark(page)
  await page.goBack()
  // The left screen must be gone before the next one opens, or the waits below could find the old
  // one.
  await page.getByTestId('Withdrawal').waitFor({ state: 'detached' })
  await way.tap()
  await letGo()

  await page.getByText('提现可能已经成功').waitFor()
  await page.getByRole('button', { name: '知道了' }).tap()
  await page.getByText(`当前可提现余额${(Number(held) - 20).toFixed(2)}元`).waitFor()
})

test('a withdrawal never takes the money of whoever signs in before it was checked', async (t) => {
  const { page, server } = await openPhone(t, 'shopkeeper', 'Withdrawal')
  await page.getByLabel('提现金额').fill('20')
  let goOn = () => {}
  const isSignedIn = new Promise<void>((resolve) => (goOn = resolve))
  // The request reaches the server at once, but its answer comes back to the page only after goOn,
  // which puts the change of account between the check and its result.
  await page.route(`**/${PATH}**`, async (route) => {
    const response = await route.fetch()
    await isSignedIn
    await route.fulfill({ response })
  })
  await page.getByRole('button', { name: '提现', exact: true }).tap()
  await server.heard(PATH, 1)

  await openScreen(page, 'SettingPage')
  await page.getByText('退出登录').tap()
  await page.getByRole('dialog').getByRole('button').last().tap()
  await page.getByTestId('SettingPage').waitFor({ state: 'detached' })
  await openScreen(page, 'HomeLogin')
  await signIn(page, server, '13800008425') // the shop owner, who has more than that
  // Listening starts before goOn, as a response that came earlier would be missed.
  const answered = page.waitForResponse(`**/${PATH}**`)
  goOn()
  await answered
  await openScreen(page, 'MyBalance')
  await page.getByText('余额明细').waitFor()
  // Just the check was sent: its late answer led to no payment from the new account.
  assert.equal((await server.heard(PATH)).length, 1)
})
