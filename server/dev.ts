// npm run dev: the app with hot reload, talking to the local server, which starts anew when its code changes.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'

const pagePort = Number(process.env.PORT ?? 3000)
const serverPort = pagePort + 1

/** Neither tool would end on a port that is taken, and the app would talk to whatever listens there. */
async function checkFree(port: number) {
  const probe = createServer().listen(port)
  await once(probe, 'listening')
  await once(probe.close(), 'close')
}

const run = (args: string[], env: object, stdio: 'ignore' | 'inherit') =>
  spawn(process.execPath, args, { env: { ...process.env, ...env }, stdio: [stdio, stdio, 'inherit'] })

function start() {
  // The one address to open is the app's, which its own tool prints.
  // Whole folders: a file that is saved by renaming, as git and many editors do, is lost to whoever watches it alone.
  const watch = ['node_modules/tsx/dist/cli.mjs', 'watch', '--include', 'server', '--include', 'src/api']
  const server = run([...watch, 'server/serve.ts'], { PORT: serverPort }, 'ignore')
  const api = process.env.EXPO_PUBLIC_API_URL ?? `http://localhost:${serverPort}`
  const tool = ['node_modules/expo/bin/cli', 'start', '--port', `${pagePort}`]
  run(tool, { EXPO_PUBLIC_API_URL: api }, 'inherit').on('exit', () => server.kill())
}

Promise.all([pagePort, serverPort].map(checkFree)).then(start, (error: Error) => {
  console.error(`${error.message}\nPORT=… chooses another port for the page; the server takes the next one.`)
  process.exit(1)
})
