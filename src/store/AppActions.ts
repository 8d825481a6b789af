import type { bottomTabCases } from './slices/bottomTab'
import type { eventCases } from './slices/event'
import type { loginCases } from './slices/login'
import type { topTabCases } from './slices/topTab'

type Cases = typeof topTabCases & typeof bottomTabCases & typeof eventCases & typeof loginCases

/** An action carries the one value that the slices' function of its type takes. */
const action =
  <Type extends keyof Cases>(type: Type) =>
  (data: Parameters<Cases[Type]>[1]) => ({ type, data })

/** For the three types that no slice handles: the state stays as it is. */
const unheard = (type: string) => (data?: unknown) => ({ type, data })

/**
 * Every change of the store: `AppStore.dispatch(AppActions.setUserInfo(record))`. These actions are agreed on: keep
 * also those that nothing dispatches yet.
 */
export const AppActions = {
  navigateTopTab: action('navigateTopTab'),
  goBackRefresh: action('refresh'),
  showTabNav: action('showTopNav'),
  bottomMenuState: action('bottomMenuState'),
  bottomNavigate: action('bottomNavigate'),
  showBottomNav: action('showBottomNav'),
  navigateTo: unheard('Navigation/NAVIGATE'),
  onPageLoad: unheard('pageLoad'),
  bottomMenuFirst: action('bottomMenuFirst'),
  saveLatLong: action('latLong'),
  saveAddressInfo: action('addressInfo'),
  saveTopTabIndex: action('topTabIndex'),
  showAddress: action('showAddress'),
  saveAddress: action('saveAddress'),
  bathFullSaveMore: action('bathFullTimeMore'),
  moreDalogSave: action('moreDialogAction'),
  setUserInfo: action('setUserInfo'),
  addShopEntryStatus: action('shopEntryStatus'),
  saveGovernmentId: action('save_government_id'),
  getStatusBarHeight: action('statusBarHeightAction'),
  getStatusBarType: action('statusBarTypeAction'),
  setReadStorageStatus: action('readStorageStatus'),
  setStoredLogin: action('storedLogin'),
  changePlatformCity: unheard('setPlatformCity'),
  saveUserInfo: action('saveUserInfo'),
  forgetUser: () => ({ type: 'forgetUser' }),
  setLoginErrCount: action('setLoginErrCount'),
  setDeviceToken: action('setDeviceToken'),
  getComeNum: action('comeNum'),
  checkNewMessage: action('is_newMessage'),
  checkIsRead: action('is_unread'),
  setH5LinkPath: action('setH5LinkPath'),
  setShareDomainUrl: action('setShareDomainUrl'),
  saveCurPlatformName: action('save_cur_platform_name'),
  setAppUploadStoreStatus: action('setAppUploadStoreStatus'),
  setShowRoleSwitch: action('setShowRoleSwitch'),
}
