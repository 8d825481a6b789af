/** These texts are agreed on: keep also those that no screen shows yet. */
export const secondHandMarket = {
  SMhome: ['二手市场', 'secondhand market'],
  search: ['搜索', 'search'],
  goodsDetail: ['商品详情', 'Goods Detail'],
  comment: ['评论', 'comment'],
  report: ['举报', 'report'],
  sure: ['确定', 'Sure'],
  notice: ['须知', 'Notice to issue'],
  myCollect: ['我的收藏', 'My Collect'],
  myRelease: ['我的发布', 'My release'],
  browerLog: ['浏览记录', 'Browsing history'],
  no: ['否', 'no'],
  yes: ['是', 'yes'],
  postingDetails: ['发布详情', 'Posting Details'],
}
