import { NavigationService } from '@/router/NavigationService'
import { NewsType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** Opens an article, a video or a release. An article may make way for the next, by its screen's `replace`. */
export function openNews(id: Id, news_type?: Id, open = NavigationService.navigate) {
  if (int(news_type) === NewsType.video) return NavigationService.navigate('VideoComment', { id })
  open('InformationDetail', { id, type: int(news_type) === NewsType.release ? NewsType.release : NewsType.article })
}
