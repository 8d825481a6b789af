import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native'
import { useEffect, useState } from 'react'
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
  const [drawn, setDrawn] = useState({ state, cards })
  const [leaving, setLeaving] = useState<{ card: typeof top; above: boolean }>()
  if (drawn.state !== state) {
    setDrawn({ state, cards })
    const card = drawn.cards[drawn.cards.length - 1]
    const isIn = (list: typeof cards, { key }: typeof top) => list.some((one) => one.key === key)
    if (!isIn(cards, card)) setLeaving({ card, above: isIn(drawn.cards, top) })
  }
  useEffect(() => {
    const end = setTimeout(() => setLeaving(undefined), SLIDE_MS)
    return () => clearTimeout(end)
  }, [leaving])

  if (leaving) cards.splice(leaving.above ? cards.length : cards.length - 1, 0, leaving.card)
  return render(
    <View style={styles.stack}>
      {cards.map((card) => (
        <View
          key={card.key}
          testID={card.name}
          style={[
            styles.card,
            card.key !== first && styles.slidesIn,
            card !== top && styles.covered,
            card === leaving?.card && leaving.above && styles.slidesOut,
          ]}
        >
          {card.element}
        </View>
      ))}
    </View>,
  )
}

const slide = { animationDuration: `${SLIDE_MS}ms`, animationTimingFunction: 'ease-out', animationFillMode: 'both' }
const fromRight = [{ from: { transform: 'translateX(100%)' } }]
const toRight = [{ to: { transform: 'translateX(100%)' } }]
const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  card: { ...StyleSheet.absoluteFill, backgroundColor: '#FFF' },
  slidesIn: { ...slide, animationKeyframes: fromRight } as object,
  slidesOut: { ...slide, animationKeyframes: toRight, visibility: 'visible' } as object,
  covered: {
    pointerEvents: 'none',
    visibility: 'hidden',
    transitionProperty: 'visibility',
    transitionDelay: `${SLIDE_MS}ms`,
  } as object,
})

export const createStack = createNavigatorFactory(StackNavigator) as unknown as typeof createPhoneStack
