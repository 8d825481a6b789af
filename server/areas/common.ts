import { CommonApi } from '@/api/CommonApi'
import { serveUser } from '../answers'

// Nobody reads the log.
serveUser(CommonApi.addUserActivityLog, () => null)
