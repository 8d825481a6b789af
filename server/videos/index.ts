import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'

export const videos = new Hono()

// In ranges, without which an iPhone doesn't play it and no browser seeks.
videos.get('/ovani/video/:file', serveStatic({ path: 'server/videos/sample.mp4' }))

/** With which every expert introduces themselves. */
videos.get('/ovani/voice/:file', serveStatic({ path: 'server/videos/voice.mp3' }))
