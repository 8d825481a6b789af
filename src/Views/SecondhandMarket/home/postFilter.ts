import type { ValueOf } from '@/utils/numberings'
import { isSame, type Id } from '@/utils/values'
import { CarType, GoodsType, ListOrder } from '../codes'
import type { GoodsLabel } from '../components/LabelChips'

/** What the list is asked with. What is empty narrows nothing. */
interface PostFilter {
  goods_type: ValueOf<typeof GoodsType>
  order: ValueOf<typeof ListOrder> | ''
  /** Several of cars, joined by commas. */
  label_id: Id
  car_type: ValueOf<typeof CarType> | ''
}

export const unfiltered = (goods_type: PostFilter['goods_type']): PostFilter => ({
  goods_type,
  order: '',
  label_id: '',
  car_type: '',
})

/** The places of the headings. */
export const Heading = { order: 0, price: 1, distance: 2, label: 3 }

const ORDERS = [
  { order: ListOrder.all, name: '综合' },
  { order: ListOrder.newest, name: '最新' },
  { order: ListOrder.hottest, name: '最热' },
  { order: ListOrder.wanted, name: '求购' },
  { order: ListOrder.sale, name: '出售' },
]

/** In the order in which presses go through them. */
const PRICES: PostFilter['order'][] = [ListOrder.cheapest, ListOrder.dearest]
export const nextPrice = (order: PostFilter['order']) => PRICES[PRICES.indexOf(order) + 1] ?? ''

/** The headings and the choices behind them, as they follow from what is in force. */
export function drawn({ goods_type, order, label_id, car_type }: PostFilter, goodsLabels: GoodsLabel[]) {
  const orders = ORDERS.map((option) => ({ ...option, isSelect: option.order === order }))
  const labels = goodsLabels.map((label) => ({
    ...label,
    name: label.label_name,
    isSelect: goods_type === GoodsType.goods && isSame(label.label_id, label_id),
  }))
  const chosen = (options: { name: string; isSelect: boolean }[]) => options.find(({ isSelect }) => isSelect)?.name
  const sort = PRICES.indexOf(order) + 1
  const isNear = order === ListOrder.nearest
  return {
    orders,
    labels,
    headings: [
      { name: chosen(orders) ?? '综合', hasChild: true, isSelect: !sort && !isNear },
      { name: '价格', sort, isSelect: sort > 0 },
      { name: '距离', isSelect: isNear },
      { name: chosen(labels) ?? '标签', hasChild: true, isSelect: label_id !== '' || car_type !== '' },
    ],
  }
}
