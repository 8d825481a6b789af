import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import { JobUserKind } from '@/utils/numberings'
import { isOne, isSame, type Id } from '@/utils/values'
import { enterHomeShop, enterShop, type Navigate } from './enterShop'
import { askIdentity, isOnOffer, openFair, type Fair } from './jobFairs'
import type { FLOW_IDS, JumpRecord } from './JumpTable'

/** Ends with false when it has turned the user away, and rejects when the server can't be reached. */
type Flow = (record: JumpRecord, navigate: Navigate) => Promise<false | void> | false | void

/** Whether all are successes. The user is told of the first that isn't. */
function succeeded(...answers: Answer[]) {
  const refused = answers.find(({ code }) => code !== 200)
  if (refused) tellFailure(refused)
  return !refused
}

async function postJob(type: number, navigate: Navigate) {
  if ((await askIdentity()).identity !== JobUserKind.none) return navigate('AdvertiseRecruitment', { type })
  toast('请先申请入驻企业')
  navigate('AdvertiseEntryOptions')
  return false
}

async function enterEnterprise(_: JumpRecord, navigate: Navigate) {
  const { identity = JobUserKind.none } = await askIdentity()
  if (identity === JobUserKind.none) return navigate('AdvertiseEntryOptions')
  toast('您已入驻企业')
  navigate('AdvertiseMine')
}

/** Of a fair that is over there is nothing to see. */
async function jobFair({ detail_id: job_fair_id = '' }: JumpRecord, navigate: Navigate) {
  const openFairs = () => navigate('AdvertiseJobFair')
  const fair = await RecruitmentApi.jobFairUnStart<(Fair & { fair_status: Id }) | null>({ job_fair_id })
  if (!succeeded(fair)) return
  if (!fair.data || !isOnOffer(fair.data.fair_status)) return openFairs()
  const refused = await openFair({ ...fair.data, jobFair_id: job_fair_id }, openFairs)
  if (refused) tellFailure(refused)
}

function homeShop({ is_family }: JumpRecord, navigate: Navigate) {
  if (!isOne(is_family)) return enterHomeShop(navigate)
  toast('您已经入驻')
  navigate('ReachHomeMyServiceShop')
}

/** A push message may be for whoever was signed in before. */
function chat({ collect_user_id, detail_id }: JumpRecord, navigate: Navigate) {
  const userId = AppStore.getState().LoginReducer.appUserInfo?.user_id
  if (userId === undefined || !isSame(collect_user_id, userId)) return false
  // An open chat is one with another peer.
  const show = NavigationService.currentPageName === 'ChatPages' ? NavigationService.replace : navigate
  show('ChatPages', { id: detail_id, fromType: 13, customData: {}, notDisconnect: false, infoShow: false })
}

export const jumpFlows: Record<(typeof FLOW_IDS)[number], Flow> = {
  83: jobFair,
  91: (_, navigate) => postJob(1, navigate),
  92: (_, navigate) => postJob(2, navigate),
  93: (_, navigate) => postJob(3, navigate),
  94: enterEnterprise,
  124: homeShop,
  141: (_, navigate) => enterShop(navigate),
  [-1]: chat,
}
