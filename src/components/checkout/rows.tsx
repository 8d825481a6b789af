// What the checkouts' pages are made of.
import { type ComponentProps, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOwnWaits } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Page } from '../basics/Page'
import { ImageContentLeft, ImgContent, PlaceholderLine } from '../basics/Placeholders'
import { Text } from '../basics/Text'
import { card, Cut, Gap, Line, Tag } from '../cards/listing'
import { Price } from '../cards/Price'
import { TextField } from '../forms/TextField'
import { Icon, Photo } from '../media/Picture'

/** All but the foot. Nothing in it can be changed while the order is out, or it would show what wasn't ordered. */
export function CheckoutBody(page: ComponentProps<typeof Page>) {
  const isWaiting = useOwnWaits().length > 0
  const style = [styles.body, page.state === 'ready' && styles.ground, isWaiting && styles.still]
  return <Page {...page} skeleton={<Skeleton />} style={style} />
}

const Skeleton = () => (
  <>
    <ImgContent width={690} height={200} radius={16} />
    <PlaceholderLine width={40} />
    <ImageContentLeft />
    <ImageContentLeft />
  </>
)

export const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>

export const ShopName = ({ name, onPress }: { name?: string; onPress?(): void }) => (
  <Pressable role={onPress && 'link'} disabled={!onPress} onPress={onPress}>
    <Line style={styles.shop}>
      <Icon picture="/LocalECommerce/user/myShop.png" width={30} height={28} />
      <Cut style={look.cardTitle}>{name}</Cut>
      {onPress && <Icon picture="/LocalECommerce/home/more_2.png" width={14} height={24} />}
    </Line>
  </Pressable>
)

export interface OrderedGoods {
  goods_name?: string
  spec_name?: string
  goods_price?: Id
  goods_num?: Id
}

export const GoodsLine = ({ goods, picture, tag }: { goods: OrderedGoods; picture?: string; tag?: string | false }) => (
  <View style={styles.goods}>
    <Photo uri={picture} style={styles.photo} />
    <View style={card.beside}>
      <Cut lines={2} style={look.cardTitle}>
        {goods.goods_name}
      </Cut>
      {!!goods.spec_name && <Cut style={look.hint}>{goods.spec_name}</Cut>}
      <Line>{!!tag && <Tag style={card.outlinedTag}>{tag}</Tag>}</Line>
      <Gap />
      <Line>
        <Price amount={goods.goods_price} />
        <Gap />
        <Text style={look.secondary}>X{goods.goods_num}</Text>
      </Line>
    </View>
  </View>
)

interface RowProps {
  title: string
  value?: Id
  /** Under the value. */
  note?: string | false
  /** The value is what the buyer saves. */
  saves?: boolean
  onPress?(): void
}

export function Row({ title, value, note, saves, onPress }: RowProps) {
  const row = (
    <View style={styles.row}>
      <Line>
        <Text style={[look.body, styles.title]}>{title}</Text>
        <Gap />
        <Text style={[look.body, styles.value, saves && styles.saving]}>{value}</Text>
        {onPress && <Icon picture="/LocalECommerce/home/more_2.png" width={14} height={24} />}
      </Line>
      {!!note && <Text style={[look.hint, styles.note]}>{note}</Text>}
    </View>
  )
  return onPress ? (
    <Pressable role="button" onPress={onPress}>
      {row}
    </Pressable>
  ) : (
    row
  )
}

/** Ends the card of what is ordered. */
export const SumLine = ({ count, amount }: { count?: Id; amount?: Id }) => (
  <Line style={styles.sum}>
    <Gap />
    <Text style={look.hint}>共{count}件</Text>
    <Text style={look.body}>小计:</Text>
    <Price amount={amount} />
  </Line>
)

export const MessageBox = (field: { placeholder: string; value: string; onChangeText(text: string): void }) => (
  <View style={styles.message}>
    <Text style={[look.body, styles.label]}>留言：</Text>
    <TextField multiline aria-label="留言" {...field} style={styles.field} />
  </View>
)

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: SW(20), paddingHorizontal: SW(30), paddingVertical: SW(20) },
  ground: { backgroundColor: color.inputBackground },
  still: { pointerEvents: 'none' },
  card: { paddingHorizontal: SW(24), paddingVertical: SW(8), borderRadius: SW(16), backgroundColor: color.white },
  shop: { paddingTop: SW(20) },
  goods: { flexDirection: 'row', gap: SW(20), paddingVertical: SW(20) },
  photo: { width: SW(180), height: SW(180), borderRadius: SW(12) },
  row: { justifyContent: 'center', gap: SW(6), minHeight: SH(84), paddingVertical: SW(12) },
  title: { flexShrink: 0 },
  value: { flexShrink: 1, textAlign: 'right' },
  saving: { color: color.orange },
  note: { textAlign: 'right' },
  sum: { alignItems: 'baseline', paddingVertical: SW(20) },
  message: { flexDirection: 'row', alignItems: 'flex-start', gap: SW(10), paddingVertical: SW(16) },
  label: { flexShrink: 0, paddingTop: SW(16), lineHeight: ST(40) },
  field: {
    height: SH(120),
    padding: SW(16),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
    lineHeight: ST(40),
    textAlignVertical: 'top',
  },
})
