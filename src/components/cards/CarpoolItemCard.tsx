/*
 * Shows a carpool post as a card, and holds the table that tells the four kinds of post apart. The
 * post's `type` selects a kind, which gives the card its name, its picture and the list of facts
 * worth showing. `factsOf` turns that list and the post into labelled texts and leaves out what
 * the post does not tell. Both the table and the function are exported, so a change to them
 * reaches further than this card.
 */
import { StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { look } from '@/styles'
import { CarpoolKind } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { card, Cut, Gap, Line, Way } from './listing'

/**
 * One record for all kinds. Which of the optional fields matter depends on `type`, through the
 * facts of its kind.
 */
export interface CarpoolPost {
  id: Id
  type: Id
  start_time?: string
  departure_address?: string
  destination_address?: string
  car_classify_name?: string
  /** Free seats, or passengers. */
  people_num?: Id
  max_load?: Id
  car_size?: string
  goods_weight?: Id
  goods_size?: string
  goods_classify_name?: string
  pay_title?: string
}

/**
 * Names a field instead of holding a value, so that one table serves every post. `factsOf` drops
 * undefined, null and empty text but keeps 0: a `people_num` of 0 with the unit 个 reads "0个".
 */
export type PostFact<Post = CarpoolPost> = [label: string, field: keyof Post, unit?: string]

/** Those that a post tells, each as its label and its text. */
export const factsOf = <Post extends object>(post: Partial<Post>, facts: PostFact<Post>[] = []) =>
  facts
    .filter(([, field]) => (post[field] ?? '') !== '')
    .map(([label, field, unit = '']): [label: string, text: string] => [label, `${post[field]}${unit}`])

const CAR = '/MoxCarpool/bus.png'
const LORRY = '/MoxCarpool/freightCar.png'
/**
 * Shared by the two kinds that offer a vehicle.
 */
const model: PostFact = ['车型', 'car_classify_name']

interface Kind {
  name: string
  /** Of what goes there. */
  picture: string
  /** Who offers a vehicle tells which it is, and where it passes. */
  hasVehicle: boolean
  /**
   * Shown in this order. The card uses the label as React key, so labels must differ within a
   * kind.
   */
  facts: PostFact[]
}

/** By `CarpoolKind`. */
export const carpoolKinds: ReadonlyMap<number, Kind> = new Map([
  [
    CarpoolKind.seats,
    { name: '车找人', picture: CAR, hasVehicle: true, facts: [model, ['剩余空位', 'people_num', '个']] },
  ],
  [CarpoolKind.ride, { name: '人找车', picture: CAR, hasVehicle: false, facts: [['人数', 'people_num', '人']] }],
  [
    CarpoolKind.lorry,
    {
      name: '车找货',
      picture: LORRY,
      hasVehicle: true,
      facts: [model, ['最大载重量', 'max_load', '吨'], ['车厢尺寸(m)', 'car_size']],
    },
  ],
  [
    CarpoolKind.load,
    {
      name: '货找车',
      picture: LORRY,
      hasVehicle: false,
      facts: [
        ['货物重量', 'goods_weight', 'kg'],
        ['货物尺寸(m)', 'goods_size'],
        ['货物类型', 'goods_classify_name'],
      ],
    },
  ],
])

interface Props {
  /**
   * Handed back whole to `jumpDetail`.
   */
  item: CarpoolPost
  /** The header ends with 1 "详情", 2 the post's `pay_title`. */
  showType?: number
  /** How one's own post stands. */
  standing?: string
  /**
   * Without it a press has no effect.
   */
  jumpDetail?(item: CarpoolPost): void
  onLongPress?(): void
}

export function CarpoolItemCard({ item, showType, standing, jumpDetail, onLongPress }: Props) {
  // An unknown type gives undefined. The card then has no name, picture or facts, but still shows
  // the time and the way.
  const kind = carpoolKinds.get(int(item.type))
  // A lorry with a `max_load` of 5 and neither model nor size yields the single pair 最大载重量 and
  // "5吨".
  const facts = factsOf(item, kind?.facts)
  return (
    <Pressable
      role="link"
      style={[card.column, card.frame]}
      onPress={() => jumpDetail?.(item)}
      onLongPress={onLongPress}
    >
      <Line style={[card.hairline, styles.header]}>
        <Text style={look.cardTitle}>{kind?.name}</Text>
        <Gap />
        {!!standing && <Text style={look.secondary}>{standing}</Text>}
        {showType === 1 && <Text style={look.hint}>详情</Text>}
        {showType === 1 && <Icon picture="/MoxAdvertise/user/morIcon.png" width={14} height={24} />}
        {showType === 2 && <Cut>{item.pay_title}</Cut>}
      </Line>
      <Cut>出发时间：{item.start_time}</Cut>
      <Way from={item.departure_address} to={item.destination_address}>
        {kind && <Icon picture={kind.picture} width={60} height={40} />}
        {kind?.hasVehicle && <Text style={look.time}>途径地</Text>}
      </Way>
      {facts.length > 0 && (
        <Line style={[styles.facts, facts.length === 1 && styles.atEnd]}>
          {facts.map(([label, text]) => (
            <Cut key={label}>
              {label}：{text}
            </Cut>
          ))}
        </Line>
      )}
    </Pressable>
  )
}

/**
 * `space-between` would put a lone fact at the left edge, so `atEnd`, which comes later in the
 * style array, moves it to the right. Several facts may wrap onto more lines, kept apart by
 * `rowGap`.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: SW(16) },
  facts: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SW(8) },
  atEnd: { justifyContent: 'flex-end' },
})
