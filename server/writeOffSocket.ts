// Tells a buyer's open code screens that a shop has taken a code.
import { randomUUID } from 'node:crypto'
import { WebSocketServer, type RawData, type WebSocket } from 'ws'
import { hear } from './controls'
import type { GoodsOrder, OrderLine } from './orders'
import { lotteryIdOf } from './records/lotteries'
import { byId, region } from './region'

export const writeOffServer = new WebSocketServer({ noServer: true, path: '/' })

/**
 * Weak, so that a closed socket's entry can go with it and nothing has to be cleaned up.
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
  // Without a listener, an `error` event would be thrown and could end the whole process.
  socket.on('error', (error) => console.warn(`write-off socket: ${error.message}`))
  socket.on('message', (text) => {
    const frame = frameOf(text)
    // Text that isn't JSON arrives here as `undefined` and is dropped. A screen must send back the
    // `client_id` it was given on connecting before it is tied to a user.
    if (frame?.type !== 'draw' || frame.client_id !== client_id) return
    userIds.set(socket, Number(frame.user_id))
    hear({ path: 'writeOffSocket', fields: frame, headers: {} })
  })
  socket.send(JSON.stringify({ type: 'init', client_id }))
})

export function tellWriteOff(order: GoodsOrder, line: OrderLine, shop_id = line.ware.shop_id) {
  const notice = JSON.stringify({
    type: 'write_off',
    activity_id: lotteryIdOf([line]),
    goods_id: line.ware.id,
    order_id: order.id,
    shop_name: byId(region.shops, shop_id).name,
  })
  // Every open screen of the buyer is told; sockets that haven't named their user match no order.
  for (const socket of writeOffServer.clients) if (userIds.get(socket) === order.user_id) socket.send(notice)
}
