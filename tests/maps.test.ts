/*
 * These tests check the map and the way from it to a navigation app. The installed map apps are
 * given in the query of the address, and the links the app opens are read as text on the page. The
 * map itself is tested by moving it with mouse, wheel and fingers and comparing coordinates or the
 * place of its pin.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openWidget } from './app'

/**
 * Encoded, since a bare `&` would end the address after the A.
 */
const place = `#/AdvertiseSeekMap?lng=112.85472&lat=30.24158&address=${encodeURIComponent('A&B座')}`

test('a place goes to the chosen map app, to the only one, or to the offer of one', async (t) => {
  const { page, server } = await openApp(t)
  const press = (name: string) => page.getByRole('button', { name }).tap()
  async function navigate(apps: string) {
    // The query stands before the `#`, so a different list of apps loads the page anew.
    await page.goto(`${server.url}/?apps=${apps}${place}`)
    await page.getByTestId('marker').getByText('A&B座').waitFor()
    await press('导航')
  }
  await navigate('baidu,tencent')
  await page.getByText('腾讯地图').waitFor()
  await press('确定')
  // The `&` has to be encoded again for the other app, or the name would be cut off there.
  await page.getByText('baidumap://map/direction?destination=name:A%26B').waitFor()
  await navigate('tencent')
  // Latitude comes first here, the other way round than in `place`. With a single app there is no
  // choice to confirm.
  await page.getByText('tocoord=30.24158,112.85472').waitFor()
  await navigate('')
  await page.getByText('是否下载高德地图').waitFor()
})

test('the map tells where it was dragged to and tapped, and keeps its middle in zooming', async (t) => {
  const { page } = await openWidget(t, 'MapView')
  const map = page.getByTestId('map')
  await map.hover()
  const { x, y, width, height } = (await map.boundingBox())!
  await page.mouse.down()
  // `hover` put the mouse in the middle, so this drags the map 100 px to the left and its middle
  // moves east.
  await page.mouse.move(x + width / 2 - 100, y + height / 2, { steps: 4 })
  await page.mouse.up()
  await page.getByText('中心 112.884,30.240').waitFor()
  await page.getByRole('button', { name: '放大' }).tap()
  await map.tap({ position: { x: width / 2 + 100, y: height / 2 } })
  // After zooming in, 100 px to the right of 112.884 are about 0.017 to 0.018 degrees, hence
  // 112.901 or 112.902. A middle lost in zooming would give another number.
  assert.match(await page.getByText(/^点击 /).innerText(), /112\.90[12],30\.240/)
})

test('the link to AMap offers its download, or opens the way once the phone is found', async (t) => {
  const { page, server } = await openWidget(t, 'MapAppNavigator')
  await page.getByRole('link').tap()
  await page.getByRole('button', { name: '下载高德地图' }).waitFor()
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.goto(`${server.url}/?apps=amap#MapAppNavigator`)
  await page.getByRole('link').tap()
  await page.getByText(`dname=${encodeURIComponent('稻香路66号')}&dev=0&t=2`).waitFor()
})

test('the wheel and two fingers zoom the map, and not the page', async (t) => {
  const { page, server } = await openApp(t)
  await page.goto(`${server.url}/${place}`)
  const map = page.getByTestId('map')
  const pinIsAt = (x: number) =>
    page.waitForFunction((x) => {
      // `parseFloat` stops at the unit: 'translate(39.8px, 0px)' gives 39.8, rounded to 40.
      const { transform } = document.querySelector<HTMLElement>('[data-testid=marker]')!.style
      return Math.round(parseFloat(transform.slice('translate('.length))) === x
    }, x)
  await map.hover({ position: { x: 100, y: 100 } })
  const box = (await map.boundingBox())!
  await page.mouse.down()
  await page.mouse.move(box.x + 140, box.y + 100)
  await page.mouse.up()
  // Dragged from 100 to 140, the pin is 40 px off the middle. This offset makes zooming
  // measurable: one step in doubles it to 80.
  await pinIsAt(40)

  // Listens on the window, where the event arrives after the map has handled it.
  await page.evaluate(`addEventListener('wheel', (event) => (window.isPageSpared = event.defaultPrevented))`)
  await page.mouse.wheel(0, -300)
  await pinIsAt(80)
  assert.ok(await page.evaluate('isPageSpared'))

  const browser = await page.context().newCDPSession(page)
  // `apart` is the distance of each finger from the middle. Going from 120 to 30 shrinks the map
  // to a quarter, so the pin moves from 80 to 20.
  const fingers = (apart: number) => [-apart, apart].map((x, id) => ({ id, x: box.x + box.width / 2 + x, y: 600 }))
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(120) })
  await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(30) })
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await pinIsAt(20)
})
