import { post, special } from './client/operation'

export const ChatApi = {
  // Starting a chat, one function per kind of object
  getGoodsChatInfo: post<'to_user_id'>('hand/getGoodsChatInfo'),
  getSpecialServiceChatInfo: post<'service_id' | 'service_type' | 'type'>('service/getServiceChatInfo'),
  getCarChatInfo: post<'publish_id'>('car/getCarChatInfo'),
  getJobChatInfo: post<'type' | 'job_id' | 'resume_id' | 'firm_id'>('employment/getJobChatInfo'),
  getShopChatInfo: post<'type' | 'goods_id' | 'shop_id'>('shop/getShopChatInfo'),
  getServiceChatInfo: post<'type' | 'service_id' | 'shop_id' | 'user_id'>('family/getServiceChatInfo'),
  getDeliverChatInfo: post<'user_id'>('deliver/getDeliverChatInfo'),
  getHouseChatInfo: post<'type' | 'house_id'>('house/getHouseChatInfo'),
  getRentBuyChatInfo: post<'id'>('house/getRentBuyChatInfo'),
  getHouseAgentChatInfo: post<'agent_id' | 'type' | 'user_id' | 'intermediary_id'>('house/getHouseAgentChatInfo'),
  getServiceOrderChatInfo: post<'order_id' | 'type'>('service/getServiceOrderChatInfo'),
  getPushMessageChatInfo: post<'id'>('Common/getPushMessage'),

  // Messages
  messageBindTxFriend: post<'to_user_id'>('message/bindTxFriend'),
  sendMessage: post<'show_type' | 'to_user_id' | 'content' | 'band_id' | 'msg_type'>('message/sendMessage'),
  getUserMessageInfo: post<'page' | 'limit' | 'to_user_id'>('message/getUserMessageInfo'),
  getUserLastMessageInfo: post<'to_user_id' | 'last_id'>('message/getUserLastMessageInfo'),
  getUserBeforeMessageInfo: post<'to_user_id' | 'first_id'>('message/getUserBeforeMessageInfo'),
  editMessageReadStatus: post<'band_id'>('message/editMessageReadStatus'),
  getTxUnReadNum: post<'band_id'>('message/getTxUnReadNum'),
  messageGetMessageNoticeInfo: post('message/getMessageNoticeInfo'),
  getUserFriendList: post('message/getUserFriendList'),
  delUserFriende: post<'band_id'>('message/delUserFriend'),
  createImUserId: post('Common/createImUserId'),

  // The chat provider's own server
  chatRoomAddress: special<'roomid' | 'accid' | 'clienttype' | 'clientip'>('/nimserver/chatroom/requestAddr.action', { service: 'chatRooms' }),
}
