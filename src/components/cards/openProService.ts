import { NavigationService } from '@/router/NavigationService'
import { ProServiceType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** Consulting has a page of its own; all other kinds share one. */
export const proServiceRoute = (service_type: Id) =>
  int(service_type) === ProServiceType.consulting
    ? 'DetailsOfConsultingServices'
    : 'ProfessionalServicesDevelopmentDetails'

export const openProService = ({ id, service_type }: { id: Id; service_type: Id }) =>
  NavigationService.navigate(proServiceRoute(service_type), { id, service_type })
