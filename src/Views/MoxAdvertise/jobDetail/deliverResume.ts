import { answerOf, quietly, tellFailure } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { NavigationService } from '@/router/NavigationService'
import { askFor, keepAsker } from '@/router/screens'
import { AppStore } from '@/store/AppStore'
import { isOne, type Id } from '@/utils/values'
import { offerHotline } from '../components/offerHotline'

interface Delivery {
  job_id: Id
  resume_id?: Id
  /** Of the link that has led to the job. */
  log_id?: Id
  share_log_id?: Id
}

/** By whom, to which job and on which day. */
const deliveries = new Map<string, Promise<boolean>>()
const failed = new WeakSet<Promise<boolean>>()

const keyOf = (job_id: Id) =>
  [AppStore.getState().LoginReducer.appUserInfo?.user_id, job_id, new Date().toDateString()].join()

/** Whether a delivery of today, as of the page that has opened a chat beside it, has arrived. Nothing if there was none. */
export async function hasDelivered(job_id: Id) {
  const known = deliveries.get(keyOf(job_id))
  return known && keepAsker(known)
}

/**
 * Within a deed: delivers a résumé to a job, once a day, whoever calls it. Ends with whether that has it; the user knows
 * why not. What has failed may be tried again.
 */
export function deliverResume(delivery: Delivery) {
  const key = keyOf(delivery.job_id)
  const last = deliveries.get(key)
  const sent = last && !failed.has(last) ? last : send(delivery)
  deliveries.set(key, sent)
  void sent.then((hasArrived) => hasArrived || failed.add(sent))
  return keepAsker(sent)
}

async function send(delivery: Delivery) {
  const answer = await answerOf(RecruitmentApi.addDeliveryResume<{ is_can_send?: Id } | null>(delivery))
  if (answer?.code !== 200) tellFailure(answer)
  else if (isOne(answer.data?.is_can_send)) return true
  else await offerMore()
  return false
}

async function offerMore() {
  const platform = await quietly(() => RecruitmentApi.getPlatformIdSetInfo<{ hotline?: string } | null>())
  const message = '今日投递简历已达上限，如需继续投递简历，请联系客服'
  const texts = { sureText: '立即联系', cancleText: '稍后联系' }
  // A chat may have opened meanwhile. It shares the delivery, so that doesn't wait for the user's answer.
  void askFor(NavigationService.topScreen(), () => offerHotline(message, platform?.data?.hotline, texts))
}
