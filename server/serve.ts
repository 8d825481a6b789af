import { serve } from '@hono/node-server'
import { app } from './app'

const port = Number(process.env.PORT ?? 3000)

const server = serve({ fetch: app.fetch, port }, (at) => console.log(`http://localhost:${at.port}`))
server.on('error', (error) => {
  console.error(`${error.message}\nPORT=… chooses another port.`)
  process.exit(1)
})
