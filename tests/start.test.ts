/*
 * Tests the app's frame: first start, the policy's text, the stack of screens and its address,
 * loading of scripts, stored login and region, and the size of letters. Most tests change the
 * surroundings before the page loads, by the server's answers, by blocked requests or by scripts
 * put into the page, because the start itself is what they look at. Texts of the server run in a
 * frame of their own, so queries for them go through the iframe. Errors that a test provokes on
 * purpose are taken out of the list after they have been matched.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Locator } from 'playwright-core'
import { sampleUser, tokenOf } from '../server/region/users'
import { RouterTest } from '@/app/routes'
import { becomes, openApp, openPhone, openScreen, requestsOf, until } from './app'

const POLICY = 'common/getAgreement'

test('a new user agrees to the policy, passes the guide and stands on the home screen', async (t) => {
  const { page, server } = await openApp(t, { isNew: true })
  // The first request for the policy gets no answer, which brings up the offer to load it again.
  await server.next({ path: POLICY, drop: true })
  await page.goto(server.url)
  await page.getByText('刷新').tap()
  await page.frameLocator('iframe').getByText('四、联系我们').waitFor()
  await page.getByText('同意并继续').tap()
  await page.getByText('立即进入').tap()
  await page.getByTestId('HomeIndex').waitFor()
  await page.getByText('立即进入').waitFor({ state: 'detached' })
  await page.keyboard.press('Escape') // finds no screen below
  assert.ok(await page.getByTestId('HomeIndex').isVisible())
  await server.heard('common/getAppVersion', 1) // or the login would offer new users no way but a code

  // A second start goes straight home, so the consent and the guide must have been remembered.
  await page.reload()
  await page.getByTestId('HomeIndex').waitFor()
  // The two requests are the lost one and its repetition. The reload has added none.
  assert.equal((await server.heard(POLICY)).length, 2)
  assert.deepEqual(server.log, [])
})

test('who refuses the policy ends the app, and can come back to the question', async (t) => {
  const { page, server } = await openApp(t, { isNew: true })
  await page.goto(server.url)
  await page.getByText('不同意').tap()
  await page.getByText('不同意').waitFor({ state: 'detached' })
  // After the refusal the app has ended, but it leaves a button that starts it again with the same
  // question.
  await page.getByRole('button', { name: '重新打开' }).tap()
  await page.getByText('同意并继续').waitFor()
})

test('a text of the server shows to its end and can’t reach the app', async (t) => {
  const { page, server, errors } = await openApp(t, { isNew: true })
  // The test fetches the picture itself, so that it can hand it to the page later, at a moment of
  // its choosing.
  const picture = await (await fetch(`${server.url}/ovani/icon/home/splash_3.png`)).arrayBuffer()
  let sendPicture = () => {}
  // The request waits on a promise, and sendPicture becomes the function that fulfils it. So the
  // test decides when the picture arrives.
  await page.route('**/late.png', async (route) => {
    await new Promise<void>((resolve) => (sendPicture = resolve))
    await route.fulfill({ body: Buffer.from(picture), contentType: 'image/png' })
  })
  // This request gets neither an answer nor an error. The text has to appear without waiting for
  // it.
  await page.route('**/never.png', () => {})
  // The script in the text asks for a height of 9000 by a message to the app. The limit of 2000
  // below shows that it had no effect.
  const content = `<p>第一行</p><img src="${server.url}/never.png"><img src="${server.url}/late.png"><script>parent.postMessage('9000', '*')</script>`
  await server.next({ path: POLICY, code: 200, data: { content } })
  await page.goto(server.url)
  await page.frameLocator('iframe').getByText('第一行').waitFor()

  const height = () => page.locator('iframe').evaluate((frame) => frame.clientHeight)
  await page.waitForFunction(() => document.querySelector('iframe')!.clientHeight > 50)
  const before = await height()
  sendPicture()
  // The frame must grow with the late picture, or the end of the text would be cut off. The height
  // before serves as the measure, and more than 200 must be added.
  await page.waitForFunction((least) => document.querySelector('iframe')!.clientHeight > least, before + 200)
  assert.ok((await height()) < 2000)
  // The app gets null for the frame's document because the browser treats the two as different
  // origins, which keeps the text from reaching into the app as well.
  assert.equal(await page.locator('iframe').evaluate((frame: HTMLIFrameElement) => frame.contentDocument), null)
  assert.match(errors.splice(0).join(), /^Executing inline script violates/)
})

