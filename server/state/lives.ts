// The live shows of the shops, run by the region's clock.
import { randomUUID } from 'node:crypto'
import { LiveEnding } from '@/utils/numberings'
import { Refusal } from '../answers'
import { now } from '../clock'
import { control } from '../controls'
import { liveCover } from '../pictures/photo'
import { atNow, byId, inSeconds, region, timeOf, type Fact } from '../region'

export type Live = Fact<'lives'> & {
  /** In place of the drawn cover. */
  cover?: string
  /** Once it has been on air. */
  begun_at?: string
  ended_at?: string
  /** A `LiveEnding`. */
  ending?: number
  key?: string
}

const MINUTE = 60_000
/** The anchor is told so long before the booked end. */
const NEAR = 10 * MINUTE
/** Whoever goes on after it is cut off then. */
const OVERRUN = 5 * MINUTE

const left = ({ end_at }: Live) => timeOf(end_at) - now()

export const close = (live: Live, ending: number) =>
  void Object.assign(live, { state: 'over', ending, ended_at: atNow() })

/** All of them, as they stand now. What should have begun waits for its anchor. */
export function lives(): Live[] {
  for (const live of region.lives as Live[]) {
    if (live.state === 'planned' && timeOf(live.start_at) <= now()) live.state = 'waiting'
    if (live.state === 'onAir' && left(live) <= -OVERRUN) close(live, LiveEnding.over)
    if (live.state === 'waiting' && left(live) <= 0) live.state = 'cancelled'
  }
  return region.lives
}

export const liveOf = (id: string | number) => byId(lives(), id)

export function start(live: Live) {
  if (live.state === 'over' || live.state === 'cancelled') throw new Refusal(2000, '直播已结束或已取消')
  live.state = 'onAir'
  live.begun_at ??= atNow()
}

/** Under which the streaming server takes its picture. Only who may put it on air learns it. */
export const keyOf = (live: Live) => (live.key ??= randomUUID())

/** What viewers and anchor are told each second. For those who wait, a cancelled show is over. */
export function endingOf(live: Live) {
  if (live.state === 'over' || live.state === 'cancelled') return live.ending ?? LiveEnding.over
  if (live.state !== 'onAir' || left(live) > NEAR) return 0
  return left(live) > 0 ? LiveEnding.isNear : LiveEnding.timeIsUp
}

export const secondsLeft = (live: Live) => Math.max(0, Math.ceil(left(live) / 1000))

export const coverOf = ({ id, cover }: Live) => cover ?? liveCover(id)

control<{ live_id: number; seconds: number }>('liveEnd', {
  group: 'shops',
  title: "Move a live show's booked end",
  hint: 'Its anchor is told ten minutes before. Five minutes after it the show is closed.',
  fields: { live_id: 7813, seconds: 60 },
  run: ({ live_id, seconds }) => void (liveOf(live_id).end_at = inSeconds(seconds)),
})

control<{ live_id: number }>('closeLive', {
  group: 'shops',
  title: 'Close a live show as the platform',
  hint: "So do three viewers' reports.",
  fields: { live_id: 7813 },
  run: ({ live_id }) => close(liveOf(live_id), LiveEnding.byPlatform),
})
