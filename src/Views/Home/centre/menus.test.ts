import { modules } from '@/components/modules/ModuleHelpers'
import { menusOf, type UserProfile } from './menus'

const allOn = Object.fromEntries([...modules.values()].map(({ key }) => [key, 1]))
const shown = (known: Parameters<typeof menusOf>[0]) =>
  Object.fromEntries(menusOf(known).map(({ title, entries }) => [title, entries.map((one) => one.title)]))

test.each<[Partial<UserProfile>, string[] | undefined]>([
  [{ is_shop: 2, agent_identity: 1, shopkeeper_examine_status: 1 }, undefined],
  [{ is_shop_staff: '1' }, ['店铺管理']],
  [{ is_family_staff: 1, is_car: 1, is_clerk: 1, is_service: 1 }, ['Ovani到家', 'Ovani拼车', 'Ovani捎货', '专业服务']],
  [{ job_is_firm: 1 }, ['招聘管理']],
  [{ agent_identity: '3' }, ['中介管理']],
  [{ shopkeeper_examine_status: '2' }, ['掌柜中心']],
])('%j works at %j', (userInfo, work) => {
  const menus = shown({ userInfo, switches: allOn })
  expect(menus['我的工作平台']).toEqual(work)
  expect('我的求职' in menus).toBe(work?.[0] !== '招聘管理')
  expect(menus[''].includes('掌柜招募')).toBe(work?.[0] !== '掌柜中心')
})

test('without switches only orders and what belongs to no line are left', () => {
  const userInfo = { is_shop: 1, shopkeeper_examine_status: 2 }
  expect(shown({ userInfo, switches: {}, is_start_broke_news: 1 })).toEqual({
    我的订单: ['商业街订单', '到家订单', '捎货订单', '专业服务'],
    我的工作平台: ['掌柜中心'],
    '': ['分享', '关于我们', '意见反馈', '联系我们', '帮助中心', '推广赚钱'],
  })
})

test.each([
  [1, true],
  [2, false],
  [undefined, false],
])('tip-offs with the flag %s: %s', (is_start_broke_news, isShown) => {
  expect(shown({ userInfo: {}, switches: allOn, is_start_broke_news })[''].includes('我要爆料')).toBe(isShown)
})
