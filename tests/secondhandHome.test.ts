import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen, paramsOf } from './app'

test('the headings say what the list is asked with', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/#/SmHome`)
  const heading = (name: string) => page.getByRole('tab', { name, exact: true })
  const choose = async (from: string, option: string) => {
    await heading(from).tap()
    await page.getByRole('radio', { name: option, exact: true }).tap()
  }
  const label = (name: string) => page.getByRole('checkbox', { name, exact: true })

  let lists = 1
  /** Checks the next request for the list, and which headings are marked. */
  async function asks(order: string, label_id: RegExp, car_type: string, ...marked: string[]) {
    const { fields } = (await server.heard('getHandGoodsList', ++lists)).at(-1)!
    assert.deepEqual([fields.order, fields.car_type], [order, car_type])
    assert.match(String(fields.label_id), label_id)
    for (const name of marked) await page.getByRole('tab', { name, exact: true, selected: true }).waitFor()
    assert.equal(await page.getByRole('tab', { selected: true }).count(), marked.length + 2) // and the kind, and the foot's
  }

  await choose('标签', '母婴')
  await asks('', /^\d+$/, '', '综合', '母婴')
  await choose('综合', '最新')
  await asks('1', /^\d+$/, '', '最新', '母婴')
  await choose('最新', '最新')
  await asks('', /^$/, '', '综合')
  for (const [order, marked] of [
    ['5', '价格'],
    ['6', '价格'],
    ['', '综合'],
  ]) {
    await heading('价格').tap()
    await asks(order, /^$/, '', marked)
  }

  await choose('综合', '最新')
  await asks('1', /^$/, '', '最新')
  await heading('二手车辆').tap()
  await asks('', /^$/, '', '综合')
  await choose('综合', '最新')
  await asks('1', /^$/, '', '最新')

  await heading('标签').tap()
  await label('一手车').tap()
  await label('省油').tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await asks('1', /^\d+,\d+$/, '1', '最新', '标签')
  await heading('标签').tap()
  await page.getByRole('checkbox', { name: '省油', checked: true }).tap()
  await heading('非机动车').tap()
  await label('可试骑').waitFor()
  await page.getByRole('button', { name: '确定' }).tap()
  await asks('1', /^$/, '2', '最新', '标签')
  await choose('最新', '最热')
  await asks('2', /^$/, '2', '最热', '标签')
  await choose('最热', '最热')
  await asks('', /^$/, '', '综合')
})

test('the nearest come first once the phone knows where it is, and adverts stand in the list alone', async (t) => {
  const { page, server } = await openApp(t, { geolocation: { latitude: 30.2, longitude: 119.9 } })
  await page.goto(`${server.url}/#/SmHome`)
  const market = page.getByTestId('SmHome') // the app's home below it has posts, too
  const advert = market.getByRole('link', { name: '广告' })
  const distances = market.getByText(/^[\d.]+k?m$/)
  await market.getByText('￥').first().waitFor()
  assert.deepEqual([await distances.count(), await advert.count()], [0, 0])

  await page.context().grantPermissions(['geolocation'])
  await page.getByRole('tab', { name: '距离' }).tap()
  await distances.first().waitFor()
  const metres = (await distances.allInnerTexts()).map((text) => parseFloat(text) * (text.endsWith('km') ? 1000 : 1))
  assert.deepEqual(
    metres,
    metres.toSorted((a, b) => a - b),
  )
  await page.getByRole('button', { name: '切换布局' }).tap()
  await advert.first().waitFor()
})

test('the plus asks what to post, and a call reaches the open home', async (t) => {
  const { page, server } = await openPhone(t, 'buyer', 'SmHome')
  const question = page.getByRole('dialog', { name: '请选择你要发布的类别' })
  const plus = page.getByRole('tab', { name: '发布' })

  // It doesn't wait for the server, which may still refuse.
  const refuse = await server.hold('common/getUserExamineStatusInfo', { code: 2000, msg: '暂时不能发布' })
  await plus.tap()
  await question.waitFor()
  await Promise.all([page.getByText('暂时不能发布').waitFor(), refuse()])
  await question.waitFor({ state: 'detached' })

  await openScreen(page, 'SmHome', { goods_type: 2, bottomMenuClickStatus: true })
  await page.getByRole('tab', { name: '二手车辆', selected: true, includeHidden: true }).waitFor()
  await question.getByRole('button', { name: '二手物品' }).tap()
  assert.deepEqual(await paramsOf(page, 'SmPublish'), { type: 1 })
  await page.goBack()
  await page.getByTestId('SmPublish').waitFor({ state: 'detached' })
  assert.equal(await question.count(), 0)
})
