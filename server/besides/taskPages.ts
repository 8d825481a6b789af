import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { photo } from '../pictures/photo'
import type { User } from '../region/users'
import { countDeed, Deed, type Task } from '../state/tasks'

type TaskPage = NonNullable<Task['pages']>[number]

/** What each user is to read, by the end of its address. */
const readings = new Map<string, { user: User; page: TaskPage; isRead?: boolean }>()

/** Where an advert lies that a task asks this user to read. */
export function addressFor(user: User, page: TaskPage) {
  const known = [...readings].find(([, one]) => one.user === user && one.page === page)
  const key = known?.[0] ?? randomUUID()
  if (!known) readings.set(key, { user, page })
  return `/ovani/advert/${key}`
}

export const textOf = ({ text, photos = [] }: TaskPage) =>
  [`<p>${text}</p>`, ...photos.map((name) => `<p><img src="${photo(name, 1)}"></p>`)].join('')

export const taskPages = new Hono()

// Stands for the website of whoever advertises, which tells the platform who has come. Each page counts once.
taskPages.get('/ovani/advert/:key', (c) => {
  const reading = readings.get(c.req.param('key'))
  if (!reading) return c.notFound()
  const { user, page, isRead } = reading
  if (!isRead) countDeed(user, Deed.readAdvert)
  reading.isRead = true
  return c.html(`<!doctype html>
<html lang="zh">
<meta name="viewport" content="width=device-width">
<title>${page.title}</title>
<style>
  body { margin: 24px 16px; font: 16px/1.6 sans-serif; color: #333 }
  img { width: 100%; border-radius: 8px }
</style>
<h2>${page.title}</h2>
${textOf(page)}
</html>`)
})
