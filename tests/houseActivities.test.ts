import assert from 'node:assert/strict'
import { test } from 'node:test'
import { buttonsOf, openApp } from './app'

test('a deposit is taken once, though joining fails until the server has heard of it', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  const { press } = buttonsOf(page)
  const open = async () => {
    await page.getByRole('link', { name: '湖边新盘一日看房团' }).tap()
    await press('我是个人')
  }
  await page.goto(`${server.url}/#/HouseActiveList?type=1`)
  await open()
  await press('确认参与')
  await press('立即支付')
  await press('取消')
  await page.getByText('支付失败！').waitFor()

  await server.control('lateNotice', { seconds: 600 })
  await press('确认参与')
  await press('立即支付')
  await press('支付')
  await page.getByText('还没有收到您的意向金，请稍后再试').waitFor()
  await page.getByText('已支付').waitFor()
  await page.goBack() // the sheet
  await page.getByText('已支付').waitFor({ state: 'detached' })
  await page.goBack()

  await open()
  await server.next({ path: 'house/addIntermediaryActivity', code: 50008, msg: '登录已过期' })
  await press('确认参与')
  await page.getByRole('checkbox').tap() // the sheet doesn't cover the login
  await page.goBack()
  await page.getByText('已支付').waitFor()
  const later = server.now() + 600_000
  await Promise.all([server.setClock(later), page.clock.setSystemTime(later)])
  await press('确认参与')
  await page.getByText('报名成功，到时见').waitFor()
  await page.getByText('意向金', { exact: true }).waitFor({ state: 'detached' })
  const asked = (await server.heard()).map(({ path }) => path.split('/').at(-1))
  const deeds = ['buyHouseActivityNum', 'addIntermediaryActivity']
  assert.deepEqual(
    asked.filter((path) => deeds.includes(path!)),
    [deeds[0], deeds[0], deeds[1], deeds[1], deeds[1]],
  )
})
