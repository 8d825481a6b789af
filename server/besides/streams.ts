// Stands for the streaming server: takes what an anchor's browser sends, and hands it on to the viewers' players.
import { Hono } from 'hono'
import { keyOf, lives, type Live } from '../state/lives'
import { filmed } from '../videos'

interface Stream {
  /** By their names: lists, which are written anew, and pieces. */
  files: Map<string, ArrayBuffer>
  heardAt: number
}

const streamsOf = new WeakMap<Live, Stream>()

/** More than a list names: a slow player still asks for the last ones. */
const MOST_PIECES = 30
/** Players stand still on a shorter list. */
const LEAST_PIECES = 3
/** A stream that says nothing for so long has broken off. */
const SILENCE_MS = 5000

/** Where a phone's push would go by RTMP, and where players get it. */
export const addressesOf = (origin: string, live: Live) => {
  const at = origin.replace(/^http/, 'rtmp')
  return { push_url: `${at}/push/${keyOf(live)}`, play_url: `${at}/live/${live.id}` }
}

const piecesOf = ({ files }: Stream) => [...files.keys()].filter((name) => name.startsWith('segment'))

const liveOf = (id: string) => lives().find((live) => live.id === parseInt(id))
const LIST = { 'Content-Type': 'application/vnd.apple.mpegurl', 'Cache-Control': 'no-cache' }

export const streams = new Hono()
  .put('/push/:key/:file', async (c) => {
    const { key, file } = c.req.param()
    const live = lives().find((one) => one.key === key)
    if (!live) return c.notFound()
    if (live.state !== 'onAir') return c.body(null, 204) // its anchor is about to hear that it is over
    const stream = streamsOf.get(live) ?? { files: new Map(), heardAt: 0 }
    streamsOf.set(live, Object.assign(stream, { heardAt: Date.now() }))
    stream.files.delete(file) // the newest is the last
    stream.files.set(file, await c.req.arrayBuffer())
    const pieces = piecesOf(stream)
    if (pieces.length > MOST_PIECES) stream.files.delete(pieces[0])
    return c.body(null, 204)
  })
  .get('/live/:list{[0-9]+\\.m3u8}', (c) => {
    const live = liveOf(c.req.param('list'))
    if (live?.state !== 'onAir') return c.notFound()
    const stream = streamsOf.get(live)
    // The town's own shows have no anchor: a film stands for them.
    if (!stream && !live.begun_at) return c.body(filmed, 200, LIST)
    const index = stream?.files.get('index.m3u8')
    const isRunning = stream && piecesOf(stream).length >= LEAST_PIECES && Date.now() - stream.heardAt < SILENCE_MS
    if (!index || !isRunning) return c.notFound()
    // Not by a redirect, which players don't follow to a list.
    const list = Buffer.from(index)
      .toString()
      .replace(/^playlist/gm, `${live.id}/playlist`)
    return c.body(list, 200, LIST)
  })
  .get('/live/:id/:file', (c) => {
    const { id, file } = c.req.param()
    const live = liveOf(id)
    const body = live && streamsOf.get(live)?.files.get(file)
    if (!body) return c.notFound()
    return c.body(body, 200, file.endsWith('.m3u8') ? LIST : { 'Content-Type': 'video/mp4' })
  })
