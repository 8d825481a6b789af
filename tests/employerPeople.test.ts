import assert from 'node:assert/strict'
import { test, type TestContext } from 'node:test'
import { sampleUser } from '../server/region/users'
import { becomes, openPhone, openScreen, openServer, pull, signIn, type Server } from './app'

const RECEIVED = 'AdvertiseResumeManagement'
const SEEKER = '廖欣悦'

async function openEmployer(t: TestContext, route: string, params = {}, town?: Server) {
  const phone = await openPhone(t, 'employer', route, params, town)
  const { page, press } = phone
  /** A row of the invitation. */
  async function open(name: string) {
    await page.clock.runFor(2100)
    await page.getByRole('button', { name }).tap()
  }
  /** The card with these words, up to its buttons. */
  const card = (...words: string[]) =>
    words
      .reduce((cards, word) => cards.filter({ hasText: word }), page.getByTestId(route).getByRole('link'))
      .locator('..')
  return {
    ...phone,
    card,
    async pressOn(name: string, ...words: string[]) {
      await card(...words).waitFor()
      await page.clock.runFor(2100)
      await card(...words)
        .getByRole('button', { name })
        .tap()
    },
    open,
    async chooseTime() {
      await open('选择时间')
      await press('确定') // the day
      await press('确定') // the hour
    },
  }
}

async function openSeeker(t: TestContext, server: Server) {
  const phone = await openPhone(t, 'jobSeeker', 'HomeIndex', {}, server)
  return {
    ...phone,
    async apply(job_id: number) {
      await openScreen(phone.page, 'AdvertiseJobDetail', { job_id, type: 1 })
      await phone.press('投递简历')
      await phone.page.getByRole('dialog').getByRole('button', { name: '投递简历' }).tap()
      await phone.button('已投简历').waitFor()
    },
  }
}

test('who applies is noted, invited to a new address and paid for once; their other application waits', async (t) => {
  const server = await openServer(t, { time: '2026-12-30T10:00' })
  const seeker = await openSeeker(t, server)
  const { page, card, pressOn, press, see, open, chooseTime } = await openEmployer(t, RECEIVED, {}, server)
  await card('尹志强').waitFor()
  for (const job_id of [2003, 2001]) await seeker.apply(job_id)
  await pull(page, card('尹志强'))

  const applied = ['食品品控员', SEEKER]
  await pressOn('添加备注', ...applied)
  await page.getByPlaceholder('500字以内').fill('期望<3500\n周三有空')
  await press('确定')
  await pressOn('修改备注', ...applied)
  assert.equal(await page.getByPlaceholder('500字以内').inputValue(), '期望<3500\n周三有空')
  await press('取消')

  await pressOn('邀请面试', ...applied)
  await press('确定')
  await see('请选择面试时间')
  await chooseTime()
  await open('选择地址')
  await press('新增面试地址')
  await page.getByPlaceholder('请填写姓名').fill('周店长')
  await page.getByPlaceholder('请填写电话').fill('19900001234')
  await page.getByText('请选择省市县区').tap()
  await press('否') // may the phone be located?
  await page.getByTestId('SelectAddressByMap').getByRole('textbox').fill('云杉花园')
  await press('搜索')
  await page.getByRole('radio', { name: '云杉花园', exact: true }).tap()
  await page.getByPlaceholder('请输入详细地址').fill('云杉花园东门')
  await press('保存')
  await page.getByTestId('AdvertiseAddressAdd').waitFor({ state: 'detached' }) // its field has the same words
  await page.getByText(/云杉花园东门/).tap()
  await open('选择地址')
  await page.getByRole('button', { name: '编辑', exact: true }).first().tap()
  await page.getByPlaceholder('请输入详细地址').fill('云杉花园西门')
  await press('保存')
  await page.getByTestId('AdvertiseAddressAdd').waitFor({ state: 'detached' })
  await page.goBack()
  await see('澄江省澄溪市临禾区云杉花园西门')

  await server.control('lateNotice', { seconds: 60 })
  await server.next({ path: 'employment/addInviteAudition', code: 50008 })
  await press('确定')
  await signIn(page, server, sampleUser('employer').phone)
  await press('确定')
  await press('立即支付')
  await press('取消')
  await pressOn('邀请面试', ...applied)
  await press('确定')
  await press('立即支付')
  await press('支付')
  await see('面试邀请成功')
  await card(...applied, '已邀面试').waitFor()
  await card('米粉车间普工', SEEKER, '待处理').getByRole('button', { name: '邀请面试' }).waitFor()

  await server.setClock(server.now() + 61_000)
  await openScreen(seeker.page, 'AdvertiseInterview')
  const invitation = seeker.page.getByText(/云杉花园西门/)
  await invitation.waitFor()
  assert.equal(await invitation.count(), 1)
  await seeker.see(/2026-12-30 +12:\d\d/)

  await card('米粉车间普工', SEEKER).getByRole('link').tap()
  await page.getByTestId('AdvertiseTalentDetail').getByRole('button', { name: '邀请面试' }).waitFor()
})

