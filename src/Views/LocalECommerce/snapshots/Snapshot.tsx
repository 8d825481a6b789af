/*
 * Loads one snapshot and lays it out as a page, from cover and price down to notice and
 * description. `type` decides both which API is asked and which fields give the name and the
 * label. The state of the load reaches `Page` through `snapshot.page`, with a skeleton of the
 * cover's height.
 */
import { StyleSheet, View } from 'react-native'
import { FamilyOrderApi } from '@/api/FamilyOrderApi'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { Page } from '@/components/basics/Page'
import { ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card, Cut, Gap, Line, Tag } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Description, type Detail } from '@/components/media/Description'
import { Icon, Photo } from '@/components/media/Picture'
import { RichTextView } from '@/components/media/RichTextView'
import { useLoad } from '@/hooks/useLoad'
import { CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { SnapshotOf } from './SnapshotOf'

/**
 * Both requests are typed with this one record. Only the name and the label differ by kind; the
 * other fields are read alike for goods and services.
 */
interface SnapshotRecord {
  cover_pic: string
  goods_price: Id
  sold_num: Id
  address_info: string
  /** In kilometres. */
  distance: Id
  activity_title: string
  buy_notice: string
  detail: Detail
  // Of goods.
  goods_name: string
  goods_spec_name: string
  // Of a service.
  service_name: string
  goods_label: string
}

interface Props {
  /** For a service, the snapshot's own id. */
  order_id: Id
  /**
   * Sent only for goods, together with `goods_spec_id`; a service is asked for by `order_id`
   * alone.
   */
  goods_id: Id
  goods_spec_id: Id
  type: Id
}

/** Goods or a service as they stood when they were ordered. */
export default function Snapshot({ order_id, goods_id, goods_spec_id, type }: Props) {
  const isGoods = int(type) === SnapshotOf.goods
  const isService = int(type) === SnapshotOf.service
  // With a type that is neither, `when` holds the load back; otherwise the second branch would ask
  // for goods.
  const snapshot = useLoad(
    () =>
      isService
        ? FamilyOrderApi.getOrderSnapshotInfo<SnapshotRecord>({ id: order_id })
        : GoodsOrderApi.getSnapshotInfo<SnapshotRecord>({ order_id, goods_id, goods_spec_id }),
    [isService, order_id, goods_id, goods_spec_id],
    { when: isGoods || isService },
  )
  const { data } = snapshot
  // These fields are read at every render, so the code counts on `data` being an object even
  // before the answer has come.
  const [name, label] = isService ? [data.service_name, data.goods_label] : [data.goods_name, data.goods_spec_name]

  return (
    <Page {...snapshot.page} skeleton={<ImgContent width={750} height={576} />}>
      <Photo uri={data.cover_pic} style={styles.cover} />
      <View style={styles.block}>
        <Price amount={data.goods_price} />
        <Cut lines={2} style={look.heading}>
          {name}
        </Cut>
        <Line>
          <Cut style={look.hint}>{label}</Cut>
          <Gap />
          <Text style={[look.hint, styles.whole]}>成交量：{data.sold_num}</Text>
        </Line>
        <Line>
          <Icon picture="/common/addressIcon.png" width={24} height={28} />
          <Cut lines={2}>{data.address_info}</Cut>
          <Gap />
          {!!data.distance && <Text style={[look.hint, styles.whole]}>{data.distance}km</Text>}
        </Line>
      </View>
      <View style={styles.block}>
        {!!data.activity_title && (
          <Line>
            <Text style={[look.cardTitle, styles.whole]}>促销</Text>
            <Tag style={[card.outlinedTag, styles.promotion]}>{data.activity_title}</Tag>
          </Line>
        )}
        <Text style={look.cardTitle}>购买须知:</Text>
        <View style={!!data.buy_notice && styles.notice}>
          <RichTextView richText={data.buy_notice} isHeight />
        </View>
      </View>
      <View style={styles.description}>
        <Description detail={data.detail} />
      </View>
    </Page>
  )
}

/**
 * The notice's margin of -30 cancels the block's padding at the sides and the bottom, while the
 * top stays 0 so that it doesn't slide over its title. It is applied only when there is a notice.
 * `whole` keeps short texts uncut and `promotion` lets the tag give way instead.
 */
const styles = StyleSheet.create({
  cover: { height: SW(576) },
  block: { ...CommonStyles.bottomLine, gap: SW(16), padding: SW(30) },
  // Rich text brings its own margin.
  notice: { margin: -SW(30), marginTop: 0 },
  description: { paddingVertical: SW(30) },
  whole: { flexShrink: 0 },
  promotion: { flexShrink: 1 },
})
