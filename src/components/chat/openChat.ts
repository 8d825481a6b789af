import { ChatApi } from '@/api/ChatApi'
import type { Answer } from '@/api/client/operation'
import { NavigationService } from '@/router/NavigationService'
import type { RouteTable } from '@/router/routes'
import { asker } from '@/router/screens'
import { int, isSame, type Id } from '@/utils/values'

/** What a chat is about. */
export const ChatFromType = {
  conversation: 0,
  secondHand: 1,
  professionalService: 2,
  job: 3,
  homeService: 4,
  shop: 5,
  resume: 6,
  carpool: 7,
  house: 8,
  carrier: 9,
  company: 10,
  homeServiceShop: 11,
  serviceOrder: 12,
  pushedMessage: 13,
} as const

/** A house, or who offers or looks for one: `homeFromType` of the `customData`. */
export const HomeFromType = { wanted: 2, agent: 3, agency: 4, hirePurchase: 5, house: 6 } as const

export interface ChatSubject {
  fromType: Id
  /** Of the object; what that is depends on the kind. */
  id?: Id
  /** The caller's record of the object. For a conversation that exists it names the two users. */
  customData?: object
}

/** The two users of a chat. */
export interface ChatSetupRecord {
  user_id: Id
  user_name?: string
  user_pic?: string
  to_user_id: Id
  to_user_name?: string
  to_user_pic?: string
}

type SetUp = (id: Id | undefined, data: Record<string, unknown>) => Promise<Answer> | undefined

const wanted: SetUp = (id) => ChatApi.getRentBuyChatInfo({ id })

const HOUSE_REQUESTS: Partial<Record<number, SetUp>> = {
  [HomeFromType.wanted]: wanted,
  [HomeFromType.agent]: (id, { userType }) =>
    ChatApi.getHouseAgentChatInfo(int(userType) === 2 ? { user_id: id, type: 2 } : { agent_id: id, type: 1 }),
  [HomeFromType.agency]: (id) => ChatApi.getHouseAgentChatInfo({ intermediary_id: id, type: 3 }),
  [HomeFromType.hirePurchase]: wanted,
  [HomeFromType.house]: (id, { houseType }) => ChatApi.getHouseChatInfo({ type: houseType, house_id: id }),
}

const REQUESTS: Partial<Record<number, SetUp>> = {
  [ChatFromType.secondHand]: (id) => ChatApi.getGoodsChatInfo({ to_user_id: id }),
  [ChatFromType.professionalService]: (id, { service_type, type }) =>
    ChatApi.getSpecialServiceChatInfo({ service_id: id, service_type, type }),
  [ChatFromType.job]: (id) => ChatApi.getJobChatInfo({ type: 1, job_id: id }),
  [ChatFromType.homeService]: (id) => ChatApi.getServiceChatInfo({ type: 1, service_id: id }),
  [ChatFromType.shop]: (id, { shopFromType }) =>
    ChatApi.getShopChatInfo({ 1: { type: 1, goods_id: id }, 2: { type: 2, shop_id: id } }[int(shopFromType)]),
  [ChatFromType.resume]: (id) => ChatApi.getJobChatInfo({ type: 2, resume_id: id }),
  [ChatFromType.carpool]: (id) => ChatApi.getCarChatInfo({ publish_id: id }),
  [ChatFromType.house]: (id, data) => HOUSE_REQUESTS[int(data.homeFromType)]?.(id, data),
  [ChatFromType.carrier]: (id) => ChatApi.getDeliverChatInfo({ user_id: id }),
  [ChatFromType.company]: (id) => ChatApi.getJobChatInfo({ type: 3, firm_id: id }),
  [ChatFromType.homeServiceShop]: (id, { userType }) =>
    ChatApi.getServiceChatInfo({ 1: { type: 2, shop_id: id }, 2: { type: 3, user_id: id } }[int(userType)]),
  [ChatFromType.serviceOrder]: (id, { type }) => ChatApi.getServiceOrderChatInfo({ order_id: id, type }),
  [ChatFromType.pushedMessage]: (id) => ChatApi.getPushMessageChatInfo({ id }),
}

/** Asks the server who talks about the object. A kind that has no request ends as a refusal. */
export const askWhoTalks = async ({ fromType, id, customData }: ChatSubject) =>
  ((await REQUESTS[int(fromType)]?.(id, { ...customData })) ?? { code: 0 }) as Answer<ChatSetupRecord>

/** Within a deed: opens the chat about an object, once the server has said who talks and if the user still waits for it. */
export async function openChat(chat: RouteTable['ChatPages']) {
  const screen = asker()
  const answer = await askWhoTalks(chat)
  if (answer.code === 200 && screen.isOnTop())
    NavigationService.navigate('ChatPages', { infoShow: false, notDisconnect: false, ...chat })
  return answer
}

/** The two users with the signed-in one first, their ids as texts; nothing unless the record names both. */
export function sidesOf(record: Partial<ChatSetupRecord> | undefined, fromType: number, ownId?: Id) {
  const { user_id, user_name, user_pic, to_user_id, to_user_name, to_user_pic } = record ?? {}
  if ([user_id, to_user_id].some((id) => Number.isNaN(int(id)))) return undefined
  const first = { id: String(user_id), name: user_name, pic: user_pic }
  const second = { id: String(to_user_id), name: to_user_name, pic: to_user_pic }
  const isSwapped = fromType === ChatFromType.pushedMessage && !isSame(user_id, ownId)
  const [own, peer] = isSwapped ? [second, first] : [first, second]
  return {
    user_id: own.id,
    user_name: own.name,
    user_pic: own.pic,
    to_user_id: peer.id,
    to_user_name: peer.name,
    fromType,
  }
}
