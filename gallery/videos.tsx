/*
 * Draws the video player, the thumbnail and the voice hook with sample media, and writes out what
 * the first two report. Events of the player add words to a line, while the thumbnail hands over
 * its record, whose text is then shown.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { photo } from '../server/pictures/photo'
import { video } from '../server/videos/video'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { useVoice } from '@/components/media/useVoice'
import { VideoPlayer as Player } from '@/components/media/VideoPlayer'
import { VideoThumbnail as Thumbnail } from '@/components/media/VideoThumbnail'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

const lake = {
  file_path: location.origin + video(1),
  video_cover_pic: location.origin + photo('湖边风景', 1),
  video_text: '青澜湖的早晨：太阳从对岸的山后升起来，第一条渔船已经出发了',
}
/**
 * Only the path and the text differ, so the cover still loads although the video doesn't.
 */
const lost = { ...lake, file_path: `${location.origin}/_expo/lost.mp4`, video_text: '已被删除的视频' }

/** Without a record. */
export function VideoPlayer() {
  const [heard, setHeard] = useState('')
  // Called while drawing, it returns the handler for one word. The updater form keeps both words
  // when two events come before a redraw: 播放 and then 结束 give " 播放 结束".
  const hear = (word: string) => () => setHeard((before) => `${before} ${word}`)
  return (
    <View style={styles.all}>
      <View style={styles.box}>
        <Player
          source={{ uri: lake.file_path }}
          poster={lake.video_cover_pic}
          posterResizeMode="cover"
          title={lake.video_text}
          readedCount="1286"
          disableVolume={false}
          handlePlayVideo={hear('播放')}
          onEnd={hear('结束')}
          closeVideoPlayer={hear('退出全屏')}
        />
      </View>
      <Text testID="heard" style={look.secondary}>
        {heard}
      </Text>
    </View>
  )
}

/** One that plays, one whose file is gone, and one that its caller plays. */
export function VideoThumbnail() {
  // Only the third thumbnail sets this, through handlePlay.
  const [handed, setHanded] = useState('')
  return (
    <View style={styles.all}>
      <Thumbnail videoItem={lake} videoWidth={206} />
      <Thumbnail videoItem={lost} videoWidth={206} />
      <Thumbnail videoItem={lake} videoWidth={206} createInOuter handlePlay={(item) => setHanded(item.video_text)} />
      <Text testID="handed" style={look.secondary}>
        {handed}
      </Text>
    </View>
  )
}

/** Within a page, where only its button is seen. */
export function Voice() {
  // The hook's `player` must be drawn along with the button, whose title names what a press will
  // do: 暂停 while playing.
  const { isPlaying, toggle, player } = useVoice(`${location.origin}/ovani/voice/1.mp3`)
  return (
    <View style={styles.all}>
      <OutlinedPill title={isPlaying ? '暂停' : '播放'} onPress={toggle} />
      {player}
    </View>
  )
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(20), paddingHorizontal: SW(30) },
  box: { width: '100%', height: SW(388) },
})
