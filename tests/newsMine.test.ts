/*
 * Checks a user's own lists of collections, comments, followed accounts and likes, above all that
 * an entry leaves once the server agrees or its state changes on another screen. Each test opens a
 * list, acts on an entry or its detail page, and compares the list with the requests that the
 * server heard. A refusal prepared with `server.next` is used up by one request, so the same
 * action can then be tried again with success. Where an entry should vanish, some tests also look
 * for a neighbour, because an empty list would pass as well.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, paramsOf, scrollTo, swipe } from './app'

test('after reading, the 20th of 25 collections stands where it stood; it leaves once the server lets it go', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/MyCollection`)
  const row = page.getByRole('link', { name: '石桥镇的露天电影，放到第四十年' })
  await page.getByRole('link').first().waitFor()
  await scrollTo(page, row)
  // The wheel may leave it some pixels from where it will be drawn at last.
  await row.evaluate((link) => link.scrollIntoView({ block: 'end' }))
  // Measured after the last scroll, as the whole box is compared later, position and size alike.
  const before = await row.boundingBox()
  // The number of requests up to now, from which those made after the return are counted.
  const asked = (await server.heard('getMyCollectList')).length

  await row.tap()
  assert.deepEqual(await paramsOf(page, 'InformationDetail'), { id: 2031, type: 1 })
  await page.goBack()
  await page.getByTestId('InformationDetail').waitFor({ state: 'detached' })
  // Waits for three further requests, so that the position is compared after the list has been
  // fetched again and not on its old drawing.
  await server.heard('getMyCollectList', asked + 3)
  assert.deepEqual(await row.boundingBox(), before)

  await server.next({ path: 'localInformation/delMyCollect', code: 2000, msg: '系统维护中' })
  const remove = page.getByRole('button', { name: '删除' })
  // The first round meets the refusal and must leave the row in place, or the second would have
  // nothing to swipe.
  for (const said of ['系统维护中', '取消收藏']) {
    await swipe(row)
    // Many nested blocks hold both the row and a delete button. The last in document order is the
    // innermost, so the button belongs to this row.
    await page.locator('div').filter({ has: row }).filter({ has: remove }).last().getByRole('button').first().tap()
    await page.getByText(said).waitFor()
  }
  await row.waitFor({ state: 'detached' })
  const removed = await server.heard('delMyCollect')
  // Index 1 is the request that succeeded; index 0 was refused.
  assert.deepEqual({ ...removed[1].fields }, { collect_type: '1', id: '2031' })
})

test('answers and deletions of comments name the kind of news that they are about', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/InformationMyComment`)
  // Finds the innermost block that holds both the words and a button to answer or delete, which
  // keeps the buttons of neighbouring comments out.
  const comment = (words: string) =>
    page
      .locator('div')
      .filter({ hasText: words })
      .filter({ has: page.getByRole('button', { name: /^(回复|删除)$/ }) })
      .last()
  // The two comments belong to different kinds of news, so their answers have to go to different
  // paths.
  const answers = [
    { to: '今晚亮一点', path: 'addCommentReply', review_id: '4510' },
    { to: '现场那三成里', path: 'addNoticeReply', review_id: '4524' },
  ]
  for (const { to, path, review_id } of answers) {
    await comment(to).getByRole('button', { name: '回复' }).tap()
    await page.getByRole('textbox').fill(`谢谢，${to}`)
    await page.getByRole('button', { name: '发送' }).tap()
    const [{ fields }] = await server.heard(path, 1)
    assert.deepEqual({ ...fields }, { review_id, review_content: `谢谢，${to}` })
    // The next answer may begin only when this input has closed, or its text could land in the old
    // one.
    await page.getByRole('textbox').waitFor({ state: 'detached' })
  }

  await page.getByRole('tab', { name: '我的评论' }).tap()
  const deletions = [
    { words: '能不能留几个给老师', news_type: '2', id: '4523' },
    { words: '昨晚数到六十七只', news_type: '1', id: '4509' },
  ]
  // What remains in `sent` besides the words is exactly what the request must contain, no more and
  // no less.
  for (const { words, ...sent } of deletions) {
    await comment(words).getByRole('button', { name: '删除' }).tap()
    await page.getByText('确认', { exact: true }).tap()
    await page.getByText(words).waitFor({ state: 'detached' })
    await page.getByText('删除成功').waitFor({ state: 'detached' }) // until then the list takes no further one
    assert.deepEqual({ ...(await server.heard('delMyReview')).at(-1)!.fields }, sent)
  }
})

test('an account shows whether it is followed once that is known, and leaves the list of those that are', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/InformationAttention`)
  const account = page.getByRole('link', { name: '临禾区图书馆' })
  // Only the account's details are refused; its news still load, which the wait for a title below
  // confirms.
  await server.next({ path: 'localInformation/getUserDetail', code: 2000, msg: '系统维护中' })
  await account.tap()
  const follow = page.getByTestId('institutionDetail').getByRole('button', { name: '关注' })
  await page.getByText('“一本书换一盆花”活动通知').waitFor()
  // The name matches in part, so neither '+关注' nor '取消关注' may be offered while the state is
  // unknown.
  assert.equal(await follow.count(), 0)
  await page.getByText('点此重试').tap()
  await follow.tap()
  await page.getByText('取消关注', { exact: true }).waitFor()
  // The account was followed, so one tap ends that and the button offers to follow again.
  await page.getByRole('button', { name: '+关注' }).waitFor()
  await page.goBack()
  await account.waitFor({ state: 'detached' })
  // Another account is still listed, so the list has not simply come up empty.
  await page.getByRole('link', { name: '青澜街道办事处' }).waitFor()
})

test('a video whose like is taken back on its page has left the likes', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/MyLike`)
  const video = page.getByRole('link', { name: '云杉农贸市场凌晨四点的样子' })
  await video.tap()
  // The search is limited to the video's own page, as the list beneath may have like buttons too.
  await page.getByTestId('VideoComment').getByRole('button', { name: '点赞' }).tap()
  await page.getByText('取消点赞').waitFor()
  await page.goBack()
  await video.waitFor({ state: 'detached' })
  // A second liked video has to remain, which tells a removal from a list that failed to load.
  await page.getByRole('link', { name: '晴耕合作社招摘草莓的人' }).waitFor()
})
