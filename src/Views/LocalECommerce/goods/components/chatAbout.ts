import { ChatApi } from '../../../../api/ChatApi'
import { NavigationService } from '../../../../router/NavigationService'
import type { Screen } from '../../../../router/screens'
import type { Id } from '../../../../utils/values'
import type { GoodsRecord } from '../GoodsRecord'

/** Within a deed: opens the chat with the shop, where the goods' card lies ready to be sent. */
export async function chatAbout(goods: GoodsRecord & { goods_id: Id }, from: Screen) {
  const answer = await ChatApi.getShopChatInfo({ type: 1, goods_id: goods.goods_id })
  if (answer.code === 200 && from.isOnTop())
    NavigationService.navigate('ChatPages', {
      fromType: 5,
      id: goods.goods_id,
      infoShow: true,
      notDisconnect: false,
      customData: { ...goods, cover_pic: goods.spec_pic, shopFromType: 1, detail: '', buy_notice: '' },
    })
  return answer
}
