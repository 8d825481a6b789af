// Stands for the message service: the other end of the browser's socket.
import { WebSocketServer, type RawData, type WebSocket } from 'ws'
import { REFUSED, SOCKET_PATH, WELCOME } from '../src/platform/im/standIn'
import type { ImMessage } from '../src/platform/im/types'
import { userOfSign } from './region/users'

export const imServer = new WebSocketServer({ noServer: true, path: SOCKET_PATH })

const userIds = new WeakMap<WebSocket, number>()

function userOfLogin(login: RawData) {
  try {
    const { userId, userSig } = JSON.parse(String(login))
    return userOfSign(userId, userSig)
  } catch {
    return undefined
  }
}

imServer.on('connection', (socket) => {
  socket.on('error', (error) => console.warn(`${SOCKET_PATH}: ${error.message}`))
  socket.once('message', (login) => {
    const user = userOfLogin(login)
    if (!user) return socket.close(REFUSED)
    userIds.set(socket, user.id)
    socket.send(WELCOME)
  })
})

/** To every window in which the user is logged in now. */
export function relay(userId: number, message: ImMessage) {
  for (const socket of imServer.clients) if (userIds.get(socket) === userId) socket.send(JSON.stringify(message))
}
