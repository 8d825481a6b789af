/** @jest-environment node */
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { now, setClock } from '../clock'
import { healthOf, reviewReports } from '../state/healthReports'
import { sampleUser } from '../region/users'
import { ask } from './ask'
import './errandHealth'

const { addTodayHealth, deliverHealthLog, getHealthInfo } = DeliverOrderApi
const courier = sampleUser('courier').id
/**
 * Numbers are sent as text, the way a form does. The expectations below show them turned into
 * numbers and the temperature given its unit.
 */
const answers = { temperature: '36.9', is_nuclein: '2', is_vaccine: '1', health_code: '/ovani/upload/1' }
/**
 * Counts through the operation itself, so the test sees what the courier's own list would show.
 */
const count = () => (ask('courier', deliverHealthLog, { page: '1', limit: '10' }) as { count: number }).count

test('a courier has one report a day, which residents read until midnight', () => {
  const before = count()
  ask('courier', addTodayHealth, answers)
  // The count stays the same because the sample data already has a report for today, which the new
  // one replaces.
  expect(count()).toBe(before)
  expect(healthOf(courier)).toEqual({ temperature: '36.9℃', is_nuclein: 2, is_vaccine: 1 })
  // A refused report is no longer shown to residents.
  reviewReports('refused')
  expect(healthOf(courier)).toBeUndefined()

  // A whole day later the earlier report no longer counts, and the next one adds an entry instead
  // of replacing one.
  setClock(now() + 24 * 3600_000)
  expect(healthOf(courier)).toBeUndefined()
  ask('courier', addTodayHealth, answers)
  expect(count()).toBe(before + 1)
  expect(healthOf(courier)).toMatchObject({ temperature: '36.9℃' })
})

// Each case spoils one field of an otherwise valid report. "365" stands for a forgotten decimal
// point and lies above the accepted range.
test.each([
  ['temperature', '', '体温'],
  ['temperature', '365', '体温'],
  ['is_nuclein', '', '核酸'],
  ['health_code', '', '健康码'],
])('a report whose %s is "%s" is refused', (field, value, reason) => {
  expect(() => ask('courier', addTodayHealth, { ...answers, [field]: value })).toThrow(reason)
})

// The buyer's own list doesn't hold report 7521, so reading it fails as not found, while writing
// fails earlier for not being a courier.
test("nobody reads or writes another's", () => {
  expect(() => ask('buyer', getHealthInfo, { id: '7521' })).toThrow('不存在')
  expect(() => ask('buyer', addTodayHealth, answers)).toThrow('不是捎货员')
})
