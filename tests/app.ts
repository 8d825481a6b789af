import assert from 'node:assert/strict'
import { fork, type ChildProcess } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { after, type TestContext } from 'node:test'
import { isDeepStrictEqual } from 'node:util'
import {
  chromium,
  type Browser,
  type BrowserContextOptions,
  type LaunchOptions,
  type Locator,
  type Page,
  type Request,
} from 'playwright-core'
import type { Fate, Heard } from '../server/controls'
import { loginOf, sampleUser, type Role } from '../server/region/users'
import { HomeComponentKind } from '@/components/feed/HomeComponent'
import { WELCOME } from '@/platform/im/standIn'
import type { AppUserInfo } from '@/store/slices/login'
import { findBrowser } from './browser'
import type { Order, Report } from './towns'

const PHONE = {
  viewport: { width: 390, height: 844 },
  timezoneId: 'Asia/Shanghai', // the region's
  isMobile: true,
  hasTouch: true,
  locale: 'zh-CN',
  extraHTTPHeaders: { Accept: '*/*' }, // as from a phone: a page takes far longer to draw icons that come as SVG
}

/** The browser's own lines for what many tests bring about on purpose. */
const FAILED_REQUEST = /^(Failed to load resource|WebSocket connection to)/

/** The film that its camera plays, once there is one (`camera.ts`). */
export const CAMERA = join(tmpdir(), `ovani-camera-${process.pid}.y4m`)

/** A camera, and a microphone that beeps. Every page may use them. */
const MEDIA = [
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
  `--use-file-for-fake-video-capture=${CAMERA}`,
]

/** No page lives long enough for its code to be worth optimizing. */
const BRIEF = '--js-flags=--no-opt --no-maglev --no-sparkplug --single-threaded'

let browser: Promise<Browser> | undefined
/** Chromium itself now and then dies as it starts, also twice running, and would take its whole file of tests along. */
const launch = async (found: LaunchOptions, tries = 5): Promise<Browser> => {
  try {
    const opened = await chromium.launch({ ...found, args: [...MEDIA, BRIEF] })
    return opened.once('disconnected', () => (browser = undefined))
  } catch (error) {
    if (tries === 1) throw error
    await wait(1000)
    return launch(found, tries - 1)
  }
}
export const openBrowser = () => (browser ??= findBrowser().then(launch))

/** How Playwright's own runner hands a phone on to the next test, emptied. It isn't documented. */
interface Reuse {
  _newContextForReuse: Browser['newContext']
  _disconnectFromReusedContext(reason: string): Promise<void>
}
let isHandedOut = false

/** One phone goes from test to test: a new one takes a process of its own, and its start twice as long. */
async function takePhone(isMeasured: boolean, options: BrowserContextOptions) {
  const browser = (await openBrowser()) as Browser & Reuse
  if (isMeasured || isHandedOut || Object.keys(options).length) {
    const context = await browser.newContext({ ...PHONE, ...options })
    return { context, giveBack: () => context.close() }
  }
  isHandedOut = true
  const context = await browser._newContextForReuse(PHONE)
  async function giveBack() {
    isHandedOut = false
    await context.clearPermissions()
    await browser._disconnectFromReusedContext('The test is over')
  }
  return { context, giveBack }
}

/** How many times slower than this machine all pages run: `SLOW=3 npm run browser`. */
const SLOW = Number(process.env.SLOW ?? 1)

/** How long a test waits for anything. All at once leave little of the machine to each, but `node --test` runs one file. */
export const PATIENCE = SLOW * (process.env.NODE_TEST_CONTEXT ? 20_000 : 60_000)

/** Asks again and again until there is something. */
export async function until<Answer>(ask: () => Promise<Answer | false | undefined>, failure: string) {
  for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(25)) {
    const answer = await ask()
    if (answer) return answer
  }
  throw new Error(failure)
}

/** Reads again and again until it is this. */
export async function becomes<Value>(read: () => Promise<Value>, expected: Value) {
  const end = Date.now() + PATIENCE
  let value = await read()
  while (!isDeepStrictEqual(value, expected) && Date.now() < end) {
    await wait(25)
    value = await read()
  }
  assert.deepEqual(value, expected)
}

/** Takes a picture of the page, with Chinese letters also where the machine has none. */
export function shoot(page: Page, path: string) {
  const letters = readFileSync('server/pictures/letters.otf', 'base64')
  const style = `
    @font-face { font-family: letters; src: url(data:font/otf;base64,${letters}) }
    * { font-family: Roboto, 'Noto Sans CJK SC', sans-serif, letters !important }`
  return page.screenshot({ path, style, timeout: 5000 })
}

let failures = 0

/** For whoever looks into a failure: a picture of the page, and in the log what can be read and pressed there. */
async function report(t: TestContext, page: Page) {
  const path = `dist-failed/${`${t.name.slice(0, 80)} ${++failures}`.replace(/[^\p{L}\d]+/gu, '-')}.png`
  try {
    await shoot(page, path)
    const lines = (await page.locator('body').ariaSnapshot({ timeout: 5000 })).split('\n')
    if (lines.length > 60) lines.splice(40, lines.length - 60, '…') // a list's rows
    for (const line of [`${page.url()} shows this, see ${path}:`, ...lines]) t.diagnostic(line)
  } catch (error) {
    t.diagnostic(`${page.url()} shows nothing any more: ${String(error).split('\n', 1)[0]}`)
  }
}

after(async () => {
  towns?.disconnect()
  await (await browser)?.close()
  await rm(CAMERA, { force: true })
})

let towns: ChildProcess | undefined
let founded = 0

/** One more town in the process that holds those of all tests here. */
async function openTown(t: TestContext, env: Order['env']) {
  const host = (towns ??= fork('tests/towns.ts')
    .setMaxListeners(0)
    .once('exit', () => (towns = undefined)))
  const town = founded++
  const order = (order: Omit<Order, 'town'>) => host.connected && host.send({ town, ...order })
  // That comes after all of `t.after`, where the page of a failed test is still looked at. Should a newer Node not send it
  // for tests that pass, their towns close with the process.
  t.signal.addEventListener('abort', () => order({}))
  const log: string[] = []
  const url = await new Promise<string>((resolve, reject) => {
    host.once('exit', () => reject(new Error('No town can open')))
    host.on('message', (report: Report) => {
      if (report.town !== town) return
      if ('url' in report) resolve(report.url)
      else log.push(...report.complaint.split('\n'))
    })
    order({ env })
  })
  return { url, log }
}

/** What the region's clocks show. */
export const regionTime = () => new Date(Date.now() + 8 * 3600_000).toISOString().slice(0, -1)

interface Town {
  /** By its own clocks: "2026-12-31T23:30". Else it is ten in the morning: no midnight passes, and all is open. */
  time?: string
  /** The folder with the build of the app. */
  site?: string
}

/** A platform server of the test's own, and so a region in which nobody else does anything. */
export async function openServer(
  t: TestContext,
  { time = `${regionTime().slice(0, 10)}T10:00`, site = process.env.SITE ?? 'dist' }: Town = {},
) {
  let ahead = Date.parse(`${time}+08:00`) - Date.now()
  const { url, log } = await openTown(t, { ...process.env, PORT: '0', SITE: site, TOWN_AHEAD: String(ahead) })
  const control = (name: string, body: object) =>
    fetch(`${url}/test/${name}`, { method: 'POST', body: JSON.stringify(body) })
  return {
    url,
    /** What the server has complained about. */
    log,
    /** Does what a form of the page "/test" does. */
    control,
    /** Settles what befalls the next call of a path. */
    next: (fate: Fate) => control('next', fate),
    /**
     * Holds back the next answer of a path until the test lets it go by what this returns, which for a `page` ends once
     * that has dealt with the answer.
     */
    async hold(path: string, fate: Omit<Fate, 'path'> = {}) {
      await control('next', { ...fate, path, hold: true })
      return async (page?: Page) => {
        const answer = page?.waitForResponse((answer) => answer.url().includes(path))
        await until(async () => (await control('release', { path })).ok, `${path} was not asked`)
        await (await answer)?.finished()
        await page?.evaluate(() => fetch('/favicon.ico').then((later) => later.text())) // a page takes answers in turn
      }
    },
    /** The region's time. */
    now: () => Date.now() + ahead,
    setClock(time: number) {
      ahead = time - Date.now()
      return control('clock', { time })
    },
    /** The code of the last SMS to this number, once there is one. */
    smsCode: (phone: string) =>
      until(async () => {
        const answer = await control('sms', { phone })
        return answer.ok && (await answer.text()).trim()
      }, `${phone} has got no code`),
    /** The requests so far of one path or of all, once there are as many as this. */
    heard: (path = '', least = 0) =>
      until(async () => {
        const all: Heard[] = await (await fetch(`${url}/test/requests`)).json()
        const found = all.filter((request) => request.path.endsWith(path))
        return found.length >= least && found
      }, `${path} was not asked ${least} times`),
  }
}

/**
 * Run before the app's own script: what the app then finds in the browser's database when it first starts. Playwright's
 * way to do so opens a page of its own for it.
 */
function remember([town, values]: [string, object]) {
  if (self.origin !== town) return
  const request = indexedDB.open('ovani')
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys')
    const store = request.result.createObjectStore('values')
    for (const [key, value] of Object.entries(values)) store.put(JSON.stringify(value), key)
  }
  request.onsuccess = () => request.result.close()
}

