import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone, pickPictures, stopTime } from './app'

const VOICE = '/api/Common/uploadAudio'

/** What a count reads after so many seconds, or a little later on a slow machine. */
const reads = (seconds: number) => new RegExp(`^0[${seconds}-9]"?$`)

async function openRoute(t: TestContext, user: Role, route: string, params?: object) {
  const phone = await openPhone(t, user, route, params)
  const { page, button, press } = phone
  async function addPicture() {
    await press('添加图片')
    await pickPictures(page)
    await button('查看图片1').waitFor()
  }
  const panel = page.getByRole('dialog', { name: '录音' })
  async function speak(seconds: number) {
    await press('开始')
    await button('结束').waitFor()
    await page.clock.runFor(seconds * 1000)
    await panel.getByText(reads(seconds)).waitFor()
    await button('结束').tap()
  }
  return { ...phone, addPicture, panel, speak }
}

const LAW = { classify_id: 1, classify_name: '法律' }

test('somebody applies with a voice and certificates, is let in, and corrects what they have handed in', async (t) => {
  const opened = await openRoute(t, 'courier', 'ProfessionalServicesChooseTheTypeOfStay')
  const { page, server, button, press, addPicture, panel, speak } = opened
  await page.getByText('法律', { exact: true }).tap()
  await page.getByLabel('姓名').fill('韩小舟')
  await press('增加执业年限')
  for (const field of ['所在地区', '擅长领域', '职务职称', '教育背景']) {
    await page.getByText(field, { exact: true }).first().tap()
    await press('确定')
    if (field === '所在地区') await press('确定') // the province comes first
  }
  await page.getByLabel('任职单位').fill('澄溪市韩小舟法律服务所')
  await page.getByLabel('个人简介').fill('先听，后问。')
  await addPicture()

  await press('录音')
  await speak(3)
  await panel.waitFor({ state: 'detached' })
  for (const name of ['律师执业证', '驾驶证', '法律职业资格证']) {
    await press('添加证书')
    await press('保存')
    await page.getByText('请填写证书名称~').waitFor()
    await page.getByLabel('证书名称').fill(name)
    await addPicture()
    await press('保存')
    await page.getByTestId('ProfessionalServicesAddCertificate').waitFor({ state: 'detached' })
  }
  await page.getByRole('button', { name: '删除', exact: true }).nth(1).tap()

  await press('确定')
  await page.getByText('请阅读并同意专业服务入驻须知协议！').waitFor()
  await page.getByRole('checkbox').tap()
  await press('确定')
  await page.getByText('提交成功，请等待审核').waitFor()
  const [{ fields }] = await server.heard('service/applyService', 1)
  const names = (fields.certificates as unknown as { name: string }[]).map(({ name }) => name)
  assert.deepEqual(names, ['律师执业证', '法律职业资格证'])
  assert.match(String(fields.sound_time), /^[3-9]$/)
  assert.match((await fetch(String(fields.sound_src))).headers.get('content-type')!, /^audio\//)

  await page.getByTestId('EntryDetails').getByText('1年').waitFor() // nobody applies twice
  await server.control('reviewExpert', { user: 'courier', answer: 'approved' })
  await press('编辑资料')
  await page.getByLabel('任职单位').fill('澄溪市第二法律服务所')
  await page.getByRole('checkbox').tap()
  await press('确定')
  await page.getByText('澄溪市第二法律服务所').waitFor()
  assert.equal(await button('资质证书2').count(), 1)
})

test('a voice stays until there is another, and only the newest take counts', async (t) => {
  const opened = await openRoute(t, 'expert', 'ProfessionalServicesInformationFilling', { ...LAW, isEdit: true })
  const { page, server, button, press, panel, speak } = opened
  const form = page.getByTestId('ProfessionalServicesInformationFilling')
  const link = form.getByText('重新录音')
  await server.control('deny', { microphone: true })
  await link.tap()
  await page.getByText('APP需要使用录音，请打开录音权限允许APP使用').waitFor()
  await server.control('deny', {})
  await press('确定')
  await stopTime(page)
  await press('开始')
  await button('结束').tap() // a double press on the first button ends nothing
  await page.clock.runFor(1500)
  await panel.getByText(reads(1)).waitFor()
  await page.clock.resume()
  await page.goBack()
  await panel.waitFor({ state: 'detached' })
  await form.getByText('24"', { exact: true }).waitFor()

  await link.tap()
  const letGo = await server.hold(VOICE)
  await speak(2)
  await press('开始')
  await letGo(page)
  await server.next({ path: VOICE, drop: true })
  await page.clock.runFor(5000)
  await panel.getByText(reads(5)).waitFor()
  await button('结束').tap()
  await page.getByText('上传失败，是否重新上传？').waitFor()
  await press('重试')
  await panel.waitFor({ state: 'detached' })
  await form.getByText(reads(5)).waitFor()
  assert.equal((await server.heard(VOICE)).length, 3)
})

test('who has not proved their name goes to the check or leaves the form, and is asked once at a time', async (t) => {
  const { page, server, press } = await openRoute(t, 'buyer', 'ProfessionalServicesInformationFilling', LAW)
  const question = page.getByText('入驻需要实名认证可发布，现在去实名认证吗？')
  await question.waitFor()
  await server.next({ path: 'car/checkUserAuth', code: 2000, msg: '请稍后再来' }) // what lies below may be out of date
  await press('是')
  await page.getByTestId('Certification').getByText('请稍后再来').waitFor()
  await page.goBack()
  await page.getByTestId('Certification').waitFor({ state: 'detached' })
  await question.waitFor()
  assert.equal(await question.count(), 1)
  await press('否')
  await page.getByTestId('ProfessionalServicesInformationFilling').waitFor({ state: 'detached' })
})
