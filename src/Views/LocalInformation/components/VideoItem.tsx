/*
 * Shows one video of a list with its cover, its source and the counts of comments, likes and
 * shares. The row keeps no counts of its own: what happens here is written by `patch` into the
 * list's record, from which the row is drawn again. Plays and shares raise their number through
 * callbacks, while likes are left to `useNewsMarks`. Sharing first asks for the full record,
 * because the share sheet needs more than the list provides.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Text } from '@/components/basics/Text'
import { LikeIcon } from '@/components/buttons/LikeBurst'
import { SmallButton } from '@/components/buttons/small'
import { Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { formatNum, SW } from '@/utils/ScreenUtils'
import { isOne, plus, type Id } from '@/utils/values'
import { ContentKind } from '../codes'
import { shareNewsVideo, videoIdOf, type NewsVideo } from './NewsVideo'
import { useNewsMarks } from './useNewsMarks'
import { VideoCover } from './VideoCover'

interface Props {
  videoInfo: NewsVideo
  /** Writes into the list's record. */
  patch(change: Partial<NewsVideo>): void
}

/** A video in a list. It plays here, while a press anywhere else opens its detail. */
export function VideoItem({ videoInfo: video, patch }: Props) {
  const { reprint_platform } = video
  // The same id opens the detail, marks the like and asks for the full record. It is the
  // `video_id`, or the `news_id` for a video that has no other.
  const id = videoIdOf(video)
  const isLiked = isOne(video.is_praise)
  // The list's record and its `patch` are put together as `data` and `patch`, so the hook can work
  // on a row of a list.
  const { like } = useNewsMarks({ data: video, patch }, id, ContentKind.news)
  const act = useAction()
  // Used by the row and by the comment count, so both lead to the same page.
  const open = () => NavigationService.navigate('VideoComment', { id })

  /** The poster tells more of a video than a list knows. */
  const share = () =>
    act(async () => {
      const answer = await quietly(() => LocalInformationApi.videoInfo<NewsVideo>({ video_id: id }))
      // Fields of the detail win over those of the list. If the request failed or its code is not
      // 200, false is spread, which adds nothing, and the video is shared with what the list
      // knows.
      const whole = { ...video, ...(answer?.code === 200 && answer.data) }
      // The callback runs only after the server has answered the count with 200, so a share it did
      // not count leaves the number alone.
      shareNewsVideo(whole, () => patch({ share_num: plus(video.share_num, 1) }))
    })

  // `accessible={false}` keeps the row from becoming one single element for screen readers, which
  // would put the play button and the counts out of their reach.
  return (
    <Pressable role="article" accessible={false} style={styles.row} onPress={open}>
      <VideoCover video={video} onPlay={() => patch({ read_num: plus(video.read_num, 1) })} />
      <View style={[styles.foot, CommonStyles.borderLine_1px]}>
        <Text numberOfLines={1} style={[look.hint, styles.source]}>
          {!!reprint_platform && `来源：${reprint_platform}`}
        </Text>
        <Count label="评论" count={video.review_num} onPress={open}>
          <Icon picture="/LocalInformation/commentIcon.png" width={38} />
        </Count>
        <Count label={isLiked ? '取消点赞' : '点赞'} count={video.praise_num} onPress={like}>
          <LikeIcon isLiked={isLiked} />
        </Count>
        <Count label="分享" count={video.share_num} onPress={share}>
          <Icon picture="/LocalInformation/shareIcon.png" width={38} />
        </Count>
      </View>
    </Pressable>
  )
}

interface CountProps {
  /**
   * Needed because the button itself shows just an icon and a number. For likes it names what a
   * press will do, so it changes with the state.
   */
  label: string
  count?: Id
  onPress(): void
  children: ReactNode
}

/**
 * The default of 0 stands in for an undefined count only; a null would reach `formatNum` as it is.
 */
const Count = ({ label, count = 0, onPress, children }: CountProps) => (
  <SmallButton label={label} onPress={onPress}>
    {children}
    <Text style={look.hint}>{formatNum(count)}</Text>
  </SmallButton>
)

/**
 * `source` takes up the free width even when its text is empty, which keeps the counts at the
 * right edge.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'center', width: SW(690), paddingTop: SW(24) },
  foot: { flexDirection: 'row', alignItems: 'center', gap: SW(36), paddingVertical: SW(24) },
  source: { flex: 1 },
})
