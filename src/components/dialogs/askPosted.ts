import { isLost } from '../../api/client/ApiClient'
import type { Answer } from '../../api/client/operation'
import { confirm } from './confirm'

/** The answer to a post was lost, and it may be up: whether its user looks there before making another. */
export const askPosted = () => confirm('信息可能已发布。为免重复发布，先查看我的发布吗？', { sureText: '查看' })

/** The end of a form's `save`: once the answer is lost, its user is offered to `see` whether the post is up. */
export async function orSeePosted<Whole extends Answer>(posting: Promise<Whole>, see: () => unknown) {
  const answer = await posting
  if (!isLost(answer)) return answer
  if (await askPosted()) await see()
}
