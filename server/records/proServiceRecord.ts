// An expert's service as customers find it.
import { ProServiceType } from '@/utils/numberings'
import { yuanText } from '../money'
import { servedBy } from '../state/proOrders'
import type { ProService } from './proServices'
import { providerOf, yearsText } from './providers'

/** As a row of a list, or a chat's card. Advice is told with all whom its expert has served, as on its page. */
export function proServiceRecord(service: ProService) {
  const provider = providerOf(service)
  return {
    id: service.id,
    service_type: ProServiceType[service.kind],
    is_ad: 2,
    service_name: service.name,
    service_cover: service.cover,
    service_price: yuanText(service.cents),
    user_name: provider?.profile.name ?? '',
    employment_name: provider ? yearsText(provider) : '',
    chat_num: provider && service.kind === 'consulting' ? servedBy(provider) : service.sold * 3,
  }
}
