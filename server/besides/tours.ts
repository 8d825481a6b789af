import { Hono } from 'hono'
import { photo } from '../pictures/photo'
import { region } from '../region'

export const tours = new Hono()

// Stands for a home's VR tour, which lies on the website of whoever filmed it: its rooms, side by side.
tours.get('/ovani/tour/:id', (c) => {
  const home = region.homes.find(({ id, tour }) => tour && String(id) === c.req.param('id'))
  if (!home) return c.notFound()
  const rooms = home.photos!.map((name) => `<img src="${photo(name, home.id)}" alt="${name}">`)
  return c.html(`<!doctype html>
<html lang="zh">
<meta name="viewport" content="width=device-width">
<title>${home.title}</title>
<style>
  body { display: flex; align-items: center; height: 100vh; margin: 0; overflow-x: auto; background: #222 }
  img { flex: none; width: 100%; max-height: 100%; object-fit: cover }
</style>
${rooms.join('\n')}
</html>`)
})
