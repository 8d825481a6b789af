import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { sampleUser, type Role } from '../server/region/users'
import { openPhone, openScreen, openServer, signIn, type Server } from './app'

const FORM = 'AdvertiseRecruitment'
const LIST = 'AdvertiseJobManagement'
const GIGS = 'AdvertiseQuickRecruitment'
const ADD = 'employment/v1/addPublishFirmJob'
const FEE = 'buyPublishJobNum'

async function openForm(t: TestContext, user: Role, params: object, town?: Server) {
  const server = town ?? (await openServer(t))
  await server.control('position', { place: '望湖区 湖心花园' })
  const phone = await openPhone(t, user, FORM, params, server)
  const { page, button, press, see } = phone
  const form = page.getByTestId(FORM)
  /** Taps a row and takes what its wheels begin with. */
  const take = async (row: string) => {
    await form.getByText(row, { exact: true }).tap()
    await press('确定')
  }
  return {
    ...phone,
    form,
    take,
    write: (row: string, text: string) => form.getByLabel(row, { exact: true }).fill(text),
    agree: () => form.getByRole('checkbox').tap(),
    async pickWork(top: string, work: string) {
      await form.getByText('职位类型').tap()
      await page.getByText(top, { exact: true }).tap()
      await page.getByText(work, { exact: true }).tap()
      await press('确定')
    },
    async pickPlace(place: string) {
      await form.getByText('工作地址').tap()
      await page.getByTestId('SelectAddressByMap').getByRole('textbox').fill(place)
      await press('搜索')
      await phone.choose(place)
      await page.getByTestId('SelectAddressByMap').waitFor({ state: 'detached' })
    },
    /** Says yes, and goes on pressing where the buttons were. */
    async publish(presses = 1) {
      const { x, y } = (await button('发布').boundingBox())!
      await press('发布')
      await see('职位信息一经发布不能修改，确认是否发布')
      await press('确认')
      for (let more = 1; more < presses; more++) await page.touchscreen.tap(x + 9, y + 9)
    },
  }
}

/** What a seeker reads of a job, once the platform has approved it. */
async function findJob(t: TestContext, server: Server, route: string, name: string, tab?: string) {
  const seeker = await openPhone(t, 'jobSeeker', route, {}, server)
  if (tab) await seeker.tab(tab)
  await seeker.page.getByRole('link').first().waitFor()
  await server.control('reviewJob', { answer: 'approved' }) // only the search brings it, so no list goes as it is tapped
  await seeker.page.getByRole('textbox').fill(name)
  await seeker.page.keyboard.press('Enter')
  const search = seeker.button('搜索') // some markets have one
  if (await search.isVisible()) await search.tap()
  await seeker.page.getByText(name, { exact: true }).tap()
  return seeker
}

test('the first job is free; the next is one job too, though its payment is closed once and its notice late', async (t) => {
  const phone = await openForm(t, 'employer', { type: 1 })
  const { page, server, form, take, write, button, press, see, screens, sent } = phone
  const fillIn = async (name: string) => {
    await write('职位名称', name)
    await write('招聘人数', '2')
    await take('年龄要求')
    await phone.pickWork('餐饮酒店', '厨师')
    await take('薪资待遇')
    await phone.pickPlace('云杉花园')
    await form.getByRole('button', { name: '包吃住', exact: true }).tap()
    await write('职位要求', '会炒湘菜，周一到岗。')
  }
  await fillIn('后厨厨师')
  await press('发布')
  await see('请阅读并同意求职信息发布协议！')
  await phone.agree()
  const letGo = await server.hold(ADD)
  await phone.publish(4)
  await Promise.all([see('提交成功，审核通过后上线'), letGo()])
  await page.getByTestId(LIST).getByText('后厨厨师').waitFor()
  assert.equal(await screens(), `HomeIndex,${LIST}`)
  assert.equal((await sent(ADD)).length, 1)

  await openScreen(page, FORM, { type: 1 })
  await fillIn('面点师傅')
  await phone.agree()
  await phone.publish()
  await button('立即支付').waitFor()
  await page.goBack()
  await write('职位名称', '早班面点师傅')
  await server.control('lateNotice', { seconds: 60 })
  await phone.publish()
  await press('立即支付')
  await press('支付')
  await see('发布成功')
  const list = page.getByTestId(LIST).last()
  await list.getByText('早班面点师傅').waitFor()
  assert.equal(await screens(), `HomeIndex,${LIST}`)
  assert.equal(await list.getByText('面点师傅').count(), 1)
  await list.getByText('上架中').waitFor()
  assert.equal((await sent(ADD)).length, 2)
  assert.deepEqual(
    (await sent(FEE)).map(({ source, job_publish_type }) => [source, job_publish_type]),
    [['1', '1']],
  )

  await phone.pass(2)
  const seeker = await findJob(t, server, 'AdvertiseFullTime', '早班面点师傅')
  for (const told of ['会炒湘菜，周一到岗。', '包吃住', /云杉花园/]) await seeker.see(told)
})

