import { execFileSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { dependencies } from '../../package.json'

export const APP = 'dist'
export const EMPTY = 'dist-empty/site'

/** One text on the app's own packages, built the way they build by themselves. */
const emptyApp = {
  'package.json': JSON.stringify({ name: 'empty', main: 'index.js', dependencies }),
  'app.json': JSON.stringify({ expo: { platforms: ['web'], web: { output: 'single' } } }),
  'metro.config.js': `module.exports = require('expo/metro-config').getDefaultConfig(__dirname)
    module.exports.watchFolders = [require('node:path').resolve(__dirname, '../node_modules')]`,
  'index.js': `import { registerRootComponent } from 'expo'
    import { Text } from 'react-native'
    registerRootComponent(() => <Text testID="text">你好</Text>)`,
}

function bundle(project: string, site: string) {
  const command = [resolve('node_modules/expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', resolve(site)]
  execFileSync(process.execPath, command, { cwd: project, stdio: ['ignore', 'ignore', 'inherit'] })
}

export function buildBoth() {
  mkdirSync('dist-empty', { recursive: true })
  for (const [file, text] of Object.entries(emptyApp)) writeFileSync(`dist-empty/${file}`, text)
  bundle('dist-empty', EMPTY)
  bundle('.', APP)
}
