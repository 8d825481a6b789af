import assert from 'node:assert/strict'
import test from 'node:test'
import { openPhone, pickPictures } from './app'

test('received goods are evaluated line by line, and the order then shows the evaluation', async (t) => {
  const { page, server, press } = await openPhone(t, 'buyer', 'LocalECommerceOrderDetail', { order_id: 8011 })
  const line = (place: number) => page.getByRole('article').nth(place)
  await page.getByRole('button', { name: /评价/ }).tap()

  await line(0).getByRole('radio', { name: '5星' }).tap()
  await line(0).getByRole('textbox').fill('汤很鲜')
  await line(1).getByRole('radio', { name: '4星' }).tap()
  await line(1).getByRole('radio', { name: '1星' }).tap()
  await line(1).getByRole('button', { name: '添加图片' }).tap()
  await pickPictures(page)
  await line(1).getByText('1/9').waitFor()
  await press('确认')

  await press('查看评价')
  await page.getByText('差评').waitFor()
  const [first, second] = await page.getByRole('article').filter({ hasText: '评星：' }).allInnerTexts()
  assert.match(first, /清汤牛肉面[^]*好评[^]*汤很鲜/)
  assert.match(second, /酸辣粉[^]*差评/)
  const [{ fields }] = await server.heard('addEvaluateGoods', 1)
  assert.deepEqual(fields.evaluate_info, [
    { goods_id: '2002', goods_score: '5', evaluate_content: '汤很鲜' },
    { goods_id: '2003', goods_score: '1', evaluate_content: '', evaluate_pic: [`${server.url}/ovani/upload/1`] },
  ])
})
