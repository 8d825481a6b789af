/*
 * Draws a post as a card that can be opened, liked and shared. Likes and shares end in `changed`,
 * which writes the new values into the post record, redraws the card and tells the list. The card
 * keeps no copy of the like or the counts, so what it shows comes straight from the record.
 */
import { useReducer, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Burst } from '@/components/buttons/Burst'
import { LikeIcon } from '@/components/buttons/LikeBurst'
import { SmallButton } from '@/components/buttons/small'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import type { ValueOf } from '@/utils/numberings'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne } from '@/utils/values'
import { CircleRefreshType, JumpType } from '../codes'
import { changeOf, type CirclePost, type PostChange } from './CirclePost'
import { PostAuthorRow, PostMedia, PostPlace, PostText } from './postParts'
import { sharePost } from './sharePost'
import { useLike } from './useLike'

interface Props {
  groupInfo: CirclePost
  /** Without it the card doesn't open its post. */
  jumpType?: ValueOf<typeof JumpType>
  /** Marks the post if it is pinned. */
  showPinned?: boolean
  /** The list's own buttons, opposite the author. */
  corner?: ReactNode
  /** The user has changed the post here. */
  onChange?(type: PostChange): void
}

/** A post in a list. Likes and counts are written into the record, which outlives a card that is scrolled away. */
export function CirclePostCard({ groupInfo: post, jumpType, showPinned, corner, onChange }: Props) {
  const { discuss_id } = post
  // Read anew from the record at each render, so the icon, the label and the colour of the count
  // agree.
  const isLiked = isOne(post.is_praise)
  // The record is changed in place, which React doesn't notice. Raising this counter is what makes
  // the card render again.
  const [, redraw] = useReducer((times) => times + 1, 0)
  // Mounts both bursts, the small one on the icon and the big one over the card. Only the small
  // one has `onEnd`, and its end removes both.
  const [isBursting, setIsBursting] = useState(false)

  // The record is written first, so that both the redraw and the list's `onChange` find the new
  // values. A share with `share_num` 4, for example, stores 5 before anyone is told. Any change
  // other than a like also ends a burst that is still running.
  function changed(type: PostChange) {
    Object.assign(post, changeOf(post, type))
    redraw()
    setIsBursting(type === CircleRefreshType.liked)
    onChange?.(type)
  }

  // Shared by the card and its comment button. Without `jumpType` neither condition holds, and a
  // press on either does nothing.
  function open() {
    if (jumpType === JumpType.navigate) NavigationService.navigate('ArticleDetail', { discuss_id })
    if (jumpType === JumpType.push) NavigationService.push('ArticleDetail', { discuss_id })
  }

  // Writes into the same record as `changed`, but without a redraw. `void` drops the record that
  // `Object.assign` returns.
  const patch = (change: Partial<CirclePost>) => void Object.assign(post, change)
  const like = useLike({ data: post, patch }, changed)
  // The count goes up through the callback of `sharePost`, not when the share sheet opens.
  const share = () => sharePost(post, () => changed(CircleRefreshType.shared))

  return (
    <Pressable role="article" accessible={false} style={styles.card} onPress={open}>
      <View style={styles.spread}>
        <PostAuthorRow post={post} />
        {showPinned && isOne(post.is_top) && <Icon aria-label="置顶" picture="/zorGroup/dingIcon.png" width={40} />}
        {corner}
      </View>
      <PostText post={post} lines={2} />
      <PostMedia post={post} />
      <View style={[styles.spread, styles.counters]}>
        <SmallButton label="评论" style={styles.counter} onPress={open}>
          <Icon picture="/zorGroup/comment.png" width={34} />
          <Text style={styles.count}>{post.review_num ?? 0}</Text>
        </SmallButton>
        <SmallButton label={isLiked ? '取消点赞' : '点赞'} style={styles.counter} onPress={like}>
          <View>
            <LikeIcon isLiked={isLiked} width={34} />
            {isBursting && <Burst onEnd={() => setIsBursting(false)} />}
          </View>
          <Text style={[styles.count, isLiked && styles.liked]}>{post.praise_num ?? 0}</Text>
        </SmallButton>
        <SmallButton label="分享" style={styles.counter} onPress={share}>
          <Icon picture="/zorGroup/share.png" width={34} />
          <Text style={styles.count}>{post.share_num ?? 0}</Text>
        </SmallButton>
      </View>
      <PostPlace post={post} />
      {isBursting && <Burst big />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    gap: SW(18),
    width: SW(695),
    marginBottom: SW(30),
    paddingHorizontal: SW(34),
    paddingVertical: SW(26),
    borderWidth: 1,
    borderRadius: SW(14),
    borderColor: color.placeholderColor,
    backgroundColor: color.white,
  },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SW(20) },
  counters: { paddingLeft: SW(22) },
  // As wide for 9 as for 999, so that the signs of all cards stand one below the other.
  counter: { minWidth: SW(104), gap: SW(12) },
  count: { ...look.secondary, fontSize: ST(26) },
  liked: { color: color.orange },
})
