/*
 * Fetches the shops behind an order, offers a call or a chat with the first, and opens the chat if
 * that is chosen. A call is made from the sheet itself, so the sheet's answer only has to say
 * whether to chat.
 */
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { ChatFromType, openChat } from '@/components/chat/openChat'
import { OptionSheet } from '@/components/dialogs/OptionSheet'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { present } from '@/hooks/present'
import { rowsOf } from '@/hooks/rows'
import type { Screen } from '@/router/screens'
import type { Id } from '@/utils/values'

const WAYS = ['电话联系', '在线咨询', '取消'].map((name, at) => ({ id: at + 1, name }))
/**
 * CALL and CHAT are positions in WAYS counted from 0, not the ids, which start at 1. Reordering
 * the names changes what they mean.
 */
const CALL = 0
const CHAT = 1

/** The sheet stays up during a call. */
const wantsChat = (phone?: string) =>
  present<boolean>(
    (answer) => (
      <OptionSheet
        modalVisible
        list={WAYS}
        handleClickOpt={(way) => (way === CALL ? playReallyCall(phone) : answer(way === CHAT))}
        handleClickCancel={() => answer(false)}
      />
    ),
    false,
  )

/** Within a deed: lets the buyer call an order's first shop or chat with it. */
export async function contactShop(order_id: Id, from: Screen) {
  const shops = await GoodsOrderApi.getContactShopList<{ shop_id: Id; phone?: string }[]>({ order_id })
  const [shop] = rowsOf(shops)
  // Short-circuiting keeps the sheet last: it opens only for a good answer with a shop while the
  // screen is still on top. Each other outcome, 取消 included, returns the shops' answer.
  if (shops.code !== 200 || !shop || !from.isOnTop() || !(await wantsChat(shop.phone))) return shops

  return openChat({ fromType: ChatFromType.shop, id: shop.shop_id, customData: { ...shop, shopFromType: 2 } })
}
