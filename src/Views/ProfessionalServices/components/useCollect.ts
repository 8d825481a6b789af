import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { useToggle, type Held } from '@/hooks/useToggle'
import type { Id } from '@/utils/values'

/** The press on "收藏": collects a service or an expert, by their `ProServiceType`, or gives them back. */
export function useCollect(record: Held<{ is_collect?: Id }>, service_type: Id, id?: Id) {
  const toggle = useToggle()
  return () => toggle(record, 'is_collect', () => ProfessionalServicesApi.addCollectService({ service_type, id }))
}
