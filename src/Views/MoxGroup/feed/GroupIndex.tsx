/*
 * The home screen of the circle: hot topics above a feed of posts and adverts, with tabs that
 * choose the kind of feed. The chosen tab is held in a filter whose fields go into each page's
 * request, and a new filter makes the feed load again. Topics and feed load separately, so
 * refreshing and retrying have to address both.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { TopTabList } from '@/components/bars/tabs'
import { GroupDiscussPlaceholder } from '@/components/basics/Placeholders'
import { RewardsEntrance, type RewardsHandle } from '@/components/buttons/RewardsEntrance'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { PointsEntryModule, SearchModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { FeedType, JumpType } from '../codes'
import type { CirclePost } from '../components/CirclePost'
import { CirclePostCard } from '../components/CirclePostCard'
import type { CircleTopic } from '../components/CircleTopic'
import { fewAtOnce } from '../components/PostList'
import { HotTopics } from './components/HotTopics'

/**
 * Each `type_id` both marks the active tab and goes to the server as it is. Moving an entry only
 * changes where its tab stands.
 */
const typeList = [
  { type_id: FeedType.latest, type_name: t('upToDate') },
  { type_id: FeedType.hot, type_name: t('hot') },
  { type_id: FeedType.videos, type_name: t('smallVideo') },
  { type_id: FeedType.latestReplies, type_name: t('latestReplies') },
  { type_id: FeedType.mostRead, type_name: t('pageView') },
]

export default function GroupIndex() {
  const [filter, change] = useFilter<{ type_id: number }>({ type_id: FeedType.latest })
  // Gives `retry` a way to have the rewards entrance fetch its settings again.
  const rewards = useRef<RewardsHandle>(null)
  const topics = useRows(() => GroupApi.hotTopicList<CircleTopic[]>(), [], { onReturn: true })
  // `filter.fields` is spread into the request and `filter` is the dependency, so the two stay in
  // step. Rows may be adverts as well as posts; `RowOrAdvert` stands around each card for that
  // reason.
  const feed = usePagedList(
    (page, limit) => GroupApi.discussList<OrAdvert<CirclePost>[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'discuss_id' },
  )

  // Passed to the list after `{...feed}`, so it takes the place of a refresh handler from there.
  // Placed before the spread, it could be overridden, and a pull would leave the topics as they
  // were.
  function restart() {
    feed.restart()
    topics.reload()
  }
  // The same full restart when another part of the app emits this event.
  useAppEvent(AppEvents.UPDATE_PAGE, restart)

  // Unlike `restart`, this also reaches the rewards entrance, whose settings may have failed to
  // load too. `?.` covers the time when the ref is still null.
  function retry() {
    feed.retry()
    topics.reload()
    rewards.current?.getSetting()
  }

  return (
    <View style={CommonStyles.container}>
      <LocationHeader
        messageShow
        jumpSearchPage={() => NavigationService.navigate('SmSearch', { fromPage: SearchModule.circle })}
      />
      <PagedList
        {...feed}
        {...fewAtOnce}
        _onRefresh={restart}
        retry={retry}
        ListHeaderComponent={<HotTopics topics={topics.data} isLoading={topics.state === 'loading'} />}
        bar={
          <TopTabList
            TopTabList={typeList}
            activeIndex={filter.fields.type_id}
            handleClick={(type_id) => change({ type_id })}
          />
        }
        skeleton={<GroupDiscussPlaceholder />}
        renderList={({ item }) => (
          <RowOrAdvert row={item} style={styles.advert}>
            <CirclePostCard groupInfo={item} jumpType={JumpType.navigate} showPinned />
          </RowOrAdvert>
        )}
      />
      <RewardsEntrance ref={rewards} module_type={PointsEntryModule.circle} />
    </View>
  )
}

/**
 * The same space below as a post card has, so adverts and posts follow one another evenly.
 */
const styles = StyleSheet.create({
  advert: { marginTop: 0, marginBottom: SW(30) },
})
