import type { Answer } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import type { AddressFields } from '@/components/addresses/useAddressForm'
import type { Id } from '@/utils/values'

/** One of the addresses for interviews. All that is more exact than the district comes as the name of its street. */
export async function interviewAddress(asked: { address_id: Id }): Promise<Answer<AddressFields>> {
  const answer = await RecruitmentApi.auditionAddressInfo<AddressFields>(asked)
  return { ...answer, data: { ...answer.data, street_name: '', detail: answer.data?.street_name ?? '' } }
}
