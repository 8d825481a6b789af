/** @jest-environment node */
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeStage, Review } from '@/utils/numberings'
import { setClock } from '../clock'
import { deliver, receivedBy, refuse } from '../state/deliveries'
import { openJobs } from '../records/jobs'
import { resumes } from '../records/resumes'
import { standingOf } from '../state/recruiters'
import { byId, region } from '../region'
import { sampleUser, type Role, type User } from '../region/users'
import { ask } from './ask'
import './chatDesk'
import './interviews'
import './jobChoices'
import './jobContacts'
import './jobDeliveries'
import './jobDetails'
import './jobFairs'
import './jobIdentity'
import './jobLists'
import './seekerRecords'
import './talents'

type Row = Record<string, unknown>
type Operation = { path: string }

beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

function rowsOf(operation: Operation, fields: object = {}, role: Role = 'buyer') {
  const { list } = ask(role, operation, { page: '1', limit: '500', ...fields }) as { list: Row[] }
  return list.filter(({ is_ad }) => is_ad !== 1)
}

/** The ids of choices, as the filters are offered them. */
function ids(operation: Operation, ...names: string[]) {
  const flat = (rows: Row[]): Row[] => rows.flatMap((row) => [row, ...flat((row.children ?? []) as Row[])])
  const chosen = flat(rowsOf(operation)).filter((row) => names.some((name) => Object.values(row).includes(name)))
  return chosen.map((row) => Object.values(row)[0]).join()
}

const work = (...names: string[]) => ids(RecruitmentApi.workTradeList, ...names)
const pay = (name: string) => ids(RecruitmentApi.moneyFullArea, name)
const more = {
  education_id: ids(RecruitmentApi.educationList, '中专'),
  experience_id: ids(RecruitmentApi.experienceList, '1-3年'),
}
const { seekWork, bathFullTimeLists, findTalentLists, companyZoneList } = RecruitmentApi

test.each<[string, Operation, object, string[]]>([
  ['a function', seekWork, { work_function: work('会计') }, ['会计助理（应届可）', '记账会计']],
  ['several', bathFullTimeLists, { work_function: work('客房', '前台') }, ['前台接待', '客房服务员']],
  ['a class of them', seekWork, { work_function: work('行政财务') }, ['会计助理（应届可）', '记账会计', '跟单文员']],
  ['pay', seekWork, { keywords: '货车', money_id: pay('8000元以上') }, ['栖云专线货车司机', '四米二货车司机']],
  ['pay by the day', seekWork, { keywords: '杀鱼', money_id: pay('3000-5000元') }, ['杀鱼工']],
  ['ids of an area', seekWork, { keywords: '司机', area: { region_id: '8', street_id: '0' } }, ['早上送糕']],
  [
    'names of an area',
    bathFullTimeLists,
    { keywords: '厨师', area: { region_name: '望湖区' } },
    ['掌勺厨师', '早餐厨师'],
  ],
  ['education and experience', seekWork, { more }, ['数控车工', '电梯维保工']],
  ['sex', seekWork, { work_function: work('分拣搬运'), more: { sex: '2' } }, ['夜班分拣', '送货安装师傅']],
  [
    'hoped-for places',
    findTalentLists,
    { resume_type: '1', area: { region_name: '望湖区' } },
    ['酒店前厅主管', '活动策划'],
  ],
  [
    'an industry',
    companyZoneList,
    { industry_classify_id: ids(RecruitmentApi.firmIndustryList, '家具制造') },
    ['临禾木榫家具有限公司'],
  ],
])('a list filters by %s', (_, operation, condition, found) => {
  const names = rowsOf(operation, condition).map((row) => row.job_name ?? row.hope_job ?? row.company_name)
  expect(names).toEqual(found)
})

test('who answers that anything will do is shown everything', () => {
  const anything = {
    work_function: '0',
    money_id: '0',
    area: { province_id: '0' },
    more: { education_id: '0', sex: '' },
  }
  expect(rowsOf(seekWork, anything)).toHaveLength(rowsOf(seekWork).length)
})

