// npm run abuse -- [Route[?query] …] [--user buyer] [--seed 1 …] [--steps 100]
// How do the screens take a server that answers badly, and a user who presses anything?
import { existsSync } from 'node:fs'
import { before, describe, test, type TestContext } from 'node:test'
import { parseArgs } from 'node:util'
import { sampleUser } from '../../server/region/users'
import { RouterTest } from '@/app/routes'
import type { RouteName } from '@/router/routes'
import { holdCode } from '../camera'
import { kinds, type Kind } from './answers'
import { monkey } from './monkey'
import { openTrial, type Target, type Trial } from './trial'
import { visit, type Well } from './visit'
import { visitOf, type Visitor } from './visits'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    user: { type: 'string' },
    seed: { type: 'string', multiple: true, default: ['1'] },
    steps: { type: 'string', default: '100' },
  },
})
const user = values.user as Visitor | undefined
// Only the first start shows the guide.
const routes = (Object.keys(RouterTest) as RouteName[]).filter((name) => name !== 'GuidePage')

if (user && user !== 'guest') sampleUser(user)
if (!existsSync('dist/index.html')) throw new Error('There is no bundle: npx expo export --platform web')
const targets = (positionals.length ? positionals : routes).map((address): Target => {
  const [name, query] = address.split(/\?(.*)/)
  const route = routes.find((one) => one === name)
  if (!route) throw new Error(`${name} is no screen`)
  const usual = visitOf(route)
  const params = query === undefined ? usual.params : Object.fromEntries(new URLSearchParams(query))
  return { route, params, user: user ?? usual.user }
})

/** Fails the test with all that is found, and without a stack: that would only lead here. */
async function examine(trial: Trial, kind: Kind, look: () => AsyncIterable<string>) {
  const found: string[] = []
  try {
    await trial.begin(kind)
    for await (const finding of look()) found.push(finding)
  } catch (error) {
    found.push(String(error), `it shows "${await trial.page.locator('body').innerText().catch(String)}"`)
  }
  found.push(...trial.errors.splice(0).map((error) => `threw: ${error}`))
  const report = [...new Set(found)].map((finding) => finding.slice(0, 400)).join('\n')
  if (report) throw Object.assign(new Error(report), { stack: report })
}

process.once('exit', (code) => code || console.log('\nNothing to mend'))

void describe('abuse', { concurrency: 4 }, () => {
  before(() => holdCode('')) // the camera needs a film, and this code leads nowhere
  for (const target of targets) {
    const { route } = target
    test(route, async (t) => {
      const well: Well = { text: '', emptyText: '', asks: false, isForm: false }
      const phone = await openTrial(t, target)
      // What a form has sent is done: the next try needs a town in which it isn't.
      const phoneFor = (t: TestContext) => (well.isForm ? openTrial(t, target) : phone)
      for (const kind of kinds)
        if (kind === 'as it is' || well.asks)
          await t.test(`${route}, ${kind}`, async (t) => {
            const trial = await phoneFor(t)
            await examine(trial, kind, () => visit(trial, route, well))
          })
      if (!well.asks) console.log(`\n${route} asks the server nothing by itself: only the monkey tries other answers`)
      for (const seed of values.seed)
        await t.test(`${route}, monkey ${seed}`, async (t) => {
          const trial = await phoneFor(t)
          await examine(trial, 'as it is', () => monkey(trial, Number(values.steps), Number(seed)))
        })
    })
  }
})
