import { NavigationService } from './NavigationService'
import { asker, askFor, keepAsker } from './screens'

test('what goes on with an answer is for the screen that asked, and the next press for the one on top', async () => {
  const keys: unknown[] = []
  const answered = askFor(NavigationService.screen('below'), () => keepAsker(Promise.resolve()))
  const goOn = async () => await answered
  await goOn()
  keys.push(asker().key)
  await new Promise(setImmediate)
  keys.push(asker().key)
  expect(keys).toEqual(['below', undefined])
})

test('of two waits that end together each goes on for its own screen', async () => {
  const answer = Promise.resolve()
  const keys = await Promise.all(
    ['first', 'second'].map(async (key) => {
      await askFor(NavigationService.screen(key), () => keepAsker(answer))
      await undefined
      return asker().key
    }),
  )
  expect(keys).toEqual(['first', 'second'])
})
