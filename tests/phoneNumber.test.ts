import assert from 'node:assert/strict'
import test from 'node:test'
import { sampleUser } from '../server/region/users'
import { openPhone } from './app'

const NEW_PHONE = '13912345678'

test('binding checks agreement, code and number in this order, and asks for the kind of account', async (t) => {
  const { page, server } = await openPhone(t, undefined, 'BindPhone', { user_id: 7, type: 2 })
  const confirm = page.getByRole('button', { name: '确认绑定' })
  const refusedWith = async (text: string) => {
    await confirm.tap()
    await page.getByText(text, { exact: true }).waitFor()
  }
  await page.getByRole('checkbox').tap()
  await refusedWith('请阅读并同意《Ovani服务协议》')
  await page.getByRole('checkbox').tap()
  await refusedWith('请输入验证码')
  await page.getByPlaceholder('请输入验证码').fill('123456')
  await refusedWith('请输入手机号')
  await page.getByPlaceholder('手机号').fill(NEW_PHONE)
  await refusedWith('授权已失效，请重新授权')
  const [{ fields }] = await server.heard('addQQBindPhone', 1)
  assert.deepEqual(fields, { user_id: '7', phone: NEW_PHONE, verify_code: '123456', system_version: 'android' })

  await server.next({ path: 'login/addQQBindPhone', code: 200, data: { user_id: 7, present_platform_id: 3 } })
  await confirm.tap()
  await page.getByText('登录成功').waitFor()
  await confirm.waitFor({ state: 'detached' })
})

test('a change of phone proves both numbers and begins anew with the new one', async (t) => {
  const { phone } = sampleUser('buyer')
  const { page, server, press } = await openPhone(t, 'buyer', 'ResetPhone', { phone })
  const prove = async (number: string) => {
    await press('获取验证码')
    await page.getByLabel('验证码：').fill(await server.smsCode(number))
    await press('确定')
  }
  await prove(phone)
  await page.getByLabel('请输入新手机号：').fill(NEW_PHONE)
  await prove(NEW_PHONE)
  const shown = page.getByLabel('原手机号：')
  assert.deepEqual([await shown.inputValue(), await shown.isEditable()], [NEW_PHONE, false])
})
