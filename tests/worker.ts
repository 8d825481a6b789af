import { AsyncResource } from 'node:async_hooks'
import { once } from 'node:events'
import { resolve } from 'node:path'
import { test } from 'node:test'
import { pathToFileURL } from 'node:url'

// Bound to this place: what a file says within a test would count as parts of that test.
const load = AsyncResource.bind((file: string) => import(pathToFileURL(resolve(file)).href))

/** Asks for a file while it is a test itself, so that the tests never seem to be over: the browser would be closed. */
const takeNext = () =>
  void test('takes the next file', async (t) => {
    process.send!('ready')
    const [{ file }]: { file?: string }[] = await once(process, 'message')
    if (!file) return process.disconnect()
    t.diagnostic(file)
    await load(file)
    next()
  })
const next = AsyncResource.bind(takeNext)
next()
