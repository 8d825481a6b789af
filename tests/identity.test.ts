import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openWidget, pickPictures } from './app'

/** The buyer, who has proved nothing, before the forms of the gallery. */
async function openForms(t: TestContext) {
  const { page, server } = await openWidget(t, 'Forms', { user: 'buyer' })
  await page.clock.install()
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const press = async (name: string) => {
    await page.clock.fastForward(2100) // the press guard
    await button(name).tap()
  }
  const capture = async (outcome: string) => {
    await press('采集本人人脸')
    await button(outcome).tap()
  }
  async function fillCard() {
    await page.getByLabel('姓名：').fill('周小敏')
    await page.getByLabel('身份证号：').fill('99010119900101123x')
    for (const caption of ['点击添加身份证正面照片', '点击添加身份证反面照片']) {
      await button(caption).tap()
      await pickPictures(page)
      await page.getByText(caption).waitFor({ state: 'detached' })
    }
  }
  return { page, server, button, press, capture, fillCard, answers: page.getByTestId('answer') }
}

test('a form hears once of the identity check, after corrected data, a time-out and a refused face', async (t) => {
  const { page, server, button, press, capture, fillCard, answers } = await openForms(t)
  await button('Certification 3').tap()
  await fillCard()
  await page.getByLabel('身份证号：').fill('9901011990010112')
  await press('下一步')
  await page.getByText('身份证号错误').waitFor()
  await page.getByLabel('身份证号：').fill('99010119900101123x')
  await press('下一步')

  await button('重新编辑资料').tap()
  await button('重新编辑资料').waitFor({ state: 'detached' })
  await page.getByLabel('姓名：').fill('周晓敏')
  await press('下一步')
  const sent = await server.heard('addUserAuthentication', 2)
  assert.deepEqual(
    sent.map(({ fields }) => fields.user_name),
    ['周小敏', '周晓敏'],
  )

  await capture('超时')
  await page.getByText('采集超时').waitFor()
  await server.next({ path: 'common/addLivingThing', code: 2000, msg: '人脸与证件不符' })
  await capture('通过')
  await page.getByText('人脸与证件不符').waitFor()
  assert.equal(await answers.count(), 0)

  await capture('通过')
  await answers.waitFor()
  await button('采集本人人脸').waitFor({ state: 'detached' })
  assert.deepEqual(await answers.allTextContents(), ['Certification 3 []'])
  assert.equal((await server.heard('addLivingThing')).length, 2)
})

test('a deed that needs a proved name goes on after the check, and asks again whoever comes back without', async (t) => {
  const { page, server, button, press, capture, fillCard, answers } = await openForms(t)
  await button('proveName').tap()
  await button('是').tap()
  await page.getByLabel('姓名：').waitFor()
  await button('返回').tap()
  await button('否').tap()
  await answers.waitFor()

  await button('proveName').tap()
  await button('是').tap()
  await fillCard()
  await press('下一步')
  await button('采集本人人脸').waitFor()
  await button('返回').tap() // without the face
  await button('返回').tap()
  await button('是').tap()
  await capture('通过')
  await answers.nth(1).waitFor()
  assert.deepEqual(await answers.allTextContents(), ['proveName [false]', 'proveName [true]'])
  assert.equal((await server.heard('getUserExamineStatusInfo')).length, 5)
})
