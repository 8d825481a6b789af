import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '../../../api/CommonApi'
import { onDemand } from '../../../components/basics/onDemand'
import { useAction } from '../../../hooks/useAction'
import { useIsSignedIn } from '../../../hooks/useIsSignedIn'
import { useWish } from '../../../hooks/useWish'
import { visit } from '../../../hooks/visit'
import { NavigationService } from '../../../router/NavigationService'
import { CommonStyles } from '../../../styles'
import { AppEvents, emitEvent } from '../../../utils/AppEvents'
import { checkIsLogin } from '../../../utils/CommonUtils'
import { int, type Id } from '../../../utils/values'
import { HomePublishMenu } from '../../Home'
import { LineBar, Slot } from './components/LineBar'

const PAGES = {
  [Slot.home]: onDemand(() => import('./ReachHomeFeedTab')),
  [Slot.classes]: onDemand(() => import('../categories/ReachHomeClassifyList')),
  [Slot.help]: onDemand(() => import('./ReachHomeHelpPage')),
  [Slot.mine]: onDemand(() => import('../mine/ReachHomeNewMine')),
}

/** The line's home, with a bar of its own. Another page of the bar begins anew each time. */
export default function ReachHomeIndex({ type }: { type?: Id }) {
  const [slot, setSlot] = useState(int(type) || Slot.home)
  useWish({ type }, (wish) => setSlot(int(wish.type) || Slot.home))
  const act = useAction()
  const presses = useRef(0)

  const isSignedIn = useIsSignedIn()

  function press(pressed: number) {
    const turn = ++presses.current
    // Else the login would take the place of all that a guest has looked at here.
    if (pressed === Slot.mine && !isSignedIn) return act(signIn)
    if (pressed !== Slot.publish) return setSlot(pressed)
    // Who has gone to another page meanwhile has changed their mind.
    act(
      () => CommonApi.userInfo({}),
      () => turn === presses.current && emitEvent(AppEvents.CLICK_PUBLIC_BUTTON, 'ReachHomeIndex'),
    )
  }

  async function signIn() {
    await visit(() => NavigationService.navigate('HomeLogin'))
    if (await checkIsLogin()) setSlot(Slot.mine)
  }

  const Page = PAGES[slot as keyof typeof PAGES]
  return (
    <View style={CommonStyles.container}>
      <View style={styles.page}>{Page && <Page />}</View>
      <LineBar slot={slot} onPress={press} />
      <HomePublishMenu />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
