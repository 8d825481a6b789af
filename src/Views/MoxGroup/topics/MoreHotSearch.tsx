/*
 * Lists hot topics page by page under a banner swiper and opens the detail screen of the topic
 * pressed. Banners and topics load separately; the banners travel as the header of the list.
 */
import { GroupApi } from '@/api/GroupApi'
import { PagedList } from '@/components/lists/PagedList'
import { TopicBannerSwiper, useBanners } from '@/components/media/BannerSwiper'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { TOPIC_BANNERS } from '../codes'
import type { CircleTopic } from '../components/CircleTopic'
import { HotTopicRow } from './components/HotTopicRow'
import { TopicPlaceholder } from './components/TopicHead'

export default function MoreHotSearch() {
  const banners = useBanners(TOPIC_BANNERS)
  const topics = usePagedList((page, limit) => GroupApi.MoreHotTopicList<CircleTopic[]>({ page, limit }), [], {
    id: 'id',
  })

  // Passed after the spread below, so it replaces the list's own retry and one press asks for the
  // banners again as well.
  function retry() {
    banners.reload()
    topics.retry()
  }

  return (
    <PagedList
      {...topics}
      retry={retry}
      ListHeaderComponent={<TopicBannerSwiper swiperList={banners.data} />}
      skeleton={<TopicPlaceholder />}
      renderList={({ item, index }) => (
        <HotTopicRow
          itemInfo={item}
          index={index}
          jumpDetail={(id) => NavigationService.navigate('HotSearchDetail', { id })}
        />
      )}
    />
  )
}
