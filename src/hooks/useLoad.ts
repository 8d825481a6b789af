import { useEffect, useEffectEvent, useState } from 'react'
import { answerOf } from '../api/client/ApiClient'
import type { Answer } from '../api/client/operation'

export type LoadState = 'loading' | 'failed' | 'ready'

const begun = { record: '', state: 'loading' as LoadState, data: {} }

/**
 * Loads what a page shows; spread it into `Page`. Until it has come, the record has no fields. Other `deps`, compared by
 * value, ask for another record, while `reload` keeps the old one until the new one is here. With nothing to load it is
 * ready at once.
 */
export function useLoad<Data extends object>(load: (() => Promise<Answer<Data>>) | undefined, deps: unknown[]) {
  const record = JSON.stringify(deps)
  const [reloads, setReloads] = useState(0)
  const [loaded, setLoaded] = useState(begun)

  const ask = useEffectEvent(() => load && answerOf(load()))
  useEffect(() => {
    let isWanted = true
    void ask()?.then((answer) => {
      if (!isWanted) return
      if (answer?.code === 200) setLoaded({ record, state: 'ready', data: answer.data ?? {} })
      else setLoaded((before) => (before.record === record ? before : { record, state: 'failed', data: {} }))
    })
    return () => {
      isWanted = false
    }
  }, [record, reloads])

  const { state, data } = loaded.record === record ? loaded : begun
  return {
    data: data as Partial<Data>,
    state: load ? state : 'ready',
    reload() {
      setLoaded((before) => (before.state === 'ready' ? before : begun))
      setReloads((before) => before + 1)
    },
  }
}
