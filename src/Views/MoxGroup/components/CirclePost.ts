import { flagged } from '@/hooks/useToggle'
import type { ValueOf } from '@/utils/numberings'
import { plus, type Id } from '@/utils/values'
import { CircleRefreshType, Praise } from '../codes'

export interface CirclePost {
  discuss_id: Id
  user_id: Id
  user_name?: string
  user_pic?: string
  publish_time?: string
  publish_address?: string
  discuss_desc?: string
  discuss_pics?: string[]
  discuss_videos?: { path: string; video_pic?: string }[]
  topic_info?: { topic_id: Id; topic_name: string }[]
  /** 1: pinned. */
  is_top?: Id
  is_praise?: Id
  praise_num?: Id
  review_num?: Id
  share_num?: Id
  /** The link that rewards whoever shares the post. */
  share_link_id?: Id
  /** A label in front of the text. */
  share_cover_pic?: string
  /** 1: taken down after a report; its author may appeal. */
  report_off_type?: Id
  /** In the detail only. 1: the user has reported it. */
  is_report?: Id
}

export type PostChange = ValueOf<typeof CircleRefreshType>

/** The fields of a post as they are after the change. */
export function changeOf(post: Partial<CirclePost>, type: PostChange): Partial<CirclePost> {
  switch (type) {
    case CircleRefreshType.liked:
      return flagged(post, 'is_praise', Praise.liked)
    case CircleRefreshType.unliked:
      return flagged(post, 'is_praise', Praise.notLiked)
    case CircleRefreshType.commented:
      return { review_num: plus(post.review_num, 1) }
    case CircleRefreshType.shared:
      return { share_num: plus(post.share_num, 1) }
  }
}
