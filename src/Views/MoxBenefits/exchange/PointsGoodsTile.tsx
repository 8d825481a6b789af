/*
 * Draws one of the goods for points as a card that opens `BenefitsGoodDetail` wherever it is
 * pressed. What looks like a button at its foot is a `Pill` without a handler of its own, so a
 * press there opens the details too and orders nothing. Both ids passed on are the same here, so
 * the goods are loaded and ordered by one id.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line, Pill } from '@/components/cards/listing'
import type { PointsGoods } from '@/components/cards/PointsGoodsRow'
import { Photo } from '@/components/media/Picture'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'

/** Goods for points in a grid of two columns. */
export const PointsGoodsTile = ({ goodInfo: { goods_id, ...goods } }: { goodInfo: PointsGoods }) => (
  <Pressable
    role="link"
    style={styles.tile}
    onPress={() => NavigationService.navigate('BenefitsGoodDetail', { exchange_id: goods_id, goods_id })}
  >
    <Photo uri={goods.cover_pic} style={styles.photo} />
    <Cut lines={2} style={look.cardTitle}>
      {goods.goods_name}
    </Cut>
    <Gap />
    <Line>
      <Text style={styles.points}>
        {t('integral')}:<Text style={styles.count}>{goods.integral_num}</Text>
      </Text>
      <Gap />
      <Cut style={look.time}>已兑：{goods.exchange_num}</Cut>
    </Line>
    <Pill style={styles.button}>{t('redeemNow')}</Pill>
  </Pressable>
)

/**
 * The tile's fixed width has to fit twice between the margins that `BenefitsRedeem` gives a pair;
 * change them together.
 */
const styles = StyleSheet.create({
  tile: { ...card.frame, gap: SW(12), width: SW(334), padding: SW(14), backgroundColor: color.white },
  photo: { height: SW(288), borderRadius: SW(10) },
  points: { fontSize: ST(24), color: color.numBoxColorTwo },
  count: { fontSize: ST(32), fontWeight: '700' },
  button: { color: color.white, textAlign: 'center' },
})
