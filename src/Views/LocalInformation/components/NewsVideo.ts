import { answerOf } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import type { NewsItem } from '@/components/cards/NewsItemCard'
import { playVideo } from '@/components/media/playVideo'
import { PosterKind } from '@/components/share/SharePoster/kinds'
import { openShareSheet } from '@/components/share/ShareSheet'
import { ShareTitleKind } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'

/** A video, as its own lists and its detail tell it. Among the news it has the fields of any `NewsItem`. */
export interface NewsVideo extends NewsItem {
  video_id?: Id
  news_id?: Id
  video_text?: string
  video_path?: string
  information_video?: string
  /** The platform from which it was taken over. */
  reprint_platform?: string
  praise_num?: Id
  share_num?: Id
  is_praise?: Id
  author?: string
  /** Only its detail has these. */
  video_pic?: string
  is_collect?: Id
  is_review?: Id
}

/** What it is liked, shared and opened by. */
export const videoIdOf = ({ video_id, news_id }: NewsVideo) => (video_id || news_id)!

export const titleOf = (video: NewsVideo) => video.video_text || video.information_name || video.news_name
export const coverOf = (video: NewsVideo) => video.cover_pic || video.information_pic

export const playNewsVideo = (video: NewsVideo, handlePlayVideo?: () => void) =>
  playVideo({
    source: { uri: video.video_path || video.information_video },
    poster: video.video_pic || coverOf(video),
    title: titleOf(video),
    data: video,
    handlePlayVideo,
  })

/** Opens the share sheet for a video, and has the server count each share. */
export function shareNewsVideo(video: NewsVideo, onCounted?: () => void) {
  const id = videoIdOf(video)
  const title = titleOf(video)
  const linkUrl = SharePaths.getPath(2, { id })

  async function shareSuccess(share_platform: number) {
    const answer = await answerOf(LocalInformationApi.addNewsShare({ id, share_platform }))
    if (answer?.code === 200) onCounted?.()
  }

  openShareSheet(
    {
      title,
      des: title,
      imgPath: coverOf(video),
      linkUrl,
      share_module: ShareTitleKind.news,
      posterData: {
        ...video,
        type: PosterKind.news,
        typeSecond: 1,
        platform_name: video.reprint_platform,
        title,
        cover_pic: coverOf(video),
        qrCodeKeywords: linkUrl,
      },
    },
    { shareSuccess },
  )
}
