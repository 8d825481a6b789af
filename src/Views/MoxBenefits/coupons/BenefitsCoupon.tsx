import { BenefitsApi } from '@/api/BenefitsApi'
import { TicketList } from '@/components/coupons/TicketList'
import { useGiveCoupon } from './useGiveCoupon'
import { useOwnTickets } from './useOwnTickets'
import { WelfareCouponCard } from './WelfareCouponCard'

export default function BenefitsCoupon() {
  const { tab, tickets } = useOwnTickets(BenefitsApi.myCouponList)
  const give = useGiveCoupon(tickets.refresh)
  return (
    <TicketList {...tickets} renderList={({ item }) => <WelfareCouponCard coupon={item} tab={tab} onGive={give} />} />
  )
}
