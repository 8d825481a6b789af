/** @jest-environment node */
import { LiveApi } from '@/api/LiveApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { LiveEnding, LiveStatus } from '@/utils/numberings'
import { setClock } from '../clock'
import { timeOf } from '../region'
import type { Role } from '../region/users'
import { ask } from './ask'
import './lives'
import './shopLives'

/**
 * The first is waiting at the start and the other two are on air. FILMED is the one closed by
 * reports, which leaves ON_AIR running for the later test of the clock.
 */
const [WAITING, ON_AIR, FILMED] = [7812, 7813, 7801]

const recordFor = (role: Role | undefined, live_id: number) =>
  ask(role, LiveApi.getIndexLiveDetailInfo, { live_id }) as Record<string, unknown>
/**
 * Asking for the status is also what counts a signed-in viewer, so a role passed here leaves a
 * mark on the show.
 */
const endingOf = (live_id: number, role?: Role) =>
  (ask(role, LiveApi.getLiveStatus, { live_id }) as { end_live_type: number }).end_live_type

test('only who may put a show on air learns where its stream goes, once it is', () => {
  const address = expect.stringContaining('/push/')
  expect(recordFor('shopOwner', ON_AIR)).toMatchObject({ push_url: address })
  expect(recordFor('shopOwner', WAITING)).toMatchObject({ push_url: '' })
  // Staff of the same shop are refused like strangers and guests: belonging to the shop isn't
  // enough.
  for (const role of ['shopStaff', 'buyer', undefined] as const)
    expect(recordFor(role, ON_AIR)).toMatchObject({ push_url: '' })
})

test('each viewer counts once, and its anchor not at all', () => {
  const count = () =>
    (ask('shopOwner', ShopManageApi.getShopLiveInfo, { live_id: ON_AIR }) as { watch_num: number }).watch_num
  const before = count()
  // The expert asks twice but counts once, the car owner adds the second, the shop owner is the
  // anchor, and a guest has no account to count. That makes 2.
  for (const role of ['expert', 'expert', 'carOwner', 'shopOwner', undefined] as const) endingOf(ON_AIR, role)
  expect(count()).toBe(before + 2)
})

// The buyer's second report throws and adds nothing, so the show is still open after the expert's.
// The courier's is the third, and that closes it.
test('three people can close a show by their reports, one person cannot', () => {
  const report = (role: Role) => ask(role, LiveApi.addReportLive, { live_id: FILMED, reason_id: '1' })
  report('buyer')
  expect(() => report('buyer')).toThrow('您已举报过')
  report('expert')
  expect(endingOf(FILMED)).toBe(0)
  report('courier')
  expect(endingOf(FILMED)).toBe(LiveEnding.reported)
})

test("a show goes by the region's clock, and what nobody starts is cancelled", () => {
  // The clock is set before anything is asked, since state and ending both depend on it. The times
  // below go forward, as a show that is over doesn't come back.
  const at = (time: string) => {
    setClock(timeOf(time))
    return [endingOf(ON_AIR), recordFor('buyer', ON_AIR).live_status, recordFor('buyer', WAITING).live_status]
  }
  const { onAir, waiting, over, cancelled } = LiveStatus
  expect(at('+29m')).toEqual([0, onAir, waiting])
  expect(at('+31m')).toEqual([LiveEnding.isNear, onAir, waiting])
  // Time being up doesn't take the show off the air yet: it is still onAir at 41 minutes and over
  // by 46.
  expect(at('+41m')).toEqual([LiveEnding.timeIsUp, onAir, waiting])
  expect(at('+46m')).toEqual([LiveEnding.over, over, waiting])
  expect(at('+121m')).toEqual([LiveEnding.over, over, cancelled])
})
