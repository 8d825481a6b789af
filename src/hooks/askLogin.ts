import { NavigationService } from '../router/NavigationService'
import type { RouteTable } from '../router/routes'
import { keepAsker } from '../router/screens'
import { checkIsLogin } from '../utils/CommonUtils'

/**
 * Whether somebody is signed in. A guest is shown the login, above the screen or by its `replace` in its place. Since
 * the login ends at the home, what the guest wanted ends here.
 */
export async function askLogin(params?: RouteTable['HomeLogin'], open = NavigationService.navigate) {
  const isSignedIn = await keepAsker(checkIsLogin())
  if (!isSignedIn) open('HomeLogin', params)
  return isSignedIn
}
