/*
 * These tests follow a shop that sells live: it pays for the right, plans shows, ends them, reads
 * their statistics and lets staff take part. `openPhone` opens a screen for a role, and passing a
 * `server` along lets two phones, or a phone and a prepared clock, share one state. Dates matter
 * in the first two tests, which therefore start from `openTown` at a fixed time. Requests recorded
 * by the server are compared where the screen alone can't show what was sent.
 */
import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openPhone, openScreen, openServer, pickPictures } from './app'

const LIST = 'LocalECommerceLiveManagement'
const FORM = 'LocalECommerceSetLive'

/** The shop's own shows are over by then. */
async function openTown(t: TestContext, time: string) {
  const server = await openServer(t, { time: '2026-12-26T10:00' })
  // The explicit offset makes the moment the same on whatever machine runs the test:
  // '2026-12-31T10:00' is 02:00 UTC.
  await server.setClock(Date.parse(`${time}+08:00`))
  return server
}

test('the right to sell live is paid once though the notice is late, then renewed, and free for nothing', async (t) => {
  const server = await openTown(t, '2026-12-31T10:00')
  await server.control('liveRight', { user: 'shopOwner', held: false, fee: '365.00' })
  const { page, press, see, pass, sent, button, screens } = await openPhone(t, 'shopOwner', LIST, {}, server)
  await see('您还未开通直播权限哦！')
  // With the fee unknown there must be no button to pay by; the retry then brings the real answer.
  await server.next({ path: 'shop/getLiveEntryFee', code: 2000, msg: '系统维护中' })
  await press('去开通')
  await see('系统维护中')
  assert.equal(await button('开通/续费直播').count(), 0)
  await page.getByText('点此重试').tap()

  // Stops at 立即支付 and leaves the end to the caller, who cancels or pays. With a fee of 0 there is
  // nothing further to press.
  const pay = async (question: string, sure: string) => {
    await press('开通/续费直播')
    await see(question)
    await press(sure)
    await press('立即支付')
  }
  await pay('直播开通费用365.00/年，是否去支付？', '去开通')
  await press('取消')
  // The server learns of the payment 60 seconds late. The page reports the right at once, and
  // after a reload the disabled 已支付 keeps the shop from paying a second time.
  await server.control('lateNotice', { seconds: 60 })
  await pay('直播开通费用365.00/年，是否去支付？', '去开通')
  await press('支付')
  await see('直播权限已开通')
  await page.reload()
  await see('周五晚上熬新汤')
  await button('已支付').and(page.locator(':disabled, [aria-disabled=true]')).waitFor()

  // Goes past the late notice, so that the reloaded page can show the end date the server has
  // stored.
  await pass(2)
  await page.reload()
  await see('直播权限将于：2027-12-31到期')
  await press('续费')
  await pay('直播续费费用365.00/年，是否去支付？', '去续费')
  await press('支付')
  // The renewal adds 365 days to the old end and not to today. As 2028 has 366 days, 2027-12-31
  // leads to 2028-12-30.
  await see('直播权限将于：2028-12-30到期')

  await server.control('liveRight', { user: 'shopOwner', held: true, fee: '0' })
  await press('续费')
  await pay('直播续费费用0/年，是否去支付？', '去续费')
  await see('支付成功~')
  assert.equal(await screens(), `HomeIndex,${LIST},LocalECommerceOpenLivedetails`)
  await pay('直播续费费用0/年，是否去支付？', '去续费')
  // Five calls of `pay` make five requests: one cancelled, one paid, one renewal and two free
  // ones.
  assert.equal((await sent('shop/addShopBuyLive', 5)).length, 5)
})

