// The way of a user's money to their WeChat.
import { HomeApi } from '@/api/HomeApi'
import { isLinked } from '../state/accounts'
import { Refusal, said, serveUser } from '../answers'
import { centsOf, yuanText } from '../money'
import { checkWithdrawal, withdraw } from '../state/wallet'

const CHECKS_ONLY = 2

/** WeChat's part of larger amounts, in cents. */
const feeOf = (cents: number) => (cents > 10_000 ? Math.ceil(cents * 0.01) : 0)

// One handler serves both the check and the application. What it does depends on
// `is_check_threshold`, not on which of the two was called.
serveUser([HomeApi.checkWithdraw, HomeApi.applyWithdraw], ({ money, is_check_threshold }, user) => {
  if (!isLinked('wechat', user)) throw new Refusal(2000, '请先绑定微信，再来提现')
  const cents = centsOf(money)
  // With anything but 2, a missing value included, the money is really withdrawn.
  if (Number(is_check_threshold) !== CHECKS_ONLY) {
    withdraw(user, cents)
    return said('提现申请已提交，预计1-3个工作日到账')
  }
  checkWithdrawal(user, cents)
  const fee = feeOf(cents)
  // The fee reaches the app as the data of a refusal. For 20000 cents it is 200, which leaves
  // 19800. Up to 10000 there is none, and the handler ends without a value.
  if (fee) throw new Refusal(1302, '', { threshold_fee: yuanText(fee), tx_money: yuanText(cents - fee) })
})
