import { StyleSheet, View } from 'react-native'
import { MigrantApi } from '@/api/MigrantApi'
import { KeywordSearchBar } from '@/components/bars/KeywordSearchBar'
import { PageHeader } from '@/components/bars/PageHeader'
import { FailedView } from '@/components/basics/EmptyView'
import { IndexPlaceholder } from '@/components/basics/Placeholders'
import type { HomeComponent } from '@/components/feed/HomeComponent'
import { HomeComponentFeed } from '@/components/feed/HomeComponentFeed'
import { useLoad, useRows } from '@/hooks/useLoad'
import { NavigationService } from '@/router/NavigationService'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color, CommonStyles } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/** A home of its own for migrant workers who come back to start a business. */
export default function MWToBHome() {
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  const title = useLoad(() => MigrantApi.getMigrantTitle<{ custom_title: string }>(), [])
  const feed = useRows(() => MigrantApi.getMigrantIndex<HomeComponent[]>(), [])
  const reload = () => {
    title.reload()
    feed.reload()
  }

  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={title.data.custom_title} showLeftBtn type={2} />
      <KeywordSearchBar searchTo={() => NavigationService.navigate('SmSearch', { fromPage: 0 })} />
      <View style={[CommonStyles.container, isOpenPlatform && styles.grey]}>
        {feed.state === 'loading' && <IndexPlaceholder isOpenPlatform={isOpenPlatform} />}
        {feed.state === 'failed' && <FailedView retry={reload} style={styles.failed} />}
        {feed.state === 'ready' && <HomeComponentFeed componentList={feed.data} onRefresh={reload} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // The blocks of an open platform are white cards.
  grey: { paddingTop: SW(20), backgroundColor: color.inputBackground },
  failed: { marginTop: SH(160) },
})
