export const MyOrder = {
  all: ['全部', 'all'],
  toBePaid: ['待支付', 'To be paid'],
  toBeDelivered: ['待发货', 'To be delivered'],
  goodsToBeReceived: ['待收货', 'Goods to be received'],
  toBeUsed: ['待使用', 'To be used'],
  completed: ['已完成', 'Completed'],
  cancelled: ['已取消', 'Cancelled'],
  inUse: ['使用中', 'In use'],
  expired: ['已过期', 'Expired'],
}
