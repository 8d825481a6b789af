import { useEffect, useEffectEvent, useState } from 'react'

/**
 * The whole seconds left until a `deadline` in milliseconds, 0 without one. It reads the clock, so time spent in the
 * background counts. `onEnd` is called once for each deadline.
 */
export function useCountdown(deadline = 0, onEnd?: () => void) {
  const [count, setCount] = useState(() => countTo(deadline))
  if (count.deadline !== deadline) setCount(countTo(deadline))
  const end = useEffectEvent(() => onEnd?.())

  useEffect(() => {
    if (!deadline) return
    let timer = setTimeout(tick, untilNextSecond(deadline))
    function tick() {
      const now = countTo(deadline)
      setCount(now)
      if (now.seconds > 0) timer = setTimeout(tick, untilNextSecond(deadline))
      else end()
    }
    return () => clearTimeout(timer)
  }, [deadline])

  return count.seconds
}

const msUntil = (deadline: number) => Math.max(0, deadline - Date.now())

const countTo = (deadline: number) => ({ deadline, seconds: Math.ceil(msUntil(deadline) / 1000) })

// A deadline that has passed ends a second later, so that an end which reloads its record can't spin.
const untilNextSecond = (deadline: number) => msUntil(deadline) % 1000 || 1000
