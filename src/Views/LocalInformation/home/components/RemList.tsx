/*
 * Loads and draws the rows behind one tab of the home. `type` chooses the request from `LOADS`,
 * the placeholder and, where a row doesn't tell its own kind, the card and what a press opens.
 * Rows of several shapes share one list, so `draw` sorts them out one by one. Header and bar come
 * from the parent and are passed on as they are.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { GroupApi } from '@/api/GroupApi'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { GroupDiscussPlaceholder, NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { NewsItemCard } from '@/components/cards/NewsItemCard'
import { openNews } from '@/components/cards/openNews'
import { PagedList } from '@/components/lists/PagedList'
import { AdvertItem, type OrAdvert } from '@/components/media/AdvertItem'
import { isAdvert } from '@/hooks/rows'
import { useAppEvent } from '@/hooks/useAppEvent'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { NewsType } from '@/utils/numberings'
import { AppEvents } from '@/utils/AppEvents'
import type { ValueOf } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { CirclePostCard, JumpType, type CirclePost } from '@/Views/MoxGroup'
import { NewsTab } from '../../codes'
import type { NewsVideo } from '../../components/NewsVideo'
import { VideoItem } from '../../components/VideoItem'

/**
 * Articles and releases go under `NewsVideo` too, since `draw` hands such rows to `NewsItemCard`.
 */
type Row = OrAdvert<CirclePost> | OrAdvert<NewsVideo>

interface Props extends Pick<ComponentProps<typeof PagedList>, 'ListHeaderComponent' | 'bar'> {
  type: ValueOf<typeof NewsTab>
}

/** What stands behind a tab of the home. */
export function RemList({ type, ...above }: Props) {
  // A post is known by its `discuss_id`; other rows take the first id that isn't empty. A row with
  // just `notice_id` 7 gets 7, and one with `news_id` 3 and `id` 9 gets 3.
  const rows = usePagedList((page, limit) => LOADS[type]<Row[]>({ page, limit }), [type], {
    id: (row) => ('discuss_id' in row ? row.discuss_id : row.news_id || row.id || row.notice_id),
  })
  useAppEvent(AppEvents.UPDATE_PAGE, rows.restart)

  // The order of the tests counts. A row with `discuss_id` is a post on whatever tab, and a row
  // whose `news_type` is video is drawn as one before adverts are looked for.
  function draw(row: Row) {
    if ('discuss_id' in row) return <CirclePostCard groupInfo={row} jumpType={JumpType.navigate} />
    if (int(row.news_type) === NewsType.video)
      return <VideoItem videoInfo={row} patch={(change) => rows.patchRow(row, change)} />
    // Not a `RowOrAdvert`: here only adverts are marked, and all else is news.
    if (isAdvert(row)) return <AdvertItem advertiseItem={row} style={type === NewsTab.circle && styles.advert} />
    if (type === NewsTab.releases) return <NewsItemCard content={row} imagePosi="left" handleJumpInfo={openRelease} />
    return <NewsItemCard content={row} handleJumpInfo={type === NewsTab.city ? openArticle : openAny} />
  }

  return (
    <PagedList
      {...rows}
      {...above}
      maxToRenderPerBatch={2}
      skeleton={type === NewsTab.circle ? <GroupDiscussPlaceholder /> : <NewsItemPlaceholder />}
      renderList={({ item }) => draw(item)}
    />
  )
}

/**
 * `RemList` calls `LOADS[type]` without a check, so a new tab needs an entry here.
 */
const LOADS = {
  [NewsTab.recommended]: LocalInformationApi.informationList,
  [NewsTab.city]: LocalInformationApi.sameCityInformation,
  [NewsTab.releases]: LocalInformationApi.governmentNoticeList,
  [NewsTab.circle]: GroupApi.discussList,
}

const openAny = (_: Id, { news_id, news_type }: NewsVideo) => openNews(news_id!, news_type)
/**
 * Videos have been drawn by `VideoItem` before this is reached, so what is left in the city tab
 * can be opened as an article.
 */
const openArticle = (id: Id) => openNews(id, NewsType.article)
/**
 * Goes to the screen directly in order to add `isShow`, by which `InformationDetail` offers no
 * like and puts the pictures of its recommendations on the left.
 */
const openRelease = (id: Id) =>
  NavigationService.navigate('InformationDetail', { id, type: NewsType.release, isShow: true })

// Posts have their space below them.
const styles = StyleSheet.create({ advert: { marginTop: 0, marginBottom: SW(30) } })
