// npm run dev: the app with hot reload, talking to the local server, which starts anew when its code changes.
import { spawn } from 'node:child_process'

const port = process.env.PORT ?? '3000'
const run = (args: string[], env: object, stdout: 'ignore' | 'inherit') =>
  spawn(process.execPath, args, { env: { ...process.env, ...env }, stdio: ['inherit', stdout, 'inherit'] })

// The one address to open is the app's, which its own tool prints.
const server = run(['--watch', '--import', 'tsx', 'server/serve.ts'], { PORT: port }, 'ignore')
const api = process.env.EXPO_PUBLIC_API_URL ?? `http://localhost:${port}`
const app = run(['node_modules/expo/bin/cli', 'start'], { EXPO_PUBLIC_API_URL: api }, 'inherit')
app.on('exit', () => server.kill())
