const hour = (count: number) => `${String(count % 24).padStart(2, '0')}:00`

/** Fixed choices that the shops and home services share. */
export const ShopOptionLists = {
  /** How far a history reaches back: its `time_range`. */
  timeCategoryList: [
    { category_id: 1, category_name: '今天' },
    { category_id: 2, category_name: '一周' },
    { category_id: 3, category_name: '三个月' },
    { category_id: 4, category_name: '六个月' },
    { category_id: 5, category_name: '一年内' },
  ],
  /** Why a shop pauses. */
  businessStatusList: [
    { id: 1, name: '午休' },
    { id: 2, name: '临时有事' },
    { id: 3, name: '其他' },
  ],
  /** The hours that can be booked. None begins at six. */
  timeArray: Array.from({ length: 24 }, (_, from) => from)
    .filter((from) => from !== 6)
    .map((from) => `${hour(from)}-${hour(from + 1)}`),
}
