import { useState } from 'react'
import { ChatFromType, type ChatSubject } from '@/components/chat/openChat'
import { ChatMsgType } from '@/utils/ChatMsgType'
import { int } from '@/utils/values'
import type { Chat } from './components/ChatBody'
import type { ChatCard } from './message'

/** What a shop's record has besides, and no card shows. */
const BESIDES = [
  'price_notice_info',
  'shop_logo',
  'goods_help_cover',
  'price_notice_title',
  'showAssistanceImage',
  'banner_pic',
  'show_name',
  'is_suit',
  'contain_goods_list',
  'detail',
  'create_time',
  'update_time',
  'activity_id',
  'assistance_discount_money',
  'shop_score',
  'add_display_location_type',
  'is_collect',
  'is_shop_publish',
  'assistance_notice',
  'invite_join_title',
  'buy_notice',
  'share_user_pic',
  'share_user_name',
  'is_start_assistance',
  'threshold_fee',
  'examine_reason',
  'favorable_rate',
]

/** The object of a chat as a card. The caller's record stays as it is. */
function itemCardOf({ fromType, customData }: Pick<ChatSubject, 'fromType' | 'customData'>): ChatCard {
  const card: ChatCard = { ...customData, fromType: int(fromType), autoSendMsg: false }
  if (card.fromType === ChatFromType.shop) for (const field of BESIDES) delete card[field]
  return card
}

/** The object's card lies ready until it is sent or put away. */
export function useItemCard(subject: ChatSubject & { infoShow?: boolean }, sendMsg: Chat['sendMsg']) {
  const [isShown, setIsShown] = useState(!!subject.infoShow)
  const card = itemCardOf(subject)

  async function send() {
    setIsShown(false)
    if ((await sendMsg(ChatMsgType.card, card)) === 'failed') setIsShown(true)
  }
  return { card, isShown, send, hide: () => setIsShown(false) }
}
