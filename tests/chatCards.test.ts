/*
 * Opens chat cards on their own in a test page, without a chat around them, and checks where a tap
 * leads. The tables pair a text on the card with the screen and parameters it should open, and one
 * test per table walks through them. The last two tests cover cards whose result depends on who
 * sent them or where they are tapped.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { opened, openWidget } from './app'

/**
 * Compared as plain text, so the order of the parameters counts, and so does "1" against 1.
 */
const ITEMS = [
  ['七座车，跑栖云市跑了六年', 'SmGoodsDetail {"id":"5014"}'],
  ['看一份租房合同', 'DetailsOfConsultingServices {"id":"76010","service_type":"3"}'],
  ['米粉车间普工', 'AdvertiseJobDetail {"job_id":"2001","type":"2"}'],
  ['洗衣机维修', 'ReachHomeServiceDetail {"service_id":"7007","service_type":"0"}'],
  ['红烧牛肉面', 'localECommerceGoodDetail {"goods_id":"2001","activity_type":"0","source_page_title":"消息卡片"}'],
  ['栖云市汽车南站', 'CarpoolDetail {"id":"7201","type":"1"}'],
  ['青禾雅苑三房整租', 'HouseInfo {"id":"3047","type":"2"}'],
  ['禾悦湾', 'HouseNewBuiltInfo {"id":"3108"}'],
  ['一楼，门口能停电动车', 'HouseHirePurchase'],
  ['榆钱新城', 'TakeDeliveryRouteInfo {"id":"7501"}'],
]
const RECRUITMENT = [
  ['廖欣悦的简历', 'AdvertiseTalentDetail {"resume_id":"4001","type":1}'],
  ['企业资料', 'AdvertiseCompanyDetail {"company_id":"501"}'],
  ['邀请面试', 'AdvertiseInterview'],
]

for (const [widget, openings] of Object.entries({ ChatCards: ITEMS, RecruitmentCards: RECRUITMENT }))
  test(`each of the ${widget} opens what it shows`, async (t) => {
    const { page } = await openWidget(t, widget, { user: 'buyer' })
    for (const [text, route] of openings) {
      await page.getByText(text).first().tap()
      assert.equal(await opened(page), route)
    }
  })

test("a request for a résumé is answered on the other one's phone only", async (t) => {
  const { page } = await openWidget(t, 'RecruitmentCards', { user: 'buyer' })
  // `flow` tells the two sides apart: 'out' is the reader's own request, 'in' the other one's.
  const answer = (flow: string) => page.getByTestId(`message-${flow}`).getByRole('button', { name: '同意' }).first()
  assert.equal(await answer('out').isDisabled(), true)
  await answer('in').tap()
  await page.getByText('已同意').waitFor()
})

test('a card that waits is sent by a tap, and only its right edge leads to the goods', async (t) => {
  const { page } = await openWidget(t, 'ChatCardPreview', { user: 'buyer' })
  const goods = page.getByRole('link').filter({ hasText: '红烧牛肉面' }).first()
  const { width, height } = (await goods.boundingBox())!
  // The position is relative to the card. `force` skips Playwright's checks, so the tap lands
  // there even if something lies on top.
  const tapAt = (x: number) => goods.tap({ position: { x, y: height / 2 }, force: true })
  await tapAt(width / 2)
  await page.getByText('发送', { exact: true }).waitFor()
  assert.equal(await page.getByTestId('opened').count(), 0)
  // Five pixels from the right edge, inside the strip that opens the goods; the middle sent the
  // card and opened nothing.
  await tapAt(width - 5)
  assert.match(await opened(page), /^localECommerceGoodDetail .*"在线聊聊"/)
})
