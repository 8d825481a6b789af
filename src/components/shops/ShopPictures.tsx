/*
 * Stacks up to three titled sections: pictures of the shop, its video and its licences. Each one
 * appears only if it has something to show, so the whole may be empty.
 */
import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { Text } from '../basics/Text'
import { PictureStrip } from '../media/PictureStrip'
import { VideoThumbnail } from '../media/VideoThumbnail'
import type { Shop } from './Shop'

/**
 * `licences` comes apart from the shop's own fields, so the caller decides which pictures count as
 * such.
 */
type Props = Pick<Shop, 'images' | 'video' | 'video_pic'> & { licences?: string[] }

/** What a shop looks like, and the licences that it has shown. */
export const ShopPictures = ({ images, video, video_pic, licences }: Props) => (
  <>
    <Pictures title="店铺环境" pictures={listOf(images)} />
    {!!video && (
      <View>
        <Heading>店铺视频</Heading>
        <VideoThumbnail videoItem={{ video_cover_pic: video_pic, file_path: video }} videoWidth={206} />
      </View>
    )}
    <Pictures title="店铺资质" pictures={listOf(licences)} />
  </>
)

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={[look.cardTitle, styles.heading]}>
    {children}
  </Text>
)

/**
 * For an empty list this yields `false`, which React draws as nothing, so that no heading stands
 * alone.
 */
const Pictures = ({ title, pictures }: { title: string; pictures: string[] }) =>
  pictures.length > 0 && (
    <View>
      <Heading>{title}</Heading>
      <PictureStrip title={title} pictures={pictures} />
    </View>
  )

const styles = StyleSheet.create({ heading: { marginBottom: SW(16) } })