export type Server = Awaited<ReturnType<typeof openServer>>

interface Options extends BrowserContextOptions {
  /** Who has never opened the app before gets the privacy policy and the guide. */
  isNew?: boolean
  /** Who is signed in: a sample user by role, or the whole record that the app has stored. None: a guest. */
  user?: Role | AppUserInfo
  site?: string
  /** The home's feed is looked at. It takes as much to draw as the rest of the start: without this it has an empty row. */
  hasFeed?: boolean
  /** That of another `openApp`, for a second phone in the same town. */
  server?: Server
  /** It has run nothing yet, and its dialogs take their time to slide in. */
  isMeasured?: boolean
}

/** The app on a phone's screen, with a server of its own. The test fails on any error in the page. */
export async function openApp(
  t: TestContext,
  { isNew, user, site, hasFeed = isNew, server: shared, isMeasured = false, ...options }: Options = {},
) {
  const server = shared ?? (await openServer(t, { site, time: regionTime() }))
  const login = typeof user === 'string' ? loginOf(sampleUser(user), server.url) : user
  const known = {
    hasAgreePri: 1,
    guideLogin: true,
    LOCATION: 1, // has been asked for the position
    ...(login && { AppUserInfo: login, curPlatformName: login.platform_name ?? '' }),
  }
  const { context, giveBack } = await takePhone(isMeasured, options)
  const data = [{ component_id: HomeComponentKind.navigation }]
  if (!hasFeed) await server.next({ path: 'system/getComponentInfo', code: 200, data })
  if (!isNew) await context.addInitScript(remember, [server.url, known] as [string, object])
  context.setDefaultTimeout(PATIENCE)
  const page = context.pages()[0] ?? (await context.newPage())
  const session = await context.newCDPSession(page)
  if (!isMeasured) await session.send('Animation.setPlaybackRate', { playbackRate: 50 })
  if (SLOW > 1) await session.send('Emulation.setCPUThrottlingRate', { rate: SLOW })
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(String(error)))
  page.on('console', (message) => {
    if (message.type() === 'error' && !FAILED_REQUEST.test(message.text())) errors.push(message.text())
  })
  t.after(async () => {
    const found = [...errors] // what breaks off in closing is no fault
    const hasFailed = 'error' in t && t.error // its types don't know of it yet
    if (hasFailed || found.length) {
      await report(t, page)
      await page.close() // one that hangs can't be emptied
    }
    await giveBack()
    assert.deepEqual(found, [])
  })
  return { page, server, errors }
}

/** Opens the app and waits for the message service's welcome: who writes before it is told that the connection is broken. */
export async function goOnline(page: Page, url: string) {
  const isWelcomed = page
    .waitForEvent('websocket')
    .then((socket) => socket.waitForEvent('framereceived', ({ payload }) => payload === WELCOME))
  await Promise.all([isWelcomed, page.goto(url)])
}

/** Opens a screen as another screen would, once the app has started: also one that takes no links, or functions. */
export async function openScreen(page: Page, route: string, params: object = {}) {
  const given = Object.entries(params).map(([name, value]) => {
    return `${name}: ${typeof value === 'function' ? String(value) : JSON.stringify(value)}`
  })
  await page.waitForFunction('globalThis.openScreen')
  await page.evaluate(`openScreen('${route}', { ${given.join()} })`)
}

/** The parameters of a screen as it got them, once it is open: built or not, and whatever the address shows. */
export async function paramsOf(page: Page, route: string) {
  const params = await page.waitForFunction(`openScreens().findLast(({ name }) => name === '${route}')?.params`)
  return params.jsonValue()
}

/** Signs in by an SMS code on the login page that is open or about to: for who has no role, too. */
export async function signIn(page: Page, server: Server, phone: string) {
  await page.getByRole('checkbox').tap()
  await page.getByPlaceholder('手机号').fill(phone)
  await page.getByRole('button', { name: '获取验证码' }).tap()
  await page.getByPlaceholder('请输入验证码').fill(await server.smsCode(phone))
  await page.getByRole('button', { name: '登录', exact: true }).tap()
  await page.getByTestId('HomeLogin').waitFor({ state: 'detached' })
}

/** From here on only what the test lets pass by `page.clock`: an answer that it holds isn't given up, a toast stays. */
export const stopTime = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 30_000)

/** Of exactly this name. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true })

/** The buttons on the screen on top, by their names. */
export function buttonsOf(page: Page) {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()
  async function rested(name: string) {
    await button(name).waitFor()
    await page.clock.runFor(2100)
    return button(name)
  }
  return {
    button,
    /** Needs `page.clock.install()`: the guard against double presses, and the rest of a button that has moved, go by. */
    press: async (name: string) => (await rested(name)).tap(),
    /** Five times before the page can draw: later ones might reach what lies below a sheet that has closed. */
    pressHard: async (name: string) =>
      (await rested(name)).evaluate((button: HTMLElement) => {
        for (let press = 0; press < 5; press++) button.click()
      }),
  }
}

