/*
 * One test is generated for every entry of `FORMS`: it fills in a form, submits it, reloads the
 * page at the payment and expects the screen that lists or shows what was made. The server's
 * answer is prepared from `made`, so no real record is needed, and the entries differ in data
 * rather than in steps. A new form that ends in a payment needs just another entry.
 */
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { Role } from '../server/region/users'
import { becomes, openPhone, openScreen } from './app'

interface Form {
  user: Role
  route: string
  params?: object
  /** Without it a new one has only its agreement ticked: the server is told to say that it has made it. */
  fill?(page: Page): Promise<void>
  /**
   * Pressed in this order after filling in; the last one has to lead to the payment.
   */
  presses: string[]
  made: [path: string, answer: object]
  leadsTo: string
}

const phone = '13800002057'
/**
 * The default for entries without a `fill`; one with its own `fill` has to call it where the form
 * asks for the agreement.
 */
const agree = (page: Page) => page.getByRole('checkbox', { name: '我已阅读并同意' }).tap()

const FORMS: Form[] = [
  {
    user: 'buyer',
    route: 'ProfessionalServicesFillInTheRequirement',
    params: { id: 76080, service_type: 1, price: 2800 },
    fill: (page) => page.getByLabel('联系方式').fill(phone),
    presses: ['提交'],
    made: ['service/addNeed', { order_id: 7682, is_pay: 1 }],
    leadsTo: 'ProfessionalServicesMyOrder',
  },
  {
    user: 'buyer',
    route: 'SmPublish',
    params: { type: 1 },
    async fill(page) {
      await page.getByRole('radio', { name: '求购' }).tap()
      await page.getByRole('checkbox', { name: '面议' }).tap()
      await page.getByLabel('联系电话：').fill(phone)
      await agree(page)
    },
    presses: ['确定', '是'],
    made: ['hand/addPublishHandGoods', { goods_id: 5013, is_pay: 1, pay_money: 3 }],
    leadsTo: 'SmPostingDetails',
  },
  {
    user: 'buyer',
    route: 'CarpoolUpload',
    params: { type: 2 },
    presses: ['发布', '是'],
    made: ['car/addUserPublish', { publish_id: 7, is_free_count: 2 }],
    leadsTo: 'MyUpload',
  },
  {
    user: 'agency',
    route: 'HousePublishInfo',
    params: { type: 2, id: '' },
    presses: ['发布'],
    made: ['house/addLeaseHouse', { house_id: 7, status: 1, price: 5 }],
    leadsTo: 'MyHousing',
  },
  {
    user: 'employer',
    route: 'AdvertiseRecruitment',
    params: { type: 1 },
    presses: ['发布', '确认'],
    made: ['employment/v1/addPublishFirmJob', { job_id: 7, is_pay: 1, money_info: 5 }],
    leadsTo: 'AdvertiseJobManagement',
  },
  {
    user: 'employer',
    route: 'AdvertiseAddPromotion',
    presses: ['去支付'],
    made: ['/api/job/v1/addPromotionActivity', { order_id: 7, pay_money: 50 }],
    leadsTo: 'AdvertiseJobPromotion',
  },
]

for (const { user, route, params, fill = agree, presses, made, leadsTo } of FORMS)
  test(`${route}: who loads the page anew while they pay finds what they have made, and no empty form`, async (t) => {
    // Starting at the home puts it at the bottom of the stack, which the expected `HomeIndex,…` at
    // the end relies on.
    const { page, server, press, button, screens } = await openPhone(t, user, 'HomeIndex')
    await openScreen(page, route, params)
    await fill(page)
    // Has to be set before the presses, as one of them sends the request.
    await server.next({ path: made[0], code: 200, data: made[1] })
    for (const name of presses) await press(name)
    // The payment shows that the answer has arrived. A reload before that would test a form that
    // hasn't been sent.
    await button('立即支付').waitFor()
    await page.reload()
    // The screens are rebuilt after the reload, so the stack is awaited and not read once.
    await becomes(screens, `HomeIndex,${leadsTo}`)
  })
