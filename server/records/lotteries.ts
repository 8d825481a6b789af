import type { OrderLine } from '../state/orders'

/** What follows the write-off of some goods. Prizes are the region's rewards; the draws go through `outcomes` in turn, 0 wins nothing. */
export const lotteries = [
  {
    id: 7791,
    name: '到店有礼，核销抽好物',
    goods_ids: [2012, 2020, 2115],
    isAuto: false,
    photos: ['庆典', '礼包'],
    prize_ids: [7771, 7773, 7774, 7775, 7776, 7777, 7778, 7779],
    outcomes: [7775, 0, 7778],
  },
  {
    id: 7792,
    name: '老主顾的九份心意',
    goods_ids: [2042],
    isAuto: true,
    photos: [],
    prize_ids: [7771, 7773, 7774, 7775, 7776, 7777, 7778, 7779, 7783],
    outcomes: [7783, 7771],
  },
]

export const lotteryGoodsIds = lotteries.flatMap(({ goods_ids }) => goods_ids)

/** 0 when none of the lines has one. */
export const lotteryIdOf = (lines: OrderLine[]) =>
  lotteries.find(({ goods_ids }) => lines.some(({ ware }) => goods_ids.includes(ware.id)))?.id ?? 0
