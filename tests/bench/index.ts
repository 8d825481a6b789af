// npm run bench -- [--rounds 9] [--built]
// How fast is the home on a slow phone, beside an app that shows one text? Only a quiet machine tells.
import { test, type TestContext } from 'node:test'
import { parseArgs } from 'node:util'
import type { Page } from 'playwright-core'
import { openApp } from '../app'
import { APP, buildBoth, EMPTY } from './builds'
import { goBack, longestTask, memoryAfter, open, start } from './measures'

/**
 * Besides marking the moment when the home shows its feed, this row is where longestTask starts
 * its climb to the element that scrolls.
 */
const FIRST_ROW = '[aria-label="广告1"]'
/** The countdown of goods of the flash sale comes with their first text. */
const DETAIL = '[data-testid=localECommerceGoodDetail] [role=timer]'
const HOMES = '[data-testid=HouseHome] [role=marquee]'
const HOME = '[data-testid=HouseInfo] [aria-label="查看图片1"]'

const { values } = parseArgs({ options: { rounds: { type: 'string', default: '9' }, built: { type: 'boolean' } } })
if (!values.built) buildBoth()

/** A first visit, with nothing in the cache and a processor four times as slow. */
async function openSlowly(t: TestContext, site: string, selector: string) {
  // The brake goes on after the app is set up and before start opens the address, so loading,
  // parsing and drawing are all slowed. Page and session go back to the caller, whose later steps
  // run on the same slowed page.
  const { page, server } = await openApp(t, { site, user: 'buyer', hasFeed: true, isMeasured: true })
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return { page, session, ...(await start(page, session, server.url, selector)) }
}

/**
 * Figures by name, one more with each note of the same name. The rounds append here, and the table
 * at the end reads it through median.
 */
const taken = new Map<string, number[]>()
const note = (figures: Record<string, number>) =>
  Object.entries(figures).forEach(([what, figure]) => taken.set(what, [...(taken.get(what) ?? []), figure]))

/**
 * Nine figures give index 4, the fifth smallest; four give index 2, the higher of the middle two.
 * Without any figure the result is undefined. The comparison is given because sort would otherwise
 * order numbers as text.
 */
function median(what: string) {
  const sorted = [...(taken.get(what) ?? [])].sort((a, b) => a - b)
  return sorted[Math.floor(sorted.length / 2)]
}

/**
 * A column whose value is missing or 0 is left out of the row. With a median of 1800 and 900 for
 * the empty app, times is 2.
 */
const row = (what: string, goal?: number, empty?: number) => ({
  home: Number(median(what)?.toFixed(2)),
  ...(goal && { goal: Number(goal.toFixed(2)) }),
  ...(empty && { 'empty app': Math.round(empty), times: Number((median(what) / empty).toFixed(2)) }),
})

/**
 * A locator is looked up anew at each use, so this one still finds a row after the app has gone to
 * a detail and back.
 */
const goodsOf = (page: Page) => page.getByRole('link').filter({ hasText: '￥' }).first()

test('bench', async (t) => {
  // In turns, so that whatever else the machine does slows both alike.
  for (let round = 0; round < Number(values.rounds); round++) {
    await t.test('the empty app', async (t) => {
      const { time, script } = await openSlowly(t, EMPTY, '[data-testid="text"]')
      note({ emptyTime: time, emptyScript: script })
    })
    await t.test('the home', async (t) => {
      const { page, time, script } = await openSlowly(t, APP, FIRST_ROW)
      note({ time, script })
      // The steps of a round share one page and depend on their order: the feed must be back
      // before it is scrolled, and longestTask leaves it at its top for the taps that follow.
      const detail = await open(page, goodsOf(page), DETAIL)
      note({ detailTime: detail.time, detailScript: detail.script })
      await goBack(page)
      note({ task: await longestTask(page, FIRST_ROW) })
      note({ homesTime: (await open(page, page.getByRole('link', { name: '房产信息' }), HOMES)).time })
      note({ homeTime: (await open(page, page.getByRole('link').filter({ hasText: '2室' }).first(), HOME)).time })
    })
  }
  await t.test('visits', async (t) => {
    const { page, session } = await openSlowly(t, APP, FIRST_ROW)
    // memoryAfter taps at once, unlike open, so the page is left to finish loading first.
    await page.waitForLoadState('networkidle')
    note({ second: await memoryAfter(2, page, session, goodsOf(page)) })
    // Eighteen on top of the two before, on the same page, make twenty. Had this begun with a
    // fresh page, the growth between the two figures would say nothing about what visits leave
    // behind.
    note({ twentieth: await memoryAfter(18, page, session, goodsOf(page)) })
  })
  console.log(`\nMedians of ${values.rounds}`)
  // Most goals are multiples of the empty app's figures from the same run, so they move with the
  // machine: 1000 ms there allow 2200 ms for the first row. They are printed for comparison, and
  // nothing is asserted.
  console.table({
    'first row of the feed, ms': row('time', 2.2 * median('emptyTime'), median('emptyTime')),
    'script until then, KB': row('script', 2.5 * median('emptyScript'), median('emptyScript')),
    'from a tap on a row to its detail, ms': row('detailTime', 1.5 * median('emptyTime'), median('emptyTime')),
    'script that this loads, KB': row('detailScript'),
    'to the homes for sale and to let, ms': row('homesTime', 2 * median('emptyTime'), median('emptyTime')),
    'from there to one of them, ms': row('homeTime', 2 * median('emptyTime'), median('emptyTime')),
    'longest task in scrolling, ms (0: none over 50)': row('task', 50),
    'memory after twenty visits, MB (goal: after two)': row('twentieth', median('second')),
  })
})
