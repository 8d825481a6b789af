/** @jest-environment node */
import { BenefitsApi } from '@/api/BenefitsApi'
import { now, setClock } from '../clock'
import { controls } from '../controls'
import { pointsOf } from '../state/points'
import { sampleUser, type Role } from '../region/users'
import '.'
import { ask } from './ask'

/**
 * State and clock carry over from one test to the next, so the tests after this step run on the
 * later day.
 */
const nextDay = () => setClock(now() + 24 * 3600_000)
const points = (role: Role) => pointsOf(sampleUser(role))
/**
 * Without this the draw is random. The settled prize is used up by the next draw that can give it,
 * so it is set again before each turn.
 */
const settle = (prize: string) => controls.request('/luck', { method: 'POST', body: JSON.stringify({ prize }) })
const take = (role: Role, type: string, turn: number) => ask(role, { path: '/activities/turn' }, { type, turn })

test('a turn is paid once, however often it is asked for, and what is refused costs nothing', async () => {
  const before = points('buyer')
  for (const turn of [0, 1, 2]) {
    await settle('草莓一盒')
    const won = take('buyer', 'egg', turn)
    // An egg costs 20 points and a day allows three: turn 0 leaves 2 turns and 20 points less,
    // turn 2 leaves none and 60 less.
    expect(won).toMatchObject({ prize_id: 7778, left: 2 - turn, points: before - 20 * (turn + 1) })
    // The same number again must give the same answer, balance included, so nothing was paid or
    // drawn twice.
    expect(take('buyer', 'egg', turn)).toEqual(won)
  }
  expect(() => take('buyer', 'egg', 3)).toThrow('今天的次数用完了')
  expect(() => take('jobSeeker', 'egg', 0)).toThrow('还差20积分')
  expect(() => take('courier', 'egg', 0)).toThrow('冻结')
  expect([points('buyer'), points('jobSeeker')]).toEqual([before - 60, 0])
  nextDay()
  // The day's allowance starts anew, but turn numbers go on: this is the fourth turn, number 3.
  expect(take('buyer', 'egg', 3)).toMatchObject({ left: 2 })
})

test('another turn won costs nothing and takes none of the day’s; points are there at once', async () => {
  const before = points('buyer')
  await settle('再转一次')
  expect(take('buyer', 'wheel', 0)).toMatchObject({ isFree: true, left: 4, points: before - 10 })
  await settle('十积分')
  // The ten points won make up for the ten paid for the first turn.
  expect(take('buyer', 'wheel', 1)).toMatchObject({ isFree: false, left: 4, points: before })
})

test('a friend gives one lucky bag a day', () => {
  const { log_id } = ask('buyer', BenefitsApi.addShareLog, {}) as { log_id: number }
  const help = (role: Role) => ask(role, { path: '/activities/help' }, { log_id })
  const bags = () => ask('buyer', { path: '/activities/bags' }, {})
  expect(() => help('buyer')).toThrow('自己')
  help('courier')
  expect(() => help('courier')).toThrow('明天再来')
  help('jobSeeker')
  // Two friends have added one bag each to the five there before.
  expect(bags()).toMatchObject({ bags: 7 })
  nextDay()
  help('courier')
  expect(bags()).toMatchObject({ bags: 8 })
})
