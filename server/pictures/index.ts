import { createHash, randomUUID } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Hono, type Context } from 'hono'
import { byId, region } from '../region'
import { draw, isDrawing, type Picture } from './draw'
import { floorPlan } from './floorPlan'
import { grounds, photos } from './photos.json'
import data from './pictures.json'
import { drawQrCode, QR_CAPACITY } from './qrCode'
import { compose } from './scenes'

const catalogue: Record<string, Picture | undefined> = data

export const pictures = new Hono()

pictures.get('/ovani/icon/:path{.+}', (c) => {
  const picture = catalogue[`/${c.req.param('path')}`]
  return picture ? send(c, picture) : c.notFound()
})

pictures.get('/ovani/photo/:name/:id{[0-9]+(?:\\.png)?}', (c) => {
  const name = c.req.param('name')
  const id = parseInt(c.req.param('id'))
  // Wider than high, so that little of the subject is lost where a wide box cuts the photo.
  // Never SVG: a browser would paint each anew on its main thread, and lists would stutter as with no real photo.
  const subject = { size: [600, 450], emoji: drawingOf(name, id), on: groundOf(id), shape: 'lit' }
  return sendPng(c, draw(floorPlan(name) ?? subject), 1)
})

pictures.get('/ovani/banner/:id/:size{[1-9][0-9]{2}x[1-9][0-9]{1,2}\\.png}', (c) => {
  const banner = region.banners.find(({ id }) => String(id) === c.req.param('id'))
  if (!banner) return c.notFound()
  const objects = banner.photos.map((name) => drawingOf(name))
  const [width, height] = sizeOf(c.req.param('size'))
  return send(c, compose({ ...banner, objects, hasBadge: height > width }, width, height))
})

pictures.get('/ovani/event/:id/:size{[1-9][0-9]{2}x[1-9][0-9]{2,3}\\.png}', (c) => {
  const events = [...region.jobFairs, ...region.houseActivities, ...region.promotions]
  const event = events.find(({ id }) => String(id) === c.req.param('id'))
  if (!event) return c.notFound()
  const headline = event.name.replace(/（.*/, '') // what it adds in brackets would make the letters tiny
  const scene = { headline, text: event.invitation, objects: event.photos.map((name) => drawingOf(name)) }
  return send(c, compose({ ...scene, grounds: groundOf(event.id) }, ...sizeOf(c.req.param('size'))))
})

pictures.get('/ovani/live/:id', (c) => {
  const live = region.lives.find(({ id }) => id === parseInt(c.req.param('id')))
  if (!live) return c.notFound()
  const shop = byId(region.shops, live.shop_id)
  const objects = [drawingOf('头像', shop.owner_id), drawingOf(live.photos[0])]
  const scene = { headline: shop.name, text: '直播间', objects, hasBadge: true }
  return send(c, compose({ ...scene, grounds: groundOf(live.id) }, 280, 380))
})

pictures.get('/ovani/poster/:id', (c) => {
  const goods = region.goods.find(({ id }) => id === parseInt(c.req.param('id')))
  if (!goods) return c.notFound()
  const objects = goods.photos.slice(0, 2).map((name) => drawingOf(name, goods.id))
  const scene = { headline: byId(region.shops, goods.shop_id).name, text: '街坊都在买，扫码看看', objects }
  return send(c, compose({ ...scene, grounds: groundOf(goods.id) }, 455, 662))
})

pictures.get('/ovani/emblem/:emoji/:disc', (c) => {
  const { emoji, disc } = c.req.param()
  const on = /^\d/.test(disc) ? groundOf(parseInt(disc)) : undefined
  return isDrawing(emoji) ? send(c, { size: [96, 96], emoji, on, shape: 'circle' }) : c.notFound()
})

pictures.get('/ovani/qr/:file', (c) => {
  const bytes = Buffer.from(c.req.param('file').replace('.png', ''), 'base64url')
  return bytes.length > QR_CAPACITY ? c.notFound() : send(c, drawQrCode(bytes))
})

/** Of "690x240.png". */
const sizeOf = (size: string) => size.split('x').map((side) => parseInt(side)) as [number, number]

function drawingOf(name: string, id = 0) {
  // The last of the photos suits every name.
  const [{ emoji }] = photos.filter(({ words }) => words.some((word) => name.includes(word)))
  return emoji[id % emoji.length]
}

const groundOf = (id: number) => grounds[id % grounds.length]

const KEPT = { 'Cache-Control': 'public, max-age=604800', Vary: 'Accept' }

/** Soft shadows in drawings. Where one reaches over the picture's edge, drawing a PNG ends the whole server. */
const SHADOW = / filter=(["'])url.*?\1/g

function send(c: Context, picture: Picture) {
  const svg = draw(picture)
  return c.req.header('Accept')?.includes('image/svg+xml')
    ? c.body(svg, 200, { ...KEPT, 'Content-Type': 'image/svg+xml' })
    : sendPng(c, svg.replace(SHADOW, ''), 2)
}

const sendPng = async (c: Context, svg: string, zoom: number) =>
  c.body(await png(svg, zoom), 200, { ...KEPT, 'Content-Type': 'image/png' })

const DRAWN = 'node_modules/.cache/pictures'

/** Kept on disk: drawing is the most that a server does, and each browser test has one of its own. */
async function png(svg: string, zoom: number) {
  const file = join(DRAWN, createHash('sha1').update(`${zoom} ${svg}`).digest('hex'))
  const drawn = await readFile(file).catch(() => undefined)
  if (drawn) return new Uint8Array(drawn)
  const { renderAsync } = await import('@resvg/resvg-js')
  // Our own letters: the machine may have no Chinese ones.
  const font = { loadSystemFonts: false, fontFiles: ['server/pictures/letters.otf'] }
  const made = new Uint8Array((await renderAsync(svg, { font, fitTo: { mode: 'zoom', value: zoom } })).asPng())
  const unfinished = `${file}-${randomUUID()}`
  await mkdir(DRAWN, { recursive: true })
  await writeFile(unfinished, made)
  await rename(unfinished, file) // another server finds it whole or not at all
  return made
}
