/*
 * Draws a video's cover as a button with a play mark on it. A tap either hands the item to the
 * caller or opens the full-screen player with the item's address, cover and title.
 */
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { SW } from '@/utils/ScreenUtils'
import { Icon, Photo } from './Picture'
import { playVideo } from './playVideo'

export interface PlayableVideo {
  file_path?: string
  video_cover_pic?: string
  video_text?: string
}

interface Props<Item> {
  videoItem: Item
  /** In design units. */
  videoWidth: number
  videoHeight?: number
  /** The caller plays the video itself, in `handlePlay`. */
  createInOuter?: boolean
  handlePlay?(videoItem: Item): void
}

/** A video's cover. A tap plays it over the whole screen. */
export function VideoThumbnail<Item extends PlayableVideo>(props: Props<Item>) {
  // Without a height the tile is square.
  const { videoItem, videoWidth, videoHeight = videoWidth, createInOuter, handlePlay } = props
  // The item itself also goes along as `data`, so the place noted there is found again at the next
  // tap on the same object.
  const { file_path: uri, video_cover_pic: poster, video_text: title } = videoItem
  // The mark is an eighth of the width but at least 36: a cover 400 wide gets 50, one 200 wide
  // gets 36 instead of 25.
  return (
    <Pressable
      role="button"
      aria-label="播放视频"
      style={[styles.tile, { width: SW(videoWidth), height: SW(videoHeight) }]}
      onPress={() =>
        createInOuter ? handlePlay?.(videoItem) : playVideo({ source: { uri }, poster, title, data: videoItem })
      }
    >
      <Photo uri={poster} style={StyleSheet.absoluteFill} />
      <Icon picture="/LocalInformation/videoPlay.png" width={Math.max(36, videoWidth / 8)} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: SW(12), overflow: 'hidden' },
})
