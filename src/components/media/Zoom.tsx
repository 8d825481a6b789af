import { useState, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native'
import { within } from '@/utils/values'

const MOST = 4
/** Points that a finger moves before it means to drag. Less than a carousel's, so that this is asked first. */
const TREMBLE = 4
const WHOLE = { scale: 1, x: 0, y: 0 }

/**
 * Two fingers or the mouse's wheel enlarge its content, which a drag then moves. A drag beyond its sides is left to
 * the carousel around it.
 */
export function Zoom({ children }: { children: ReactNode }) {
  const [{ scale, x, y }, setView] = useState(WHOLE)
  const [isHeld, setIsHeld] = useState(false)
  const [handlers] = useState(() => createZoom(setView, setIsHeld))
  return (
    <View {...handlers} style={[styles.frame, isHeld && styles.held]}>
      <View style={{ flex: 1, transform: [{ translateX: x }, { translateY: y }, { scale }] }}>{children}</View>
    </View>
  )
}

/** The middle of the fingers, and how far they are apart. */
function gripOf({ nativeEvent }: GestureResponderEvent) {
  const [a = nativeEvent, b = a] = nativeEvent.touches
  const spread = Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY)
  return { x: (a.pageX + b.pageX) / 2, y: (a.pageY + b.pageY) / 2, spread }
}

function createZoom(show: (view: typeof WHOLE) => void, setIsHeld: (isHeld: boolean) => void) {
  let view = WHOLE
  let half = { x: 0, y: 0 }
  let grip = { x: 0, y: 0, spread: 0 }

  /** What lay under the one point comes to lie under the other. */
  function move(factor: number, from: typeof half, to = from) {
    const scale = within(1, view.scale * factor, MOST)
    const along = (axis: 'x' | 'y') => {
      const room = half[axis] * (scale - 1)
      const shift = to[axis] - half[axis] - ((from[axis] - half[axis] - view[axis]) * scale) / view.scale
      return within(-room, shift, room)
    }
    view = { scale, x: along('x'), y: along('y') }
    show(view)
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder(_, { dx, dy, numberActiveTouches }) {
      if (numberActiveTouches > 1) return true
      if (view.scale === 1 || Math.hypot(dx, dy) < TREMBLE) return false
      return Math.abs(dy) > Math.abs(dx) || view.x * Math.sign(dx) < half.x * (view.scale - 1)
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(event) {
      grip = gripOf(event)
      setIsHeld(true)
    },
    onPanResponderMove(event) {
      const now = gripOf(event)
      const hasSameFingers = !now.spread === !grip.spread
      if (hasSameFingers) move(now.spread ? now.spread / grip.spread : 1, grip, now)
      grip = now
    },
    onPanResponderRelease: () => setIsHeld(false),
    onPanResponderTerminate: () => setIsHeld(false),
  })
  return {
    ...panHandlers,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      half = { x: layout.width / 2, y: layout.height / 2 }
    },
    onWheel: ({ deltaY }: { deltaY: number }) => move(Math.exp(-deltaY / 400), half),
  }
}

const styles = StyleSheet.create({
  frame: { flex: 1, touchAction: 'none' } as object,
  // Or the mouse, let go over the content, would click it.
  held: { pointerEvents: 'box-only' },
})
