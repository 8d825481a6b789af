import { photo } from '../pictures/photo'
import { region, timeOf, timeText, type Fact } from '../region'

const ARTICLE = 1
const VIDEO = 2

export const coverOf = ({ video, paragraphs }: Fact<'news'>) =>
  video?.photo ?? paragraphs?.flatMap(({ photos }) => photos ?? [])[0]

/** An article or a video as a row of a list. */
export function newsRecord(news: Fact<'news'>) {
  return {
    id: news.id,
    news_name: news.title,
    news_type: news.video ? VIDEO : ARTICLE,
    cover_pic: photo(coverOf(news) ?? '新闻', news.id),
    read_num: news.views,
    review_num: region.comments.filter(({ news_id }) => news_id === news.id).length,
    publish_time: timeText(timeOf(news.at)).slice(5, 16),
  }
}

export const latestNews = () => [...region.news].sort((a, b) => timeOf(b.at) - timeOf(a.at))
