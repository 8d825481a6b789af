import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPhone, paramsOf, pickPictures } from './app'

const SERVICE = 'DetailsOfConsultingServices'
const NEED = 'ProfessionalServicesFillInTheRequirement'

test('advice is bought by its classes, at the price on show, and once', async (t) => {
  const phone = await openPhone(t, 'buyer', SERVICE, { id: '76012', service_type: '3' })
  const { page, server, button, see, press, choose, screens, sent } = phone
  await press('立即购买')
  await choose('电话咨询')
  await see('电话里说半小时')

  // Another first class has a service of its own, which can't be ordered before it is here.
  const showService = await server.hold('service/getPublishServiceInfo')
  await choose('合同文书')
  await page.getByRole('radio', { name: '看合同', exact: true }).waitFor()
  assert.ok(await button('确定').isDisabled())
  await showService()
  await see('看一份租房合同')
  await press('增加数量')

  const sell = await server.hold('service/BuyService')
  const { x, y } = (await button('确定').boundingBox())!
  await press('确定')
  for (let presses = 0; presses < 4; presses++) await page.touchscreen.tap(x + 9, y + 9)
  await sell()
  await see('120')
  await page.goBack()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor()
  assert.equal(await screens(), `HomeIndex,${SERVICE},ProfessionalServicesMyOrder`)
  const [fields, ...others] = await sent('service/BuyService')
  assert.deepEqual([fields.service_id, fields.goods_num, others], ['76010', '2', []])

  await page.goBack()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor({ state: 'detached' })
  await press('立即购买')
  await press('确定')
  await press('立即支付')
  await press('支付')
  await see('支付成功')
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor()

  // Who loads the page anew while they pay is led to the order, and makes no second one.
  await page.goBack()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor({ state: 'detached' })
  await press('立即购买')
  await press('确定')
  await button('立即支付').waitFor()
  await page.reload()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor()

  // An order stays unpaid behind a login that has run out: its user is led there, and doesn't order again.
  await page.goBack()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor({ state: 'detached' })
  await press('立即购买')
  await press('确定')
  await server.next({ path: 'service/toPay', code: 50008 })
  await press('立即支付')
  await page.getByTestId('HomeLogin').waitFor()
  await page.goBack()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor()
})

test('a voice is heard until something covers its page, and a recommended service takes its place', async (t) => {
  const { page, press, button, screens } = await openPhone(t, 'buyer', SERVICE, { id: 76012, service_type: 3 })
  await press('播放语音介绍')
  await button('暂停').waitFor()
  await press('资质证书')
  assert.deepEqual(await paramsOf(page, 'ProfessionalServicesQualificationCertificateDetails'), { service_id: 7601 })
  await page.goBack()
  await button('播放语音介绍').waitFor()
  await page.getByRole('link', { name: '电话里慢慢说' }).tap()
  await page.getByText('邬静').first().waitFor()
  assert.equal(await screens(), `HomeIndex,${SERVICE}`)
})

test('what is needed is told with pictures, the server names what lacks, and the orders take the place of the form', async (t) => {
  const service = { id: '76080', service_type: '1' }
  const phone = await openPhone(t, 'buyer', 'ProfessionalServicesDevelopmentDetails', service)
  const { page, server, see, press, choose, screens, sent } = phone
  await press('购买服务')
  await press('提交')
  await see('请输入有效的手机号！')
  await page.getByLabel('联系方式').fill('13800002057')
  await choose('企业')
  await press('提交')
  await see('请填写企业名称')
  await page.getByLabel('企业名称').fill('老街面馆')
  await page.getByLabel('联系人').fill('老周')
  await page.getByRole('button', { name: '添加图片' }).tap()
  await pickPictures(page, 2)
  await page.getByText('2/9').waitFor()

  await server.next({ path: 'service/addNeed', lose: true })
  await press('提交')
  await see(/订单可能已提交/)
  await press('否')
  assert.equal(await screens(), `HomeIndex,ProfessionalServicesDevelopmentDetails,${NEED}`)

  await server.next({ path: 'service/addNeed', code: 200, data: { order_id: 7682, is_pay: 2 } })
  await press('提交')
  await page.getByTestId(NEED).waitFor({ state: 'detached' })
  assert.equal(await screens(), 'HomeIndex,ProfessionalServicesDevelopmentDetails,ProfessionalServicesMyOrder')
  const fields = (await sent('service/addNeed')).at(-1)!
  assert.deepEqual([String(fields.need_pic).split(',').length, fields.company_name], [2, '老街面馆'])
})
