import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { onDemand } from '../../../components/basics/onDemand'
import { CommonStyles } from '../../../styles'
import { StorefrontTab, StorefrontTabBar } from './components/StorefrontTabBar'
import Home from './LocalECommerceHome'

const Market = onDemand(() => import('../market/LocalECommerceMarket'))
const Lives = onDemand(() => import('../live/LiveTeleCast'))
const Mine = onDemand(() => import('./LocalECommerceMine'))

/** The whole line as one screen. A page that is left keeps nothing. */
export default function NewYearHome() {
  const [pageIndex, setPageIndex] = useState(StorefrontTab.home)
  return (
    <View style={CommonStyles.container}>
      <View style={styles.page}>
        {pageIndex === StorefrontTab.home && <Home isShowTitle />}
        {pageIndex === StorefrontTab.market && <Market isShowTitle />}
        {pageIndex === StorefrontTab.live && <Lives isShowTitle />}
        {pageIndex === StorefrontTab.mine && <Mine />}
      </View>
      <StorefrontTabBar initSelect={StorefrontTab.home} jumpPage={setPageIndex} />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } })
