// The process in which the local servers of a process of tests live. To read the server's code takes most of its start:
// here that is done once, and each town runs it anew, with a state of its own.
import { createRequire } from 'node:module'
import { resolve } from 'node:path'
import { format } from 'node:util'
import { Script } from 'node:vm'
import { buildSync } from 'esbuild'
import type { ServerType } from '@hono/node-server'

/** Opens a town, or closes it when there is no environment for it. */
export interface Order {
  town: number
  env?: Record<string, string | undefined>
}
/** Where a town has opened, or what its server complains about. */
export type Report = { town: number } & ({ url: string } | { complaint: string })

const { outputFiles } = buildSync({
  entryPoints: ['server/serve.ts'],
  bundle: true,
  platform: 'node',
  external: ['@resvg/resvg-js', 'esbuild'],
  ignoreAnnotations: true, // the areas run for their effect
  supported: { 'dynamic-import': false }, // a script can't
  write: false,
})
const begin = new Script(`(function (module, require, process, console) {${outputFiles[0].text}\n})`).runInThisContext()
const require = createRequire(resolve('server/serve.ts'))
const towns = new Map<number, ServerType>()

process.on('disconnect', () => process.exit())
process.on('message', ({ town, env }: Order) => {
  if (!env) {
    const closed = towns.get(town)!
    towns.delete(town)
    closed.close()
    if ('closeAllConnections' in closed) closed.closeAllConnections()
    return
  }
  const tell = (report: object) => process.send!({ town, ...report })
  const complain = (...words: unknown[]) => tell({ complaint: format(...words) })
  const own = Object.create(process, { env: { value: env } })
  const module = { exports: {} as typeof import('../server/serve') }
  begin(module, require, own, { log: (url: string) => tell({ url }), warn: complain, error: complain })
  towns.set(town, module.exports.server)
})
