import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { openApp } from './app'

async function openForm(t: TestContext, user: 'buyer' | 'jobSeeker', query: string) {
  const { page, server } = await openApp(t, { user })
  await page.clock.install()
  await page.goto(`${server.url}/#/AdvertiseAddResumeWhite?${query}`)
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).tap()
  return { page, server, tap, name: page.getByLabel('姓名') }
}

test('a résumé is made once, though its answer is lost and the question after it closed', async (t) => {
  const { page, server, tap, name } = await openForm(t, 'buyer', 'type=1&log_id=77')
  async function save() {
    await page.clock.runFor(2100) // the button's guard
    await tap('保存')
  }
  for (const row of ['请选择出生日期', '请选择学历', '请选择工作经验']) {
    await tap(row)
    await tap('确定')
  }
  await page.getByRole('radio', { name: '群众' }).tap()
  await page.getByRole('checkbox').tap()
  await name.fill('周敏')
  await server.next({ path: 'employment/v1/addFullTimeResume', lose: true })
  await save()
  await tap('确定')

  await name.fill('周晓敏')
  await save()
  await page.getByText('您当前创建的简历不完整').waitFor()
  await page.goBack()
  await page.getByRole('checkbox', { checked: false }).tap()
  await save()
  await name.waitFor({ state: 'detached' })

  const added = await server.heard('addFullTimeResume')
  const edited = await server.heard('editFullTimeResume', 2)
  assert.deepEqual(
    added.map(({ fields }) => fields.invite_share_log_id),
    ['77'],
  )
  assert.deepEqual(
    edited.map(({ fields }) => fields.user_name),
    ['周晓敏', '周晓敏'],
  )
})

test('work for which there is a résumé already leads to that one, if the seeker likes', async (t) => {
  const { page, tap, name } = await openForm(t, 'jobSeeker', 'type=4')
  await name.fill('小悦')
  const pickTaken = async () => {
    await page.getByRole('radio', { name: '收银员' }).tap()
    await page.getByRole('radio', { name: '收银员', checked: true }).waitFor()
    await tap('确定')
  }
  await page.getByText('兼职岗位名称').tap()
  await pickTaken()
  await tap('否')
  assert.equal(await name.inputValue(), '小悦')
  await pickTaken()
  await tap('是')
  await page.getByText('周六周日全天有空').waitFor()
  assert.equal(await name.inputValue(), '廖欣悦')
})

test('who has a résumé and follows an invitation to write one is led to theirs', async (t) => {
  const { page, tap, name } = await openForm(t, 'jobSeeker', 'type=1&log_id=77')
  await page.getByRole('checkbox').tap()
  await tap('保存')
  await tap('是')
  await page.getByText('本科').waitFor()
  assert.equal(await name.inputValue(), '廖欣悦')
})
