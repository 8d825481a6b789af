/*
 * Tests the address book of the home services from the two places that use it, a booking and a
 * need. Each test opens one of these screens through a shared helper, goes on to the list or the
 * form of addresses, and reads the result back on the screen it started from. The helper's steps
 * end only when the map or the form has left the page, so that the next press can't land on a
 * screen that is closing.
 */
import assert from 'node:assert/strict'
import test, { type TestContext } from 'node:test'
import type { Role } from '../server/region/users'
import { openPhone } from './app'

async function open(t: TestContext, user: Role, route: string, params?: object) {
  const phone = await openPhone(t, user, route, params)
  const { page, press } = phone
  const form = page.getByTestId('ReachHomeAddressAdd')
  return {
    ...phone,
    form,
    // The text must match as a whole and within the screen that was opened. A leftover part of an
    // address therefore fails, and the same address in the list doesn't count.
    see: (text: string) => page.getByTestId(route).getByText(text, { exact: true }).waitFor(),
    async pickOnMap(place: string) {
      const map = page.getByTestId('SelectAddressByMap')
      await form.getByText('收货地址：').tap()
      await press('否') // may the phone be located?
      await map.getByRole('textbox').fill(place)
      await press('搜索')
      // Choosing a place closes the map by itself, without a press to confirm.
      await map.getByRole('radio', { name: place, exact: true }).tap()
      await map.waitFor({ state: 'detached' })
    },
    async save() {
      await press('保存')
      await form.waitFor({ state: 'detached' })
    },
  }
}

const BOOKING = ['ReachHomeConfirmOrder', { service_id: 7040, goods_num: 1 }] as const

test('a new customer enters where the service is done, and the booking goes there', async (t) => {
  const { page, see, press, form, pickOnMap, save } = await open(t, 'courier', ...BOOKING)
  await see('暂未发现默认地址')
  await press('编辑地址')
  await press('新增收货地址')
  await form.getByPlaceholder('请填写姓名').fill('周奶奶')
  await form.getByPlaceholder('请填写电话').fill('19900001234')
  await pickOnMap('云杉花园')
  await form.getByPlaceholder('请输入详细地址').fill('云杉花园3栋')
  await save()
  // The new address is not tapped in the list; going back is enough for the booking to take it.
  await page.goBack()
  await see('澄江省澄溪市临禾区云杉花园3栋')
})

test('the address of a booking moves to another place, and no street of the former one stays', async (t) => {
  const { page, see, press, pickOnMap, save } = await open(t, 'buyer', ...BOOKING)
  await press('编辑地址')
  await page.getByText('柳岸春晓').tap()
  await see('澄江省澄溪市望湖区柳岸街道柳堤路90号柳岸春晓5栋2单元301')
  await press('编辑地址')
  await page.getByRole('button', { name: '编辑', exact: true }).nth(1).tap()
  await pickOnMap('云杉花园')
  await save()
  await page.goBack()
  // The whole line is compared, so a street, number or flat left over from 柳岸春晓 would show up
  // here.
  await see('澄江省澄溪市临禾区云杉花园')
})

test('only a deleted default is followed by another, and a need forgets the address that is gone', async (t) => {
  const { page, see, sent } = await open(t, 'buyer', 'ReachHomeAddNeed')
  const book = page.getByTestId('ReachHomeAddressList')
  const addresses = book.getByText(/^收货地址：/)
  async function remove(nth: number) {
    // The count less one is also the last position. With three addresses it is 2, and position 2
    // is empty as soon as two are left.
    const others = (await addresses.count()) - 1
    await page.clock.runFor(2100) // the list rests after each
    await book.getByRole('button', { name: '删除' }).nth(nth).tap()
    await page.getByRole('dialog').getByRole('button', { name: '删除' }).tap()
    await addresses.nth(others).waitFor({ state: 'detached' })
  }

  await page.getByText('预约地址').tap()
  await addresses.nth(2).tap()
  await see('澄江省澄溪市临禾区青澜街道稻香路50号临禾第一小学门卫室')
  await page.getByText('预约地址').tap()
  await addresses.nth(2).waitFor()
  // The third goes first, which is the one chosen for the need above; then the first is deleted
  // twice, as the rest move up.
  for (const nth of [2, 0, 0]) await remove(nth)
  // Three deletions lead to a single request for a new default.
  assert.deepEqual(await sent('v1/addDefaultAddress'), [{ address_id: '9808' }])

  await page.goBack()
  await page.getByText('门卫室').waitFor({ state: 'detached' })
})
