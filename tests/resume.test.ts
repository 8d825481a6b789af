import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { openApp } from './app'

const PERIOD = ['请选择', '请选择']

/** The résumé's parts: what is typed into which field, by the field's placeholder, and which rows are picked from a wheel. */
const SECTIONS: [title: string, typed: Record<string, string>, picked: string[]][] = [
  ['工作经历', { 请填写公司名称: '实验小学', 请填写岗位名称: '老师', 请填写岗位职责: '一年级班主任' }, PERIOD],
  ['教育经历', { 请填写学校名称: '师范学院', 请填写专业: '语文' }, [...PERIOD, '请选择学历']],
  ['项目经历', { 请填写项目名称: '读书节', 请填写职位: '负责人', 请填写项目内容: '三天，四百人' }, PERIOD],
  ['职业技能', { 请填写职业技能: '普通话二级甲等', 请填写掌握时间: '五年' }, []],
]

test('a newcomer writes a résumé to the end, publishes it and delivers it', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/AdvertiseIndex`)
  const shown = (found: Locator) => found.filter({ visible: true })
  const tap = (name: string) =>
    shown(page.getByRole('button', { name, exact: true }))
      .first()
      .tap()
  const sure = () => tap('确定')
  async function press(name: string) {
    await page.clock.runFor(2100) // the button's guard
    await tap(name)
  }
  const type = (place: string, text: string) =>
    shown(page.getByPlaceholder(place, { exact: true }))
      .first()
      .fill(text)
  /** Opens rows that are still to be chosen, and takes what each wheel stands on. */
  async function pick(...rows: string[]) {
    for (const row of rows) {
      await tap(row)
      await sure()
    }
  }

  await page.getByRole('link', { name: '发布简历' }).tap()
  await type('请填写', '周晓敏')
  await page.getByRole('radio', { name: '群众' }).tap()
  await pick('请选择出生日期', '请选择学历', '请选择工作经验')
  await page.getByRole('checkbox').tap()
  await press('保存')
  await sure()

  await tap('添加求职意向')
  await type('请填写', '仓库文员')
  await tap('请选择')
  await page.getByRole('checkbox').first().tap()
  await sure()
  await pick('请选择省市县区')
  await page.getByRole('heading', { name: '选择城市' }).waitFor()
  await sure()
  await pick('请选择', '请选择')
  await press('保存')

  for (const [title, typed, picked] of SECTIONS) {
    await tap(`添加${title}`)
    for (const [place, text] of Object.entries(typed)) await type(place, text)
    await pick(...picked)
    await press('保存')
    await page.getByText(Object.values(typed)[0]).filter({ visible: true }).first().waitFor() // then nothing moves any more
  }

  await page.getByText('简历信息完善度：90%').waitFor()
  await type('请填写评价内容......', '有耐心')
  await press('发布')
  await page.getByText('发布成功').waitFor()
  await page.getByRole('link', { name: '栖云专线货车司机' }).tap()
  await press('投递简历')
  await page.getByRole('dialog').getByRole('button', { name: '投递简历' }).tap()
  await page.getByText('投递成功').waitFor()
})
