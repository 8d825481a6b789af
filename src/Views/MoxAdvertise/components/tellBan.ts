import { quietly } from '@/api/client/ApiClient'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { offerCall } from '@/components/modules/offerCall'
import { isOne, type Id } from '@/utils/values'

interface Ban {
  is_forbidden: Id
  firm_name?: string
  hotline?: string
}

/** Whether the platform has shut the user's firm out. Then the user is told whom to ask. */
export async function tellBan() {
  const ban = (await quietly(() => RecruitmentApi.checkFirmIsForbidden<Ban | null>()))?.data
  if (!isOne(ban?.is_forbidden)) return false
  offerCall('提示', `您的企业“${ban?.firm_name ?? ''}”已被管理员禁用，请先联系客服`, ban?.hotline)
  return true
}
