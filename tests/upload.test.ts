/*
 * Uploads pictures and videos through the page's own file choosers and checks what arrives. The
 * tests make single uploads fail, stall or be refused by means of `server.next`, then retry or
 * cancel them in the page. The requests heard and the stored files, fetched back by their paths,
 * show what the form really sent.
 */
import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import test from 'node:test'
import type { Page } from 'playwright-core'
import { button, openApp, openWidget } from './app'

const PICTURE = '/api/Common/addFlowUploadImg'
const VIDEO = '/api/Common/uploadVideo'

const png = readFileSync('assets/favicon.png')
/** Told apart by the number of bytes behind its end. */
const picture = (n: number) => ({
  name: `${n}.png`,
  mimeType: 'image/png',
  buffer: Buffer.concat([png, Buffer.alloc(n)]),
})
const video = { name: 'a.mp4', mimeType: 'video/mp4', buffer: Buffer.from('0123456789') }

async function choose(page: Page, option: string, files: (typeof video)[]) {
  // The wait has to begin before the tap, or the chooser could open unnoticed. An empty list
  // stands for a user who closes the chooser: the input gets its `cancel` event and no files.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, option).tap()])
  await (files.length ? chooser.setFiles(files) : chooser.element().dispatchEvent('cancel'))
}

test('pictures reach the form in the order of selection, without the failed and the surplus ones', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/Feedback`)
  await button(page, '添加图片').tap()
  await choose(page, '图库', [])
  await server.next({ path: PICTURE, drop: true })
  await choose(page, '图库', [picture(0)])
  await page.getByText('网络不给力请稍后再试').waitFor()
  await button(page, '重试').tap()
  await page.getByText('1/9').waitFor()

  await button(page, '添加图片').tap()
  // Slows down one upload of the batch. If arrival decided the order, this picture could end up
  // behind later ones.
  await server.next({ path: PICTURE, delay: 700 })
  // One picture is there already, so 1 to 8 fill the nine places, and 9 and 10 are surplus.
  // Deleting the second picture then removes number 1, which leaves 0 and 2 to 8.
  await choose(page, '图库', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(picture))
  await page.getByText('9/9').waitFor()
  assert.equal(await button(page, '添加图片').count(), 0)
  await button(page, '删除图片2').tap()
  await button(page, '确定').tap()

  const [{ fields }] = await server.heard('addUserFeedback', 1)
  const paths = String(fields.feedback_pic).split(',')
  // Taking the length of the plain image from the stored size gives back the number each picture
  // was made with.
  const stored = await Promise.all(paths.map(async (path) => (await (await fetch(path)).blob()).size - png.length))
  assert.deepEqual(stored, [0, 2, 3, 4, 5, 6, 7, 8])
  const [first, ...others] = await server.heard(PICTURE)
  assert.deepEqual(first.fields, { file_size: `${png.length}`, type: '8', is_water: '1', image: {} })
  // Nine more requests follow the dropped one: its retry and pictures 1 to 8. The surplus two are
  // never sent. The upload also carries no `usertoken` or `sign` header, although the buyer is
  // signed in.
  assert.deepEqual([others.length, first.headers.usertoken, first.headers.sign], [9, undefined, undefined])
})

test('a form waits for its video, and is usable after a refused and a cancelled one', async (t) => {
  const { page, server } = await openWidget(t, 'UploadForm', { user: 'buyer' })
  await page.clock.install()
  const add = async () => {
    await button(page, '添加视频').tap()
    await choose(page, '视频库', [video])
  }
  await server.next({ path: VIDEO, code: 2000, msg: '系统维护中' })
  await add()
  await page.getByText('上传失败').waitFor()

  await server.next({ path: VIDEO, delay: 60_000 })
  await button(page, '重试').tap()
  // The file has been sent, but its answer is held back for a minute. The progress stops short of
  // 100%, and the form must still count the upload as running.
  await page.getByText('99%').waitFor()
  await button(page, '提交').tap()
  await page.getByText('正在上传，请稍候').waitFor()
  await button(page, '取消上传').tap()

  await add()
  await page.getByText('1/1').waitFor()
  await button(page, '重新显示').tap()
  await button(page, '删除视频1').waitFor()
  assert.equal(await button(page, '添加视频').count(), 0)
  await page.clock.fastForward(2000)
  await button(page, '提交').tap()
  await page.getByText('提交成功').waitFor()
  const [{ fields }, ...more] = await server.heard('addUserFeedback')
  const piece = await fetch(String(fields.feedback_content), { headers: { Range: 'bytes=2-4' } })
  // A range includes both of its ends, so bytes 2 to 4 of "0123456789" are "234". That `more` is
  // empty shows that the press during the upload submitted nothing.
  assert.deepEqual([await piece.text(), more], ['234', []])
})

test('a refused camera leaves the album, and a shared code of its upload is heeded', async (t) => {
  const { page, server } = await openApp(t, { site: 'dist-gallery' })
  await page.goto(`${server.url}/?deny=camera,photos#ImageUploader`)
  await button(page, '上传图片').tap()
  await button(page, '拍照').tap()
  await page.getByText('请到应用管理中开启摄像头权限').waitFor()
  await server.next({ path: PICTURE, code: 2000, msg: '图片违规' })
  // The source is chosen without another tap on the upload button: the sheet must still be open
  // after the camera was refused.
  await choose(page, '图库', [picture(0)])
  await page.getByText('图片违规').waitFor()
  await button(page, '重试').tap()
  await page.locator('img[src$="/ovani/upload/1"]').waitFor({ state: 'attached' })
  // Index 1 is the retry after the refusal. This uploader sends 2 here, where the feedback form
  // sends 1.
  assert.equal((await server.heard(PICTURE))[1].fields.is_water, '2')

  // A slow upload takes no newer picture's place.
  await server.next({ path: PICTURE, delay: 60_000 })
  await button(page, '上传图片').tap()
  await choose(page, '图库', [picture(0)])
  await button(page, '图库').waitFor({ state: 'detached' })
  // With the upload still pending, this tap has to bring the notice to wait.
  await button(page, '上传图片').tap()
  await page.getByText('正在上传，请稍候').waitFor()
})
