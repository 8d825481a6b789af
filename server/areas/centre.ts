// What a user has earned, and how many promotions there are to earn more.
import { HomeApi } from '@/api/HomeApi'
import { PromotionStatus } from '@/utils/numberings'
import { serveUser } from '../answers'
import { yuanText } from '../money'
import { promotionStatus } from '../records/promotions'
import { region } from '../region'
import { balanceOf } from '../state/wallet'

serveUser(HomeApi.getShopkeeperBalanceInfo, (_, user) => {
  const { earned, current, withdrawable } = balanceOf(user)
  return {
    total_revenue: yuanText(earned),
    current_balance: yuanText(current),
    withdrawal_balance: yuanText(withdrawable),
    job_activity_num: region.promotions.filter((one) => promotionStatus(one) === PromotionStatus.running).length,
  }
})