const pays = (started: unknown) => ask('employer', { path: '/cashier/pay' }, started as object)

/** How the employer's company stands. */
const standing = standingOf(byId(region.companies, 501))

test('a contact is sold once, in whichever window and from whichever résumé', () => {
  const buy = (resume_id: string) => ask('employer', RecruitmentApi.buyLookResumeNum, { resume_id, pay_type: '1' })
  const isBought = (other_id: string) => ask('employer', RecruitmentApi.checkUserIsBuyToTalent, { other_id })
  const [one, other] = [buy('4001'), buy('4003')]
  expect(isBought('4001')).toEqual({ is_buy: 2 })
  pays(one)
  expect(isBought('4003')).toEqual({ is_buy: 1 })
  expect(() => pays(other)).toThrow('已支付')
  expect(buy('4002')).toMatchObject({ data: { is_charge: 2 } })
  const own = { resume_id: '4001', pay_type: '1' }
  expect(ask('jobSeeker', RecruitmentApi.buyLookResumeNum, own)).toMatchObject({ data: { is_charge: 2 } })

  standing.is_vip = 1
  for (const resume_id of ['4001', '4005', '4005']) ask('employer', RecruitmentApi.freeLookResumeNum, { resume_id })
  expect(standing.free_views).toBe(4)
})

test('an invitation reaches the talent when it is paid for, which is once', () => {
  standing.is_vip = 2
  const full = { resume_id: '4001', job_id: '2001', interview_time: '2027-01-03  09:30', address_id: '9101' }
  const invite = (changes = {}) =>
    ask('employer', RecruitmentApi.addInviteOtherAudition, { ...full, ...changes }) as { log_id: number }
  const latest = () => rowsOf(RecruitmentApi.AuditionList, {}, 'jobSeeker')[0].audition_time
  const buy = (log_id: number) => ask('employer', RecruitmentApi.buyOnlineInviteNum, { log_id, pay_type: '1' })

  expect(() => invite({ job_id: '' })).toThrow('职位')
  expect(() => invite({ interview_time: '' })).toThrow('时间')
  expect(() => invite({ address_id: '' })).toThrow('联系人')
  expect(() => invite({ interview_time: '2027-01-01  03:00' })).toThrow('已过')

  const [first, second] = [invite(), invite()]
  const started = buy(first.log_id)
  expect(() => ask('employer', RecruitmentApi.freeOnlineInviteNum, first)).toThrow('已用完')
  expect(latest()).not.toBe(full.interview_time)
  pays(started)
  expect(latest()).toBe(full.interview_time)
  expect(ask('employer', RecruitmentApi.talentDetail, { resume_id: '4001' })).toMatchObject({ resume_status: 3 })
  expect(buy(second.log_id)).toMatchObject({ data: { is_charge: 2 } })

  const soon = invite({ resume_id: '4009', interview_time: '2027-01-01  12:30' })
  setClock(Date.parse('2027-01-01T12:31+08:00'))
  expect(() => buy(soon.log_id)).toThrow('已过')
})

test('a delivery is answered by an invitation once that is settled', () => {
  deliver(sampleUser('shopStaff'), byId(resumes, 4005), byId(region.jobs, 2001))
  const delivery = receivedBy(byId(region.companies, 501)).at(-1)!
  Object.assign(standing, { is_vip: 1, free_invites: 1 })
  const invitation = ask('employer', RecruitmentApi.addInviteAudition, {
    resume_id: '4005',
    interview_time: '2027-01-03  09:30',
    address_id: '9101',
    log_id: String(delivery.id),
  })
  expect(delivery.stage).toBe(ResumeStage.waiting)
  ask('employer', RecruitmentApi.freeOnlineInviteNum, invitation as object)
  expect(delivery.stage).toBe(ResumeStage.invited)
  expect(standing.free_invites).toBe(0)
})

