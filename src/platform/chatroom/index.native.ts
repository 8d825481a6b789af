import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native'
import type { Chatroom, EnterChatroom, Entrance, RoomMessage } from './types'

interface Module extends NativeModule {
  enter(options: Omit<Entrance, 'onConnected' | 'onMessages' | 'onTrouble'> & { db: boolean }): void
  getChatroom(): Promise<{ onlineMemberNum: number }>
  sendText(text: string): Promise<RoomMessage>
  sendTipMsg(tip: string): Promise<RoomMessage>
  disconnect(): void
}

/** The vendor's own module, in builds that have it. */
const host: { ChatroomModule?: Module | null } = NativeModules

/** The module holds one room at a time: who leaves another one late must not end it. */
let latest: Chatroom | undefined

export const enterChatroom: EnterChatroom = ({ onConnected, onMessages, onTrouble, ...options }) => {
  const module = host.ChatroomModule
  if (!module) {
    const missing = async () => Promise.reject(new Error('This build has no chatrooms'))
    return { countOnline: missing, send: missing, leave() {} } // trying again would help nobody
  }
  const events = new NativeEventEmitter(module)
  const heard = [
    events.addListener('onConnect', onConnected),
    events.addListener('onMsgs', onMessages),
    events.addListener('onWillReconnect', () => onTrouble('reconnecting')),
    events.addListener('onDisconnect', () => onTrouble('disconnected')),
    events.addListener('onError', () => onTrouble('error')),
  ]
  module.enter({ ...options, db: false }) // nothing of it is kept on the phone
  const room: Chatroom = {
    countOnline: async () => (await module.getChatroom()).onlineMemberNum,
    send: ({ text, tip }) => (tip ? module.sendTipMsg(tip) : module.sendText(text!)),
    leave() {
      for (const one of heard) one.remove()
      if (latest === room) module.disconnect()
    },
  }
  return (latest = room)
}