/**
 * A phone in the town's own time, at a screen, with the words for what its user does and sees there. Guests have no
 * role. What has to be so before the phone is opened is told to a server of `openServer`.
 */
export async function openPhone(
  t: TestContext,
  user: Options['user'],
  route: string,
  params: object = {},
  server?: Server,
) {
  server ??= await openServer(t)
  const app = await openApp(t, { user, server, hasFeed: route === 'HomeIndex' })
  const { page } = app
  await page.clock.install({ time: app.server.now() })
  await page.goto(app.server.url)
  await openScreen(page, route, params)
  return {
    ...app,
    ...buttonsOf(page),
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    tab: (name: string) => page.getByRole('tab', { name, exact: true }).tap(),
    choose: (name: string) => page.getByRole('radio', { name, exact: true }).tap(),
    /** On the phone and at the server, which refuses requests from another time. */
    async pass(minutes: number) {
      await app.server.setClock(app.server.now() + minutes * 60_000)
      await page.clock.fastForward(minutes * 60_000)
    },
    /** The open screens, the lowest first: `HomeIndex,HelpCenter`. */
    screens: () => page.evaluate('openScreens().map(({ name }) => name).join()'),
    /** What the server was sent by one path, the newest last, once there is as much as this. */
    sent: async (path: string, least?: number) => (await app.server.heard(path, least)).map(({ fields }) => fields),
  }
}

/** Answers an uploader's question with pictures from the album. */
export async function pickPictures(page: Page, count = 1) {
  const album = page.getByRole('button', { name: '图库', exact: true })
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), album.tap()])
  await chooser.setFiles(Array<string>(count).fill('assets/favicon.png'))
}

/** Reads an errand's agreement to its end, as one has to, and agrees. */
export async function readAgreement(page: Page) {
  await page.waitForFunction(() => (document.querySelector('iframe')?.offsetHeight ?? 0) > 400)
  await page.locator('iframe').evaluate((text) => text.scrollIntoView(false))
  await page.getByRole('button', { name: '确定' }).tap()
}

/** Goes back from the mark of a deed that is out, which comes late and covers its page. */
export async function leaveMark(page: Page) {
  const mark = page.getByRole('progressbar').last()
  await mark.waitFor()
  await page.goBack()
  await mark.waitFor({ state: 'detached' })
}

/** The requests for data and code that the page has sent and that have not ended. */
export function requestsOf(page: Page) {
  const out = new Set<Request>()
  page.on('request', (request) => ['fetch', 'xhr', 'script'].includes(request.resourceType()) && out.add(request))
  page.on('requestfinished', (request) => out.delete(request))
  page.on('requestfailed', (request) => out.delete(request))
  return out
}

/** A widget of the gallery, alone on the page. */
export async function openWidget(t: TestContext, name: string, options: Options = {}) {
  const app = await openApp(t, { ...options, site: 'dist-gallery', hasFeed: true })
  await app.page.goto(`${app.server.url}/#${name}`)
  return app
}

/** What the gallery would have opened since the last look, a line each: `HouseInfo {"id":3}`. Waits for the first. */
export async function opened(page: Page) {
  const navigator = page.getByTestId('opened')
  const words = await navigator.innerText()
  await navigator.dispatchEvent('click')
  await navigator.waitFor({ state: 'detached' })
  return words
}

/** Scrolls down until the row is there: rows are drawn as they come near. */
export async function scrollTo(page: Page, row: Locator) {
  await page.mouse.move(195, 400)
  for (let tries = 0; tries < 500 && !(await row.count()); tries++) {
    await page.mouse.wheel(0, 300)
    await page.waitForTimeout(50)
  }
  return row.first()
}

/** Moves a row to the left, which uncovers its button. */
export async function swipe(row: Locator) {
  await row.tap({ trial: true }) // waits until it rests
  const { y } = (await row.boundingBox())!
  const { mouse } = row.page()
  await mouse.move(330, y + 5)
  await mouse.down()
  await mouse.move(130, y + 5, { steps: 5 })
  await mouse.up()
}

/** Drags down what scrolls, from an element near its upper end. */
export async function pull(page: Page, from: Locator) {
  await from.tap({ trial: true }) // waits until the screen has come to rest
  await from.evaluate((element) => element.scrollIntoView({ block: 'end' })) // the waiting may have scrolled it
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: 195, y: 200 })
  for (let y = 220; y <= 420; y += 20) await touch('touchMove', { x: 195, y })
  await touch('touchEnd')
}
