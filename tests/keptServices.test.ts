import assert from 'node:assert/strict'
import test from 'node:test'
import { sampleUser } from '../server/region/users'
import { openApp, openPhone, openScreen, signIn } from './app'

test('what is collected and on offer is deleted across pages though the login runs out, and the others show again', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('position', { place: '望湖区 湖心花园' })
  let answers: Promise<{ list: { log_id: number }[] }>[] = []
  page.on('response', (answer) => {
    if (answer.url().includes('family/getMyCollectList')) answers.push(answer.json())
  })
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const all = (checked: boolean) => page.getByRole('checkbox', { name: '全选', checked })
  const remove = () => page.getByRole('button', { name: '删除', exact: true }).tap()
  await page.goto(server.url)
  await openScreen(page, 'ReachHomeCollect')
  await page.getByText(/\dkm$/).first().waitFor()

  answers = []
  await tab('有优惠').tap()
  await page.getByText('全屋擦玻璃').waitFor({ state: 'detached' })
  await page.getByRole('link').first().waitFor()
  await tab('编辑').tap()
  await all(false).tap()
  await all(true).waitFor()
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 3000)
  await all(false).tap() // two more have come
  await server.next({ path: 'family/delMyCollect', code: 50008, msg: '登录已过期' })
  await remove()
  await page.getByTestId('HomeLogin').waitFor()
  const chosen = (await Promise.all(answers)).flatMap(({ list }) => list.map(({ log_id }) => log_id))
  assert.equal(chosen.length, 12)
  await signIn(page, server, sampleUser('buyer').phone)
  await remove()
  await page.getByText('全屋擦玻璃').waitFor()
  const [, deletion] = await server.heard('family/delMyCollect', 2)
  assert.deepEqual(deletion.fields, { log_id: chosen.join() })
  assert.equal(await tab('全部').getAttribute('aria-selected'), 'true')

  await tab('分类').tap()
  await page.getByRole('radio', { name: '维修安装' }).tap()
  await page.getByRole('radio', { name: '水电安装' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await page.getByText('洗衣机维修').waitFor({ state: 'detached' })
  await page.getByText('老房改线').waitFor()
  assert.equal(await tab('水电安装').getAttribute('aria-selected'), 'true')
})

test('the history shows the time that it names, and is cleared as a whole', async (t) => {
  const { page, press, choose, sent } = await openPhone(t, 'buyer', 'ReachHomeHistory')
  const change = async (before: string, range: string) => {
    await press(before)
    await choose(range)
  }
  await page.getByText('冰箱不制冷').waitFor()
  await change('六个月', '今天')
  await page.getByText('冰箱不制冷').waitFor({ state: 'detached' })
  await page.getByText('新房开荒保洁').waitFor()
  const ranges = (await sent('family/getMyReadLogList')).map(({ time_range }) => time_range)
  assert.deepEqual(ranges, ['4', '1'])

  await press('清空')
  await press('是')
  await page.getByText('数据努力更新中！').waitFor()
  await change('今天', '一年内')
  await sent('family/getMyReadLogList', 3)
  await page.getByText('数据努力更新中！').waitFor()
})
