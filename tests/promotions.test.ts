/*
 * Shows how an invitation is made on the promotions page and who may make one. The poster, the
 * copied text and the shared link carry the number of a log entry, so the first test follows that
 * number from the code's request to the link. The second walks a job seeker through what is open
 * to all and what first needs an application as shopkeeper.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openScreen, paramsOf } from './app'
import { codeShown } from './scan'

test('a shopkeeper invites people: with the text and its link, by the poster, and never without its log', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopkeeper', permissions: ['clipboard-read', 'clipboard-write'] })
  await page.goto(`${server.url}/#/PromotionMakeMoney`)
  const promotion = page.getByRole('link', { name: '金秋简历拉新' })
  await promotion.tap()
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap()
  const dialog = page.getByRole('dialog', { name: '邀请新人' })

  // One that comes late covers no other screen.
  const letGo = await server.hold('/api/wechat/v1/createWechatCode')
  await tap('邀请新人')
  await openScreen(page, 'PromotionMakeMoney')
  await letGo(page)
  await promotion.tap()

  await server.next({ path: '/api/wechat/v1/createWechatCode', code: 400, msg: '二维码生成失败' })
  await tap('邀请新人')
  await page.getByText('二维码生成失败').waitFor()
  await tap('邀请新人')
  await dialog.getByText('￥24.00').waitFor()
  const [text, link] = (await page.evaluate(() => navigator.clipboard.readText())).split('\r')
  assert.match(text, /^在澄溪找工作不用跑远/)
  // The third request is the one that succeeded, after the held one and the refused one.
  const [, , { fields }] = await server.heard('createWechatCode')
  // The scene ends in the number of the log entry, behind the user and the platform:
  // "1-1-1016-3-57" would give 57. The copied link must name the same one.
  const log_id = Number(/^1-1-1016-3-(\d+)$/.exec(String(fields.scene))?.[1])
  assert.ok(link.includes(`&log_id=${log_id}&user_id=1016&`))

  // Without its entry nothing may be shared, so the first tap ends with the message.
  await server.next({ path: 'welfare/addShareLog', code: 400, msg: '分享失败' })
  await tap('分享朋友')
  await page.getByText('分享失败').waitFor()
  await tap('分享朋友')
  const page_info = 'AdvertiseAddResumeWhite?type=1&join_type=1&platformid=3'
  // The share has an entry of its own, and the refused attempt used up no number, hence exactly
  // one more than the poster's.
  await page.getByText(`${page_info}&log_id=${log_id + 1}&user_id=1016&release_type=1`).waitFor()
  assert.equal(await dialog.count(), 0)
  await tap('关闭')

  await tap('邀请新人')
  await codeShown(dialog)
  await Promise.all([page.waitForEvent('download'), tap('保存图片')])
  await page.getByText('图片已保存到相册').waitFor()
  assert.equal(await dialog.count(), 0)
})

test('what only shopkeepers may do leads all others to the application', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  await page.goto(`${server.url}/#/PromotionMakeMoney`)
  // The same buttons stand on several promotions, so they are looked for within the article that
  // has the name.
  const of = (promotion: string, name: string) =>
    page.getByRole('article').filter({ hasText: promotion }).getByRole('button', { name })

  await of('周末零工全民推荐', '收益详情').tap()
  assert.deepEqual(await paramsOf(page, 'PromontionDetail'), { activity_id: 4604, activity_type: 2 })
  await openScreen(page, 'PromotionMakeMoney')

  // Not before the server has told who they are.
  await server.next({ path: 'common/getUserInfo', drop: true })
  // The user's data got lost, so this tap ends in a network message. The same tap then asks again
  // and leads to the offer to apply.
  await of('青澜工厂招工推荐官', '推荐职位').tap()
  await page.getByText('网络').waitFor()
  await of('青澜工厂招工推荐官', '推荐职位').tap()
  await page.getByRole('button', { name: '再看看' }).tap()
  await of('金秋简历拉新', '收益详情').tap()
  await page.getByRole('button', { name: '去申请' }).tap()
  await page.getByTestId('ApplyShopkeeper').waitFor()
})
