// What the buyer has exchanged and won so far, the oldest first. What cost points stands in their log, too, or was before it.
interface Ready {
  placed: string
  item_id: number
  state: 'new' | 'shipped' | 'done' | 'cancelled'
  points?: number
  bags?: number
  note?: string
  reason?: string
}

/** From before the log of points begins. */
const OLD = [
  [7716, 480],
  [7702, 40],
  [7719, 260],
  [7703, 220],
  [7704, 200],
  [7728, 620],
  [7708, 140],
  [7726, 320],
  [7713, 520],
  [7717, 420],
  [7709, 60],
  [7718, 560],
  [7705, 360],
  [7720, 880],
]

export const readyExchanges: Ready[] = [
  ...OLD.map(([item_id, points], place) => ({
    placed: `-${126 - 6 * place}d 12:${10 + place}`,
    item_id,
    points,
    state: 'done' as const,
  })),
  { placed: '-30d 20:15', item_id: 7789, state: 'done' },
  { placed: '-26d 18:40', item_id: 7777, state: 'cancelled', reason: '门店装修，暂停营业' },
  { placed: '-19d 09:12', item_id: 7772, bags: 12, state: 'cancelled', reason: '香肠已换完' },
  { placed: '-12d 10:05', item_id: 7778, state: 'done' },
  { placed: '-9d 21:30', item_id: 7773, bags: 15, state: 'shipped' },
  { placed: '-6d 19:48', item_id: 7775, bags: 20, state: 'new' },
  { placed: '-4d 13:22', item_id: 7784, state: 'new' },
  {
    placed: '-3d 12:05',
    item_id: 7729,
    points: 150,
    state: 'shipped',
    note: '给孩子和老人一起看的，字大一点的最好。不要悬疑，也不要太厚，晚上读两页就睡。包书的牛皮纸请留着，我们还要用来包课本，谢谢沈老师！',
  },
  { placed: '-1d 07:40', item_id: 7701, points: 120, state: 'new', note: '多放点香菜' },
  { placed: '-20h', item_id: 7776, state: 'new', note: '晚上七点以后家里有人' },
  { placed: '-3h', item_id: 7774, bags: 3, state: 'new' },
]
