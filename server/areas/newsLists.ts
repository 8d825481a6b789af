import { LocalInformationApi } from '@/api/LocalInformationApi'
import { NewsType } from '@/utils/numberings'
import { pageOf, serve } from '../answers'
import { withAdverts } from '../records/adverts'
import { hasWords } from '../records/lists'
import {
  latestNews,
  newsFor,
  newsRecord,
  releases,
  shownNews,
  typeOfNews,
  videoRecord,
  type News,
} from '../records/news'
import type { User } from '../region/users'

const isVideo = (one: News) => typeOfNews(one) === NewsType.video

/** Among the news a video goes by its `news_id`. */
const rowOf = (one: News, user?: User) => ({
  ...(isVideo(one) && { ...videoRecord(one, user), video_id: undefined }),
  ...newsRecord(one),
})

const listed = (some: News[], { page, limit }: Record<'page' | 'limit', string>, user?: User) => {
  const rows = some.map((one) => rowOf(one, user))
  return pageOf(withAdverts(rows, '资讯列表'), page, limit)
}

const mostRead = (some: News[]) => some.toSorted((a, b) => b.views - a.views)
const mostLiked = (some: News[]) => some.toSorted((a, b) => b.likes - a.likes)

serve(LocalInformationApi.informationList, (paged, user) => listed(mostRead(shownNews()), paged, user))
serve(LocalInformationApi.sameCityInformation, (paged, user) => listed(latestNews(), paged, user))
serve(LocalInformationApi.governmentNoticeList, (paged, user) => listed(releases(), paged, user))

/** By the `type_id` that the app asks for; the others show the latest first. */
const SORTS = new Map([
  ['2', mostRead],
  ['3', mostLiked],
])

serve(LocalInformationApi.videoList, ({ page, limit, type_id, keywords }, user) => {
  const found = shownNews().filter((one) => isVideo(one) && hasWords([one.title, one.summary], keywords))
  const videos = SORTS.get(type_id)?.(found) ?? found
  return pageOf(
    videos.map((one) => videoRecord(one, user)),
    page,
    limit,
  )
})

serve(LocalInformationApi.videoInfo, ({ video_id }, user) => videoRecord(newsFor(video_id), user))
serve(LocalInformationApi.addVideoReadNum, ({ video_id }) => void newsFor(video_id).views++)
