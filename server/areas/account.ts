import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { serve, serveUser } from '../answers'
import { loginOf } from '../region/users'

serveUser(CommonApi.userInfo, (_, user) => ({
  ...loginOf(user),
  user_token: undefined,
  is_admin: user.role === 'administrator' ? 1 : 2,
  shopkeeper_examine_status: user.role === 'shopkeeper' ? 2 : 0,
}))

// Sent at each return to the app, by guests too. Nobody reads the log.
serve(HomeApi.addLoginLog, () => null)
