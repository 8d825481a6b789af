import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import type { Fate } from '../server/controls'
import type { Role } from '../server/region/users'
import { opened, openWidget } from './app'

/** Presses a record of the gallery: what has opened, and whether `done` was called. */
async function jump(page: Page, name: string) {
  await page.getByText(name, { exact: true }).dispatchEvent('click')
  const outcome = await page.getByRole('button', { name }).getByTestId('outcome').innerText()
  return [(await page.getByTestId('opened').count()) ? await opened(page) : '', outcome]
}

type Case = [record: string, opens: string, also?: { fate?: Fate; toast?: string; stops?: true }]

const IDENTITY = 'employment/v1/getJobUserIdentity'
const shop = (data: object) => ({ fate: { path: 'shop/getShopExamineStatusInfo', code: 200, data } })
const CHAT = 'ChatPages {"id":6002,"fromType":13,"customData":{},"notDisconnect":false,"infoShow":false}'

// prettier-ignore
const cases: [user: Role | undefined, ...Case[]][] = [
  [undefined,
    ['职位详情', 'AdvertiseJobDetail {"job_id":2001}'],
    ['买家的订单', 'LocalECommerceOrderDetail {"order_id":7}'],
    ['卖家的订单', 'LocalECommerceShopOrderDetail {"order_id":7}'],
    ['没有目标', '', { stops: true }],
    ['已停用的目标', ''],
    ['新版才有的目标', '', { toast: '请前往新版APP体验' }],
    ['中介入驻', 'HomeLogin', { stops: true }],
    ['进行中的招聘会', 'HomeLogin', { stops: true }],
  ],
  ['buyer',
    ['中介入驻', 'HouseIntermediaryApply'],
    ['发布兼职', 'AdvertiseEntryOptions', { toast: '请先申请入驻企业', stops: true }],
    ['发布兼职', 'AdvertiseRecruitment {"type":2}', { fate: { path: IDENTITY, code: 500 } }],
    ['企业入驻', 'AdvertiseEntryOptions'],
    ['进行中的招聘会', 'AdvertiseJobFair'],
    ['到家入驻', 'StoreEntrySelect {"entryShopType":2}'],
    ['已入驻到家', 'ReachHomeMyServiceShop', { toast: '您已经入驻' }],
    ['商铺入驻', 'StoreEntrySelect'],
    ['商铺入驻', 'Auditing {"type":2}', shop({ is_entry: '1', examine_status: '3' })],
    ['商铺入驻', 'Auditing {"type":2}', shop({ is_pay_entry_fee: 1, shop_is_pay_entry_fee: 2 })],
    ['给求职者的消息', '', { stops: true }],
  ],
  ['shopOwner', ['商铺入驻', 'LocalECommerceMyShop', { toast: '您已经入驻' }]],
  ['jobSeeker',
    ['进行中的招聘会', 'AdvertiseJobFairDetail {"jobFair_id":4501,"jobFair_status":2,"resume_id":4001}'],
    ['预定中的招聘会', 'AdvertisePosterDetail {"jobFair_id":4502,"jobFair_status":1,"resume_id":4001,"type":2,"jobFair_title":"青澜制造业技工专场"}'],
    ['已结束的招聘会', 'AdvertiseJobFair'],
    ['给求职者的消息', CHAT, { fate: { path: IDENTITY, drop: true } }],
    ['给求职者的消息', `REPLACE ${CHAT}`],
  ],
  ['employer',
    ['发布兼职', 'AdvertiseRecruitment {"type":2}'],
    ['企业入驻', 'AdvertiseMine', { toast: '您已入驻企业' }],
    ['进行中的招聘会', 'AdvertisePosterDetail {"jobFair_id":4501,"jobFair_status":2,"type":1,"jobFair_title":"云杉街道家门口招聘会"}'],
    ['预定中的招聘会', 'AdvertiseJobFairDetail {"jobFair_id":4502,"jobFair_status":1}'],
    ['预定中的招聘会', '', { fate: { path: 'employment/v1/checkIsJoinFair', code: 500, msg: '系统维护中' }, toast: '系统维护中' }],
    ['企业入驻', '', { fate: { path: IDENTITY, drop: true }, toast: '网络不给力请稍后再试', stops: true }],
  ],
]

for (const [user, ...jumps] of cases)
  test(`the server's links open their screens: ${user ?? 'guest'}`, async (t) => {
    const { page, server } = await openWidget(t, 'JumpRecords', { user })
    for (const [name, opens, { fate, toast, stops } = {}] of jumps) {
      if (fate) await server.next(fate)
      const told = toast && page.getByText(toast).waitFor() // shows but two seconds
      assert.deepEqual([name, ...(await jump(page, name))], [name, opens, stops ? 'stopped' : 'done'])
      await told
    }
  })

test("an advert's click counts, also where its module is closed, and the count holds nothing up", async (t) => {
  const { page, server } = await openWidget(t, 'JumpRecords')
  const told = page.getByText('当前平台未开通此功能').waitFor()
  assert.deepEqual(await jump(page, '未开通的广告'), ['', 'stopped'])
  await told
  assert.deepEqual((await server.heard('addAdClickNum', 1))[0].fields, { id: '2602' })

  await server.next({ path: 'System/addFixAdClickNum', delay: 60_000 })
  assert.deepEqual(await jump(page, '网页广告'), ['Webview {"type":1,"url":"https://ovani.example/"}', 'done'])
  assert.deepEqual((await server.heard('addFixAdClickNum', 1))[0].fields, { id: '2601' })
})
