/*
 * Answers the page of a second-hand post, looked up among the user's own posts or those on offer.
 */
import { SecondHandApi } from '../../src/api/SecondHandApi'
import { serve } from '../answers'
import { ownSecondhand, secondhandDetail, secondhandOnOffer } from '../records/secondhand'
import { byId } from '../region'

const AS_OWNER = '2'

serve(SecondHandApi.handGoodsDetailInfo, ({ goods_id, type, lng, lat }, user) => {
  // A request as owner without a user falls back to the posts on offer.
  const posts = user && type === AS_OWNER ? ownSecondhand(user) : secondhandOnOffer()
  return secondhandDetail(byId(posts, goods_id), user, lng, lat)
})
