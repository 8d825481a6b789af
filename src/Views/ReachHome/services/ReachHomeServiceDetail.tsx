/*
 * Shows one home service and leads the customer from there to the order confirmation page. The
 * record, the reviews, the coupons and the recommendations are loaded apart, and the record's load
 * decides whether the page counts as ready. Taking a coupon, an activity's begin or end and the
 * first known position each load the record again, since its prices, coupon texts and distance may
 * have changed. Booking runs from the specification picker through a fresh look at the shop's
 * status and the checks of limit and stock to the confirmation page.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { DetailPlaceholder } from '@/components/basics/Placeholders'
import { RatingStars } from '@/components/basics/RatingStars'
import { Section } from '@/components/basics/Section'
import { SectionedPage } from '@/components/basics/SectionedPage'
import { Text } from '@/components/basics/Text'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { BankActivityBar } from '@/components/cards/BankActivityBar'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { openHomeShop } from '@/components/cards/openShop'
import { serviceIdOf, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { ReceiveCouponModal } from '@/components/coupons/ReceiveCouponModal'
import { useCouponOffer } from '@/components/coupons/useCouponOffer'
import { Description } from '@/components/media/Description'
import { ImageSwiper } from '@/components/media/ImageSwiper'
import { Photo } from '@/components/media/Picture'
import { LatestReviews } from '@/components/orders/LatestReviews'
import type { ReviewRecord } from '@/components/orders/ReviewItem'
import { positionNow, useFirstPosition } from '@/components/place/position'
import { GoodsSpec, limitRefusal, stockRefusal, type Choice } from '@/components/purchase/purchase'
import { RecommendedOffer, Recommendations } from '@/components/purchase/Recommendations'
import { SpecPickerModal } from '@/components/purchase/SpecPickerModal'
import { openShareSheet } from '@/components/share/ShareSheet'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useCloseWhenGone, useScreen } from '@/hooks/useScreen'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { callPhone } from '@/utils/contact'
import { ShareTitleKind, ShareTokenModule, TakedownModule } from '@/utils/numberings'
import { screenW, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { int, isSame, type Id } from '@/utils/values'
import { ServiceOptionRows } from './components/ServiceOptionRows'
import { ServicePriceHeader } from './components/ServicePriceHeader'
import type { ServiceRecord } from './ServiceRecord'

interface Params {
  service_id: Id
  /** As the opener knows it. The page goes by the record's. */
  service_type?: Id
  /** The share whose link was opened. */
  log_id?: Id
}

/**
 * The business_status at which booking is refused; with another value it goes on to the checks of
 * limit and stock.
 */
const CLOSED = 2

interface Recommended extends HomeService {
  market_price?: Id
}

