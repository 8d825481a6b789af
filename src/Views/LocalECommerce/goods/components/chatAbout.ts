import { ChatFromType, openChat } from '@/components/chat/openChat'
import type { Id } from '@/utils/values'
import type { GoodsRecord } from '../GoodsRecord'

/** Within a deed: opens the chat with the shop, where the goods' card lies ready to be sent. */
export const chatAbout = (goods: GoodsRecord & { goods_id: Id }) =>
  openChat({
    fromType: ChatFromType.shop,
    id: goods.goods_id,
    infoShow: true,
    customData: { ...goods, cover_pic: goods.spec_pic, shopFromType: 1, detail: '', buy_notice: '' },
  })
