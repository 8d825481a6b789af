import { NewsType } from '@/utils/numberings'
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { video } from '../videos/video'
import { remarksOn } from './comments'
import { linkTo } from './links'
import { accountRecord, authorRecord } from './people'
import { platformFor } from './platforms'
import { shareLinkOf } from './shareLinks'

/** What an institution's editor has sent, in place of the town's photos and video. */
interface Sent {
  cover: string
  video: string
  video_pic: string
  blocks: { text: string; pictures: string[] }[]
}

/** An article, a video or a release: they are numbered in one sequence, and liked, shared and commented on alike. */
export type News = Fact<'news'> & {
  sent?: Sent
  state?: 'takenDown' | 'deleted' | 'emptied'
  shares?: number
  /** On which it was published, if not on the town's own. */
  platform_id?: number
}

export const news: News[] = region.news
export const newsLikes = marks()
export const newsCollections = marks()
/** By the institution's id. */
export const accountFollows = marks()

export const typeOfNews = ({ release, video }: News) =>
  release ? NewsType.release : video ? NewsType.video : NewsType.article

/** All that readers can see, the latest first. */
export const shownNews = () =>
  news.filter(({ state }) => !state).sort((a, b) => timeOf(b.at) - timeOf(a.at) || b.id - a.id)

/** The same without releases. */
export const latestNews = () => shownNews().filter(({ release }) => !release)

export const releases = () => shownNews().filter(({ release }) => release)

/** Refuses what readers can't see. */
export const newsFor = (id: number | string) => byId(shownNews(), id)

export const blocksOf = ({ id, sent, paragraphs = [] }: News) =>
  sent?.blocks ??
  paragraphs.map(({ text = '', photos = [] }) => ({ text, pictures: photos.map((name) => photo(name, id)) }))

export const coverOf = (one: News) =>
  one.sent?.cover ?? (one.video ? photo(one.video.photo, one.id) : blocksOf(one).flatMap(({ pictures }) => pictures)[0])

/** Its file and cover, or empty texts. */
export const videoOf = ({ id, sent, video: its }: News) => ({
  video_path: sent?.video ?? (its ? video(id) : ''),
  video_pic: sent?.video_pic ?? (its ? photo(its.photo, id) : ''),
})

export const publisherOf = ({ company_id, person_id }: News) =>
  company_id ? accountRecord(byId(region.companies, company_id)) : authorRecord(person_id!)

const countsOf = (one: News, user?: User) => ({
  read_num: one.views,
  review_num: remarksOn({ news_id: one.id }).length,
  praise_num: one.likes + newsLikes.count(one.id),
  share_num: Math.floor(one.likes / 12) + (one.shares ?? 0),
  is_praise: newsLikes.flag(user, one.id),
  is_collect: newsCollections.flag(user, one.id),
})

/** A row of a list. */
export const newsRecord = (one: News) => ({
  id: one.id,
  news_id: one.id,
  news_name: one.title,
  news_type: typeOfNews(one),
  cover_pic: coverOf(one) ?? photo('新闻', one.id),
  read_num: one.views,
  review_num: remarksOn({ news_id: one.id }).length,
  publish_time: timeText(timeOf(one.at)).slice(5, 16),
})

/** A video, in its list and as its own page gets it. */
export const videoRecord = (one: News, user?: User) => ({
  video_id: one.id,
  video_text: one.title,
  cover_pic: coverOf(one),
  ...videoOf(one),
  ...countsOf(one, user),
  is_review: one.closed ? 2 : 1,
  reprint_platform: publisherOf(one).user_name,
  author: publisherOf(one).user_name,
  publish_time: timeText(timeOf(one.at)).slice(0, 16),
})

const paragraphsOf = (one: News) =>
  blocksOf(one)
    .flatMap(({ text, pictures }) => [
      ...(text ? [`<p>${escaped(text)}</p>`] : []),
      ...pictures.map((src) => `<p><img src="${src}"></p>`),
    ])
    .join('')

export const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>')

/** An article or a release as its own page gets it. */
export function newsDetail(one: News, user?: User) {
  const publisher = publisherOf(one)
  const isPage = one.release === 'page'
  return {
    id: one.id,
    information_name: one.title,
    ...publisher,
    author: publisher.user_name,
    is_show_author: 1,
    platform_name: platformFor(one.platform_id).name,
    publish_time: timeText(timeOf(one.at)).slice(0, 16),
    ...videoOf(one),
    ...countsOf(one, user),
    cover_pic: coverOf(one) ?? '',
    share_content: one.summary,
    share_link_id: shareLinkOf('news_id', one.id),
    is_review: one.closed ? 2 : 1,
    is_reward: one.rewards === undefined ? 2 : 1,
    reward_num: one.rewards ?? 0,
    ...(one.to ? linkTo(one.to) : { jump_id: 0 }),
    ...(one.release
      ? {
          is_attestation: 1,
          is_follow: accountFollows.flag(user, publisher.user_id),
          admin_is_update: isPage ? 1 : 2,
          information_detailFirst: isPage ? paragraphsOf(one) : '',
          information_detailTwo: isPage
            ? []
            : blocksOf(one).map(({ text, pictures }) => ({
                information_text: text,
                information_detail_pic: pictures,
              })),
        }
      : { information_detail: paragraphsOf(one) }),
  }
}
