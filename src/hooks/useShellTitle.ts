import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { useWhileOnTop } from './useScreen'

/** Puts a title of the screen's own into the shell's title bar whenever it is on top. Without one the route's stays. */
export function useShellTitle(navTitle?: string) {
  const show = () => {
    if (!navTitle) return
    const { tabTitleData } = AppStore.getState().TopTabReducer
    AppStore.dispatch(AppActions.navigateTopTab({ ...tabTitleData, navTitle, showLeftBtn: true, showTab: true }))
  }
  useWhileOnTop(show, navTitle)
}
