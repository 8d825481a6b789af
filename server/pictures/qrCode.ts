import createCode from 'qrcode-generator'
import type { Picture } from './draw'

/** The bytes that the largest code holds. */
export const QR_CAPACITY = 2953

/** The path of the picture of a QR code that says this. */
export const qrCode = (text: string) => `/ovani/qr/${Buffer.from(text).toString('base64url')}.png`

/** In modules. The white around a code on the page is the rest of its quiet zone. */
const MARGIN = 1
const MODULE = 8

/** With the least error correction, which makes the largest modules: on posters a long link gets little room. */
export function drawQrCode(bytes: Buffer): Picture {
  const code = createCode(0, 'L')
  code.addData(bytes.toString('latin1')) // it takes a byte of each character
  code.make()
  const count = code.getModuleCount()
  let dark = ''
  for (let y = 0; y < count; y++)
    for (let x = 0; x < count; x++) if (code.isDark(y, x)) dark += `M${x + MARGIN} ${y + MARGIN}h1v1h-1z`
  const side = (count + 2 * MARGIN) * MODULE
  return {
    size: [side, side],
    svg: `<rect width="${side}" height="${side}" fill="#FFFFFF"/><path transform="scale(${MODULE})" d="${dark}"/>`,
  }
}
