import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { openApp, openScreen, scrollTo } from './app'

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap()

const idsOf = (rows: { log_id: number }[]) => rows.map((row) => row.log_id)

test('12 of 25 collected goods are deleted across pages, and stay chosen while the server refuses', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  // Only the rows near the window are drawn, so the whole list is known from the answers.
  let answers: Promise<{ list: { log_id: number; goods_name: string }[] }>[] = []
  page.on('response', (answer) => {
    if (answer.url().includes('getMyCollectGoodsList')) answers.push(answer.json())
  })
  const loaded = async () => (await Promise.all(answers)).flatMap(({ list }) => list)
  await page.goto(server.url)
  await openScreen(page, 'LocalECommerceMyCollect')
  await page.getByRole('tab', { name: '有优惠' }).tap({ trial: true })
  await scrollTo(page, page.getByText('旧书盲选五本'))
  await page.getByRole('tab', { name: '编辑' }).tap()
  await tap(page, '删除')
  await page.getByText('请选择商品').waitFor()

  const all = await loaded()
  answers = []
  assert.equal(all.length, 25)
  const [kept, chosen] = [all.slice(0, 13), all.slice(13)]
  for (const { goods_name: name } of [...chosen].reverse())
    await (await scrollTo(page, page.getByRole('checkbox', { name, exact: true }))).tap()

  await server.next({ path: 'shop/delMyCollect', code: 2000, msg: '系统维护中' })
  await tap(page, '删除')
  await page.getByText('系统维护中').waitFor()
  await tap(page, '删除')
  await page.getByRole('checkbox', { name: '全选' }).waitFor({ state: 'detached' })
  const [, deletion] = await server.heard('shop/delMyCollect', 2)
  assert.deepEqual(deletion?.fields, { log_id: idsOf(chosen).join() })

  await scrollTo(page, page.getByText(kept.at(-1)!.goods_name))
  assert.deepEqual(idsOf(await loaded()), idsOf(kept))
})

test('a coupon box whose payment is given up brings nothing, and its voucher once it is paid', async (t) => {
  const { page, server } = await openApp(t, { user: 'courier' })
  async function buy(answer: '取消' | '支付') {
    await openScreen(page, 'LocalECommerceCouponList')
    await tap(page, '购买¥45.00')
    await tap(page, '立即支付')
    await tap(page, answer)
    await page.getByRole('button', { name: answer, exact: true }).waitFor({ state: 'detached' })
  }
  const openVouchers = () => openScreen(page, 'LocalECommerceMyVoucher', { userStatus: 9 })
  await page.goto(server.url)

  await buy('取消')
  assert.equal(await page.getByText('购买成功！').count(), 0)
  await openVouchers()
  await page.getByText('数据努力更新中！').waitFor()

  await buy('支付')
  await page.getByText('购买成功！').waitFor()
  await openVouchers()
  const use = page.getByRole('button', { name: '去使用' })
  await use.first().waitFor()
  assert.equal(await use.count(), 1)
})
