import { CommonApi } from '@/api/CommonApi'
import { FamilyEntryApi } from '@/api/FamilyEntryApi'
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ShopEntryApi } from '@/api/ShopEntryApi'
import { Review, SellerType } from '@/utils/numberings'
import { pageOf, Refusal, said, serveUser, TopLevel } from '../answers'
import { depositOf, takeDeposit, type SellerLine } from '../state/deposits'
import { yuanText } from '../money'
import { charge } from '../state/payments'
import { timeOf, timeText } from '../region'

const LINES = Object.keys(SellerType) as SellerLine[]

/** Whatever is neither a shop's nor for home services is for professional ones. */
const lineOf = (type: string) => LINES.find((line) => String(SellerType[line]) === type) ?? 'professional'

serveUser(CommonApi.getMarginInfo, ({ type }, user) => {
  const { asked } = depositOf(lineOf(type), user)
  return { margin_fee: yuanText(asked), is_margin: asked ? 1 : 2 }
})

serveUser(ProfessionalServicesApi.getDepositLogList, ({ page, limit, shop_type }, user) => {
  const { held, refund, log } = depositOf(lineOf(shop_type), user)
  const rows = log.map(({ title, cents, at }) => ({
    title,
    log_time: timeText(timeOf(at)),
    deposit_money: `${cents > 0 ? '+' : ''}${yuanText(cents)}`,
  }))
  const { list } = pageOf(rows, page, limit).inData
  const state = {
    is_deposit: held ? 1 : 2,
    deposit_money: yuanText(held),
    is_apply_refund: refund ? 1 : 2,
    examine_status: refund ?? 0,
  }
  return new TopLevel({ data: { ...state, list }, count: rows.length })
})

const payments = {
  shops: ShopEntryApi.shopPayMargin,
  homeServices: FamilyEntryApi.ReachShopPayMargin,
  professional: ProfessionalServicesApi.toPayDeposit,
}

for (const line of LINES)
  serveUser(payments[line], ({ pay_type }, user) => {
    const deposit = depositOf(line, user)
    if (!deposit.asked) throw new Refusal(2000, '平台没有要求您缴纳保证金')
    if (deposit.held) throw new Refusal(2000, '您已缴纳保证金，无需重复缴纳')
    return charge(pay_type, {
      // A key can be paid once. After a refund the log is longer, so the deposit can be paid again.
      key: `deposit ${line} ${user.id} ${deposit.log.length}`,
      title: '保证金',
      cents: deposit.asked,
      onNotice: () => takeDeposit(deposit),
    })
  })

serveUser(ProfessionalServicesApi.refundServiceDeposit, ({ shop_type }, user) => {
  const deposit = depositOf(lineOf(shop_type), user)
  if (!deposit.held) throw new Refusal(2000, '您还没有缴纳保证金')
  if (deposit.refund === Review.waiting) throw new Refusal(2000, '退还申请正在审核，请耐心等待')
  deposit.refund = Review.waiting
  return said('已申请退还保证金，请等待审核')
})
