import { BenefitsApi } from '@/api/BenefitsApi'
import { TicketList } from '@/components/coupons/TicketList'
import { useOwnTickets } from './useOwnTickets'
import { WelfareVoucherCard } from './WelfareVoucherCard'

export default function BenefitsVoucher() {
  const { tab, tickets } = useOwnTickets(BenefitsApi.myVoucherList)
  return <TicketList {...tickets} renderList={({ item }) => <WelfareVoucherCard voucher={item} tab={tab} />} />
}
