import { tellFailure } from '@/api/client/ApiClient'
import type { Operation } from '@/api/client/operation'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { toast } from '@/platform/overlays'
import { ModuleType, PayType } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'
import { isHeld, notePaid, paidBy, type Due } from './paidOrders'

const membershipOf = (line: Due['line']): Due => ({ line, part: 'membership' })

const MEMBER = 1
const NO_MEMBER = 2

/** A company has paid here to be a member of a line. */
export const noteMembership = (line: Due['line']) => notePaid(membershipOf(line), PayType.wechat)

/** Whether it has paid and isn't a member yet, since the server still has to hear of it. Nobody asks it to join then. */
export const isJoining = (line: Due['line'], is_vip?: Id) =>
  !!paidBy(membershipOf(line), isOne(is_vip) ? MEMBER : NO_MEMBER, NO_MEMBER)

/** Tells who has just joined to wait: what comes with their membership isn't there yet, and would be sold to them. */
export function holdsBack(line: Due['line'], is_vip?: Id) {
  const mustWait = isJoining(line, is_vip)
  if (mustWait) toast('会员开通中，请稍后再试')
  return mustWait
}

/** Of the lines that have members, what tells whether the user is one. */
const CHECKS = new Map<number, Operation>([
  [ModuleType.jobs, RecruitmentApi.checkUserIsVip],
  [ModuleType.houses, HouseAgencyApi.intermediaryVipInfo],
])

/**
 * The same where nothing on the page tells whether they are a member. Only who has just paid is asked about, and held back
 * if the server doesn't answer, too. Where the page tells what they have left, it may date from before: once the server knows,
 * `reload` brings that, and they press again.
 */
export async function holdsBackNewMember(line: Due['line'], reload?: () => void) {
  const check = isHeld(membershipOf(line)) && CHECKS.get(line)
  if (!check) return false
  const answer = await check<{ is_vip?: Id } | null>()
  if (answer.code !== 200) tellFailure(answer)
  else if (!holdsBack(line, answer.data?.is_vip)) {
    reload?.()
    return !!reload
  }
  return true
}
