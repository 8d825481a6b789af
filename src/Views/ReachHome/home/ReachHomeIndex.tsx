import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { onDemand } from '@/components/basics/onDemand'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useScreen } from '@/hooks/useScreen'
import { visitLogin } from '@/hooks/visit'
import { CommonStyles } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { int, type Id } from '@/utils/values'
import { HomePublishMenu } from '@/Views/Home'
import { LineBar, Slot } from '../components/LineBar'

const PAGES = {
  [Slot.home]: onDemand(() => import('./ReachHomeFeedTab')),
  [Slot.classes]: onDemand(() => import('../categories/ReachHomeClassifyList')),
  [Slot.help]: onDemand(() => import('./ReachHomeHelpPage')),
  [Slot.mine]: onDemand(() => import('../mine/ReachHomeNewMine')),
}

/**
 * The line's home, with a bar of its own. Another page of the bar begins anew each time. Which one is open stands in the
 * route, so that a login or a reload leads back to it.
 */
export default function ReachHomeIndex({ type }: { type?: Id }) {
  const slot = int(type) || Slot.home
  const { setParams, isOnTop } = useScreen()
  const show = (page: number) => setParams({ type: page })
  const isSignedIn = useIsSignedIn()
  const act = useAction()
  const lastPressed = useRef(slot)

  function press(pressed: number) {
    lastPressed.current = pressed
    // Else the login would take the place of all that a guest has looked at here.
    if (pressed === Slot.mine && !isSignedIn) return act(async () => void ((await visitLogin()) && show(pressed)))
    if (pressed !== Slot.publish) return show(pressed)
    // Who has gone elsewhere meanwhile has changed their mind.
    act(
      () => CommonApi.userInfo({}),
      () =>
        lastPressed.current === Slot.publish && isOnTop() && emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, 'ReachHomeIndex'),
    )
  }

  const Page = PAGES[slot]
  return (
    <View style={CommonStyles.container}>
      <View style={styles.page}>{Page && <Page />}</View>
      <LineBar slot={slot} onPress={press} />
      <HomePublishMenu />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
