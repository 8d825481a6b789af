import { use, useEffect } from 'react'
import { IsOnTop } from '../router/screens'
import { AppActions } from '../store/AppActions'
import { AppStore } from '../store/AppStore'

/** Puts a title of the screen's own into the shell's title bar whenever it is on top. Without one the route's stays. */
export function useShellTitle(navTitle?: string) {
  const isOnTop = use(IsOnTop)
  useEffect(() => {
    if (!navTitle || !isOnTop) return
    const { tabTitleData } = AppStore.getState().TopTabReducer
    AppStore.dispatch(AppActions.navigateTopTab({ ...tabTitleData, navTitle, showLeftBtn: true, showTab: true }))
  }, [navTitle, isOnTop])
}
