import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen, paramsOf } from './app'

test('the headings say by what a list is narrowed, and no choice undoes another', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/ProfessionalServicesHome`)
  const list = page.getByTestId('ProfessionalServicesLists').last()
  const press = (name: string) => list.getByRole('tab', { name, exact: true }).tap()
  const sure = () => page.getByRole('button', { name: '确定' }).tap()
  async function choose(...names: string[]) {
    for (const name of names) await page.getByRole('radio', { name, exact: true }).tap()
    await sure()
  }

  let path = 'service/getServiceList'
  let lists = 0
  /** Checks the next request for the list by its fields that aren't empty, and which headings are marked. */
  async function asks(narrowed: object, ...marked: string[]) {
    const { fields } = (await server.heard(path, ++lists)).at(-1)!
    const { page: first, limit, ...sent } = Object.fromEntries(Object.entries(fields).filter(([, value]) => value))
    assert.deepEqual([first, limit, sent], ['1', '10', narrowed])
    for (const name of marked) await list.getByRole('tab', { name, exact: true, selected: true }).waitFor()
    assert.equal(await list.getByRole('tab', { selected: true }).count(), marked.length)
  }

  await page.getByRole('link', { name: '咨询服务' }).tap()
  await page.getByText('咨询服务列表').waitFor()
  await asks({ price: '0' }, '默认')
  const place = { province_id: '1', city_id: '2', region_id: '3', street_id: '5' }
  await press('地区')
  await choose('澄江省')
  await choose('澄溪市', '临禾区', '云杉街道')
  await asks({ price: '0', ...place }, '云杉街道')
  await press('价格')
  await asks({ price: '1', ...place }, '云杉街道', '价格')
  await press('价格')
  await asks({ price: '2', ...place }, '云杉街道', '价格')
  await press('分类')
  await page.getByText('取消').tap() // asks for nothing, and marks nothing
  await press('分类')
  await choose('房屋')
  await asks({ price: '2', classify_id: '5', ...place }, '云杉街道', '价格', '房屋')
  await list.getByText('陪开一次业主会').waitFor()
  await press('房屋')
  await choose('全部')
  await asks({ price: '2', ...place }, '云杉街道', '价格')
  await list.getByRole('textbox').fill('孩子')
  await list.getByRole('button', { name: '搜索' }).tap()
  await asks({ price: '2', keywords: '孩子', ...place }, '云杉街道', '价格')
  await press('默认')
  await asks({ keywords: '孩子' }, '默认')

  await openScreen(page, 'ProfessionalServicesLists', { service_type: 1 })
  await page.getByText('开发服务列表').waitFor()
  ;[path, lists] = ['service/getDevScienceList', 0]
  const service_type = '1'
  await asks({ service_type, price: '0' })
  await press('咨询次数')
  await asks({ service_type, seek_num: '1' }, '咨询次数')
  await press('价格')
  await asks({ service_type, price: '1' }, '价格')
})

test('what was collected opens as what it is, and is gone once it is given back', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/ProfessionalServicesMyCollection`)
  const kept = page.getByTestId('ProfessionalServicesMyCollection')
  for (const [tab, name, route, params] of [
    ['专业咨询', '看一份租房合同', 'DetailsOfConsultingServices', { id: 76010, service_type: 3 }],
    ['科创服务', '一页网站', 'ProfessionalServicesDevelopmentDetails', { id: 76081, service_type: 1 }],
  ] as const) {
    await kept.getByRole('tab', { name: tab }).tap()
    await kept.getByRole('link', { name }).first().tap()
    assert.deepEqual(await paramsOf(page, route), params)
    await page.goBack()
    await page.getByTestId(route).waitFor({ state: 'detached' })
  }

  await kept.getByRole('tab', { name: '专家智库' }).tap()
  await kept.getByRole('button', { name: '查看详情' }).first().tap()
  const expert = page.getByTestId('ProfessionalServicesExpertDetails')
  await expert.getByText('凌守正').waitFor()
  await expert.frameLocator('iframe').getByText('粮站做了三十六年会计').waitFor()
  await expert.getByRole('button', { name: '收藏' }).tap()
  await page.getByText('已取消收藏').waitFor()
  await expert.getByRole('button', { name: '在线咨询' }).tap()
  await page.getByTestId('ChatPages').waitFor()
  const [{ fields }] = await server.heard('service/getServiceChatInfo', 1)
  assert.deepEqual(fields, { service_id: '7604', service_type: '4', type: '2' })
  await page.goBack()
  await page.getByTestId('ChatPages').waitFor({ state: 'detached' })
  await page.goBack()
  await kept.getByText('凌守正').waitFor({ state: 'detached' })
  await kept.getByText('苗小禾').waitFor()
})

test('kinds of services may share an id, and rows may lack their kind or have their price elsewhere', async (t) => {
  const { page, server } = await openApp(t)
  const row = {
    id: 76010,
    is_ad: 2,
    service_type: 3,
    service_name: '看合同',
    service_price: '0.00',
    goods_price: '60.00',
  }
  const list = [row, { ...row, service_type: 1, service_name: '做网站' }, { ...row, is_ad: 3, service_name: '别的' }]
  await server.next({ path: 'service/index', code: 200, data: { list, count: 3 } })
  await page.goto(`${server.url}/#/ProfessionalServicesHome`)
  await page.getByRole('link', { name: /看合同.*60\.00/ }).waitFor()
  await page.getByRole('link', { name: '做网站' }).waitFor()
  assert.equal(await page.getByText('别的').count(), 0)

  const { service_type, ...withoutKind } = row
  await server.next({ path: 'service/getServiceList', code: 200, data: { list: [withoutKind], count: 1 } })
  await openScreen(page, 'ProfessionalServicesLists', { service_type })
  await page.getByTestId('ProfessionalServicesLists').getByRole('link', { name: '看合同' }).tap()
  assert.deepEqual(await paramsOf(page, 'DetailsOfConsultingServices'), { id: 76010, service_type })
})
