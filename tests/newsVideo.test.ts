import test from 'node:test'
import { openApp } from './app'

test('a shared notice opens itself, and not the article of that number', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await page.goto(`${server.url}/#/AdvnformationDetail?id=2`)
  await page.getByRole('button', { name: '分享' }).tap()
  await page.getByRole('button', { name: '朋友圈' }).tap()
  const card = await page.getByRole('alertdialog', { name: '分享到朋友圈' }).innerText()
  const [link] = /http\S+/.exec(card)!

  const { page: guest } = await openApp(t, { server })
  await guest.goto(link)
  await guest.getByRole('heading', { name: '青澜制造业技工专场' }).waitFor()
})
