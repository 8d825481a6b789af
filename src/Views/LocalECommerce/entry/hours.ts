import { int, type Id } from '@/utils/values'

/** When a shop is open. A span is its start and its end, as 08:00; where there is none the list is empty. */
export interface BusinessHours {
  /** 1: mornings and afternoons, 2: all day. */
  business_time_type: Id
  /** From 1 for Monday to 7 for Sunday. */
  business_date: Id[]
  am_business_time: string[]
  pm_business_time: string[]
  day_business_time: string[]
}

/** In full hours. Only those of the chosen type count. */
export const SPANS = [
  { type: 1, field: 'am_business_time', title: '上午', from: 0, to: 12, missing: '请选择上午营业时间' },
  { type: 1, field: 'pm_business_time', title: '下午', from: 12, to: 24, missing: '请选择下午营业时间' },
  { type: 2, field: 'day_business_time', title: '全天', from: 0, to: 24, missing: '请选择完整' },
] as const
export type Span = (typeof SPANS)[number]

export const spansOf = ({ business_time_type }: BusinessHours) =>
  SPANS.filter(({ type }) => type === int(business_time_type))

export const spanText = (span: string[]) => span.join(' - ')
