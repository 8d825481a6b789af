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
  if (page !== 'GuidePage') NavigationService.open(ROUTES.get(page) ?? page, Object.fromEntries(fields))
}

/** The app is ready: opens the link that has come meanwhile, or else the one that started the app. */
export async function followLinks() {
  isReady = true
  const link = waiting || (await links.first())
  if (link) openLink(link)
}
