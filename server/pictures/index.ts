import { Hono, type Context } from 'hono'
import { draw, type Picture } from './draw'
import { grounds, photos } from './photos.json'
import data from './pictures.json'
import { drawQrCode, QR_CAPACITY } from './qrCode'

const catalogue: Record<string, Picture | undefined> = data

export const pictures = new Hono()

pictures.get('/ovani/icon/:path{.+}', (c) => {
  const picture = catalogue[`/${c.req.param('path')}`]
  return picture ? send(c, picture) : c.notFound()
})

pictures.get('/ovani/photo/:name/:id{[0-9]+(?:\\.png)?}', (c) => {
  const name = c.req.param('name')
  const id = parseInt(c.req.param('id'))
  // The last of the photos suits every name.
  const [{ emoji }] = photos.filter(({ words }) => words.some((word) => name.includes(word)))
  // Wider than high, so that little of the subject is lost where a wide box cuts the photo.
  return send(c, { size: [600, 450], emoji: emoji[id % emoji.length], on: grounds[id % grounds.length] })
})

pictures.get('/ovani/qr/:file', (c) => {
  const bytes = Buffer.from(c.req.param('file').replace('.png', ''), 'base64url')
  return bytes.length > QR_CAPACITY ? c.notFound() : send(c, drawQrCode(bytes))
})

async function send(c: Context, picture: Picture) {
  c.header('Cache-Control', 'public, max-age=604800')
  c.header('Vary', 'Accept')
  if (c.req.header('Accept')?.includes('image/svg+xml')) {
    return c.body(draw(picture), 200, { 'Content-Type': 'image/svg+xml' })
  }
  return c.body(await png(c.req.path, picture), 200, { 'Content-Type': 'image/png' })
}

const pngs = new Map<string, Uint8Array<ArrayBuffer>>()

async function png(path: string, picture: Picture) {
  const known = pngs.get(path)
  if (known) return known
  const { Resvg } = await import('@resvg/resvg-js')
  const svg = draw(picture)
  const font = { loadSystemFonts: svg.includes('<text') }
  const made = new Uint8Array(new Resvg(svg, { font, fitTo: { mode: 'zoom', value: 2 } }).render().asPng())
  if (pngs.size === 300) pngs.clear()
  pngs.set(path, made)
  return made
}
