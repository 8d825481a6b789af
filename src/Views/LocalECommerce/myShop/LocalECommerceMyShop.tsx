import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '../../../api/GoodsApi'
import { ShopClassifyApi } from '../../../api/ShopClassifyApi'
import { PageHeader } from '../../../components/bars/PageHeader'
import { FailedView } from '../../../components/basics/EmptyView'
import { Page } from '../../../components/basics/Page'
import { ImgContent } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { PictureButton } from '../../../components/buttons/PictureButton'
import { PageGround } from '../../../components/media/Picture'
import { ShopAddress } from '../../../components/shops/ShopAddress'
import { ShopFacts } from '../../../components/shops/ShopFacts'
import { ShopPictures } from '../../../components/shops/ShopPictures'
import { ShopSummary } from '../../../components/shops/ShopSummary'
import { useLoad } from '../../../hooks/useLoad'
import { useCloseWhenGone } from '../../../hooks/useScreen'
import { t } from '../../../i18n'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { WriteOffKind } from '../../../utils/numberings'
import { ST, SW } from '../../../utils/ScreenUtils'
import type { ShopEntry } from '../../../utils/shopEntry'
import { int, isOne } from '../../../utils/values'
import type { SellerShop } from './SellerShop'
import { ShopMenus } from './ShopMenus'
import { useDues } from './useDues'

const { navigate } = NavigationService

/** Where owner and staff run a shop for goods. Whoever has none is sent away. */
export default function LocalECommerceMyShop() {
  const shop = useLoad(() => GoodsApi.getShopDetailInfo<SellerShop>({ shop_id: '', type: 2 }), [], { onReturn: true })
  const entry = useLoad(() => ShopClassifyApi.shopExamineStatusInfo<ShopEntry>(), [], { onReturn: true })
  const isGone = useCloseWhenGone(shop.code)
  useDues(entry.data, reload)

  function reload() {
    shop.reload()
    entry.reload()
  }
  return (
    <View style={styles.screen}>
      <PageGround picture="/LocalECommerce/myShop/shopBg.png" height={256} resizeMode="cover" />
      <PageHeader navTitle={t('myShop')} showLeftBtn type={1} />
      <Page
        isClear
        {...shop}
        state={isGone ? 'loading' : shop.state}
        reload={reload}
        skeleton={<Skeleton />}
        style={styles.page}
      >
        <Card shop={shop.data} hasDeposit={isOne(entry.data.is_pay_margin)} />
        <About shop={shop.data} />
        {entry.state === 'ready' && <ShopMenus shop={shop.data} entry={entry.data} />}
        {entry.state === 'loading' && <ImgContent width={690} height={240} radius={16} />}
        {entry.state === 'failed' && <FailedView isSmall {...entry.page} style={[styles.card, styles.failed]} />}
      </Page>
      <PictureButton
        label="扫码核销"
        picture="/LocalECommerce/myShop/scanVerification.png"
        width={750}
        height={98}
        onPress={() => navigate('LocalECommerceWriteOffQRCode', { type: WriteOffKind.goods })}
      />
    </View>
  )
}

/** How the shop stands: what it is called, earns and has. */
const Card = ({ shop, hasDeposit }: { shop: SellerShop; hasDeposit: boolean }) => (
  <View style={[styles.card, styles.facts]}>
    <ShopFacts shop={shop} hasDeposit={hasDeposit} tint={color.orange} />
    {int(shop.entry_fee_expire_time) > 0 && (
      <Text style={[look.body, styles.line]}>有效期：{shop.entry_fee_expire_time}</Text>
    )}
    <ShopSummary shop={shop} called="商品数量" />
  </View>
)

/** What its buyers are told. */
const About = ({ shop }: { shop: SellerShop }) => (
  <View style={[styles.card, styles.about]}>
    <Text style={[look.body, styles.line]}>营业时间：{shop.business_time}</Text>
    <ShopAddress shop={shop} />
    <ShopPictures {...shop} licences={shop.license_pic} />
  </View>
)

const Skeleton = () => (
  <>
    {[380, 520, 240].map((height) => (
      <ImgContent key={height} width={690} height={height} radius={16} />
    ))}
  </>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.inputBackground },
  page: { gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(20) },
  card: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  failed: { paddingVertical: SW(30) },
  facts: { paddingHorizontal: SW(24) },
  about: { gap: SW(24), padding: SW(24) },
  line: { lineHeight: ST(40) },
})
