import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Host, Offers } from './native/host'

const SOURCES = { android: '.kt', ios: '.swift' }
const WORD =
  /\b(Name|Class|View|Prop|Constants?|Property|Function|AsyncFunction|StaticFunction|StaticAsyncFunction)(?:<.*>)?\(\s*("?)(\w+)/g

/**
 * What Expo's modules offer on a system, read from the definitions in their sources: a function that only one system
 * has isn't there on the other. What belongs to a module's classes is counted to the module.
 */
export function offersOf(system: Host['system']): Offers {
  const offers: Offers = {}
  for (const name of readdirSync('node_modules').filter((name) => name.startsWith('expo'))) {
    const folder = join('node_modules', name, system)
    let files: string[]
    try {
      files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    } catch {
      continue // it has no native side
    }
    for (const file of files.filter((file) => file.endsWith(SOURCES[system]))) {
      const text = readFileSync(join(folder, file), 'utf8')
      const words = [...text.matchAll(WORD)].map(([, kind, quote, word]) => {
        // A name may stand in a constant.
        return [kind, quote ? word : (text.match(new RegExp(`${word} = "(\\w+)"`))?.[1] ?? word)]
      })
      const module = words.find(([kind]) => kind === 'Name')?.[1]
      if (module && /ModuleDefinition/.test(text))
        offers[module] = Object.fromEntries(words.map(([kind, word]) => [word, kind]))
    }
  }
  return offers
}