test('an interview that was moved or refused is over, also where the talent applied after an invitation or another job is meant', () => {
  const { addInviteOtherAudition, addInviteAudition, AuditionList } = RecruitmentApi
  const meeting = { resume_id: '4005', job_id: '2002', address_id: '9101' } // invited once before, so at no cost
  const days = ['2027-02-01  09:30', '2027-02-02  09:30', '2027-02-03  09:30']
  const daysLeft = () =>
    rowsOf(AuditionList, {}, 'shopStaff').flatMap(({ audition_time }) => days.filter((day) => day === audition_time))

  ask('employer', addInviteOtherAudition, { ...meeting, interview_time: days[0] })
  ask('employer', addInviteOtherAudition, { ...meeting, interview_time: days[1] })
  expect(daysLeft()).toEqual([days[1]])
  deliver(sampleUser('shopStaff'), byId(resumes, 4005), byId(region.jobs, 2002))
  const delivery = receivedBy(byId(region.companies, 501)).at(-1)!
  const answer = { ...meeting, log_id: String(delivery.id), job_id: '2001' }
  ask('employer', addInviteAudition, { ...answer, interview_time: days[2] })
  expect(daysLeft()).toEqual([days[2]])
  refuse(delivery)
  expect(daysLeft()).toEqual([])
})

test('a fair is entered by quota, free or paid, and never free where it costs something', () => {
  const isIn = (role: Role, job_fair_id: string) => ask(role, RecruitmentApi.checkIsJoinFair, { job_fair_id })
  const buy = (role: Role, job_fair_id: string, source: string) => {
    const side = role === 'employer' ? { user_type: '1' } : { user_type: '2', resume_id: '4001' }
    return ask(role, RecruitmentApi.buyJobFairNum, { job_fair_id, pay_type: '1', source, ...side })
  }
  const [free, paid] = ['1', '2']

  buy('jobSeeker', '4504', free)
  expect(isIn('jobSeeker', '4504')).toEqual({ is_join_fair: 1 })
  expect(() => buy('jobSeeker', '4502', free)).toThrow('付费')
  const started = buy('jobSeeker', '4502', paid)
  expect(isIn('jobSeeker', '4502')).toEqual({ is_join_fair: 2 })
  pays(started)
  expect(isIn('jobSeeker', '4502')).toEqual({ is_join_fair: 1 })
  expect(() => buy('jobSeeker', '4503', paid)).toThrow('已结束')

  standing.is_vip = 2
  const settle = () => ask('employer', RecruitmentApi.addCompanySettledFair, { job_fair_id: '4504' })
  expect(settle).toThrow('已用完')
  Object.assign(standing, { is_vip: 1, fair_entries: 1 })
  settle()
  settle()
  expect(standing.fair_entries).toBe(0)
  expect(isIn('employer', '4504')).toEqual({ is_join_fair: 1 })
})

test('the feed follows the identity in force, and goes with the account', () => {
  const isOfTalents = (role: Role) => 'resume_id' in rowsOf(CommonApi.getHomeJobList, { type: '1' }, role)[0]
  expect(isOfTalents('employer')).toBe(true)
  ask('employer', RecruitmentApi.changeIdentity, { current_identity: '1' })
  expect(isOfTalents('employer')).toBe(false)
  ask('employer', RecruitmentApi.changeIdentity, { current_identity: '2' })

  const handTo = (user_phone: string) => ask('employer', RecruitmentApi.changeJobBusiness, { user_phone })
  expect(() => handTo('')).toThrow('手机号')
  expect(() => handTo('10000000000')).toThrow('没有注册')
  handTo(sampleUser('courier').phone)
  expect([isOfTalents('employer'), isOfTalents('courier')]).toEqual([false, true])
})

