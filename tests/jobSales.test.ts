import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import type { Page } from 'playwright-core'
import { openPhone, openScreen, openServer } from './app'

async function openInMarch(t: TestContext, route: string) {
  const server = await openServer(t, { time: '2026-12-28T10:00' }) // what the town has sold is over by then
  await server.setClock(Date.parse('2027-03-01T10:00+08:00'))
  return openPhone(t, 'employer', route, {}, server)
}

/** Chooses on a wheel. */
async function spin(page: Page, name: string) {
  await page.clock.runFor(2100) // it takes no press before it has come to rest
  await page.getByRole('radio', { name, exact: true }).first().tap()
  await page.getByRole('radio', { name, exact: true, checked: true }).first().waitFor()
}

test('a place at the top is paid once for a week, and the job stands first while it lasts', async (t) => {
  const phone = await openInMarch(t, 'AdvertiseJobTopManagement')
  const { page, server, button, press, pressHard, see, pass, sent } = phone
  const form = page.getByTestId('AdvertiseSetTopJob')
  const firstDay = form.getByText('请选择', { exact: true }).first()
  async function choose() {
    await firstDay.tap()
    await press('确定')
    await form.getByText('2027-03-01', { exact: true }).waitFor()
    await form.getByText('请选择', { exact: true }).tap()
    await spin(page, '7日')
    await press('确定')
    await form.getByText('￥105.00').waitFor()
    await form.getByText('请选择职位').tap()
    await spin(page, '食品品控员')
    await press('确定')
    await press('立即购买')
  }
  await press('购买职位置顶')
  await press('立即购买')
  await see('请选择开始时间')
  await choose()
  await press('立即支付')
  await button('支付').waitFor()
  await page.goto(server.url) // as phones end the app while the payment app is open
  await openScreen(page, 'AdvertiseJobTopManagement')
  await press('购买职位置顶')
  await choose()
  await see('上次支付的结果还没有确认')
  await press('继续支付')
  await pressHard('立即支付')
  await press('支付')
  await see('下架日期：2027-03-07')
  assert.equal((await sent('buyJobTopPosition')).length, 2)

  await press('购买职位置顶')
  await firstDay.tap() // it opens on the first day that is free there now
  await press('确定')
  await form.getByText('2027-03-08', { exact: true }).waitFor()

  const firstJob = async () => {
    await openScreen(page, 'AdvertiseFullTime')
    const jobs = page.getByTestId('AdvertiseFullTime').last()
    await jobs.getByText('置顶').first().waitFor()
    return (await jobs.innerText()).match(/更多\s+置顶\s+(\S+)/)?.[1]
  }
  assert.equal(await firstJob(), '食品品控员')
  await pass(7 * 24 * 60)
  await page.goBack()
  await page.getByTestId('AdvertiseFullTime').waitFor({ state: 'detached' })
  assert.notEqual(await firstJob(), '食品品控员')
})

