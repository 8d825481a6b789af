/*
 * Draws a video as its cover picture, with the title on a darkened lower edge, the number of reads
 * in a corner and a play button in the middle. `coverOf` and `titleOf` pick the picture and the
 * title from the fields that the various lists fill. A press on the button hands the video to
 * `playNewsVideo` together with the caller's `onPlay`.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Icon, Photo } from '@/components/media/Picture'
import { color } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import { coverOf, playNewsVideo, titleOf, type NewsVideo } from './NewsVideo'

interface Props {
  /**
   * A `read_num` of 0 still gets its badge, as the test is `>= 0` and not a mere check for a
   * value.
   */
  video: NewsVideo
  /**
   * Passed on as `handlePlayVideo`. `VideoItem` uses it to raise the number of reads in its list.
   */
  onPlay?(): void
}

/** A video's picture with its title, and the button that plays it. */
export const VideoCover = ({ video, onPlay }: Props) => (
  <View style={styles.cover}>
    <Photo uri={coverOf(video)} style={StyleSheet.absoluteFill} />
    <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.6)']} style={styles.shade}>
      <Text numberOfLines={2} style={styles.title}>
        {titleOf(video)}
      </Text>
    </LinearGradient>
    {int(video.read_num) >= 0 && (
      <View style={styles.read}>
        <Icon picture="/LocalInformation/readIcon.png" width={28} height={20} tintColor={color.white} />
        <Text style={styles.readNum}>{video.read_num}</Text>
      </View>
    )}
    <PictureButton
      label="播放视频"
      picture="/LocalInformation/videoPlay.png"
      width={78}
      onPress={() => playNewsVideo(video, onPlay)}
    />
  </View>
)

/**
 * `cover` centres the play button, while picture, shade and reads are positioned absolutely and so
 * don't push it aside. Its hidden overflow cuts them to the rounded corners. In `shade` the top
 * padding of 60 overrides the general 24 and gives the gradient room to darken before the title
 * begins.
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', height: SW(376), borderRadius: SW(12), overflow: 'hidden' },
  shade: { position: 'absolute', bottom: 0, width: '100%', padding: SW(24), paddingTop: SW(60) },
  title: { fontSize: ST(32), lineHeight: ST(44), color: color.white },
  read: {
    position: 'absolute',
    top: SW(24),
    right: SW(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(8),
    paddingHorizontal: SW(16),
    paddingVertical: SW(6),
    borderRadius: SW(34),
    backgroundColor: 'rgba(51, 51, 51, 0.4)',
  },
  readNum: { fontSize: ST(24), color: color.white },
})
