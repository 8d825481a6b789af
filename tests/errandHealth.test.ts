import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, openScreen } from './app'

test("a courier corrects today's health report, and only reads yesterday's", async (t) => {
  const { page, server } = await openApp(t, { user: 'courier', timezoneId: 'Asia/Shanghai' })
  await page.clock.install()
  await page.goto(server.url)
  await openScreen(page, 'DeliveryHealthyLog')
  const form = page.getByTestId('AddDeliveryHealthyLog')
  const open = (row: number) => page.getByText('点击查看疫苗接种情况').nth(row).tap()
  const save = async () => {
    await page.clock.fastForward(2000)
    await form.getByRole('button', { name: '保存' }).tap()
  }

  await open(1)
  await page.getByText('查看健康情况').waitFor()
  await save()
  await page.goBack()
  await form.waitFor({ state: 'detached' })
  assert.equal((await server.heard('addTodayHealth')).length, 0)

  await open(0)
  await form.getByRole('textbox').fill('36.95')
  await form.getByRole('radio', { name: '否' }).first().tap()
  await server.next({ path: 'deliver/addTodayHealth', code: 2000, msg: '系统维护中' })
  await save()
  await page.getByText('系统维护中').waitFor()
  await save()
  await form.waitFor({ state: 'detached' })
  await page.getByText('体温：36.95').waitFor()
  const [, { fields }] = await server.heard('addTodayHealth')
  assert.deepEqual(Object.keys(fields), ['temperature', 'is_nuclein', 'is_vaccine', 'health_code'])
})

test('a new report goes out as it is, and the server says what is missing', async (t) => {
  const { page, server } = await openApp(t, { user: 'courier' })
  await page.goto(server.url)
  await openScreen(page, 'AddDeliveryHealthyLog')
  await page.getByRole('button', { name: '保存' }).tap()
  await page.getByText('请填写正确的体温').waitFor()
  const [{ fields }] = await server.heard('addTodayHealth')
  assert.deepEqual({ ...fields }, { temperature: '', is_nuclein: '', is_vaccine: '', health_code: '' })
})
