/*
 * Takes drivers through the registration of a vehicle: a newcomer fills in the whole form and is
 * approved, and someone refused corrects an earlier application. The server is told in advance to
 * drop, empty or lose answers, and afterwards to decide as a reviewer would. The tests then check
 * the requests, the fields sent and the stack of screens, so that neither a failed load nor a
 * repeated press spoils an application.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPhone, openScreen, pickPictures } from './app'

const SENT = 'car/applyCarSettlement'

test('a newcomer registers a lorry, and is certified when that is approved', async (t) => {
  const { page, server, press, button, screens } = await openPhone(t, 'buyer', 'MoreCertification')
  await page.getByText('车主认证').tap()
  await press('选择车型')
  await page.getByText('安驰', { exact: true }).tap()
  await page.getByTestId('series').getByRole('button').first().tap()
  await page.getByText('安驰悦行 轿车').waitFor()
  // Changing the kind of vehicle must discard the model chosen before, since a car's model doesn't
  // fit a lorry. It is therefore chosen again below.
  await page.getByRole('radio', { name: '货车' }).tap()
  await page.getByText('安驰悦行 轿车').waitFor({ state: 'detached' })
  await press('选择车型')
  await press('微型面包货车')
  await page.getByLabel('车牌号：').fill('澄A6K213')
  for (const side of ['长：', '宽：', '高：']) await page.getByLabel(side).fill('1.5')
  await page.getByLabel('最大载重量(吨)：').fill('0.7')
  // The licences' buttons carry a longer label around the name, while those for front and back
  // bear the two characters alone. The length tells them apart.
  for (const picture of ['驾驶证正面', '驾驶证反面', '行驶证正面', '行驶证反面', '正面', '背面']) {
    await press(picture.length > 2 ? `点击添加${picture}照片` : picture)
    await pickPictures(page)
    // The next button can be pressed once the choice of the source has closed.
    await button('图库').waitFor({ state: 'detached' })
  }
  await press('下一步')
  // The form is complete by now, so the missing consent alone holds it back.
  await page.getByText('您还没有同意入驻须知！').waitFor()
  await page.getByRole('checkbox').tap()

  await press('下一步')
  await page.getByText('上传成功').waitFor()
  await press('确定')
  await page.getByText('等待审核中,请耐心哦！').waitFor()
  const [{ fields }] = await server.heard(SENT)
  assert.deepEqual([fields.car_type, fields.max_load, fields.pic3], ['2', '0.7', ''])
  // The form has given way to the screen of the review, so going back doesn't lead into it again.
  assert.equal(await screens(), 'HomeIndex,MoreCertification,Auditing')

  await server.control('reviewVehicle', { user: 'buyer', answer: 'approved' })
  await press('确认')
  await page.getByTestId('CarpoolIndex').waitFor()
  await page.goBack()
  await page.getByText('驾龄符合要求').waitFor()
})

test('a refused application is corrected, never overwritten by an empty form, and sent once', async (t) => {
  const { page, server, press, button, screens } = await openPhone(t, 'expert', 'Auditing', { type: 1 })
  const again = page.getByText('点此重试')
  const path = 'car/getApplyCarSettlementInfo'
  // Two failures in a row: no answer at all, then a successful one without an application in it.
  // After both the page must offer another try and neither button for sending, because a form
  // opened empty could replace the stored data.
  await server.next({ path, drop: true })
  await server.next({ path, code: 200, data: [] })
  await press('重新提交资料')
  await again.tap()
  await server.heard(path, 2)
  await again.waitFor()
  assert.equal(await button('下一步').or(button('重新认证')).count(), 0)

  await again.tap()
  await page.getByLabel('颜色：').fill('松石绿')
  // The application reaches the server but its answer doesn't come back, so the page can't know
  // that it was sent.
  await server.next({ path: SENT, lose: true })
  await press('重新认证')
  await press('确定')
  // Whoever tries again after the lost answer sees that it has arrived.
  await press('重新认证')
  await page.getByText('等待审核中,请耐心哦！').waitFor()
  assert.equal((await server.heard(SENT)).length, 1)
  assert.equal(await screens(), 'HomeIndex,Auditing')
  await server.control('reviewVehicle', { user: 'expert', answer: 'refused' })
  // After the refusal the form opens with the colour sent above, which shows that the correction
  // was stored.
  await openScreen(page, 'MinBus')
  assert.equal(await page.getByLabel('颜色：').inputValue(), '松石绿')
})
