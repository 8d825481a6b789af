import { use, useEffect, useEffectEvent, useLayoutEffect, useState, type ReactNode } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import type { PanResponderGestureState as Gesture, StyleProp, ViewStyle } from 'react-native'
import { onAppActive } from '../../platform/appState'
import { Glide } from '../../platform/Glide'
import { IsOnTop } from '../../router/screens'
import { within } from '../../utils/values'

interface Props<Item> {
  items: Item[]
  renderPage(item: Item, index: number): ReactNode
  /** What lies over the pages and tells which is shown: dots, a counter. */
  renderMark?(index: number): ReactNode
  /** The page that it begins with. */
  first?: number
  /** After so many milliseconds it turns by itself, and then the first page follows the last. */
  turnsAfter?: number
  vertical?: boolean
  /** Gives it its size, which is that of each page. */
  style?: StyleProp<ViewStyle>
}

/**
 * Pages that a finger or the mouse turns. Only the one shown and its neighbours are drawn. It stands still while it is
 * held, its screen is covered or the app is in the background.
 */
export function Carousel<Item>({ items, renderPage, renderMark, first = 0, turnsAfter, vertical, style }: Props<Item>) {
  const count = items.length
  const loops = !!turnsAfter && count > 1
  const [reached, setReached] = useState(first)
  // In a loop the places count on beyond both ends, so that no page ever has to jump.
  const place = loops ? reached : within(0, reached, count - 1)
  const [length, setLength] = useState(0)
  const indexAt = (at: number) => ((at % count) + count) % count
  const hasPage = (at: number) => loops || (at >= 0 && at < count)
  const turn = (by: number) => hasPage(place + by) && setReached(place + by)

  const { drag, panHandlers } = useDrag({ vertical, length, isOn: count > 1, turn })
  const isHeld = drag !== undefined
  useDelay(loops && !isHeld ? turnsAfter : undefined, place, () => turn(1))
  const pull = isHeld ? within(-length, drag, length) / (hasPage(place - Math.sign(drag)) ? 1 : RESISTANCE) : 0

  return (
    <View
      {...panHandlers}
      role={loops ? 'marquee' : undefined}
      style={[styles.box, vertical ? styles.vertical : styles.horizontal, isHeld && styles.held, style]}
      onLayout={({ nativeEvent: { layout } }) => setLength(vertical ? layout.height : layout.width)}
    >
      {(length ? [place - 1, place, place + 1] : [place]).filter(hasPage).map((at) => (
        <Glide
          key={at}
          shift={(at - place) * length + pull}
          {...{ vertical, isHeld, inert: at !== place }}
          aria-hidden={at !== place}
          style={styles.page}
        >
          {renderPage(items[indexAt(at)]!, indexAt(at))}
        </Glide>
      ))}
      {count > 0 && renderMark?.(indexAt(place))}
    </View>
  )
}

/** Beyond the last page it follows by this part of the way. */
const RESISTANCE = 3
/** Points that a finger moves before it means to drag. */
const TREMBLE = 8
/** Points a millisecond, from which on a short way is enough. */
const FLICK = 0.3

interface Track {
  vertical?: boolean
  length: number
  isOn: boolean
  turn(by: number): void
}

/** `drag` is how far the pages are pulled, while they are. */
function useDrag(track: Track) {
  const [drag, setDrag] = useState<number>()
  const [{ follow, panHandlers }] = useState(() => createDrag(track, setDrag))
  useLayoutEffect(() => follow(track))
  return { drag, panHandlers }
}

function createDrag(track: Track, setDrag: (drag?: number) => void) {
  const read = ({ dx, dy, vx, vy }: Gesture) =>
    track.vertical ? { way: dy, aside: dx, speed: vy } : { way: dx, aside: dy, speed: vx }
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder(_, gesture) {
      const { way, aside } = read(gesture)
      return track.isOn && Math.abs(way) > Math.max(TREMBLE, Math.abs(aside))
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => setDrag(0),
    onPanResponderMove: (_, gesture) => setDrag(read(gesture).way),
    onPanResponderRelease(_, gesture) {
      const { way, speed } = read(gesture)
      setDrag(undefined)
      if (Math.abs(way) > track.length / 4 || speed * Math.sign(way) > FLICK) track.turn(-Math.sign(way))
    },
    onPanResponderTerminate: () => setDrag(undefined),
  })
  return { panHandlers, follow: (now: Track) => void (track = now) }
}

/** Calls `then` once the user has had the place in view for so long. */
function useDelay(ms: number | undefined, place: number, then: () => void) {
  const isOnTop = use(IsOnTop)
  const [isActive, setIsActive] = useState(true)
  useEffect(() => onAppActive(setIsActive), [])
  const call = useEffectEvent(then)
  useEffect(() => {
    if (!ms || !isOnTop || !isActive) return
    const timer = setTimeout(() => call(), ms)
    return () => clearTimeout(timer)
  }, [ms, place, isOnTop, isActive])
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', userSelect: 'none' } as object,
  horizontal: { touchAction: 'pan-y' } as object,
  vertical: { touchAction: 'pan-x' } as object,
  // Or the mouse, let go over a page, would click it.
  held: { pointerEvents: 'box-only' },
  page: { position: 'absolute', inset: 0, overflow: 'hidden' },
})
