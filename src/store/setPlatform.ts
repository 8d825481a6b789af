import { settings } from '@/config/settings'
import { Storage } from '@/utils/Storage'
import type { Id } from '@/utils/values'
import { AppActions } from './AppActions'
import { AppStore } from './AppStore'

export interface Platform {
  id: Id
  region_name: string
  platform_name: string
}

/** As the server lists them: a platform serves several regions. */
export interface RegionalPlatform extends Omit<Platform, 'id'> {
  platform_id: Id
}

/** From now on this platform serves the app. Who is logged in stays so; who had no record becomes a guest. */
export function setPlatform({ id, region_name, platform_name }: Platform) {
  const { appUserInfo } = AppStore.getState().LoginReducer
  AppStore.dispatch(AppActions.setUserInfo({ ...appUserInfo, present_platform_id: id }))
  AppStore.dispatch(AppActions.saveCurPlatformName(platform_name))
  // Last: a region that was stored without its platform would keep the next start from choosing one.
  Storage.save('platformCity', region_name)?.catch(console.warn)
}

/** The header names what newcomers read there. Unless a region follows, the next start finds one by the phone's place. */
export function forgetRegion() {
  AppStore.dispatch(AppActions.saveCurPlatformName(settings.defaultPlatformName))
  Storage.remove('platformCity').catch(console.warn)
}

/** The name of the region that was chosen, by the phone's place or by the user. */
export const storedRegion = () => Storage.load<string>('platformCity').catch(() => undefined)