test('a promotion whose payment sheet was closed waits in the list, and is paid there once', async (t) => {
  const phone = await openInMarch(t, 'AdvertiseJobPromotion')
  const { page, server, button, press, see, screens, sent, pass } = phone
  const list = page.getByTestId('AdvertiseJobPromotion')
  const form = page.getByTestId('AdvertiseAddPromotion')
  await press('添加推广')
  await press('去支付')
  await see('请选择是否已阅读并同意协议')
  await form.getByRole('checkbox').tap()
  await press('去支付')
  await see('请选择岗位')
  await form.getByText('推广岗位').tap()
  await page
    .getByTestId('AdvertiseJobPromotionList')
    .getByText(/^冷藏车司机/)
    .tap()
  await form.getByLabel('推广预算').fill('100')
  await see('实际预算 99.40元')
  await form.getByText('请选择活动开始时间').tap()
  await press('确定')
  await form.getByText('2027-03-01 10:', { exact: false }).waitFor()
  await form.getByText('请选择活动结束时间').tap()
  await spin(page, '04')
  await press('确定')
  await form.getByLabel('奖励金额').fill('5')
  await server.next({ path: '/api/job/v1/addPromotionActivity', drop: true })
  await press('去支付')
  await see(/信息可能已发布/)
  await press('否')
  await press('去支付')
  await see('付款详情')
  await page.goBack()
  await form.waitFor({ state: 'detached' })
  assert.equal(await screens(), 'HomeIndex,AdvertiseJobPromotion')
  assert.equal((await sent('addPromotionActivity')).length, 3)

  await list.getByPlaceholder('请输入搜索内容').fill('学校食堂')
  await press('搜索')
  await list.getByText('米粉车间普工推广').waitFor({ state: 'detached' })
  await press('编辑')
  await form.getByLabel('推广预算').fill('200')
  await form.getByRole('checkbox').tap()
  await press('去支付')
  await see('¥200')
  await press('立即支付')
  await press('取消')
  await see('支付失败！')
  await list.getByText('待支付￥200.00').waitFor()

  await server.control('lateNotice', { seconds: 60 })
  await press('去支付')
  await press('立即支付')
  await press('支付')
  await list.getByText('支付确认中').waitFor()
  assert.equal(await button('去支付').count(), 0)
  await pass(2)
  await page.reload()
  await list.getByText('进行中').waitFor()
  assert.equal(await list.getByText('支付确认中').count(), 0)
})

test('a promotion is ended and deleted as its state allows, and the list is sorted by what its headings say', async (t) => {
  const { page, button, press, see, tab, sent } = await openPhone(t, 'employer', 'AdvertiseJobPromotion')
  const list = page.getByTestId('AdvertiseJobPromotion')
  await list.getByText('进行中').waitFor()
  for (const name of ['状态', '状态', '简历数量']) {
    const answered = page.waitForResponse(/promotionActivityList/)
    await tab(name)
    await answered
  }
  const orders = (await sent('promotionActivityList')).map(({ order }) => order)
  assert.deepEqual(orders.slice(-4), [undefined, '1', '2', '7'])

  await list.getByPlaceholder('请输入搜索内容').fill('冷藏车')
  await press('搜索')
  await list.getByText('进行中').waitFor({ state: 'detached' })
  await press('结束推广')
  await see('取消后剩余预算将退回到原账户中，确认取消推广活动？')
  await press('我在想想')
  await press('结束推广')
  await press('确认取消')
  await see('已取消')
  assert.equal(await button('结束推广').count(), 0)
  await press('删除')
  await press('确认删除')
  await see('删除成功')
  await list.getByText('冷藏车司机推广').waitFor({ state: 'detached' })
})

test('an employer joins from the question at the gate, and reads by which packages a quota came', async (t) => {
  const { page, server, press, see, pass } = await openPhone(t, 'employer', 'AdvertiseMemberServices')
  const services = page.getByTestId('AdvertiseMemberServices')
  await see('请先开通会员！')
  await press('是')
  await page.getByRole('radio', { name: '月度会员' }).tap()
  await server.control('lateNotice', { seconds: 60 })
  await press('立即购买')
  await press('立即支付')
  await press('支付')
  await services.getByText('会员开通中').waitFor()
  assert.equal(await page.getByText('请先开通会员！').count(), 0)

  // What the membership brings isn't sold to them meanwhile.
  await openScreen(page, 'AdvertiseJobManagement')
  await press('一键刷新')
  await see('会员开通中，请稍后再试')

  await pass(2)
  await page.goBack()
  await services.getByText('职位刷新').tap()
  await page.getByRole('dialog', { name: '剩余套餐可用' }).getByText('20次').first().waitFor()
  await press('关闭')
  await services.getByText('月度会员').first().tap()
  await page.getByRole('dialog', { name: '会员详情' }).getByText('到期时间：').first().waitFor()
})
