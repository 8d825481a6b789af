// Tells a buyer's open code screens that a shop has taken a code.
import { randomUUID } from 'node:crypto'
import { WebSocketServer, type RawData, type WebSocket } from 'ws'
import { hear } from '../controls'
import type { GoodsOrder, OrderLine } from '../state/orders'
import { lotteryIdOf } from '../records/lotteries'
import { byId, region } from '../region'

/**
 * It listens on no port of its own: the HTTP server has to hand its upgrade requests over, and one
 * for a path other than "/" is turned down.
 */
export const writeOffServer = new WebSocketServer({ noServer: true, path: '/' })

/**
 * A socket has no entry until its "draw" frame comes, and gets no notices before that. The weak
 * keys let an entry go together with its closed socket.
 */
const userIds = new WeakMap<WebSocket, number>()

function frameOf(text: RawData) {
  try {
    return JSON.parse(String(text))
  } catch {
    return undefined
  }
}

writeOffServer.on('connection', (socket) => {
  const client_id = randomUUID()
  socket.on('error', (error) => console.warn(`write-off socket: ${error.message}`))
  socket.on('message', (text) => {
    const frame = frameOf(text)
    // The frame must repeat the id that "init" gave this very socket; anything else, unreadable
    // text included, is dropped without an answer. A later "draw" replaces the user.
    if (frame?.type !== 'draw' || frame.client_id !== client_id) return
    // As a number, because `tellUser` compares with ===: "12" would never match 12.
    userIds.set(socket, Number(frame.user_id))
    hear({ path: 'writeOffSocket', fields: frame, headers: {} })
  })
  socket.send(JSON.stringify({ type: 'init', client_id }))
})

interface Notice {
  order_id: number
  shop_name?: string
  goods_id: number
  /** Of the lottery that follows, or 0. */
  activity_id: number
}

export function tellUser(user_id: number, notice: Notice) {
  const text = JSON.stringify({ type: 'write_off', ...notice })
  // One user may have several screens open, and each gets the text. With none open the notice is
  // lost, as nothing is queued.
  for (const socket of writeOffServer.clients) if (userIds.get(socket) === user_id) socket.send(text)
}

export const tellWriteOff = (order: GoodsOrder, line: OrderLine, shop_id = line.ware.shop_id) =>
  tellUser(order.user_id, {
    order_id: order.id,
    shop_name: byId(region.shops, shop_id).name,
    goods_id: line.ware.id,
    activity_id: lotteryIdOf([line]),
  })
