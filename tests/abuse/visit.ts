import { setTimeout as wait } from 'node:timers/promises'
import { isFailure, REFUSAL } from './answers'
import { HOME, type Trial } from './trial'

const RETRY = '点此重试'
const CLOSED = '(closed)'
const PRESS_GUARD = 2000

/** What the screen shows, its frames included. */
async function read({ card }: Trial) {
  if (!(await card.isVisible())) return CLOSED
  const frames = (await card.locator('iframe').all()).map((frame) => frame.contentFrame().locator('body'))
  const texts = await Promise.all([card, ...frames].map((part) => part.innerText({ timeout: 2000 }).catch(() => '')))
  return texts
    .join('\n')
    .trim()
    .replace(/\s*\n\s*/g, ' | ')
}

/**
 * What it shows, less all that differs between two visits: clocks, counters, pages that turn by themselves, what others
 * say meanwhile, and what lies below the window, which a list draws when it finds the time.
 */
async function readSteady(trial: Trial) {
  const { page } = trial
  await page.evaluate(() => {
    for (const part of document.querySelectorAll('body *'))
      part.toggleAttribute('data-seen', part.getBoundingClientRect().top < innerHeight)
  })
  const cover = await page.addStyleTag({
    content: '[role=marquee] *, [role=log] *, body :not([data-seen]) { visibility: hidden !important }',
  })
  const text = await read(trial)
  await cover.evaluate((style: Element) => style.remove())
  return text.replace(/\d+/g, '')
}

/** Only a mark within the window counts: a list's foot spins below it until it is reached. */
const isWaiting = ({ page }: Trial) =>
  page
    .getByRole('progressbar')
    .evaluateAll((marks) =>
      marks.some((mark) => mark.getBoundingClientRect().bottom > 0 && mark.getBoundingClientRect().top < innerHeight),
    )

/** Fills in a form and presses its last button. */
async function send(trial: Trial) {
  for (const field of await trial.card.getByRole('textbox').all())
    if (await field.isEditable()) await field.fill('13800000000')
  const button = trial.card.getByRole('button').last()
  // It may want more than texts. One that is ready gets all the time that a busy machine needs.
  if ((await button.count()) && (await button.isEnabled())) await button.tap().catch(() => {})
  await trial.settle()
}

/** With the server well again, closes what was told and presses each offer to try again. */
async function retry(trial: Trial) {
  trial.kind = 'as it is'
  const told = trial.page.locator('[role=alertdialog], [role=dialog]').getByRole('button', { name: '确定' })
  if (await told.count()) await told.tap()
  const offers = trial.page.getByRole('button', { name: RETRY })
  for (let left = await offers.count(); left && (await offers.count()); left--) {
    await offers.last().tap()
    await trial.settle()
  }
}

/** Scrolls to the end, where a list's next page fails. */
async function* failFoot(trial: Trial) {
  const { page, pages } = trial
  trial.kind = 'dropped'
  await page.mouse.move(195, 500)
  for (let turns = 0; turns < 5; turns++) await page.mouse.wheel(0, 3000).then(() => wait(100))
  await trial.settle()
  if (trial.pages > pages && !(await read(trial)).includes(RETRY)) yield `a next page fails without "${RETRY}"`
  await retry(trial)
  if ((await read(trial)).includes(RETRY)) yield 'a next page that has failed doesn’t recover'
}

async function* leave({ page, card }: Trial) {
  for (let tries = 0; tries < 4; tries++) {
    await page.keyboard.press('Escape') // the first ones may close what lies over it
    if (
      await card.waitFor({ state: 'hidden', timeout: 1500 }).then(
        () => true,
        () => false,
      )
    )
      return
    // Some ask whether to leave; the next back press would only take that question back.
    const yes = page.getByRole('dialog').getByRole('button').last()
    if (tries > 0 && (await yes.count())) await yes.tap()
  }
  yield 'stuck: the back key doesn’t leave it'
}

/** What a screen does when the server is well. The visit "as it is" fills it in for the others. */
export interface Well {
  text: string
  /** What it shows when the server has nothing. */
  emptyText: string
  asks: boolean
  isForm: boolean
}

const holds = (text: string, other: string) => other.split(' | ').every((line) => text.includes(line))

/** Tells what is wrong with a screen under one kind of answer. */
export async function* visit(trial: Trial, route: string, well: Well) {
  const { card, kind, server } = trial
  await trial.settle()
  if (kind === 'as it is' && !(await card.isVisible())) yield `it doesn’t stay open: does it need a query or --user?`
  const hasFields = (await card.getByRole('textbox').count()) > 0
  if (kind === 'as it is') well.isForm = !trial.calls && hasFields
  const { isForm } = well
  if (isForm) await send(trial)

  const text = await read(trial)
  const { said } = trial
  const shows = `it shows "${text.slice(0, 120)}"`
  if (kind === 'as it is') Object.assign(well, { text: await readSteady(trial), asks: trial.calls > 0 })
  if (kind === 'empty') well.emptyText = await readSteady(trial)
  /** Where one can still type, what is only offered beside may be missing. Words in its place would be untrue. */
  const doesWithout = (shown: string) => hasFields && holds(well.text, shown) && holds(shown, well.emptyText)
  const isLikeWell = async () => {
    const shown = await readSteady(trial)
    return shown === well.text || (isFailure(kind) && doesWithout(shown))
  }
  /** A busy machine draws some time after the last answer. */
  const becomesLikeWell = async () => {
    for (let tries = 0; tries < 5; tries++)
      if (await isLikeWell()) return true
      else await trial.settle()
    return false
  }
  const isAsUsual = await isLikeWell()

  const leak = /.{0,20}(undefined|null|NaN|\[object|Invalid Date).{0,20}/.exec(`${text} ${said}`)
  if (leak) yield `it shows "${leak[0]}"`
  if (await isWaiting(trial)) yield `a waiting mark stays; ${shows}`
  if (kind === 'slow' && !isAsUsual && !(await becomesLikeWell())) yield `not as with a quick answer; ${shows}`
  if (kind === 'as it is') {
    if (text.includes(RETRY)) yield `it fails; ${shows}`
    else if (!isForm && text !== CLOSED) yield* failFoot(trial)
    yield* new Set(server.log.map((line) => `the server says: ${line}`))
  }

  // What the screen can do without may fail quietly; what the user has sent may not.
  if (isFailure(kind) && (isForm || !isAsUsual)) {
    // The row of a form only offers to ask again: a press brings the reason.
    const hasReason = kind === 'refused' && trial.hasAskedPlatform && !(hasFields && text.includes(RETRY))
    const tells = hasReason ? (said + text).includes(REFUSAL) : said || text.includes(RETRY)
    if (!tells) yield `silent; ${shows}`
    if (isForm && text === CLOSED) yield 'the form is gone, though nothing was saved'
    if (kind === 'refused' && !isForm && text === CLOSED) return // the record is gone, and it has said so
    await retry(trial)
    if (isForm)
      await trial.page.evaluate((ms) => new Promise((end) => setTimeout(end, ms)), PRESS_GUARD).then(() => send(trial))
    if (!(await becomesLikeWell())) yield `no press recovers; it shows "${(await read(trial)).slice(0, 120)}"`
  }
  if (route !== HOME) yield* leave(trial)
}
