/*
 * Shows either the swiper with pictures and video or the floor plan, in a box of the same size, so
 * the page below does not jump. Two tabs over the picture switch between them through `showsPlan`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { JoinedButtons } from '@/components/buttons/JoinedButtons'
import { ImageSwiper } from '@/components/media/ImageSwiper'
import { Photo } from '@/components/media/Picture'
import { SW } from '@/utils/ScreenUtils'

interface Props {
  swiperList?: string[]
  videoInfo?: { video?: string; video_pic?: string }
  /** The floor plan. */
  model_figure?: string
  /** Offers no floor plan. */
  hideTag?: boolean
}

/** The pictures at the top of a house's page. */
export function HouseGallery({ swiperList, videoInfo, model_figure, hideTag }: Props) {
  const [showsPlan, setShowsPlan] = useState(false)
  // The tab that is showing gets no ground of its own and so keeps the buttons' default; the other
  // is dimmed. At first `showsPlan` is false, so "户型" is the dimmed one.
  const tab = (title: string, isPlan: boolean) => ({
    title,
    ground: isPlan === showsPlan ? undefined : 'rgba(0, 0, 0, 0.45)',
    onPress: () => setShowsPlan(isPlan),
  })
  // The tabs need a floor plan and no `hideTag`. Without them nothing can set `showsPlan`, so the
  // pictures stay.
  return (
    <View>
      {showsPlan ? (
        <Photo uri={model_figure} resizeMode="contain" style={styles.box} />
      ) : (
        <ImageSwiper swiperList={swiperList} videoInfo={videoInfo} style={styles.box} />
      )}
      {!hideTag && !!model_figure && (
        <JoinedButtons buttons={[tab('图片', false), tab('户型', true)]} size={24} style={styles.tabs} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: SW(536) },
  tabs: { position: 'absolute', bottom: SW(24), alignSelf: 'center', width: SW(220), height: SW(52) },
})
