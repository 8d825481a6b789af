import {
  BaseNavigationContainer,
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { createStack as createPhoneStack } from './index.native'

const SLIDE_MS = 250

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>

/** Open screens stay in the page, covered by the one above. A new one slides in, a closed one out again. */
function StackNavigator(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props)
  const cards = state.routes.map(({ key, name }) => ({ key, name, element: descriptors[key].render() }))
  const top = cards[cards.length - 1]

  const [first] = useState(top.key)
  // The screen that was on top stays in sight for as long as one slides.
  type Former = { card: typeof top; slidesOut: boolean } | undefined
  const [drawn, setDrawn] = useState({ state, cards, former: undefined as Former })
  const { former } = drawn
  const isIn = (list: typeof cards, { key }: typeof top) => list.some((one) => one.key === key)
  if (drawn.state !== state) {
    const card = drawn.cards[drawn.cards.length - 1]
    setDrawn({ state, cards, former: card.key === top.key ? former : { card, slidesOut: isIn(drawn.cards, top) } })
  }
  // Not by a timer: a busy page begins to slide late.
  const stack = useRef<View>(null)
  useEffect(() => {
    if (!former) return
    const element = stack.current as unknown as HTMLElement
    // The covered screen takes no keys, also while the next one slides over it.
    const blur = () => element.querySelector<HTMLElement>(':scope > [aria-hidden=true] :focus')?.blur()
    blur()
    element.addEventListener('focusin', blur)
    const slides = [...element.children].flatMap((card) => card.getAnimations())
    void Promise.allSettled(slides.map(({ finished }) => finished)).then(() =>
      setDrawn((now) => ({ ...now, former: now.former === former ? undefined : now.former })),
    )
    return () => element.removeEventListener('focusin', blur)
  }, [former])

  const shown = [...cards]
  if (former && !isIn(cards, former.card)) shown.splice(cards.length - (former.slidesOut ? 0 : 1), 0, former.card)
  return render(
    <View ref={stack} style={styles.stack}>
      {shown.map((card) => (
        <View
          key={card.key}
          testID={card.name}
          {...{ inert: card !== top && (card.key !== former?.card.key || former.slidesOut) }}
          aria-hidden={card !== top}
          style={[
            styles.card,
            card.key !== first && styles.slidesIn,
            card !== top && card.key !== former?.card.key && styles.covered,
            card === former?.card && former.slidesOut && styles.slidesOut,
          ]}
        >
          {card.element}
        </View>
      ))}
      {/* Nothing takes the second press of two, meant for what has just gone, before all has come to rest. */}
      {former && <View style={StyleSheet.absoluteFill} />}
    </View>,
  )
}

const slide = { animationDuration: `${SLIDE_MS}ms`, animationTimingFunction: 'ease-out', animationFillMode: 'both' }
const fromRight = [{ from: { transform: 'translateX(100%)' } }]
const toRight = [{ to: { transform: 'translateX(100%)' } }]
const styles = StyleSheet.create({
  // What is merely hidden a browser still scrolls to, when a field out there gets the focus.
  stack: { flex: 1, overflow: 'clip' } as object,
  card: { ...StyleSheet.absoluteFill, backgroundColor: '#FFF' },
  slidesIn: { ...slide, animationKeyframes: fromRight } as object,
  slidesOut: { ...slide, animationKeyframes: toRight } as object,
  covered: { visibility: 'hidden' } as object,
})

export const createStack = createNavigatorFactory(StackNavigator) as unknown as typeof createPhoneStack

/** Without the library's own links and page titles, which the app doesn't use and the start would have to load. */
export const StackContainer = BaseNavigationContainer
