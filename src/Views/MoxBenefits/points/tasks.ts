import { NavigationService } from '@/router/NavigationService'
import { int, isOne, type Id } from '@/utils/values'

/** What a task asks the user to read. */
export interface TaskLink {
  /** 1: an address of the web, else a rich text. */
  link_type: Id
  link_name?: string
  web_url?: string
  rich_text?: { title: string; content: string }
  task_cover?: string
}

export interface Task {
  /** See `PLACES`. */
  task_type_id: Id
  type_name: string
  done_num: Id
  completion_times: Id
  reward_integral: Id
  task_desc?: string
  /** What there is to read. A single text comes bare. */
  link_info?: TaskLink | TaskLink[]
}

const { navigate } = NavigationService

export const openTaskLink = ({ link_type, link_name, web_url, rich_text }: TaskLink, title = link_name) =>
  isOne(link_type)
    ? navigate('Webview', { url: web_url, type: 1, title })
    : navigate('Webview', { url: rich_text?.content, type: link_type, title: rich_text?.title })

/** The only kind that the page with the tasks itself reports as done. */
export const READ_TEXT = 9

/** Where each kind of task is done. The daily visit, 7, needs no place: it is done when the app starts. */
const PLACES: [kinds: number[], open: (list: TaskLink[]) => void][] = [
  [[1, 2, 26], () => navigate('LocalECommerceMarket')],
  [[3, 5, 18, 22], () => navigate('LocalInformation')],
  [[4, 25], () => navigate('LocalECommerceHome')],
  [[6], () => navigate('PromotionPoster')],
  [[READ_TEXT], (list) => list.forEach((link) => openTaskLink(link))],
  [[10], (list) => navigate('Advertisement', { list })],
  [[12, 24], () => navigate('AdvertiseIndex')],
  [[13], () => navigate('AdvertiseCompanyZone')],
  [[14, 15], () => navigate('AdvertiseSelect')],
  [[16], () => navigate('Upload')],
  [[17], () => navigate('GroupIndex')],
  [[19, 20, 23], () => navigate('HouseHome')],
  [[21], () => navigate('HousePublish')],
]

/** Opens the place, if there is one. */
export function wayTo({ task_type_id, link_info = [] }: Task) {
  const open = PLACES.find(([kinds]) => kinds.includes(int(task_type_id)))?.[1]
  return open && (() => open([link_info].flat()))
}
