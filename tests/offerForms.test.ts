import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPhone, openScreen, pickPictures } from './app'

async function openForms(...phoneOf: Parameters<typeof openPhone>) {
  const phone = await openPhone(...phoneOf)
  const { page, press } = phone
  return {
    ...phone,
    async press(...names: string[]) {
      for (const name of names) await press(name)
    },
    fill: (placeholder: string, text: string) => page.getByPlaceholder(placeholder).last().fill(text),
    price: (row: number) => page.getByLabel('售出价：').nth(row),
    /** Out of the list. */
    async edit(name: string) {
      await page.getByText(name, { exact: true }).locator('xpath=following::*[@role="button"][1]').tap()
      await press('编辑')
    },
  }
}

test('goods of two keys outlast a refusal, are approved, found and bought, and a cart learns of their new price', async (t) => {
  const { page, server, ...owner } = await openForms(t, 'shopOwner', 'LocalECommerceGoodsManagement')
  const { press, fill, price, see, choose } = owner
  await press('添加商品', '确定')
  await page.getByPlaceholder('必填').first().fill('手绘面碗')
  await press('选择分类', '确定')
  await choose('商家自行配送')

  await press('选择规格')
  await choose('多规格')
  const add = async (button: string, text: string) => {
    await press(button)
    await fill('必填', text)
    await press('确定')
  }
  for (const [key, ...values] of [
    ['颜色', '青', '白'],
    ['大小', '小', '中', '大'],
  ]) {
    await add('新增', key)
    for (const value of values) await add('添加规格值', value)
  }
  await see('白-大')
  for (let row = 0; row < 6; row++) {
    await price(row).fill(`${30 + row}`)
    await page.getByLabel(/^库/).nth(row).fill('9')
  }
  await press('保存', '编辑商品详情')

  await fill('请输入标签...', '每只都不一样')
  await fill('请输入内容...', '可进微波炉')
  for (const tile of [1, 0]) {
    await page.getByRole('button', { name: '添加图片' }).nth(tile).tap()
    await pickPictures(page)
  }
  await press('添加详情')
  await page.getByTestId('AddDetaill').getByRole('textbox').fill('老罗的女儿画的')
  await press('保存', '保存')

  await server.next({ path: 'shop/addShopGoods', code: 2000, msg: '系统维护中' })
  await press('确定')
  await see('系统维护中')
  await server.next({ path: 'shop/addShopGoods', lose: true })
  await press('确定')
  await see(/信息可能已发布/)
  await press('查看')
  await see('手绘面碗')
  await page.goBack()
  assert.equal(await page.getByPlaceholder('必填').first().inputValue(), '手绘面碗') // had nothing been made
  await page.goBack()
  await server.control('reviewOffer', { answer: 'approved' })

  const buyer = await openForms(t, 'buyer', 'SmSearch', { fromPage: 0 }, server)
  await buyer.choose('商业街')
  await buyer.fill('请输入搜索内容', '面碗')
  await buyer.press('搜索')
  await buyer.page.getByRole('link', { name: '手绘面碗' }).tap()
  await buyer.press('已选：青-小, 1件')
  await buyer.choose('白-大')
  await buyer.press('加入购物车')
  await buyer.see('已加入购物车')
  await buyer.press('立即购买', '立即购买', '提交订单', '立即支付', '支付')
  await buyer.see('支付成功！')

  await owner.edit('手绘面碗')
  await press('选择规格')
  await add('添加规格值', '特大')
  await see('白-特大')
  for (const row of [3, 7]) {
    await price(row).fill('45')
    await page.getByLabel(/^库/).nth(row).fill('2')
  }
  await price(6).fill('36.5')
  await press('保存', '确定')
  await see('修改成功')
  await openScreen(buyer.page, 'LocalECommerceCar')
  await buyer.see(/^合计：\D*36\.50?$/)
})

test('a service is begun from a template, and comes back as it was put up', async (t) => {
  const provider = await openForms(t, 'homeProvider', 'LocalECommerceGoodsManagement', { comeType: 2 })
  const { page, press, price, see } = provider
  await openScreen(page, 'LocalECommerceEditServiceType', { id: -1, template_id: 2 })
  const name = page.getByPlaceholder('必填').first()
  await name.fill('')
  await press('编辑规格')
  await see('请先填写服务名称')
  await name.fill('空调深度清洗')
  await press('选择时间', '确定', '编辑规格')
  await price(1).fill('245')
  await press('保存', '保存')
  await see('提交成功，请等待审核')

  await provider.edit('空调深度清洗')
  await see('7天以内')
  await press('编辑规格')
  assert.equal(await price(1).inputValue(), '245.00')
})
