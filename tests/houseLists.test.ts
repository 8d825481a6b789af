import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen } from './app'

const nowhere = { province_id: '', city_id: '', region_id: '', street_id: '' }
const everywhere = { province_id: '0', city_id: '0', region_id: '0', street_id: '0' }

/** A list with what it sends besides the area, and what is changed by a choice under a heading. */
const LISTS: [route: string, path: string, sent: object, choices: [heading: string, names: string[], object][]][] = [
  [
    'HouseTwoHand',
    'getSecondHouseList',
    { price_id: '', area_id: '', house_type: '' },
    [
      ['区域', ['全部'], everywhere],
      ['价格', ['50-80万'], { price_id: '4' }],
      ['50-80万', ['不限'], { price_id: '0' }],
      ['面积', ['80-100m²'], { area_id: '3' }],
      ['户型', ['3室', '2厅'], { house_type: '3,2,0' }],
    ],
  ],
  [
    'HouseLease',
    'getLeaseHouseList',
    { price_id: '', area_id: '', renovation_id: '', house_type: '' },
    [
      ['租金', ['500-1000元'], { price_id: '2' }],
      ['装修', ['精装'], { renovation_id: '3' }],
    ],
  ],
  [
    'HouseBusinessProperty',
    'getBusinessHouseList',
    { type: '1', area_id: '', house_type_id: '' },
    [
      ['性质', ['不限'], { nature_id: '0' }],
      ['类型', ['社区底商'], { house_type_id: '2' }],
    ],
  ],
  [
    'HouseNewBuilt',
    'getNewHouseList',
    { lat: '', lng: '', nature_id: '', price_id: '', house_status: '' },
    [
      ['性质', ['不限'], { nature_id: '0' }],
      ['均价', ['50-80万'], { price_id: '4' }],
      ['状态', ['在售'], { house_status: '2' }],
      ['在售', ['全部'], { house_status: '0' }],
    ],
  ],
  [
    'HouseBusinessTransfer',
    'getBusinessTransferList',
    { industry_id: '', price_id: '', house_mold: '' },
    [
      ['行业', ['餐饮美食'], { industry_id: '1' }],
      ['来源', ['中介'], { house_mold: '2' }],
      ['中介', ['全部'], { house_mold: '' }],
    ],
  ],
]

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()

async function choose(page: Page, heading: string, names: string[]) {
  await press(page, heading)
  for (const name of names) await page.getByRole('radio', { name, exact: true }).tap()
  await press(page, '确定')
}

test('each list sends what its headings show', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('deny', { location: true })
  await page.goto(server.url)
  for (const [route, path, sent, choices] of LISTS) {
    await openScreen(page, 'HomeIndex')
    await openScreen(page, route)
    let fields = { page: '1', limit: '10', keywords: '', ...nowhere, ...sent }
    const asked = async (count: number) => assert.deepEqual((await server.heard(path, count)).at(-1)!.fields, fields)
    await asked(1)
    for (const [i, [heading, names, changes]] of choices.entries()) {
      await choose(page, heading, names)
      fields = { ...fields, ...changes }
      await asked(i + 2)
    }
  }
  assert.deepEqual(server.log, [])
})

test('the further filters go out together, and are shown again', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/HouseLease`)
  const asked = async (count: number) => (await server.heard('getLeaseHouseList', count)).at(-1)!.fields.more
  const label = (name: string) => page.getByRole('group', { name: '标签' }).getByRole('checkbox', { name })
  assert.equal(await asked(1), undefined)

  await press(page, '更多')
  await press(page, '确定')
  const all = { house_mold: '0', is_has_video: '0', orientation_id: '0', type_id: '0', label_id: '0', label_ids: '0' }
  assert.deepEqual(await asked(2), all)

  await press(page, '更多')
  await label('电梯房').tap()
  await press(page, '确定')
  const labelled = (await asked(3)) as typeof all
  assert.notEqual(labelled.label_id, '0')
  assert.deepEqual(labelled, { ...all, label_id: labelled.label_id, label_ids: labelled.label_ids })

  await server.next({ path: 'house/selectOrientationList', code: 2000, msg: '系统维护中' })
  await press(page, '更多')
  await page.getByRole('checkbox', { name: '电梯房', checked: true }).waitFor()
  await press(page, '确定')
  const { orientation_id, ...others } = labelled
  assert.deepEqual(await asked(4), others)
})

test('another kind of property is asked for once, without the filters but with the search', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/HouseBusinessProperty`)
  await page.getByRole('textbox').fill('街')
  await press(page, '搜索')
  await choose(page, '区域', ['全部'])
  await choose(page, '类型', ['社区底商'])
  await page.getByRole('tab', { name: '厂房' }).tap()
  await page.getByRole('button', { name: '类型' }).waitFor({ state: 'detached' })
  await choose(page, '面积', ['50m²以下'])
  const sent = (await server.heard('getBusinessHouseList', 6)).map(({ fields }) => fields)
  const type3 = { page: '1', limit: '10', keywords: '街', ...nowhere, type: '3', house_type_id: '' }
  assert.deepEqual(sent.slice(4), [
    { ...type3, area_id: '' },
    { ...type3, area_id: '1' },
  ])
})

test('a new list begins with its first row, wherever the last one was left', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('homes', { count: 60 })
  await page.goto(`${server.url}/#/HouseHirePurchase`)
  const share = page.getByRole('button', { name: '分享' })
  await share.nth(5).scrollIntoViewIfNeeded()
  await page.getByRole('tab', { name: '求租', exact: true }).tap()
  await page.getByText('求购', { exact: true }).nth(1).waitFor({ state: 'detached' })
  assert.ok((await share.first().boundingBox())!.y > 200)
})
