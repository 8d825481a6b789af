import { useLayoutEffect, useRef } from 'react'

/** For the end of an upload, by when the form has been drawn many times. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
