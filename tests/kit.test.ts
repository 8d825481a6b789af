import assert from 'node:assert/strict'
import test from 'node:test'
import { openWidget, stopTime, until } from './app'

test('a region is whole: a failed list is asked for again, a late one never joins another city', async (t) => {
  const { page, server } = await openWidget(t, 'RegionPicker')
  const place = (name: string) => page.getByRole('radio', { name })
  const sure = page.getByRole('button', { name: '确定' })
  const chosen = page.getByTestId('chosen').first()
  await page.getByRole('button', { name: '打开' }).tap()
  await place('岚山省').waitFor()
  await sure.tap()
  await place('青澜街道').waitFor()

  await server.next({ path: 'common/getStreet', code: 500 })
  const refused = page.waitForResponse(/getStreet/)
  await place('望湖区').tap()
  await refused
  await place('青澜街道').waitFor({ state: 'detached' })
  await page.getByRole('button', { name: '切换' }).tap()
  await sure.tap()
  await place('湖滨街道').waitFor()

  const letGo = await server.hold('common/getRegion')
  const late = page.waitForRequest(/getRegion/)
  await place('栖云市').tap()
  await late
  await sure.tap({ force: true })
  assert.equal(await chosen.innerText(), '')
  await place('澄溪市').tap()
  await place('青澜街道').waitFor()
  await letGo(page)
  await sure.tap()
  assert.match(await chosen.innerText(), /"allAddressInfo":"澄江省澄溪市临禾区青澜街道"/)

  await page.getByRole('button', { name: '打开' }).tap()
  await server.next({ path: 'common/getRegion', code: 200 }) // without a list
  const empty = page.waitForResponse(/getRegion/)
  await place('栖云市').tap()
  await empty
  await sure.tap()
  assert.match(await chosen.innerText(), /"allAddressInfo":"澄江省栖云市"/)
})

test('the contact button follows a drag as far as its page goes, and only a press opens the picture', async (t) => {
  const { page } = await openWidget(t, 'FloatingContactButton')
  const button = page.getByRole('button', { name: '联系客服' })
  const picture = page.getByRole('button', { name: '关闭' })
  const middle = async () => {
    const { x, y, width, height } = (await button.boundingBox())!
    return [Math.round(x + width / 2), Math.round(y + height / 2)] as const
  }
  const dragTo = async (x: number, y: number) => {
    await page.mouse.move(...(await middle()))
    await page.mouse.down()
    await page.mouse.move(x, y)
    await page.mouse.up()
    assert.equal(await picture.count(), 0)
    return middle()
  }
  assert.deepEqual(await dragTo(200, 150), [200, 150])
  const corner = await dragTo(0, 800)
  assert.equal(corner[0], 20)
  assert.deepEqual(await dragTo(0, 800), corner)

  await page.touchscreen.tap(...corner)
  await picture.tap()
  await button.press('Enter')
  await picture.waitFor()
})

test('a list finds a far row among rows of very different heights, and its bar stays at the top', async (t) => {
  const { page } = await openWidget(t, 'PagedListWithBar')
  for (const id of [150, 40]) {
    const tab = page.getByRole('tab', { name: `到 ${id}` })
    await tab.tap()
    const row = page.getByText(`第 ${id} 行`)
    await row.waitFor()
    await page.waitForTimeout(600)
    await until(async () => {
      const below = (await row.boundingBox())!.y - (await tab.boundingBox())!.y
      return below > 50 && below < 120
    }, `Row ${id} does not stand below the bar`)
  }
})

test('a choice that is pressed before its list has come opens with it, and an empty one says so', async (t) => {
  const { page } = await openWidget(t, 'ChoiceChip')
  const press = (name: string) => page.getByRole('button', { name }).tap()
  await press('所在层')
  await page.getByRole('heading', { name: '选择楼层' }).waitFor()
  await press('确定')
  await page.getByRole('button', { name: '1层' }).waitFor()
  assert.match(await page.getByTestId('chosen').innerText(), /floor_id=0/)
  await press('产权')
  await page.getByText('产权选择列表为空~').waitFor()
})

test('a row opens its picker wherever it is pressed; the second press of two reaches neither a sheet nor what is below', async (t) => {
  const { page } = await openWidget(t, 'FormPage')
  const sure = page.getByRole('button', { name: '确定' })
  const slides = await page.context().newCDPSession(page)
  await slides.send('Animation.enable')
  await slides.send('Animation.setPlaybackRate', { playbackRate: 0 })
  const row = (await page.getByText('上门时间：').boundingBox())!
  await page.touchscreen.tap(row.x + 5, row.y + 5)
  await page.getByText('时间选择').waitFor({ state: 'attached' })
  await page.touchscreen.tap(row.x + 5, row.y + 5)
  await slides.send('Animation.setPlaybackRate', { playbackRate: 1 })
  await sure.tap({ trial: true })
  await page.keyboard.press('Escape')
  await page.getByText('时间选择').waitFor({ state: 'detached' })

  await page.clock.install()
  await page.getByText('出生日期：').tap()
  await stopTime(page)
  await page.keyboard.press('Escape')
  await page.locator('[inert]').getByText('时间选择').waitFor({ state: 'attached' })
  const phone = page.getByText('联系电话：')
  const { x, y } = (await phone.boundingBox())!
  await page.touchscreen.tap(x + 5, y + 5)
  assert.equal(await page.locator('input:focus').count(), 0)
  await page.clock.resume()
  await page.getByText('时间选择').waitFor({ state: 'detached' })
  await phone.tap()
  assert.equal(await page.locator('input:focus').count(), 1)
})
