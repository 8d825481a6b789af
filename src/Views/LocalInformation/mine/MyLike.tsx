/*
 * Feeds the user's likes to `KeptNewsList`, where a swipe takes a like back.
 */
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { usePagedList } from '@/hooks/usePagedList'
import { ContentKind } from '../codes'
import { keptNews, KeptNewsList, type KeptNews } from './components/KeptNews'

/**
 * The list asks for it as `praise_type` and the taking back as `type`; both must name the same
 * kind.
 */
const kind = ContentKind.news

/** Articles and videos. */
export default function MyLike() {
  const news = usePagedList(
    (page, limit) => LocalInformationApi.myPraiseList<KeptNews[]>({ praise_type: kind, page, limit }),
    [],
    keptNews,
  )
  return <KeptNewsList kind={kind} news={news} letGo={(id) => LocalInformationApi.delMyPraise({ type: kind, id })} />
}