test('who is found unsuitable, though they were invited, learns it and can be let go', async (t) => {
  const server = await openServer(t)
  await server.control('employer', { is_vip: 1 })
  const seeker = await openSeeker(t, server)
  await seeker.apply(2003)
  const employer = await openEmployer(t, 'AdvertiseResumeList', { id: 2003, type: 1 }, server)
  const { card, pressOn, press, tab, chooseTime } = employer
  await pressOn('邀请面试', SEEKER)
  await chooseTime()
  await press('确定')
  await card(SEEKER).waitFor({ state: 'detached' })
  await tab('已邀面试')
  await pressOn('不合适', SEEKER)
  await press('取消')
  await pressOn('不合适', SEEKER)
  await press('确定')
  await card(SEEKER).waitFor({ state: 'detached' })
  await tab('不合适')
  await card(SEEKER, '不合适').getByRole('button', { name: '邀请面试' }).waitFor()
  await pressOn('删除', SEEKER)
  await press('删除')
  await card(SEEKER).waitFor({ state: 'detached' })
  await card('丁玉竹').waitFor()

  await openScreen(seeker.page, 'SystemMsg', { modular_type: 5 })
  await seeker.page.getByRole('button', { name: '简历未通过筛选' }).tap()
  await seeker.see('福利待遇') // though its link tells no kind
  await openScreen(seeker.page, 'AdvertiseHistory')
  await seeker.tab('已拒绝')
  await seeker.see('食品品控员')
  await openScreen(seeker.page, 'AdvertiseInterview')
  const interviews = seeker.page.getByTestId('AdvertiseInterview')
  await interviews.getByText('前台接待').waitFor()
  assert.equal(await interviews.getByText('食品品控员').count(), 0)
})

test('followed people are called for the price of who calls, and once bought for nothing', async (t) => {
  const { page, server, pressOn, press, see, sent } = await openEmployer(t, 'AdvertiseTalentFollow')
  const session = await page.context().newCDPSession(page)
  await session.send('Page.enable')
  const called: string[] = []
  session.on('Page.frameRequestedNavigation', ({ url }) => called.push(url))
  const buy = async (name: string, price: string, answer: string) => {
    await pressOn('联系TA', name)
    await see(price)
    await press('立即支付')
    await press(answer)
  }
  const calls = (count: number) => becomes(async () => called.length, count)

  await buy('唐小军', '¥5', '取消')
  await buy('唐小军', '¥5', '支付')
  await calls(1)
  await server.control('employer', { is_vip: 1, free_views: 1 })
  for (const name of ['唐小军', '韦国安', '尹志强']) await pressOn('联系TA', name)
  await calls(4)
  await server.control('employer', { free_views: 0 })
  await buy('韦国安', '¥3', '支付')
  await calls(5)
  assert.equal(new Set(called).size, 3)
  assert.deepEqual(await sent('freeLookResumeNum'), [])
})

test('a member invites whom they have collected, once though they press again', async (t) => {
  const server = await openServer(t)
  await server.control('employer', { is_vip: 1, free_invites: 2 })
  const { page, pressOn, press, open, chooseTime, sent } = await openEmployer(t, 'AdvertiseResumeCollect', {}, server)
  await pressOn('邀请面试', SEEKER)
  await open('选择职位')
  await page.getByRole('radio').first().waitFor()
  await press('确定')
  await chooseTime()
  for (const again of [true, false]) {
    await press('确定')
    await page.getByText('邀请参加面试').waitFor({ state: 'detached' })
    if (again) await pressOn('邀请面试', SEEKER)
  }
  assert.equal((await sent('addInviteOtherAudition')).length, 1)
  assert.equal((await sent('freeOnlineInviteNum')).length, 1)
})

test('who has looked at a job without a résumé of their own can only be let go', async (t) => {
  const server = await openServer(t)
  await server.control('resumes', { are: 'none' })
  const viewers = ['AdvertiseBrowseMeCompanyList', { type: 2 }] as const
  const { card, pressOn, press, see, sent } = await openEmployer(t, ...viewers, server)
  const stranger = card('食品品控员', '未填写')
  await stranger.getByRole('link').tap()
  await see('该求职者尚未创建简历~')
  assert.deepEqual(await stranger.getByRole('button').allInnerTexts(), ['删除'])
  await pressOn('删除', '食品品控员', '未填写')
  await press('删除')
  await stranger.waitFor({ state: 'detached' })
  await card('唐小军').waitFor()
  assert.equal((await sent('delFirmSeeMeLog')).length, 1)
})
