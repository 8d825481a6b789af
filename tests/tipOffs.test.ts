/*
 * Sends one tip-off three times: without a title, with the answer lost on the way, and at last
 * with success. The form stays open with its text and pictures in between, so the requests can be
 * compared at the end.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, pickPictures } from './app'

test('a tip-off stays as it was written until the editors have it', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.clock.install()
  await page.goto(`${server.url}/#/HelpCenter`)
  // Moves on by the hash alone, so that the help page lies beneath and the form can close at the
  // end.
  await page.evaluate(() => (location.hash = '#/BrokeNews'))
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const send = async (...outcome: string[]) => {
    await page.clock.fastForward(2000)
    await button('发布').tap()
    for (const text of outcome) await page.getByText(text).waitFor()
    // A lost answer must not be reported as a failure, since the server may have taken the
    // tip-off.
    assert.equal(await page.getByText('提交失败！').count(), outcome.includes('提交失败！') ? 1 : 0)
    await button('确定').tap()
  }
  await page.getByLabel('详细描述：').fill('下雨天没处躲')
  await button('添加图片').tap()
  await pickPictures(page, 3)
  await button('删除图片2').tap()
  await send('提交失败！', '请填写爆料标题')
  await page.getByPlaceholder('必填').fill('六路车站漏雨')
  await server.next({ path: 'localInformation/addTipOff', lose: true })
  await send('刚才的操作可能已经成功')
  await send('感谢您的爆料')
  await page.getByTestId('BrokeNews').waitFor({ state: 'detached' })

  const sent = (await server.heard('addTipOff')).map(({ fields }) => fields)
  assert.deepEqual(
    sent.map(({ tipOff_name }) => tipOff_name),
    ['', '六路车站漏雨', '六路车站漏雨'],
  )
  const { tipOff_pics, ...texts } = sent[2]
  assert.deepEqual(texts, { tipOff_name: '六路车站漏雨', tipOff_desc: '下雨天没处躲', tipOff_videos: '' })
  // Three pictures less the deleted one make two paths, the same in the first request as in the
  // last.
  assert.deepEqual([tipOff_pics, String(tipOff_pics).split(',').length], [sent[0].tipOff_pics, 2])
})
