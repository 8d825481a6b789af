import { NavigationService } from '../../../router/NavigationService'
import { int, type Id } from '../../../utils/values'
import { NewsPage, NewsType } from '../codes'

/** Opens an article, a video or a release. An article may make way for the next, by its screen's `replace`. */
export function openNews(id: Id, news_type?: Id, open = NavigationService.navigate) {
  if (int(news_type) === NewsType.video) return NavigationService.navigate('VideoComment', { id })
  const type = int(news_type) === NewsType.release ? NewsPage.release : NewsPage.article
  open('InformationDetail', { id, type })
}
