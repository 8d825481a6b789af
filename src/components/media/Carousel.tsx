import { use, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { onAppActive } from '@/platform/appState'
import { Glide } from '@/platform/Glide'
import { IsOnTop } from '@/router/screens'
import { within } from '@/utils/values'
import { useDrag } from './useDrag'

interface Props<Item> {
  items: Item[]
  renderPage(item: Item, index: number): ReactNode
  /** What lies over the pages and tells which is shown: dots, a counter. */
  renderMark?(index: number): ReactNode
  /** The page that it begins with. Another one is turned to. */
  first?: number
  /** The user has turned to this page. */
  onTurn?(index: number): void
  /** After so many milliseconds it turns by itself, and then the first page follows the last. */
  turnsAfter?: number
  /** It stays at the last page all the same. */
  hasEnd?: boolean
  vertical?: boolean
  /** Gives it its size, which is that of each page. */
  style?: StyleProp<ViewStyle>
}

/**
 * Pages that a finger or the mouse turns. Only the one shown and its neighbours are drawn. It stands still while it is
 * held, its screen is covered or the app is in the background.
 */
export function Carousel<Item>(props: Props<Item>) {
  const { items, renderPage, renderMark, first = 0, onTurn, turnsAfter, hasEnd, vertical, style } = props
  const count = items.length
  const loops = !!turnsAfter && !hasEnd && count > 1
  const [reached, setReached] = useState(first)
  const [asked, setAsked] = useState(first)
  if (asked !== first) {
    setAsked(first)
    setReached(first)
  }
  // In a loop the places count on beyond both ends, so that no page ever has to jump.
  const place = loops ? reached : within(0, reached, count - 1)
  const [length, setLength] = useState(0)
  const indexAt = (at: number) => ((at % count) + count) % count
  const hasPage = (at: number) => loops || (at >= 0 && at < count)

  const { drag, isHeld, held } = useDrag({
    vertical,
    isOn: count > 1,
    letGo(way, isFlick) {
      const next = place - Math.sign(way)
      if (!hasPage(next) || !(isFlick || Math.abs(way) > length / 4)) return
      setReached(next)
      onTurn?.(indexAt(next))
    },
  })
  const pull = within(-length, drag, length) / (hasPage(place - Math.sign(drag)) ? 1 : RESISTANCE)

  return (
    <View
      {...held}
      role={loops ? 'marquee' : undefined}
      style={[held.style, styles.box, style]}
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
      {!!turnsAfter && hasPage(place + 1) && !isHeld && (
        <Delay key={place} ms={turnsAfter} then={() => setReached(place + 1)} />
      )}
    </View>
  )
}

/** Beyond the last page it follows by this part of the way. */
const RESISTANCE = 3

/** Calls `then` once the user has had it in view for so long. The pages needn't know whether they are covered. */
function Delay({ ms, then }: { ms: number; then(): void }) {
  const isOnTop = use(IsOnTop)
  const [isActive, setIsActive] = useState(true)
  useEffect(() => onAppActive(setIsActive), [])
  const call = useEffectEvent(then)
  useEffect(() => {
    if (!isOnTop || !isActive) return
    const timer = setTimeout(() => call(), ms)
    return () => clearTimeout(timer)
  }, [ms, isOnTop, isActive])
  return null
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  page: { position: 'absolute', inset: 0, overflow: 'hidden' },
})
