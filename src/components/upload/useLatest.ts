import { useLayoutEffect, useRef } from 'react'

/** For the end of an upload, by when the form has been drawn many times. An uploader that is gone has none. */
export function useLatest<Value>(value: Value) {
  const latest = useRef<Value | undefined>(value)
  useLayoutEffect(() => {
    latest.current = value
    return () => void (latest.current = undefined)
  })
  return latest
}
