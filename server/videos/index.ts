import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'

export const videos = new Hono()

// In ranges, without which an iPhone doesn't play it and no browser seeks.
videos.get('/ovani/video/:file', serveStatic({ path: 'server/videos/sample.mp4' }))

/** With which every expert introduces themselves. */
videos.get('/ovani/voice/:file', serveStatic({ path: 'server/videos/voice.mp3' }))

// The same film as a stream: its head, then its twelve seconds.
videos.get('/ovani/stream.mp4', serveStatic({ path: 'server/videos/stream.mp4' }))
const HEAD = 1193
const FILM = 93856
const ROUNDS = 300

/** What players get of a live show that nobody films: an hour of it. */
export const filmed = [
  '#EXTM3U',
  '#EXT-X-VERSION:6',
  '#EXT-X-TARGETDURATION:13',
  `#EXT-X-MAP:URI="/ovani/stream.mp4",BYTERANGE="${HEAD}@0"`,
  Array<string>(ROUNDS)
    .fill(`#EXTINF:12.046,\n#EXT-X-BYTERANGE:${FILM}@${HEAD}\n/ovani/stream.mp4`)
    .join('\n#EXT-X-DISCONTINUITY\n'),
  '#EXT-X-ENDLIST',
].join('\n')