/** The browser leads touches into a frame only some time after it has drawn it. Until then they are lost. */
const tapLink = (link: Locator) =>
  until(async () => {
    await link.tap()
    // A link that was really tapped takes the focus. If it hasn't, the touch got lost and the tap
    // is repeated.
    return link.evaluate((tapped) => tapped === document.activeElement)
  }, 'The frame gets no touches')

test('only a tap in a text calls a number, and a page that it opens has no say', async (t) => {
  const { page, server, errors } = await openApp(t, { isNew: true })
  const opened: string[] = []
  const session = await page.context().newCDPSession(page)
  // The browser reports events of this domain only after it has been enabled.
  await session.send('Page.enable')
  // Calls are noted where a frame asks to navigate, since an address beginning with tel: loads no
  // page that could be awaited.
  session.on('Page.frameRequestedNavigation', ({ url }) => url.startsWith('tel:') && opened.push(url))
  let visits = 0
  await page.route('**/foreign', (route) => {
    visits++
    // The foreign page tries three messages: a bare height, a height as JSON, and a number to
    // call.
    const posts = ['9000', '{"height":9000}', '{"address":"tel:3"}'].map((text) => `parent.postMessage('${text}', '*')`)
    return route.fulfill({ body: `<script>${posts.join(';')}</script>foreign`, contentType: 'text/html' })
  })
  const foreign = `${server.url}/foreign`
  // The text tries to reach the network or a number without a tap: through frames, an object, a
  // style sheet, an import and a font. Its links, one with script and one to a page, are the parts
  // that need a tap.
  const content = `<iframe src="tel:1"></iframe><iframe src="${foreign}"></iframe>
    <object data="${foreign}" style="display: block !important"></object>
    <link rel="stylesheet" href="${foreign}">
    <style>@import '${foreign}'; @font-face { font-family: far; src: url(${foreign}) } p { font: 20px far }</style>
    <p><a href="javascript:document.write()">脚本</a></p><p><a href="${foreign}">网页</a></p>`
  await server.next({ path: POLICY, code: 200, data: { content } })
  await page.goto(server.url)
  const text = page.frameLocator('iframe')
  // There may be no frame yet, in which case the height counts as 0 and the wait goes on.
  await page.waitForFunction(() => (document.querySelector('iframe')?.clientHeight ?? 0) > 50)
  await tapLink(text.getByText('脚本'))
  // Showing the text and tapping the link with script has loaded nothing foreign and called no
  // number.
  assert.deepEqual([visits, opened], [0, []])
  // The text's own styles still apply: the paragraph's 20px reach the link although the font
  // itself was refused.
  assert.equal(await text.getByText('脚本').evaluate((link) => getComputedStyle(link).fontSize), '20px')
  assert.match(errors.splice(0).join(), /default-src 'none'/)

  await text.getByText('网页').tap()
  await text.getByText('foreign').waitFor()
  // That nothing happens can't be awaited, so the foreign page's messages get a moment to arrive
  // before the height is measured.
  await page.waitForTimeout(200)
  assert.ok((await page.locator('iframe').evaluate((frame) => frame.clientHeight)) < 500)

  await server.next({ path: POLICY, code: 200, data: { content: '<a href="tel:2">电话</a>' } })
  await page.reload()
  await tapLink(text.getByText('电话'))
  // The whole list is compared, so neither the frame's tel:1 nor the foreign page's tel:3 may have
  // slipped in beside the tapped number.
  await becomes(async () => opened, ['tel:2'])
})

test('the bars follow the screen on top', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  await server.control('position', { place: '望湖区 湖心花园' }) // or the house's page would ask for it
  await page.goto(server.url)
  const mine = page.getByRole('tab', { name: '我的' })
  const title = page.getByRole('heading', { name: '房屋详情' })
  await mine.tap()
  await page.getByTestId('HomeUser').waitFor()
  await page.evaluate(() => (location.hash = '#/Views/MoxHouse/HouseInfo?id=3001&type=1'))
  await title.waitFor()
  assert.equal(await mine.count(), 0)
  await page.getByRole('button', { name: '返回' }).tap()
  await title.waitFor({ state: 'detached' })
  // The tab chosen before the house was opened is still the selected one once the bar is back.
  assert.equal(await mine.getAttribute('aria-selected'), 'true')
})

