import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '../../../components/bars/PageHeader'
import { EmptyView } from '../../../components/basics/EmptyView'
import { onDemand } from '../../../components/basics/onDemand'
import { t } from '../../../i18n'
import { CommonStyles } from '../../../styles'
import { SH } from '../../../utils/ScreenUtils'
import { StorefrontTab, StorefrontTabBar } from './components/StorefrontTabBar'
import Home from './LocalECommerceHome'

const Market = onDemand(() => import('../market/LocalECommerceMarket'))
const Mine = onDemand(() => import('./LocalECommerceMine'))

/** The whole line as one screen. A page that is left keeps nothing. */
export default function NewYearHome() {
  const [pageIndex, setPageIndex] = useState(StorefrontTab.home)
  return (
    <View style={CommonStyles.container}>
      <View style={styles.page}>
        {pageIndex === StorefrontTab.home && <Home isShowTitle />}
        {pageIndex === StorefrontTab.market && <Market isShowTitle />}
        {pageIndex === StorefrontTab.live && <LivesToCome />}
        {pageIndex === StorefrontTab.mine && <Mine />}
      </View>
      <StorefrontTabBar initSelect={StorefrontTab.home} jumpPage={setPageIndex} />
    </View>
  )
}

/** Stands in for `LiveTeleCast`, which isn't built yet. */
const LivesToCome = () => (
  <>
    <PageHeader navTitle={t('liveTeleCast')} showLeftBtn type={2} />
    <EmptyView notFoundType={3} style={styles.empty} />
  </>
)

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  empty: { marginTop: SH(160) },
})
