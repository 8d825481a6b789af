import assert from 'node:assert/strict'
import test from 'node:test'
import { openApp, openPhone, openScreen, pickPictures } from './app'

/** What is typed and picked for a rental, as far as the server asks for it. */
const TYPED = {
  具体位置: '稻香里',
  '面积( 平米 )': '80',
  租金: '1200',
  联系人: '周晓敏',
  '联系方式( 已开启隐私保护 )': '19900005630',
}
const PICKED = ['装修', '类型', '朝向', '承租方式', '室', '押', '付', '所在层', '总楼层']

test('a home is published, and a second one past the free ones is paid for once, though the server hears late', async (t) => {
  const { page, server, press } = await openPhone(t, 'buyer', 'HomeIndex')
  const type = (field: string, text: string) => page.getByLabel(field, { exact: true }).fill(text)
  const row = (title: string) => page.getByRole('link').filter({ hasText: title, visible: true })

  async function fill(title: string) {
    await openScreen(page, 'HousePublishInfo', { type: 2, id: '' })
    await press('直接发布')
    await type('标题', title)
    for (const [field, text] of Object.entries(TYPED)) await type(field, text)
    for (const chip of PICKED) {
      await press(chip)
      await press('确定')
    }
    await press('请选择')
    await press('确定')
    await page.getByRole('heading', { name: '选择城市' }).waitFor()
    await press('确定')
    await page.getByRole('button', { name: '添加图片', exact: true }).nth(1).tap()
    await pickPictures(page, 2)
    await page.getByText('2/9').waitFor()
    await page.getByRole('checkbox', { name: '我已阅读并同意' }).tap()
  }

  await fill('两房，阳台看得到河')
  await press('发布')
  await page.getByText('请填写房源描述').waitFor() // refused, the form stays as it is
  await type('房源描述', '朝南，有电梯')
  await press('发布')
  await page.getByText('上传成功').waitFor()

  await fill('一房，楼下就是菜市场')
  await type('房源描述', '拎包入住')
  await press('发布')
  await page.getByText('付款详情').waitFor()
  await page.goBack()
  await type('租金', '900')
  await press('发布')
  await server.control('lateNotice', { seconds: 60 })
  await press('立即支付')
  await press('支付')
  await page.getByText('支付成功').waitFor()
  await openScreen(page, 'MyHousing', { userType: 1 })
  await page.getByRole('tab', { name: '出租房屋' }).tap()
  await page.getByText('上架中').waitFor()
  await press('上架')
  await page.getByText('还没有收到上架费用').waitFor()
  assert.equal((await server.heard('house/buyPublishHouseNum')).length, 1)

  await server.setClock(server.now() + 61_000)
  await server.control('reviewHouse', { answer: 'approved' })
  await openScreen(page, 'HouseLease')
  await row('一房，楼下就是菜市场').waitFor()
  assert.equal(await row('一房，楼下就是菜市场').count(), 1)
  assert.match((await row('一房，楼下就是菜市场').textContent())!, /900/)
})

test('a home that was put up for a fee is paid for once, also when the server then refuses', async (t) => {
  const { page, server } = await openApp(t, { user: 'landlord' })
  await page.clock.install()
  await page.goto(server.url)
  async function press(name: string) {
    const button = page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()
    await button.tap({ trial: true }) // waits until it has stopped moving
    await page.clock.runFor(1100) // then it rests
    await button.tap()
  }
  await openScreen(page, 'MyHousing', { userType: 1 })
  await page.getByRole('tab', { name: '商业地产' }).tap() // where no other home has been taken down
  await page.getByText('小办公室，可以注册').waitFor() // before, the homes of the first tab take the presses
  await press('下架')
  await server.heard('house/delHouse', 1)
  await server.next({ path: 'house/delHouse', code: 2000, msg: '系统维护中' })
  await press('上架')
  await press('立即支付')
  await press('支付')
  await page.getByText('系统维护中').waitFor()
  await press('上架')
  await server.heard('house/delHouse', 3)
  assert.equal((await server.heard('house/buyPublishHouseNum')).length, 1)
})

for (const [fate, steps, told] of [
  ['drop', ['继续支付', '立即支付', '支付'], '支付成功'],
  ['lose', [], '上传成功'],
] as const)
  test(`a wanted home stays in its form while nobody knows whether its fee is paid, as no list has it: ${fate}`, async (t) => {
    const { page, server, press, see } = await openPhone(t, 'jobSeeker', 'HouseRentPublish', { id: '' })
    const { 具体位置, '面积( 平米 )': area, ...typed } = TYPED
    for (const [field, text] of Object.entries({ ...typed, 标题: '离图书馆近的', 小区名称: 具体位置 }))
      await page.getByLabel(field, { exact: true }).fill(text)
    await page.getByPlaceholder('输入填写要求').fill('安静')
    await press('发布')
    await press('立即支付')
    await server.next({ path: '/cashier/pay', [fate]: true })
    await press('支付')
    await see('未收到支付结果')
    await press('发布')
    for (const step of steps) await press(step)
    await see(told)
    await openScreen(page, 'RentAndPurchase')
    await see('离图书馆近的')
  })
