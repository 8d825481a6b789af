/*
 * Looks after a driver's own posts: finding them by state and kind, paying, withdrawing, taking
 * down and deleting. openOwn opens the list for a role and adds helpers that pick a card by its
 * texts, read the state on the detail, and tell which filters were requested. The tests move
 * between card and detail and have the server refuse, delay or review, then check that both places
 * show the same state.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone } from './app'

/**
 * Extends what openPhone returns, so a test can take the general helpers and those of this list
 * from one object.
 */
async function openOwn(t: TestContext, user: Role) {
  const phone = await openPhone(t, user, 'MyUpload')
  const { page } = phone
  const list = page.getByTestId('MyUpload')
  return {
    ...phone,
    list,
    /** The card of a post, by what stands on it. */
    card: (...texts: string[]) => texts.reduce((cards, hasText) => cards.filter({ hasText }), list.getByRole('link')),
    standing: (text: string) => page.getByRole('status').getByText(text).waitFor(),
    // The pairs of kind and state in the order of the requests, as text: '0' for all kinds, '' for
    // all states.
    asked: async () => (await phone.sent('car/getUserPublishList')).map(({ type, status }) => [type, status]),
  }
}

test('a driver finds the posts that stand as they ask, and their kinds', async (t) => {
  const { list, tab, choose, asked } = await openOwn(t, 'lorryOwner')
  // The heading bears the name of the last choice, so opening it again means pressing that name.
  let heading = '全部'
  for (const name of ['待支付', '待审核', '审核未通过', '已下架', '已上架', '已取消']) {
    await tab(heading)
    await choose(name)
    // First no card of another state may be left, as the old list can still be standing. That
    // alone would also hold for an empty list, hence the second wait for a card that fits.
    await list.getByRole('link').filter({ hasNotText: name }).first().waitFor({ state: 'detached' })
    await list.getByRole('link').filter({ hasText: name }).first().waitFor()
    heading = name
  }
  await tab('人找车')
  await list.getByText('数据努力更新中！').waitFor()
  // Pressing the heading of the state drops the kind and keeps the state: the requests go from
  // '2', '6' to '0', '6'.
  await tab('已取消')
  await list.getByRole('link', { name: '车找货' }).waitFor()
  // Only the first request and the last two are compared; those in between belong to the loop,
  // which has checked the cards themselves.
  const [first, ...others] = await asked()
  assert.deepEqual(
    [first, ...others.slice(-2)],
    [
      ['0', ''],
      ['2', '6'],
      ['0', '6'],
    ],
  )
})

test('a fee is paid once though the server hears late of it, and the post can be withdrawn and deleted', async (t) => {
  const { page, server, card, press, standing, pass, see } = await openOwn(t, 'carOwner')
  const ride = card('车找人', '剩余空位：5个')
  await ride.getByText('待支付').waitFor()
  await ride.tap()
  // The first try fails while asking for the price, so no payment has begun and the same button
  // can be pressed again.
  await server.next({ path: 'car/getPriceInfo', code: 2000, msg: '系统维护中' })
  await press('去支付')
  await page.getByText('系统维护中').waitFor()
  // The server's news of the payment is put off for far longer than the test takes, yet the post
  // must move on to 待审核 right after paying.
  await server.control('lateNotice', { seconds: 600 })
  await press('去支付')
  await press('立即支付')
  await press('支付')
  await standing('待审核')
  await page.goBack()
  await ride.getByText('待审核').waitFor()

  await ride.tap()
  await press('取消订单')
  await standing('已取消')
  await press('删除订单')
  await page.getByTestId('CarpoolOrderDetail').waitFor({ state: 'detached' })
  await ride.waitFor({ state: 'detached' })
  // Two presses of 去支付, but one purchase: the failed try never came that far.
  assert.equal((await server.heard('car/buyPublishNum')).length, 1)

  // The product is six days in minutes, enough for the trip of this unpaid post to be over. The
  // refusal then comes after 立即支付, not earlier.
  await pass(6 * 24 * 60) // nobody pays for a trip that is over
  await card('人找车', '待支付').tap()
  await press('去支付')
  await press('立即支付')
  await see('出发时间已过，请重新发布')
})

test('a post is reviewed and taken down, and another one says why it was refused', async (t) => {
  const { page, server, card, press, standing } = await openOwn(t, 'carOwner')
  // Without an answer given, the review lets the post go online, as its detail shows below. The
  // second call refuses and gives the reason that the last step reads.
  await server.control('reviewRide', { id: 7242 })
  await server.control('reviewRide', { answer: 'refused', reason: '请写明返程时间。' })
  await card('澄溪站').tap()
  await standing('已上架')
  await press('下架')
  // Taking a post down closes its detail, and the card in the list must already carry the new
  // state.
  await page.getByTestId('CarpoolOrderDetail').waitFor({ state: 'detached' })
  await card('澄溪站').getByText('已下架').waitFor()
  await card('货找车', '白石县汽车站').tap()
  await press('查看原因')
  await page.getByRole('dialog').getByText('请写明返程时间。').waitFor()
})

test('a long press brings the way to delete a post, which stays while the server refuses', async (t) => {
  const { page, server, card, press } = await openOwn(t, 'carOwner')
  const post = card('货找车', '禾兴建材城')
  await post.tap({ trial: true }) // waits until the screen has come to rest
  const { x, y } = (await post.boundingBox())!
  const session = await page.context().newCDPSession(page)
  // The finger goes down inside the card and stays there until the button has appeared; a tap
  // would open the detail instead.
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 90, y: y + 60 }] })
  await page.getByRole('button', { name: '删除' }).waitFor()
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  // The first deletion is refused. The post has to remain with its button, so that the second try
  // can succeed without another long press.
  await server.next({ path: 'car/delUserPublish', code: 2000, msg: '系统维护中' })
  await press('删除')
  await press('是')
  await page.getByText('系统维护中').waitFor()
  await press('删除')
  await press('是')
  await post.waitFor({ state: 'detached' })
})
