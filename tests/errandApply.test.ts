import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, openServer, pickPictures } from './app'

/** Somebody at a step on the way to being a courier, on one of its screens. */
async function openStep(t: TestContext, user: Role, status: number, route: string) {
  const server = await openServer(t)
  await server.control('courier', { user, status })
  const phone = await openPhone(t, user, route, {}, server)
  const { page } = phone
  async function leave(route: string) {
    await page.goBack()
    await page.getByTestId(route).waitFor({ state: 'detached' })
  }
  const isDone = (count: number) =>
    page.waitForFunction((count) => document.querySelectorAll('[aria-label="已完成"]').length === count, count)
  return { ...phone, leave, isDone }
}

test('a newcomer reads the rules, applies and goes on to the exam, each step once the one before is done', async (t) => {
  const { page, server, press, button, leave, isDone } = await openStep(t, 'expert', 1, 'ApplyForResidence')
  await page.getByText('提交资料').tap()
  await page.getByText('请先完成第上一步').waitFor()
  await page.getByText('熟悉规则').tap()
  await press('确定')
  await isDone(1)

  await page.getByText('提交资料').tap()
  await page.getByLabel('紧急联系人：').fill('李晴')
  await page.getByLabel('紧急联系人电话：').fill('13800001111')
  await page.getByLabel('车牌号：').fill('澄A6K213')
  await page.getByRole('radio', { name: '非机动车' }).tap()
  await press('选择车型')
  await press('自行车')
  for (const side of ['正面', '背面']) {
    await press(side)
    await pickPictures(page)
    await button('图库').waitFor({ state: 'detached' })
  }
  await press('下一步')
  await page.getByText('您还没有同意捎货员入驻须知！').waitFor()
  assert.deepEqual(await server.heard('addApplyCargoManSettlement'), [])
  await page.getByRole('checkbox').tap()
  await press('下一步')
  await page.getByText('上传成功').waitFor()
  const [{ fields }] = await server.heard('addApplyCargoManSettlement', 1)
  // What the form no longer shows goes out too.
  assert.deepEqual([fields.car_type, fields.classify_id, fields.plate_number], ['2', '3', '澄A6K213'])

  await press('是')
  await page.getByTestId('TdSubmitApply').waitFor({ state: 'detached' })
  await leave('TdTestList')
  await isDone(2)
})

test('an application that could not be read is not overwritten, and once edited it shows so', async (t) => {
  const { page, server, press, button, leave } = await openStep(t, 'employer', 5, 'TakeDeliveryApplyInfo')
  await button('编辑资料').waitFor()
  await server.next({ path: 'deliver/getApplyInfo', drop: true })
  await press('编辑资料')
  await page.getByText('点此重试').waitFor()
  assert.equal(await page.getByTestId('TdSubmitApply').getByText('下一步').count(), 0)
  await page.getByText('点此重试').tap()
  await page.getByLabel('颜色：').fill('松石绿')
  await page.getByRole('checkbox').tap()
  await press('重新认证')
  await page.getByText('上传成功').waitFor()
  await press('否')
  await leave('TdSubmitApply')
  await page.getByText('松石绿').waitFor()
})

test('who has not proved their name is led to that once, and stands above the form when it is done', async (t) => {
  const { page, server, press, leave } = await openStep(t, 'buyer', 2, 'TdSubmitApply')
  await page.getByTestId('Certification').waitFor()
  await leave('Certification')
  await server.heard('getUserAuthenticationInfo', 2)
  await press('去实名认证')
  await page.getByTestId('Certification').waitFor()
  const data = { is_auth: 1, user_name: '周小敏', user_card: '99010119900101123x', phone: '19900000001' }
  await server.next({ path: 'common/getUserAuthenticationInfo', code: 200, data })
  await leave('Certification')
  await page.getByText('姓名：周小敏').waitFor()
})
