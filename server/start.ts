// npm start: the browser build and the local server at one address.
import { spawnSync } from 'node:child_process'

console.log('Building the app, which takes about half a minute …')
const site = process.env.SITE ?? 'dist'
const build = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', site]
const { status, stdout, stderr } = spawnSync(process.execPath, build, { encoding: 'utf8' })
if (status !== 0) {
  console.error(stdout, stderr)
  process.exit(1)
}
void import('./serve')
