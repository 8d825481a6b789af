import { links } from '../platform/links'
import { NavigationService } from '../router/NavigationService'

/** The routes of shared pages that have another name than theirs. */
const ROUTES = new Map([
  ['assistance', 'localECommerceGoodDetail'],
  ['ExpertDetails', 'ProfessionalServicesExpertDetails'],
  ['LiveUserRoom', 'LocalECommerceLiveUserRoom'],
  ['LuckyBag', 'ActiveWebview'],
  ['smashingGoldenEggs', 'ActiveWebview'],
  ['bigTurntable', 'ActiveWebview'],
  ['couponSharing', 'ActiveWebview'],
  ['NewBuiltInfo', 'HouseNewBuiltInfo'],
  ['ServiceDetail', 'ReachHomeServiceDetail'],
  ['DevelopmentDetails', 'ProfessionalServicesDevelopmentDetails'],
  ['Home', 'HomeIndex'],
])

/** Whether a link may open this route. No other comes into the address. */
const takesLinks = (route: string) => route !== 'GuidePage'

let isReady = false
let waiting = ''

/**
 * Opens the page that stands behind the "#" of a shared link, with the fields of its query as texts. While the app
 * starts the link waits, since a screen opened then would get no data.
 */
export function openLink(link: string) {
  if (!isReady) {
    waiting = link
    return
  }
  const [path, query = ''] = (link.split('#')[1] ?? '').split('?')
  const page = path.split('/').at(-1) ?? ''
  const fields = new URLSearchParams(query.replaceAll('+', '%2B'))
  const route = ROUTES.get(page) ?? page
  if (takesLinks(route)) NavigationService.open(route, Object.fromEntries(fields))
  showPlace() // also after a link that led nowhere
}

/** The app is ready: opens the link that has come meanwhile, or else the one that started the app. */
export async function followLinks() {
  isReady = true
  const link = waiting || (await links.first())
  if (link) openLink(link)
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null
// A link's fields come back as texts, and "false" would be true.
const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number' || value === true

/**
 * Lets the address follow the screen on top, so that a reload keeps the place. Where no link could bring that screen
 * back, as when it was handed a record, the nearest one below stands in.
 */
export function showPlace() {
  if (!isReady) return // the address may still hold the link that started the app
  const top = NavigationService.openScreens().findLast(
    ({ name, params = {} }) => takesLinks(name) && !Object.values(params).some(isRecord),
  )
  if (!top || top.name === 'HomeIndex') return links.show('')
  const fields = Object.entries(top.params ?? {}).filter(([, value]) => isPlain(value))
  const query = String(new URLSearchParams(fields)).replaceAll('+', '%20')
  links.show(top.name + (query && `?${query}`))
}
