/*
 * Draws the body of a second-hand post from top to bottom: price and place, tag and name,
 * description, labels, vehicle facts, photos and video. `PostContent` takes everything from the
 * one record and leaves out the description, facts and video where they don't apply. `Place` and
 * `factsOf` decide what is said about the location and the vehicle. Nothing is loaded or kept
 * here.
 */
import { StyleSheet, View } from 'react-native'
import { card, DetailLabels, Gap, joined, Line } from '@/components/cards/listing'
import { PostPrice, PostTag, type SecondhandPost } from '@/components/cards/SecondhandPostCard'
import { Facts, type Fact } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { VideoThumbnail } from '@/components/media/VideoThumbnail'
import { WholePhoto } from '@/components/media/WholePhoto'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'
import { CarType, GoodsType } from '../codes'

/** A post as its pages get it: with all of its pictures, where a list has the first one. */
export interface PostRecord extends Omit<SecondhandPost, 'goods_pic'> {
  goods_desc?: string
  goods_pic?: string[]
  /**
   * Without it no video is drawn, even if `video_pic` is there.
   */
  goods_video?: string
  video_pic?: string
  address_info?: string
  /**
   * Picks the set of facts in `factsOf`, and counts only where `goods_type` is cars.
   */
  car_type?: Id
  car_kilometer_num?: Id
  car_license_time?: string
  car_emissions?: Id
  buy_year?: string
}

/**
 * Shared by photos and video, so that their edges line up.
 */
const WIDTH = 690

/** What is offered or wanted, from the price to the video. */
export function PostContent({ post }: { post: PostRecord }) {
  const { goods_name, goods_desc, goods_video, video_pic } = post
  // The same list is drawn and handed to the viewer, so index `i` opens the very picture that was
  // pressed.
  const pictures = listOf(post.goods_pic)
  return (
    <View style={styles.content}>
      <Line>
        <PostPrice post={post} style={styles.price} />
        <Gap />
        <Place post={post} />
      </Line>
      <Line style={styles.name}>
        <PostTag post={post} style={styles.tag} />
        <Text style={[look.heading, styles.title]}>{goods_name}</Text>
      </Line>
      {!!goods_desc && <Text style={look.body}>{goods_desc}</Text>}
      <DetailLabels texts={post.label_name} />
      {int(post.goods_type) === GoodsType.cars && <Facts facts={factsOf(post)} />}
      {pictures.map((uri, i) => (
        <Pressable key={i} role="button" aria-label="查看图片" onPress={() => showPictures(pictures, i)}>
          <WholePhoto uri={uri} width={WIDTH} />
        </Pressable>
      ))}
      {!!goods_video && (
        <VideoThumbnail
          videoItem={{ file_path: goods_video, video_cover_pic: video_pic, video_text: goods_name }}
          videoWidth={WIDTH}
          videoHeight={388}
        />
      )}
    </View>
  )
}

/** A distance of 0 stands for a place that isn't known. */
export const isNowhere = ({ distance }: Pick<PostRecord, 'distance'>) => parseFloat(String(distance)) === 0

/**
 * An unknown place hides the address along with the distance. A missing distance parses to NaN,
 * which isn't 0, so it doesn't hide the address.
 */
function Place({ post }: { post: PostRecord }) {
  const place = !isNowhere(post) && joined(' ', post.address_info, post.distance)
  // Covers an unknown place and an empty text alike, so the icon doesn't stand alone.
  if (!place) return null
  return (
    <Line style={styles.place}>
      <Icon picture="/scondHandMarket/iconLoca.png" width={24} height={28} />
      <Text style={[look.hint, styles.address]}>{place}</Text>
    </Line>
  )
}

/**
 * Codes may come as text or numbers, hence `int`. The unit is added only to a value that is there:
 * 3 becomes 3公里, while a missing one stays empty instead of reading "undefined公里".
 */
function factsOf(post: PostRecord): Fact[] {
  const { car_classify, car_color, car_kilometer_num, car_emissions } = post
  if (int(post.car_type) === CarType.motor)
    return [
      ['车型：', joined(' | ', car_classify, car_color)],
      ['上牌年份：', post.car_license_time],
      ['公里数：', car_kilometer_num && `${car_kilometer_num}公里`],
      ['排放量：', car_emissions && `${car_emissions}T`],
    ]
  // Whatever isn't a motor vehicle ends here. An empty colour is spelled out as 未填写, but an empty
  // year is passed on as it is.
  return [
    ['购买年限：', post.buy_year],
    ['颜色：', car_color || '未填写'],
  ]
}

/**
 * `place` may shrink and takes at most 65% of the line, which leaves room for the price. `tag`
 * sets its margin after the spread, so that it wins over one from the card.
 */
const styles = StyleSheet.create({
  content: { gap: SW(24), paddingHorizontal: SW(30) },
  price: { fontSize: ST(40) },
  place: { flexShrink: 1, maxWidth: '65%' },
  address: { flexShrink: 1 },
  name: { alignItems: 'flex-start' },
  tag: { ...card.themeTag, marginTop: SW(6) },
  title: { flex: 1 },
})
