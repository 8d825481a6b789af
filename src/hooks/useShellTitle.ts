import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { AppActions } from '../store/AppActions'
import { AppStore } from '../store/AppStore'

/** Puts a title of the screen's own into the shell's title bar whenever it is on top. Without one the route's stays. */
export function useShellTitle(navTitle?: string) {
  const show = useCallback(() => {
    if (!navTitle) return
    const { tabTitleData } = AppStore.getState().TopTabReducer
    AppStore.dispatch(AppActions.navigateTopTab({ ...tabTitleData, navTitle, showLeftBtn: true, showTab: true }))
  }, [navTitle])
  useFocusEffect(show)
}
