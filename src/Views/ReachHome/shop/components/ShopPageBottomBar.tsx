/*
 * Gives the shop's page its bottom bar: follow, share, call and chat. It loads nothing itself but
 * works on the page's own load of the shop, so a follow or a reload made here also shows in the
 * head above.
 */
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { FamilyShopApi } from '@/api/FamilyShopApi'
import { BarSign, DetailBar } from '@/components/bars/DetailBar'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { shareShop } from '@/components/shops/shareShop'
import type { Shop } from '@/components/shops/Shop'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import type { LoadState } from '@/hooks/useLoad'
import { useToggle, type Held } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { callPhone } from '@/utils/contact'
import { ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { isOne, type Id } from '@/utils/values'

/**
 * What sharing a shop needs besides the shop itself. The API function is passed uncalled, for
 * shareShop() to use.
 */
const SHARES = {
  page: 20,
  share_module: ShareTitleKind.homeServices,
  module_type: ShareTokenModule.homeServiceShop,
  record: FamilyEntryApi.addShareService,
}

interface Props {
  shop_id: Id
  /**
   * The page hands over its whole load, not just the data, because toggle() needs the held record
   * and follow() reloads it.
   */
  shop: Held<Shop> & { state: LoadState; reload(): void }
}

/** Ways to keep a shop and to reach it. Until it is here there is nothing to press. */
export function ShopPageBottomBar({ shop_id, shop }: Props) {
  const { data } = shop
  const act = useAction()
  const toggle = useToggle()
  // These returns stand below the hooks, as React needs the same hooks in each render while the
  // state goes from loading to ready. A failed shop has no bar at all; a loading one has it
  // without buttons.
  if (shop.state === 'failed') return null
  if (shop.state === 'loading') return <DetailBar buttons={[]} />

  const follow = () =>
    toggle(
      shop,
      'is_focus',
      () => FamilyShopApi.addUserFocusShop({ shop_id }),
      (_, { msg }) => {
        // The answer brings its own words, since the same request serves whichever way the follow
        // is switched.
        toast(msg)
        shop.reload() // counts its followers
      },
    )
  const call = () =>
    act(async () => {
      // A login is asked for only when there is a number to call. Without one, callPhone() is
      // reached directly with its message about the missing number, so nobody has to log in just
      // to learn that.
      if (!data.phone || (await askLogin({ source_page_title_login: '店铺详情' })))
        callPhone(data.phone, '暂未发现该店铺的手机号！')
    })
  // The shop's record travels with the chat, and userType comes after the spread so that it
  // overrides a field of that name.
  const chat = () =>
    act(() => openChat({ fromType: ChatFromType.homeServiceShop, id: shop_id, customData: { ...data, userType: 1 } }))

  return (
    <DetailBar
      buttons={[
        { title: '客服电话', ground: color.orange, onPress: call },
        { title: '在线客服', onPress: chat },
      ]}
    >
      <BarSign
        title="关注"
        picture={isOne(data.is_focus) ? '/zorGroup/collect_ok.png' : '/zorGroup/collect.png'}
        onPress={follow}
      />
      <BarSign
        title="分享"
        picture="/zorGroup/share.png"
        onPress={() => shareShop(shop_id, { ...data, name: `Ovani到家·${data.name}` }, SHARES)}
      />
    </DetailBar>
  )
}
