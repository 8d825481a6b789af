/*
 * Draws the home of the news line as one list, with the banners as its header and the tabs as its
 * bar. The open tab is held here: a link's `type` or a press sets it, and `RemList` picks its
 * request and its cards by it. On `UPDATE_PAGE` the banners reload here, while `RemList` listens
 * for itself and restarts its rows.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LineHome } from '@/components/bars/LineHome'
import { TopTabList } from '@/components/bars/tabs'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useWish } from '@/hooks/useWish'
import { color } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { NewsTab } from '../codes'
import { RemList } from './components/RemList'

/** In the order of `NewsTab`. */
const TABS = [
  { type_id: NewsTab.recommended, type_name: '本地推荐' },
  { type_id: NewsTab.city, type_name: '同城资讯' },
  { type_id: NewsTab.releases, type_name: '权威发布' },
  { type_id: NewsTab.circle, type_name: 'Ovani圈儿' },
]

/** `bannerList`'s `type`. */
const BANNERS = 1

/** The home of the line. A link may ask for one of its tabs. */
export default function LocalInformation({ type }: { type?: Id }) {
  const [tab, openTab] = useState(tabOf(type) ?? NewsTab.recommended)
  // A wish that names no known tab changes nothing: `tabOf` gives undefined and the updater falls
  // back to the tab now shown.
  useWish({ type }, () => openTab((shown) => tabOf(type) ?? shown))
  const banners = useBanners(BANNERS)
  useAppEvent(AppEvents.UPDATE_PAGE, banners.reload)

  return (
    <LineHome line="news">
      <RemList
        type={tab}
        ListHeaderComponent={
          <View style={styles.head}>
            <Banners {...banners} />
          </View>
        }
        bar={
          <View style={styles.tabs}>
            <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={openTab} />
          </View>
        }
      />
    </LineHome>
  )
}

/**
 * Gives undefined for a missing or unknown number, so callers must bring a fallback of their own.
 * They do so with `??`, which would keep even a tab numbered 0.
 */
const tabOf = (type?: Id) => Object.values(NewsTab).find((tab) => tab === int(type))

const styles = StyleSheet.create({
  head: { paddingTop: SW(10), paddingBottom: SW(20), borderBottomWidth: SW(12), borderColor: color.inputBackground },
  tabs: { paddingBottom: SW(12), backgroundColor: color.white },
})
