import assert from 'node:assert/strict'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { TestContext } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import { createContext, Script } from 'node:vm'
import { buildSync } from 'esbuild'
import { RouterTest } from '@/app/routes'
import type { OpenScreen } from '@/router/NavigationService'
import type { RouteName } from '@/router/routes'
import type { Server } from '../app'
import { layOut } from './layout'
import type { Host } from './native/host'
import type { User } from './native/user'
import { offersOf } from './offers'

export type System = Host['system']

/** The app's release script for a system, as it was last exported. */
export function scriptOf(system: System) {
  const folder = join('dist-phones/_expo/static/js', system)
  return join(folder, readdirSync(folder)[0])
}

const read = (system: System) => {
  const { outputFiles } = buildSync({
    entryPoints: ['tests/phones/native/index.ts'],
    bundle: true,
    ignoreAnnotations: true,
    write: false,
  })
  return {
    native: new Script(outputFiles[0].text, { filename: 'native' }),
    app: new Script(readFileSync(scriptOf(system), 'utf8'), { filename: scriptOf(system) }),
    offers: offersOf(system),
  }
}
const known: Partial<Record<System, ReturnType<typeof read>>> = {}

/** What the scripts set in their world, besides much else. */
interface World {
  user: User
  /** As the app says for tests, once it has started. */
  openScreen?(name: string, params?: object): void
  openScreens(): OpenScreen[]
}

/** A played phone on which the app has just been started. The test fails on any error in the app. */
export function openPhone(t: TestContext, system: System, server: Server, given: Partial<Host> = {}) {
  const { native, app, offers } = (known[system] ??= read(system))
  const faults: string[] = []
  let isOn = true
  let requests = 0

  /** Calls the app, unless its test is over. */
  const toApp =
    <Values extends unknown[]>(run: (...values: Values) => unknown) =>
    (...values: Values) => {
      try {
        if (isOn) run(...values)
      } catch (error) {
        host.report(String((error as Error)?.stack ?? error))
      }
    }
  const timer =
    (set: typeof setTimeout | typeof setInterval) =>
    (run: () => unknown, ms?: number, ...values: []) =>
      Number(set(toApp(run), ms, ...values).unref())

  const host: Host = {
    system,
    window: { width: 390, height: 844, fontScale: 1 },
    layOut: (views, tell) => layOut(views, host, tell),
    offers,
    storage: {},
    link: null,
    vendors: {},
    encode: (text) => new TextEncoder().encode(text),
    setTimeout: timer(setTimeout),
    async send({ url, method, headers, body }, answer) {
      requests++
      const path = url.replace('http://localhost:3000', server.url)
      const reply = await fetch(path, { method, headers, body })
        .then(async (reply) => ({ status: reply.status, headers: [...reply.headers], text: await reply.text() }))
        .catch(() => undefined)
      requests--
      toApp(answer)(reply)
    },
    report: (fault) => void faults.push(fault),
    ...given,
  }
  const world = createContext({
    host,
    performance,
    atob,
    btoa,
    clearTimeout,
    clearInterval,
    setTimeout: host.setTimeout,
    setInterval: timer(setInterval),
  }) as World
  for (const script of [native, app]) script.runInContext(world)
  const { user } = world
  user.openWindow(host.link)

  t.after(() => {
    isOn = false
    assert.deepEqual(faults, [])
  })

  async function until<Value>(what: string, look: () => Value) {
    for (let tries = 0; tries < 1000; tries++) {
      await wait(25) // the app may still be drawing what came before
      if (faults.length) throw new Error(faults.splice(0).join('\n'))
      const found = look()
      if (found) return found
    }
    throw new Error(`${what} hasn't come. There is: ${user.read().join(' | ').slice(0, 1000) || 'the splash screen'}`)
  }
  let seen = 0
  /** Whether the app has drawn nothing more since this was last asked. */
  const isAtRest = () => seen === (seen = user.changes())
  const screens = () => (world.openScreen ? world.openScreens().map(({ name }) => name) : [])

  return {
    ...user,
    host,
    storage: host.storage,
    rest: () => until('Rest', isAtRest),
    press: (name: string) => until(name, () => user.press(name)),
    type: (placeholder: string, text: string) => until(placeholder, () => user.type(placeholder, text)),
    see: (text: string) => until(text, () => user.read().join('').includes(text)),
    /** Once these screens are open, the lowest first. */
    isAt: (...names: string[]) => until(String(names), () => String(screens()) === String(names)),
    /** Goes back to the home. What lies over a screen is closed first. */
    goHome: () => until('The home', () => screens().length === 1 || void user.back()),
    /** Opens a screen as another one would, and waits until it has loaded and shows more than its title. */
    async open(name: RouteName, params?: object) {
      await until('The start', () => world.openScreen)
      world.openScreen!(name, params)
      const { navTitle } = RouterTest[name].navigationOptions
      const hasContent = () => !requests && user.read().some((text) => text !== navTitle)
      await until(`What ${name} shows`, () => screens().at(-1) === name && hasContent() && isAtRest())
    },
  }
}
export type Phone = ReturnType<typeof openPhone>