/** A home service, and the way to booking it. */
export default function ReachHomeServiceDetail({ service_id, log_id }: Params) {
  // Set by the specification row and by the booking button. Cancelling clears it, and so does
  // book() once the shop's status has come.
  const [isPicking, setIsPicking] = useState(false)
  // The position is read inside the loader, not once per page, so a reload sends the one known by
  // then. A new service_id or log_id asks again as well.
  const service = useLoad(
    () => FamilyShopApi.getServiceDetailInfo<ServiceRecord>({ service_id, ...positionNow(), log_id }),
    [service_id, log_id],
    { onReturn: true },
  )
  // A first page of ten is enough for the excerpt in the reviews section; its onMore opens
  // ReachGoodEvaluate, which pages through them.
  const reviews = useRows(
    () => FamilyShopApi.getGoodsEvaluateList<ReviewRecord[]>({ page: 1, limit: 10, service_id }),
    [service_id],
  )
  const coupons = useRows(
    () => FamilyShopApi.getGoodsCouponList<CouponRecord[]>({ service_id }),
    [service_id],
    { onReturn: true }, // its shop's page hands them out too
  )
  // Takes the received coupon out of the rows already loaded, so the list need not be asked for
  // again. The record has to be reloaded all the same, because the coupon row on the page is drawn
  // from its coupon_list and not from these rows.
  const couponOffer = useCouponOffer(coupons, ({ id }) => {
    coupons.removeRow((coupon) => isSame(coupon.id, id))
    service.reload() // names those that can still be taken
  })
  // The request names no service, so nothing here depends on service_id. The id function is the
  // same one that gives the rendered offers their keys.
  const others = usePagedList(
    (page, limit) => FamilyShopApi.serviceInfoCollectionGoodsList<Recommended[]>({ page, limit }),
    [],
    { id: (one) => serviceIdOf(one) },
  )
  const isGone = useCloseWhenGone(service.code)
  const screen = useScreen()
  const act = useAction()
  const toggle = useToggle()
  useFirstPosition(service.reload) // tells how far away it is

  const { data } = service
  // A service that is gone counts as loading while the page closes. That also keeps the bottom bar
  // away, since it is drawn in the ready state alone, and nobody can start a booking in the
  // meantime.
  const state = isGone ? 'loading' : service.state
  // The total stock settles it for a single specification only. With goods_stock 0 and
  // GoodsSpec.single the bar has one button, 售罄, without a handler; with GoodsSpec.several the
  // same 0 leaves both buttons, and stockRefusal() judges the chosen specification in book().
  const isSoldOut = int(data.goods_stock) === 0 && int(data.goods_spec) === GoodsSpec.single
  // Booking goes through the picker even with a single specification, because the picker also
  // supplies the goods_num that book() needs.
  const pick = () => setIsPicking(true)

  // Starts the failed page over. The recommendations are a paged list with a restart of their own,
  // so they stand outside the loop.
  function retry() {
    for (const part of [service, reviews]) part.reload()
    others.restart()
  }

  // Gets the picker's choice and runs inside act(). The order matters: the shop's status is asked
  // first, then the picker closes, then the checks run, and the page changes last. Each check that
  // fails ends the booking with a toast and leaves the customer on this page, free to pick again.
  const book = (choice: Choice) =>
    act(async () => {
      // Asked at each booking instead of being read from the record, since the shop may have
      // closed while the page stood open.
      const shop = await FamilyShopApi.getShopIsBusiness<{ business_status: Id }>({ shop_id: data.shop_id })
      // The failed answer is handed to act(), and the picker stays open with the choice still in
      // it.
      if (shop.code !== 200) return shop
      // Closed before the toasts and the navigation below, so that neither happens under an open
      // picker.
      setIsPicking(false)
      if (int(shop.data.business_status) === CLOSED) return toast('非店铺营业时间，不能下单')
      // The limit comes before the stock: stockRefusal() is asked when limitRefusal() gives null
      // or undefined. A choice that breaks both rules is therefore refused with the message about
      // the limit.
      const refusal = limitRefusal(data, choice) ?? stockRefusal(choice)
      if (refusal) return toast(refusal)
      // The request above takes time, and the customer may have left for another page by now.
      // Without this test the confirmation page would open on top of whatever they went to.
      if (!screen.isOnTop()) return
      const { goods_num, goods_spec_id } = choice
      // For a single specification just service_id and goods_num are passed. Spreading false adds
      // no keys, so goods_spec and goods_spec_id are absent then, not present as undefined.
      NavigationService.navigate('ReachHomeConfirmOrder', {
        service_id,
        goods_num,
        ...(int(data.goods_spec) === GoodsSpec.several && { goods_spec: GoodsSpec.several, goods_spec_id }),
      })
    })

  // The field named here must be the one CollectSign draws, as toggle() works on the loaded record
  // that the sign reads.
  const collect = () => toggle(service, 'is_collect', () => FamilyShopApi.addCollectService({ service_id }))
  // The number is dialled after a login; if askLogin() yields a false value, nothing happens.
  const call = () =>
    act(async () => {
      if (await askLogin({ source_page_title_login: '服务详情' })) callPhone(data.phone, '电话号码为空')
    })
  // The whole record goes along as customData. The two keys after the spread win over the record's
  // own, and logo repeats shop_logo under the name used for the chat.
  const chat = () =>
    act(() =>
      openChat({
        fromType: ChatFromType.homeService,
        id: service_id,
        customData: { ...data, service_id, logo: data.shop_logo },
        infoShow: true,
      }),
    )

  return (
    <View style={CommonStyles.container}>
      <SectionedPage
        state={state}
        refusal={service.refusal}
        retry={retry}
        skeleton={<DetailPlaceholder />}
        sections={[
          {
            tab: '服务',
            content: (
              <>
                <ImageSwiper swiperList={data.banner_pic} turnsAfter={4000} style={styles.pictures} />
                <ServicePriceHeader
                  service={data}
                  endTimeAction={service.reload}
                  onShare={() => share(service_id, data)}
                />
                <BankActivityBar goodsInfo={data} showImageType="select" style={styles.banks} />
                <ServiceOptionRows service={data} selectCoupon={couponOffer.show} selectSpec={pick} />
                <ShopOf service={data} />
              </>
            ),
          },
          {
            tab: '详情',
            content: !!data.detail?.length && (
              <Section title="服务详情">
                <View style={styles.description}>
                  <Description detail={data.detail} />
                </View>
              </Section>
            ),
          },
          {
            tab: '评价',
            content: (
              <LatestReviews
                reviews={reviews.data}
                onMore={() => NavigationService.navigate('ReachGoodEvaluate', { service_id })}
              >
                <Line style={styles.score}>
                  <Text role="heading" style={look.heading}>
                    综合评价
                  </Text>
                  <RatingStars num={data.shop_score} grade={data.favorable_rate} />
                </Line>
              </LatestReviews>
            ),
          },
          {
            tab: '推荐',
            content: others.groupList.length > 0 && (
              <Recommendations {...others}>
                {others.groupList.map((one) => (
                  <RecommendedOffer
                    key={serviceIdOf(one)}
                    offer={one}
                    name={one.service_name}
                    sold={one.deal_num}
                    onPress={() => openOther(one)}
                  />
                ))}
              </Recommendations>
            ),
          },
        ]}
      />

      {state === 'ready' && (
        <DetailBar
          buttons={
            isSoldOut
              ? [{ title: '售罄' }]
              : [
                  { title: '在线咨询', ground: color.orange, onPress: chat },
                  { title: '立即预约', onPress: pick },
                ]
          }
        >
          <CollectSign is_collect={data.is_collect} onPress={collect} />
          <BarSign title="电话" picture="/ReachHome/Service/playPhone.png" onPress={call} />
        </DetailBar>
      )}
      <TakedownButton id={service_id} module_type={TakedownModule.homeService} />

      <SpecPickerModal
        modalVisible={isPicking}
        type={2}
        goodsInfo={data}
        goods_id={service_id}
        jumpConfirmCoder={book}
        clickCancel={() => setIsPicking(false)}
      />
      <ReceiveCouponModal {...couponOffer.modal} />
    </View>
  )
}

