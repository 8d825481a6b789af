/** @jest-environment node */
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { controls } from '../controls'
import { listedServices } from '../records/proServices'
import { ask } from './ask'
import './expertServices'

/**
 * Asks as the expert, whose class decides which of the choices below are valid.
 */
const listOf = (operation: { path: string }, fields?: object) =>
  (ask('expert', operation, fields) as { list: Record<string, string>[] }).list
/**
 * Matches any column, since the lists name theirs differently ('set_name', 'classify_name'). The
 * id becomes text, as it would be in a form. A missing name throws while the file loads, before
 * any test runs.
 */
const idOf = (rows: Record<string, string>[], name: string) =>
  String(rows.find((row) => Object.values(row).includes(name))!.id)

const types = listOf(ProServiceApi.selectServiceOneLevel, { classify_id: '1' })
const service_type_id = idOf(types, '法律咨询')
/**
 * A form that passes every check, so each case below fails for the one field it changes. The
 * settled price of 22.22 is cut down to 19.99, and the company_id is in fact the id of a unit,
 * '次'.
 */
const service = {
  title: '陪您去调解',
  goods_price: '22.22',
  sys_goods_price: '19.99',
  market_price: '30',
  money: '',
  company_id: idOf(listOf(ProServiceApi.selectCompanyList), '次'),
  service_type_id,
  service_business_id: idOf(
    listOf(ProServiceApi.selectServiceTwoLevel, { one_classify_id: service_type_id }),
    '当面咨询',
  ),
  desc: '坐在您旁边，一句一句说清楚。',
  pic: 'https://pictures.test/1.png',
}
/**
 * Takes the first row, so the tests count on the newest service heading the list.
 */
const offer = () => listOf(ProfessionalServicesApi.getUserPublishServiceList, { page: '1', limit: '10' })[0]
/**
 * Asks the records for what customers can find, and not the expert's own list, which also holds
 * hidden services.
 */
const isListed = () => listedServices('consulting').some(({ name }) => name === service.title)
/**
 * Sends no id, so the answer goes to every service that waits.
 */
const review = (answer: string) =>
  controls.request('/reviewExpertService', { method: 'POST', body: JSON.stringify({ answer }) })

// Some cases are near misses: '01' has a leading zero, 19.98 is one cent off, and the id of a
// first level is given where one of the second is due.
test.each([
  ['请填写服务标题', { title: ' ' }],
  ['请填写正确的服务价格', { goods_price: '01' }],
  ['结算价格与服务价格不符', { sys_goods_price: '19.98' }],
  ['请填写正确的线下价格', { market_price: '' }],
  ['请选择价格单位', { company_id: '' }],
  ['请选择服务类型', { service_type_id: '0' }],
  ['请选择服务业务', { service_business_id: service_type_id }],
  ['请填写服务介绍', { desc: '' }],
  ['请上传服务详情图片', { pic: '' }],
])('%s: nothing is put up with %j', (reason, change) => {
  // The change is spread last and so wins over the valid value. Afterwards the list is looked at,
  // to show that a refused form has left nothing behind.
  expect(() => ask('expert', ProfessionalServicesApi.addPublishService, { ...service, ...change })).toThrow(reason)
  expect(offer().service_name).not.toBe(service.title)
})

test('customers find a service after each review, unless it was taken off, and for good once the platform has done so', async () => {
  // The id is read anew through the expert's list at each call, so the administrator acts on the
  // very service that the expert sees.
  const move = (role: 'expert' | 'administrator', status: string) =>
    ask(role, ProfessionalServicesApi.delPublishService, { id: offer().id, status })
  ask('expert', ProfessionalServicesApi.addPublishService, service)
  expect(() => move('expert', '1')).toThrow('正在审核中')
  await review('approved')
  expect(isListed()).toBe(true)

  // An edit sends even an approved service back to review, and it is off the list from that
  // moment.
  ask('expert', ProfessionalServicesApi.editPublishService, { ...service, id: String(offer().id) })
  expect(isListed()).toBe(false)
  await review('refused')
  expect(() => move('expert', '1')).toThrow('未通过审核')
  // After a refusal the expert can't simply put the service on the shelf: another edit and another
  // review are the way back.
  ask('expert', ProfessionalServicesApi.editPublishService, { ...service, id: String(offer().id) })
  await review('approved')

  // What experts take off themselves they can put back without a review. What the platform took
  // off they can't.
  move('expert', '2')
  expect(isListed()).toBe(false)
  move('expert', '1')
  move('administrator', '2')
  expect(() => move('expert', '1')).toThrow('已被平台下架')
  expect(isListed()).toBe(false)
})
