/*
 * Shows banners as pages that turn by themselves. `useBanners` loads them, `Banners` puts a grey
 * box in their place until loading ends, and `BannerSwiper` hands them to a `Carousel` where a
 * press follows the banner's link. Whether the open platform is active decides the height, the fit
 * of the pictures and the dots.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { useRows, type LoadState } from '@/hooks/useLoad'
import { Pressable } from '@/platform/Pressable'
import { ButtonTexts } from '@/store/ButtonTexts'
import { useAppState } from '@/store/useAppState'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import { ImgContent } from '../basics/Placeholders'
import { jumpDirection, type JumpRecord } from '../links/LinkDispatcher'
import { Carousel } from './Carousel'
import { Photo } from './Picture'

/**
 * The whole record goes to `jumpDirection` on a press, so the fields that say where it leads must
 * be kept when banners are copied or mapped.
 */
export interface Banner extends JumpRecord {
  banner_pic?: string
}

/** Those of a screen, by the `type` that the server has for it. */
export const useBanners = (type: number) => useRows(() => CommonApi.bannerList<Banner[]>({ type }), [type])

/** A screen's banners, one after another. Each new list begins with its first, however like the last it is. */
export const BannerSwiper = memo(function BannerSwiper({ swiperList }: { swiperList?: Banner[] }) {
  // Read from the store, so a change of platform redraws the banners even though `memo` skips
  // renders with the same list.
  const isOpenPlatform = useAppState(ButtonTexts.getOpenPlatform)
  const [round, setRound] = useState({ swiperList, key: 0 })
  // Compares by identity, so an equal but newly built array starts over too. Setting state while
  // rendering makes React render again at once, and there the lists match, which ends it. The
  // raised key mounts a fresh `Carousel`, whose page would otherwise carry over from the old list.
  if (round.swiperList !== swiperList) setRound({ swiperList, key: round.key + 1 })
  const banners = listOf(swiperList)
  // Has to stay below the hooks, which must run in every render, with or without banners.
  if (!banners.length) return null

  // Off the open platform even a single banner has its dot; on it, dots begin with the second
  // banner.
  const hasDots = !isOpenPlatform || banners.length > 1
  return (
    <Carousel
      key={round.key}
      items={banners}
      turnsAfter={3000}
      style={[styles.box, isOpenPlatform ? styles.open : styles.regional]}
      renderPage={(banner, index) => (
        <Pressable
          role="link"
          aria-label={`广告${index + 1}`}
          style={styles.whole}
          onPress={() => jumpDirection(banner)}
        >
          <Photo uri={banner.banner_pic} resizeMode={isOpenPlatform ? 'stretch' : 'cover'} style={styles.whole} />
        </Pressable>
      )}
      renderMark={(shown) => hasDots && <Dots count={banners.length} shown={shown} />}
    />
  )
})

/** In their place while they load. */
export const BannerPlaceholder = () => (
  <ImgContent width={690} height={useAppState(ButtonTexts.getOpenPlatform) ? 200 : 320} radius={12} left={30} />
)

/** Those of `useBanners`. */
export const Banners = ({ state, data }: { state: LoadState; data: Banner[] }) =>
  state === 'loading' ? <BannerPlaceholder /> : <BannerSwiper swiperList={data} />

/** Banners from edge to edge, which are only to be looked at. */
export const TopicBannerSwiper = ({ swiperList }: { swiperList: Banner[] }) =>
  swiperList.length > 0 && (
    <Carousel
      items={swiperList}
      turnsAfter={4000}
      style={styles.wide}
      renderPage={({ banner_pic }) => <Photo uri={banner_pic} style={styles.whole} />}
      renderMark={(shown) => swiperList.length > 1 && <Dots count={swiperList.length} shown={shown} />}
    />
  )

/**
 * `shown` must be an index within `count`, as `Carousel` passes it, not a running place in its
 * loop.
 */
const Dots = ({ count, shown }: { count: number; shown: number }) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === shown && styles.current]} />
    ))}
  </View>
)

/**
 * The placeholder repeats the 690 by 200 or 320 of `box`, `open` and `regional`: change them
 * together, or the page jumps when loading ends. The dots let touches through to the banner below.
 * As one of them is always 16 wide, three take 16 + 8 + 8 and two gaps of 8, 48 in all, whichever
 * is shown.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: SW(690), borderRadius: SW(12) },
  open: { height: SW(200) },
  regional: { height: SW(320) },
  wide: { height: SW(300) },
  whole: { flex: 1 },
  dots: {
    position: 'absolute',
    bottom: SW(16),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: SW(8),
    pointerEvents: 'none',
  },
  dot: { width: SW(8), height: SW(8), borderRadius: SW(4), backgroundColor: color.btnBorderColor },
  current: { width: SW(16), backgroundColor: color.themeColor },
})
