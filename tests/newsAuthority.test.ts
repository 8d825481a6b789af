/*
 * Publishes, edits and deletes an institution's news and moderates its comments, while a second
 * page checks what readers or another phone see. Two logins are involved: the user's, given to
 * `openApp` or renewed by `signIn`, and the institution's, entered by `actFor`. The helpers write
 * a release or add a block to it but leave publishing to the test, so that it can upset the server
 * in between. Pages share one server but each has its own clock, which has to be installed before
 * `press` can move it.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, openScreen, pickPictures, type Server, signIn } from './app'

/** After a press all buttons rest for a moment. */
async function press(page: Page, name: string) {
  // Moves the page's clock past that rest without waiting for real. The last button of the name is
  // taken because a dialog or newer screen comes after what it covers.
  await page.clock.fastForward(2000)
  await button(page, name).last().tap()
}

/** Signs in to an institution's account, on the page that is open or about to. */
async function actFor(page: Page, server: Server, name: string) {
  // The server answers with name and password in one line, parted by a space.
  const account = await (await server.control('account', { name })).text()
  const [user_name, password] = account.trim().split(' ')
  await page.getByPlaceholder('用户名').fill(user_name)
  await page.getByPlaceholder('密码').fill(password)
  await press(page, '登录')
  // Returns only when the login screen has gone, so the next step meets the page behind it.
  await page.getByText('权威发布登录').waitFor({ state: 'detached' })
}

async function addBlock(page: Page, text: string, pictures = 0) {
  await button(page, '添加详情').tap()
  const editor = page.getByTestId('AddDetaill')
  await editor.getByRole('textbox').fill(text)
  if (pictures) {
    // The release below has a button of the same name, hence the last one.
    await button(page, '添加图片').last().tap()
    await pickPictures(page, pictures)
    // The counter tells that the pictures have arrived; with two of them it reads 2/9.
    await editor.getByText(`${pictures}/9`).waitFor()
  }
  await press(page, '保存')
  await editor.waitFor({ state: 'detached' })
}

/**
 * Gives the release a title and one picture, but doesn't publish it.
 */
async function write(page: Page, title: string) {
  await page.getByPlaceholder('必填').fill(title)
  await button(page, '添加图片').tap()
  await pickPictures(page)
  await button(page, '删除图片1').waitFor()
}

test('a release survives a failed upload and a lost answer, and is read, edited and deleted', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/AuthorityReleaseList`)
  // Nobody is signed in to an account yet.
  await press(page, '发布')
  await actFor(page, server, '青澜街道')
  await write(page, '老年食堂周六试吃')

  const video = { name: 'a.mp4', mimeType: 'video/mp4', buffer: Buffer.from('0123456789') }
  // Breaks off the next upload. '重试' then has to send the chosen file again without another visit
  // to the file chooser.
  await server.next({ path: '/api/Common/uploadVideo', drop: true })
  await button(page, '添加视频').tap()
  // The wait for the chooser starts together with the tap, or its event could be missed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, '视频库').tap()])
  await chooser.setFiles(video)
  await button(page, '重试').tap()
  await button(page, '删除视频1').waitFor()

  // Text alone, pictures alone and both together; then the first block's text is replaced before
  // anything is published.
  await addBlock(page, '第一段')
  await addBlock(page, '', 2)
  await addBlock(page, '第三段', 1)
  await button(page, '编辑').first().tap()
  await page.getByTestId('AddDetaill').getByRole('textbox').fill('周六上午十点开饭')
  await press(page, '保存')

  // The release gets stored but its answer is lost. The next press has to edit that release, as
  // '修改成功' shows, and not add a second one.
  await server.next({ path: 'localInformation/addGovernmentNoticeMag', lose: true })
  await press(page, '发布')
  await page.getByText('不会重复发布').waitFor()
  await button(page, '确定').tap()
  await press(page, '发布')
  await page.getByText('修改成功').waitFor()
  const row = page.getByRole('link').filter({ hasText: '老年食堂周六试吃' })
  await row.waitFor()
  assert.equal(await row.count(), 1)
  const { id } = (await server.heard('editGovernmentNoticeMag'))[0].fields

  const reader = await openApp(t, { server })
  await reader.page.goto(`${server.url}/#/InformationDetail?id=${id}&type=3`)
  await reader.page.getByText('周六上午十点开饭').waitFor()

  // What is there stays, but for the block that is taken out.
  await row.tap()
  // The second block goes, and the last '删除' is the one that confirms it.
  await button(page, '删除').nth(1).tap()
  await button(page, '删除').last().tap()
  await press(page, '发布')
  await page.getByTestId('AuthorityRelease').waitFor({ state: 'detached' })
  const [first, second] = (await server.heard('editGovernmentNoticeMag', 2)).map(({ fields }) => fields)
  // Skips the middle block: the second edit must equal the first in every field except for that
  // gap.
  const [text, , last] = Object.values(first.information_detail!)
  assert.deepEqual(second, { ...first, information_detail: [text, last] })

  await button(page, '删除').first().tap()
  await button(page, '删除').last().tap()
  await row.waitFor({ state: 'detached' })
  // The reader's page was loaded before the deletion and has to ask again to learn of it.
  await reader.page.reload()
  await reader.page.getByText('内容不存在或已删除').first().waitFor()
})

