import assert from 'node:assert/strict'
import test from 'node:test'
import { opened, openWidget } from './app'

const noPlace = { city_name: '澄溪市', experience_name: '不限', education: '不限' }

const LISTS: Record<string, string> = {
  求职招聘: 'system/getIndexJobList',
  房产信息: 'system/getIndexHouseList',
  二手市场: 'hand/getHandGoodsList',
  刷新: 'service/index',
}

/** A tab, the record that the server lists under it, and what a tap on its card opens. */
const TAPS: [tab: string, record: object, route: string][] = [
  [
    '求职招聘',
    { job_id: 1, position_type: 4, ...noPlace },
    `AdvertiseJobDetail ${JSON.stringify({ job_id: 1, type: 4, ...noPlace })}`,
  ],
  ['求职招聘', { job_id: 2, position_type: 3, job_status: 2, ...noPlace }, 'AdvertiseJobDetail {"job_id":2,"type":3}'],
  ['房产信息', { id: 3, type: 2 }, 'HouseInfo {"id":3,"type":2}'],
  ['房产信息', { id: 4, type: 4 }, 'HouseNewBuiltInfo {"id":4}'],
  ['房产信息', { id: 5, type: 6 }, 'HouseInfo {"id":5,"type":6}'],
  ['二手市场', { goods_id: 6 }, 'SmGoodsDetail {"id":6}'],
  ['刷新', { id: 7, service_type: 3 }, 'DetailsOfConsultingServices {"id":7,"service_type":3}'],
  ['刷新', { id: 8, service_type: 2 }, 'ProfessionalServicesDevelopmentDetails {"id":8,"service_type":2}'],
]

test('each card of the tabs opens its detail', async (t) => {
  const { page, server } = await openWidget(t, 'ModularTabs')
  await page.getByText('人咨询').first().waitFor()
  for (const [row, [tab, record, route]] of TAPS.entries()) {
    const name = `第${row}条`
    const list = [{ ...record, job_name: name, title: name, goods_name: name, service_name: name }]
    await server.next({ path: LISTS[tab], code: 200, data: { list } })
    await page.getByRole(tab === '刷新' ? 'button' : 'tab', { name: tab }).tap()
    await page.getByText(name).tap()
    assert.equal(await opened(page), route)
  }
})

test('a carpool post opens with its kind', async (t) => {
  const { page } = await openWidget(t, 'CarpoolTab')
  await page.getByText('货找车').first().tap()
  assert.match(await opened(page), /^CarpoolDetail {"id":72\d\d,"type":4}$/)
})

test('the more link follows the active tab, which a refusal leaves as it is', async (t) => {
  const { page, server } = await openWidget(t, 'ModularTabs')
  for (const [name, route] of [
    ['求职招聘', /^AdvertiseFullTime( {})?$/],
    ['二手市场', /^SmHome( {})?$/],
    ['房产信息', /^HouseTwoHand {"homeType":"1"}$/],
  ] as const) {
    await page.getByRole('tab', { name }).tap()
    await page.getByRole('tab', { name, selected: true }).waitFor()
    await page.getByText('查看更多').tap()
    assert.match(await opened(page), route)
  }
  await server.next({ path: 'system/getIndexJobList', code: 2000 })
  const refused = page.waitForResponse(/getIndexJobList/)
  await page.getByRole('tab', { name: '求职招聘' }).tap()
  await refused
  await page.getByText('查看更多').tap()
  assert.match(await opened(page), /^HouseTwoHand/)
})

test('in a region each tab shows its advert and nothing else', async (t) => {
  const { page } = await openWidget(t, 'ModularTabs', { user: 'buyer' })
  for (const name of ['专业服务', '求职招聘', '房产信息', 'Ovani拼车', '二手市场']) {
    await page.getByRole('tab', { name }).tap()
    await page.getByRole('tab', { name, selected: true }).waitFor()
    await page.getByRole('link', { name: '广告' }).waitFor()
    assert.equal(await page.getByRole('link').count(), 1)
  }
})

test('a job that is gone says so, and a call does not open the job', async (t) => {
  const { page } = await openWidget(t, 'JobCards')
  for (const [control, said] of [
    [page.getByText('已下架的'), '该职位已下架'],
    [page.getByText('已删除的'), '该职位已删除'],
    [page.getByRole('button', { name: '拨打电话' }).last(), '电话号码为空'],
  ] as const) {
    await control.tap()
    await page.getByText(said).waitFor()
  }
  assert.equal(await page.getByTestId('opened').count(), 0)
})
