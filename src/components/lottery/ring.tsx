import { Fragment, useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SW } from '@/utils/ScreenUtils'

export const RING_SIZE = 8

/** Row by row, so that rising positions run clockwise around the middle. */
const PLACES = [0, 1, 2, 7, 'middle', 3, 6, 5, 4] as const

/** Eight cells around what starts the draw. */
export const Ring = ({ cell, middle }: { cell(position: number): ReactNode; middle: ReactNode }) => (
  <View style={ringStyles.grid}>
    {PLACES.map((place) => (
      <Fragment key={place}>{place === 'middle' ? middle : cell(place)}</Fragment>
    ))}
  </View>
)

/** Counts from 0 to the target of `walk`, a step each tick, and ends a tick later. Between walks there is no `count`. */
export function useWalk(tickMs: number) {
  const [walking, setWalking] = useState<{ count: number; target: number; onEnd(): void }>()
  useEffect(() => {
    if (!walking) return
    const tick = setTimeout(() => {
      if (walking.count < walking.target) return setWalking({ ...walking, count: walking.count + 1 })
      setWalking(undefined)
      walking.onEnd()
    }, tickMs)
    return () => clearTimeout(tick)
  }, [walking, tickMs])
  return { count: walking?.count, walk: (target: number, onEnd: () => void) => setWalking({ count: 0, target, onEnd }) }
}

export const randomBelow = (limit: number) => Math.floor(Math.random() * limit)

export const ringStyles = StyleSheet.create({
  // A little wider than three cells: rounding must not wrap the third.
  grid: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', width: SW(660) },
  cell: {
    width: SW(200),
    height: SW(200),
    margin: SW(7),
    padding: SW(10),
    gap: SW(10),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SW(16),
  },
})
