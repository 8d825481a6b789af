import { RecruitmentApi } from '../../../api/RecruitmentApi'
import type { Answer } from '../../../api/client/operation'
import { keepAsker } from '../../../router/screens'
import { AppStore } from '../../../store/AppStore'
import { isOne, type Id } from '../../../utils/values'

interface Delivery {
  job_id: Id
  resume_id?: Id
  /** Of the link that has led to the job. */
  log_id?: Id
  share_log_id?: Id
}

/** 1 delivered; else the user has delivered as many today as may be. */
type Delivered = Answer<{ is_can_send?: Id } | null>

const deliveries = new Map<string, Promise<Delivered>>()

/**
 * Delivers a résumé to a job, once: a second call on that day, as of the chat that opens beside the delivery, gets the
 * answer of the first. One that has failed may be tried again.
 */
export function deliverResume(delivery: Delivery) {
  const { appUserInfo } = AppStore.getState().LoginReducer
  const key = [appUserInfo?.user_id, delivery.job_id, new Date().toDateString()].join()
  const known = deliveries.get(key)
  if (known) return keepAsker(known)

  const answer: Promise<Delivered> = RecruitmentApi.addDeliveryResume(delivery)
  const forget = () => deliveries.delete(key)
  answer.then(({ code, data }) => (code === 200 && isOne(data?.is_can_send)) || forget(), forget)
  deliveries.set(key, answer)
  return answer
}
