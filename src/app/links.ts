import { NavigationService } from '../router/NavigationService'

/** The routes of shared pages that have another name than theirs. */
const ROUTES: Record<string, string> = {
  assistance: 'localECommerceGoodDetail',
  ExpertDetails: 'ProfessionalServicesExpertDetails',
  LiveUserRoom: 'LocalECommerceLiveUserRoom',
  LuckyBag: 'ActiveWebview',
  smashingGoldenEggs: 'ActiveWebview',
  bigTurntable: 'ActiveWebview',
  couponSharing: 'ActiveWebview',
  NewBuiltInfo: 'HouseNewBuiltInfo',
  ServiceDetail: 'ReachHomeServiceDetail',
  DevelopmentDetails: 'ProfessionalServicesDevelopmentDetails',
  Home: 'HomeIndex',
}

let pending = ''

/** Opens the page that stands behind the "#" of a shared link, with the fields of its query as texts. */
export function openLink(link: string) {
  if (NavigationService.currentPageName === 'GuidePage') {
    pending = link
    return
  }
  const [path, query = ''] = (link.split('#')[1] ?? '').split('?')
  const page = path.split('/').at(-1) ?? ''
  const fields = new URLSearchParams(query.replaceAll('+', '%2B'))
  NavigationService.open(ROUTES[page] ?? page, Object.fromEntries(fields))
}

/** Puts the home screen in the guide's place, with what a link has asked for meanwhile above it. */
export function leaveGuide() {
  NavigationService.replace('HomeIndex', { initMap: true })
  NavigationService.currentPageName = 'HomeIndex'
  if (pending) openLink(pending)
}
