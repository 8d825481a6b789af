/*
 * Draws the home as a single list, whose rows are goods for points and whose header holds the
 * banners, the ways to the games, the vouchers and the coupons. Each of the four parts loads on
 * its own, so a slow one doesn't hold up the others. Presses on vouchers and coupons go to
 * `useBuyVoucher` and `useTakeCoupon`, which load their list again afterwards.
 */
import { useEffect, useRef, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { LineHome } from '@/components/bars/LineHome'
import { ImgContent } from '@/components/basics/Placeholders'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { Strip } from '@/components/basics/Strip'
import { PointsGoodsRow, type PointsGoods } from '@/components/cards/PointsGoodsRow'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import type { OfferedCoupon, OfferedVoucher } from '@/components/coupons/CouponRecord'
import { NavGrid } from '@/components/feed/NavGrid'
import { PagedList } from '@/components/lists/PagedList'
import { RowOrAdvert } from '@/components/lists/RowOrAdvert'
import type { OrAdvert } from '@/components/media/AdvertItem'
import { Banners, useBanners } from '@/components/media/BannerSwiper'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useRows, type LoadState } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { AppEvents } from '@/utils/AppEvents'
import { BenefitActivity } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { RedPacketCurtain, type RedPacketHandle } from '@/Views/Home'
import { ALL_COUPONS, OfferKind } from '../codes'
import { useBuyVoucher } from '../coupons/useBuyVoucher'
import { useTakeCoupon } from '../coupons/useTakeCoupon'
import { CouponTile, VoucherTile } from './tiles'

/**
 * Called without its object from here on, so it must not rely on `this`.
 */
const { navigate } = NavigationService

/**
 * Makes an entry for `NavGrid`. `open` travels along with the name and the picture, and the grid's
 * `onPress` calls it.
 */
const way = (button_name: string, picture: string, open: () => void) => ({
  button_name,
  button_pic: `/moxBenefits/${picture}.png`,
  open,
})

/**
 * The first three open one web screen, told apart by the activity's code. The last passes empty
 * params, which `BenefitsRedeem` takes to mean the goods for points.
 */
const WAYS = [
  way(t('jiFuBelt'), 'gatherBlessing', () => navigate('ActiveWebview', { type: BenefitActivity.luckyBag })),
  way(t('bigWheel'), 'bigWheel', () => navigate('ActiveWebview', { type: BenefitActivity.wheel })),
  way(t('breakEgg'), 'glodenEgg', () => navigate('ActiveWebview', { type: BenefitActivity.goldenEggs })),
  way(t('redemptionCenter'), 'moneyChange', () => navigate('BenefitsRedeem', {})),
]

/** `bannerList`'s `type`. */
const BANNERS = 10

/** The home of the line: what there is to win, to take and to get for points. */
export default function MoxBenefitsIndex() {
  const banners = useBanners(BANNERS)
  const vouchers = useRows(() => BenefitsApi.voucherList<OfferedVoucher[]>(), [], { onReturn: true })
  const coupons = useRows(() => BenefitsApi.couponList<OfferedCoupon[]>({ receive_type: ALL_COUPONS }), [], {
    onReturn: true,
  })
  // Only the first page of ten; the heading above them leads to the whole list.
  const goods = useRows(() => BenefitsApi.getExchangeGoodsList<OrAdvert<PointsGoods>[]>({ page: 1, limit: 10 }), [])
  // `useTakeCoupon` marks all coupons of a shop once it is followed, so it needs the rows beside
  // `patchRow` and `reload`. `useRows` calls them `data`, hence the second name.
  const take = useTakeCoupon({ ...coupons, rows: coupons.data })
  // A purchase loads only the vouchers again, not the whole page.
  const buy = useBuyVoucher(vouchers.reload)

  const packet = useRef<RedPacketHandle>(null)
  const isSignedIn = useIsSignedIn()
  // Runs once after the first render and again when the user signs in or out. React sets refs
  // before it runs effects, so the curtain can be asked the first time already. `void` drops the
  // promise, as an effect may return nothing but a cleanup.
  useEffect(() => void packet.current?.checkIsHasPacket(), [isSignedIn])
  // Refreshes everything on the page. It is given to `PagedList` after the spread of `goods`,
  // whose own `reload` would otherwise stand and leave the header as it was. `UPDATE_PAGE` leads
  // here too.
  function reload() {
    void packet.current?.checkIsHasPacket()
    for (const part of [banners, vouchers, coupons, goods]) part.reload()
  }
  useAppEvent(AppEvents.UPDATE_PAGE, reload)

  // The curtain stands beside the list and not within it, so the ref doesn't depend on how the
  // list fares. A row without a `goods_id` takes its index for a key.
  return (
    <>
      <LineHome line="benefits">
        <PagedList
          {...goods}
          reload={reload}
          groupList={goods.data}
          keyOf={({ goods_id }, index) => goods_id ?? index}
          hideBottomTip // there are more than these
          initialNumToRender={5} // below the fold
          contentContainerStyle={styles.content}
          skeleton={<ShopPlaceholder />}
          ListHeaderComponent={
            <View style={styles.head}>
              <Banners {...banners} />
              <NavGrid navList={WAYS} column={4} onPress={({ open }) => open()} />
              <Offers
                {...vouchers}
                title={t('voucher')}
                type={OfferKind.vouchers}
                draw={(voucher) => <VoucherTile key={voucher.cash_id} voucher={voucher} onPress={() => buy(voucher)} />}
              />
              <Offers
                {...coupons}
                title={t('coupon')}
                type={OfferKind.coupons}
                draw={(coupon) => <CouponTile key={coupon.coupon_id} coupon={coupon} onTake={() => take(coupon)} />}
              />
              <SectionTitle
                leftTitle={t('exchange')}
                rightTitle={t('more')}
                jumpMore={() => navigate('BenefitsRedeem', {})}
              />
            </View>
          }
          renderList={({ item }) => (
            <RowOrAdvert row={item}>
              <PointsGoodsRow goodInfo={item} index={0} />
            </RowOrAdvert>
          )}
        />
      </LineHome>
      <RedPacketCurtain ref={packet} packetType={2} />
    </>
  )
}

interface OffersProps<Offer> {
  title: string
  /** An `OfferKind`. */
  type: number
  /**
   * Together with `data` it decides what is drawn. While loading there are three placeholders,
   * followed by any rows already there. Once ready without rows, the whole section goes, heading
   * included. In any other state the heading stays, with the rows there are.
   */
  state: LoadState
  data: Offer[]
  /**
   * Has to put a key on what it returns, since `data.map` sets the results side by side in the
   * strip.
   */
  draw(offer: Offer): ReactElement
}

/** They keep their room while they load: what came into the place of "更多" would be bought by a press. */
const Offers = <Offer,>({ title, type, state, data, draw }: OffersProps<Offer>) =>
  (state !== 'ready' || data.length > 0) && (
    <View>
      <SectionTitle leftTitle={title} rightTitle={t('more')} jumpMore={() => navigate('MoreWelfare', { type })} />
      <View style={styles.strip}>
        <Strip>
          {state === 'loading' &&
            [1, 2, 3].map((place) => <ImgContent key={place} width={240} height={230} radius={12} />)}
          {data.map(draw)}
        </Strip>
      </View>
    </View>
  )

const styles = StyleSheet.create({
  content: { paddingBottom: SW(190) }, // the points' entrance floats there
  head: { rowGap: SW(12), paddingTop: SW(10) },
  strip: { paddingHorizontal: SW(30) },
})
