import { source } from '../api/client/ApiClient'
import { AppActions } from '../store/AppActions'
import { AppStore } from '../store/AppStore'
import type { AppUserInfo } from '../store/slices/login'
import { Storage } from '../utils/Storage'

/** Reads the stored login into the store. What was asked before that would carry a half-read one: it is taken back. */
export async function readLogin() {
  AppStore.dispatch(AppActions.setReadStorageStatus(true))
  source.abort()
  const stored = await Storage.load<AppUserInfo>('AppUserInfo').catch(() => null)
  if (stored) AppStore.dispatch(AppActions.setUserInfo(stored))
  AppStore.dispatch(AppActions.setReadStorageStatus(false))
}
