import { rename, writeFile } from 'node:fs/promises'
import { Resvg } from '@resvg/resvg-js'
import { draw } from '../server/pictures/draw'
import { drawQrCode } from '../server/pictures/qrCode'
import { CAMERA } from './app'

const [WIDTH, HEIGHT] = [640, 480]

/** Holds a QR code before the phones' camera. One that is open sees it only when it opens again. */
export async function holdCode(text: string) {
  const code = draw(drawQrCode(Buffer.from(text))).replace('<svg', `<svg x="${(WIDTH - 300) / 2}" y="90"`)
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
      <rect width="100%" height="100%" fill="#DDD"/>
      ${code.replace(/ width="\d+" height="\d+"/, ' width="300" height="300"')}
    </svg>`,
    { font: { loadSystemFonts: false } },
  ).render()
  // A film of one grey picture: its light, then its colours.
  const light = Buffer.from(pixels).filter((_, place) => place % 4 === 0)
  const colours = Buffer.alloc(light.length / 2, 128)
  const film = [Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1\nFRAME\n`), light, colours]
  await writeFile(`${CAMERA}.new`, Buffer.concat(film))
  await rename(`${CAMERA}.new`, CAMERA)
}
