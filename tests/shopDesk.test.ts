/*
 * Checks two pieces of a shop's office work: freight rules by region, and replies to evaluations.
 * The freight test deletes, adds and fills rules in a form, then compares what the list shows with
 * what was sent. The evaluation test runs once for goods and once for a home service, because the
 * two identify the evaluation by different fields.
 */
import assert from 'node:assert/strict'
import test from 'node:test'
import type { Role } from '../server/region/users'
import { buttonsOf, openApp, openPhone } from './app'

const SCHEME = 'LocalECommerceEditFreightScheme'

test('freight is set for regions of their own, and a rule that was deleted stays so when the form is left', async (t) => {
  const { page, server } = await openApp(t, { user: 'shopOwner' })
  await page.clock.install()
  await page.goto(`${server.url}/#/LocalECommerceShippingPlan`)
  const { button, press } = buttonsOf(page)
  const rule = (place: string) => page.getByRole('group', { name: place, exact: true, includeHidden: true })
  // The first press is on the rule itself, the second confirms it in the dialog.
  const remove = async (place: string) => {
    await rule(place).getByRole('button', { name: '删除' }).tap()
    await page.getByRole('dialog').getByRole('button', { name: '删除' }).tap()
  }
  const openFirst = () => button('编辑').tap() // the list's last one, and the town's first

  await openFirst()
  await button('添加地区').tap()
  const added = await rule('').elementHandle()
  // The form has to scroll the new rule fully into view, until its lower edge lies above the
  // bottom of the window.
  await page.waitForFunction((box) => box!.getBoundingClientRect().bottom < innerHeight, added)
  await remove('')
  await remove('岚山省')
  await rule('岚山省').waitFor({ state: 'detached' })
  await page.goBack()
  await page.getByTestId(SCHEME).waitFor({ state: 'detached' })
  // Two rules were removed but only one request went out: the one just added was never stored, so
  // there was nothing to delete on the server.
  assert.equal((await server.heard('delShopFreightTemplate')).length, 1)

  await openFirst()
  await rule('澄江省澄溪市').waitFor()
  // The deletion holds although the form was left unsaved, and the nationwide rule has no buttons,
  // so it cannot be removed or moved.
  assert.deepEqual([await rule('岚山省').count(), await rule('全国').getByRole('button').count()], [0, 0])
  await button('添加地区').tap()
  await button('更换地区').tap()
  await page.getByRole('radio', { name: '远川省' }).tap()
  await button('确定').tap()
  // The cities must be listed before the second confirmation, which picks none of them and so
  // takes the whole province.
  await page.getByRole('radio', { name: '川口市' }).waitFor()
  await button('确定').tap()
  await press('保存')
  await page.getByText('请填写远川省的首件数量').waitFor()
  // Typed key by key, so the form's handling of a lone leading point is tested: '.5' is sent as
  // '0.5' and listed as ¥0.50.
  for (const [name, typed] of Object.entries({ 首件数量: '2', 首件运费: '.5', 续件数量: '1', 续件运费: '3' }))
    await rule('远川省').getByLabel(name).pressSequentially(typed)
  await press('保存')
  await page.getByTestId(SCHEME).waitFor({ state: 'detached' })
  await page.getByText('最低价格：¥0.50').waitFor()
  const [, { fields }] = await server.heard('editFreightInfo', 2)
  const sent = Object.values(fields.freight_template_info as object)
  // Stored rules keep their ids, and the new one goes out with id 0.
  assert.deepEqual(
    sent.map(({ id, first_freight_fee }) => [id, first_freight_fee]),
    [
      ['1', '12.00'],
      ['2', '6.00'],
      ['0', '0.5'],
    ],
  )
})

for (const [kind, comeType, user, id, words, answered] of [
  ['goods', 1, 'shopOwner', 2001, '跑早单之前来一碗', 'evaluate_id'],
  ['a home service', 2, 'homeProvider', 7007, '换了个皮带', 'order_id'],
] as const satisfies [string, number, Role, number, string, string][])
  test(`an evaluation of ${kind} is answered where it stands, and not by an empty text`, async (t) => {
    const { page, server, button } = await openPhone(t, user, 'LCEvaluationManagement', { comeType, id })
    const evaluation = page.getByRole('article').filter({ hasText: words })
    const reply = evaluation.getByRole('button', { name: '回复' })
    await reply.tap()
    await button('发送').tap()
    await page.getByText('请输入回复内容').waitFor()
    await page.getByPlaceholder('请输入内容...').fill('欢迎再来')
    await button('发送').tap()
    await evaluation.getByText('卖家回复：欢迎再来').waitFor()
    assert.equal(await reply.count(), 0)
    const replies = await server.heard('addShopEvaluateReply')
    // Exactly one reply may be sent, so the empty text caused none. Its first field is evaluate_id
    // for goods and order_id for a home service.
    assert.deepEqual(
      replies.map(({ fields }) => Object.keys(fields)[0]),
      [answered],
    )

    // Leaving the tab and coming back shows that the reply stays with the evaluation and was not
    // just drawn in place.
    await page.getByRole('tab', { name: '中评' }).tap()
    await evaluation.waitFor({ state: 'detached' })
    await page.getByRole('tab', { name: '好评' }).tap()
    await evaluation.getByText('卖家回复：欢迎再来').waitFor()
  })
