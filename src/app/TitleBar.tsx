import { use, useEffectEvent, useLayoutEffect, useState } from 'react'
import { BackHeader } from '@/components/bars/PageHeader'
import { Guard } from '@/components/basics/Guard'
import { IsOnTop } from '@/router/screens'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'

const stored = () => AppStore.getState().TopTabReducer.tabTitleData

/**
 * A screen's title bar, which comes and goes with it. It begins as the route asks and follows the store while the screen
 * is on top; a covered one keeps what it showed.
 */
export function TitleBar({ navTitle }: { navTitle?: string }) {
  const isOnTop = use(IsOnTop)
  const showTab = navTitle !== undefined
  const [shown, setShown] = useState({ showTab, showLeftBtn: showTab, navTitle: navTitle ?? '' })

  const takeOver = useEffectEvent(() => {
    const { statusBarHeight, statusBarType } = stored()
    AppStore.dispatch(AppActions.navigateTopTab({ ...shown, statusBarHeight, statusBarType }))
  })
  useLayoutEffect(() => {
    if (!isOnTop) return
    takeOver()
    return AppStore.subscribe(() => setShown(stored()))
  }, [isOnTop])

  if (!shown.showTab) return null
  // A title that can't be drawn leaves the way back.
  return (
    <Guard retryOn={shown.navTitle} instead={() => <BackHeader navTitle="" showLeftBtn={shown.showLeftBtn} />}>
      <BackHeader navTitle={shown.navTitle} showLeftBtn={shown.showLeftBtn} />
    </Guard>
  )
}