test('text and pictures outlast both logins, and a release that somebody else has deleted', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/LoginLocaInformation?scene=2`)
  await actFor(page, server, '青澜街道')
  await write(page, '停水通知')

  // Refuses the first attempt for want of the user's login. After signing in, the same text and
  // picture must go out without being entered again.
  await server.next({ path: 'localInformation/addGovernmentNoticeMag', code: 5002, msg: '请先登录' })
  await press(page, '发布')
  await signIn(page, server, '19900005630')
  await press(page, '发布')
  await page.getByText('发布成功').waitFor()

  await openScreen(page, 'AuthorityReleaseList')
  await page.getByRole('link').filter({ hasText: '停水通知' }).tap()
  // Added on the first phone but not yet published when the other phone deletes the release.
  await addBlock(page, '明晚十点起')
  // Another phone of the same user deletes it and signs out.
  const other = await openApp(t, { user: 'buyer', server })
  await other.page.clock.install()
  await other.page.goto(`${server.url}/#/AuthorityReleaseList`)
  await other.page.getByText('点此重试').tap()
  await actFor(other.page, server, '青澜街道')
  await button(other.page, '删除').first().tap()
  await button(other.page, '删除').last().tap()
  await other.page.getByText('停水通知').waitFor({ state: 'detached' })
  await openScreen(other.page, 'LocalInformationUser')
  await other.page.getByText('退出', { exact: true }).tap()
  await other.page.getByText('退出成功').waitFor()

  // The other phone's sign-out holds here as well, so the institution's login comes first, and
  // only then the news that the release is gone.
  await press(page, '发布')
  await actFor(page, server, '青澜街道')
  await page.getByText('这条内容已不存在').waitFor()
  // Publishes what is still on the screen as a new release.
  await button(page, '发布').last().tap()
  await page.getByText('发布成功').waitFor()
  // The first of the three requests is the refused one and is skipped. `again` has to repeat the
  // picture of `first` and add the block.
  const [, first, again] = await server.heard('addGovernmentNoticeMag', 3)
  const { information_pic, ...rest } = first.fields
  assert.deepEqual(rest, { information_name: '停水通知', information_video: '', video_pic: '', is_review: '1' })
  const information_detail = [{ information_text: '明晚十点起' }]
  assert.deepEqual(again.fields, { ...rest, information_pic, information_detail })
})

test('what a moderator hides or deletes is gone for readers, and answers are the institution’s', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/LoginLocaInformation`)
  await actFor(page, server, '青澜街道')
  await openScreen(page, 'InteractionDetail', { id: 2051 })
  const reader = await openApp(t, { server })
  await reader.page.goto(`${server.url}/#/InformationDetail?id=2051&type=3`)
  // Makes sure that the comment was visible to readers beforehand, so its absence later comes from
  // the moderation.
  await reader.page.getByText('软饭我举手').waitFor()

  // The second of the replies to the second comment.
  await button(page, '隐藏评论').nth(3).tap()
  await button(page, '显示评论').waitFor()
  await button(page, '删除').nth(2).tap()
  await page.getByText('您确认要删除此项回复吗？').waitFor()
  await button(page, '删除').last().tap()
  await page.getByText('我妈也是').waitFor({ state: 'detached' })
  await button(page, '回复').first().tap()
  // The placeholder names the person answered, which shows that the reply goes to the right
  // comment.
  await page.getByPlaceholder('我也说两句/回复@水生').fill('欢迎来尝尝')
  await button(page, '发送').tap()
  await page.getByText('欢迎来尝尝').waitFor()

  await reader.page.reload()
  // The new reply proves that the page has loaded, so the counts of 0 after it mean something.
  await reader.page.getByText('欢迎来尝尝').waitFor()
  for (const gone of ['软饭我举手', '我妈也是']) assert.equal(await reader.page.getByText(gone).count(), 0)
  // The reply is signed with the institution's name, although the buyer's login is in use too.
  await reader.page.getByText('青澜街道', { exact: true }).last().waitFor()
})
