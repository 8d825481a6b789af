/*
 * Ties the general toggle to a post's like. `toggle` supplies the `is_praise` to send and reports
 * the new state, which becomes a `PostChange`. The id is read from `post.data` when the request is
 * made.
 */
import { GroupApi } from '@/api/GroupApi'
import { useToggle, type Held } from '@/hooks/useToggle'
import { CircleRefreshType } from '../codes'
import type { CirclePost, PostChange } from './CirclePost'

/** The press that likes a post, or takes the like back. */
export function useLike(post: Held<Partial<CirclePost>>, onChanged: (type: PostChange) => void) {
  const toggle = useToggle()
  return () =>
    toggle(
      post,
      'is_praise',
      (is_praise) => GroupApi.discussPraise({ discuss_id: post.data.discuss_id, is_praise }),
      (isLiked) => onChanged(isLiked ? CircleRefreshType.liked : CircleRefreshType.unliked),
    )
}
