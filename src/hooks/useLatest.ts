import { useLayoutEffect, useRef } from 'react'

/** For what ends late, as an upload or a deed, by when much else may be shown. What is gone has none. */
export function useLatest<Value>(value: Value) {
  const latest = useRef<Value | undefined>(value)
  useLayoutEffect(() => {
    latest.current = value
    return () => void (latest.current = undefined)
  })
  return latest
}
