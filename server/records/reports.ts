import { Refusal } from '../answers'
import { marks } from '../state/marks'
import type { User } from '../region/users'

/** What someone can report a record for. An id is its place, from 1 on. */
export const REASONS = ['垃圾广告', '虚假信息', '辱骂或人身攻击', '色情低俗', '违法违规', '侵犯隐私', '其他']

/** Who has reported which records of a kind ("动态"). */
export function reportsOf(kind: string) {
  const reported = marks()
  return {
    flag: reported.flag,
    count: reported.count,
    add(user: User, id: number, reason_id: string) {
      if (!REASONS[Number(reason_id) - 1]) throw new Refusal(2000, '请选择举报原因')
      if (reported.has(user, id)) throw new Refusal(2000, `您已举报过该${kind}`)
      reported.set(user, id, true)
    },
  }
}
