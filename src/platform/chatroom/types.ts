/** What somebody has written or, as a `tip`, their app has said for them. */
export interface RoomMessage {
  fromNick?: string
  text?: string
  tip?: string
}

interface Hear {
  /** Each time the connection stands. */
  onConnected(): void
  /** The oldest first. */
  onMessages(messages: RoomMessage[]): void
  onTrouble(what: 'reconnecting' | 'disconnected' | 'error'): void
}

export interface Entrance extends Hear {
  appKey: string
  account: string
  token: string
  room_id: string
  chat_addr: string[]
  /** How the user is called in the room, and looks. */
  nick?: string
  avatar?: string
  /** Mends a lost connection by itself. */
  reconnects: boolean
}

/** All but `leave` reject while it isn't connected. */
export interface Chatroom {
  countOnline(): Promise<number>
  /** Ends with the message as the others get it. */
  send(message: Pick<RoomMessage, 'text' | 'tip'>): Promise<RoomMessage>
  leave(): void
}

/** Joins a room of the service in which many write to each other. */
export type EnterChatroom = (entrance: Entrance) => Chatroom
