/*
 * Holds the picture routes against the two JSON lists and the app's own source: what is listed
 * must be drawable, and what the app names must be listed. Requests go through `get`, whose Accept
 * header decides the format of the answer.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { Resvg } from '@resvg/resvg-js'
import { pictures } from '.'
import { isDrawing } from './draw'
import { photo } from './photo'
import { photos } from './photos.json'
import catalogue from './pictures.json'

const get = (path: string, Accept = 'image/svg+xml') => pictures.request(path, { headers: { Accept } })

test('every picture can be drawn, and every photo has its drawing', async () => {
  for (const path of Object.keys(catalogue)) {
    const answer = await get(`/ovani/icon${path}`)
    // The path stands on both sides so that a failure names the picture.
    expect([path, answer.status]).toEqual([path, 200])
    // The constructor throws on SVG that it can't parse, which fails the test; nothing is
    // rendered.
    new Resvg(await answer.text(), { font: { loadSystemFonts: false } })
  }
  expect(photos.flatMap(({ emoji }) => emoji).filter((name) => !isDrawing(name))).toEqual([])
})

test('every picture whose path the app writes out is there', () => {
  const files = readdirSync('src', { encoding: 'utf8', recursive: true }).filter((file) => /\.tsx?$/.test(file))
  const code = files.filter((file) => !file.includes('.test.')).map((file) => readFileSync(`src/${file}`, 'utf8'))
  // Takes whole quoted literals from a leading slash on: '/home/logo.png' counts, a template
  // string or a full web address doesn't.
  const paths = [...code.join('\n').matchAll(/["'](\/[^"'\s]+\.(?:png|jpg|gif))["']/g)].map(([, path]) => path)
  expect(paths.filter((path) => !(path in catalogue))).toEqual([])
})

test('an unknown picture is not found', async () => {
  expect((await get('/ovani/icon/home/none.png')).status).toBe(404)
})

test('browsers get icons as SVG, phones as PNG; photos are PNG for all', async () => {
  const browser = 'image/avif,image/svg+xml,image/*'
  const type = async (path: string, accept: string) => (await get(path, accept)).headers.get('Content-Type')
  expect(await type('/ovani/icon/home/logo.png', browser)).toBe('image/svg+xml')
  expect(await type('/ovani/icon/home/logo.png', '*/*')).toBe('image/png')
  expect(await type(photo('苹果', 1), browser)).toBe('image/png')
})
