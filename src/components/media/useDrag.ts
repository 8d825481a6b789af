import { useLayoutEffect, useState } from 'react'
import { PanResponder, StyleSheet, type PanResponderGestureState as Gesture } from 'react-native'

interface Track {
  vertical?: boolean
  isOn: boolean
  /** Gets how far it was pulled. After a flick a short way is enough. */
  letGo(way: number, isFlick: boolean): void
}

/**
 * What a finger or the mouse drags one way, while the page around it scrolls the other. Spread `held` into the view that
 * they take hold of; `drag` is how far they pull.
 */
export function useDrag(track: Track) {
  const [drag, setDrag] = useState<number>()
  const [{ follow, panHandlers }] = useState(() => createDrag(track, setDrag))
  useLayoutEffect(() => follow(track))
  const isHeld = drag !== undefined
  const style = [track.vertical ? styles.vertical : styles.horizontal, isHeld && styles.held]
  return { drag: drag ?? 0, isHeld, held: { ...panHandlers, style } }
}

/** Points that a finger moves before it means to drag. */
const TREMBLE = 8
/** Milliseconds that a flick takes at most. */
const FLICK = 300

function createDrag(track: Track, setDrag: (drag?: number) => void) {
  const read = ({ dx, dy }: Gesture) => (track.vertical ? { way: dy, aside: dx } : { way: dx, aside: dy })
  let began = 0
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder(_, gesture) {
      const { way, aside } = read(gesture)
      return track.isOn && Math.abs(way) > Math.max(TREMBLE, Math.abs(aside))
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant() {
      began = Date.now()
      setDrag(0)
    },
    onPanResponderMove: (_, gesture) => setDrag(read(gesture).way),
    onPanResponderRelease(_, gesture) {
      setDrag(undefined)
      track.letGo(read(gesture).way, Date.now() - began < FLICK)
    },
    onPanResponderTerminate: () => setDrag(undefined),
  })
  return { panHandlers, follow: (now: Track) => void (track = now) }
}

const styles = StyleSheet.create({
  horizontal: { touchAction: 'pan-y', userSelect: 'none' } as object,
  vertical: { touchAction: 'pan-x', userSelect: 'none' } as object,
  // Or the mouse, let go over something within, would click it.
  held: { pointerEvents: 'box-only' },
})
