import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { loginOf, sampleUser } from '../server/region/users'
import type { UserAddress } from '@/components/addresses/UserAddress'
import { openPhone, openScreen, pickPictures } from './app'

const FORM = 'EnterpriseSettlement'
const OPTIONS = 'AdvertiseEntryOptions'
const NAME = '澄溪老街坊餐饮管理有限公司'

async function open(t: TestContext, user: Parameters<typeof openPhone>[1], route: string, params?: object) {
  const phone = await openPhone(t, user, route, params)
  const { page, button, press } = phone
  const form = page.getByTestId(FORM)
  const nameField = form.getByPlaceholder('请填写名称')
  return {
    ...phone,
    form,
    nameField,
    async name(name: string) {
      await nameField.fill(name)
      await nameField.blur()
    },
    async addPapers() {
      for (const title of ['点击添加身份证正面照片', '点击添加身份证反面照片', '添加图片']) {
        await button(title).tap()
        await pickPictures(page)
      }
      await button('删除图片1').waitFor()
      await form.getByRole('checkbox').tap()
    },
    async pickOnMap(row: string, place: string) {
      await page.getByText(row).filter({ visible: true }).tap()
      await press('否') // may the phone be located?
      const map = page.getByTestId('SelectAddressByMap')
      await map.getByRole('textbox').fill(place)
      await press('搜索')
      await map.getByRole('radio', { name: place, exact: true }).tap()
      await map.waitFor({ state: 'detached' })
    },
  }
}

test('an enterprise is registered once, refused, corrected and approved, and its owner is led to the employers’ side', async (t) => {
  const { page, server, form, button, press, see, sent, screens, name, addPapers } = await open(
    t,
    'buyer',
    'AdvertiseIndex',
  )
  await page.getByRole('link', { name: '发布职位' }).tap()
  await press('下一步')
  await name(NAME)
  await form.getByText('民营企业').waitFor()
  await form.getByText('*行业').tap()
  await press('确定')
  await press('提交审核')
  await see('请阅读并同意Ovani服务协议')
  await addPapers()
  const letGo = await server.hold('/api/job/v1/changeIdentity')
  const { x, y } = (await button('提交审核').boundingBox())!
  await press('提交审核')
  await sent('changeIdentity', 1)
  await page.clock.runFor(2100)
  await page.touchscreen.tap(x + 9, y + 9) // a second press while the first is still being dealt with
  await Promise.all([see('上传成功'), letGo()])
  await page.getByTestId(OPTIONS).waitFor({ state: 'detached' })
  assert.equal(await screens(), 'HomeIndex,AdvertiseIndex')
  const [{ linkman, phone, region_name, address_detail, company_type }, ...others] = await sent('addCompanySettled')
  assert.deepEqual(
    [linkman, phone, region_name, address_detail, company_type, others],
    ['顾阿妹', '13800006677', '临禾区', '青澜大道118号一楼', '1', []],
  )

  await server.control('reviewFirm', { user: 'buyer', answer: 'refused', reason: '请填写公司简称。' })
  await page.getByText('我的', { exact: true }).tap()
  await press('立即重试')
  await see('请填写公司简称。')
  await form.getByPlaceholder('请填写', { exact: true }).first().fill('老街坊')
  await press('提交审核')
  await form.waitFor({ state: 'detached' })
  assert.equal((await sent('editFirmInfo', 1))[0].firm_abbreviation, '老街坊')

  await server.control('reviewFirm', { user: 'buyer', answer: 'approved' })
  await page.getByText('首页', { exact: true }).filter({ visible: true }).tap()
  await see("你当前的身份是'求职者',是否切换企业身份")
  await button('确定').tap()
  await page.clock.runFor(1000)
  await page.getByText('发布职位', { exact: true }).filter({ visible: true }).waitFor()
})

