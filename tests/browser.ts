import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'google-chrome', 'chrome', 'msedge', 'chromium.exe', 'chrome.exe', 'msedge.exe']
const SYSTEM_FONTS = '/etc/fonts/fonts.conf'

/** The browser of the tests: the one that CHROMIUM names, on Linux the one that comes as a package, else one in PATH. */
export async function browserPath() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  if (process.platform === 'linux' && process.arch === 'x64') {
    process.env.AWS_EXECUTION_ENV ??= 'nodejs20.x' // else the package leaves out the libraries that it needs
    if (existsSync(SYSTEM_FONTS)) process.env.FONTCONFIG_FILE ??= SYSTEM_FONTS // its own fonts have no Chinese
    const { default: chromium } = await import('@sparticuz/chromium')
    return chromium.executablePath()
  }
  const found = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map((name) => join(folder, name)))
    .find(existsSync)
  if (!found) throw new Error('No browser found for the tests: let CHROMIUM name one, in full')
  return found
}
