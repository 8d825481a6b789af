import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { brands, series } from '../server/records/vehicles'
import { button, openWidget, stopTime } from './app'

const SERIES = 'common/getSecondCarBrand'

/** What each call of the form's callback was handed, once the form is back. */
async function handed(page: Page) {
  await page.getByTestId('answer').first().waitFor()
  const lines = await page.getByTestId('answer').allInnerTexts()
  return lines.map((line) => JSON.parse(line.slice(line.indexOf('[')))[0])
}

test('of two places that are tapped quickly the form gets the first, whole', async (t) => {
  const { page, server } = await openWidget(t, 'Forms')
  await server.control('position', { place: '望湖区 湖心花园' })
  await page.clock.install()
  await button(page, 'SelectAddressByMap').tap()
  await page.getByTestId('marker').waitFor()
  await page.getByRole('textbox').fill('望湖区')
  await button(page, '搜索').tap()
  const marks = page.getByRole('radio', { name: /[一-龥]/ }) // not those at the gallery's foot
  await marks.nth(1).waitFor()
  const name = await marks.nth(1).getAttribute('aria-label')

  await stopTime(page)
  await marks.nth(1).dispatchEvent('click')
  await marks.nth(0).dispatchEvent('click')
  await page.clock.resume()
  await page.getByTestId('map').waitFor({ state: 'detached' })

  const [place, ...more] = await handed(page)
  assert.deepEqual([place.name, more], [name, []])
  assert.match(`${place.location} ${place.pcode} ${place.adcode}`, /^1\d\d\.\d+,\d\d\.\d+ \d{6} \d{6}$/)
})

test("a brand's late series don't replace those of the brand tapped after it, and the form gets one", async (t) => {
  const [first, , last] = brands
  const names = series.filter(({ pid }) => pid === last.id).map(({ classify_name }) => classify_name)
  const { page, server } = await openWidget(t, 'Forms')
  await page.clock.install()
  await button(page, 'SelectVehicle').tap()
  await button(page, first.classify_name).waitFor()

  const letGo = await server.hold(SERIES)
  await stopTime(page)
  await button(page, first.classify_name).dispatchEvent('click')
  await server.heard(SERIES, 1)
  await button(page, last.classify_name).dispatchEvent('click')
  const drawer = page.getByTestId('series')
  await drawer.waitFor()
  await letGo(page)
  await page.clock.resume()

  const row = drawer.getByRole('button').last()
  await row.tap({ trial: true }) // some frames, in which the late answer would be drawn
  assert.deepEqual(await drawer.getByRole('button').allInnerTexts(), names)
  await row.tap()
  await button(page, last.classify_name).waitFor({ state: 'detached' })
  assert.deepEqual(await handed(page), [series.findLast(({ pid }) => pid === last.id)])
})
