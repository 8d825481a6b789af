/*
 * Shows a home service in the shared `ServiceFrame`: its sales and distance as tags, then the
 * promoter's earnings, the bank offers and the price. The placeholder has a cover of the same
 * size, 200, so that a list changes little when its rows arrive.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { ImgContent, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { bankOffersOf, type Goods } from '@/components/cards/goods/goods'
import { GoodsNote } from '@/components/cards/goods/parts'
import { card, Gap, Line, Tag } from '@/components/cards/listing'
import { ServiceFrame, ServicePrice, type HomeService } from '@/components/cards/ServiceGoodsCard'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

/** A home service as the line's own lists give it. */
export interface HomeServiceItem extends HomeService, Pick<Goods, 'is_bank_activity_goods' | 'bank_activity'> {
  /** What its promoter earns with each sale. */
  shopkeeper_profit?: Id
  /** 1 = a senior promoter. */
  shopkeeper_leve?: Id
}

/**
 * Only `info` is needed. Without the other two, the card shows no distance and stands on
 * `card.apart`.
 */
interface Props {
  info: HomeServiceItem
  /** True shows the distance. */
  notShowDistance?: boolean
  /** Its ground. Where the list has margins, that is `card.panel`. */
  style?: StyleProp<ViewStyle>
}

/**
 * Earnings show only above zero: a missing value becomes NaN, which fails the comparison just as 0
 * does. With a profit of 12.5 and a `shopkeeper_leve` of 1 the line reads "大掌柜收益：¥12.5"; with
 * another level the "大" is left out.
 */
export const ReachHomeServiceCard = ({ info, notShowDistance, style = card.apart }: Props) => (
  <ServiceFrame info={info} maxWidth={434} cover={200} style={style}>
    <Line style={styles.tags}>
      <Tag>成交量{info.deal_num}</Tag>
      {notShowDistance && !!info.distance && <Tag>{info.distance}</Tag>}
    </Line>
    {Number(info.shopkeeper_profit) > 0 && (
      <Text style={[look.hint, styles.profit]}>
        {isOne(info.shopkeeper_leve) && '大'}掌柜收益：¥{info.shopkeeper_profit}
      </Text>
    )}
    {bankOffersOf(info).map((text, place) => (
      <GoodsNote key={place} text={text} />
    ))}
    <Line>
      <Gap />
      <ServicePrice info={info} />
    </Line>
  </ServiceFrame>
)

/** Also stands for the cards of shops. */
export const ServicePlaceholder = () => (
  <Line style={[card.apart, styles.placeholder]}>
    <ImgContent width={200} height={200} radius={12} />
    <View style={card.beside}>
      <Paragraph widths={[90, 60, 40]} />
    </View>
  </Line>
)

const styles = StyleSheet.create({
  tags: { flexWrap: 'wrap', rowGap: SW(6) },
  placeholder: { columnGap: SW(16) },
  profit: { color: color.orange },
})
