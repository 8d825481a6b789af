export const CommonPage = {
  selectVehicle: ['选择车型', 'select vehicle model'],
  map: ['地图', 'Map'],
  paymentOrder: ['支付订单', 'payment order'],
  SecurityDeposit: ['保证金', 'security deposit'],
  chat: ['聊天', 'chat'],
  selectPlatform: ['选择地区', 'select platform'],
  SystemMsg: ['系统消息', 'system message'],
}
