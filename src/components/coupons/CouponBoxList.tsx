import { StyleSheet, View } from 'react-native'
import type { Operation } from '@/api/client/operation'
import { usePagedList } from '@/hooks/usePagedList'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, yuan } from '@/utils/values'
import { ImgContent, Paragraph } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { OutlinedPill } from '../buttons/small'
import { Ground } from '../media/Picture'
import type { BoxLink } from './CouponBoxPage'
import { TicketList } from './TicketList'
import { BoxFee, type CouponBoxRecord } from './useTakeBox'

interface Props {
  ask: Operation<'page' | 'limit'>
  take(box: CouponBoxRecord): void
  open(box: BoxLink): void
}

/** The coupon boxes that a line offers. */
export function CouponBoxList({ ask, take, open }: Props) {
  const boxes = usePagedList((page, limit) => ask<CouponBoxRecord[]>({ page, limit }), [ask], { id: 'coupon_box_id' })
  return (
    <TicketList
      {...boxes}
      skeleton={
        <View style={styles.card}>
          <View style={styles.texts}>
            <Paragraph widths={[60, 90, 40]} />
          </View>
          <ImgContent width={216} height={170} radius={12} />
        </View>
      }
      renderList={({ item }) => <BoxCard box={item} take={take} open={open} />}
    />
  )
}

const GAP = '\u00a0'.repeat(6)

function BoxCard({ box, take, open }: { box: CouponBoxRecord } & Omit<Props, 'ask'>) {
  const { coupon_box_id = '', is_fee = '' } = box
  const offer = int(is_fee) === BoxFee.free ? '免费领取' : int(is_fee) === BoxFee.sold && yuan(box.box_price, '购买¥')
  return (
    <Pressable role="link" style={styles.card} onPress={() => open({ coupon_box_id, is_fee })}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={look.heading}>
          {box.box_name}
        </Text>
        <Text numberOfLines={2} style={look.hint}>
          {box.box_desc}
        </Text>
        <Text style={[look.secondary, styles.counts]}>
          优惠券：{box.coupon_num}
          {GAP}代金券：{box.cash_coupon_num}
        </Text>
      </View>
      <View style={styles.worth}>
        <Ground picture="/LocalECommerce/user/couponBoxBack.png" />
        <Text numberOfLines={1} style={look.price}>
          {box.count_price}元
        </Text>
        {offer && <OutlinedPill title={offer} tint={color.orange} onPress={() => take(box)} />}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SW(20), padding: SW(24), borderRadius: SW(12), backgroundColor: color.white },
  texts: { flex: 1, gap: SW(8) },
  counts: { marginTop: 'auto' },
  worth: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SW(14),
    minWidth: SW(216),
    minHeight: SW(170),
    paddingHorizontal: SW(12),
  },
})
