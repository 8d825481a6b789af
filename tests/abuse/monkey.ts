/*
 * Plays a restless user on one screen: each step draws a kind of answer and a deed, and yields
 * whatever the page threw meanwhile. All draws share one running seed, so adding or moving a
 * `pick` changes every later step. At the end the answers are real again, and the home must be
 * within reach of a finger.
 */
import { setTimeout as wait } from 'node:timers/promises'
import { kinds } from './answers'
import { HOME, type Trial } from './trial'

const WORDS = ['测试', '😀'.repeat(50), '<img src=x onerror=alert(1)>', '%&=#\n\'"', ' ', '9'.repeat(300)]
const PRESSABLE = '[role=button], [role=link], [role=tab], [role=radio], [role=checkbox], [role=switch], [tabindex="0"]'

/** The middles of those elements that a finger can reach. */
const reachable = (elements: Element[]) =>
  elements.flatMap((element) => {
    // This runs inside the page, so it can use nothing from the module around it.
    const { left, top, width, height } = element.getBoundingClientRect()
    const [x, y] = [left + width / 2, top + height / 2]
    const name = (element.ariaLabel ?? element.textContent ?? '').slice(0, 12)
    // A middle outside the window has no element, and one under a cover has a foreign one: both
    // drop out.
    return element.contains(document.elementFromPoint(x, y)) ? [{ x, y, name }] : []
  })

/** Presses, types, scrolls and goes back while the answers change. The same seed throws the same dice. */
export async function* monkey(trial: Trial, steps: number, seed: number) {
  const { page, card, errors } = trial
  // The products stay below 2^53 and thus exact. Seed 1 gives 48271, which picks index 4 of nine,
  // then 182605794, index 0 of two. An empty list gives undefined.
  const pick = <One>(list: One[]) => list[(seed = (seed * 48271) % 2147483647) % list.length]

  async function press(what = PRESSABLE) {
    const spot = pick(await page.locator(what).evaluateAll(reachable))
    if (spot) await page.touchscreen.tap(spot.x, spot.y)
    return spot && `press "${spot.name}"`
  }
  async function type() {
    const word = pick(WORDS)
    // The tap gives the field the focus, and the text goes to whatever has it.
    if (await press('input, textarea')) return page.keyboard.insertText(word).then(() => `type "${word.slice(0, 12)}"`)
  }
  async function scroll() {
    await page.mouse.move(195, 500)
    return page.mouse.wheel(0, pick([-2000, 500, 2000])).then(() => 'scroll')
  }
  async function back() {
    // With nothing to close or leave, the second press would end the app.
    if (await page.evaluate(`openScreens().length === 1 && !document.querySelector('[aria-modal=true]')`)) return
    return page.keyboard.press('Escape').then(() => 'back')
  }
  async function uncover() {
    await wait(400)
    const answer = page.getByRole('alertdialog').getByRole('button').first() // the back key closes no alert
    // Five rounds at most, since a cover may refuse to go or bring up another.
    for (let covers = 0; covers < 5 && (await page.locator('[aria-modal=true]').count()); covers++) {
      if (await answer.count()) await answer.tap().catch(() => {})
      else await page.keyboard.press('Escape')
      await wait(400)
    }
  }
  const reopen = () => trial.follow().then(() => 'open')

  const done: string[] = []
  await trial.settle()
  for (let step = 0; step < steps; step++) {
    // Calls read the kind when they go out, so it has to be set before the deed.
    trial.kind = pick(['as it is', pick(kinds)])
    // On the screen four draws in seven are presses; once it is gone, half of them open it again.
    const isThere = await card.isVisible()
    const deed = await pick(
      isThere ? [press, press, press, press, type, scroll, back] : [press, back, reopen, reopen],
    )()
    if (deed) done.push(`${deed} (${trial.kind})`)
    await wait(60)
    // Emptying the list keeps an error from being reported twice. The last four deeds are named
    // because an earlier one may have caused it.
    for (const error of errors.splice(0)) yield `threw after ${done.slice(-4).join(', ')}: ${error}`
  }

  // From here a bad answer can no longer be what blocks the way home.
  trial.kind = 'as it is'
  await trial.settle()
  await uncover()
  await trial.follow(HOME)
  await uncover() // the home's publish menu is still open if it was left so
  // A trial tap only waits until the element could be tapped, here for up to the 120 seconds set
  // in `openTrial`, and presses nothing.
  const isFree = await page
    .getByTestId(HOME)
    .last()
    .tap({ trial: true })
    .then(
      () => true,
      () => false,
    )
  if (isFree) return
  const shown = (await page.locator('body').innerText()).replace(/\s+/g, ' ').slice(-150)
  yield `stuck: the home can’t be reached after ${done.slice(-4).join(', ')}; it shows "${shown}"`
}
