import { NavigationService } from '@/router/NavigationService'
import type { RouteTable } from '@/router/routes'
import { keepAsker } from '@/router/screens'
import { checkIsLogin } from '@/utils/CommonUtils'

/**
 * Whether somebody is signed in. A guest is shown the login and is back here afterwards. What they wanted ends: the
 * account may have it already, as a thing that it has collected.
 */
export async function askLogin(params?: RouteTable['HomeLogin']) {
  const isSignedIn = await keepAsker(checkIsLogin())
  if (!isSignedIn) NavigationService.navigate('HomeLogin', params)
  return isSignedIn
}
