import type { OrderLine } from '../orders'

/** What follows the write-off of some goods. Prizes are the region's rewards; the draws go through `outcomes` in turn, 0 wins nothing. */
export const lotteries = [
  {
    id: 7791,
    name: '到店有礼，核销抽好物',
    goods_id: 2012,
    isAuto: false,
    photos: ['庆典', '礼包'],
    prize_ids: [7771, 7773, 7774, 7775, 7776, 7777, 7778, 7779],
    outcomes: [7775, 0, 7778],
  },
  {
    id: 7792,
    name: '老主顾的九份心意',
    goods_id: 2042,
    isAuto: true,
    photos: [],
    prize_ids: [7771, 7773, 7774, 7775, 7776, 7777, 7778, 7779, 7783],
    outcomes: [7783, 7771],
  },
]

/** 0 when none of the lines has one. */
export const lotteryIdOf = (lines: OrderLine[]) =>
  lotteries.find(({ goods_id }) => lines.some(({ ware }) => ware.id === goods_id))?.id ?? 0
