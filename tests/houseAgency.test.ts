import test from 'node:test'
import { openPhone } from './app'

test('an agent is invited, edited and made manager, and the former one has no tools left', async (t) => {
  const { page, server } = await openPhone(t, 'agency', 'HouseMine')
  const shown = (role: 'button' | 'link' | 'radio', name: string) =>
    page.getByRole(role, { name, exact: true }).filter({ visible: true }).last()
  async function press(name: string, role: 'button' | 'link' | 'radio' = 'button') {
    await shown(role, name).waitFor()
    await page.clock.runFor(2100) // the button's guard
    await shown(role, name).tap()
  }

  await press('我的员工', 'link')
  await press('邀请员工')
  await page.getByPlaceholder('请填写员工ID').fill('1002')
  await press('确定')
  await page.getByRole('tab', { name: '待确认' }).tap()
  await page.getByText('豆豆妈').waitFor()
  await server.control('acceptInvitation', { user: 'buyer' })
  await page.getByRole('tab', { name: '在职' }).tap()
  await page.getByText('豆豆妈').waitFor()

  await press('编辑')
  await page.getByLabel('主营小区').fill('稻香里')
  await press('确定')
  await page.getByText('上传成功').waitFor()

  await page.goBack()
  await press('更换店长', 'link')
  await press('降为经纪人', 'radio')
  await press('设为店长')
  await press('确定')
  await page.getByText('设置成功').waitFor()
  await shown('link', '公司房源').waitFor()
  await shown('link', '我的员工').waitFor({ state: 'detached' })
})
