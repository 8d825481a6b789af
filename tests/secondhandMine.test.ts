import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openPhone, openScreen } from './app'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).filter({ visible: true })
const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name }).first().tap()

async function choose(page: Page, heading: string, option: string) {
  await tab(page, heading).first().tap()
  await page.getByRole('radio', { name: option, exact: true }).tap()
}

interface Row {
  goods_id: number
  goods_name: string
  log_id?: number
}

const entriesOf = (rows: Row[]) => ({ log_id: rows.map((row) => row.log_id).join() })
const postsOf = (rows: Row[]) => ({ id: rows.map((row) => row.goods_id).join(), status: '-1' })

test('each list deletes by ids of its own, and asks on while the server refuses', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'SmMine')
  async function rowsOf(list: string): Promise<Row[]> {
    const answer = await page.waitForResponse((one) => one.url().includes(list))
    return (await answer.json()).list
  }
  for (const [route, list, deletion, fieldsOf] of [
    ['SmMyRelase', 'getMyPublishList', 'hand/delMyPublish', postsOf],
    ['SmMyCollect', 'getMyCollectList', 'hand/delMyCollect', entriesOf],
    ['SmBrowsingLog', 'getMyReadLogList', 'hand/delMyReadLog', entriesOf],
  ] as const) {
    const [rows] = await Promise.all([rowsOf(list), openScreen(page, route)])
    const chosen = rows.slice(0, 2)
    await tab(page, '编辑').tap()
    await tap(page, '删除')
    await page.getByText('请选择数据！').waitFor()
    for (const { goods_name } of chosen.toReversed()) await tick(page, goods_name)

    await server.next({ path: deletion, code: 2000, msg: '系统维护中' })
    await tap(page, '删除')
    await Promise.all([rowsOf(list), tap(page, '是')])
    await page.getByText('系统维护中').waitFor()
    const [left] = await Promise.all([rowsOf(list), tap(page, '是')])
    const [, { fields }] = await server.heard(deletion, 2)
    assert.deepEqual(fields, fieldsOf(chosen))
    assert.deepEqual(left[0], rows[2])
  }
})

test('what a seller deletes is gone from list and count though the answer is lost, and a look at a post takes no tick away', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'SmMine')
  await page.getByTestId('SmMine').getByText('11', { exact: true }).waitFor()
  await tap(page, '我的发布')
  await choose(page, '全部', '已下架')
  await page.getByText('护眼台灯').waitFor()
  assert.equal(await page.getByText('已下架', { exact: true }).count(), 4) // three posts and the heading

  await tab(page, '编辑').tap()
  await tick(page, '护眼台灯')
  await page.getByRole('link', { name: '护眼台灯' }).tap()
  await page.getByText('发布详情').waitFor()
  await Promise.all([page.waitForResponse((answer) => answer.url().includes('getMyPublishList')), page.goBack()])
  await server.next({ path: 'hand/delMyPublish', lose: true })
  await tap(page, '删除')
  await tap(page, '是')
  await page.getByText('护眼台灯').waitFor({ state: 'detached' })
  await page.goBack()
  await page.getByTestId('SmMine').getByText('10', { exact: true }).waitFor()
})

test('collections are narrowed by both headings, and the log is cleared whatever of it is on show', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'SmMyCollect')
  await choose(page, '类型', '出售')
  await choose(page, '类别', '二手车辆')
  await page.getByText('车型：').first().waitFor()
  await tab(page, '全部').tap()
  await tab(page, '类型').waitFor()
  const asked = await server.heard('hand/getMyCollectList', 4)
  assert.deepEqual(
    asked.slice(0, 4).map(({ fields }) => [fields.publish_type, fields.goods_type]),
    [
      ['', ''],
      ['1', ''],
      ['1', '2'],
      ['', ''],
    ],
  )

  await openScreen(page, 'SmBrowsingLog')
  await choose(page, '今天', '一年内')
  await page.getByText('婴儿床').filter({ visible: true }).waitFor()
  await tab(page, '清空').tap()
  await tap(page, '是')
  await page.getByText('数据努力更新中！').filter({ visible: true }).waitFor()
  await tab(page, '清空').tap()
  await page.getByText('当前没有可清除的浏览记录！').waitFor()
  await tap(page, '关闭')
  assert.equal((await server.heard('hand/delAllMyReadLog')).length, 1)
})
