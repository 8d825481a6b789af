/*
 * Draws the panel laid over the lower edge of a fair's poster, with the terms of entry and the
 * button that accepts them. It decides nothing itself: `way` selects the rows and the button's
 * title, and a press is handed to `handlePromotion`.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { yuan } from '@/utils/values'
import type { Terms } from '../components/sales'
import type { wayIn } from './wayIn'

interface Props extends Terms {
  /**
   * Has to be worked out from the same price and count that are passed along. With '80.00' and 3
   * it is 'quota', and the panel shows 3次 and the hint that one entry is used up. With '80.00' and
   * 0 it is 'paid', and 0次, the price and the button for paying appear.
   */
  way: ReturnType<typeof wayIn>
  handlePromotion(): void
}

/** What it takes to join a fair. */
export const FairEntryDialog = ({ way, price, count, handlePromotion }: Props) => (
  <View style={styles.panel}>
    {way !== 'free' && count !== undefined && <Row title="账户剩余次数" value={`${count}次`} />}
    {way === 'quota' && <Text style={look.hint}>将消耗一次免费次数</Text>}
    {way === 'free' && count !== undefined && <Row title="本次入驻招聘会" value="免费" />}
    {way === 'paid' && <Row title="本次入驻招聘会" value={yuan(price, '￥')} />}
    <GuardedButton title={way === 'paid' ? '立即支付' : '立即参加'} uploadTo={handlePromotion} />
  </View>
)

/**
 * Takes finished text, so units and the currency sign are added by the caller.
 */
const Row = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.row}>
    <Text style={look.body}>{title}</Text>
    <Text style={look.price}>{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  panel: {
    gap: SW(24),
    marginTop: -SW(24), // over the poster
    padding: SW(30),
    paddingBottom: SW(40),
    borderTopLeftRadius: SW(24),
    borderTopRightRadius: SW(24),
    backgroundColor: color.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
