// The rooms of the message service, in which the viewers of a live show write to each other and to its anchor.
import type { RawData, WebSocket } from 'ws'
import type { RoomMessage } from '@/platform/chatroom/types'
import { liveOf } from '../state/lives'
import { byId, region } from '../region'

interface Member {
  room_id: string
  nick: string
}

const members = new Map<WebSocket, Member>()

const inRoom = (room_id: string) => [...members].filter(([, member]) => member.room_id === room_id)

/** What the town's people have said there before. */
function historyOf(room_id: string): RoomMessage[] {
  const { comments = [] } = liveOf(room_id)
  return comments.map(({ person_id, text }) => ({ fromNick: byId(region.people, person_id).nickname, text }))
}

function questionIn(data: RawData): { id?: number; message?: RoomMessage } {
  try {
    return JSON.parse(String(data))
  } catch {
    return {}
  }
}

function answer(socket: WebSocket, member: Member, data: RawData) {
  const { id, message } = questionIn(data)
  const others = inRoom(member.room_id)
  const said = message && { ...message, fromNick: member.nick }
  if (said) for (const [other] of others) if (other !== socket) other.send(JSON.stringify({ messages: [said] }))
  socket.send(JSON.stringify({ id, online: others.length, message: said }))
}

/** Lets a socket in that has named its room in the login. Who comes back has heard the others already. */
export function enterRoom(socket: WebSocket, member: Member, isBack: boolean) {
  members.set(socket, member)
  socket.on('close', () => members.delete(socket))
  socket.on('message', (data) => answer(socket, member, data))
  const history = isBack ? [] : historyOf(member.room_id)
  if (history.length) socket.send(JSON.stringify({ messages: history }))
}

export const isInRoom = (socket: WebSocket) => members.has(socket)
