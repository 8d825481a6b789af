import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen } from './app'

const FORM = {
  单位名称: '澄溪禾味食品有限公司',
  纳税人识别号: ' 91330100MA2501X7K9',
  姓名: '蒋思琪',
  手机号: '13800138000',
  邮箱: 'caiwu@ovani.example',
}

/** Asks for the invoice of the newest order, whose button is pressed twice. */
async function ask(page: Page) {
  await page.getByRole('button', { name: '开具发票' }).first().tap()
  await page.getByRole('radio', { name: '单位' }).tap()
  for (const [name, text] of Object.entries(FORM)) await page.getByRole('textbox', { name }).fill(text)
  await page.clock.fastForward(2000)
  await page.getByRole('button', { name: '提交审核' }).dblclick()
}

test('an invoice is refused, asked for again, approved and sent, and the list knows', async (t) => {
  const { page, server } = await openApp(t, { user: 'employer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/CompanyOrder?type=5`)
  await ask(page)
  await page.getByText('提交成功，请耐心等待审核！').waitFor()
  await page.getByTestId('ApplyInvoice').waitFor({ state: 'detached' })
  const [{ fields }, ...others] = await server.heard('addFirmInvoice', 1)
  assert.deepEqual(others, [])
  assert.deepEqual([fields.taxpayer_num, fields.invoice_title], [FORM.纳税人识别号, ''])

  const list = page.getByTestId('InvoiceManagement')
  const newest = list.getByRole('link').first()
  const detail = page.getByTestId('InvoiceInfo')
  const send = detail.getByRole('button', { name: '发送邮箱' })
  await openScreen(page, 'InvoiceManagement', { type: 5 })
  await newest.getByText('审核中').waitFor()
  await newest.tap()
  await page.clock.fastForward(2000)
  await send.tap()
  await page.getByText('发票审核通过后才能发送').waitFor()
  await server.control('reviewInvoice', { answer: 'refused' })
  await page.goBack()
  await newest.getByText('审核未通过').waitFor()

  await openScreen(page, 'CompanyOrder', { type: 5 })
  await ask(page)
  await page.getByTestId('ApplyInvoice').waitFor({ state: 'detached' })
  await server.control('reviewInvoice', { answer: 'approved' })
  await openScreen(page, 'InvoiceManagement', { type: 5 })
  await newest.getByText('审核通过', { exact: true }).tap()
  await send.waitFor()
  await page.reload()
  await detail.getByText(FORM.邮箱).waitFor()
  await send.tap()
  await page.getByText('发票已发送至邮箱').waitFor()
})