test('a screen that closes while another opens is not built again', async (t) => {
  const { page, server } = await openPhone(t, undefined, 'HelpCenter')
  await server.heard('getHelpCenterList', 1)
  await openScreen(page, 'HomeIndex')
  // This follows at once, without a wait for the help page to close, so that one screen opens
  // while the other is still leaving.
  await openScreen(page, 'ContactPlatform')
  await page.getByTestId('HelpCenter').waitFor({ state: 'detached' })
  // The count is taken once the help page has gone. Opening one more screen must not raise it, as
  // it would if the closed page were built again.
  const { length } = await server.heard('getHelpCenterList')
  await openScreen(page, 'Feedback')
  await page.getByTestId('Feedback').getByRole('textbox').first().waitFor()
  assert.equal((await server.heard('getHelpCenterList')).length, length)
})

test('every route opens', async (t) => {
  const { page, server } = await openApp(t)
  const out = requestsOf(page)
  // A screen may be gone before the test looks, as when the login takes its place. So the page notes the waiting mark
  // that each first shows: once that has gone, the screen's own code has drawn.
  await page.addInitScript(`window.marks = {}
    new MutationObserver(() => {
      for (const screen of document.querySelectorAll('[data-testid]'))
        marks[screen.dataset.testid] ??= screen.querySelector('[role=progressbar]') ?? { isConnected: false }
    }).observe(document, { childList: true, subtree: true })`)
  await page.goto(server.url)
  await page.getByTestId('HomeIndex').waitFor()
  // The list of routes comes from the app itself, so a route added there is tried here without a
  // change to the test.
  for (const [i, route] of Object.keys(RouterTest).entries()) {
    if (route === 'GuidePage') continue // only the first start shows it
    if (i % 10 === 0) await openScreen(page, 'HomeIndex') // which asks anew each time, while a high stack is slow
    await openScreen(page, route, { id: '1' })
    // A screen that showed no waiting mark was noted with isConnected false and counts as drawn.
    // One that hasn't been seen yet gives undefined, so the wait goes on.
    const hasDrawn = page.waitForFunction(`marks.${route}?.isConnected === false`)
    await hasDrawn.catch(() => assert.fail(`${route} has not drawn`))
    // Requests still under way get up to 500 times 10 ms, about five seconds, to finish. After
    // that the loop goes on with the next route regardless.
    for (let tries = 0; tries < 500 && out.size; tries++) await page.waitForTimeout(10)
  }
})

test('until its first row the home loads no script but the page’s own', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer', hasFeed: true })
  // The list of loaded files is taken at the moment when the first row appears. Asking from
  // outside would come later and include scripts that were loaded after it.
  await page.addInitScript(`window.loaded = new Promise((resolve) =>
    new MutationObserver(() => {
      if (document.querySelector('[aria-label="广告1"]')) resolve(performance.getEntriesByType('resource'))
    }).observe(document, { childList: true, subtree: true }))`)
  await page.goto(server.url)
  const loaded = await page.evaluate<string[]>('loaded.then((all) => all.map(({ name }) => new URL(name).pathname))')
  const html = await (await fetch(server.url)).text()
  const scripts = loaded.filter((path) => path.endsWith('.js'))
  // Without any script in the list the next check would pass while proving nothing.
  assert.ok(scripts.length)
  // Comparing with an empty list, and not just a count, makes a failure name the scripts that came
  // too early.
  assert.deepEqual(
    scripts.filter((path) => !html.includes(path)),
    [],
  )
})

test('what a screen shares with others is asked for again if it got lost', async (t) => {
  const { page, server, errors } = await openApp(t, { user: 'buyer' })
  // Matches scripts whose file name is a number. They are blocked from before the first load until
  // the retry.
  const shared = /\/web\/.*\/\d+\.js/
  await page.route(shared, (route) => route.abort())
  await page.goto(server.url)
  await page.getByTestId('HomeIndex').waitFor()
  await page.evaluate(() => (location.hash = '#/Feedback'))
  const retry = page.getByText('点此重试').last() // the home below lacks a script, too
  await retry.waitFor()
  // The block has to be lifted before the retry, which must then fetch the script anew and not
  // repeat the old failure.
  await page.unroute(shared)
  await retry.tap()
  await page.getByRole('textbox').first().waitFor()
  assert.match(errors.splice(0).join(), shared)
})

