import { StyleSheet, View } from 'react-native'
import { onDemand } from '@/components/basics/onDemand'
import { useAction } from '@/hooks/useAction'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useScreen } from '@/hooks/useScreen'
import { visitLogin } from '@/hooks/visit'
import { CommonStyles } from '@/styles'
import { int, type Id } from '@/utils/values'
import { StorefrontTab, StorefrontTabBar } from './components/StorefrontTabBar'
import Home from './LocalECommerceHome'

const Market = onDemand(() => import('../market/LocalECommerceMarket'))
const Lives = onDemand(() => import('../live/LiveTeleCast'))
const Mine = onDemand(() => import('./LocalECommerceMine'))

/**
 * The whole line as one screen. A page that is left keeps nothing. Which one is open stands in the route, so that a login
 * or a reload leads back to it.
 */
export default function NewYearHome({ type }: { type?: Id }) {
  const tab = int(type) || StorefrontTab.home
  const { setParams } = useScreen()
  const show = (page: number) => setParams({ type: page })
  const isSignedIn = useIsSignedIn()
  const act = useAction()

  function press(pressed: number) {
    if (pressed !== StorefrontTab.mine || isSignedIn) return show(pressed)
    // Else the login would take the place of the whole line.
    act(async () => void ((await visitLogin()) && show(pressed)))
  }

  return (
    <View style={CommonStyles.container}>
      <View style={styles.page}>
        {tab === StorefrontTab.home && <Home isShowTitle />}
        {tab === StorefrontTab.market && <Market isShowTitle />}
        {tab === StorefrontTab.live && <Lives isShowTitle />}
        {tab === StorefrontTab.mine && <Mine />}
      </View>
      <StorefrontTabBar selectedId={tab} jumpPage={press} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } })
