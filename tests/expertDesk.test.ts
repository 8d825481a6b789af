import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { buttonsOf, openApp, paramsOf, pickPictures } from './app'

async function openRoute(t: TestContext, user: Role, route: string) {
  const { page, server } = await openApp(t, { user })
  await page.clock.install()
  const open = () => page.goto(`${server.url}/#/${route}`)
  return { page, server, open, ...buttonsOf(page) }
}

const IDENTITY = 'service/getServiceUserInfo'

test('nobody sees another’s desk: an applicant waits for the answer, then for the review', async (t) => {
  const { page, server, open, press } = await openRoute(t, 'homeProvider', 'ProfessionalServicesMine')
  await server.next({ path: IDENTITY, drop: true })
  await open()
  await page.getByText('点此重试').waitFor()
  assert.equal(await page.getByText('我的订单').count(), 0)
  await page.getByText('点此重试').tap()
  await press('入驻专业服务商')
  await page.getByTestId('EntryDetails').waitFor()

  await server.control('reviewExpert', { user: 'homeProvider', answer: 'approved' })
  await page.goBack()
  await page.getByText('已入驻房屋').waitFor()
  assert.equal(await page.getByText('入驻专业服务商').count(), 0)
})

test('whoever was refused applies anew', async (t) => {
  const { page, open, press } = await openRoute(t, 'carOwner', 'ProfessionalServicesMine')
  await open()
  await press('入驻专业服务商')
  await page.getByTestId('ProfessionalServicesChooseTheTypeOfStay').waitFor()
})

test('an expert rests by one press, however slow the server and quick the finger, and sees their orders as a customer', async (t) => {
  const { page, server, open } = await openRoute(t, 'expert', 'ProfessionalServicesMine')
  await open()
  const isAtWork = page.getByRole('switch', { name: '工作状态' })
  const letGo = await server.hold('service/editWorkStatus')
  await isAtWork.evaluate((button: HTMLElement) => {
    for (let press = 0; press < 2; press++) button.click() // the waiting mark would cover it from the second one
  })
  await letGo()
  await page.getByRole('switch', { checked: false }).waitFor()
  const sent = await server.heard('service/editWorkStatus')
  assert.deepEqual(
    sent.map(({ fields }) => fields.work_status),
    ['2'],
  )

  await page.getByRole('link', { name: '已完成' }).tap()
  await page.getByTestId('ProfessionalServicesMyOrder').waitFor()
  assert.deepEqual(await paramsOf(page, 'ProfessionalServicesMyOrder'), { order_status: 5 })
})

test('a service is put up with the settlement of its last price, and waits for its review', async (t) => {
  const { page, server, open, button, press } = await openRoute(t, 'expert', 'ProfessionalServicesMyService')
  await open()
  await press('添加')
  const form = page.getByTestId('ProfessionalServicesNewServices')
  const field = (name: string) => form.getByLabel(name, { exact: true })
  /** Takes what the wheel stands on, or turns it first. */
  const pick = async (row: string, name: string) => {
    await page.clock.runFor(2100)
    await form.getByText(row, { exact: true }).tap()
    const option = (checked?: boolean) => page.getByRole('radio', { name, exact: true, checked })
    await option().waitFor()
    await page.clock.runFor(2100) // the sheet takes no press before it has come to rest
    if (!(await option(true).count())) await option().tap()
    await option(true).waitFor()
    await press('确定')
    await form.getByText(name, { exact: true }).waitFor()
  }
  await field('服务标题').fill('陪您去调解')
  await field('线下价格').fill('30')
  await pick('价格单位', '次')
  await pick('服务类型', '合同文书')
  await pick('服务业务', '写协议')
  await pick('服务类型', '法律咨询')
  await form.getByText('写协议').waitFor({ state: 'detached' })
  await field('服务介绍').fill('坐在您旁边，一句一句说清楚。')
  await press('添加图片')
  await pickPictures(page)
  await button('查看图片1').waitFor()

  await field('服务价格').fill('100')
  await field('线下价格').focus()
  await page.waitForFunction(() => [...document.querySelectorAll('input')].some(({ value }) => value === '90'))
  await field('服务价格').focus()
  assert.equal(await field('服务价格').inputValue(), '')
  await field('线下价格').focus()
  assert.equal(await field('服务价格').inputValue(), '100')

  await field('服务价格').fill('22.22')
  await press('确定')
  await page.getByText('请选择服务业务').waitFor()
  await pick('服务业务', '当面咨询')
  await press('确定')
  await form.waitFor({ state: 'detached' })
  const { fields } = (await server.heard('service/addPublishService')).at(-1)!
  assert.deepEqual([fields.goods_price, fields.sys_goods_price, fields.money], ['22.22', '19.99', ''])
  await page.getByText('陪您去调解').waitFor()
  await press('上架') // it isn't approved yet
  await page.getByText('正在审核中').waitFor()
})

test('a service is taken off, put up again and deleted', async (t) => {
  const { page, server, open, press, button } = await openRoute(t, 'expert', 'ProfessionalServicesMyService')
  await open()
  await page.getByText('看一份租房合同').waitFor()
  await press('下架')
  await press('上架')
  await button('上架').waitFor({ state: 'detached' })
  await press('删除')
  await press('是')
  await page.getByText('看一份租房合同').waitFor({ state: 'detached' })
  const sent = await server.heard('service/delPublishService')
  assert.deepEqual(
    sent.map(({ fields }) => [fields.id, fields.status]),
    ['2', '1', '-1'].map((status) => ['76010', status]),
  )
})

test('the rules of withdrawing are closed by their button alone, and asked for again if they failed', async (t) => {
  const { page, server, open, press } = await openRoute(t, 'expert', 'ProfessionalServicesMyAccount')
  await open()
  await server.next({ path: 'common/getAgreement', code: 2000, msg: '系统维护中' })
  await page.getByText('提现规则').tap()
  await page.getByText('点此重试').tap()
  const rules = page.getByRole('dialog', { name: '专业服务提现规则' })
  await rules.waitFor()
  await page.goBack()
  await press('我知道了')
  await rules.waitFor({ state: 'detached' })
  await page.getByTestId('ProfessionalServicesMyAccount').waitFor()
})
