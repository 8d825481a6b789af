import type { TestContext } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import type { RouteName } from '@/router/routes'
import { openApp, openScreen, requestsOf } from '../app'
import { answers, type Kind } from './answers'
import { preludes, type Visit } from './visits'

export const HOME = 'HomeIndex'

export interface Target extends Visit {
  route: RouteName
}

export type Trial = Awaited<ReturnType<typeof openTrial>>

/** A phone for trying one screen, with a server that answers as its `kind` says. */
export async function openTrial(t: TestContext, { route, params, user }: Target) {
  const { page, server, errors } = await openApp(t, { user: user === 'guest' ? undefined : user, hasFeed: true })
  page.setDefaultTimeout(120_000)
  const out = requestsOf(page)
  const isHome = route === HOME
  let isPrepared = false

  async function start() {
    // Without a position, the question for it would cover the screens that ask.
    await server.control('position', { place: '临禾区 青禾雅苑' })
    // The home asks for its feed last, on a busy machine after a pause: that call would count as the screen's.
    const feed = !isHome && page.waitForRequest(/getIndexJobList|service\/index/, { timeout: 240_000 })
    await Promise.all([feed, page.goto(server.url)])
    await page.getByTestId(HOME).waitFor()
    if (isHome) return
    await trial.settle()
    if (!isPrepared) await preludes[route]?.(trial)
    isPrepared = true
    await trial.settle()
  }
  /** Whether the back key has led there. */
  async function comeHome() {
    if (!page.url().startsWith(server.url)) return false
    for (let tries = 0; tries < 5; tries++) {
      if (await page.evaluate('openScreens().length === 1')) return true
      await page.keyboard.press('Escape').then(() => wait(300))
    }
    return false
  }

  const trial = {
    page,
    server,
    errors,
    card: page.getByTestId(route).last(),
    kind: 'as it is' as Kind,
    /** How many calls the screen has made. */
    calls: 0,
    /** Those among them that ask for a page of a list. */
    pages: 0,
    /** The map service alone has no words for the user when it refuses. */
    hasAskedPlatform: false,
    /** The texts of its toasts, which go by themselves, and of its dialogs. */
    said: '',
    follow: (to = route) => openScreen(page, to, to === route ? params : {}),
    /** Opens the screen anew, above the home. That is spared the bad answers, unless it is the screen. */
    async begin(kind: Kind) {
      trial.kind = isHome ? kind : 'as it is'
      if (isHome || !(await comeHome())) await start()
      if (isHome) return
      await trial.settle()
      errors.length = server.log.length = 0
      Object.assign(trial, { kind, calls: 0, hasAskedPlatform: false, said: '' })
      await trial.follow()
    },
    /** Waits until nothing has been out for a while, by the page's own clock: a busy one takes longer. */
    async settle() {
      for (let calm = 0, rounds = 0; calm < 6; calm = out.size ? 0 : calm + 1) {
        if (++rounds > 300) throw new Error('it never stops asking')
        await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)))
      }
    },
  }

  await page.context().route(
    ({ origin }) => origin !== server.url,
    (call) => call.fulfill({ status: 204 }), // whatever is pressed, nothing leaves this machine
  )
  await page.route(new RegExp(`^${server.url}/(api|v3|apiv2|nimserver)/`), async (call) => {
    trial.calls++
    if (/\bpage\b/.test(call.request().postData() ?? '')) trial.pages++
    trial.hasAskedPlatform ||= !call.request().url().startsWith(`${server.url}/v3/`)
    await answers[trial.kind](call).catch(() => call.abort().catch(() => {})) // taken back, or the page is gone
  })
  await page.exposeFunction('hearToast', (text: string) => (trial.said += text))
  await page.addInitScript(`new MutationObserver(() =>
    document.querySelectorAll('[role=status], [role=alertdialog], [role=dialog]').forEach((toast) => hearToast(toast.textContent))
  ).observe(document, { childList: true, subtree: true, characterData: true })`)

  return trial
}
