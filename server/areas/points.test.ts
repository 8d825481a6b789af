import { BenefitsApi } from '@/api/BenefitsApi'
import { CommonApi } from '@/api/CommonApi'
import { setClock } from '../clock'
import { pointsOf } from '../state/points'
import { timeOf } from '../region'
import { sampleUser, type Role } from '../region/users'
import './points'
import './share'
import { ask } from './ask'

test('a task pays as often as it asks for, a daily one anew each day', () => {
  const before = pointsOf(sampleUser('buyer'))
  const earned = (type: string, times: number, role?: Role) => {
    for (let i = 0; i < times; i++) ask(role, BenefitsApi.doTheTask, { type })
    return pointsOf(sampleUser('buyer')) - before
  }
  expect(earned('4', 5)).toBe(0) // a guest's
  expect(earned('99', 1, 'buyer')).toBe(0)
  expect(earned('4', 5, 'buyer')).toBe(30)
  expect(earned('9', 2, 'buyer')).toBe(60)
  setClock(timeOf('+1d 00:00'))
  expect(earned('9', 1, 'buyer')).toBe(60)
  expect(earned('4', 5, 'buyer')).toBe(90)
  ask('courier', BenefitsApi.doTheTask, { type: '4' })
  expect(pointsOf(sampleUser('courier'))).toBe(860) // suspended
})

test('a shared link pays once for each neighbour who opens it, and not for its sharer', () => {
  const [sharer, before] = [sampleUser('employer'), pointsOf(sampleUser('employer'))]
  const share = () => (ask('employer', BenefitsApi.addShareLog, { share_link_id: '7791' }) as { log_id: number }).log_id
  const links = [share(), share()]
  for (const log_id of links)
    for (const role of ['employer', 'buyer', 'buyer', 'expert'] as const)
      ask(role, CommonApi.bindRelationShip, { log_id })
  expect(pointsOf(sharer) - before).toBe(4)
})
