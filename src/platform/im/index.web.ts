// The browser's stand-in is a socket to the local server: the login goes out, "welcome" comes back, then the messages.
import { settings } from '@/config/settings'
import { REFUSED, SOCKET_PATH, WELCOME } from './standIn'
import type { Im, ImMessage } from './types'

const FIRST_PAUSE_MS = 1000
const LONGEST_PAUSE_MS = 30_000

let status: Awaited<ReturnType<Im['loginStatus']>> = 'loggedOut'
let deliver: ((message: ImMessage) => void) | undefined
let tellConnected: (() => void) | undefined
let hangUp: (() => void) | undefined

/** Keeps trying until the server refuses the login or the user logs out. */
function connect(login: object, pause = FIRST_PAUSE_MS) {
  const socket = new WebSocket(settings.apiUrl.replace(/^http/, 'ws') + SOCKET_PATH)
  let retry: ReturnType<typeof setTimeout> | undefined
  socket.onopen = () => socket.send(JSON.stringify(login))
  socket.onmessage = ({ data }) => {
    if (data !== WELCOME) return deliver?.(JSON.parse(data))
    status = 'loggedIn'
    pause = FIRST_PAUSE_MS
    tellConnected?.()
  }
  socket.onclose = ({ code }) => {
    if (code === REFUSED) {
      status = 'loggedOut'
      console.warn('The message service has refused the login')
    } else retry = setTimeout(() => connect(login, Math.min(2 * pause, LONGEST_PAUSE_MS)), pause)
  }
  hangUp = () => {
    clearTimeout(retry)
    socket.onclose = null
    socket.close()
  }
}

export const im: Im = {
  async initIMSDK() {},
  loginStatus: async () => status,
  // Doesn't wait for the welcome: while the server is away, that would hold up a logout.
  async imSDKRequestLoginData(login) {
    status = 'loggingIn'
    connect(login)
  },
  async imSDKlogout() {
    status = 'loggedOut'
    hangUp?.()
  },
  // The stand-in keeps no conversations: the platform's server has the only ones.
  async c2cReadReportByToUserId() {},
  async deleteConversation() {},
  onMessage(take) {
    deliver = take
  },
  onConnected(tell) {
    tellConnected = tell
  },
}
