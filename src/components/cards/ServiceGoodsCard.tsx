import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { StarRating } from '../basics/RatingStars'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { isAmong } from './goods/goods'
import { ACTIVITY_BADGES, Badge } from './goods/parts'
import { card, Cut, Gap, Line } from './listing'

/** A home service with its shop, as the lists give it. */
export interface HomeService {
  id?: Id
  /** Where it has no `id`. */
  service_id?: Id
  /** A `GoodsActivity`. */
  activity_type?: Id
  cover_pic?: string
  service_name?: string
  goods_label?: string
  goods_price?: Id
  deal_num?: Id
  logo?: string
  shop_name?: string
  shop_score?: Id
  distance?: Id
}

export const serviceIdOf = ({ id, service_id }: HomeService) => (int(id) ? id : service_id)

interface Props {
  info: HomeService
  /** Of the texts, in design units. The card is as wide as these and the picture: 690 beside 434. */
  maxWidth: number
  /** The picture's side. In a chat it is 200, beside texts of 344. */
  cover?: number
  /** In spite of its name, true shows the distance. */
  notShowDistance?: boolean
}

export const ServiceGoodsCard = ({ info, notShowDistance, ...frame }: Props) => (
  <ServiceFrame info={info} style={[card.hairline, styles.card]} {...frame}>
    <Line>
      <ServicePrice info={info} />
      <Gap />
      <Cut style={look.hint}>成交量{info.deal_num}</Cut>
    </Line>
    <Line>
      <Photo uri={info.logo} name={info.shop_name} style={styles.logo} />
      <View style={styles.shop}>
        <Line>
          <Cut>{info.shop_name}</Cut>
          <Gap />
          {notShowDistance && <Text style={[look.hint, styles.whole]}>{info.distance}</Text>}
        </Line>
        <StarRating num={info.shop_score} grade={info.shop_score} />
      </View>
    </Line>
  </ServiceFrame>
)

interface FrameProps extends Omit<Props, 'notShowDistance'> {
  style?: StyleProp<ViewStyle>
  /** Below the service's name and label. */
  children: ReactNode
}

/** A home service's picture and name. A press opens it. */
export function ServiceFrame({ info, maxWidth, cover = maxWidth < 350 ? 150 : 240, style, children }: FrameProps) {
  const { activity_type } = info
  const open = () =>
    NavigationService.navigate('ReachHomeServiceDetail', {
      service_id: serviceIdOf(info)!,
      service_type: activity_type,
    })
  // Nobody raises money for a service, whatever the number means to goods.
  const badge = isAmong(activity_type, 'crowdfunding') ? undefined : ACTIVITY_BADGES.get(int(activity_type))

  return (
    <Pressable role="link" style={[styles.row, style]} onPress={open}>
      <View>
        <Photo uri={info.cover_pic} style={[styles.cover, { width: SW(cover), height: SW(cover) }]} />
        <Badge badge={badge} />
      </View>
      <View style={[styles.texts, { width: SW(maxWidth) }]}>
        <Cut style={look.cardTitle}>{info.service_name}</Cut>
        <Cut style={look.hint}>{info.goods_label}</Cut>
        {children}
      </View>
    </Pressable>
  )
}

export const ServicePrice = ({ info }: { info: HomeService }) => (
  <Text style={card.price}>
    <Text style={card.yuan}>¥</Text>
    {info.goods_price}
  </Text>
)

const styles = StyleSheet.create({
  card: { alignSelf: 'center', paddingVertical: SW(30) },
  row: { flexDirection: 'row', gap: SW(16) },
  cover: { borderRadius: SW(12) },
  texts: { flexShrink: 1, justifyContent: 'space-between', gap: SW(6) },
  logo: { width: SW(68), height: SW(68), borderRadius: SW(34) },
  shop: { flex: 1 },
  whole: { flexShrink: 0 },
})
