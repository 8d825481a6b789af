import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { toast } from '@/platform/overlays'
import { isWritten } from '@/router/kept'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'
import { JobUserKind } from '@/utils/numberings'
import { isOne, isSame, type Id } from '@/utils/values'
import { enterHomeShop, enterShop } from './enterShop'
import { askIdentity, isOnOffer, openFair, type Fair } from './jobFairs'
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

async function postJob(type: number) {
  if ((await askIdentity()).identity !== JobUserKind.none) return navigate('AdvertiseRecruitment', { type })
  toast('请先申请入驻企业')
  navigate('AdvertiseEntryOptions')
  return false
}

async function enterEnterprise() {
  const { identity = JobUserKind.none } = await askIdentity()
  if (identity === JobUserKind.none) return navigate('AdvertiseEntryOptions')
  toast('您已入驻企业')
  navigate('AdvertiseMine')
}

/** Of a fair that is over there is nothing to see. */
async function jobFair({ detail_id: job_fair_id = '' }: JumpRecord) {
  const openFairs = () => navigate('AdvertiseJobFair')
  const fair = await RecruitmentApi.jobFairUnStart<(Fair & { fair_status: Id }) | null>({ job_fair_id })
  if (!succeeded(fair)) return
  if (!fair.data || !isOnOffer(fair.data.fair_status)) return openFairs()
  const refused = await openFair({ ...fair.data, jobFair_id: job_fair_id }, openFairs)
  if (refused) tellFailure(refused)
}

function homeShop({ is_family }: JumpRecord) {
  if (!isOne(is_family)) return enterHomeShop()
  toast('您已经入驻')
  navigate('ReachHomeMyServiceShop')
}

/** A push message may be for whoever was signed in before. */
function chat({ collect_user_id, detail_id }: JumpRecord) {
  const userId = AppStore.getState().LoginReducer.appUserInfo?.user_id
  if (userId === undefined || !isSame(collect_user_id, userId)) return false
  // An open chat is one with another peer. It stays while something is half written there.
  const isReplaced = NavigationService.currentPageName === 'ChatPages' && !isWritten(NavigationService.topScreen())
  const show = isReplaced ? replace : navigate
  show('ChatPages', { id: detail_id, fromType: 13, customData: {}, notDisconnect: false, infoShow: false })
}

export const jumpFlows: Record<(typeof FLOW_IDS)[number], Flow> = {
  83: jobFair,
  91: () => postJob(1),
  92: () => postJob(2),
  93: () => postJob(3),
  94: enterEnterprise,
  124: homeShop,
  141: enterShop,
  [-1]: chat,
}
