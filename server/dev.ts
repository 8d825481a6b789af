// npm run dev: the app with hot reload, talking to the local server on a port of its own.
import { spawn } from 'node:child_process'

const server = `http://localhost:${process.env.PORT ?? 3000}`
const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start'], {
  env: { EXPO_PUBLIC_API_URL: server, ...process.env },
  stdio: 'inherit',
})
app.on('exit', (code) => process.exit(code ?? 0))
void import('./serve')
