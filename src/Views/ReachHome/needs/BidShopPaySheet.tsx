/*
 * Shows the offers for a need in a bottom sheet, each with its bounty, its extra price and a
 * button to pay. The sheet holds no state and starts no payment itself: a press reports the chosen
 * bid to the owner. Going back and pressing outside both call closePayment.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FilledPill } from '@/components/buttons/small'
import { card, Cut, joined } from '@/components/cards/listing'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { yuan, type Id } from '@/utils/values'
import type { NeedBid } from './NeedOrder'

interface Props {
  /**
   * The order of the list is the order of the rows, and bid.id is the key. A missing deal count
   * shows as 0, while a missing score leaves just its label.
   */
  list: NeedBid[]
  /** Its owner closes the sheet. */
  paySelectItem(id: Id, difference_price?: Id): void
  closePayment(): void
}

/** The shops that would take a need, each to be paid what it asks for on top. */
export const BidShopPaySheet = ({ list, paySelectItem, closePayment }: Props) => (
  <BottomSheet opacity={0.5} style={styles.sheet} onBack={closePayment} onOutside={closePayment}>
    <ScrollView contentContainerStyle={styles.rows}>
      {list.map((bid) => (
        <View key={bid.id} style={styles.row}>
          <Photo uri={bid.logo} name={bid.name} style={styles.logo} />
          <View style={card.beside}>
            <Cut style={look.cardTitle}>{bid.name}</Cut>
            <Text style={look.secondary}>
              {joined('    ', `赏金：${yuan(bid.need_price)}`, `加赏金：${yuan(bid.difference_price)}`)}
            </Text>
            <Text style={look.hint}>
              {joined('    ', `订单量：${bid.sum_deal_num ?? 0}`, `好评：${bid.shop_score ?? ''}`)}
            </Text>
            <View style={styles.foot}>
              <FilledPill title={t('payNow')} onPress={() => paySelectItem(bid.id, bid.difference_price)} />
            </View>
          </View>
        </View>
      ))}
    </ScrollView>
  </BottomSheet>
)

/**
 * The sheet grows with its rows between the two heights. Beyond the upper one the ScrollView
 * inside lets the user reach the rest.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: SH(300), maxHeight: SH(900) },
  rows: { gap: SW(20), padding: SW(30) },
  row: {
    flexDirection: 'row',
    gap: SW(20),
    padding: SW(20),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
  foot: { alignItems: 'flex-end' },
  logo: { width: SW(96), height: SW(96), borderRadius: SW(48) },
})
