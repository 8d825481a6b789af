// The two rooms of a live show, that of its anchor and that of a viewer, and what differs between them.
import type { LiveMessage } from '@/components/lists/LiveRoomChatList'
import type { Entrance, RoomMessage } from '@/platform/chatroom/types'
import { LiveEnding } from '@/utils/numberings'
import { int } from '@/utils/values'
import type { LiveRecord } from '../LiveRecord'

/** What the viewers' rooms tell the others of their user. */
export const COMES = '我来了'
export const LEAVES = '我走了'

export interface Side {
  /** What ends the room, by its `LiveEnding`. With any other it goes on. */
  endings: Map<number, string>
  /** What is wrong with the chat. */
  troubles: Record<Parameters<Entrance['onTrouble']>[0], string>
  /** As whom the user joins the chat. */
  entrance(live: Partial<LiveRecord>): Pick<Entrance, 'nick' | 'avatar' | 'reconnects'>
  /** Tells the others when the user comes and leaves. */
  greets: boolean
  /** What the chat list shows of the messages. */
  shown(messages: RoomMessage[]): LiveMessage[]
}

const ERROR = '发生未知错误，请重新刷新页面!'

const MOVES = new Map([
  [COMES, '进入直播间'],
  [LEAVES, '离开直播间'],
])

export const anchor: Side = {
  endings: new Map([
    [LiveEnding.over, '您的直播已经到达结束时间，请返回当前页面！'],
    [LiveEnding.byPlatform, '您的直播被管理员强制关闭，请返回当前页面联系管理员！'],
    [LiveEnding.reported, '您的直播因被他人举报次数达到上限，请退出当前页面，如有疑问请联系您所属平台！'],
    [LiveEnding.timeIsUp, '已到达预约下播时间！请您结束直播！'],
  ]),
  troubles: { reconnecting: ERROR, disconnected: '聊天断开，请重新刷新页面!', error: ERROR },
  entrance: ({ shop_name, logo }) => ({ nick: shop_name, avatar: logo, reconnects: false }),
  greets: false,
  shown: (messages) =>
    messages.map(({ fromNick = '', text, tip = '' }) => ({
      fromNick,
      text: MOVES.has(tip) ? fromNick + MOVES.get(tip) : text,
    })),
}

const CUT_OFF = '直播间消息连接断开，请重新刷新页面~'

export const viewer: Side = {
  endings: new Map([
    [LiveEnding.over, '直播已经结束啦！'],
    [LiveEnding.byPlatform, '抱歉，该直播已被管理员强制关闭！'],
    [LiveEnding.reported, '抱歉，该直播因举报已被关闭！'],
  ]),
  troubles: { reconnecting: CUT_OFF, disconnected: CUT_OFF, error: ERROR },
  entrance: ({ user_name, user_pic }) => ({ nick: user_name, avatar: user_pic, reconnects: true }),
  greets: true,
  shown: (messages) => messages.filter(({ text }) => text !== undefined),
}

/** How many are said to watch, while so many are in the chat. */
export const audienceOf = ({ random_watch_num, live_person_multiple }: Partial<LiveRecord>, online: number) =>
  (int(random_watch_num) || 0) + Math.ceil(online * (Number(live_person_multiple) || 0))

/** The address under which phones and browsers play what is sent by RTMP. */
export const playAddressOf = ({ play_url }: Partial<LiveRecord>) =>
  play_url && `${play_url.replace('rtmp', 'http')}.m3u8`
