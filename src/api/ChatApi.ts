import { post, special } from './client/operation'

export const ChatApi = {
  // Starting a chat, one function per kind of object
  getGoodsChatInfo: post('hand/getGoodsChatInfo', 'to_user_id'),
  getSpecialServiceChatInfo: post('service/getServiceChatInfo', 'service_id', 'service_type', 'type'),
  getCarChatInfo: post('car/getCarChatInfo', 'publish_id'),
  getJobChatInfo: post('employment/getJobChatInfo', 'type', 'job_id', 'resume_id', 'firm_id'),
  getShopChatInfo: post('shop/getShopChatInfo', 'type', 'goods_id', 'shop_id'),
  getServiceChatInfo: post('family/getServiceChatInfo', 'type', 'service_id', 'shop_id', 'user_id'),
  getDeliverChatInfo: post('deliver/getDeliverChatInfo', 'user_id'),
  getHouseChatInfo: post('house/getHouseChatInfo', 'type', 'house_id'),
  getRentBuyChatInfo: post('house/getRentBuyChatInfo', 'id'),
  getHouseAgentChatInfo: post('house/getHouseAgentChatInfo', 'agent_id', 'type', 'user_id', 'intermediary_id'),
  getServiceOrderChatInfo: post('service/getServiceOrderChatInfo', 'order_id', 'type'),
  getPushMessageChatInfo: post('Common/getPushMessage', 'id'),

  // Messages
  messageBindTxFriend: post('message/bindTxFriend', 'to_user_id'),
  sendMessage: post('message/sendMessage', 'show_type', 'to_user_id', 'content', 'band_id', 'msg_type'),
  getUserMessageInfo: post('message/getUserMessageInfo', 'page', 'limit', 'to_user_id'),
  getUserLastMessageInfo: post('message/getUserLastMessageInfo', 'to_user_id', 'last_id'),
  getUserBeforeMessageInfo: post('message/getUserBeforeMessageInfo', 'to_user_id', 'first_id'),
  editMessageReadStatus: post('message/editMessageReadStatus', 'band_id'),
  getTxUnReadNum: post('message/getTxUnReadNum', 'band_id'),
  messageGetMessageNoticeInfo: post('message/getMessageNoticeInfo'),
  getUserFriendList: post('message/getUserFriendList'),
  delUserFriende: post('message/delUserFriend', 'band_id'),
  createImUserId: post('Common/createImUserId'),

  // The chat provider's own server
  chatRoomAddress: special('/nimserver/chatroom/requestAddr.action', ['roomid', 'accid', 'clienttype', 'clientip'], { service: 'chatRooms' }),
}
