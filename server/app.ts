import { setTimeout as wait } from 'node:timers/promises'
import type { HttpBindings } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono, type HonoRequest } from 'hono'
import { cors } from 'hono/cors'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import { parse, type ParsedQs } from 'qs'
import { activities } from './activities'
import { handlerOf, Refusal, TopLevel } from './answers'
import { packages } from './areas/releases'
import { carrier } from './besides/carrier'
import { fault, fromOf } from './contract'
import { controls, hear, takeFate } from './controls'
import { appOf } from './hosts'
import { phone } from './besides/phone'
import { pictures } from './pictures'
import { closingLinks } from './records/links'
import { userOf } from './region/users'
import { checkRight } from './state/rights'
import { streams } from './besides/streams'
import { taskPages } from './besides/taskPages'
import { tours } from './besides/tours'
import { isUpload, uploads } from './besides/uploads'
import { videos } from './videos'
import './areas'

/** Stands for the platform's server: a sample region whose state lasts as long as the process. */
export const app = new Hono<{ Bindings: HttpBindings }>()

app.route('/test', controls) // before the rest is opened to other websites
app.use(cors())
for (const part of [phone, carrier, pictures, videos, tours, taskPages, uploads, streams, packages, activities])
  app.route('/', part)

// The platform's website isn't here: a shared link opens the app, and the browser keeps what stands behind "#".
app.get('/api/H5Index/index', (c) => c.redirect(`${appOf(new URL(c.req.url).origin)}/`))
app.get('/ovani/s/:id{[0-9]+}', (c) => c.redirect(`/#/localECommerceGoodDetail?goods_id=${c.req.param('id')}`))

async function fieldsOf(request: HonoRequest) {
  if (isUpload(request)) return (await request.parseBody()) as ParsedQs
  const form = request.method === 'GET' ? new URL(request.url).search.slice(1) : await request.text()
  return parse(form, { arrayLimit: 1000 })
}

// The platform, the pages of its activities, and the outside services that a build without their addresses looks for here.
app.all('/:service{api|v3|apiv2|nimserver|cashier|activities}/*', async (c) => {
  const { path } = c.req
  const isPlatform = path.startsWith('/api/')
  const refuse = (status: 403 | 404, why: string) => {
    console.warn(`${path}: ${why}`)
    return c.json({ code: status, msg: why, data: null }, status)
  }
  const broken = isPlatform && !isUpload(c.req) && fault(c.req)
  if (broken) return refuse(403, broken)

  const fields = await fieldsOf(c.req).catch(() => undefined)
  if (!fields) return refuse(403, 'the form cannot be read')
  hear({ path, fields, headers: c.req.header() })

  const { delay, released, drop, lose, status = 200, code, msg = '', data = null } = takeFate(path)
  if (delay) await wait(delay)
  await released
  const breakOff = () => {
    // Within the answer: a browser would quietly send the request again if nothing had come yet.
    c.env.outgoing.writeHead(200, { 'Content-Length': 1, Connection: 'close' }).end()
    return RESPONSE_ALREADY_SENT
  }
  if (drop) return breakOff()
  if (!lose && (status !== 200 || code !== undefined))
    return c.json({ code: code ?? status, msg, data }, status as ContentfulStatusCode)

  const handler = handlerOf(path)
  if (!handler) return refuse(404, 'nothing answers here')
  try {
    const user = userOf(c.req.header('usertoken'))
    checkRight(path, fields, user)
    const from = fromOf(c.req)
    const answer = await handler(fields, user, from)
    if (lose) return breakOff()
    const body = answer instanceof TopLevel ? answer.fields : { data: answer ?? null }
    const text = JSON.stringify({ ...(isPlatform && { code: 200, msg: 'success' }), ...body }, closingLinks(from))
    // Handlers name this server's pictures by their path; the app needs whole addresses.
    const { origin } = new URL(c.req.url)
    return c.body(text.replaceAll('"/ovani/', `"${origin}/ovani/`), 200, { 'Content-Type': 'application/json' })
  } catch (error) {
    if (lose) return breakOff()
    if (error instanceof Refusal) return c.json({ code: error.code, msg: error.message, data: error.data })
    console.error(`${path}:`, error)
    return c.json({ code: 500, msg: '服务器开小差了，请稍后再试', data: null })
  }
})

// The browser build. The app has one page: every other address opens it as well.
const site = process.env.SITE ?? 'dist'
app.use(serveStatic({ root: site }))
app.get('/_expo/*', (c) => c.notFound())
app.get('*', serveStatic({ path: `${site}/index.html` }))
