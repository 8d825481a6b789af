import { tellFailure } from '../../api/client/ApiClient'
import type { Answer } from '../../api/client/operation'
import { CommonApi } from '../../api/CommonApi'
import { RecruitmentApi } from '../../api/RecruitmentApi'
import { ShopClassifyApi } from '../../api/ShopClassifyApi'
import { toast } from '../../platform/overlays'
import { NavigationService } from '../../router/NavigationService'
import { AppStore } from '../../store/AppStore'
import { owesFee, Review, type ShopEntry } from '../../utils/shopEntry'
import { int, isOne, isSame, type Id } from '../../utils/values'
import type { FLOW_IDS, JumpRecord } from './JumpTable'

/** Ends with false when it has turned the user away, and rejects when the server can't be reached. */
type Flow = (record: JumpRecord) => Promise<false | void> | false | void

const { navigate, replace } = NavigationService

/** Whether all are successes. The user is told of the first that isn't. */
function succeeded(...answers: Answer[]) {
  const refused = answers.find(({ code }) => code !== 200)
  if (refused) tellFailure(refused)
  return !refused
}

const Identity = { none: 1, jobSeeker: 2, employer: 3 }

async function askIdentity() {
  const answer = await CommonApi.getUserInfoIdentity<{ user_identity?: Id } | null>()
  return { ...answer, identity: answer.code === 200 ? int(answer.data?.user_identity) || Identity.none : undefined }
}

async function postJob(type: number) {
  if ((await askIdentity()).identity !== Identity.none) return navigate('AdvertiseRecruitment', { type })
  toast('请先申请入驻企业')
  navigate('AdvertiseEntryOptions')
  return false
}

async function enterEnterprise() {
  const { identity = Identity.none } = await askIdentity()
  if (identity === Identity.none) return navigate('AdvertiseEntryOptions')
  toast('您已入驻企业')
  navigate('AdvertiseMine')
}

interface Fair {
  /** 1 to come, 2 running. */
  fair_status: Id
  jobFair_status: Id
  jobFair_title: string
}

/** Who has joined the fair sees it, others its poster, where they can join. */
async function jobFair({ detail_id: job_fair_id }: JumpRecord) {
  const fair = await RecruitmentApi.jobFairUnStart<Fair | null>({ job_fair_id })
  if (!succeeded(fair)) return
  if (!fair.data || ![1, 2].includes(int(fair.data.fair_status))) return navigate('AdvertiseJobFair')

  const [user, joined] = await Promise.all([
    askIdentity(),
    RecruitmentApi.checkIsJoinFair<{ is_join_fair: Id } | null>({ job_fair_id }),
  ])
  if (!succeeded(user, joined)) return
  if (user.identity === Identity.none) return navigate('AdvertiseJobFair')
  const isSeeker = user.identity === Identity.jobSeeker
  if (!isSeeker && user.identity !== Identity.employer) return

  const { jobFair_status, jobFair_title } = fair.data
  const params = { jobFair_id: job_fair_id, jobFair_status, resume_id: isSeeker ? await askResumeId() : undefined }
  if (isOne(joined.data?.is_join_fair)) navigate('AdvertiseJobFairDetail', params)
  else navigate('AdvertisePosterDetail', { ...params, type: isSeeker ? 2 : 1, jobFair_title })
}

async function askResumeId() {
  const { code, data } = await RecruitmentApi.getUserFullTimeResume<{ resume_id?: Id } | null>()
  return code === 200 ? data?.resume_id : undefined
}

function enterHomeShop({ is_family }: JumpRecord) {
  if (!isOne(is_family)) return navigate('StoreEntrySelect', { entryShopType: 2 })
  toast('您已经入驻')
  navigate('ReachHomeMyServiceShop', { shopStatus: {} })
}

async function enterShop() {
  const answer = await ShopClassifyApi.shopExamineStatusInfo<ShopEntry | null>()
  if (!succeeded(answer)) return
  const entry = answer.data ?? {}
  const review = int(entry.examine_status)

  if (isOne(entry.is_entry) && review === Review.passed) {
    toast('您已经入驻')
    return navigate('LocalECommerceMyShop', { shopStatus: {} })
  }
  const isUnderReview = isOne(entry.is_entry) && [Review.waiting, Review.refused].includes(review)
  if (isUnderReview || (owesFee(entry) && review !== Review.passed)) navigate('Auditing', { type: 2 })
  else navigate('StoreEntrySelect')
}

/** A push message may be for whoever was signed in before. */
function chat({ collect_user_id, detail_id }: JumpRecord) {
  const userId = AppStore.getState().LoginReducer.appUserInfo?.user_id
  if (userId === undefined || !isSame(collect_user_id, userId)) return false
  // An open chat is one with another peer.
  const show = NavigationService.currentPageName === 'ChatPages' ? replace : navigate
  show('ChatPages', { id: detail_id, fromType: 13, customData: {}, notDisconnect: false, infoShow: false })
}

export const jumpFlows: Record<(typeof FLOW_IDS)[number], Flow> = {
  83: jobFair,
  91: () => postJob(1),
  92: () => postJob(2),
  93: () => postJob(3),
  94: enterEnterprise,
  124: enterHomeShop,
  141: enterShop,
  [-1]: chat,
}
