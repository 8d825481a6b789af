import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { im } from '@/platform/im'
import type { ImMessage } from '@/platform/im/types'
import { AppStore } from '@/store/AppStore'
import { AppEvents, emitEvent, onEvent } from '@/utils/AppEvents'

const user = () => AppStore.getState().LoginReducer.appUserInfo

/** Whom the service was last logged in for. */
let identity: string | undefined

let steps: Promise<unknown> = Promise.resolve()
/** A login must not overtake the logout before it. */
const inTurn = (step: () => Promise<unknown>) => void (steps = steps.then(step).catch(console.warn))

/** Makes the service's user the app's. */
async function logIn() {
  const isTest = !AppConfig.IS_RELEASE && AppConfig.BASE_URL !== AppConfig.RELEASE_URL
  await im.initIMSDK({ appId: isTest ? settings.testImAppId : settings.imAppId })
  const status = await im.loginStatus()
  const { user_id, tx_im_user_sign: userSig } = user() ?? {}
  const userId = String(user_id)
  if (status !== 'loggedOut') {
    if (userId === identity) return
    await im.imSDKlogout()
  }
  if (!userSig) return
  identity = userId
  await im.imSDKRequestLoginData({ userId, userSig })
}

function isFromAnother({ content = '' }: ImMessage) {
  try {
    const { extend } = JSON.parse(content)
    return !!extend && String(extend.user_id) !== String(user()?.user_id)
  } catch {
    return false
  }
}

/** Joins the message service to the app's login and events, for the rest of the run. */
function install() {
  im.onMessage((message) => {
    // An open chat takes the message before lists and bells count anew.
    if (isFromAnother(message)) setTimeout(() => emitEvent(AppEvents.ON_SESSIONS))
    emitEvent(AppEvents.ON_MSG, message)
  })
  let connectedAs: string | undefined
  im.onConnected(() => {
    emitEvent(AppEvents.IM_CONNECTED)
    // After a break, lists and bells have missed messages too. Before the first connection the bell alone has asked.
    emitEvent(connectedAs === identity ? AppEvents.ON_SESSIONS : AppEvents.UPDATE_MSG)
    connectedAs = identity
  })
  onEvent(AppEvents.USER_LOGIN_SUCCESS, () => inTurn(logIn))
  onEvent(AppEvents.USER_LOGOUT_SUCCESS, () => inTurn(im.imSDKlogout))
  onEvent(AppEvents.MSG_READED, (peerId) => void im.c2cReadReportByToUserId(peerId).catch(console.warn))
  onEvent(AppEvents.DELETE_CONVERSATION, (peerId) => void im.deleteConversation(peerId).catch(console.warn))
  onEvent(AppEvents.IMSDK_IS_LOGIN, async () => {
    if ((await im.loginStatus()) !== 'loggedIn') emitEvent(AppEvents.IMSDK_IS_NOT_LOGIN, '')
  })

  // The stored login arrives without an event, before or after this.
  let known: string | undefined
  const follow = () => {
    const record = user()
    const login = record ? `${record.user_id} ${record.tx_im_user_sign}` : undefined
    if (login === known) return
    known = login
    inTurn(logIn)
  }
  follow()
  AppStore.subscribe(follow)
}

let isInstalled = false

/** The shell can start anew within a run; the bridge stays. */
export function startImBridge() {
  if (!isInstalled) install()
  isInstalled = true
}