/**
 * Pushed, not navigated to, because the target is the route already open: the other service gets a
 * page of its own, and going back returns to this one. The assertion demands rows that carry an
 * id.
 */
const openOther = (service: HomeService) =>
  NavigationService.push('ReachHomeServiceDetail', {
    service_id: serviceIdOf(service)!,
    service_type: service.activity_type,
  })

/**
 * Partial makes shop_id optional, so the assertion relies on the record being there by the time
 * the row is pressed. The score serves as both stars and grade here, while the reviews section
 * puts favorable_rate after the stars.
 */
const ShopOf = ({ service: { shop_id, shop_name, shop_logo, shop_score } }: { service: Partial<ServiceRecord> }) => (
  <Section title="店铺信息">
    <Pressable role="link" style={styles.shop} onPress={() => openHomeShop(shop_id!)}>
      <Photo uri={shop_logo} name={shop_name} style={styles.logo} />
      <Cut style={look.cardTitle}>{shop_name}</Cut>
      <Gap />
      <RatingStars num={shop_score} grade={shop_score} />
    </Pressable>
  </Section>
)

/**
 * Builds one link and uses it twice, for the shared message and for the poster's QR code, so both
 * lead to the same place. The share is reported to the API when the sheet calls shareSuccess, not
 * when it opens, and nothing waits for that report.
 */
function share(service_id: Id, service: Partial<ServiceRecord>) {
  const { service_name, cover_pic, goods_price, shop_id, shop_name, shop_logo } = service
  const linkUrl = SharePaths.getPath(19, { service_id, service_type: service.activity_type })
  const poster = { shop_name, shop_logo, shop_id, service_name, cover_pic, shop_address: '', goods_price }
  openShareSheet(
    {
      title: service_name,
      des: '我发现了一个好东西，一起来看看吧~',
      imgPath: cover_pic,
      linkUrl,
      share_module: ShareTitleKind.homeServices,
      posterData: { ...poster, type: 4, qrCodeKeywords: linkUrl },
      tokenParameter: { jump_id: service_id, module_type: ShareTokenModule.homeService },
    },
    { shareSuccess: () => void quietly(() => FamilyEntryApi.addShareService({ share_type: 1, service_id })) },
  )
}

/**
 * The pictures are as high as the screen is wide, which makes them square at full width. The logo
 * is a circle: its radius of 36 is half its side of 72, so the two must change together.
 */
const styles = StyleSheet.create({
  pictures: { height: screenW },
  banks: { marginHorizontal: SW(30), marginBottom: SW(20) },
  description: { paddingBottom: SW(30) },
  score: { justifyContent: 'space-between', paddingVertical: SW(24), paddingHorizontal: SW(30) },
  shop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(16),
    paddingHorizontal: SW(30),
    paddingBottom: SW(24),
  },
  logo: { width: SW(72), height: SW(72), borderRadius: SW(36) },
})
