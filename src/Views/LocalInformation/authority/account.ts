import { quietly } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { useAction } from '@/hooks/useAction'
import { visit } from '@/hooks/visit'
import { NavigationService } from '@/router/NavigationService'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { Storage } from '@/utils/Storage'
import { int, type Id } from '@/utils/values'
import { NEW } from './Release'

/** `scene` of the sign-in: on to a new release. */
export const TO_NEW_RELEASE = 2

/** From now on every request names this authority account; 0 is none. The stored id is never read: a restart ends it. */
export function actFor(governmentId: Id) {
  Storage.save('governmentId', governmentId)?.catch(console.warn)
  AppStore.dispatch(AppActions.saveGovernmentId(governmentId))
}

const actsForOne = () => int(AppStore.getState().LoginReducer.governmentId) > 0

/** Within a deed: whether the user acts for an account. Otherwise its sign-in opens, and whoever has signed in goes on. */
export async function askAccount() {
  if (actsForOne()) {
    // The server may have ended the sign-in meanwhile.
    const answer = await quietly(() => LocalInformationApi.userInfo<{ government_is_login?: Id } | null>())
    if (int(answer?.data?.government_is_login) === 2) actFor(0)
  }
  if (!actsForOne()) await visit(() => NavigationService.navigate('LoginLocaInformation'))
  return actsForOne()
}

/** The account's releases, for a deed: `act(openReleases)`. */
export async function openReleases() {
  if (await askAccount()) NavigationService.navigate('AuthorityReleaseList')
}

export const openNewRelease = () =>
  actsForOne()
    ? NavigationService.navigate('AuthorityRelease', { id: NEW })
    : NavigationService.navigate('LoginLocaInformation', { scene: TO_NEW_RELEASE })

/** The `retry` of a page that may only lack the sign-in. The page itself asks again by `TRIED_AGAIN`. */
export function useSignIn() {
  const act = useAction()
  return () =>
    act(async () => {
      await askAccount()
    })
}
