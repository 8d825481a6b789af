/*
 * Shows one of a shop's goods and leads from there to the cart, to buying, to coupons and to
 * promotions. The record, reviews, coupons, stores and recommendations load separately, and the
 * record alone decides whether the page counts as ready. Specification, quantity and coupon are
 * kept here, since the picker, the options box and the purchase share them. Buying runs from a
 * button through `openPicker`, which may refuse, to the picker and then to `purchase`, which fills
 * the cart or starts the order.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { DetailPlaceholder } from '@/components/basics/Placeholders'
import { Section } from '@/components/basics/Section'
import { SectionedPage } from '@/components/basics/SectionedPage'
import { FloatingContactButton } from '@/components/buttons/FloatingContactButton'
import { TakedownButton } from '@/components/buttons/TakedownButton'
import { isAmong, type Goods } from '@/components/cards/goods/goods'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { ReceiveCouponModal } from '@/components/coupons/ReceiveCouponModal'
import { useCouponOffer } from '@/components/coupons/useCouponOffer'
import { ImageSwiper } from '@/components/media/ImageSwiper'
import { RichTextView } from '@/components/media/RichTextView'
import { LatestReviews } from '@/components/orders/LatestReviews'
import type { ReviewRecord } from '@/components/orders/ReviewItem'
import { GoodsSpec, Intent, type Choice, type IntentCode } from '@/components/purchase/purchase'
import { RecommendedOffer, Recommendations } from '@/components/purchase/Recommendations'
import { SpecPickerModal } from '@/components/purchase/SpecPickerModal'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles } from '@/styles'
import { TakedownModule, WaresType } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, isSame, type Id } from '@/utils/values'
import type { ApplicableStore } from '../components/ApplicableStoresModal'
import { CartButton } from '../components/CartButton'
import { useCollect } from '../components/useCollect'
import { useGoodsPurchase } from '../purchase/useGoodsPurchase'
import { ApplicableStores } from './components/ApplicableStores'
import { AssistanceEntrance } from './components/AssistanceEntrance'
import { chatAbout } from './components/chatAbout'
import { GoodsDetailActionBar } from './components/GoodsDetailActionBar'
import { GoodsOptionsBox } from './components/GoodsOptionsBox'
import { GoodsPriceStrip } from './components/GoodsPriceStrip'
import { HelpInvitation, type HelpLink } from './components/HelpInvitation'
import { openPromotion } from './components/PromotionSheet'
import type { GoodsRecord } from './GoodsRecord'
import { trackGoods } from './trackGoods'

interface Params extends HelpLink {
  goods_id: Id
  /** As the opener knows it. The page goes by the record's. */
  activity_type?: Id
  /** For the analytics. */
  source_page_title?: string
  /** The live room that the buyer comes from. */
  live_id?: Id
  /** The share whose link was opened. */
  log_id?: Id
}

/** The picker offers the cart beside buying. */
const CART_OR_BUY = 4

