import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { Ticket } from '@/components/coupons/Ticket'
import { TicketList } from '@/components/coupons/TicketList'
import { Carousel } from '@/components/media/Carousel'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { CouponStatus } from '@/utils/numberings'
import { lineOf, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { voucherLook } from './ticketLooks'
import { STATUS_TABS } from './useOwnTickets'

/** The vouchers that the user has bought, only to look at. */
export default function BenefitsExchangeOrder() {
  const [shown, setShown] = useState(0)
  return (
    <>
      <TopTabList
        TopTabList={STATUS_TABS}
        activeIndex={STATUS_TABS[shown].type_id}
        handleClick={(status) => setShown(STATUS_TABS.findIndex(({ type_id }) => type_id === status))}
      />
      <Carousel
        items={STATUS_TABS}
        first={shown}
        onTurn={setShown}
        style={styles.pages}
        renderPage={({ type_id }, i) => <BoughtVouchers status={type_id} isShown={i === shown} />}
      />
    </>
  )
}

interface BoughtVoucher {
  user_coupon_id?: Id
  voucher_money: Id
  /** What it can be used on. */
  use_class: string
  use_start_time: string
  use_end_time: string
  buy_money: string
}

function BoughtVouchers({ status, isShown }: { status: number; isShown: boolean }) {
  const vouchers = usePagedList(
    (page, limit) => BenefitsApi.myVoucherList<BoughtVoucher[]>({ page, limit, coupon_status: status }),
    [status],
    { id: 'user_coupon_id', when: isShown },
  )
  const { ground, stamp } = voucherLook({}, status)
  return (
    <TicketList
      {...vouchers}
      renderList={({ item: { voucher_money, use_class, use_start_time, use_end_time, buy_money } }) => (
        <Ticket
          coupon={{ coupon_money: voucher_money, coupon_title: use_class }}
          ground={ground}
          stamp={stamp}
          unit={t('yuan')}
          validity={[use_start_time, use_end_time].filter(Boolean).join('--')}
        >
          <Text style={[look.hint, styles.price]}>{buy_money}</Text>
          <Text style={[look.hint, styles.toUse, status === CouponStatus.usable && styles.usable]}>{t('toUse')}</Text>
        </Ticket>
      )}
    />
  )
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  price: { flex: 1 },
  toUse: {
    paddingHorizontal: SW(22),
    borderWidth: 1,
    borderColor: color.btnBorderColor,
    borderRadius: SW(24),
    lineHeight: lineOf(SW(48)),
    color: color.btnBorderColor,
  },
  usable: { borderColor: color.orange, color: color.orange },
})
