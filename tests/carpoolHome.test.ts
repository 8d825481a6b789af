/*
 * Checks the carpool home from two sides: how its headings narrow the list, and who may post what.
 * For the list, each choice is compared with the fields of the request that it causes and with the
 * heading marked afterwards. For posting, the button leads through sign-in and face check to a
 * question whose choices depend on what the server knows of the user's identity and vehicle.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, paramsOf, signIn } from './app'

test('one condition narrows the list, as its heading says, and another kind drops the vehicle alone', async (t) => {
  // The place is set here, but the permission to read it is granted further down, so the page
  // first has to do without.
  const { page, server } = await openApp(t, { geolocation: { latitude: 30.2, longitude: 119.9 } })
  await page.goto(`${server.url}/#/CarpoolIndex?type=3`)
  const tab = (name: string | RegExp) => page.getByRole('tab', { name, exact: true })

  // The number of list requests expected so far. Each call of asks adds one, and a press that
  // should change nothing simply has no call after it.
  let lists = 0
  /** Checks the next request for the list: its kind, its filters that aren't empty, and the heading that is marked. */
  async function asks(kind: string, narrowed: RegExp, heading?: string) {
    const { fields } = (await server.heard('car/index', ++lists)).at(-1)!
    // The replacer drops empty values: a start_time of '' beside a classify_id of '12' leaves
    // {"classify_id":"12"}. The keys keep the order written here, which the patterns rely on, lng
    // before lat.
    const { start_time, classify_id, lng, lat } = fields
    assert.equal(fields.type, kind)
    assert.match(
      JSON.stringify({ start_time, classify_id, lng, lat }, (_, value) => value || undefined),
      narrowed,
    )
    if (heading) await page.getByRole('tab', { name: heading, exact: true, selected: true }).waitFor()
    assert.equal(await page.getByRole('tab', { selected: true }).count(), heading ? 3 : 2) // with the kind, and the foot's
  }
  await asks('3', /^{}$/)

  await tab('车型').tap()
  await page.getByRole('radio', { name: '六米八厢式货车' }).tap()
  await asks('3', /^{"classify_id":"\d+"}$/, '六米八厢式货车')
  await tab('六米八厢式货车').tap()
  await page.getByRole('radio', { name: '六米八厢式货车', checked: true }).tap() // asks for nothing
  await tab('出发时间').tap()
  await page.getByText('取消').tap() // nor does this, and the lorry stays
  // Another kind of trip has other vehicles, so the lorry goes and the request is without filters
  // again.
  await tab('车找人').tap()
  await asks('1', /^{}$/)

  await tab('车型').tap()
  await page.getByRole('button', { name: '安驰' }).tap()
  await page.getByRole('button', { name: '安驰合家 商务车' }).tap()
  await asks('1', /^{"classify_id":"\d+"}$/, '安驰合家 商务车')
  await page.getByRole('link', { name: '安驰合家 商务车' }).first().waitFor()

  await tab('出发时间').tap()
  await page.getByText('确定').tap()
  // Read ahead of asks because the expected heading depends on the date sent. Hence lists + 1:
  // asks itself does the counting afterwards. The heading shows the date without its year, which
  // slice(5) cuts off.
  const { fields } = (await server.heard('car/index', lists + 1)).at(-1)!
  await asks('1', /^{"start_time":"\d{4}-\d\d-\d\d"}$/, String(fields.start_time).slice(5))
  await tab('人找车').tap()
  // The date is kept through a change of kind, unlike the vehicle above.
  await asks('2', /^{"start_time":/, String(fields.start_time).slice(5))
  assert.equal(await tab('车型').count(), 0)

  // Nothing is sorted by a place that nobody knows.
  await tab('离我最近').tap()
  // Declining leaves the place unknown. The page says so, and the list isn't asked for, as the
  // unchanged count confirms with the next call of asks.
  await page.getByRole('button', { name: '否' }).tap()
  await page.getByText('未获取到定位信息').waitFor()
  await page.context().grantPermissions(['geolocation'])
  await tab('离我最近').tap()
  // The place takes the date's part: the pattern allows no start_time beside it.
  await asks('2', /^{"lng":"119\.\d+","lat":"30\.\d+"}$/, '离我最近')
  await tab('全部').tap()
  await asks('2', /^{}$/, '全部')
})

test('who lacks the face check can post once it is passed, and their page knows', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/CarpoolIndex`)
  const plus = page.getByRole('tab', { name: '发布', exact: true })
  await plus.tap()
  await signIn(page, server, '13800001259')
  await page.getByRole('tab', { name: '我的' }).tap()
  await page.getByLabel('未实名').waitFor()

  // The clock is replaced only here, after the sign-in has run in real time. It can then be moved
  // on by 2100 ms instead of waiting that long before the next press.
  await page.clock.install()
  await plus.tap()
  await page.getByRole('button', { name: '是' }).tap()
  await page.getByTestId('FaceDetect').waitFor()
  await page.clock.fastForward(2100)
  await page.getByRole('button', { name: '采集本人人脸' }).tap()
  await page.getByRole('button', { name: '通过' }).tap()
  const question = page.getByRole('dialog', { name: '请选择你要发布的类别' })
  // The question comes by itself after the check, with the first choice already marked. 车找人 is
  // missing for this user, who has no approved vehicle.
  await question.getByRole('radio', { name: '货找车', checked: true }).waitFor()
  assert.deepEqual(await question.getByRole('radio').allInnerTexts(), ['货找车', '人找车'])
  await page.getByLabel('已实名').waitFor()
  await question.getByRole('radio', { name: '人找车' }).tap()
  await question.getByRole('button', { name: '确定' }).tap()
  // 人找车 is kind 2, the same number as in the requests for the list.
  assert.deepEqual(await paramsOf(page, 'CarpoolUpload'), { type: 2 })
})

test('a call to post waits until the server knows the user, and offers an owner what is approved', async (t) => {
  const { page, server } = await openApp(t, { user: 'carOwner' })
  await page.goto(server.url)
  // Holds back the answer about the user, so that the address asks for the question before the
  // page can know which choices to offer. All three must be there when it appears.
  await server.next({ path: 'common/getUserExamineStatusInfo', delay: 1000 })
  await page.goto(`${server.url}/#/CarpoolIndex?isPublish=1`)
  const question = page.getByRole('dialog')
  assert.match(await question.innerText(), /车找人\s+货找车\s+人找车/)
  await page.keyboard.press('Escape')
  await question.waitFor({ state: 'detached' })

  await server.control('reviewVehicle', { user: 'carOwner', answer: 'waiting' })
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  await tab('发布').tap()
  // With the vehicle under review again 车找人 is gone: the heading is followed directly by 货找车.
  assert.match(await question.innerText(), /类别\s+货找车\s+人找车/)
  await page.keyboard.press('Escape')

  // Who has gone elsewhere at once, before the waiting mark takes all presses, isn't asked, nor later on.
  const mine = await tab('我的').elementHandle()
  // Both clicks happen within one call in the page. Two taps from here would leave time between
  // them for the mark to cover the second.
  await tab('发布').evaluate((post, mine) => [post, mine].forEach((tab) => (tab as HTMLElement).click()), mine)
  await page.getByLabel('已实名').waitFor()
  await tab('首页').tap()
  await page.getByTestId('CarpoolMine').waitFor({ state: 'detached' })
  // Looked at after returning to the home, where a question that was merely put off would come up.
  assert.equal(await question.count(), 0)
})
