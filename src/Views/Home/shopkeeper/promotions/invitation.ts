import { quietly } from '@/api/client/ApiClient'
import { BenefitsApi } from '@/api/BenefitsApi'
import { HomeApi } from '@/api/HomeApi'
import { withFields } from '@/components/share/prepareShare'
import { AppStore } from '@/store/AppStore'
import type { Id } from '@/utils/values'

/** Where the invited write their résumé. */
const PAGE = 'Views/MoxAdvertise/Page/AdvertiseAddResumeWhite/AdvertiseAddResumeWhite'

const login = () => AppStore.getState().LoginReducer

export interface InvitationCode {
  qr_code_pic?: string
  link_url?: string
}

/** Without an answer to the share log, the code still names the user. */
export async function askCode(activity_id: Id) {
  const log = await quietly(() => BenefitsApi.addShareLog<{ log_id?: Id } | null>({}))
  const { user_id, present_platform_id } = login().appUserInfo ?? {}
  return HomeApi.createWechatCode<InvitationCode>({
    page_info: PAGE,
    scene: [1, 1, user_id, present_platform_id, log?.data?.log_id].join('-'),
    type: 1,
    other_id: activity_id,
  })
}

export function invitationLink(join_type: Id | undefined, log_id: Id) {
  const { shareBaseLink, appUserInfo } = login()
  return withFields(shareBaseLink + PAGE, {
    type: 1,
    join_type,
    platformid: appUserInfo?.present_platform_id,
    log_id,
    user_id: appUserInfo?.user_id,
    release_type: 1,
  })
}
