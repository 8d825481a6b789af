import { CommonApi } from '../../src/api/CommonApi'
import { serveUser } from '../answers'

// Nobody reads the log.
serveUser(CommonApi.addUserActivityLog, () => null)
