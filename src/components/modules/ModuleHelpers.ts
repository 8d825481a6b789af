// These helpers are agreed on: keep also those that no screen uses yet.
import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { $popRef, toast } from '@/platform/overlays'
import { AppStore } from '@/store/AppStore'
import { callPhone } from '@/utils/contact'
import { ModuleType } from '@/utils/numberings'
import { parseTime, twoDigits } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'
import type { WheelData } from '../pickers/wheelData'

export { twoDigits as checkTime } from '@/utils/ScreenUtils'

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

/** By a module's key; 1 = open. */
export type Switches = Record<string, Id | undefined>

/** What belongs to no module is always open. */
export const isOpenModule = (type: Id | undefined, switches: Switches) =>
  !type || isOne(switches[modules.get(int(type))?.key ?? ''])

const CLOSED = 2

/** Only a clear "closed" keeps somebody out who is on their way already. */
export const isClosedModule = (type: number, switches: Switches) =>
  int(switches[modules.get(type)?.key ?? '']) === CLOSED

/** The entries of a menu that this platform offers. A refusal leaves none; without an answer it rejects. */
export async function getHasOpenModule<Entry extends object>(
  list: readonly (Entry & { MODULE_TYPE?: Id })[] | undefined,
  switches?: Switches,
): Promise<Entry[]> {
  if (!switches) {
    const { code, data } = await CommonApi.appModuleSwitch<Switches | null>()
    return code === 200 ? getHasOpenModule(list, data ?? {}) : []
  }
  if (!Array.isArray(list)) return []
  return list.filter(({ MODULE_TYPE }) => isOpenModule(MODULE_TYPE, switches))
}

export const getModuleName = (type: Id) => modules.get(int(type))?.name ?? '模块名不存在'

export function getShareTitle(type: Id, title: string) {
  // Half an emoji would make the title unfit for a link.
  const short = title.length > 14 ? `${title.slice(0, 14).replace(/[\ud800-\udbff]$/, '')}···` : title
  return `${short}【${getModuleName(type)}】 ${AppStore.getState().LoginReducer.curPlatformName}`
}

const NO_NUMBER = '电话号码为空'

export const playReallyCall = (phone?: Id) => callPhone(phone, NO_NUMBER)

/** Offers a call through a relay number, which hides both sides' own. */
export async function playCall(phone?: string, type?: Id) {
  if (!phone) return toast(NO_NUMBER)
  if (!type) return toast('模块为空')
  const relay = await answerOf(CommonApi.getXPhone<{ x_phone?: string; end_time: Id } | null>({ phone, type }))
  if (relay?.code !== 200 || !relay.data) return
  const { x_phone, end_time } = relay.data
  const release = async () => {
    if (!x_phone || (await answerOf(CommonApi.cancelXphone({ phone: x_phone, type })))?.code === 200) closePopup()
  }
  const closePopup = $popRef.show({
    title: '提示',
    content: `虚拟电话限时保护中，限时${end_time}分钟`,
    btn: [
      { text: '取消', onPress: release },
      { text: '确认', style: 'active', onPress: () => playReallyCall(x_phone) },
    ],
  })
}

/** A time left as 01天01小时01分01秒. */
export function getFormData(seconds: number) {
  const part = (unit: number, most = Infinity) => twoDigits(Math.floor(seconds / unit) % most)
  return `${part(86400)}天${part(3600, 24)}小时${part(60, 60)}分${part(1, 60)}秒`
}

/** The last time that a picker offers: twenty years and an hour from now. */
export function timeFormat() {
  const end = new Date()
  end.setFullYear(end.getFullYear() + 20)
  end.setHours(end.getHours() + 1)
  return parseTime(end, '{y}-{m}-{d} {h}:{i}')!
}

/** One field of every row: a wheel's column. */
export const _analysisData = <Row, Field extends keyof Row>(list: Row[] | null | undefined, field: Field) =>
  (list ?? []).map((row) => row[field])

export const partTimeTypeData = (list?: { part_time_type_name: string }[]) => _analysisData(list, 'part_time_type_name')
export const _settlementType = (list?: { settlement_period_name: string }[]) =>
  _analysisData(list, 'settlement_period_name')

type Tree<Name extends string> = (Record<Name, string> & { children?: Tree<Name> | null })[]

const threeWheels = <Name extends string>(tree: Tree<Name>, name: Name): WheelData =>
  tree.map((first) => ({
    [first[name]]: (first.children ?? []).map((second) => ({ [second[name]]: _analysisData(second.children, name) })),
  }))

export const getCityData = (tree: Tree<'name'>) => threeWheels(tree, 'name')

/** A trade with none within gets a blank one, in the tree itself: the wheels' positions are looked up there. */
export function getWorkTradeData<Name extends string = 'specialty_name'>(
  tree: Tree<NoInfer<Name>>,
  name = 'specialty_name' as Name,
) {
  const blank = (text: string, children: Tree<Name>) => [{ [name]: text, children }] as Tree<Name>
  for (const first of tree) if (!first.children?.length) first.children = blank(' ', blank('', []))
  return threeWheels(tree, name)
}

interface Trade {
  specialty_id: Id
  specialty_name: string
  children?: Trade[] | null
}

/** Fills the tree itself with empty trades, down to the third level. */
export function supplyData(tree: Trade[]) {
  const empty = { specialty_id: '', specialty_name: '' }
  for (const first of tree) {
    if (!first.children?.length) first.children = [{ ...empty }]
    for (const second of first.children) if (!second.children?.length) second.children = [{ ...empty }]
  }
  return tree
}
