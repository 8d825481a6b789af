import { isOne, type Id } from '@/utils/values'
import type { ModularTabEntry } from './HomeModularTabs'
import { ModularTabKind } from './modularLines'

const pictures = (name: string) => ({
  image: `/home/News/${name}@2x.png`,
  image_selected: `/home/News/${name}_selected@2x.png`,
})

const TABS = [
  ['service_status', { type_id: ModularTabKind.professional, type_name: '专业服务' }],
  ['job_status', { type_id: ModularTabKind.jobs, type_name: '求职招聘', ...pictures('employment') }],
  ['house_status', { type_id: ModularTabKind.houses, type_name: '房产信息', ...pictures('property') }],
  ['car_status', { type_id: ModularTabKind.carpool, type_name: 'Ovani拼车' }],
  ['hand_status', { type_id: ModularTabKind.secondHand, type_name: '二手市场', ...pictures('fleaMarket') }],
] as const

export type TabSwitches = Partial<Record<(typeof TABS)[number][0], Id>>

/** The tabs that a platform has switched on. */
export const openTabsOf = (switches?: TabSwitches): ModularTabEntry[] =>
  TABS.filter(([name]) => isOne(switches?.[name])).map(([, tab]) => tab)
