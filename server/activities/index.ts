import { readFileSync } from 'node:fs'
import { Hono } from 'hono'
import { html, raw } from 'hono/html'

const FOLDER = 'server/activities/pages'

async function compose() {
  const { build } = await import('esbuild')
  const { outputFiles } = await build({ entryPoints: [`${FOLDER}/index.ts`], bundle: true, minify: true, write: false })
  return html`<!doctype html>
    <html lang="zh">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>活动</title>
      <style>
        ${raw(readFileSync(`${FOLDER}/style.css`, 'utf8'))}
      </style>
      <main></main>
      <output></output>
      <script type="module">
        ${raw(outputFiles[0].text)}
      </script>
    </html>`
}

let page: ReturnType<typeof compose> | undefined

/** The website of the activities: one page, which learns from what stands behind "#" which game it is. */
export const activities = new Hono().get('/api/ActiveH5/activeH5', async (c) => c.html(await (page ??= compose())))
