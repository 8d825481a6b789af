import { useEffect, useRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '../../../api/BenefitsApi'
import { CommonApi } from '../../../api/CommonApi'
import { LineHome } from '../../../components/bars/LineHome'
import { SectionTitle } from '../../../components/basics/SectionTitle'
import { Strip } from '../../../components/basics/Strip'
import { PointsGoodsRow, type PointsGoods } from '../../../components/cards/PointsGoodsRow'
import type { OfferedCoupon, OfferedVoucher } from '../../../components/coupons/CouponRecord'
import { NavGrid } from '../../../components/feed/NavGrid'
import { PagedList } from '../../../components/lists/PagedList'
import { Banners, type Banner } from '../../../components/media/BannerSwiper'
import { useAppEvent } from '../../../hooks/useAppEvent'
import { useRows } from '../../../hooks/useLoad'
import { t } from '../../../i18n'
import { NavigationService } from '../../../router/NavigationService'
import { AppEvents } from '../../../utils/AppEvents'
import { SW } from '../../../utils/ScreenUtils'
import { RedPacketCurtain, type RedPacketHandle } from '../../Home'
import { ActivityType, ALL_COUPONS, OfferKind } from '../codes'
import { useBuyVoucher } from '../coupons/useBuyVoucher'
import { useTakeCoupon } from '../coupons/useTakeCoupon'
import { CouponTile, VoucherTile } from './tiles'

const { navigate } = NavigationService

const way = (button_name: string, picture: string, open: () => void) => ({
  button_name,
  button_pic: `/moxBenefits/${picture}.png`,
  open,
})

const WAYS = [
  way(t('jiFuBelt'), 'gatherBlessing', () => navigate('ActiveWebview', { type: ActivityType.luckyBag })),
  way(t('bigWheel'), 'bigWheel', () => navigate('ActiveWebview', { type: ActivityType.wheel })),
  way(t('breakEgg'), 'glodenEgg', () => navigate('ActiveWebview', { type: ActivityType.goldenEggs })),
  way(t('redemptionCenter'), 'moneyChange', () => navigate('BenefitsRedeem', {})),
]

/** `bannerList`'s `type`. */
const BANNERS = 10

/** The home of the line: what there is to win, to take and to get for points. */
export default function MoxBenefitsIndex() {
  const banners = useRows(() => CommonApi.bannerList<Banner[]>({ type: BANNERS }), [])
  const vouchers = useRows(() => BenefitsApi.voucherList<OfferedVoucher[]>(), [], { onReturn: true })
  const coupons = useRows(() => BenefitsApi.couponList<OfferedCoupon[]>({ receive_type: ALL_COUPONS }), [], {
    onReturn: true,
  })
  const goods = useRows(() => BenefitsApi.getExchangeGoodsList<PointsGoods[]>({ page: 1, limit: 10 }), [])
  const take = useTakeCoupon(coupons.reload)
  const buy = useBuyVoucher(vouchers.reload)

  const packet = useRef<RedPacketHandle>(null)
  useEffect(() => void packet.current?.checkIsHasPacket(), [])
  function reload() {
    packet.current?.checkIsHasPacket()
    for (const part of [banners, vouchers, coupons, goods]) part.reload()
  }
  useAppEvent(AppEvents.UPDATE_PAGE, reload)

  return (
    <>
      <LineHome line="benefits">
        <PagedList
          {...goods}
          reload={reload}
          groupList={goods.data}
          keyOf={({ goods_id }) => goods_id}
          ListHeaderComponent={
            <View style={styles.head}>
              <Banners {...banners} />
              <NavGrid navList={WAYS} column={4} onPress={({ open }) => open()} />
              <Offers title={t('voucher')} type={OfferKind.vouchers} isEmpty={!vouchers.data.length}>
                {vouchers.data.map((voucher) => (
                  <VoucherTile key={voucher.cash_id} voucher={voucher} onPress={() => buy(voucher)} />
                ))}
              </Offers>
              <Offers title={t('coupon')} type={OfferKind.coupons} isEmpty={!coupons.data.length}>
                {coupons.data.map((coupon) => (
                  <CouponTile key={coupon.coupon_id} coupon={coupon} onTake={() => take(coupon)} />
                ))}
              </Offers>
              <SectionTitle
                leftTitle={t('exchange')}
                rightTitle={t('more')}
                jumpMore={() => navigate('BenefitsRedeem', {})}
              />
            </View>
          }
          renderList={({ item }) => <PointsGoodsRow goodInfo={item} index={0} />}
        />
      </LineHome>
      <RedPacketCurtain ref={packet} packetType={2} />
    </>
  )
}

const Offers = ({
  title,
  type,
  isEmpty,
  children,
}: {
  title: string
  type: number
  isEmpty: boolean
  children: ReactNode
}) => (
  <View>
    <SectionTitle leftTitle={title} rightTitle={t('more')} jumpMore={() => navigate('MoreWelfare', { type })} />
    {!isEmpty && (
      <View style={styles.strip}>
        <Strip>{children}</Strip>
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  head: { rowGap: SW(12), paddingTop: SW(10) },
  strip: { paddingHorizontal: SW(30) },
})
