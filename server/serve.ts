import { serve } from '@hono/node-server'
import { app } from './app'
import { imServer } from './besides/im'
import { writeOffServer } from './besides/writeOffSocket'

const port = Number(process.env.PORT ?? 3000)

export const server = serve({ fetch: app.fetch, port }, (at) => console.log(`http://localhost:${at.port}`))
server.on('upgrade', (request, socket, head) => {
  const sockets = imServer.shouldHandle(request) ? imServer : writeOffServer
  sockets.handleUpgrade(request, socket, head, (opened) => sockets.emit('connection', opened, request))
})
server.on('error', (error) => {
  console.error(`${error.message}\nPORT=… chooses another port.`)
  process.exit(1)
})
