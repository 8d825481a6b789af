import { isLost } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { NavigationService } from '@/router/NavigationService'
import type { ParamsOf, RouteName } from '@/router/routes'
import { confirm } from './confirm'

/** The answer to a post was lost, and it may be up: whether its user looks there before making another. */
export const askPosted = () => confirm('信息可能已发布。为免重复发布，先查看我的发布吗？', { sureText: '查看' })

/**
 * The end of a form's `save`: once the answer is lost, its user is offered the list in which the post would stand. That
 * opens above the form, which keeps what was written in case nothing is up.
 */
export async function orSeePosted<Whole extends Answer, List extends RouteName>(
  posting: Promise<Whole>,
  list: List,
  ...params: ParamsOf<List>
) {
  const answer = await posting
  if (!isLost(answer)) return answer
  if (await askPosted()) NavigationService.push(list, ...params)
}
