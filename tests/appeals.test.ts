import assert from 'node:assert/strict'
import test from 'node:test'
import type { Role } from '../server/region/users'
import { openApp, openPhone, openScreen, pickPictures } from './app'

const TEXT = '我只拍了车，没有拍人。'.repeat(20).slice(0, 200)

test('a refused appeal keeps what was typed; once it is sent, the list is back and a second one is refused', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const send = async (outcome: string) => {
    await page.clock.fastForward(2000)
    await button('确定').tap()
    await page.getByText(outcome).waitFor()
  }
  await page.clock.install()
  await page.goto(`${server.url}/#/MyTidings`)
  await button('申诉').tap()
  await page.getByText('谁家的车又停在七栋单元门口').last().waitFor()
  await page.getByRole('textbox').fill(TEXT)
  await button('添加图片').tap()
  await pickPictures(page, 9)
  await page.getByText('9/9').waitFor()

  await server.next({ path: 'ovaniGroup/addDiscussAppeal', code: 2000, msg: '系统维护中' })
  await send('系统维护中')
  await page.getByText('200/200').waitFor()
  await send('申诉已提交')
  const [, { fields }] = await server.heard('addDiscussAppeal', 2)
  assert.equal(fields.appeal_desc, TEXT)
  assert.equal(String(fields.appeal_pics).split(',').length, 9)

  await button('申诉').tap()
  await send('您已提交过申诉')
  await server.control('answerAppeals', { answer: 'refused' })
  await send('申诉已提交')
  await button('申诉').tap()
  await server.control('answerAppeals', { answer: 'approved' })
  await page.keyboard.press('Escape')
  await button('申诉').waitFor({ state: 'detached' })
})

test('what can no longer be shown can still be appealed for', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(server.url)
  for (const [n, code] of [2001, 50008].entries()) {
    await server.next({ path: 'hand/getHandGoodsDetailInfo', code })
    await openScreen(page, 'Appeal', { type: 1, id: code })
    await page.getByText('加载失败').nth(n).waitFor()
    await page.getByPlaceholder('输入意见').nth(n).fill(TEXT)
  }
})

const OTHERS: [what: string, owner: Role, route: string, params: object, taps: string[]][] = [
  ['退烧药两盒', 'buyer', 'Appeal', { type: '1', id: '5046' }, []],
  ['暑假包装工', 'employer', 'Appeal', { type: '3', id: '2099', position_type: '2' }, []],
  ['青禾雅苑两房', 'estateAgent', 'MyHousing', { userType: 2 }, ['出租房屋', '申诉']],
  ['代排队', 'courier', 'AdvertiseMyResume', {}, ['申诉']],
]

for (const [what, user, route, params, taps] of OTHERS) {
  test(`"${what}" is appealed for without a word`, async (t) => {
    const { page } = await openPhone(t, user, route, params)
    for (const text of taps) await page.getByText(text, { exact: true }).tap()
    await page.getByText('0/200').waitFor()
    await page.getByText(what).last().waitFor()
    await page.getByRole('button', { name: '确定' }).tap()
    await page.getByText('申诉已提交').waitFor()
  })
}
