/*
 * Shows the shopping cart, grouped by shop, with rows that can be swiped to delete and a bar for
 * settling. `useCart` holds the data and does all the work: ticks, steps and deletions go to it,
 * and its new state comes back down through `cart`. The screen itself adds only the swiping and
 * the call to `refreshBackData` when it closes.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/components/bars/PageHeader'
import { EmptyView } from '@/components/basics/EmptyView'
import { Page } from '@/components/basics/Page'
import { OrderPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { Cut } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Mark } from '@/components/lists/selection'
import { SwipeDeleteRow } from '@/components/lists/SwipeDeleteRow'
import { useSwipes } from '@/components/lists/useSwipes'
import { Icon } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { isOne, listOf, type Id } from '@/utils/values'
import { linesOf, type CartShop } from './cart'
import { CartLineCard } from './components/CartLineCard'
import { useCart, type Cart } from './useCart'

interface Props {
  /**
   * Empty means the carts of all shops, which is also the default.
   */
  shop_id?: Id
  /** 1 = the cart of that one shop, 2 = the whole. */
  is_shop_cart?: Id
  /** Called when the screen closes. */
  refreshBackData?(): void
}

export default function LocalECommerceCar({ shop_id = '', is_shop_cart = 2, refreshBackData }: Props) {
  // The one instance for the whole screen. It is passed down as a prop, because a second call
  // would load and keep a cart of its own.
  const cart = useCart(shop_id, is_shop_cart)
  // The rows of all shops are handed over as one flat list, told apart by `cart_id`, so the swipes
  // are managed across shops. `scrollEnabled` goes to the page, to let the swipes hold its
  // scrolling.
  const { scrollEnabled, swipeOf } = useSwipes(linesOf(cart.shops), 'cart_id', cart.deleteCar)
  // An effect event sees the props of the latest render, so closing calls the current
  // `refreshBackData` and not the one from the first render.
  const closed = useEffectEvent(() => refreshBackData?.())
  // The work is in the cleanup: with no dependencies it runs when the screen unmounts, not after
  // each render. `void` drops the callback's result.
  useEffect(() => () => void closed(), [])

  // The header and the settle bar are siblings of `Page`, so they stay in place while the shops
  // scroll. `scrollEnabled` follows the spread of `cart.page` and so takes precedence. The bar
  // waits for the state `ready`, as before that there is neither a total nor a mark to show.
  return (
    <View style={styles.screen}>
      <PageHeader navTitle={t('shoppingCar')} showLeftBtn type={2} />
      <Page {...cart.page} scrollEnabled={scrollEnabled} skeleton={<OrderPlaceholder />} style={styles.page}>
        {!cart.shops.length && <EmptyView style={styles.empty} />}
        {cart.shops.map((shop) => (
          <View key={shop.shop_id} style={styles.shop}>
            <ShopHead shop={shop} onTick={() => cart.selectStore(shop)} />
            {listOf(shop.goods_info).map((line) => (
              <SwipeDeleteRow
                key={line.cart_id}
                btnType={1}
                rightBtnWidth={200}
                paddingLeftLength={-10}
                backgroundColor={color.inputBackground}
                {...swipeOf(line)}
              >
                <CartLineCard line={line} cart={cart} />
              </SwipeDeleteRow>
            ))}
          </View>
        ))}
      </Page>
      {cart.page.state === 'ready' && <SettleBar cart={cart} />}
    </View>
  )
}

/**
 * The mark ticks or unticks the whole shop, while the name beside it opens the shop's page. They
 * are separate touch areas, so visiting a shop doesn't change its ticks.
 */
const ShopHead = ({ shop, onTick }: { shop: CartShop; onTick(): void }) => (
  <View style={styles.head}>
    <Mark label={shop.shop_name} isChosen={isOne(shop.shop_is_select)} onPress={onTick} />
    <Pressable
      role="link"
      style={styles.shopLink}
      onPress={() => NavigationService.navigate('LocalECommerceUserShopDetail', { shop_id: shop.shop_id })}
    >
      <Icon picture="/LocalECommerce/user/myShop.png" width={32} />
      <Cut style={[look.cardTitle, styles.shrinks]}>{shop.shop_name}</Cut>
      <Icon picture="/common/more.png" width={14} height={24} />
    </Pressable>
  </View>
)

/**
 * The total is the server's own and isn't summed up here; the small print says that it excludes
 * delivery. The button can be pressed even with nothing ticked: `confirmTo` then answers with the
 * reason instead of going on.
 */
const SettleBar = ({ cart }: { cart: Cart }) => (
  <View style={styles.bar}>
    <Mark isChosen={cart.isAllTicked} onPress={cart.selectAllStore}>
      <Text style={look.body}>全选</Text>
    </Mark>
    <View style={styles.total}>
      <Text style={look.secondary}>
        合计：
        <Price amount={cart.totalPrice} />
      </Text>
      <Text style={look.time}>不含运费</Text>
    </View>
    <GuardedButton title="结算" width={200} uploadTo={cart.confirmTo} />
  </View>
)

/**
 * `shop` hides its overflow so that the swiped rows are clipped to its rounded corners. `shopLink`
 * and `shrinks` both need `flexShrink`, or a long shop name would push the arrow out of the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: { flexGrow: 1, gap: SW(20), padding: SW(20), backgroundColor: color.inputBackground },
  empty: { marginTop: SH(100) },
  shop: { paddingBottom: SW(10), borderRadius: SW(16), overflow: 'hidden', backgroundColor: color.white },
  head: { flexDirection: 'row', height: SH(84), paddingRight: SW(30) },
  shopLink: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SW(12) },
  shrinks: { flexShrink: 1 },
  bar: {
    flexDirection: 'row',
    height: SH(108),
    paddingLeft: SW(20),
    paddingRight: SW(30),
    borderTopWidth: 1,
    borderColor: color.borderBottomColor,
  },
  total: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', marginRight: SW(20) },
})
