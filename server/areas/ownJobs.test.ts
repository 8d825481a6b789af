/** @jest-environment node */
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { setClock } from '../clock'
import { firmOf, standingOf } from '../state/recruiters'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './jobContacts'
import './jobPosting'
import './ownJobs'

/**
 * The offset is written out, so the tests give the same result in whatever time zone the machine
 * runs.
 */
const at = (time: string) => setClock(Date.parse(`2027-01-${time}+08:00`))
/**
 * This is the very object that the server reads, so the tests can both set quotas on it and see
 * them used up.
 */
const standing = standingOf(firmOf(sampleUser('employer'))!)
const call = (operation: { path: string }, fields: object = {}) => ask('employer', operation, fields)
const pay = (started: unknown) => call({ path: '/cashier/pay' }, started as object)

interface Row {
  job_id: number
  job_name: string
  job_status: number
  is_auto_refresh: number
}
const jobs = () => (call(RecruitmentApi.jobManageList, { page: '1', limit: '50' }) as { list: Row[] }).list
const stateOf = (id: number) => jobs().find(({ job_id }) => job_id === id)?.job_status
/**
 * Sorted by id because only the pair matters: which of two jobs refreshed together comes first is
 * left open.
 */
const firstTwo = () =>
  jobs()
    .slice(0, 2)
    .map(({ job_id }) => job_id)
    .sort()

// Only the clock and the quotas are set back. What a test does to the jobs themselves stays for
// the next one.
beforeEach(() => {
  at('01T12:00')
  Object.assign(standing, { is_vip: 1, free_refreshes: 3, free_jobs: 1 })
})

test('the quota goes first, and what it leaves over costs what it costs now, and counts once the money has come', () => {
  const several = { job_ids: '2002,2003', pay_type: '1' }
  standing.free_refreshes = 1
  // One of the two jobs is covered by the quota, so 2 is due. The 4 for both is out of date and
  // refused before anything is charged.
  expect(() => call(RecruitmentApi.buyRefreshJob, { ...several, pay_money: '4' })).toThrow('价格有变化')
  expect(() => call(RecruitmentApi.setRefreshTask, { job_id: '2002,2003', refresh_type: '1' })).toThrow('次数不足')
  const started = call(RecruitmentApi.buyRefreshJob, { ...several, pay_money: '2' }) as { data: object }
  // Starting the payment moves no job and uses no quota; both change only once it is paid.
  expect([firstTwo(), standing.free_refreshes]).toEqual([[2001, 2103], 1])
  pay(started.data)
  expect([firstTwo(), standing.free_refreshes]).toEqual([[2002, 2003], 0])
  expect(() => call(RecruitmentApi.freeRefreshJob, { job_id: '2001' })).toThrow('免费次数已用完')
})

test('a daily refresh comes by the clock of the region, while there is a quota and the job is on line', () => {
  const daily = { job_id: '2004', refresh_type: '2', begin_time: '2027-01-03', refresh_time: '08:30' }
  call(RecruitmentApi.setRefreshTask, daily)
  // Moves the clock first and then reads the list, so the calls have to be made in the order of
  // their times.
  const isFirst = (time: string) => {
    at(time)
    const [{ job_id, is_auto_refresh }] = jobs()
    return job_id === 2004 && is_auto_refresh === 1
  }
  expect([isFirst('03T08:29'), isFirst('03T08:30')]).toEqual([false, true])
  // Brings 2001 to the front and takes the second of three free refreshes, so that the daily one
  // can be seen to work again the next morning with the last.
  call(RecruitmentApi.freeRefreshJob, { job_id: '2001' })
  expect([isFirst('04T08:29'), isFirst('04T08:30'), standing.free_refreshes]).toEqual([false, true, 0])
  // The bought refresh puts 2001 in front without touching the quota, which is at 0 by now, so the
  // daily refresh fails to come on the fifth.
  call(RecruitmentApi.buyRefreshJob, { job_id: '2001', pay_type: '3' })
  expect(isFirst('05T08:30')).toBe(false)
})

test('a job comes up again for nothing while that is free, and then for one fee each time', () => {
  const fee = { job_id: '2001', pay_type: '1' }
  const move = (status: string) => call(RecruitmentApi.delJob, { job_id: '2001', status })
  move('2')
  // Uses the one free job, so from here on each return has to be paid for.
  move('1')
  expect([stateOf(2001), standing.free_jobs]).toEqual([1, 0])
  expect(() => call(RecruitmentApi.buyPublishJobNum, fee)).toThrow('无需支付')
  // The second round shows that a fee covers one return and not the later ones.
  for (let times = 0; times < 2; times++) {
    move('2')
    expect(() => move('1')).toThrow('免费次数已用完')
    const first = call(RecruitmentApi.buyPublishJobNum, fee) as { data: object }
    // Both bills are started while the job is down. Paying the first puts it up, so the second has
    // nothing left to pay for and is refused.
    const second = call(RecruitmentApi.buyPublishJobNum, fee) as { data: object }
    pay(first.data)
    expect(() => pay(second.data)).toThrow('请勿重复支付')
    expect(stateOf(2001)).toBe(1)
  }
})
