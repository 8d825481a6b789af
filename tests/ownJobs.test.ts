import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { loginOf, sampleUser } from '../server/region/users'
import { becomes, openPhone, openScreen, openServer, type Server } from './app'

const LIST = 'AdvertiseJobManagement'
const QUESTION = /^很抱歉，开通会员服务后才能适用此功能/

const onPlatform = (present_platform_id: number, { url }: Server) => ({
  ...loginOf(sampleUser('employer'), url),
  present_platform_id,
})

async function openJobs(t: TestContext, { platform = 3, standing = {} } = {}) {
  const server = await openServer(t)
  await server.control('employer', standing)
  const phone = await openPhone(t, onPlatform(platform, server), LIST, {}, server)
  const list = phone.page.getByTestId(LIST)
  const box = (job: string) => list.getByRole('checkbox', { name: `选择${job}` })
  await box('米粉车间普工').waitFor()
  return {
    ...phone,
    list,
    box,
    /** Waits until this job is the first. */
    isFirst: (job: string) => list.getByRole('checkbox').first().and(box(job)).waitFor(),
    async pay(sum: string) {
      await phone.see(sum)
      await phone.pressHard('立即支付')
      await phone.press('支付')
    },
  }
}

test('jobs come up one by one and together, with what is left first and the rest paid once', async (t) => {
  const phone = await openJobs(t, { standing: { is_vip: 1, free_refreshes: 2 } })
  const { page, list, box, press, see, choose, sent, pay, isFirst } = phone
  await choose('在线')
  await list.getByText('采购文员').waitFor({ state: 'detached' })
  await press('一键刷新')
  await see('请先选择需要刷新的在线职位，再试')
  await press('刷新')
  await isFirst('食品品控员')

  await box('米粉车间普工').tap()
  await box('冷藏车司机（送学校食堂）').tap()
  await choose('全部')
  await box('采购文员').tap()
  await box('速冻包子包装工').tap()
  await list.getByText('删除').nth(1).tap()
  await press('删除')
  await box('米粉车间普工').waitFor({ state: 'detached' })
  await press('一键刷新')
  await see('刷新职位数量: 2次')
  await see('当前账户剩余职位刷新次数：1次')
  await press('支付并刷新')
  await pay('¥2')
  await see('刷新成功')
  await isFirst('速冻包子包装工')
  assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 0)
  const orders = await sent('buyRefreshJob')
  assert.deepEqual(
    orders.map(({ job_ids, pay_money }) => [job_ids, pay_money]),
    [['2004,2002', '2']],
  )
})

test('a job is taken down, comes up for nothing, and then for one fee though the notice is late', async (t) => {
  const phone = await openJobs(t, { standing: { is_vip: 1, free_jobs: 1 } })
  const { page, server, list, press, see, choose, pay, pass } = phone
  const takeDown = async () => {
    await choose('在线')
    await list.getByText('待审核', { exact: true }).nth(1).waitFor({ state: 'detached' })
    await press('下架')
    await see('下架成功')
    await list.getByText('食品品控员').waitFor({ state: 'detached' })
    await choose('已下线')
    await list.getByText('食品品控员').waitFor()
  }
  await takeDown()
  await list.getByText('上架', { exact: true }).first().tap()
  await see('上架成功')
  await takeDown()

  await list.getByText('上架', { exact: true }).first().tap()
  await press('立即支付')
  await press('取消')
  await see('支付失败！')
  await server.control('lateNotice', { seconds: 60 })
  await page.clock.runFor(2100)
  await list.getByText('上架', { exact: true }).first().tap()
  await pay('¥10')
  await see('上架中')
  await page.reload()
  await choose('已下线')
  await see('上架中')
  assert.equal(await list.getByText('上架', { exact: true }).count(), 2)
  await pass(2)
  await choose('在线')
  await see('食品品控员')
})

test('a daily refresh is for members, and on some platforms so are the other ones and new jobs', async (t) => {
  const { server, box, press, see, screens, sent, ...phone } = await openJobs(t, { platform: 5 })
  await press('定时刷新')
  await see(/^使用自动刷新职位功能需开通会员，请先联系客服4/)
  await press('稍后联系')
  for (const name of ['一键刷新', '发布职位']) {
    await press(name)
    await see(QUESTION)
    await press('否')
  }
  await server.control('employer', { is_vip: 1, free_refreshes: 1 })
  await box('速冻包子包装工').tap()
  await press('定时刷新')
  await press('确定')
  await see('请填写刷新时间')
  await phone.page.getByText('请选择刷新时间').tap()
  await press('确定')
  await press('确定')
  await see('请填写起止日期')
  await phone.page.getByText('请选择开始时间').tap()
  await press('确定')
  await press('确定')
  await see('自动刷新')
  const [{ begin_time, refresh_time, ...task }] = await sent('setRefreshTask')
  assert.match(`${begin_time} ${refresh_time}`, /^\d{4}-\d\d-\d\d \d\d:\d\d$/)
  assert.deepEqual(task, {
    is_all: '2',
    is_use: '1',
    refresh_type: '2',
    interval_time: '1',
    job_id: '2002',
    end_time: '2100-01-01',
  })
  await press('发布职位')
  await phone.page.getByTestId('AdvertiseSelect').waitFor()
  assert.equal(await screens(), `HomeIndex,${LIST},AdvertiseSelect`)
})

test('a gig offers what its state allows, and comes up again and back to the top for money', async (t) => {
  const phone = await openPhone(t, 'buyer', 'AdvertiseQuickRecruitment')
  const { page, server, press, see, sent } = phone
  const list = page.getByTestId('AdvertiseQuickRecruitment')
  const shows = async (...gigs: string[]) => {
    const expected = gigs.flatMap((gig) => gig.split(' '))
    const words = list.getByText(/^(审核中|审核拒绝|在线|已下线|上架中|刷新|上架|下架|删除|编辑)$/)
    await becomes(() => words.allInnerTexts(), expected)
  }
  await shows('审核中 编辑', '已下线 上架 删除', '审核拒绝 编辑')
  await server.control('lateNotice', { seconds: 60 })
  await press('上架')
  await see('¥10')
  await press('立即支付')
  await press('支付')
  await see('上架中')
  await shows('审核中 编辑', '上架中 删除', '审核拒绝 编辑')
  await phone.pass(2)
  await openScreen(page, 'HelpCenter')
  await page.getByTestId('HelpCenter').waitFor()
  await page.goBack()
  await press('刷新')
  await see('¥2')
  await press('立即支付')
  await phone.button('支付').waitFor()
  await page.reload()
  for (const name of ['刷新', '继续支付', '立即支付', '支付']) await press(name)
  await see('刷新成功')
  await shows('在线 刷新 下架 编辑', '审核中 编辑', '审核拒绝 编辑')
  const refreshes = await sent('buyRefreshJob')
  assert.deepEqual(refreshes, Array(2).fill({ job_id: '2105', pay_type: '1', source: '1' }))
  await press('下架')
  await see('已下线')
  await press('删除')
  await press('删除')
  await list.getByText('搬一张旧书桌上六楼').waitFor({ state: 'detached' })
})
