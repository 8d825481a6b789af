import { useEffect, useEffectEvent } from 'react'
import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad, type OneRecord } from '@/hooks/useLoad'
import { useOnReturn } from '@/hooks/useScreen'
import { useAppState } from '@/store/useAppState'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { JobUserKind, Review } from '@/utils/numberings'
import { int, isOne, isSame, type Id } from '@/utils/values'

/** As what the user acts, and how their registration as an employer stands. */
export interface RecruitIdentity {
  /** An `ActsAs`. */
  current_identity: Id
  is_has_firm_info: Id
  /** 1 registered as an employer, 0 not. */
  is_entry: Id
  /** A `Review`. */
  examine_status: Id
  /** A `FirmType`. */
  firm_type: Id
  /** `DISABLED`, or else 1. */
  status: Id
  /** 1: the real name is proved. */
  is_auth: Id
}

export const REVIEW_FAILED = '抱歉，您企业入驻审核失败，请去重新申请入驻！'

/** Why the user may not write to talents or invite them; nothing for approved employers. */
export function refusedContact({ is_entry, examine_status }: Partial<RecruitIdentity>) {
  if (int(is_entry) === 0) return '抱歉，您是普通用户，不能和其他用户沟通'
  if (!isOne(is_entry)) return
  if (int(examine_status) === Review.refused) return REVIEW_FAILED
  if (int(examine_status) !== Review.approved) return '抱歉，请您耐心等待审核！'
}

export interface JobUser {
  /** A `JobUserKind`. */
  user_identity: Id
  /** In percent. */
  resume_completion_ratio: Id
  firm_completion_ratio: Id
}

export interface FullTimeResume {
  is_have_resume: Id
  resume_id: Id
}

/** What the server has last said of the user, whichever screen has asked. */
let lastKnown: unknown[] = []

/**
 * As what the user acts in this line. Guests have no identity and aren't asked for one, and whose login has run out sees
 * what guests see, unless a screen is there for users only: then the refusal leads them to the login.
 */
export function useRecruitIdentity({ needsLogin = false } = {}) {
  const identity = useAboutUser(() => RecruitmentApi.getUserIdentity<RecruitIdentity>(), needsLogin)
  const user = useAboutUser(() => CommonApi.getUserInfoIdentity<JobUser>(), needsLogin)
  const resume = useAboutUser(() => RecruitmentApi.getUserFullTimeResume<FullTimeResume>(), needsLogin)
  const reload = () => [identity, user, resume].forEach((record) => record.reload())
  useAppEvent(AppEvents.UPDATE_SWITCH_IDENTITY, reload)

  const isEmployer =
    int(user.data.user_identity) === JobUserKind.employer && int(identity.data.examine_status) === Review.approved
  const hasMenu = [identity, user, resume].every(({ state }) => state === 'ready' || state === 'failed')

  // What one screen has learned, as that a firm was approved, the others learn when the user comes back to them. Who leaves
  // it soon may have got some of the answers only.
  const known = () =>
    [user.data.user_identity, identity.data.examine_status, resume.data.is_have_resume].map(
      (fact, i) => fact ?? lastKnown[i],
    )
  const learn = useEffectEvent(() => void (lastKnown = known()))
  useEffect(() => learn(), [user.data, identity.data, resume.data])
  useOnReturn(() => {
    if (!isSame(known(), lastKnown)) emitEvent(AppEvents.UPDATE_SWITCH_IDENTITY)
    else if (int(identity.data.examine_status) === Review.waiting) identity.reload()
  })

  const menus = useAppState((state) => state.BottomTabReducer)
  const menu = isEmployer
    ? menus.advertiseEnterpriseBottomData
    : isOne(resume.data.is_have_resume)
      ? menus.advertiseJobBottomData
      : menus.advertiseBottomData
  return {
    identity,
    user: user.data,
    /** Of `user`. */
    state: user.state,
    resume: resume.data,
    /** Approved, and acting as one. */
    isEmployer,
    /** What the bottom bar shows. Whose identity was refused gets that of new seekers. */
    menu: hasMenu ? menu : undefined,
    reload,
  }
}

function useAboutUser<Data extends OneRecord>(ask: () => Promise<Answer<Data>>, needsLogin: boolean) {
  const isSignedIn = useIsSignedIn()
  return useLoad(() => (needsLogin ? ask() : quietly(ask)), [ask, needsLogin], { when: needsLogin || isSignedIn })
}

export type Recruit = ReturnType<typeof useRecruitIdentity>
