import { LocalInformationApi } from '../../../api/LocalInformationApi'
import { ContentKind } from '../codes'
import { KeptNewsList, useKeptNews, type KeptNews } from './components/KeptNews'

const kind = ContentKind.news

/** Articles and videos. */
export default function MyLike() {
  const news = useKeptNews((page, limit) =>
    LocalInformationApi.myPraiseList<KeptNews[]>({ praise_type: kind, page, limit }),
  )
  return <KeptNewsList kind={kind} news={news} letGo={(id) => LocalInformationApi.delMyPraise({ type: kind, id })} />
}
