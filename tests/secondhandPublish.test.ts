import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { sampleUser, type Role } from '../server/region/users'
import { openApp, openPhone, openScreen, pickPictures, signIn } from './app'

async function openTown(t: TestContext, user: Role) {
  const phone = await openPhone(t, user, 'HomeIndex')
  const { page, press } = phone
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const standing = (text: string) => page.getByRole('status').getByText(text, { exact: true }).waitFor()
  const type = (field: string, text: string) => page.getByLabel(field, { exact: true }).fill(text)
  return {
    ...phone,
    shown,
    standing,
    type,
    choose: (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true }).tap(),
    posts: () => phone.sent('hand/addPublishHandGoods'),
    /** What is wanted needs no picture, label or place. */
    async want(name: string) {
      await openScreen(page, 'SmPublish', { type: 1 })
      await page.getByRole('radio', { name: '求购' }).tap()
      await type('产品名称：', name)
      await type('价格：', '60')
      await type('联系电话：', '19900001002')
      await type('文字描述：', '旧的也行')
      await page.getByRole('checkbox', { name: '我已阅读并同意' }).tap()
      await press('确定')
    },
  }
}

test('a pram is posted free with its pictures, reviewed, and taken down by its owner', async (t) => {
  const { page, server, shown, standing, type, press, choose, posts, screens } = await openTown(t, 'jobSeeker')
  await openScreen(page, 'SmPublish', { type: 1 })
  const refusals: [string, () => Promise<unknown>][] = [
    ['请输入有效的手机号！', () => type('联系电话：', '19900001008')],
    ['请输入有效价格', () => type('价格：', '0.5')],
    [
      '至少上传一张图片',
      () =>
        page
          .getByRole('button', { name: '添加图片' })
          .tap()
          .then(() => pickPictures(page, 3)),
    ],
    ['请阅读并同意闲置发布协议！', () => choose('checkbox', '我已阅读并同意')],
    ['请填写产品名称', () => type('产品名称：', '婴儿推车，推过两个孩子')],
    ['请选择标签', () => choose('checkbox', '母婴').then(() => choose('checkbox', '八成新'))],
    ['请填写文字描述', () => type('文字描述：', '刹车好使，遮阳篷有一点褪色。')],
  ]
  for (const [refusal, mend] of refusals) {
    await press('确定')
    await shown(refusal).waitFor()
    await mend()
  }
  await shown('3/9').waitFor()
  await press('确定')
  await standing('待审核')
  assert.equal(await screens(), 'HomeIndex,SmPostingDetails')
  const { goods_pic, label_id, ...sent } = (await posts()).at(-1)!
  assert.equal(String(goods_pic).split(',').length, 3)
  assert.equal(
    String(label_id),
    String(label_id)
      .split(',')
      .sort((a, b) => Number(a) - Number(b))
      .join(),
  ) // as listed
  assert.deepEqual(
    [sent.goods_price, sent.province_id, sent.street_id, sent.car_type],
    ['0.5', '', undefined, undefined],
  )

  await server.control('reviewSecondhand', {})
  await page.reload()
  await standing('已上架')
  await press('下架')
  await standing('已下架')
})

test('a car whose payment is left is paid for on its page, and a late notice offers no second payment', async (t) => {
  const { page, server, shown, button, standing, type, press, choose, posts } = await openTown(t, 'buyer')
  await openScreen(page, 'SmPublish', { type: 2 })
  await choose('checkbox', '不限')
  await choose('checkbox', '通勤') // a label of other vehicles
  await choose('radio', '机动车')
  await press('选择车型')
  await shown('安驰').tap()
  await page.getByTestId('series').getByRole('button').first().tap()
  await press('请选择') // the mileage
  await press('确定')
  await type('排放量：', '1.6')
  await choose('checkbox', '一手车')
  await choose('checkbox', '面议')
  await type('产品名称：', '小轿车')
  await type('联系电话：', '19900001002')
  await type('文字描述：', '按时保养')
  await button('添加图片').tap()
  await pickPictures(page)
  await shown('1/9').waitFor()
  await choose('checkbox', '我已阅读并同意')
  await press('确定')
  await shown('发布本条信息需支付3.00元信息费，是否去支付？').waitFor()
  await press('是')
  await button('立即支付').waitFor()
  await page.goBack()
  await standing('待支付')

  await server.control('lateNotice', { seconds: 3600 })
  await press('立即支付')
  await press('立即支付')
  await press('支付')
  await standing('待审核')
  await openScreen(page, 'SmMyRelase')
  const list = page.getByTestId('SmMyRelase')
  await list.getByText('小轿车').waitFor()
  assert.equal(await list.getByText(/^待/).first().innerText(), '待审核')
  const [{ label_id, car_type, car_classify, car_kilometer_num_id, buy_year_id }, ...others] = await posts()
  assert.deepEqual([car_type, car_classify, car_kilometer_num_id, buy_year_id, others], ['1', '1010', '1', '', []])
  assert.doesNotMatch(String(label_id), /,/)
})

test('a lost answer leads to what may have been posted, not to a second post', async (t) => {
  const { page, server, shown, want, press, posts } = await openTown(t, 'buyer')
  await server.next({ path: 'hand/addPublishHandGoods', lose: true })
  await want('求一个书架')
  await shown(/可能已发布/).waitFor()
  await press('查看')
  await page.getByTestId('SmMyRelase').getByText('求一个书架').waitFor()
  assert.equal((await posts()).length, 1)
})

test('a login that runs out before the fee is paid costs neither the post nor a second one', async (t) => {
  const { page, server, standing, want, press, posts } = await openTown(t, 'buyer')
  await want('求一个书架')
  await press('是')
  await server.next({ path: 'hand/buyPublishNum', code: 50008, msg: '登录已过期' })
  await press('立即支付')
  await page.getByTestId('HomeLogin').waitFor()
  await signIn(page, server, sampleUser('buyer').phone)
  await standing('待支付')
  await press('立即支付')
  await press('立即支付')
  await press('支付')
  await standing('待审核')
  assert.equal((await posts()).length, 1)
})

test('a fee is taken once from two phones, and none for a post whose time is up', async (t) => {
  const town = await openTown(t, 'buyer')
  const { page, server, shown, standing, want, press } = town
  await want('求一个书架')
  await press('否')
  await standing('待支付')
  await press('立即支付')
  const { id } = (await page.evaluate('openScreens().at(-1).params')) as { id: number }

  const { page: other } = await openApp(t, { user: 'buyer', server })
  await other.goto(`${server.url}/#/SmPostingDetails?id=${id}`)
  for (const name of ['立即支付', '立即支付', '支付'])
    await other.getByRole('button', { name, exact: true }).filter({ visible: true }).last().tap()
  await other.getByRole('status').getByText('待审核').waitFor()

  await press('立即支付')
  await shown('该订单已支付，请勿重复支付').waitFor()
  await standing('待审核')
  await page.goBack()
  await page.getByTestId('SmPostingDetails').waitFor({ state: 'detached' })

  await want('求一个拉杆箱')
  await press('是')
  const later = server.now() + 31 * 60_000
  await page.clock.setSystemTime(later)
  await server.setClock(later)
  await press('立即支付')
  await shown('超时未支付，请重新发布').waitFor()
  await standing('超时未支付')
})
