import { useEffect, useEffectEvent, useState } from 'react'

/** A hook for code that is loaded when something that needs it is first drawn. It stays: who comes later has it at once. */
export function lateCode<Code>(load: () => Promise<Code>, code?: Code) {
  return function useLateCode() {
    const [, setIsLoaded] = useState(!!code)
    const [hasFailed, setHasFailed] = useState(false)
    const retry = async () => {
      setHasFailed(false)
      try {
        code = await load()
        setIsLoaded(true)
      } catch (error) {
        console.error(error)
        setHasFailed(true)
      }
    }
    const begin = useEffectEvent(() => code || void retry())
    useEffect(() => void begin(), [])
    return { code, hasFailed, retry }
  }
}
