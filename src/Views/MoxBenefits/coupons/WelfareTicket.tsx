import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { useRest } from '@/components/buttons/useRest'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { rangeOf, Ticket } from '@/components/coupons/Ticket'
import { Icon } from '@/components/media/Picture'
import { color, look } from '@/styles'
import { CouponStatus, ShopOrFamily } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int } from '@/utils/values'
import type { TicketDeed, TicketLook } from './ticketLooks'

interface Props {
  ticket: CouponRecord
  /** The `CouponStatus` under whose tab it stands, if any. */
  tab?: number
  looks: TicketLook
  unit: string
  /** What it takes to use it, or its price. */
  condition: string
  tint: string
  /** A button whose deed is missing isn't shown. */
  deeds: Partial<Record<TicketDeed, () => void>>
}

/** A coupon or a voucher with what can be done with it. */
export function WelfareTicket({ ticket, tab, looks, unit, condition, tint, deeds }: Props) {
  const { shop_or_family, use_time, get_time } = ticket
  const { ground, stamp, buttons } = looks
  const isResting = useRest(buttons.map(({ title }) => title).join())
  return (
    <Ticket
      coupon={ticket}
      ground={ground}
      stamp={stamp}
      unit={unit}
      condition={[condition, rangeOf(ticket)].filter(Boolean).join('\n')}
      validity={use_time || get_time}
    >
      <LineBadge line={int(shop_or_family)} isGrey={!!tab && tab !== CouponStatus.usable} />
      {buttons.map(({ title, deed }) => {
        if (!deed) return <OutlinedPill key={title} title={title} />
        const run = deeds[deed]
        const ink = deed === 'give' ? color.textGrayColorTwo : tint
        return run && <OutlinedPill key={title} title={title} tint={ink} onPress={() => isResting || run()} />
      })}
    </Ticket>
  )
}

const LINES = new Map<number, { name: string; picture: string }>([
  [ShopOrFamily.shops, { name: '商业街', picture: 'shop' }],
  [ShopOrFamily.homeServices, { name: 'Ovani到家', picture: 'reachHome' }],
])

/** Where it can be used. */
function LineBadge({ line, isGrey }: { line: number; isGrey: boolean }) {
  const badge = LINES.get(line)
  return (
    badge && (
      <View style={styles.badge}>
        <Icon picture={`/moxBenefits/${badge.picture}${isGrey ? 1 : 2}.png`} width={26} height={24} />
        <Text style={look.hint}>{badge.name}</Text>
      </View>
    )
  )
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: SW(8) },
})
