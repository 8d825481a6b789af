/*
 * Draws the body of a carpool post in two independent blocks: the card with time, way and facts,
 * and the list of places passed. The post's `type`, made a number, decides nearly everything: it
 * picks the icon, the label for the people and the facts from maps. Posts come as `Partial`, so
 * both blocks can be drawn before a record has arrived.
 */
import { StyleSheet, View } from 'react-native'
import { Facts } from '@/components/basics/DetailPart'
import { Text } from '@/components/basics/Text'
import { carpoolKinds, factsOf, type CarpoolPost, type PostFact } from '@/components/cards/CarpoolItemCard'
import { Gap, Line, Way } from '@/components/cards/listing'
import { RoutePoints } from '@/components/lists/RoutePoints'
import { Icon } from '@/components/media/Picture'
import { OrderBlock } from '@/components/orders/OrderBlock'
import { color, look } from '@/styles'
import { CarpoolKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, listOf, type Id } from '@/utils/values'

/**
 * `PostRoute` renames the first two fields to `name` and `address` for `RoutePoints`; the
 * coordinates pass through unchanged.
 */
interface Point {
  /** The place's name. */
  detail?: string
  address_info?: string
  lng?: Id
  lat?: Id
}

/** A post as its pages get it. */
export interface PostRecord extends CarpoolPost {
  /**
   * Not drawn by the card; `CarpoolOrderDetail` puts it into the page's head.
   */
  title?: string
  plate_number?: string
  phone?: string
  remarks?: string
  /** In the order of travel, for posts with a vehicle. */
  address_list?: Point[]
}

const { seats, ride, lorry, load } = CarpoolKind

/**
 * A label, the post's field to read and, for some, a unit.
 */
type Fact = PostFact<PostRecord>
const model: Fact = ['车型：', 'car_classify_name']
const plate: Fact = ['车牌号：', 'plate_number']
const phone: Fact = ['联系电话：', 'phone']

const PEOPLE = new Map<number, string>([
  [seats, '剩余空位：'],
  [ride, '人数：'],
])

/** What each kind tells, in this order. */
const FACTS = new Map<number, Fact[]>([
  [seats, [model, plate, phone]],
  [ride, [phone]],
  [lorry, [model, plate, ['车厢尺寸(m)：', 'car_size'], ['最大载重量：', 'max_load', '吨'], phone]],
  [
    load,
    [
      ['获取尺寸(m)：', 'goods_size'],
      ['货物类型：', 'goods_classify_name'],
      phone,
      ['货物重量：', 'goods_weight', 'kg'],
    ],
  ],
])

/** When, from where to where, with or for what: the card on both of a post's pages. */
export function PostContent({ post }: { post: Partial<PostRecord> }) {
  // Maps compare keys strictly, so a type that comes as '2' has to become 2 before it finds
  // anything.
  const type = int(post.type)
  const kind = carpoolKinds.get(type)
  // Undefined for lorries and loads, which hides the number even if the post has one. The check
  // below is on this label and not on the number, so a car with no seats left still shows 剩余空位：0.
  const people = PEOPLE.get(type)
  return (
    <OrderBlock>
      <View style={styles.content}>
        <Line style={styles.top}>
          <Text style={look.body}>出发时间：{post.start_time}</Text>
          <Gap />
          {!!people && (
            <Text style={look.body}>
              {people}
              {post.people_num}
            </Text>
          )}
        </Line>
        <Way isWhole from={post.departure_address} to={post.destination_address}>
          {kind && <Icon picture={kind.picture} width={60} height={40} />}
        </Way>
        <View style={styles.facts}>
          <Facts facts={factsOf(post, FACTS.get(type))} />
        </View>
        {!!post.remarks && (
          <Text style={look.body}>
            <Text style={styles.label}>备注：</Text>
            {post.remarks}
          </Text>
        )}
      </View>
    </OrderBlock>
  )
}

/** Only who offers a vehicle tells where it passes. */
export function PostRoute({ title, post }: { title: string; post: Partial<PostRecord> }) {
  // For a kind without a vehicle even a filled `address_list` is ignored, and with no points the
  // block goes altogether, title included.
  const points = carpoolKinds.get(int(post.type))?.hasVehicle ? listOf(post.address_list) : []
  if (!points.length) return null
  return (
    <OrderBlock title={title}>
      <RoutePoints
        points={points.map(({ detail, address_info, ...at }) => ({ ...at, name: detail, address: address_info }))}
      />
    </OrderBlock>
  )
}

const styles = StyleSheet.create({
  content: { gap: SW(20) },
  top: { flexWrap: 'wrap' },
  facts: { padding: SW(20), borderRadius: SW(12), backgroundColor: color.inputBackground },
  label: { color: color.textGrayColorTwo },
})
