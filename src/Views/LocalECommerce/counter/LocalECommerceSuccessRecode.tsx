/*
 * Fetches write-offs page by page and draws each as a card. What `usePagedList` returns is spread
 * whole into `CardList`, whose `draw` hands a record to `SellersRecord`; that in turn uses
 * `Person` for the two people involved. Nothing here changes a record.
 */
import { StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ImageContentLeft, Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { CardList } from '@/components/lists/CardList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

interface WriteOff {
  write_off_time?: string
  cover_pic?: string
  goods_name?: string
  goods_money?: Id
  goods_num?: Id
  /** In spite of its name: who has taken the code. */
  buy_user_name?: string
  buy_user_id?: Id
  /** The buyer. */
  user_name?: string
  user_id?: Id
}

/** What the user's shop has written off. */
export default function LocalECommerceSuccessRecode() {
  // Sends neither the `order_id` nor the `type` that the list for one order gives to the same
  // request. The dependencies are empty because the request uses nothing from outside but the page
  // and the limit.
  const writeOffs = usePagedList((page, limit) => RecruitmentApi.getWriteOffList<WriteOff[]>({ page, limit }), [])
  return (
    <CardList
      {...writeOffs}
      skeleton={
        <>
          <Paragraph widths={[55]} />
          <ImageContentLeft />
          <Paragraph widths={[90]} />
        </>
      }
      draw={(writeOff) => <SellersRecord {...writeOff} />}
    />
  )
}

/**
 * Each field may be missing; its label then stands alone, as a bare `x` without `goods_num`.
 */
const SellersRecord = (writeOff: WriteOff) => (
  <>
    <Text style={look.secondary}>核销时间：{writeOff.write_off_time}</Text>
    <View style={styles.goods}>
      <Photo uri={writeOff.cover_pic} style={styles.photo} />
      <View style={card.beside}>
        <Cut lines={2} style={look.cardTitle}>
          {writeOff.goods_name}
        </Cut>
        <Line>
          <Price amount={writeOff.goods_money} />
          <Gap />
          <Text style={look.secondary}>x{writeOff.goods_num}</Text>
        </Line>
      </View>
    </View>
    <Line style={styles.people}>
      <Person label="核销人：" name={writeOff.buy_user_name} id={writeOff.buy_user_id} />
      <Person label="用户：" name={writeOff.user_name} id={writeOff.user_id} />
    </Line>
  </>
)

/**
 * Name and id are separate texts so that a long name is cut while the id stays whole: `styles.id`
 * forbids it to shrink. People of the same name can thus still be told apart.
 */
const Person = ({ label, name, id }: { label: string; name?: string; id?: Id }) => (
  <Line style={styles.person}>
    <Cut style={look.hint}>
      {label}
      {name}
    </Cut>
    <Text style={[look.hint, styles.id]}>（id:{id}）</Text>
  </Line>
)

/**
 * `people` wraps: if both don't fit side by side, the second goes to a row of its own, and
 * `rowGap` parts them.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: SW(20) },
  photo: { width: SW(150), height: SW(150), borderRadius: SW(12) },
  people: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(8) },
  person: { flexShrink: 1, columnGap: 0 },
  id: { flexShrink: 0 },
})
