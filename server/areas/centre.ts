// What a user has earned, and how many promotions there are to earn more.
import { HomeApi } from '../../src/api/HomeApi'
import { serveUser } from '../answers'
import { yuanText } from '../money'
import { balanceOf } from '../wallet'

serveUser(HomeApi.getShopkeeperBalanceInfo, (_, user) => {
  const { earned, current, withdrawable } = balanceOf(user)
  return {
    total_revenue: yuanText(earned),
    current_balance: yuanText(current),
    withdrawal_balance: yuanText(withdrawable),
    job_activity_num: user.role === 'shopkeeper' ? 3 : 0,
  }
})
