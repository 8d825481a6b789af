// Stands for the message service: the other end of the browser's socket.
import { WebSocketServer, type RawData, type WebSocket } from 'ws'
import { REFUSED, SOCKET_PATH, WELCOME } from '@/platform/im/standIn'
import type { ImMessage } from '@/platform/im/types'
import { enterRoom, isInRoom } from './chatrooms'
import { userOfSign } from '../region/users'

export const imServer = new WebSocketServer({ noServer: true, path: SOCKET_PATH })

const userIds = new WeakMap<WebSocket, number>()
/** Where the app has found this server. */
const origins = new WeakMap<WebSocket, string>()
const cutOff = new Set<number>()

function readLogin(data: RawData) {
  try {
    const { userId, userSig, ...login } = JSON.parse(String(data))
    return { ...login, user: userOfSign(userId, userSig) }
  } catch {
    return {}
  }
}

imServer.on('connection', (socket, { headers }) => {
  origins.set(socket, `http://${headers.host}`)
  socket.on('error', (error) => console.warn(`${SOCKET_PATH}: ${error.message}`))
  socket.once('message', (data) => {
    const { user, room_id, nick, isBack } = readLogin(data)
    if (!user) return socket.close(REFUSED)
    if (cutOff.has(user.id)) return socket.terminate()
    userIds.set(socket, user.id)
    socket.send(WELCOME)
    if (room_id) enterRoom(socket, { room_id, nick }, isBack)
  })
})

const socketsOf = (userId: number) => [...imServer.clients].filter((socket) => userIds.get(socket) === userId)

/** To every window in which the user is logged in now. */
export function relay(userId: number, message: ImMessage) {
  for (const socket of socketsOf(userId)) {
    if (isInRoom(socket)) continue
    // The app needs whole addresses of this server's pictures, as in answers.
    const content = message.content?.replaceAll('"/ovani/', `"${origins.get(socket)}/ovani/`)
    socket.send(JSON.stringify({ ...message, content }))
  }
}

/** Breaks the user's connections off, and lets none come about until `letIn`. */
export function cut(userId: number) {
  cutOff.add(userId)
  for (const socket of socketsOf(userId)) socket.terminate()
}

export const letIn = (userId: number) => void cutOff.delete(userId)
