/*
 * Turns the offers for a need into rows with the shop's logo, name, score and extra price. It
 * returns a bare array, so the caller supplies the container, and an empty list draws nothing. The
 * bid's id is the row's key and must be unique in the list.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { FilledPill } from '@/components/buttons/small'
import { card, Cut } from '@/components/cards/listing'
import { Photo } from '@/components/media/Picture'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { yuan } from '@/utils/values'
import type { NeedBid } from './NeedOrder'

interface Props {
  list: NeedBid[]
  /** Without it none can be chosen. */
  onChoose?(bid: NeedBid): void
}

/** The shops that would take a need, each with what it asks for on top of the bounty. */
export const BidShopList = ({ list, onChoose }: Props) =>
  list.map((bid, place) => (
    <View key={bid.id} style={[styles.row, place < list.length - 1 && card.hairline]}>
      <Photo uri={bid.logo} name={bid.name} style={styles.logo} />
      <View style={card.beside}>
        <Cut style={look.cardTitle}>{bid.name}</Cut>
        <Text style={look.hint}>商家评分：{bid.shop_score}</Text>
        <Text style={look.secondary}>商家报价：{yuan(bid.difference_price, '￥')}</Text>
      </View>
      {onChoose && <FilledPill title="选择商家" onPress={() => onChoose(bid)} />}
    </View>
  ))

/**
 * A line is drawn under each row but the last: of three rows, places 0 and 1 have one. The logo's
 * radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SW(20), paddingVertical: SW(20) },
  logo: { width: SW(96), height: SW(96), borderRadius: SW(48) },
})
