import { StyleSheet } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { DetailBar } from '@/components/bars/DetailBar'
import { SearchBar } from '@/components/bars/SearchBar'
import { Text } from '@/components/basics/Text'
import { PriceRow } from '@/components/cards/goods/parts'
import type { Goods } from '@/components/cards/GoodsCard'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { GoodsOrAdvert } from '@/components/feed/goodsRows'
import { PagedList } from '@/components/lists/PagedList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ShopOrFamily } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import { WelfareOrder, WelfareSortBar } from '../components/WelfareSortBar'

interface Props {
  coupon_id?: Id
  /** 1 = a voucher, else a coupon. */
  type?: Id
  shop_or_family?: Id
  /** Follows the hint. */
  tip?: string
}

/** What a coupon or a voucher can be used on. */
export default function CouponProducts({ coupon_id, type, shop_or_family, tip = '' }: Props) {
  const [filter, change] = useFilter({ order: WelfareOrder.usual as number, keywords: '' })
  const goods = usePagedList(
    (page, limit) => {
      const fields = { coupon_id, page, limit, ...filter.fields }
      return isOne(type)
        ? BenefitsApi.getUseCashCouponGoodsList<Goods[]>(fields)
        : BenefitsApi.getUseCouponGoodsList<Goods[]>(fields)
    },
    [coupon_id, type, filter],
    { id: 'goods_id' },
  )
  return (
    <>
      <SearchBar removeShadow searchTo={(keywords) => change({ keywords })} />
      <WelfareSortBar status={filter.fields.order} SearchSelectTo={(order) => change({ order })} />
      <Text style={[look.hint, styles.hint]}>提示：以下商品可使用{tip}</Text>
      <PagedList
        {...goods}
        skeleton={<ShopPlaceholder />}
        renderList={({ item }) => (
          <GoodsOrAdvert row={item} shop_or_family={shop_or_family} maxWidth={436}>
            <PriceRow goodInfo={item} />
          </GoodsOrAdvert>
        )}
      />
      {int(shop_or_family) === ShopOrFamily.shops && (
        <DetailBar buttons={[{ title: '去购物车', onPress: () => NavigationService.navigate('LocalECommerceCar') }]}>
          <Text style={[look.secondary, styles.invitation]}>快去选购物商品参加活动吧！</Text>
        </DetailBar>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  hint: { paddingVertical: SH(14), paddingHorizontal: SW(30), backgroundColor: color.inputBackground },
  invitation: { marginLeft: SW(18) },
})
