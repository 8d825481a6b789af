/** @jest-environment node */
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ask } from './ask'
import './invoices'

const rowsOf = <Row>(answer: unknown) => (answer as { list: Row[] }).list
/**
 * Runs while the file loads and takes the employer's first order. The ready invoices skip the
 * latest order of each line, so this one is still free to ask for.
 */
const [{ id: order_id }] = rowsOf<{ id: number }>(
  ask('employer', RecruitmentApi.orderList, { page: '1', limit: '10', type: '1' }),
)
const taker = { taker_name: '蒋思琪', taker_phone: '13800138000', taker_email: 'caiwu@ovani.example' }
const personal = { ...taker, title_type: '1', invoice_type: '1', invoice_content: '1', invoice_title: '蒋思琪' }
/**
 * Keeps the personal `invoice_title`, which is not required here because the server puts the
 * firm's name in its place.
 */
const firms = { ...personal, title_type: '2', firm_name: '澄溪禾味食品有限公司', taxpayer_num: '91330100MA2501X7K9' }

// Each form breaks one rule. The fourth shows that invoice type 2 demands the firm's details even
// under a personal title. None of them stores an invoice, so the next test can use the same order.
test.each([
  [{ ...personal, invoice_title: ' ' }, '发票抬头'],
  [{ ...firms, firm_name: '' }, '单位名称'],
  [{ ...firms, taxpayer_num: '' }, '纳税人识别号'],
  [{ ...personal, invoice_type: '2' }, '单位名称'],
  [{ ...firms, invoice_type: '2' }, '注册地址'],
  [{ ...personal, taker_name: '' }, '收票人姓名'],
  [{ ...personal, taker_phone: '1380013800' }, '手机号'],
  [{ ...personal, taker_email: 'caiwu@' }, '邮箱'],
])('what an invoice lacks is named: %#', (form, reason) => {
  expect(() => ask('employer', RecruitmentApi.addFirmInvoice, { ...form, order_id })).toThrow(reason)
})

test('an order has one invoice, which only its company can read', () => {
  ask('employer', RecruitmentApi.addFirmInvoice, { ...personal, order_id })
  // Even a complete and different form is refused while the first invoice still waits.
  expect(() => ask('employer', RecruitmentApi.addFirmInvoice, { ...firms, order_id })).toThrow('已申请过发票')
  const page = { page: '1', limit: '10' }
  const [{ invoice_id }] = rowsOf<{ invoice_id: number }>(ask('employer', RecruitmentApi.invoiceManageList, page))
  expect(ask('employer', RecruitmentApi.invoiceDetailInfo, { invoice_id })).toMatchObject(taker)
  // Another company gets the same answer as for an id that does not exist.
  expect(() => ask('agency', HouseAgencyApi.invoiceDetailInfoHouse, { invoice_id })).toThrow('不存在')
})
