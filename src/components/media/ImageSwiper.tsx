import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Carousel } from './Carousel'
import { PageCounter } from './PageCounter'
import { Icon, Photo } from './Picture'
import { playVideo } from './playVideo'
import { showPictures } from './showPictures'

interface Props {
  swiperList?: string[]
  /** Comes before the pictures. */
  videoInfo?: { video?: string; video_pic?: string }
  /** Milliseconds after which it turns by itself, up to the last page. */
  turnsAfter?: number
  style?: StyleProp<ViewStyle>
}

/** The pictures at the top of a detail, if it has any. They open over the screen. */
export function ImageSwiper({ swiperList, videoInfo: { video, video_pic } = {}, turnsAfter, style }: Props) {
  const pictures = listOf(swiperList)
  const first = video ? 1 : 0
  const pages = video ? [video_pic, ...pictures] : pictures
  if (!pages.length) return null
  return (
    <Carousel
      items={pages}
      hasEnd
      turnsAfter={turnsAfter}
      style={[styles.box, style]}
      renderPage={(uri, at) =>
        at < first ? (
          <Pressable
            role="button"
            aria-label="播放视频"
            style={[styles.page, styles.video]}
            onPress={() => playVideo({ source: { uri: video }, poster: video_pic })}
          >
            <Photo uri={uri} style={StyleSheet.absoluteFill} />
            <Icon picture="/LocalInformation/videoPlay.png" width={96} />
          </Pressable>
        ) : (
          <Pressable
            role="button"
            aria-label={`查看图片${at - first + 1}`}
            style={styles.page}
            onPress={() => showPictures(pictures, at - first)}
          >
            <Photo uri={uri} style={styles.page} />
          </Pressable>
        )
      }
      renderMark={(index) => <PageCounter index={index} count={pages.length} style={styles.counter} />}
    />
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: SH(592) },
  page: { flex: 1 },
  video: { alignItems: 'center', justifyContent: 'center' },
  counter: { right: SW(30), bottom: SW(24) },
})
