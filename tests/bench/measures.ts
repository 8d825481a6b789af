// What runs in the page is given as text: the compiler would add helpers to a function that the page doesn't have.
import type { CDPSession, Locator, Page } from 'playwright-core'

/** When the element is first painted, and how much script had come until then. */
const shown = (selector: string) => `new Promise((resolve, reject) => {
  setTimeout(reject, 30_000, new Error('Not shown'))
  const watcher = new MutationObserver(() => {
    if (!document.querySelector(${JSON.stringify(selector)})) return
    watcher.disconnect()
    requestAnimationFrame(() => setTimeout(() => {
      const time = performance.now()
      const scripts = performance.getEntriesByType('resource')
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
      resolve({ time, script: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1000 })
    }))
  })
  watcher.observe(document, { childList: true, subtree: true })
})`

interface Shown {
  time: number
  script: number
}

/** Opens the address, until the element is there. The browser itself waits: a locator would load a script of its own. */
export async function start(page: Page, session: CDPSession, url: string, selector: string) {
  await page.addInitScript(`window.shown = ${shown(selector)}`)
  await page.goto(url, { waitUntil: 'commit' })
  const answer = await session.send('Runtime.evaluate', {
    expression: 'shown',
    awaitPromise: true,
    returnByValue: true,
  })
  return answer.result.value as Shown
}

/** Taps what opens a page, until the element is there. */
export async function open(page: Page, link: Locator, selector: string) {
  await page.waitForLoadState('networkidle')
  await page.evaluate(`
    window.tapped = new Promise((resolve) => addEventListener('click', resolve, { once: true, capture: true }))
    window.shown = ${shown(selector)}
    performance.clearResourceTimings()`)
  await link.tap()
  await page.locator(selector).first().waitFor({ state: 'attached' })
  return page.evaluate<Shown>(`Promise.all([tapped, shown]).then(
    ([{ timeStamp }, { time, script }]) => ({ time: time - timeStamp, script }))`)
}

export async function goBack(page: Page) {
  await page.getByRole('button', { name: '返回' }).tap()
  await page.waitForTimeout(2100) // the guard against double presses
}

/** Scrolls the feed to its end. The browser reports only tasks of over 50 ms: without any this is 0. */
export const longestTask = (page: Page, row: string) =>
  page.evaluate<number>(`(async () => {
    let list = document.querySelector(${JSON.stringify(row)})
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
    let longest = 0
    new PerformanceObserver((tasks) => {
      longest = Math.max(longest, ...tasks.getEntries().map(({ duration }) => duration))
    }).observe({ type: 'longtask' })
    // A list that draws its rows late grows while one waits at its end.
    for (let resting = 0; resting < 60; ) {
      const before = list.scrollTop
      list.scrollTop += 30
      await new Promise(requestAnimationFrame)
      resting = list.scrollTop > before ? 0 : resting + 1
    }
    if (!list.scrollTop) throw new Error('The feed has not scrolled')
    list.scrollTop = 0
    return longest
  })()`)

/** The megabytes in use after so many more visits to a row's detail and back. */
export async function memoryAfter(visits: number, page: Page, session: CDPSession, row: Locator) {
  for (let visit = 0; visit < visits; visit++) {
    await row.tap()
    await page.waitForURL(/GoodDetail/)
    await goBack(page)
  }
  await page.waitForTimeout(30_000) // by then the engine has let go of code that hasn't run since
  await session.send('HeapProfiler.collectGarbage')
  return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
}
