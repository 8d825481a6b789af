import { CommonApi } from '../../src/api/CommonApi'
import { HomeApi } from '../../src/api/HomeApi'
import { isLinked } from '../accounts'
import { serve, serveUser } from '../answers'
import { isAuthOf } from '../identity'
import { loginOf } from '../region/users'

serveUser(CommonApi.userInfo, (_, user) => ({
  ...loginOf(user),
  user_token: undefined,
  is_bind_wx: isLinked('wechat', user) ? 1 : 2,
  is_bind_qq: isLinked('qq', user) ? 1 : 2,
  is_auth: isAuthOf(user),
  is_admin: user.role === 'administrator' ? 1 : 2,
  shopkeeper_examine_status: user.role === 'shopkeeper' ? 2 : 0,
}))

serveUser(HomeApi.getUserBaseInfo, (_, user) => ({ phone: user.phone }))

// Sent at each return to the app, by guests too. Nobody reads the log.
serve(HomeApi.addLoginLog, () => null)
