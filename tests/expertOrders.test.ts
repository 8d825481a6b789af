import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, openScreen, pickPictures, type Server } from './app'

const ORDER = 'ProfessionalServicesOrderDetails'

/** A phone on which one side of an order sees it. */
async function openOrder(t: TestContext, user: Role, order_id: number, server?: Server) {
  const phone = await openPhone(t, user, ORDER, { order_id, type: user === 'expert' ? '2' : '1' }, server)
  return {
    ...phone,
    reads: (text: string) => phone.page.getByText(text, { exact: true }).filter({ visible: true }).last().waitFor(),
  }
}

test('a customer and an expert bring an order to its end, and neither sees what the other has left behind', async (t) => {
  const order_id = 7671
  const buyer = await openOrder(t, 'buyer', order_id)
  const { server } = buyer
  await server.control('lateNotice', { seconds: 60 })
  for (const name of ['去支付', '立即支付', '支付']) await buyer.press(name)
  await buyer.reads('待接单')
  assert.equal(await buyer.button('取消订单').count(), 0)
  await server.setClock(server.now() + 61_000)

  const expert = await openOrder(t, 'expert', order_id, server)
  await expert.press('接单')
  await expert.reads('服务中')
  await buyer.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))) // back from another app
  await buyer.reads('服务中')
  await buyer.page.getByText(/^0天01:59:/).waitFor()
  await expert.press('完成')
  await expert.press('是')
  await expert.reads('已完成')
  await buyer.press('提醒对方') // too late: the refusal brings the news
  await buyer.reads('已完成')

  await buyer.press('评价服务')
  await buyer.choose('4星')
  await buyer.press('确定')
  await buyer.button('查看评价').waitFor()
  await expert.press('删除订单')
  await expert.press('否')
  await openScreen(expert.page, 'EvaluateDetail', { order_id, type: '2' })
  await expert.press('回复')
  await expert.reads('请输入回复内容')
  await expert.page.getByPlaceholder('输入文字内容……').fill('谢谢')
  await expert.press('回复')
  await expert.reads('商家回复：谢谢')
  assert.equal((await server.heard('replyEvaluate')).length, 1)

  await expert.page.goBack()
  await expert.page.getByTestId('EvaluateDetail').waitFor({ state: 'detached' })
  await expert.press('删除订单')
  await expert.press('是')
  await expert.page.getByTestId(ORDER).waitFor({ state: 'detached' })
  await buyer.press('查看评价')
  await buyer.reads('商家回复：谢谢')
})

test('new proofs join those that an order has, also when these come late', async (t) => {
  const { page, server, press, button } = await openOrder(t, 'buyer', 7683)
  await press('凭证图片')
  await press('添加图片')
  await pickPictures(page)
  await button('查看图片1').waitFor()
  await press('确定上传')
  await page.getByTestId('VoucherImage').waitFor({ state: 'detached' })
  await server.next({ path: 'service/getCredentialInfo', drop: true })
  await press('凭证图片')
  await page.getByText('点此重试').tap()
  await press('添加图片')
  await pickPictures(page)
  await button('查看图片2').waitFor()
  await press('确定上传')
  await page.getByTestId('VoucherImage').waitFor({ state: 'detached' })
  const [first, second] = (await server.heard('addCredential', 2)).map(({ fields }) => String(fields.credential_pic))
  assert.ok(second.startsWith(`${first},`))
})
