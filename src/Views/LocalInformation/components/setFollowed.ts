import { LocalInformationApi } from '@/api/LocalInformationApi'
import { isOne, type Id } from '@/utils/values'

/** Follows an authority's account (1), or no longer (2). */
export const setFollowed = (user_id: Id | undefined, is_follow: Id) =>
  (isOne(is_follow) ? LocalInformationApi.addFollow : LocalInformationApi.delFollow)({ user_id })
