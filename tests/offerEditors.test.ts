import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { sampleUser, type Role } from '../server/region/users'
import { openPhone, pickPictures, signIn } from './app'

/** Opens one of a form's editors. */
async function openEditor(t: TestContext, user: Role, form: string, id: number, editor: string) {
  const phone = await openPhone(t, user, form, { id })
  const { page, press } = phone
  await press(editor)
  /** In the dialog that is open. */
  const write = async (text: string) => {
    await page.getByPlaceholder('必填').last().fill(text)
    await press('确定')
  }
  return { ...phone, write }
}

test('keys, values and prices outlast a lost answer, a login and a second visit', async (t) => {
  const shirts = ['LocalECommerceEditGoodsType', 2181, '选择规格'] as const
  const { page, server, button, press, write } = await openEditor(t, 'shopOwner', ...shirts)
  const editor = page.getByTestId('LocalECommerceEditSpecs')
  const rows = async () =>
    (await editor.getByText(/^规格： /).allTextContents()).map((row) => row.slice('规格： '.length))

  const price = page.getByLabel('售出价：').first()
  await price.fill('')
  await price.pressSequentially('.5')

  await server.next({ path: 'shop/addGoodsSpecValue', lose: true })
  await press('添加规格值')
  await write('XXL')
  await page.getByText('网络不给力').waitFor()
  await press('确定')
  await page.getByText('藏青-XXL').waitFor()

  await server.next({ path: 'shop/editGoodsSpecValue', code: 5002, msg: '请先登录' })
  await press('编辑藏青')
  await write('深蓝')
  await signIn(page, server, sampleUser('shopOwner').phone)
  await press('确定')
  await page.getByText('深蓝-XXL').waitFor()

  await server.next({ path: 'shop/delGoodsSpecValue', code: 2000, msg: '暂不能删除' })
  await press('删除M')
  await press('确定')
  await page.getByText('暂不能删除').waitFor()
  await press('删除L')
  await press('确定')
  await page.getByText('深蓝-L').waitFor({ state: 'detached' })
  const left = ['深蓝-M', '深蓝-XL', '深蓝-XXL', '米白-M', '米白-XL', '米白-XXL']
  assert.deepEqual(await rows(), left)

  await press('深蓝-M 图片、包含商品')
  await button('添加图片').tap()
  await pickPictures(page)
  await press('深蓝-M 图片、包含商品') // it is still on its way
  await press('保存')
  await editor.waitFor({ state: 'detached' })
  await press('选择规格')
  assert.deepEqual(await rows(), left)
  assert.equal(await price.inputValue(), '0.5')

  // Left without saving, it keeps nothing but what the server has done.
  await price.fill('7')
  await press('删除XXL')
  await press('确定')
  await page.getByText('深蓝-XXL').waitFor({ state: 'detached' })
  await page.goBack()
  await editor.waitFor({ state: 'detached' })
  await press('确定')
  await page.getByText('修改成功').waitFor()
  const [{ fields }] = await server.heard('editShopGoods', 1)
  const sent = Object.values(fields.goods_spec_list as unknown as Record<string, Record<string, string>>)
  assert.deepEqual(
    sent.map(({ specValues, goods_price, spec_pic }) => [specValues, goods_price, !!spec_pic]),
    [
      ['深蓝-M', '0.5', true],
      ['深蓝-XL', '65.00', false],
      ['米白-M', '59.00', true],
      ['米白-XL', '65.00', false],
    ],
  )
})

test('a service shows what its editor has handed back, block by block', async (t) => {
  const cleaning = ['LocalECommerceEditServiceType', 7009, '编辑服务详情'] as const
  const { page, server, press } = await openEditor(t, 'homeProvider', ...cleaning)
  const editor = page.getByTestId('LocalECommerceEditGoodsInfo')
  const writeBlock = async (text: string) => {
    await page.getByTestId('AddDetaill').getByRole('textbox').fill(text)
    await press('保存')
    await page.getByTestId('AddDetaill').waitFor({ state: 'detached' })
  }
  await press('添加详情')
  await writeBlock('第二段')
  await press('添加详情')
  await writeBlock('第三段')
  await editor.getByRole('button', { name: '编辑' }).nth(1).tap()
  await writeBlock('改过的第二段')
  await editor.getByRole('button', { name: '删除', exact: true }).first().tap()
  await press('删除')

  const label = editor.getByPlaceholder('请输入标签...')
  await label.fill('')
  await press('保存')
  await page.getByText('请输入商品标签！').waitFor()
  await label.fill('当天上门')
  await press('保存')
  await editor.waitFor({ state: 'detached' })
  await press('保存')
  await page.getByText('修改成功').waitFor()
  const [{ fields }] = await server.heard('editShopService', 1)
  assert.equal(fields.goods_label, '当天上门')
  assert.deepEqual(
    Object.values(fields.detail as unknown as Record<string, Record<string, string>>).map(
      (block) => block.service_desc,
    ),
    ['改过的第二段', '第三段'],
  )
})