test('a shop, a company and a household post, are found, and edit from their list all that they had written', async (t) => {
  const server = await openServer(t)
  const kinds: [Role, type: number, list: string, market: string, path: string, tab?: string][] = [
    ['shopOwner', 2, LIST, 'AdvertiseShop', 'PublishFirmJob'],
    ['employer', 3, LIST, 'AdvertiseFullTime', 'PublishPartTimeJob', '兼职工作'],
    ['buyer', 6, GIGS, 'AdvertisePartTime', 'PublishPartTimeJob'],
  ]
  for (const [user, type, list, market, path, tab] of kinds) {
    const phone = await openForm(t, user, { type, activeIndex: type === 6 ? 2 : 1 }, server)
    const { page, form, take, write, see, screens, sent } = phone
    const name = `周末帮工${type}`
    await write('职位名称', name)
    if (type === 2) {
      await phone.pickWork('餐饮酒店', '厨师')
      await take('薪资待遇')
      await take('学历')
      await phone.pickPlace('云杉花园')
    } else {
      await take(type === 6 ? '零工类别' : '兼职类别')
      await take(type === 6 ? '零工薪资' : '兼职薪资')
      await phone.choose('女')
    }
    await write('职位要求', '手脚麻利，自带围裙。')
    await phone.agree()
    await phone.publish()
    await page.getByTestId(list).getByText(name).waitFor()

    const seeker = await findJob(t, server, market, name, tab)
    await seeker.see('手脚麻利，自带围裙。')

    await page.reload()
    await page.getByTestId(list).getByText(name).waitFor()
    await page.clock.runFor(2100)
    await page.getByRole('button', { name: '编辑' }).first().tap()
    await form.getByText('手脚麻利，自带围裙。').waitFor()
    await write('职位名称', `${name}两名`)
    await phone.agree()
    await phone.publish()
    await form.waitFor({ state: 'detached' })
    await see(`${name}两名`)
    assert.equal(await screens(), `HomeIndex,${list}`)
    const [added, edited] = [(await sent(`add${path}`)).at(-1)!, (await sent(`edit${path}`)).at(-1)!]
    const written = Object.entries(added).filter(([name, value]) => name !== 'job_name' && value && value !== '0')
    assert.deepEqual(Object.fromEntries(written.map(([name]) => [name, edited[name]])), Object.fromEntries(written))
  }
})

test('a refusal, a login that runs out and a lost answer keep what was written; benefits are added and deleted', async (t) => {
  const phone = await openForm(t, 'employer', { type: 1 })
  const { page, server, form, press, see, screens } = phone
  const tag = (name: string) => form.getByRole('button', { name, exact: true })
  await press('自定义')
  await page.getByPlaceholder('输入添加职位福利').fill('包夜宵')
  await press('确定')
  await tag('取消包夜宵').waitFor()
  await tag('包夜宵').tap()
  await see('您已添加过该职位福利')
  await tag('五险').tap()
  await tag('五险').click({ delay: 900 })
  await form.getByText('完成').waitFor()
  await tag('包夜宵').tap()
  await tag('包夜宵').waitFor({ state: 'detached' })
  assert.deepEqual(await form.getByRole('button', { name: /^取消/ }).allInnerTexts(), ['五险'])

  await phone.write('职位名称', '后厨厨师')
  await phone.agree()
  await phone.publish()
  await page.locator('[aria-live]').getByText('请选择薪资待遇').waitFor() // the row says the same
  await phone.write('职位要求', '会炒湘菜。')
  await server.next({ path: ADD, code: 50008 })
  await phone.publish()
  await page.getByTestId('HomeLogin').waitFor() // the form has a box to tick, too
  await signIn(page, server, sampleUser('employer').phone)
  await server.next({ path: ADD, lose: true })
  await phone.publish()
  await see(/信息可能已发布/)
  await press('查看')
  await page.getByTestId(LIST).waitFor()
  await page.goBack()
  await form.getByText('会炒湘菜。').waitFor()
  assert.equal(await screens(), `HomeIndex,${FORM}`)
})

test('the own list above the form of a lost job begins a new one, and leads back to what was written', async (t) => {
  const { page, press, screens } = await openPhone(t, 'employer', 'AdvertiseSelect')
  await openScreen(page, FORM, { type: 1 })
  await page.getByTestId(FORM).waitFor()
  await openScreen(page, LIST)
  await press('发布职位')
  await page.getByTestId('AdvertiseSelect').last().waitFor()
  assert.equal(await screens(), `HomeIndex,AdvertiseSelect,${FORM},${LIST},AdvertiseSelect`)
})
