/*
 * Drives the widgets that are swiped: banners, the pictures of a detail, an advert, the
 * full-screen viewer and a strip of cards. Two helpers make the gestures, dragMouse with the mouse
 * and dragFingers with one or more fingers, and the tests then wait for the counter, link or card
 * that should have come to the front. The steps within a test continue from where the last gesture
 * left the widget, so their order matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { opened, openWidget } from './app'

/**
 * The way is cut into eight moves, so the widget sees a drag and not a single jump.
 */
async function dragMouse(page: Page, from: number, to: number, y = 110) {
  await page.mouse.move(from, y)
  await page.mouse.down()
  await page.mouse.move(to, y, { steps: 8 })
  await page.mouse.up()
}

/** Each finger goes from one x to another. */
async function dragFingers(page: Page, y: number, ...fingers: [number, number][]) {
  // Playwright's own touchscreen can only tap, so the events go to the browser directly. Step 0
  // puts the fingers down at their starts and step 10 reaches their ends: from 300 to 60, step 5
  // is at 180. The empty list at the end lifts them all.
  const session = await page.context().newCDPSession(page)
  for (let step = 0; step <= 10; step++) {
    const touchPoints = fingers.map(([from, to], id) => ({ id, x: from + ((to - from) * step) / 10, y }))
    await session.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints })
  }
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('banners go round, a drag of the mouse opens none, and a new list begins anew', async (t) => {
  const { page } = await openWidget(t, 'BannerSwiper')
  const banner = (number: number) => page.getByRole('link', { name: `广告${number}` })
  await banner(2).waitFor()
  // From here on only the user turns it, however slow the machine is.
  await page.evaluate(
    '{ const later = setTimeout; window.setTimeout = (f, ms, ...r) => ms === 3000 ? 0 : later(f, ms, ...r) }',
  )
  await page.getByRole('button', { name: '刷新' }).tap()
  await banner(1).waitFor()
  // Dragging to the right brings the banner before the first, which is the third: the row is
  // closed to a ring. The drag back to the left leads from the third to the first again.
  await dragMouse(page, 60, 300)
  await banner(3).tap()
  assert.equal(await opened(page), 'InformationDetail {"id":3,"type":1}')
  await dragMouse(page, 300, 60)
  await banner(1).waitFor()
})

test('the pictures of a detail are counted, and end with the last', async (t) => {
  const { page } = await openWidget(t, 'ImageSwiper')
  await page.getByText('1 / 3').waitFor()
  await page.waitForFunction(() => [...document.images].every((picture) => picture.complete)) // the next one, too
  // Start, end and the number expected afterwards. The third drag repeats the second and must stay
  // at 3, since nothing follows the last picture.
  for (const [from, to, shown] of [
    [300, 60, 2],
    [300, 60, 3],
    [300, 60, 3],
    [60, 300, 2],
  ] as const) {
    await dragFingers(page, 200, [from, to])
    await page.getByText(`${shown} / 3`).waitFor()
  }
})

test('an advert of five pictures counts one click', async (t) => {
  const { page, server } = await openWidget(t, 'AdvertItem')
  await page.getByRole('link', { name: '广告' }).last().tap()
  assert.equal(await opened(page), 'InformationDetail {"id":1,"type":1}')
  assert.equal((await server.heard('addAdClickNum', 1)).length, 1)
})

test('the viewer opens at the pressed picture, zooms, replaces a lost one and closes', async (t) => {
  const { page } = await openWidget(t, 'DetailBlocks')
  // The picture itself is the button that closes the viewer, so this one locator serves for
  // waiting, measuring and closing.
  const picture = page.getByRole('button', { name: '关闭' })
  await page.getByRole('button', { name: '查看图片4' }).tap()
  await page.getByText('4 / 5').waitFor()
  await picture.tap({ trial: true }) // waits until the viewer has come to rest

  // Two fingers go from 90 to 270 apart, which spreads the picture to up to three times its size.
  await dragFingers(page, 400, [150, 60], [240, 330])
  const zoomed = (await picture.boundingBox())!
  assert.ok(zoomed.width > 800)
  // While zoomed, a drag moves the picture within the viewer and doesn't turn to the next, so the
  // counter still says 4.
  await dragMouse(page, 380, 10, 400)
  assert.ok((await picture.boundingBox())!.x < zoomed.x)
  assert.ok(await page.getByText('4 / 5').isVisible())

  await dragFingers(page, 400, [300, 60]) // from its edge on
  await picture.locator('img[src$="loadErr.jpg"]').waitFor({ state: 'attached' })
  await picture.click() // the browser takes a tap so soon after a swipe for its end
  await page.getByText('5 / 5').waitFor({ state: 'detached' })
})

test('a strip of cards brings the nearest or the pressed one to its middle', async (t) => {
  const { page } = await openWidget(t, 'SnapCarousel')
  await page.clock.setFixedTime(Date.now()) // a drag is a flick, however slow the machine is
  const cards = page.getByRole('button', { name: /户型/ })
  const y = (await cards.first().boundingBox())!.y + 60
  // Numbers count from 1, nth from 0. A card counts as shown when its middle is at x 195, rounded
  // because the strip may rest on fractions of a pixel.
  const shows = async (number: number) => {
    const card = cards.nth(number - 1)
    await page.waitForFunction(
      (one) => {
        const { x, width } = one!.getBoundingClientRect()
        return Math.round(x + width / 2) === 195
      },
      await card.elementHandle(),
    )
    await card.click({ trial: true }) // waits until it has come to rest
  }
  await shows(1)
  await dragFingers(page, y, [200, 130]) // less than half a card, but quick
  await shows(2)
  // A drag of 340 passes two cards at once, from the second to the fourth; the 150 of the next one
  // pass a single card.
  await dragMouse(page, 380, 40, y)
  await shows(4)
  await dragFingers(page, y, [300, 150])
  await shows(5)
  await cards.nth(5).click() // no tap: see above
  await shows(6)
  for (let i = 0; i < 4; i++) await dragMouse(page, 385, 5, y)
  await shows(12)
})
