import { system } from '@/platform/system'
import { useAppState } from '@/store/useAppState'

/** What the phone's own signs take of the top. Until the home has told it, as much as on most phones. */
export const useStatusBarHeight = () =>
  useAppState(({ TopTabReducer }) => TopTabReducer.tabTitleData.statusBarHeight) || (system === 'ios' ? 48 : 25)
