import { keyValue } from '@/platform/keyValue'
import { vault } from '@/platform/vault'
import type { Id } from './values'

/** The login token and the chat signature stand in this record: it is stored encrypted. */
const SEALED = 'AppUserInfo'
const SEAL = 'sealed:'

const LIST = 'entriesWithId'
const MOST_WITH_ID = 1000

type Entry = [key: string, id: string]

const place = (key: string, id?: Id) => (id === undefined ? key : JSON.stringify([key, String(id)]))

export class NotFoundError extends Error {
  override name = 'NotFoundError'
}

/** What was last written or read, as text, so that no caller shares a record with another. Null: nothing stored. */
const cache = new Map<string, string | null>()

// One step after the other, in the order of the calls: what was saved last is what stays.
let last: Promise<unknown> = Promise.resolve()
function inOrder<T>(step: () => Promise<T>) {
  const run = last.then(step)
  last = run.catch(() => {})
  return run
}

async function write(at: string, text: string) {
  if (at !== SEALED) return keyValue.set(at, text)
  const sealed = await vault.seal(text)
  // Where nothing can be kept safe, the login lasts as long as the app runs.
  return sealed ? keyValue.set(at, SEAL + sealed) : keyValue.remove(at)
}

function opened(at: string, text: string | null) {
  if (at !== SEALED || text === null) return text
  if (text.startsWith(SEAL)) return vault.open(text.slice(SEAL.length))
  // Stored before this record was encrypted. Nobody waits for that, and by then there may be another.
  inOrder(async () => cache.get(at) === text && write(at, text)).catch(console.warn)
  return text
}

/** The entries with an id, the oldest first. */
const entries = async (): Promise<Entry[]> => JSON.parse((await keyValue.get([LIST]))[0] ?? '[]')

async function keepEntries(kept: Entry[], dropped: Entry[]) {
  await keyValue.set(LIST, JSON.stringify(kept))
  for (const [key, id] of dropped) {
    cache.delete(place(key, id))
    await keyValue.remove(place(key, id))
  }
}

const read = (places: string[]) =>
  inOrder(async () => {
    const texts = await keyValue.get(places)
    const keep = async (at: string, text: string | null) => {
      const stored = await opened(at, text)
      if (!cache.has(at)) cache.set(at, stored)
    }
    await Promise.all(places.map((at, index) => keep(at, texts[index])))
  })

function known<T>(at: string): T | undefined {
  const [json, until] = cache.get(at)?.split('\n') ?? []
  if (!json || Number(until) < Date.now()) return undefined
  try {
    return JSON.parse(json)
  } catch {
    return undefined // damaged: as good as lost
  }
}

async function load<T>(at: string) {
  if (!cache.has(at)) await read([at])
  const value = known<T>(at)
  if (value === undefined) throw new NotFoundError(`Nothing is stored under ${at}`)
  return value
}

/** The app's own lasting values, under a key alone or under a key and an id. Null, false, 0 and "" are not saved. */
export const Storage = {
  save(key: string, data: unknown, expires?: number) {
    if (!data) return
    const text = JSON.stringify(data) + (expires ? `\n${Date.now() + expires}` : '')
    cache.set(key, text)
    return inOrder(() => write(key, text))
  },

  saveId(key: string, id: Id, data: unknown) {
    if (!data) return
    const at = place(key, id)
    const text = JSON.stringify(data)
    cache.set(at, text)
    return inOrder(async () => {
      await keyValue.set(at, text)
      const all = (await entries()).filter((entry) => place(...entry) !== at)
      all.push([key, String(id)])
      await keepEntries(all.slice(-MOST_WITH_ID), all.slice(0, -MOST_WITH_ID))
    })
  },

  /** Reads all these at once, for `known`. */
  readAhead: (...keys: string[]) => read(keys),
  /** What has been read or saved in this run. */
  known,

  /** Rejects with NotFoundError when nothing is stored. */
  load: <T>(key: string) => load<T>(key),
  loadId: <T>(key: string, id: Id) => load<T>(place(key, id)),

  async getIdsForKey(key: string) {
    const all = await inOrder(entries)
    return all.filter((entry) => entry[0] === key).map((entry) => entry[1])
  },

  async getAllDataForKey<T>(key: string): Promise<T[]> {
    const ids = await Storage.getIdsForKey(key)
    return Promise.all(ids.map((id) => Storage.loadId<T>(key, id)))
  },

  clearMapForKey(key: string) {
    for (const at of cache.keys()) if (at.startsWith(place(key, '').slice(0, -2))) cache.delete(at)
    return inOrder(async () => {
      const all = await entries()
      await keepEntries(
        all.filter((entry) => entry[0] !== key),
        all.filter((entry) => entry[0] === key),
      )
    })
  },

  remove(key: string, id?: Id) {
    const at = place(key, id)
    cache.set(at, null)
    return inOrder(async () => {
      await keyValue.remove(at)
      if (id !== undefined)
        await keepEntries(
          (await entries()).filter((entry) => place(...entry) !== at),
          [],
        )
    })
  },
}
