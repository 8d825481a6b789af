// What runs in the page is given as text: the compiler would add helpers to a function that the page doesn't have.
import type { CDPSession, Page } from 'playwright-core'

/** Opens the address: when the element is first painted, how much script came before, how long the feed's answer took. */
export async function start(page: Page, url: string, selector: string) {
  await page.addInitScript(`window.shown = new Promise((resolve) => {
    const watcher = new MutationObserver(() => {
      if (!document.querySelector(${JSON.stringify(selector)})) return
      watcher.disconnect()
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())))
    })
    watcher.observe(document, { childList: true, subtree: true })
  })`)
  await page.goto(url)
  await page.locator(selector).first().waitFor({ state: 'attached' })
  return page.evaluate<{ time: number; script: number; delay: number }>(`shown.then((time) => {
    const loaded = performance.getEntriesByType('resource').filter(({ responseEnd }) => responseEnd <= time)
    const scripts = loaded.filter(({ name }) => name.endsWith('.js'))
    const feed = loaded.findLast(({ name }) => name.includes('getComponentInfo'))
    return {
      time,
      script: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1000,
      delay: feed ? feed.responseStart - feed.requestStart : 0,
    }
  })`)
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

/** The megabytes in use after each of ten visits to the goods of the flash sale and back. */
export async function memoryByVisit(page: Page, session: CDPSession) {
  const goods = page.getByRole('link').filter({ hasText: '￥' }).first()
  const heaps: number[] = []
  while (heaps.length < 10) {
    await goods.tap()
    await page.waitForURL(/GoodDetail/)
    await page.getByRole('button', { name: '返回' }).tap()
    await page.waitForTimeout(2100) // the guard against double presses
    await session.send('HeapProfiler.collectGarbage')
    heaps.push((await session.send('Runtime.getHeapUsage')).usedSize / 1e6)
  }
  return heaps
}
