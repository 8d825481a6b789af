import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Text } from '../../../../components/basics/Text'
import { Line } from '../../../../components/cards/listing'
import { Icon } from '../../../../components/media/Picture'
import { t } from '../../../../i18n'
import { Pressable } from '../../../../platform/Pressable'
import { color, CommonStyles } from '../../../../styles'
import { SH, ST, SW } from '../../../../utils/ScreenUtils'
import { isOne, type Id } from '../../../../utils/values'
import type { GoodsRecord } from '../GoodsRecord'
import { offerOf } from './offers'

interface Props {
  goodsInfo: GoodsRecord
  onHome(): void
  onChat(): void
  onPromote(): void
  onCollect(): void
  onBuy(): void
  /** The price that friends' help brings. */
  onAssistance(): void
}

/** The foot of the goods' page. */
export function GoodsDetailActionBar({ goodsInfo: goods, ...on }: Props) {
  const offer = offerOf(goods)
  const star = isOne(goods.is_collect) ? '/zorGroup/collect_ok.png' : '/zorGroup/collect.png'
  return (
    <Line style={styles.bar}>
      <Sign title="首页" picture="/MoxAdvertise/tab/home.png" onPress={on.onHome} />
      <Sign title="客服" picture="/LocalECommerce/home/customer.png" onPress={on.onChat} />
      <Sign title="推广" picture="/LocalECommerce/home/tg_black.png" onPress={on.onPromote} />
      <Sign title={t('collect')} picture={star} onPress={on.onCollect} />
      <Line style={styles.pill}>
        {offer === 'soldOut' && <Button title="售罄" />}
        {offer === 'ended' && <Button title="商品已下架" />}
        {offer === 'buy' && <Button title="立即购买" onPress={on.onBuy} />}
        {offer === 'reserve' && <Button title="立即预定" onPress={on.onBuy} />}
        {offer === 'assistance' && (
          <>
            <Button title="单独购买" price={goods.goods_price} isLight onPress={on.onBuy} />
            <Button title="助力后价" price={goods.assistance_goods_price} onPress={on.onAssistance} />
          </>
        )}
      </Line>
    </Line>
  )
}

const pressable =
  (style: StyleProp<ViewStyle>) =>
  ({ pressed }: { pressed: boolean }) => [styles.middle, style, pressed && styles.pressed]

const Sign = ({ title, picture, onPress }: { title: string; picture: string; onPress(): void }) => (
  <Pressable role="button" style={pressable(styles.sign)} onPress={() => onPress()}>
    <Icon picture={picture} width={40} />
    <Text style={CommonStyles.TextTenFontTS}>{title}</Text>
  </Pressable>
)

/** Grey where there is nothing to do. */
function Button({
  title,
  price,
  isLight,
  onPress,
}: {
  title: string
  price?: Id
  isLight?: boolean
  onPress?(): void
}) {
  const ground = !onPress ? color.btnBorderColor : isLight ? '#E3F9FC' : color.themeColor
  const ink = { color: isLight ? color.textGrayColor : color.white }
  return (
    <Pressable
      role="button"
      disabled={!onPress}
      style={pressable({ flex: 1, backgroundColor: ground })}
      onPress={() => onPress?.()}
    >
      {price !== undefined && (
        <Text numberOfLines={1} style={[styles.price, ink]}>
          ￥{price}
        </Text>
      )}
      <Text style={[price === undefined ? styles.title : styles.underPrice, ink]}>{title}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: {
    columnGap: 0,
    height: SH(108),
    paddingLeft: SW(12),
    paddingRight: SW(24),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  middle: { alignItems: 'center', justifyContent: 'center', height: '100%' },
  sign: { gap: SW(4), width: SW(88) },
  pill: { flex: 1, columnGap: 0, height: SH(80), marginLeft: SW(12), borderRadius: SH(40), overflow: 'hidden' },
  title: { fontSize: ST(30), fontWeight: '700' },
  price: { fontSize: ST(26), lineHeight: ST(32), fontWeight: '700' },
  underPrice: { fontSize: ST(20), lineHeight: ST(28) },
  pressed: { opacity: 0.6 },
})
