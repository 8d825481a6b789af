/** What a chat message carries: the `msgType` of its `extend`. */
export const ChatMsgType = { text: 1, picture: 2, card: 3 } as const
export type MsgType = (typeof ChatMsgType)[keyof typeof ChatMsgType]