test('a show over the turn of the year is planned once, with its goods in order, and kept once it begins', async (t) => {
  const server = await openTown(t, '2026-12-31T23:50')
  const { page, press, see, pass, sent, choose } = await openPhone(t, 'shopOwner', LIST, {}, server)
  const form = page.getByTestId(FORM)
  // `first` is the start and `last` the end. Both can still be tapped after a time was chosen,
  // which the later correction of the end relies on.
  const chooseTime = async (which: 'first' | 'last', ...wheels: string[]) => {
    await form.getByText('选择时间')[which]().tap()
    await page.clock.runFor(2100)
    for (const name of wheels) {
      await choose(name)
      // The wheel has to settle on the value before the next one is turned or 确定 is pressed, or an
      // older value could be taken.
      await page.getByRole('radio', { name, exact: true, checked: true }).waitFor()
    }
    await press('确定')
  }
  const addGoods = async (...names: string[]) => {
    await form.getByText('选择商品').tap()
    for (const name of names) await page.getByRole('checkbox', { name }).tap()
    await press('确定')
    await page.getByTestId('LocalECommerceSelectGoods').waitFor({ state: 'detached' })
  }
  await press('预约直播')
  await form.getByPlaceholder('必填').fill('跨年夜的最后一锅')
  // Just the minute is turned; day and hour stay as offered at 23:50, which gives 2026-12-31
  // 23:53.
  await chooseTime('first', '53')
  await press('提交')
  await see('请选择结束时间！')
  // 23:52 on the same day lies before the start at 23:53 and is refused. Moving the day alone to 1
  // January makes it valid.
  await chooseTime('last', '52')
  await press('添加图片')
  await pickPictures(page)
  await form.getByRole('button', { name: '删除图片' }).waitFor()
  await press('提交')
  await see('直播结束时间不能大于开始时间！')
  await chooseTime('last', '2027年1月1日星期五')
  await form.getByText('2027-1-1  23:52').waitFor()

  await addGoods('卤蛋', '周五卤味拼盘')
  await addGoods('卤蛋')
  await press('上移')
  // The show is stored but the answer gets lost, so the app can't tell whether it was published.
  // The second submit proves that it was: its time is already taken, by the show itself.
  await server.next({ path: 'shop/addShopLive', lose: true })
  await press('提交')
  await see(/可能已发布/)
  await press('否')
  await press('提交')
  await see('该时间段已有其他直播，请重新选择')
  const [{ start_day, start_time, live_goods_list }] = await sent('shop/addShopLive')
  assert.deepEqual([start_day, start_time], Array(2).fill('2026-12-31  23:53'))
  // 卤蛋 was added twice and is kept twice; after 上移 both stand before 2182.
  assert.deepEqual(live_goods_list, ['2004', '2004', '2182'])

  await page.goBack()
  await see('直播时间：2026-12-31 23:53 至 2027-01-01 23:52')
  await page.getByText('编辑').tap()
  await form.getByText('2026-12-31 23:53').waitFor()
  // A show that is already planned offers no choice of time in its form.
  assert.equal(await form.getByText('选择时间').count(), 0)
  await press('提交')
  await see('创建成功！')
  await page.getByText('编辑').tap()
  await form.getByText('2026-12-31 23:53').waitFor()
  // The form was opened before the start at 23:53 and is submitted after it, so the server has to
  // refuse what the form still allows.
  await pass(4)
  await press('提交')
  await see('直播已开始或已结束，不能修改')
  await page.goBack()
  await see('待直播')
})

test('each state offers what can be done, and a show that was ended elsewhere is no longer on air here', async (t) => {
  const { page, server, press, see, tab } = await openPhone(t, 'shopOwner', LIST)
  const list = page.getByTestId(LIST)
  await see('周五晚上熬新汤')
  // In the order of the list: one show to edit, cancel or begin, one to cancel or begin, one on
  // air to end or enter, two with details, and last the button to plan another.
  assert.deepEqual(await list.getByRole('button', { name: /直播|编辑|详情/ }).allInnerTexts(), [
    '编辑',
    '取消直播',
    '开始直播',
    '取消直播',
    '开始直播',
    '结束直播',
    '进入直播',
    '查看详情',
    '查看详情',
    '预约直播',
  ])
  await press('取消直播')
  // Two shows offer 取消直播, so the name in the question tells which one was pressed.
  await see('确认要取消 早高峰过了，来碗面聊聊直播吗？')
  await press('确定')
  await see('设置成功~')
  await list.getByText('早高峰过了').waitFor({ state: 'detached' })

  await tab('直播中')
  await list.getByText('周五晚上熬新汤').waitFor({ state: 'detached' })
  await see('后厨这一碗')
  // The list still shows it as on air when 结束直播 is pressed. Ending what has already ended must
  // take it off the tab all the same.
  await server.control('closeLive', { live_id: 7813 })
  await press('结束直播')
  await see('确认要结束后厨这一碗直播吗？')
  await press('确定')
  await list.getByText('后厨这一碗').waitFor({ state: 'detached' })
})

test('what is bought out of a show and paid for stands in its statistics', async (t) => {
  const { page, server, press, see } = await openPhone(t, 'shopOwner', LIST)
  const order = { goods_id: 2004, goods_num: 3, comeType: 1, live_id: 7813 }
  const buyer = await openPhone(t, 'buyer', 'LocalECommerceConfirmOrder', order, server)
  await buyer.press('提交订单')
  await buyer.press('立即支付')
  await buyer.press('支付')
  await buyer.press('回首页')
  await buyer.page.getByTestId('LocalECommerceHome').waitFor()
  assert.equal(await buyer.screens(), 'HomeIndex,LocalECommerceHome') // a room below would still be heard

  await press('结束直播')
  await press('确定')
  await see('设置成功~')
  await openScreen(page, 'LocalECommerceLiveDetail', { live_id: 7813 })
  // Three pieces at 2.00 make 6.00. The four entries still at 0 show that the sale was counted for
  // one of the goods and not for others.
  await see('售出:3')
  await see('6.00')
  assert.equal(await page.getByText('售出:0').count(), 4)
})

test('staff sell live once their role allows it', async (t) => {
  const { page, server, see, press } = await openPhone(t, 'shopStaff', LIST)
  await see('您没有该权限，请联系店主')
  const owner = await openPhone(t, 'shopOwner', 'LocalECommerceSetLimits', { role_id: 1 }, server)
  await owner.page.getByRole('switch', { name: '直播管理' }).tap()
  await owner.press('保存')
  // The form closes once the role is saved; a retry by the staff before that could still be
  // refused.
  await owner.page.getByTestId('LocalECommerceSetLimits').waitFor({ state: 'detached' })
  await page.getByText('点此重试').tap()
  await press('预约直播')
  await page.getByTestId(FORM).getByText('选择商品').tap()
  await page.getByRole('checkbox', { name: '卤蛋' }).waitFor()
})
