import { readFile } from 'node:fs/promises'
import { Resvg } from '@resvg/resvg-js'
import decode from 'jsqr'
import type { Download, Locator, Page } from 'playwright-core'

/** Waits until a poster's code can be read: the app saves none without. */
export const codeShown = (within: Page | Locator) =>
  within.getByRole('img', { name: '二维码' }).evaluate((code: HTMLImageElement) => code.decode())

/** What a phone's camera reads in a saved picture. */
export async function scan(picture: Download) {
  const png = await readFile(await picture.path())
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)]
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <image width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>
    </svg>`,
    { font: { loadSystemFonts: false } },
  ).render()
  return decode(new Uint8ClampedArray(pixels), width, height)?.data
}
