import { use, useEffect, useState } from 'react'
import { REST_TIME } from '@/hooks/rows'
import { PlaceInList } from '../lists/PagedList'

/**
 * Whether the buttons at a row's end rest: for a second after they have changed or the row has moved, a quick finger would
 * press what has come into their place.
 */
export function useRest(buttons: string) {
  const target = [use(PlaceInList), buttons].join()
  const [known, setKnown] = useState(target)
  useEffect(() => {
    const end = setTimeout(() => setKnown(target), REST_TIME)
    return () => clearTimeout(end)
  }, [target])
  return known !== target
}