test('a résumé reaches a job once, and so many of them a day', () => {
  const { addDeliveryResume, jobDetailV1, checkIsSendResume } = RecruitmentApi
  const send = ({ job_id }: Row) => ask('jobSeeker', addDeliveryResume, { resume_id: '4001', job_id })
  const stands = ({ job_id }: Row) => ({
    ...(ask('jobSeeker', jobDetailV1, { job_id }) as Row),
    ...(ask('jobSeeker', checkIsSendResume, { job_id }) as Row),
  })
  const [first, ...others] = rowsOf(seekWork, { keywords: '生产制造' })
  const last = others[9]

  expect(stands(first)).toMatchObject({ is_week_send: 2, is_send_resume: 2 })
  expect([first, ...others.slice(0, 10)].map(send).map((answer) => (answer as Row).is_can_send)).toEqual([
    ...Array(10).fill(1),
    2,
  ])
  expect(() => send(first)).toThrow('已投递')
  expect(stands(first)).toMatchObject({ is_week_send: 1, is_send_resume: 1 })
  expect(stands(last)).toMatchObject({ is_week_send: 2, is_send_resume: 2 })

  setClock(Date.parse('2027-01-09T12:00+08:00'))
  expect(send(last)).toEqual({ is_can_send: 1 })
  expect(stands(first)).toMatchObject({ is_week_send: 2, is_send_resume: 1 })
})

test("the seeker's centre counts what the lists show, whatever changes them", () => {
  const { AuditionList, workCollect, followMe, seeMeList, userNumDetail } = RecruitmentApi
  const lists = {
    get_audition_num: AuditionList,
    collect_position: workCollect,
    follow_me: followMe,
    see_me: seeMeList,
  }
  const shown = () => Object.entries(lists).map(([name, list]) => [name, rowsOf(list, {}, 'jobSeeker').length])
  const before = shown()

  ask('jobSeeker', RecruitmentApi.addJobCollect, { job_id: '2001' })
  ask('shopOwner', RecruitmentApi.talentDetail, { resume_id: '4002' })
  // A household may follow somebody, too.
  for (const role of ['shopOwner', 'buyer'] as const) ask(role, RecruitmentApi.addFirmFocusUser, { resume_id: '4001' })

  expect(shown()).toEqual(before.map(([name, count], i) => [name, Number(count) + Number(i > 0)]))
  expect(Object.entries(ask('jobSeeker', userNumDetail) as object)).toEqual(shown())
})

test('a firm neither finds nor opens the résumés of whoever has blocked it, unless it has received them', () => {
  const finds = (role: Role) => rowsOf(RecruitmentApi.findTalentLists, { resume_type: '1' }, role).length
  const before = finds('shopOwner')
  ask('jobSeeker', RecruitmentApi.addBlockedFirm, { firm_id: '301' })
  expect([finds('shopOwner'), finds('employer')]).toEqual([before - 1, before])
  const open = (resume_id: string) => ask('shopOwner', RecruitmentApi.talentDetail, { resume_id })
  expect(() => open('4001')).toThrow('已下架')
  deliver(
    sampleUser('jobSeeker'),
    byId(resumes, 4001),
    openJobs().find(({ shop_id }) => shop_id === 301)!,
  )
  expect(open('4001')).toBeTruthy()
})

test('a chat learns of the résumés that its peer shows, and of a firm only once that is approved', () => {
  const peer = ({ id }: User) => ask('buyer', RecruitmentApi.getUserResumeId, { user_id: String(id) })
  const resume = byId(resumes, 4001)
  const seeker = sampleUser('jobSeeker')
  expect(peer(seeker)).toMatchObject({ full_time_resume_id: 4001, full_time_resume_is_foreign_show: 1, is_firm: 2 })
  resume.isHidden = true
  expect(peer(seeker)).toMatchObject({ full_time_resume_id: 4001, full_time_resume_is_foreign_show: 2 })
  resume.isDraft = true
  expect(peer(seeker)).toMatchObject({ full_time_resume_id: 0, part_time_resume_id: 4002 })

  const owner = sampleUser('shopOwner')
  expect(peer(owner)).toMatchObject({ full_time_resume_id: 0, is_firm: 1 })
  standingOf(byId(region.shops, 301)).examine_status = Review.refused
  expect(peer(owner)).toMatchObject({ is_firm: 2 })
})
