// Goods that get cheaper when enough friends help.
import { GoodsApi } from '@/api/GoodsApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { assistanceOf, assistances, friendsMissing } from '../records/assistances'
import { goodsOnSale } from '../records/goods'
import { goodsDetail, paragraph, secondsUntil } from '../records/goodsDetail'
import { byId } from '../region'

serveUser(GoodsApi.getAssistanceInfo, ({ goods_id }, user) => {
  const goods = byId(goodsOnSale(), goods_id)
  const { friends, price, end_at } = goods.activity ?? {}
  if (!friends) throw new Refusal(2000, '该商品没有助力活动')
  const assistance = assistanceOf(user, goods)
  const missing = friendsMissing(assistance)
  const detail = goodsDetail(goods, user)
  const rules = [
    `1. 邀请${friends}位好友助力，即可以${price}元购买${goods.name}。`,
    '2. 每位好友只能为您助力一次，不能为自己助力。',
    '3. 请在活动结束前完成助力并下单，数量有限，售完为止。',
  ]
  // The spread comes first, so the keys below it replace those of the same name from goodsDetail.
  // With 3 friends wanted and 1 missing, complete_num is 2, and 2 / 3 is rounded down to 66%, so
  // 100% shows only once nobody is missing. is_complete follows the same number: 1 when none is
  // missing, otherwise 2.
  return {
    ...detail,
    assistance_id: assistance.id,
    share_pic: detail.cover_pic,
    end_time: secondsUntil(end_at),
    complete_num: friends - missing,
    surplus_num: missing,
    assistance_percentage: `${Math.floor(((friends - missing) / friends) * 100)}%`,
    is_complete: missing ? 2 : 1,
    help_notice_info: `<h3>助力规则</h3>${rules.map(paragraph).join('')}`,
    share_title: `帮我点一下，${price}元就能买到${goods.name}`,
    invite_join_title: `${goods.name}助力价${price}元，一起来参加吧`,
  }
})

// All refusals come before the push. That keeps helper_ids free of the owner and of duplicates,
// and lets nobody in once friendsMissing gives 0 or no time is left.
serveUser(GoodsApi.addHelpAssistance, ({ assistance_id }, user) => {
  const assistance = byId(assistances, assistance_id)
  if (assistance.user_id === user.id) throw new Refusal(2000, '不能为自己助力')
  if (assistance.helper_ids.includes(user.id)) throw new Refusal(2000, '您已经助力过了')
  if (!secondsUntil(assistance.goods.activity?.end_at)) throw new Refusal(2000, '助力活动已结束')
  if (!friendsMissing(assistance)) throw new Refusal(2000, '好友的助力已经完成了')
  assistance.helper_ids.push(user.id)
  return new TopLevel({ msg: '助力成功', data: null })
})
