import type { Answer } from '@/api/client/operation'
import { NewsItemPlaceholder } from '@/components/basics/Placeholders'
import { NewsItemCard, type NewsItem } from '@/components/cards/NewsItemCard'
import { openNews } from '@/components/cards/openNews'
import { PagedList } from '@/components/lists/PagedList'
import { SwipeDeleteRow } from '@/components/lists/SwipeDeleteRow'
import { useSwipes } from '@/components/lists/useSwipes'
import type { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { NewsType } from '@/utils/numberings'
import type { Id } from '@/utils/values'
import { ContentKind } from '../../codes'

/** A like or a collection, with an `id` of its own, told as the news that it is about. */
export interface KeptNews extends NewsItem {
  id: Id
  news_id: Id
}

/** For `usePagedList`. */
export const keptNews = { id: 'id', onReturn: true /* what was opened may have been let go there */ } as const

interface Props {
  news: ReturnType<typeof usePagedList<Answer<KeptNews[]>>>
  kind: number
  letGo(news_id: Id): Promise<Answer>
}

/** What the user has liked or collected. A swipe lets it go. */
export function KeptNewsList({ news, kind, letGo }: Props) {
  const remove = useRemoval(news)
  const typeOf = ({ news_type }: KeptNews) => (kind === ContentKind.release ? NewsType.release : news_type)
  const { scrollEnabled, swipeOf } = useSwipes(news.groupList, 'id', (one) =>
    remove(
      one,
      () => letGo(one.news_id),
      ({ msg }) => toast(msg),
    ),
  )
  return (
    <PagedList
      {...news}
      scrollEnabled={scrollEnabled}
      skeleton={<NewsItemPlaceholder />}
      renderList={({ item }) => (
        <SwipeDeleteRow btnType={1} rightBtnWidth={260} backgroundColor={color.white} {...swipeOf(item)}>
          <NewsItemCard content={item} handleJumpInfo={() => openNews(item.news_id, typeOf(item))} />
        </SwipeDeleteRow>
      )}
    />
  )
}
