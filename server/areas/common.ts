import { BenefitsApi } from '../../src/api/BenefitsApi'
import { CommonApi } from '../../src/api/CommonApi'
import { serve, serveUser } from '../answers'

// Nobody reads the log.
serveUser(CommonApi.addUserActivityLog, () => null)

// Guests share things too, and must not be sent to the login for it. No points are counted yet.
serve(BenefitsApi.doTheTask, () => null)
