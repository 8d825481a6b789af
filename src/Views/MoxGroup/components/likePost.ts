/*
 * Asks the server for the opposite of a post's present like state and reports the change, without
 * touching the record itself.
 */
import { GroupApi } from '../../../api/GroupApi'
import { isOne } from '../../../utils/values'
import { CircleRefreshType, Praise } from '../codes'
import type { CirclePost, PostChange } from './CirclePost'

/** Gives the user's like, or takes it back. */
export async function likePost({ discuss_id, is_praise }: CirclePost, onChanged: (type: PostChange) => void) {
  // Read before the request, so the reported change matches what was sent: `is_praise` 1 sends 2
  // and reports `unliked`.
  const isLiked = isOne(is_praise)
  const answer = await GroupApi.discussPraise({ discuss_id, is_praise: isLiked ? Praise.notLiked : Praise.liked })
  // Any other code reports nothing, but the caller still gets the answer.
  if (answer.code === 200) onChanged(isLiked ? CircleRefreshType.unliked : CircleRefreshType.liked)
  return answer
}
