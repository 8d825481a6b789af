/*
 * Draws a professional service as a row with its picture, name, price and number of consultations.
 * Services of the consulting type get one more line, with the person and the employment. The row
 * as a whole takes the press and hands the record to `handleClick`; the pill at its foot has no
 * handler of its own.
 */
import { StyleSheet, View } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ProServiceType } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Photo } from '../media/Picture'
import { card, Cut, Flag, Line, Pill } from './listing'

export interface ProServiceItem {
  id: Id
  service_type: Id
  service_cover?: string
  service_name?: string
  user_name?: string
  employment_name?: string
  /**
   * Goes before `goods_price` unless it parses to 0 or to no number. With '0.00' here and '58.00'
   * there the card shows 58.00, as the text is kept unchanged; if neither is usable it shows 0.
   */
  service_price?: Id
  goods_price?: Id
  chat_num?: Id
}

interface Props {
  content: ProServiceItem
  /** Margins at both sides. */
  space?: boolean
  /**
   * Removes only the pill: the row still reacts to a press.
   */
  hideInfoBtn?: boolean
  handleClick?(content: ProServiceItem): void
}

export const ServiceItemCard = ({ content, space = true, hideInfoBtn, handleClick }: Props) => (
  <Pressable role="link" style={[card.row, space && styles.spaced]} onPress={() => handleClick?.(content)}>
    <Photo uri={content.service_cover} style={styles.cover} />
    <View style={card.beside}>
      <Cut lines={2} style={look.cardTitle}>
        {content.service_name}
      </Cut>
      {int(content.service_type) === ProServiceType.consulting && (
        <Line>
          <Cut>{content.user_name}</Cut>
          <Flag picture="/ProfessionalServices/other/flag_bg.png" style={styles.flag}>
            执行{content.employment_name}
          </Flag>
        </Line>
      )}
      <Line style={styles.foot}>
        <Text style={card.price}>
          <Text style={card.yuan}>￥</Text>
          {[content.service_price, content.goods_price].find((price) => parseFloat(String(price))) ?? 0}
        </Text>
        <Cut style={look.time}>{content.chat_num ?? 0}人咨询</Cut>
        {!hideInfoBtn && <Pill style={styles.more}>查看详情</Pill>}
      </Line>
    </View>
  </Pressable>
)

/**
 * `more` takes the free space on its left, so the pill sits at the right end, also when a long
 * price wraps it onto a line of its own.
 */
const styles = StyleSheet.create({
  spaced: { marginHorizontal: SW(30), paddingHorizontal: 0 },
  cover: { width: SW(192), height: SW(192), borderRadius: SW(12) },
  foot: { flexWrap: 'wrap', gap: SW(6) }, // a high price leaves little room
  more: { marginLeft: 'auto' },
  flag: { paddingRight: SW(24), color: color.white },
})
