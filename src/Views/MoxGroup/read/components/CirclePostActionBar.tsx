/*
 * Draws the bar at the foot of a post's page, with comment, like, share and report. It keeps no
 * state: counts and marks are read from `post` and presses go to the callbacks, so a new count
 * appears only when the owner passes a changed post.
 */
import { CommentBar, Counted } from '@/components/bars/CommentBar'
import { LikeBurst } from '@/components/buttons/LikeBurst'
import { PictureButton } from '@/components/buttons/PictureButton'
import { t } from '@/i18n'
import { isOne } from '@/utils/values'
import type { CirclePost } from '../../components/CirclePost'

interface Props {
  /**
   * Its `is_report` of 1 switches the picture of the report button. The label stays the same, and
   * a press still calls `onReport`.
   */
  post: CirclePost
  onWrite(): void
  onComments(): void
  onLike(): void
  onShare(): void
  onReport(): void
}

/** The foot of a post's page. */
export const CirclePostActionBar = ({ post, onWrite, onComments, onLike, onShare, onReport }: Props) => (
  <CommentBar onWrite={onWrite}>
    <Counted count={post.review_num}>
      <PictureButton label={t('comment')} picture="/zorGroup/comment.png" onPress={onComments} />
    </Counted>
    <Counted count={post.praise_num}>
      <LikeBurst info={post} handleClick={onLike} />
    </Counted>
    <PictureButton label={t('share')} picture="/zorGroup/share.png" onPress={onShare} />
    <PictureButton
      label={t('report')}
      picture={isOne(post.is_report) ? '/zorGroup/report_ok2.png' : '/zorGroup/report2.png'}
      onPress={onReport}
    />
  </CommentBar>
)
