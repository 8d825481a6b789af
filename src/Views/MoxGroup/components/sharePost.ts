/*
 * Builds the link, pictures and poster data for sharing a post and opens the share sheet with
 * them. A successful share is logged on the server, and the caller hears of it only once that is
 * accepted.
 */
import { answerOf } from '@/api/client/ApiClient'
import { GroupApi } from '@/api/GroupApi'
import { openShareSheet } from '@/components/share/ShareSheet'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { listOf } from '@/utils/values'
import type { CirclePost } from './CirclePost'

/** Opens the share sheet for a post, and has the server count each share. */
export function sharePost(post: CirclePost, onCounted: () => void) {
  const { discuss_id, discuss_desc, share_link_id } = post
  const linkUrl = SharePaths.getPath(3, { id: discuss_id })
  const [picture = ''] = listOf(post.discuss_pics)
  // Falls back to the first video's cover for the poster only: a post with a video and no pictures
  // has an empty `imgPath` but a filled `discuss_pic`.
  const discuss_pic = picture || listOf(post.discuss_videos)[0]?.video_pic || ''

  // `answer` may be missing, hence `?.`; then the count stays as it is.
  async function shareSuccess(share_platform: number) {
    const answer = await answerOf(GroupApi.addShareDiscussLog({ discuss_id, share_platform }))
    if (answer?.code === 200) onCounted()
  }

  openShareSheet(
    {
      title: discuss_desc,
      des: discuss_desc,
      imgPath: picture,
      linkUrl,
      share_module: ShareTitleKind.circle,
      share_link_id,
      posterData: { ...post, type: 6, discuss_pic, qrCodeKeywords: linkUrl },
      tokenParameter: { jump_id: discuss_id, module_type: ShareTokenModule.circlePost },
    },
    { shareSuccess },
  )
}
