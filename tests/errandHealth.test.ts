/*
 * Opens the health form from the log and directly, and checks what reaches the server. In the log,
 * row 0 can be saved and row 1 can only be read.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPhone } from './app'

test("a courier corrects today's health report, and only reads yesterday's", async (t) => {
  const { page, server, press } = await openPhone(t, 'courier', 'DeliveryHealthyLog')
  const form = page.getByTestId('AddDeliveryHealthyLog')
  const open = (row: number) => page.getByText('点击查看疫苗接种情况').nth(row).tap()

  await open(1)
  await page.getByText('查看健康情况').waitFor()
  // The press is made on purpose: the form may offer the button, but nothing may be sent for a
  // past day.
  await press('保存')
  await page.goBack()
  await form.waitFor({ state: 'detached' })
  assert.equal((await server.heard('addTodayHealth')).length, 0)

  await open(0)
  await form.getByRole('textbox').fill('36.95')
  await form.getByRole('radio', { name: '否' }).first().tap()
  await server.next({ path: 'deliver/addTodayHealth', code: 2000, msg: '系统维护中' })
  await press('保存')
  await page.getByText('系统维护中').waitFor()
  await press('保存')
  await form.waitFor({ state: 'detached' })
  await page.getByText('体温：36.95').waitFor()
  // The refused save is the first request, so the corrected report is the second.
  const [, { fields }] = await server.heard('addTodayHealth', 2)
  assert.deepEqual(Object.keys(fields), ['temperature', 'is_nuclein', 'is_vaccine', 'health_code'])
})

test('a new report goes out as it is, and the server says what is missing', async (t) => {
  const { page, server } = await openPhone(t, 'courier', 'AddDeliveryHealthyLog')
  await page.getByRole('button', { name: '保存' }).tap()
  await page.getByText('请填写正确的体温').waitFor()
  const [{ fields }] = await server.heard('addTodayHealth', 1)
  // Strict deepEqual compares prototypes as well, so the fields are spread into a plain object
  // first.
  assert.deepEqual({ ...fields }, { temperature: '', is_nuclein: '', is_vaccine: '', health_code: '' })
})