test('a registration whose answer got lost is found on file, and corrected instead of sent anew', async (t) => {
  const { page, server, form, press, see, sent, nameField, addPapers, pickOnMap } = await open(t, 'buyer', FORM, {
    type: 2,
  })
  await nameField.fill('老街坊早点铺')
  await form.getByText('*店铺分类').tap()
  await page.getByText('美食', { exact: true }).filter({ visible: true }).tap()
  await press('确定')
  await form.getByPlaceholder('请填写', { exact: true }).first().fill('顾阿妹')
  await pickOnMap('*店铺地址', '云杉花园')
  await addPapers()
  await server.next({ path: 'employment/addCompanySettled', lose: true })
  await press('提交审核')
  await press('确定')
  await see('您提交的资料正在审核中,请耐心等待审核结果')
  await press('提交审核')
  await form.waitFor({ state: 'detached' })
  const [{ street_name, address_detail, company_type, company_trade }] = await sent('editFirmInfo')
  assert.deepEqual(
    [street_name, address_detail, company_type, company_trade],
    ['云杉路88号', '云杉路88号 云杉花园', '2', ''],
  )

  // Choosing a kind again shows this application too, so that no other one can replace it.
  await openScreen(page, OPTIONS)
  await see('店铺资料审核中...')
})

test('the registry keeps its hands off what was typed meanwhile, and is asked for new names only', async (t) => {
  const { server, form, see, name, nameField } = await open(t, 'employer', FORM, { type: 1 })
  await nameField.waitFor()
  const phone = form.getByPlaceholder('请填写', { exact: true }).nth(2)
  const before = await phone.inputValue()
  await nameField.focus()
  await nameField.blur()
  const letGo = await server.hold('employment/getApiFirmInfo')
  await name('澄溪半山民宿合作社')
  await form.getByPlaceholder('请填写', { exact: true }).nth(1).fill('葛小妹')
  await letGo()
  await form.getByText('湖滨路9号').waitFor()
  assert.deepEqual(
    [await form.getByPlaceholder('请填写', { exact: true }).nth(1).inputValue(), await phone.inputValue()],
    ['葛小妹', before],
  )
  assert.equal((await server.heard('getApiFirmInfo')).length, 1)
  await see('民营企业')
})

test('whoever picks an address for an interview can add it first, and goes back with it', async (t) => {
  const picking = { comeType: 1, callBackFn: (address: object) => Object.assign(window, { picked: address }) }
  const { page, press, see, sent, pickOnMap } = await open(t, 'buyer', 'AdvertiseAddressList', picking)
  const form = page.getByTestId('AdvertiseAddressAdd')
  await press('新增面试地址')
  await form.getByPlaceholder('请填写姓名').fill('老街坊早点铺的顾阿妹')
  await form.getByPlaceholder('请填写电话').fill('13800006677')
  await pickOnMap('面试地址：', '云杉花园')
  await press('保存')
  await see('名字过长')
  await form.getByPlaceholder('请填写姓名').fill('顾阿妹')
  await press('保存')
  await page.getByText('澄江省澄溪市临禾区云杉花园').tap()
  await page.getByTestId('AdvertiseAddressList').waitFor({ state: 'detached' })
  const { address_id, address_info } = await page.evaluate(() => (window as never as { picked: UserAddress }).picked)
  assert.ok(address_id)
  assert.equal(address_info, '澄江省澄溪市临禾区云杉花园')
  const [{ street_name, address_detail, is_default }, ...others] = await sent('addFirmAuditionAddress')
  assert.deepEqual([street_name, address_detail, is_default, others], ['云杉花园', '云杉花园', '1', []])
})

test('nobody gets past the choice of a kind without a proved name, where that is wanted, or with the other kind on file', async (t) => {
  const buyer = { ...loginOf(sampleUser('buyer')), present_platform_id: 5 }
  const guarded = await open(t, buyer, OPTIONS)
  await guarded.press('是')
  await guarded.page.getByTestId('Certification').waitFor()
  await guarded.page.goBack()
  await guarded.press('否')
  await guarded.page.getByTestId(OPTIONS).waitFor({ state: 'detached' })

  const { page, server, press, see } = await open(t, 'employer', OPTIONS)
  await page.getByRole('radio', { name: /^店铺/ }).tap()
  await press('下一步')
  await see('企业正在审核中')
  await server.control('employer', { is_forbidden: 1 })
  await press('下一步')
  await see(/已被管理员禁用，请先联系客服/)
  await press('稍后联系')
  assert.equal(await page.getByTestId(FORM).count(), 0)
})
