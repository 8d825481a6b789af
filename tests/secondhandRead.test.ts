import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, paramsOf } from './app'

const field = (page: Page) => page.getByPlaceholder('请输入...', { exact: true })
/** The sign is filled once the post is collected. */
/** Also behind a waiting mark. */
const collected = (page: Page) =>
  page.getByRole('button', { name: '收藏', exact: true, includeHidden: true }).locator('[src*="collect_ok"]')

test('buyer and seller talk below a post, and then in a chat that begins with it', async (t) => {
  const { page: buyer, server } = await openApp(t, { user: 'buyer' })
  const { page: seller } = await openApp(t, { user: 'landlord', server })
  const address = `${server.url}/#/SmGoodsDetail?id=5004`
  await buyer.goto(address)
  await button(buyer, '评论').tap()
  await button(buyer, '发送').tap()
  await buyer.getByText('请输入您的评论内容~').waitFor()
  await field(buyer).fill('笔记能看清吗')
  await button(buyer, '发送').tap()
  await buyer.getByText('评论成功').waitFor()

  await seller.goto(address)
  await button(seller, '回复').tap()
  await field(seller).fill('红笔最清楚')
  await button(seller, '发送').tap()
  await seller.getByText('回复@豆豆妈：红笔最清楚').waitFor()
  await seller.clock.install()
  await button(seller, '点赞 0').first().tap()
  await button(seller, '取消点赞 1').waitFor()
  await seller.clock.fastForward(300) // or this is one double press
  await button(seller, '取消点赞 1').tap()
  await button(seller, '取消点赞 1').waitFor({ state: 'detached' })

  await button(buyer, '在线咨询').tap()
  await buyer.getByTestId('ChatPages').getByText('初级会计教材一套').waitFor()
  const { customData } = (await paramsOf(buyer, 'ChatPages')) as { customData: { goods_pic: unknown } }
  assert.equal(typeof customData.goods_pic, 'string')
  await buyer.goBack()
  await buyer.getByText('红笔最清楚').waitFor()
})

test('after a lost answer the next press doesn’t undo what the server has done', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/SmGoodsDetail?id=5008`) // collected long ago
  await collected(page).waitFor()
  await server.next({ path: 'hand/addCollectHandGoods', lose: true })
  await button(page, '收藏').tap()
  await collected(page).waitFor({ state: 'detached' })
  await page.clock.fastForward(300) // or this is one double press
  await button(page, '收藏').tap()
  await page.getByText('收藏成功').waitFor()
  await collected(page).waitFor()
})

test('a post and a reply are reported each in its own way', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/SmGoodsDetail?id=5008`)
  const report = async (nth: number, reason: string, text?: string) => {
    await button(page, '举报').nth(nth).tap()
    await page.getByRole('radio', { name: reason }).tap()
    if (text) await page.getByPlaceholder('请输入其他原因...').fill(text)
    await page.clock.fastForward(2000)
    await button(page, '提交').tap()
    await page.getByText('后台已成功收到您的举报信息').waitFor()
    await button(page, '确定').tap()
    await page.getByTestId('SmGoodsReport').waitFor({ state: 'detached' })
  }
  await report(0, '虚假信息')
  await report(2, '其他', '骗人')
  assert.deepEqual(
    (await server.heard('hand/addReportLog')).map(({ fields }) => fields),
    [
      { id: '5008', type: '1', reason_id: '2', reason: '' },
      { id: '4332', type: '2', reason_id: '0', reason: '骗人' },
    ],
  )
})

test('what is taken down while somebody reads it says so when they come back', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/SmGoodsDetail?id=5008`)
  await button(page, '举报').first().tap()
  await page.getByTestId('SmGoodsReport').waitFor()

  const { page: administrator } = await openApp(t, { user: 'administrator', server })
  await administrator.goto(`${server.url}/#/SmGoodsDetail?id=5008`)
  await button(administrator, '下架').tap()
  await button(administrator, '下架').last().tap()
  await administrator.getByText('下架成功').waitFor()

  await page.goBack()
  await page.getByText('已经被下架了哦，换个看看吧~').waitFor()
  assert.equal(await button(page, '在线咨询').count(), 0)
})

test('a post isn’t gone because the login is, but whoever can no longer collect it learns that it is', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/SmGoodsDetail?id=5008`)
  await button(page, '举报').first().tap()
  await page.getByTestId('SmGoodsReport').waitFor()
  await server.next({ path: 'hand/getHandGoodsDetailInfo', code: 50008 })
  await page.goBack()
  await page.getByTestId('HomeLogin').waitFor()
  assert.equal(await page.getByText('已经被下架了哦').count(), 0)
  await page.goBack()

  await server.control('reviewSecondhand', { id: 5008, answer: 'takenDown' })
  await button(page, '收藏').tap()
  await page.getByText('已经被下架了哦，换个看看吧~').waitFor()
})
