import { Resvg } from '@resvg/resvg-js'
import { pictures } from '.'
import { photo } from './photo'
import { photos } from './photos.json'
import catalogue from './pictures.json'

const get = (path: string, Accept = 'image/svg+xml') => pictures.request(path, { headers: { Accept } })

test('every picture and photo can be drawn', async () => {
  const paths = Object.keys(catalogue).map((path) => `/ovani/icon${path}`)
  const names = photos.flatMap(({ words, emoji }) => emoji.map((_, id) => photo(words[0] || 'x', id)))
  for (const path of [...paths, ...names]) {
    const answer = await get(path)
    expect([path, answer.status]).toEqual([path, 200])
    new Resvg(await answer.text(), { font: { loadSystemFonts: false } })
  }
})

test('an unknown picture is not found', async () => {
  expect((await get('/ovani/icon/home/none.png')).status).toBe(404)
})

test('browsers get SVG, phones PNG', async () => {
  const type = async (accept: string) => (await get('/ovani/icon/home/logo.png', accept)).headers.get('Content-Type')
  expect(await type('image/avif,image/svg+xml,image/*')).toBe('image/svg+xml')
  expect(await type('*/*')).toBe('image/png')
})
