/*
 * Shows a home page with a search bar, whose title and components come from two separate requests.
 * The header and search bar are there from the start, while the feed has a placeholder until its
 * own request is ready. Pulling the feed down asks for both again.
 */
import { View } from 'react-native'
import { MigrantApi } from '../../../api/MigrantApi'
import { KeywordSearchBar } from '../../../components/bars/KeywordSearchBar'
import { PageHeader } from '../../../components/bars/PageHeader'
import { Page } from '../../../components/basics/Page'
import { IndexPlaceholder } from '../../../components/basics/Placeholders'
import type { HomeComponent } from '../../../components/feed/HomeComponent'
import { HomeComponentFeed } from '../../../components/feed/HomeComponentFeed'
import { useLoad, useRows } from '../../../hooks/useLoad'
import { NavigationService } from '../../../router/NavigationService'
import { CommonStyles } from '../../../styles'

/** A home of its own for migrant workers who come back to start a business. */
export default function MWToBHome() {
  // The header reads `title.data` without looking at the state, so a slow or failed title does not
  // hold back the feed.
  const title = useLoad(() => MigrantApi.getMigrantTitle<{ custom_title: string }>(), [])
  const feed = useRows(() => MigrantApi.getMigrantIndex<HomeComponent[]>(), [])
  const reload = () => {
    title.reload()
    feed.reload()
  }

  // Page stands in only while the feed is not ready, which is why its child is null. Its retry is
  // the shared `reload`, so the title is asked for again as well.
  return (
    <View style={CommonStyles.container}>
      <PageHeader navTitle={title.data.custom_title} showLeftBtn type={2} />
      <KeywordSearchBar searchTo={() => NavigationService.navigate('SmSearch', { fromPage: 0 })} />
      {feed.state === 'ready' ? (
        <HomeComponentFeed componentList={feed.data} onRefresh={reload} />
      ) : (
        <Page state={feed.state} retry={reload} skeleton={<IndexPlaceholder />}>
          {null}
        </Page>
      )}
    </View>
  )
}
