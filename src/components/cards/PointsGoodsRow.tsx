import { StyleSheet, View } from 'react-native'
import { t } from '@/i18n'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { card, Cut, Gap, Line, Pill } from './listing'

/** Goods for points, or the prize of an activity. */
export interface PointsGoods {
  goods_id: Id
  /** The prize has one of its own, beside that of its goods. */
  id?: Id
  cover_pic?: string
  goods_name?: string
  goods_label?: string
  integral_num?: Id
  /** Prizes that are left, and those that were taken. */
  stock?: Id
  exchange_num?: Id
  /** 1 = the user has got this prize. */
  is_receive?: Id
}

interface Props {
  goodInfo: PointsGoods
  /** All but the first, 0, have a line above them. */
  index: number
  /** Of the activity whose prize it is, whatever its value; goods for points have none. */
  activity_type?: Id | null
  activity_id?: Id
  /** Given, whatever its value: the row is one of the user's own prizes. */
  isMy?: unknown
}

const { navigate } = NavigationService

export function PointsGoodsRow({ goodInfo: goods, index, activity_type, activity_id, isMy }: Props) {
  const { goods_id, id } = goods
  const isOwn = isMy !== undefined
  const isPrize = activity_type !== undefined
  const isReceived = isOwn && isOne(goods.is_receive)

  function open() {
    if (isReceived) return
    if (isPrize) navigate('ActivityGoodsInfo', { goods_id, id, activity_type, log_id: id, activity_id })
    else navigate('BenefitsGoodDetail', { exchange_id: goods_id, goods_id })
  }

  return (
    <Pressable role="link" style={[styles.row, index !== 0 && styles.ruled]} onPress={open}>
      <Photo uri={goods.cover_pic} resizeMode="stretch" style={styles.cover} />
      <View style={card.beside}>
        <Cut lines={2} style={look.cardTitle}>
          {goods.goods_name}
        </Cut>
        <Cut style={look.hint}>{goods.goods_label}</Cut>
        <Gap />
        <Line>
          {!isOwn &&
            (isPrize ? (
              <View style={styles.counts}>
                <Text style={styles.count}>剩余数量{goods.stock}</Text>
                <Text style={styles.count}>已兑{goods.exchange_num}</Text>
              </View>
            ) : (
              <Cut lines={2} style={styles.count}>
                {t('integral')}:<Text style={styles.points}>{goods.integral_num}</Text>
              </Cut>
            ))}
          <Gap />
          <Pill style={[styles.button, isReceived && styles.received]}>{isReceived ? '已领取' : t('redeemNow')}</Pill>
        </Line>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: SW(14), width: SW(690), paddingVertical: SW(30) },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
  cover: { width: SW(240), height: SW(240), borderRadius: SW(12) },
  counts: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: SW(28) },
  count: { fontSize: ST(24), color: color.numBoxColorTwo },
  points: { fontSize: ST(32), fontWeight: '700' },
  button: { color: color.white },
  received: { backgroundColor: color.btnBorderColor },
})
