import { AppStore } from '../../store/AppStore'
import { ModuleType } from '../../utils/numberings'
import { int, type Id } from '../../utils/values'

/** Each module's name, and the platform's switch that opens it. */
export const modules: ReadonlyMap<number, { name: string; key: string }> = new Map([
  [ModuleType.news, { name: '本地资讯', key: 'news_switch' }],
  [ModuleType.circle, { name: 'Ovani圈儿', key: 'friend_switch' }],
  [ModuleType.secondHand, { name: '二手市场', key: 'hand_switch' }],
  [ModuleType.jobs, { name: '求职招聘', key: 'job_switch' }],
  [ModuleType.houses, { name: '房产信息', key: 'house_switch' }],
  [ModuleType.shops, { name: '商业街', key: 'shop_switch' }],
  [ModuleType.homeServices, { name: 'Ovani到家', key: 'family_switch' }],
  [ModuleType.professional, { name: '专业服务', key: 'service_switch' }],
  [ModuleType.errands, { name: 'Ovani捎货', key: 'deliver_switch' }],
  [ModuleType.benefits, { name: 'Ovani福利', key: 'welfare_switch' }],
  [ModuleType.carpool, { name: 'Ovani拼车', key: 'car_switch' }],
  [ModuleType.shopkeeper, { name: '掌柜', key: 'shopkeeper_switch' }],
])

export const getModuleName = (type: Id) => modules.get(int(type))?.name ?? '模块名不存在'

export function getShareTitle(type: Id, title: string) {
  // Half an emoji would make the title unfit for a link.
  const short = title.length > 14 ? `${title.slice(0, 14).replace(/[\ud800-\udbff]$/, '')}···` : title
  return `${short}【${getModuleName(type)}】 ${AppStore.getState().LoginReducer.curPlatformName}`
}
