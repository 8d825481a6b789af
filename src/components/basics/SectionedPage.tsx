import { useRef, useState, type ComponentProps, type ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { color, CommonStyles } from '@/styles'
import { screenW, SH } from '@/utils/ScreenUtils'
import { within } from '@/utils/values'
import { TopTabList } from '../bars/tabs'
import { AfterPaint } from './AfterPaint'
import { Page, type PageHandle } from './Page'

interface Props extends Omit<ComponentProps<typeof Page>, 'ref' | 'onScroll'> {
  /** They follow the children; all but the first come after the first paint. One without content takes no room. */
  sections: { tab: string; content: ReactNode }[]
}

const BAR = SH(86)
/** The tabs are fully there after so many points. */
const FADE = screenW - SH(214)

/** A `Page` over which tabs appear as it scrolls. They mark the section that is being read, and lead to theirs. */
export function SectionedPage({ sections, children, ...page }: Props) {
  const scroller = useRef<PageHandle>(null)
  const parts = useRef<(View | null)[]>([])
  // Of the children, then of each section. Heights, since a browser doesn't tell of a part that has only moved.
  const heights = useRef<number[]>([])
  /** A pressed tab stays marked until the page moves away from its section, which may be too low to reach the top. */
  const aim = useRef<{ place: number; distance: number }>(undefined)
  const [active, setActive] = useState(0)
  const [opacity, setOpacity] = useState(0)

  const measure = (at: number, { nativeEvent }: LayoutChangeEvent) => (heights.current[at] = nativeEvent.layout.height)
  const startOf = (place: number) => heights.current.slice(0, place + 1).reduce((sum, height) => sum + height, -BAR)

  function follow(offset: number) {
    setOpacity(within(0, offset / FADE, 1))
    if (aim.current) {
      const distance = Math.abs(startOf(aim.current.place) - offset)
      aim.current = distance <= aim.current.distance + 1 ? { ...aim.current, distance } : undefined
    }
    const reached = sections.map(({ content }, place) => !!content && startOf(place) <= offset + 1)
    setActive(aim.current?.place ?? Math.max(0, reached.lastIndexOf(true)))
  }

  function lead(place: number) {
    aim.current = { place, distance: Infinity }
    setActive(place)
    scroller.current?.scrollToPart(parts.current[place], BAR)
  }

  return (
    <View style={CommonStyles.container}>
      <Page {...page} ref={scroller} onScroll={follow}>
        <View onLayout={(event) => measure(0, event)}>{children}</View>
        {sections.map(({ tab, content }, place) => (
          <View
            key={tab}
            ref={(part) => void (parts.current[place] = part)}
            onLayout={(event) => measure(place + 1, event)}
          >
            {place ? <AfterPaint>{content}</AfterPaint> : content}
          </View>
        ))}
      </Page>
      {opacity > 0 && (
        // What can hardly be seen leaves the taps to the picture below it.
        <View style={[styles.bar, { opacity, pointerEvents: opacity < 0.5 ? 'none' : 'auto' }]}>
          <TopTabList
            TopTabList={sections.map(({ tab }, place) => ({ type_id: place, type_name: tab }))}
            activeIndex={active}
            handleClick={lead}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
