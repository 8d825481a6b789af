import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { isWebAddress } from '@/platform/WebPage/types'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'

/** Asks where the shared pages lie now. Without an answer the last known domain stays. */
export async function loadShareDomain() {
  const answer = await answerOf(CommonApi.getShareDomain<{ domain_url?: string }>())
  if (answer?.code === 200) {
    const domain = answer.data?.domain_url ?? ''
    AppStore.dispatch(AppActions.setShareDomainUrl(isWebAddress(domain) ? domain : ''))
  }
  return answer
}