export default function GoodsDetail(params: Params) {
  const { goods_id, log_id, live_id = '', source_page_title = '' } = params
  // Empty until a specification is shown through the picker; the request for the record carries
  // it.
  const [goods_spec_id, setSpec] = useState<Id>('')
  const [goods_num, setQuantity] = useState<Id>()
  const [user_coupon_id, setCoupon] = useState<Id>('')
  // Both whether the picker is open and which buttons it offers. Undefined means closed, and as
  // the value is tested for truth, a code of 0 could not open it.
  const [picker, setPicker] = useState<IntentCode | typeof CART_OR_BUY>()

  const record = useLoad(
    () => GoodsApi.generalGoodsDetailInfo<GoodsRecord>({ goods_id, log_id, goods_spec_id }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another specification is a reload, so that the page stays
    [goods_id, log_id],
    { onReturn: true },
  )
  // Just the first ten; the rest have a page of their own, reached through `onMore`.
  const reviews = useRows(
    () => GoodsApi.goodsEvaluateList<ReviewRecord[]>({ page: 1, limit: 10, goods_id }),
    [goods_id],
  )
  const coupons = useRows(() => GoodsApi.getGoodsCouponList<CouponRecord[]>({ goods_id }), [goods_id], {
    onReturn: true, // its shop's page hands them out too
  })
  // Runs with the coupon and the id of what was taken. The coupon leaves the offer, and the taken
  // id is kept for the purchase, where it goes out as `user_coupon_id`. Without such an id the
  // earlier choice is cleared.
  const couponOffer = useCouponOffer(coupons, ({ id }, taken = '') => {
    coupons.removeRow((coupon) => isSame(coupon.id, id))
    setCoupon(taken)
    record.reload() // names those that can still be taken
  })
  const stores = useRows(() => GoodsApi.getWriteOffGoodsShopList<ApplicableStore[]>({ goods_id }), [goods_id])
  const others = usePagedList((page, limit) => GoodsApi.goodsInfoCollectionGoodsList<Goods[]>({ page, limit }), [], {
    id: 'goods_id',
  })
  const { addCar, sureBuy } = useGoodsPurchase()
  const screen = useScreen()
  const act = useAction()

  // The id comes last, so it is there before the record has loaded and wins over the one in the
  // record.
  const goods = { ...record.data, goods_id }
  const { activity_type } = goods
  // Links and orders don't know that crowdfunding has a page of its own.
  const isCrowdfunding = isAmong(activity_type, 'crowdfunding')
  // Crowdfunding goods stay on the skeleton until the other page takes over, so their details and
  // action bar don't appear here for a moment.
  const state = isCrowdfunding ? 'loading' : record.state

  // An effect event sees the latest goods and state without being a dependency, so the effect
  // follows `record.beside` alone and the visit isn't tracked on every render. On a run where the
  // record is neither ready nor crowdfunding, nothing happens.
  const onAnswer = useEffectEvent(() => {
    if (isCrowdfunding) screen.replace('LocalECommerceRaiseDetail', { goods_id, log_id })
    else if (state === 'ready') trackGoods('KX_Event_ItemDetail', goods, { KX_Key_SourcePage: source_page_title })
  })
  useEffect(() => onAnswer(), [record.beside])

  // The recommendations are a paged list, so they are restarted where the others are reloaded.
  function retry() {
    for (const part of [record, reviews, stores]) part.reload()
    others.restart()
  }

  // Goods under examination are refused first, then those taken down. `is_end` counts only when
  // the cart is offered too: with `examine_status` 2, `status` 1 and `is_end` 1, the options box
  // gets the message, while the buy button still opens the picker.
  function openPicker(buttons: typeof picker) {
    if (int(goods.examine_status) !== 2) return toast('此商品正在审核中')
    if (int(goods.status) === 2 || (buttons === CART_OR_BUY && isOne(goods.is_end))) return toast('此商品已下架')
    setPicker(buttons)
  }

  // The loader doesn't list the specification among its dependencies, so setting it isn't enough
  // and the reload has to be called here. The quantity is set along with it, so that the options
  // box and the picker agree.
  function showSpec(id: Id, quantity: Id) {
    setSpec(id)
    setQuantity(quantity)
    record.reload()
  }

  // Closes the picker before anything else and keeps the quantity for the next opening. Only
  // `Intent.cart` fills the cart; any other intent, or none, goes on to buy.
  function purchase(choice: Choice, intent?: IntentCode) {
    setPicker(undefined)
    setQuantity(choice.goods_num)
    if (intent === Intent.cart) return addCar(goods, choice, () => trackGoods('KX_Event_AddCart', goods))
    // The live room and the coupon go along with the order. `activity_type` is added only for
    // goods with a single specification; otherwise the spread adds nothing.
    sureBuy(goods, choice, {
      live_id,
      user_coupon_id,
      ...(int(goods.goods_spec) === GoodsSpec.single && { activity_type }),
    })
  }

  // Tracking is passed as a callback, as it is for the cart, so calling `collect` doesn't by
  // itself count as a favourite.
  const collect = useCollect(goods_id, record, () => trackGoods('KX_Event_ItemFavorite', goods))
  const openAssistance = () => NavigationService.navigate('localECommerceSponsoredDetail', { activity_type, goods_id })
  // The text that it copies names who shares: a guest would earn nothing.
  const promote = () => act(async () => void ((await askLogin()) && openPromotion(goods)))

  // The page gets the derived `state`, not the record's own, or crowdfunding goods would show.
  // Reviews, recommendations and stores may be empty or late: their content is then `false` and
  // the rest of the page doesn't wait. The action bar needs a ready record, while the takedown,
  // cart and contact buttons need at most the id and stand outside that condition.
  return (
    <View style={CommonStyles.container}>
      <SectionedPage
        state={state}
        refusal={record.refusal}
        retry={retry}
        skeleton={<DetailPlaceholder height={460} />}
        sections={[
          { tab: '温馨提示', content: <RichText title="温馨提示" text={goods.buy_notice} /> },
          { tab: '商品详情', content: <RichText title="商品详情" text={goods.detail} /> },
          {
            tab: '用户评价',
            content: reviews.data.length > 0 && (
              <LatestReviews
                reviews={reviews.data}
                onMore={() => NavigationService.navigate('LocalECommerceGoodsEvaluate', { goods_id })}
              />
            ),
          },
          {
            tab: '精品推荐',
            content: others.groupList.length > 0 && (
              <Recommendations {...others}>
                {others.groupList.map((one) => (
                  <RecommendedOffer
                    key={one.goods_id}
                    offer={one}
                    name={one.goods_name}
                    sold={one.total_sales_num}
                    onPress={() => openOther(one)}
                  />
                ))}
              </Recommendations>
            ),
          },
        ]}
      >
        <ImageSwiper swiperList={goods.banner_pic} style={styles.pictures} />
        <GoodsPriceStrip goodsInfo={goods} endTimeAction={record.reload} />
        <GoodsOptionsBox
          goodsInfo={goods}
          goods_num={goods_num}
          selectSpec={() => openPicker(CART_OR_BUY)}
          selectCoupon={couponOffer.show}
        />
        {stores.data.length > 0 && (
          <ApplicableStores shopList={stores.data} isWrittenOff={int(goods.goods_type) === 2} />
        )}
      </SectionedPage>

      {state === 'ready' && (
        <>
          <GoodsDetailActionBar
            goodsInfo={goods}
            onHome={NavigationService.popToTop}
            onPromote={promote}
            onChat={() => act(() => chatAbout(goods))}
            onCollect={collect}
            onBuy={() => openPicker(Intent.buy)}
            onAssistance={openAssistance}
          />
          {int(goods.wares_type) === WaresType.assistance && (
            <AssistanceEntrance integral_cover={goods.goods_help_cover} jump={openAssistance} />
          )}
          <HelpInvitation link={params} goods={goods} onJoin={openAssistance} />
        </>
      )}
      <TakedownButton id={goods_id} module_type={TakedownModule.goods} />
      <CartButton style={styles.cart} />
      <FloatingContactButton type={2} bottom={200} lowest={80} />

      <SpecPickerModal
        modalVisible={!!picker}
        goodsInfo={goods}
        goods_id={goods_id}
        buttonType={picker}
        goods_num={goods_num}
        goods_spec_id={goods_spec_id}
        updateDetail={showSpec}
        updateGoodsNum={setQuantity}
        jumpConfirmCoder={purchase}
        clickCancel={() => setPicker(undefined)}
      />
      <ReceiveCouponModal {...couponOffer.modal} />
    </View>
  )
}

const RichText = ({ title, text }: { title: string; text?: string }) => (
  <Section title={title}>
    <RichTextView richText={text} isHeight />
  </Section>
)

/**
 * Pushes a further page instead of replacing this one, so going back returns to the goods seen
 * before. The title tells the next page's analytics where the buyer came from.
 */
const openOther = ({ goods_id, activity_type }: Goods) =>
  NavigationService.push('localECommerceGoodDetail', { goods_id, activity_type, source_page_title: '商品详情页' })

/**
 * The cart button floats above the content, so its place is fixed from the container's right and
 * bottom edges and not by the order of the elements.
 */
const styles = StyleSheet.create({
  pictures: { height: 240 },
  cart: { position: 'absolute', right: SW(30), bottom: SH(150) },
})
