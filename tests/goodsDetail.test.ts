import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { sampleUser } from '../server/region/users'
import { openApp, openPhone, openServer, paramsOf, signIn } from './app'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last()
const see = (page: Page, text: string) => page.getByText(text, { exact: true }).first().waitFor()

test('the chosen specification outlasts its picker and goes to the checkout', async (t) => {
  const { page, sent } = await openPhone(t, 'buyer', 'localECommerceGoodDetail', { goods_id: 2068, live_id: 7 })
  await button(page, '已选：原味, 1件').tap()
  await page.getByRole('radio', { name: '草莓味' }).tap()
  await see(page, '已选：草莓味, 1件')
  await button(page, '加入购物车').tap()
  await see(page, '已加入购物车')
  await page.getByRole('radio').first().waitFor({ state: 'detached' })
  await page.clock.fastForward(2100) // the press guard

  await button(page, '立即购买').tap()
  await see(page, '已选：草莓味')
  await button(page, '增加').tap()
  await see(page, '已选：草莓味, 2件')
  await button(page, '立即购买').tap()
  assert.deepEqual(await paramsOf(page, 'LocalECommerceConfirmOrder'), {
    goods_id: 2068,
    goods_spec: 2,
    goods_spec_id: 206802,
    goods_num: 2,
    goods_type: 1,
    live_id: 7,
    user_coupon_id: '',
    comeType: 1,
  })

  const before = (await sent('getGeneralGoodsDetailInfo')).length
  await page.goBack()
  const asked = await sent('getGeneralGoodsDetailInfo', before + 1) // what was bought is no longer in stock
  assert.equal(asked.at(-1)!.goods_spec_id, '206802')
})

test('a seckill starts and ends while it is watched', async (t) => {
  const server = await openServer(t)
  await server.control('activity', { goods_id: 2021, starts: 10 * 60, ends: 30 * 60 })
  const { page, pass } = await openPhone(t, 'buyer', 'localECommerceGoodDetail', { goods_id: '2021' }, server)
  await see(page, '距离开始时间')

  await pass(11)
  await see(page, '距离结束时间')
  await see(page, '￥99')

  await pass(20)
  await page.getByText('距离结束时间').waitFor({ state: 'detached' })
  await see(page, '￥148')
  assert.equal(await page.getByText('￥99', { exact: true }).count(), 0)
})

test("a help link asks a friend each time it is opened, never its sender, and the friend's help counts", async (t) => {
  const { page: sender, server } = await openApp(t, { user: 'buyer' })
  const link = `${server.url}/#/assistance?goods_id=2120&assistance_id=9701&user_id=${sampleUser('buyer').id}&needHelp=true`
  await sender.goto(link)
  await button(sender, '助力后价').waitFor()
  assert.equal(await button(sender, '帮Ta助力').count(), 0)

  const { page: friend } = await openApp(t, { server })
  await friend.goto(link)
  await button(friend, '关闭').tap()
  await button(friend, '帮Ta助力').waitFor({ state: 'detached' })
  await friend.goto(link)
  await button(friend, '帮Ta助力').tap()
  await signIn(friend, server, sampleUser('expert').phone)
  await button(friend, '帮Ta助力').tap()
  await see(friend, '谢谢您的助力~')

  await button(sender, '助力后价').tap()
  await button(sender, '立即购买').waitFor()
})
