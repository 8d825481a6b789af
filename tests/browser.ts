import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { mkdtemp, rename, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'
import type { LaunchOptions } from 'playwright-core'

const names = ['chromium', 'google-chrome', 'chrome']
const SYSTEM_FONTS = '/etc/fonts/fonts.conf'

/** Tests run side by side, and a browser that is still being written can't be started: it appears whole or not at all. */
async function packaged() {
  const home = join(tmpdir(), 'ovani-browser')
  if (!existsSync(home)) {
    const own = await mkdtemp(`${home}-`)
    execFileSync(process.execPath, ['--import', 'tsx', 'tests/unpack.ts'], { env: { ...process.env, TMPDIR: own } })
    // For a machine without fonts of its own. These have no Chinese.
    await writeFile(join(own, 'fonts.conf'), `<fontconfig><dir>${home}/fonts</dir></fontconfig>`)
    await rename(own, home).catch(() => rm(own, { recursive: true })) // another was quicker
  }
  const { env } = process
  env.LD_LIBRARY_PATH = [join(home, 'al2023/lib'), env.LD_LIBRARY_PATH].filter(Boolean).join(delimiter)
  env.FONTCONFIG_FILE ??= existsSync(SYSTEM_FONTS) ? SYSTEM_FONTS : join(home, 'fonts.conf')
  return join(home, 'chromium')
}

/**
 * The browser of the tests: the one that CHROMIUM names, on Linux the one that comes as a package, else one in PATH or the
 * installed Chrome.
 */
export async function findBrowser(): Promise<LaunchOptions> {
  if (process.env.CHROMIUM) return { executablePath: process.env.CHROMIUM }
  if (process.platform === 'linux' && process.arch === 'x64') return { executablePath: await packaged() }
  const found = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map((name) => join(folder, name)))
    .find(existsSync)
  return found ? { executablePath: found } : { channel: 'chrome' }
}