test('the stored login goes with the requests and can’t be read in the browser’s storage', async (t) => {
  const { page, server } = await openApp(t, { user: 'buyer' })
  const token = tokenOf(sampleUser('buyer'))
  // The second round loads the page again, so the login has to work after a reload too. Each start
  // adds one request, hence the index start - 1.
  for (const start of [1, 2]) {
    await page.goto(server.url)
    const log = await server.heard('addUserActivityLog', start)
    assert.equal(log[start - 1].headers.usertoken, token)

    // Reads the browser's storage as any script on the page could: the values in IndexedDB
    // together with a copy of localStorage.
    const stored = await page.evaluate(async () => {
      const open = indexedDB.open('ovani')
      await new Promise((resolve) => (open.onsuccess = resolve))
      const values = open.result.transaction('values').objectStore('values').getAll()
      await new Promise((resolve) => (values.onsuccess = resolve))
      return JSON.stringify([values.result, { ...localStorage }])
    })
    // The sealed value must be present. Otherwise the missing token could merely mean that nothing
    // had been stored.
    assert.match(stored, /sealed:[0-9a-f]+/)
    assert.doesNotMatch(stored, new RegExp(token))
  }
})

test('a region that is found brings its red packet, and is found anew when its record can’t be opened', async (t) => {
  const { page, server } = await openApp(t)
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.goto(server.url)
  await server.heard('checkIsHasRedPacket', 1)
  await server.heard('getComponentInfo', 2)

  // Emptying the store of keys leaves the sealed values in place but makes them impossible to
  // open.
  await page.evaluate(async () => {
    const open = indexedDB.open('ovani')
    await new Promise((resolve) => (open.onsuccess = resolve))
    const clearing = open.result.transaction('keys', 'readwrite')
    clearing.objectStore('keys').clear()
    // The reload has to wait for the end of the transaction, or it could come before the keys are
    // gone.
    await new Promise((resolve) => (clearing.oncomplete = resolve))
  })
  await page.reload()
  await server.heard('checkIsHasRedPacket', 2)
  const asked = (await server.heard('getComponentInfo', 4)).map(({ headers }) => headers.platformid)
  // Both starts ask first without a region and then with region 3. Had the old record still been
  // readable, the third request could have carried the 3 at once.
  assert.deepEqual(asked, ['', '3', '', '3'])
})

test('the red packet of the home leaves the field to whoever writes on a page above', async (t) => {
  const { page, server } = await openApp(t, { user: 'jobSeeker' })
  // The answer about the red packet is held until the field on the page above has the focus.
  const letGo = await server.hold('welfare/checkIsHasRedPacket')
  await page.goto(`${server.url}/#/AdvertiseAddResumeTwo?resume_id=4001`)
  const evaluation = page.getByPlaceholder('请填写评价内容......')
  await evaluation.focus()
  await letGo(page)
  // The button lies on a covered page, so the search includes hidden elements and waits for it to
  // exist, not to be seen.
  await page.getByRole('button', { name: '领取红包', includeHidden: true }).waitFor({ state: 'attached' })
  assert.equal(await evaluation.evaluate((field) => field === document.activeElement), true)
})

test('in a wide window the app is a phone', async (t) => {
  const { page, server } = await openApp(t, { viewport: { width: 1200, height: 900 }, isMobile: false })
  await page.goto(`${server.url}/?system=ios`)
  const phone = page.frameLocator('iframe')
  await phone.getByTestId('HomeIndex').waitFor()
  // The window is 1200 wide, yet the app inside the frame measures 390 and lays itself out as on a
  // phone.
  assert.equal(await phone.locator('body').evaluate(() => innerWidth), 390)
  assert.equal((await server.heard('getShareDomain', 1))[0].headers.isandroid, '2')
})

