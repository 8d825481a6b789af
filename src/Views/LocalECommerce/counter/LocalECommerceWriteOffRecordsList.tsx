/*
 * Searches and lists the write-offs of one order. A word from `SearchBar` goes into the filter,
 * the filter goes into the paged request, and the rows come back as `OrdersRecord` cards.
 */
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Cut, Gap, Line } from '@/components/cards/listing'
import { CardList } from '@/components/lists/CardList'
import { useFilter } from '@/hooks/useFilter'
import { usePagedList } from '@/hooks/usePagedList'
import { look } from '@/styles'
import type { Id } from '@/utils/values'

interface WriteOff {
  shop_name?: string
  goods_name?: string
  code?: Id
  write_off_time?: string
}

const OF_AN_ORDER = 1

/** Where and when the codes of one order were used. */
export default function LocalECommerceWriteOffRecordsList({ order_id = '' }: { order_id?: Id }) {
  const [filter, change] = useFilter({ keywords: '' })
  // `type` stands after the spread filter, so no field of the filter can replace it. The request
  // reads both `order_id` and `filter`, hence both are dependencies: without them, rows for the
  // former word could stay.
  const writeOffs = usePagedList(
    (page, limit) =>
      RecruitmentApi.getWriteOffList<WriteOff[]>({ page, limit, order_id, ...filter.fields, type: OF_AN_ORDER }),
    [order_id, filter],
  )
  return (
    <>
      <SearchBar searchTo={(keywords) => change({ keywords })} />
      <CardList
        {...writeOffs}
        skeleton={<Paragraph widths={[70, 50, 45, 55]} />}
        draw={(writeOff) => <OrdersRecord {...writeOff} />}
      />
    </>
  )
}

/**
 * 核销成功 is fixed text, not read from the record, as the list holds codes already used. It doesn't
 * shrink; a long shop name is cut instead.
 */
const OrdersRecord = ({ shop_name, goods_name, code, write_off_time }: WriteOff) => (
  <>
    <Line>
      <Cut style={look.cardTitle}>核销商家：{shop_name}</Cut>
      <Gap />
      <Text style={[look.link, styles.state]}>核销成功</Text>
    </Line>
    <Cut lines={2}>商品名称：{goods_name}</Cut>
    <Text selectable style={look.secondary}>
      核销码：{code}
    </Text>
    <Text style={look.secondary}>核销时间：{write_off_time}</Text>
  </>
)

const styles = StyleSheet.create({ state: { flexShrink: 0 } })
