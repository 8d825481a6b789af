import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LiveApi } from '@/api/LiveApi'
import { ShopClassifyApi } from '@/api/ShopClassifyApi'
import { LocationHeader } from '@/components/bars/LocationHeader'
import { PageHeader } from '@/components/bars/PageHeader'
import { TopTabList } from '@/components/bars/tabs'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Cut, Line } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { AdvertItem, type OrAdvert } from '@/components/media/AdvertItem'
import { BannerSwiper, useBanners } from '@/components/media/BannerSwiper'
import { Icon, Photo } from '@/components/media/Picture'
import { askLogin } from '@/hooks/askLogin'
import { isAdvert, pairsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents } from '@/utils/AppEvents'
import { LiveStatus, SearchModule } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { OFF_AIR_TEXTS, STATUS_TEXTS, type LiveRecord } from './LiveRecord'

/** `bannerList`'s `type`. */
const BANNERS = 19
const SHOPS = 1

interface LiveRow extends Pick<LiveRecord, 'live_id' | 'live_status' | 'cover_pic' | 'logo' | 'shop_name'> {
  live_title?: string
}

/** The live shows of the region's shops. As a page of another screen it draws its own title. */
export default function LiveTeleCast({ isShowTitle }: { isShowTitle?: boolean }) {
  const [moves, setMoves] = useState(0)
  useAppEvent(AppEvents.UPDATE_PAGE, () => setMoves((count) => count + 1))
  return (
    <View style={CommonStyles.container}>
      {isShowTitle && <PageHeader navTitle={t('liveTeleCast')} showLeftBtn type={2} />}
      <LocationHeader
        messageShow
        messageType={1}
        jumpSearchPage={() => NavigationService.navigate('SmSearch', { fromPage: SearchModule.shops })}
      />
      <Lives key={moves} />
    </View>
  )
}

/** Those of one class at a time. Another region has other classes. */
function Lives() {
  const banners = useBanners(BANNERS)
  const classes = useRows(
    () => ShopClassifyApi.shopFirstClassifyList<{ shop_classify_1: Id; classify_name: string }[]>({ type: SHOPS }),
    [],
  )
  const [chosen, choose] = useState<Id>()
  const shop_classify_1 = chosen ?? classes.data[0]?.shop_classify_1
  const areClassesHere = classes.state === 'ready'
  const lives = usePagedList(
    (page, limit) => LiveApi.getIndexLiveList<OrAdvert<LiveRow>[]>({ page, limit, shop_classify_1 }),
    [shop_classify_1],
    { id: 'live_id', when: areClassesHere },
  )
  const act = useAction()

  const open = ({ live_id, live_status }: LiveRow) =>
    act(async () => {
      if (!(await askLogin())) return
      const status = int(live_status)
      if (status === LiveStatus.onAir) return NavigationService.navigate('LocalECommerceLiveUserRoom', { live_id })
      if (OFF_AIR_TEXTS.has(status)) toast(OFF_AIR_TEXTS.get(status)!)
      lives.refresh() // it may have begun meanwhile
    })

  return (
    <>
      {(classes.state === 'loading' || classes.data.length > 0) && (
        <TopTabList
          TopTabList={classes.data.map((one) => ({ type_id: one.shop_classify_1, type_name: one.classify_name }))}
          activeIndex={shop_classify_1}
          handleClick={choose}
        />
      )}
      <PagedList
        {...lives}
        {...(!areClassesHere && { state: classes.state, refusal: classes.refusal, retry: classes.reload })}
        groupList={pairsOf(lives.groupList)}
        keyOf={([first]) => lives.keyOf(first)}
        ListHeaderComponent={banners.data.length ? <BannerSwiper swiperList={banners.data} /> : undefined}
        skeleton={
          <View style={styles.pair}>
            <ImgContent width={WIDTH} height={HEIGHT} radius={16} />
            <ImgContent width={WIDTH} height={HEIGHT} radius={16} />
          </View>
        }
        renderList={({ item: pair }) =>
          isAdvert(pair[0]) ? (
            <AdvertItem advertiseItem={pair[0]} style={styles.advert} />
          ) : (
            <View style={styles.pair}>
              {pair.map((live) => (
                <LiveCard key={lives.keyOf(live)} live={live} onPress={() => open(live)} />
              ))}
            </View>
          )
        }
      />
    </>
  )
}

function LiveCard({ live, onPress }: { live: LiveRow; onPress(): void }) {
  const status = int(live.live_status)
  const isOnAir = status === LiveStatus.onAir
  return (
    <Pressable role="link" style={styles.card} onPress={onPress}>
      <Photo uri={live.cover_pic} style={StyleSheet.absoluteFill} />
      <Line style={[styles.status, isOnAir && styles.onAir]}>
        <Icon
          picture={isOnAir ? '/LocalECommerce/Live/living.png' : '/Phase2/shop/time_grey.png'}
          width={24}
          tintColor={color.white}
        />
        <Text style={[look.time, styles.white]}>{STATUS_TEXTS.get(status)}</Text>
      </Line>
      <View style={styles.band}>
        <Photo uri={live.logo} style={styles.logo} />
        <View style={styles.texts}>
          <Cut lines={2} style={[look.time, styles.white]}>
            {live.shop_name}
          </Cut>
          <Cut style={[look.secondary, styles.title]}>{live.live_title}</Cut>
        </View>
      </View>
    </Pressable>
  )
}

const WIDTH = 334
const HEIGHT = 466

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: SW(30), marginTop: SW(20) },
  advert: { marginTop: SW(20) },
  card: { width: SW(WIDTH), height: SW(HEIGHT), borderRadius: SW(16), overflow: 'hidden' },
  status: {
    position: 'absolute',
    top: SW(12),
    left: SW(12),
    gap: SW(6),
    paddingVertical: SW(4),
    paddingHorizontal: SW(12),
    borderRadius: SW(20),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  onAir: { backgroundColor: color.orange },
  white: { color: color.white },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(12),
    padding: SW(16),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  logo: { width: SW(60), height: SW(60), borderWidth: SW(3), borderColor: color.white, borderRadius: SW(30) },
  texts: { flex: 1, minWidth: 0 },
  title: { fontWeight: '700', color: color.white },
})
