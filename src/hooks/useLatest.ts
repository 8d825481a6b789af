import { useLayoutEffect, useRef } from 'react'

/** The value as it is now, for what ends late, such as an upload. Once the component is gone there is none. */
export function useLatest<Value>(value: Value) {
  const latest = useRef<Value | undefined>(value)
  useLayoutEffect(() => {
    latest.current = value
    return () => void (latest.current = undefined)
  })
  return latest
}
