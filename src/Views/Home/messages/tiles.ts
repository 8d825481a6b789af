import { CommonApi } from '@/api/CommonApi'
import { getHasOpenModule, type Switches } from '@/components/modules/ModuleHelpers'
import { t } from '@/i18n'
import { MessageModule, ModuleType } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

export interface MessageTile {
  /** The `modular_type` of its system messages. */
  id: number
  title: string
  icon: string
  msgNum: number
}

/** A line's name in both numberings, its title, its icon, and the field of its count. Carpool and content have no tile. */
const LINES = [
  ['news', 'localInformation', 'localInformation', 'news'],
  ['secondHand', 'fleaMarket', 'market', 'hand'],
  ['errands', 'OvaniDelivery', 'dalivery', 'deliver'],
  ['jobs', 'employment', 'employment', 'job'],
  ['houses', 'propertyInformation', 'house', 'house'],
  ['homeServices', 'reachHome', 'comeHome', 'family'],
  ['circle', 'OvaniCircles', 'group', 'friend'],
  ['shops', 'localECommerce', 'ecommerce', 'shop'],
  ['benefits', 'OvaniBenefits', 'benefits', 'welfare'],
  ['professional', 'professionalServices', 'moxService', 'service'],
  ['system', 'systemNotification', 'systemNotification', 'system'],
] as const

/** Those with the most unread messages first. That of a closed line stays until what came there is read. */
export async function loadTiles() {
  const all = LINES.map(([line, title, icon, field]) => ({
    id: MessageModule[line],
    title: t(title),
    icon: `/home/${icon}.png`,
    field,
    MODULE_TYPE: line === 'system' ? undefined : ModuleType[line],
  }))
  const [counts, switches] = await Promise.all([
    CommonApi.getModularUnreadNum<Record<string, Id> | null>(),
    CommonApi.appModuleSwitch<Switches | null>(),
  ])
  if (switches.code !== 200) return { ...switches, data: [], list: [] }
  const open = await getHasOpenModule(all, switches.data ?? {})
  const unreadOf = ({ field }: { field: string }) => int(counts.data?.[field]) || 0
  const tiles: MessageTile[] = all
    .filter((tile) => open.includes(tile) || unreadOf(tile))
    .map((tile) => ({ ...tile, msgNum: unreadOf(tile) }))
  tiles.sort((a, b) => b.msgNum - a.msgNum)
  return { ...counts, data: tiles, list: tiles }
}
