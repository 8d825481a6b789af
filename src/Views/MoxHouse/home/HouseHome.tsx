import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { HouseApi } from '@/api/HouseApi'
import { LineHome } from '@/components/bars/LineHome'
import { TopTabList } from '@/components/bars/tabs'
import { NavGrid } from '@/components/feed/NavGrid'
import type { JumpRecord } from '@/components/links/LinkDispatcher'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { LinkedPhoto } from '@/components/media/LinkedPhoto'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useFilter } from '@/hooks/useFilter'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import type { Broker } from '../components/brokers'
import { HouseRows, type HouseRow } from '../components/HouseRows'
import { AgencyStrip } from './components/AgencyStrip'
import { NewDevelopments } from './components/NewDevelopments'

const { navigate } = NavigationService
const { secondHandHome, rental, commercial, newDevelopment, transfer } = HouseRouteKind

const WAYS = [
  { picture: 'twoHouse', name: '二手房屋', open: () => navigate('HouseTwoHand', { homeType: secondHandHome }) },
  { picture: 'chuzu', name: '出租房屋', open: () => navigate('HouseLease', { homeType: rental }) },
  { picture: 'dichan', name: '商业地产', open: () => navigate('HouseBusinessProperty', { homeType: commercial }) },
  { picture: 'newloupan', name: '新楼盘', open: () => navigate('HouseNewBuilt', { homeType: newDevelopment }) },
  { picture: 'zugou', name: '求租求购', open: () => navigate('HouseHirePurchase') },
  { picture: 'zhuanrang', name: '生意转让', open: () => navigate('HouseBusinessTransfer', { homeType: transfer }) },
  { picture: 'zhongjie', name: '中介经纪', open: () => navigate('HouseIntermediaryList', {}) },
  { picture: 'mapfor', name: '地图找房', open: () => navigate('HouseMap') },
].map(({ picture, name, open }) => ({ button_pic: `/MoxHouse/${picture}.png`, button_name: name, open }))

const TABS = [
  { type_id: HouseListKind.rental, type_name: '出租房屋' },
  { type_id: HouseListKind.secondHandHome, type_name: '二手房屋' },
  { type_id: HouseListKind.commercial, type_name: '商业地产' },
  { type_id: HouseListKind.transfer, type_name: '生意转让' },
]

/** Their place: `type` of `bannerList`, and of `bootUpAd`. */
const BANNERS = 6
const ADVERT = 3
/** `ad_click_type`. */
const FIXED_ADVERT = 2

interface Advert extends JumpRecord {
  is_show?: Id
  ad_cover?: string
}

/** The home of the line: every way to a house, and the newest of each kind. */
export default function HouseHome() {
  const banners = useBanners(BANNERS)
  const advert = useLoad(() => HomeApi.bootUpAd<Advert>({ type: ADVERT }), [])

  const [side, openSide] = useState(0)
  const brokers = useRows(
    () =>
      HouseApi.intermediaryList<OrAdvert<Broker>[]>({
        page: 1,
        limit: 20,
        ...positionNow(),
        keywords: '',
        type: side + 1,
      }),
    [side],
  )
  const developments = useRows(() => HouseApi.newHouseList<HouseRow[]>({ page: 1, limit: 10, ...positionNow() }), [])

  const [filter, change] = useFilter<{ type: number }>({ type: TABS[0].type_id })
  const { type } = filter.fields
  const houses = usePagedList(
    (page, limit) => HouseApi.IndexBottomList<HouseRow[]>({ page, limit, ...filter.fields }),
    [filter],
    { id: 'id' },
  )

  useFirstPosition(() => [brokers, developments].forEach((part) => part.reload()))
  useAppEvent(AppEvents.UPDATE_PAGE, () => {
    houses.restart()
    for (const part of [banners, advert, brokers, developments]) part.reload()
  })

  return (
    <LineHome line="houses">
      <HouseRows
        {...houses}
        kind={convert(type, HouseListKind, HouseRouteKind)!}
        ListHeaderComponent={
          <View style={styles.head}>
            <Banners {...banners} />
            <NavGrid navList={WAYS} column={4} onPress={({ open }) => open()} />
            {isOne(advert.data.is_show) && (
              <LinkedPhoto
                link={{ ...advert.data, ad_click_type: FIXED_ADVERT }}
                uri={advert.data.ad_cover}
                style={styles.advert}
              />
            )}
            <AgencyStrip {...brokers} tab={side} openTab={openSide} />
            <NewDevelopments {...developments} />
          </View>
        }
        bar={<TopTabList TopTabList={TABS} activeIndex={type} handleClick={(type) => change({ type })} />}
      />
    </LineHome>
  )
}

const styles = StyleSheet.create({
  head: { rowGap: SW(24), paddingTop: SW(10), borderBottomWidth: SW(16), borderColor: color.inputBackground },
  advert: { alignSelf: 'center', width: SW(690), height: SW(180) },
})
