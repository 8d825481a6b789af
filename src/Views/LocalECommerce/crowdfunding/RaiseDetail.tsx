/*
 * Shows goods that are being crowdfunded and leads on to supporting, collecting and sharing them.
 * `useLoad` fetches the goods, and its state decides between skeleton, content and the bar at the
 * foot. 去支持 opens `SpecPickerModal`, whose choice goes to `sureBuy`. Goods that are no longer in a
 * crowdfunding aren't presented: the page stays in its loading state while it is replaced by the
 * ordinary goods page.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { BarSign, DetailBar } from '@/components/bars/DetailBar'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { Text } from '@/components/basics/Text'
import { isAmong } from '@/components/cards/goods/goods'
import { card, Cut } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Description, type Detail } from '@/components/media/Description'
import { Photo } from '@/components/media/Picture'
import { showPictures } from '@/components/media/showPictures'
import { SpecPickerModal } from '@/components/purchase/SpecPickerModal'
import { openShareSheet } from '@/components/share/ShareSheet'
import { useLoad } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import { isOne, listOf, type Id } from '@/utils/values'
import { CartButton } from '../components/CartButton'
import { useCollect } from '../components/useCollect'
import type { GoodsRecord } from '../goods/GoodsRecord'
import { useGoodsPurchase } from '../purchase/useGoodsPurchase'
import { Funding, type FundingState } from './components/Funding'

/**
 * `detail` is left out of `GoodsRecord` so that it can be declared here as a `Detail`.
 * `FundingState` adds the figures, so the loaded data can go to `Funding` as it is.
 */
interface FundedGoods extends Omit<GoodsRecord, 'detail'>, FundingState {
  goods_label?: string
  shop_name?: string
  shop_logo?: string
  /** The story. */
  detail?: Detail
}

/** Goods that are made once enough buyers have supported them. */
export default function RaiseDetail({ goods_id, log_id }: { goods_id: Id; log_id?: Id }) {
  const goods = useLoad(() => GoodsApi.generalGoodsDetailInfo<FundedGoods>({ goods_id, log_id }), [goods_id, log_id], {
    onReturn: true, // each support counts
  })
  const [isPicking, setIsPicking] = useState(false)
  const collect = useCollect(goods_id, goods)
  const { sureBuy } = useGoodsPurchase()
  const screen = useScreen()
  const { data } = goods
  // Links still lead here once it has ended, and the page may have been left open.
  const isOver = goods.state === 'ready' && !isAmong(data.activity_type, 'crowdfunding')
  // Keeps `loading` until the other page has taken over; with `ready`, the ended goods would show
  // for a moment, with a button to support them. `isOver` itself waits for `ready`, as there is no
  // activity type to judge before.
  const state = isOver ? 'loading' : goods.state
  useEffect(() => {
    // Replaces this page instead of opening another on top: going back would otherwise lead here
    // and straight forward again. It runs in an effect since navigating mustn't happen during
    // rendering.
    if (isOver) screen.replace('localECommerceGoodDetail', { goods_id, log_id })
  }, [isOver, screen, goods_id, log_id])

  // The page shows the first banner, and a press opens them all. With an empty list the press is
  // disabled, so the viewer never opens without a picture.
  const banners = listOf(data.banner_pic)
  const isCollected = isOne(data.is_collect)

  return (
    <View style={CommonStyles.container}>
      <Page {...goods} state={state} skeleton={<ImgContent width={750} height={576} />} style={styles.page}>
        <Pressable role="button" aria-label="查看大图" disabled={!banners.length} onPress={() => showPictures(banners)}>
          <Photo uri={banners[0]} style={styles.banner} />
        </Pressable>
        <View style={[card.column, styles.card]}>
          <Cut style={look.heading}>{data.goods_name}</Cut>
          {!!data.goods_label && <Text style={look.hint}>{data.goods_label}</Text>}
          <Price amount={data.goods_price} />
        </View>
        <Funding funding={data} />
        <SectionTitle leftTitle="众筹故事" />
        <Description detail={data.detail} />
      </Page>

      <CartButton style={styles.cart} />
      {state === 'ready' && (
        <DetailBar buttons={[{ title: '去支持', onPress: () => setIsPicking(true) }]}>
          <BarSign
            title="收藏"
            picture={isCollected ? '/LocalECommerce/myShop/collected.png' : '/LocalECommerce/myShop/collecting.png'}
            onPress={collect}
          />
          <BarSign title="分享" picture="/LocalECommerce/myShop/share.png" onPress={() => share(goods_id, data)} />
        </DetailBar>
      )}
      <SpecPickerModal
        modalVisible={isPicking}
        goods_id={goods_id}
        goodsInfo={data}
        clickCancel={() => setIsPicking(false)}
        jumpConfirmCoder={(choice) => {
          // Closed first, so that the picker isn't left open over this page while the purchase
          // goes on.
          setIsPicking(false)
          // `goods_id` follows the spread, so the id of the route wins over one in the data.
          sureBuy({ ...data, goods_id }, choice, { user_coupon_id: '' })
        }}
      />
    </View>
  )
}

/**
 * The one `linkUrl` serves both the shared link and the poster's code, so both lead to the same
 * goods, with their activity type. The pictures differ: the link takes `spec_pic`, the poster
 * `cover_pic`.
 */
function share(goods_id: Id, goods: Partial<FundedGoods>) {
  const { goods_name, goods_price, cover_pic, shop_name, shop_logo } = goods
  const linkUrl = SharePaths.getPath(16, { goods_id, good_type: goods.activity_type })
  const poster = { goods_name, goods_price, cover_pic, shop_name, shop_logo, shop_address: '' }
  openShareSheet({
    title: goods_name,
    des: '我发现了一个好东西，一起来看看吧~',
    imgPath: goods.spec_pic,
    linkUrl,
    share_module: ShareTitleKind.shops,
    posterData: { ...poster, type: 7, qrCodeKeywords: linkUrl },
    tokenParameter: { jump_id: goods_id, module_type: ShareTokenModule.goods },
  })
}

/**
 * The negative margin pulls the card up over the lower part of the banner. The banner's 576 is
 * also the height given to the skeleton, which keeps the layout steady when the goods arrive.
 * `card.raised` is spread last, so its fields win over the margins if they share a name.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: SW(140) },
  banner: { height: SW(576) },
  card: {
    marginTop: -SW(80),
    marginHorizontal: SW(30),
    ...card.raised,
  },
  cart: { position: 'absolute', right: SW(30), bottom: SH(150) },
})
