/*
 * Tests the forms that a customer fills in about an order: cancelling, complaining, reviewing, and
 * the voucher with its code. They share a pattern: the page is made to fail or wait at a chosen
 * request, the form is sent, and both the message on the page and the fields that reached the
 * server are compared. Fields are compared as strings, since a number such as 7842 arrives as
 * '7842'. States that would need a shop are set on the server directly.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, openScreen, openServer, pickPictures, pull, signIn } from './app'

const PHONE = '19900005630'

test('a booked service is cancelled for the reason that is marked, though the login runs out meanwhile', async (t) => {
  const order = { order_id: 7842, userType: 1 }
  const { page, server, press, see, choose, sent } = await openPhone(t, 'buyer', 'ReachHomeOrderDetail', order)
  const CANCEL = 'family/userCancelOrder'
  await press('取消订单')
  await press('是')
  const words = page.getByPlaceholder('请填写原因：')
  // Each round goes on from the marks and words of the one before. Other words replace 其他 as the
  // reason, but only while 其他 is marked. The last round taps the marked 临时有事 again, which takes
  // the mark away and leaves no reason.
  const steps: [tapped: string[], reason: string, text?: string][] = [
    [[], ''],
    [['其他'], '其他'],
    [[], '孩子发烧了', '孩子发烧了'],
    [['临时有事'], '临时有事'],
    [['临时有事'], ''],
  ]
  for (const [place, [tapped, reason, text]] of steps.entries()) {
    for (const name of tapped) await choose(name)
    if (text) await words.fill(text)
    // The server refuses each round, so the form stays open for the next. The number in the
    // message keeps the notice of an earlier round from being taken for this one.
    await server.next({ path: CANCEL, code: 2000, msg: `拒绝${place}` })
    await press('提交')
    await see(`拒绝${place}`)
    assert.equal((await sent(CANCEL)).at(-1)?.cancel_reason, reason)
  }
  // The field for words belongs to 其他 and is gone with its mark.
  assert.equal(await words.count(), 0)

  await choose('其他')
  await server.next({ path: CANCEL, code: 50008 })
  await press('提交')
  await signIn(page, server, PHONE)
  // The mark has outlived the login, so the form can be sent again as it stands.
  await page.getByRole('radio', { name: '其他', checked: true }).waitFor()
  await press('提交')
  await see('取消成功')
  await see('退款中')
  // These words were written in the third round. They are still there although the field was
  // removed and the user has signed in again.
  await see(/取消原因：孩子发烧了/)
  assert.deepEqual((await sent(CANCEL)).at(-1), { order_id: '7842', cancel_reason: '孩子发烧了', cancel_type: '1' })
})

test('a need is cancelled once, however often its customer presses', async (t) => {
  const phone = await openPhone(t, 'buyer', 'ReachHomeNeedOrderDetail', { order_id: 7832 })
  const { page, server, button, press, see, choose, sent } = phone
  await press('取消订单')
  await choose('价格不合适')
  const letGo = await server.hold('/api/family/v1/cancelOrder')
  // Measured before the press, because the touches below go to a point on the screen. Unlike a
  // press on the button, they don't wait until it can be pressed.
  const { x, y } = (await button('提交').boundingBox())!
  await press('提交')
  for (let presses = 0; presses < 4; presses++) await page.touchscreen.tap(x + 9, y + 9)
  // The look-out for the notice starts before the answer is let go, so that a short notice isn't
  // missed.
  await Promise.all([see('取消成功'), letGo()])
  // The reasons too are asked for only once, and without any field.
  assert.deepEqual(await sent('family/userCancelOrderReason'), [{}])
  assert.deepEqual(await sent('v1/cancelOrder'), [{ order_id: '7832', reason: '价格不合适' }])
})

test('a complaint needs a reason, and its list can be asked for again', async (t) => {
  // The server is opened first, as the list is requested as soon as the screen is there and the
  // failure has to be queued before that.
  const server = await openServer(t)
  await server.next({ path: 'family/complaintShopReasonList', drop: true })
  const order = { order_id: 7846, shop_id: 332 }
  const { page, press, see, choose, sent } = await openPhone(t, 'buyer', 'ReachHomeComplaint', order, server)
  await page.getByText('点此重试').tap()
  // The reasons must be there, or the press below would not test a choice left out.
  await page.getByRole('radio').first().waitFor()
  await press('提交')
  await see('请选择投诉理由')
  await choose('其他')
  await page.getByPlaceholder('输入内容......').fill('地板刮花了')
  await press('提交')
  await see('举报成功')
  await page.getByTestId('ReachHomeComplaint').waitFor({ state: 'detached' })
  // The customer's words are sent in place of 其他, and no picture means an empty field, not a
  // missing one.
  assert.deepEqual(await sent('family/complaintShopReason'), [
    { order_id: '7846', shop_id: '332', complaint_reason: '地板刮花了', pic: '' },
  ])
})

test('a service is judged by stars, text and pictures, a need by stars alone, each once', async (t) => {
  const server = await openServer(t)
  await server.control('moveHomeOrder', { order_id: 7845, to: 'done' })
  const phone = await openPhone(t, 'buyer', 'ReachHomeOrderDetail', { order_id: 7845, userType: 1 }, server)
  const { page, button, press, see, choose, sent } = phone
  await press('去评价')
  await page.getByPlaceholder('输入内容......').fill('窗台也擦了')
  await press('添加图片')
  await pickPictures(page, 2)
  await see('2/9')
  // Without stars the review is refused, but text and pictures stay in the form: they are not
  // entered again below.
  await press('确认')
  await see('请为服务打分')
  await choose('3星')
  await press('确认')
  await press('查看评价')
  const review = page.getByTestId('ReachHomeCheckEvaluate')
  await review.getByText('中评').waitFor()
  await review.getByText('窗台也擦了').waitFor()
  assert.equal(await review.getByRole('button', { name: /^查看图片/ }).count(), 2)
  // The press without stars sent a request as well, so the first one is skipped.
  const [, { evaluate_pic, goods_spec_id, ...rest }] = await sent('family/addEvaluateGoods')
  // Two uploads run at once, so that either may be the first to arrive.
  assert.deepEqual(
    String(evaluate_pic).split(',').sort(),
    [1, 2].map((place) => `${server.url}/ovani/upload/${place}`),
  )
  // Fails for a field that is missing, empty or zero, without tying the test to one id.
  assert.ok(Number(goods_spec_id))
  assert.deepEqual(rest, {
    order_id: '7845',
    service_id: '7001',
    evaluate_content: '窗台也擦了',
    goods_score: '3',
    evaluate_score: '3',
  })

  await openScreen(page, 'ReachHomeOrderDetail', { order_id: 7835, userType: 1 })
  await press('去评价')
  await choose('5星')
  // The form for a need offers no text at all, only stars.
  assert.equal(await page.getByTestId('ReachHomeEvaluateGood').getByRole('textbox').count(), 0)
  await press('确认')
  await see('已完成-已评价')
  assert.equal(await button('去评价').count(), 0)
  assert.deepEqual(await sent('v1/addNeedEvaluate'), [{ order_id: '7835', evaluate_score: '5' }])
})

test('the voucher shows the code that the shop asks for next', async (t) => {
  const { page, server, see } = await openPhone(t, 'buyer', 'ReachHomeVerification', { order_id: 7843 })
  // The code is read from the server, so that the page is compared with what the shop would have
  // to enter.
  const code = async (place: number) => (await (await server.control('code', { order_id: 7843, place })).text()).trim()
  await see(`核销码：${await code(0)}`)
  await see('核销凭证（未使用）')
  // The order moves on without the page being told; pulling it down makes it ask again and show
  // the second code.
  await server.control('moveHomeOrder', { order_id: 7843, to: 'begun' })
  await pull(page, page.getByText('核销凭证'))
  await see(`核销码：${await code(1)}`)
  await server.control('moveHomeOrder', { order_id: 7843, to: 'done' })
  await pull(page, page.getByText('核销凭证'))
  await see('核销凭证（已使用）')
})
