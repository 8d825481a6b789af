import { useEffect, useState, type RefObject } from 'react'
import type { FlatList } from 'react-native'

const PAUSE = 50
/** So many tries in a row that find the line measured: by then the lines around it have their heights. */
const SETTLED = 6
const MOST_TRIES = 200

/** Scrolls a list to a line. It knows the heights only of lines that it has drawn, so it tries until it is there. */
export function useSeek<Line>(list: RefObject<FlatList<Line> | null>) {
  const [seek] = useState(() => createSeek(() => list.current))
  useEffect(() => seek.stop, [seek])
  return seek
}

function createSeek<Line>(list: () => FlatList<Line> | null) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let hits = 0
  const stop = () => clearTimeout(timer)

  function go(index: number, scroll: () => void, triesLeft: number) {
    if (index < 0 || index >= (list()?.props.data?.length ?? 0)) return
    hits++
    scroll()
    if (hits < SETTLED && triesLeft) timer = setTimeout(() => go(index, scroll, triesLeft - 1), PAUSE)
  }
  return {
    start(index: number, scroll: () => void) {
      stop()
      hits = 0
      go(index, scroll, MOST_TRIES)
    },
    stop,
    /** The line isn't measured yet: goes as far as is known, which draws further ones. */
    guess({ highestMeasuredFrameIndex }: { highestMeasuredFrameIndex: number }) {
      hits = 0
      list()?.scrollToIndex({ index: highestMeasuredFrameIndex, animated: false })
    },
  }
}
