/*
 * Puts the app's carousels, picture strips, adverts and detail blocks on show with fixed sample
 * data, one exported component per specimen. One list of picture addresses, built at module load,
 * feeds nearly all of them through slices, so the samples differ mainly in how many pictures they
 * get. The banner and detail block samples keep state; the others render constants. The shared
 * components are imported under short aliases because the exports here bear the same names.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { bannerPicture, photo } from '../server/pictures/photo'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { DetailBlocks as Blocks } from '@/components/forms/DetailBlocks'
import { AdvertItem as Advert } from '@/components/media/AdvertItem'
import { BannerSwiper as Banners } from '@/components/media/BannerSwiper'
import { Carousel as Pages } from '@/components/media/Carousel'
import type { DetailBlock } from '@/components/media/DetailBlockItem'
import { ImageSwiper as Swiper } from '@/components/media/ImageSwiper'
import { PictureStrip as Strip } from '@/components/media/PictureStrip'
import { WholePhoto as Whole } from '@/components/media/WholePhoto'
import { color, look } from '@/styles'
import { lineOf, SW } from '@/utils/ScreenUtils'

/**
 * The array index doubles as the photo's second argument, and the origin in front makes the
 * addresses absolute.
 */
const pictures = ['牛肉面', '草莓', '蛋糕', '自行车', '咖啡'].map((name, id) => location.origin + photo(name, id))
const banners = pictures.slice(0, 3).map((banner_pic, at) => ({ banner_pic, jump_id: 23, detail_id: at + 1 }))
const headlines = ['临禾老街周末开市', '文渊路今起单向通行', '社区食堂新增三处']

export const Carousel = () => (
  <Pages
    vertical
    items={headlines}
    turnsAfter={4000}
    style={styles.strip}
    renderPage={(headline) => <Text style={[look.body, styles.headline]}>{headline}</Text>}
  />
)

export function BannerSwiper() {
  // The button stores a new array with the same entries. Passing the old array back would be no
  // state change for React, and nothing would render again.
  const [list, setList] = useState(banners)
  return (
    <View style={styles.column}>
      <Banners swiperList={list} />
      <GuardedButton title="刷新" uploadTo={() => setList([...banners])} />
    </View>
  )
}

/**
 * The last of the three gets id 3, ad_type 3 and all five pictures.
 */
export const AdvertItem = () =>
  [1, 2, 5].map((count, at) => (
    <Advert
      key={at}
      advertiseItem={{ id: at + 1, ad_type: at + 1, file_path: pictures.slice(0, count), jump_id: 23, detail_id: 1 }}
    />
  ))

export const ImageSwiper = () => <Swiper swiperList={pictures.slice(0, 3)} />

export const PictureStrip = () => (
  <View style={styles.margins}>
    <Strip title="环境" pictures={pictures} />
  </View>
)

/**
 * new URL keeps an address that is already absolute, as pictures[0] is, and puts the origin before
 * a bare path.
 */
export const WholePhoto = () =>
  [bannerPicture(2602, [690, 260]), pictures[0]].map((path) => (
    <Whole key={path} uri={new URL(path, location.origin).href} width={690} />
  ))

/**
 * The first block splits the five pictures four to one and adds an address for the failure case;
 * the second leaves out information_detail_pic altogether.
 */
const blocks: DetailBlock[] = [
  {
    information_text: '汤底每天清晨现熬，面条手工现拉。最后一张图片已经失效，点开可以看到替代的图。',
    information_detail_pic: [...pictures.slice(0, 4), `${location.origin}/ovani/gone.png`],
    service_pic: pictures.slice(4),
  },
  { information_text: '只有文字的一段。', service_pic: [] },
]

export function DetailBlocks() {
  // Edits replace this state, so the module's sample list stays as the starting value for the next
  // mount.
  const [shown, setShown] = useState(blocks)
  return (
    <View style={styles.margins}>
      <Blocks blocks={shown} change={setShown} />
    </View>
  )
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: SW(30) },
  column: { gap: SW(20) },
  strip: { height: SW(86), marginHorizontal: SW(30), borderRadius: SW(43), backgroundColor: color.white },
  headline: { paddingHorizontal: SW(30), lineHeight: lineOf(SW(86)) },
})
