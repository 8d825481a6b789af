import { answerOf } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { jumpDirection, type JumpRecord } from '@/components/links/LinkDispatcher'
import { AppConfig } from '@/config/AppConfig'
import { links } from '@/platform/links'
import { push } from '@/platform/push'
import { NavigationService, type OpenScreen } from '@/router/NavigationService'
import type { RouteName, RouteTable } from '@/router/routes'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import type { DeepLink } from '@/store/slices/login'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'
import { RouterTest } from './routes'

/** The routes of shared pages that have another name than theirs. The folder tells pages of one name apart. */
const ROUTES = new Map([
  ['AdvnformationDetail/InformationDetail', 'AdvnformationDetail'],
  ['assistance', 'localECommerceGoodDetail'],
  ['GoodDetail', 'localECommerceGoodDetail'],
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

/** Stands for the message whose notification was tapped. */
export const PUSH_LINK = `${AppConfig.RELEASE_URL}/pushMessage`

/** Whether a link may open this route. No other comes into the address. */
const takesLinks = (route: string) =>
  Object.hasOwn(RouterTest, route) && RouterTest[route as RouteName].navigationOptions.fromLink !== false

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
  if (link.startsWith(PUSH_LINK)) return openPushMessage()
  const [path, query = ''] = (link.split('#')[1] ?? '').split('?')
  const [page, folder] = path.split('/').reverse()
  const param = Object.fromEntries(new URLSearchParams(query.replaceAll('+', '%2B')))
  const target = { routeName: ROUTES.get(`${folder}/${page}`) ?? ROUTES.get(page) ?? page, param }

  AppStore.dispatch(AppActions.setH5LinkPath(target))
  void bindRelationShip()
  if ('log_id' in param) Storage.save('InvitationData', param)?.catch(console.warn)
  open(target)
}

function open({ routeName, param }: DeepLink) {
  if (takesLinks(routeName)) {
    NavigationService.open(routeName, param)
    leaveLogin()
  }
  showPlace() // also after a link that led nowhere
}

/** Whoever follows a link has left the login that was open. While it lay below, nothing they press could open another. */
function leaveLogin() {
  const open = NavigationService.openScreens()
  const login = open.findIndex(({ name }) => name === 'HomeLogin')
  if (login >= 0) for (const { key } of open.slice(login, -1)) NavigationService.screen(key).close()
  AppStore.dispatch(AppActions.setLoginErrCount(0))
}

/** Tells the server who has invited the user, and gives that link. For a guest, and without an answer, it stays. */
async function bindRelationShip() {
  const { h5LinkPath: link, appUserInfo } = AppStore.getState().LoginReducer
  const { log_id, shopkeeper_id, share_user_id } = link.param ?? {}
  const { user_id, is_new_user } = appUserInfo ?? {}
  if (!user_id || !(log_id || shopkeeper_id || share_user_id)) return
  const answer = await answerOf(
    CommonApi.bindRelationShip({ log_id, user_id, is_new_user, shopkeeper_id, share_user_id }),
  )
  if (!answer || AppStore.getState().LoginReducer.h5LinkPath !== link) return // or a newer link has come
  AppStore.dispatch(AppActions.setH5LinkPath({}))
  return link as DeepLink
}

/** After a login: whoever came by an invitation as a guest is bound now, and sees its page again if they have left it. */
export async function finishInvitation() {
  const link = await bindRelationShip()
  if (link && NavigationService.openScreens().length < 2) open(link)
}

function openPushMessage() {
  push.getMsgInfo((text) => {
    const record = jumpOf(text)
    if (!record) return
    const { key } = NavigationService.topScreen()
    const end = () => {
      leaveLogin()
      // The message may be about the screen that is open already: it loads again.
      if (NavigationService.topScreen().key === key) emitEvent(AppEvents.SHOWN_AGAIN, key)
    }
    void jumpDirection(record, end)
    if (record.jump_id !== undefined) push.delMsgInfo()
  })
}

function jumpOf(text: string): JumpRecord | undefined {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** The app has ended: what comes now waits for its next start. */
export const holdLinks = () => void (isReady = false)

/** The app is ready: opens the link that has come meanwhile, or else the link or notification that started the app. */
export async function followLinks() {
  // For tests and the console, which also open screens that take no links. No link and no other website reaches it.
  Object.assign(globalThis, { openScreen: NavigationService.open, openScreens: NavigationService.openScreens })
  const first = await links.first() // asked for in any case, or the next start would open it
  isReady = true
  openLink(waiting || first || PUSH_LINK)
  waiting = '' // an app that has ended begins anew without it
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null
// A link's fields come back as texts, and "false" would be true.
const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number' || value === true

/** In the place of a login stands the screen that is back after it. */
const placeOf = (screen: OpenScreen) =>
  screen.name === 'HomeLogin' ? ((screen.params as RouteTable['HomeLogin'])?.instead ?? []) : screen

/**
 * Lets the address follow the screen on top, so that a reload keeps the place. Where no link could bring that screen
 * back, as when it was handed a record, the nearest one below stands in.
 */
export function showPlace() {
  if (!isReady) return // the address may still hold the link that started the app
  const top = NavigationService.openScreens()
    .flatMap(placeOf)
    .findLast(({ name, params = {} }) => takesLinks(name) && !Object.values(params).some(isRecord))
  if (!top || top.name === 'HomeIndex') return links.show('')
  const fields = Object.entries(top.params ?? {}).filter(([, value]) => isPlain(value))
  const query = String(new URLSearchParams(fields)).replaceAll('+', '%20')
  links.show(top.name + (query && `?${query}`))
}
