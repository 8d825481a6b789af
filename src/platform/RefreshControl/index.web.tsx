/*
 * Wraps a scrolling view and turns a downward touch at its upper end into a reload. The touch
 * listeners are attached once to the outer element and share the gesture's start and its pull; the
 * pull is also copied into state, which places the mark. Letting go calls onRefresh if the pull
 * was long enough, and the mark then stays for as long as refreshing is set.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { Refreshing } from './types'

/** A shorter pull, in pixels, reloads nothing. */
const MEANT = 60

/** Browsers have no such control. The scrolling view makes itself the child of this one. */
export function RefreshControl({ refreshing, onRefresh, color, children }: Refreshing & { children?: ReactNode }) {
  const area = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const refresh = useEffectEvent(() => onRefresh())

  useEffect(() => {
    const element = area.current as unknown as HTMLElement
    const scroller = element.firstElementChild!
    let from: Touch | undefined
    // Repeats the state for the listeners: they are made once and would only ever see the first
    // value of pulled.
    let way = 0
    const pull = (to: number) => {
      way = to
      setPulled(to)
    }
    const start = ({ touches }: TouchEvent) => {
      // A second finger or a scrolled list leaves this undefined, and the moves that follow are
      // ignored.
      from = touches.length === 1 && scroller.scrollTop <= 0 ? touches[0] : undefined
    }
    const move = (event: TouchEvent) => {
      if (!from) return
      const [{ clientX, clientY }] = event.touches
      const down = clientY - from.clientY
      // What begins as another gesture stays one.
      if (!way && (down < 0 || Math.abs(clientX - from.clientX) > down)) return void (from = undefined)
      event.preventDefault()
      // The mark goes half as far as the finger: 120 pixels down give 60, just enough to reload,
      // and it stops at 78.
      pull(Math.max(0, Math.min(MEANT * 1.3, down / 2)))
    }
    const end = () => {
      if (way >= MEANT) refresh()
      pull(0)
    }
    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener('touchstart', start, { passive: true, signal })
    // Must not be passive, or preventDefault could not hold back the browser's own scrolling.
    element.addEventListener('touchmove', move, { passive: false, signal })
    element.addEventListener('touchend', end, { signal })
    element.addEventListener('touchcancel', () => pull(0), { signal })
    return () => listening.abort()
  }, [])

  return (
    <View ref={area} style={styles.area}>
      {children}
      {(refreshing || pulled > 0) && (
        <View
          style={[styles.mark, { top: (refreshing ? MEANT : pulled) - 44, opacity: refreshing ? 1 : pulled / MEANT }]}
        >
          <ActivityIndicator color={color} animating={refreshing || pulled >= MEANT} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', overscrollBehavior: 'contain' } as object,
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#FFF',
    boxShadow: '0 1px 6px #0003',
    pointerEvents: 'none',
  },
})
