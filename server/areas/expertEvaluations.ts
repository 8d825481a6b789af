import { ProfessionalServicesApi } from '../../src/api/ProfessionalServicesApi'
import { pageOf, serve } from '../answers'
import { evaluationsAbout, proEvaluationRecord, proServices } from '../records/proServices'
import { byId } from '../region'

serve(ProfessionalServicesApi.getEvaluateList, ({ service_id, page, limit }) =>
  pageOf(evaluationsAbout(byId(proServices(), service_id)).map(proEvaluationRecord), page, limit),
)
