import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { openApp, opened, openWidget, pull, scrollTo } from './app'

test('what the regional feed draws itself opens its screen', async (t) => {
  const { page } = await openWidget(t, 'HomeComponentFeed', { user: 'buyer' })
  const link = (name: string | RegExp) => page.getByRole('link', { name })
  const taps: [Locator, RegExp][] = [
    [link('详情'), /^InformationDetail {"id":\d+,"type":1}$/],
    [link(/^￥/), /^localECommerceGoodDetail {"goods_id":\d+,"activity_type":2,"source_page_title":"首页"}$/],
    [page.getByText('电商直播').locator('../..').getByRole('link'), /^LocalECommerceLiveUserRoom {"live_id":\d+}$/],
    [link('更多澄溪好物'), /^LocalECommerceNormalGood {"collection_id":118,"type":1}$/],
    [link('点击查看更多'), /^LocalECommerceNormalGood {"collection_id":119,"type":1}$/],
    [link('更多本地资讯'), /^LocalInformation/],
    [link('评论'), /^(InformationDetail {"id":\d+,"type":1}|VideoComment {"id":\d+})$/],
  ]
  for (const [target, screen] of taps) {
    await (await scrollTo(page, target)).tap()
    assert.match(await opened(page), screen)
  }
  await scrollTo(page, page.getByText('我是有底线的~'))
})

test('blocks that are unknown, switched off or incomplete leave the others standing', async (t) => {
  const { page, server } = await openApp(t)
  const goods = ['礼包一', '礼包二'].map((goods_name, goods_id) => ({ goods_id, goods_name, goods_price: 9 }))
  const list = [
    null,
    { component_id: 6, info: { collection_id: 5, goods_status: 2 }, list: [{ goods_name: '已关闭' }] },
    { component_id: '6', info: { collection_id: '117', goods_status: 2 }, list: goods },
    ...[99, 1, 4, 7, 8, 11, 14].map((component_id) => ({ component_id })),
    { component_id: 3, list: ['第一条', '第二条'].map((news_name, id) => ({ id, news_name })) },
  ]
  await page.route(/migrantIndex/, (route) => route.fulfill({ json: { code: 200, list } }))
  await page.goto(`${server.url}/#/MWToBHome`)
  await page.getByRole('link', { name: '第二条' }).waitFor()
  await page.getByText('礼包一').waitFor()
  assert.equal(await page.getByText(/礼包二|已关闭/).count(), 0)
})

test('a pull on the migrant workers’ page asks again for its title and its blocks', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/MWToBHome`)
  await page.getByRole('heading', { name: '澄溪返乡创业' }).waitFor()
  await page.getByText('找工作').waitFor()
  const asked = ['getCustomTitle', 'migrantIndex'].map((path) => page.waitForRequest(new RegExp(path)))
  await pull(page, page.getByText('找工作'))
  await Promise.all(asked)
})
