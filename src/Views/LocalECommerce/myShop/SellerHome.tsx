/*
 * Lays out the page on which a shop is run: its facts, address and pictures, then the menus handed
 * in as `children`, and below them a button that leads to the page for write-off codes. Two loads
 * meet here. `shop` decides what the page as a whole shows, `rights` only whether the menus
 * appear, so a failure of the second leaves the shop's facts readable. What differs between kinds
 * of shop comes in through the props.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { PageHeader } from '@/components/bars/PageHeader'
import { FailedView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { PageGround } from '@/components/media/Picture'
import { ShopAddress } from '@/components/shops/ShopAddress'
import { ShopFacts } from '@/components/shops/ShopFacts'
import { ShopPictures } from '@/components/shops/ShopPictures'
import { ShopSummary } from '@/components/shops/ShopSummary'
import type { useLoad } from '@/hooks/useLoad'
import { useCloseWhenGone } from '@/hooks/useScreen'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, CommonStyles, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { ShopKind } from '../components/shopKinds'
import type { SellerShop } from './SellerShop'

interface Props {
  /**
   * Read only for its `userStatus`, which tells the page for codes what kind of shop it works for.
   */
  kind: ShopKind
  /**
   * The whole load and not just its data: `Page` needs its state, and `code` tells whether there
   * is a shop at all.
   */
  shop: ReturnType<typeof useLoad<Answer<SellerShop>>>
  /** Tells who the user is in the shop. Until then there are no menus. */
  rights: Pick<ReturnType<typeof useLoad>, 'state' | 'page'>
  /** Loads both again. */
  reload(): void
  /** What the shop's offers are called. */
  offers: string
  /**
   * A goods shop passes its `license_pic`, a service shop its `qualification`.
   */
  licences?: string[]
  /**
   * Service shops leave it undefined.
   */
  hasDeposit?: boolean
  /** The menus. */
  children: ReactNode
}

/** Where owner and staff run a shop. Whoever has none is sent away. */
export function SellerHome({ kind, shop, rights, reload, offers, licences, hasDeposit, children }: Props) {
  // While the user is being sent away, the page is held at 'loading', so the skeleton stays up
  // instead of a failure that is about to vanish.
  const isGone = useCloseWhenGone(shop.code)
  const { data } = shop
  // In `Page` the spread of `shop` has to stand before `state` and `reload`, which replace the
  // load's own. Otherwise a retry would load the shop again but not the rights. The line with the
  // last paid day is left out for 0, which means that there is no end.
  return (
    <View style={CommonStyles.greyContainer}>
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
        <View style={[styles.card, styles.facts]}>
          <ShopFacts shop={data} hasDeposit={hasDeposit} tint={color.orange} />
          {int(data.entry_fee_expire_time) > 0 && (
            <Text style={[look.body, styles.line]}>有效期：{data.entry_fee_expire_time}</Text>
          )}
          <ShopSummary shop={data} called={offers} />
        </View>
        <View style={[styles.card, styles.about]}>
          <Text style={[look.body, styles.line]}>营业时间：{data.business_time}</Text>
          <ShopAddress shop={data} />
          <ShopPictures {...data} licences={licences} />
        </View>
        {rights.state === 'ready' && children}
        {rights.state === 'loading' && <ImgContent width={690} height={240} radius={16} />}
        {rights.state === 'failed' && <FailedView isSmall {...rights.page} style={[styles.card, styles.failed]} />}
      </Page>
      <PictureButton
        label="扫码核销"
        picture="/LocalECommerce/myShop/scanVerification.png"
        width={750}
        height={98}
        onPress={() => NavigationService.navigate('LocalECommerceWriteOffQRCode', { type: kind.userStatus })}
      />
    </View>
  )
}

/**
 * Three blocks stand in for the facts, the part about the shop and the menus. The last has the
 * height of the block that stands for the menus while only `rights` is loading. Heights serve as
 * keys, so no two may be equal.
 */
const Skeleton = () => (
  <>
    {[380, 520, 240].map((height) => (
      <ImgContent key={height} width={690} height={height} radius={16} />
    ))}
  </>
)

const styles = StyleSheet.create({
  page: { gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(20) },
  card: { borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  failed: { paddingVertical: SW(30) },
  facts: { paddingHorizontal: SW(24) },
  about: { gap: SW(24), padding: SW(24) },
  line: { lineHeight: ST(40) },
})