for (const [where, width] of Object.entries({ 'on a phone': 390, 'in a wide window': 1200 }))
  test(`the address follows the open screen, and a reload keeps the place, ${where}`, async (t) => {
    const { page, server } = await openApp(t, { user: 'buyer', viewport: { width, height: 900 }, isMobile: false })
    // In a wide window the app lives in a frame. The address and the history are still those of
    // the outer page, which the helpers below use in both cases.
    const app = width > 600 ? page.frameLocator('iframe') : page
    const standsOn = async (route: string, hash: string) => {
      await app.getByTestId(route).waitFor()
      // The screen can appear before the address changes, so the address is awaited and not just
      // read.
      await page.waitForFunction((wanted) => location.hash === wanted, hash, { timeout: 5000 })
    }
    const follow = (link: string) => page.evaluate((hash) => void (location.hash = hash), link)
    const back = () => page.evaluate(() => history.back())
    await server.control('position', { place: '望湖区 湖心花园' }) // or the house's page would ask for it
    await page.goto(server.url)
    const mine = '#/HomeUser?routeName=HomeUser&a=1'
    await app.getByRole('tab', { name: '我的' }).click()
    await standsOn('HomeUser', mine)

    // The value stands for 'a b+&'. Its escapes must survive the way through the app, or the &
    // would begin another parameter.
    const house = '#/HouseInfo?id=3&type=a%20b%2B%26'
    await follow(house.replace('#', '#/Views/MoxHouse'))
    await standsOn('HouseInfo', house)
    // An unknown route opens nothing, and the address returns to that of the open screen. The
    // single step back below then leads to the tab, so no extra entry may remain in the history.
    await follow('#/Nowhere')
    await standsOn('HouseInfo', house)
    await back()
    await standsOn('HomeUser', mine)
    await app.getByTestId('HouseInfo').waitFor({ state: 'detached' })

    await follow(house)
    await standsOn('HouseInfo', house)
    await page.reload()
    await standsOn('HouseInfo', house)
    await back()
    // After the reload only the house's page was rebuilt, so back leads to the home screen with an
    // empty address and not to the tab visited earlier.
    await standsOn('HomeIndex', '')
    // With the time standing still, the second press comes soon enough after the first, however
    // slow the machine is.
    await page.clock.setFixedTime(Date.now())
    await back()
    await app.getByText('再按一次返回键退出Ovani').waitFor()
    await back()
    // The second press leaves the app, back to the empty page that the browser tab began with.
    await page.waitForURL('about:blank')
  })

test('text keeps its size in a short window and in one that lies flat', async (t) => {
  const { page, server } = await openApp(t)
  // Equal sizes fall together in the set, so one entry at the end means that the three windows
  // agree.
  const sizes = new Set()
  for (const [width, height] of [
    [375, 667],
    [375, 553],
    [667, 375],
  ]) {
    await page.setViewportSize({ width, height })
    // The size in the query makes each address a different one, so the page loads anew and doesn't
    // just move to another hash.
    await page.goto(`${server.url}/?${width}x${height}#/AboutUs`)
    sizes.add(
      await page.getByRole('heading', { name: '关于我们' }).evaluate((title) => getComputedStyle(title).fontSize),
    )
  }
  assert.equal(sizes.size, 1)
})

test('text keeps its size within an app that enlarges the letters of pages', async (t) => {
  const { page, server } = await openApp(t)
  const sizeOfTitle = async () =>
    parseFloat(
      await page.getByRole('heading', { name: '关于我们' }).evaluate((title) => getComputedStyle(title).fontSize),
    )
  await page.goto(`${server.url}/#/AboutUs`)
  const size = await sizeOfTitle()
  // Set on the running page, the enlargement must change nothing at all, hence the exact
  // comparison.
  await page.evaluate(() => void (document.body.style.webkitTextSizeAdjust = '150%'))
  assert.equal(await sizeOfTitle(), size)

  // Android's do it from the start, and can't be told not to.
  await page.addInitScript(() => {
    // The style is put in before the page's own code runs and is marked as important, so that a
    // plain rule of the page can't undo it.
    const sheet = new CSSStyleSheet()
    sheet.replaceSync('html, body { -webkit-text-size-adjust: 150% !important }')
    document.adoptedStyleSheets = [sheet]
  })
  await page.reload()
  // The app has to make up for the enlargement by itself. A tenth is allowed for rounding, far
  // below the half more that uncorrected letters would show.
  assert.ok((await sizeOfTitle()) < size * 1.1)
})
