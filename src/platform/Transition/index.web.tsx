import { StyleSheet, View } from 'react-native'
import { TRANSITION_MS, type TransitionProps } from './types'

/** The browser moves it by itself, however busy the app is. */
export const Transition = ({ way, isLeaving, style, children }: TransitionProps) => (
  <View style={[style, comes[way], isLeaving && gone[way]]}>{children}</View>
)

const AWAY = {
  fade: { opacity: 0 },
  slide: { transform: 'translateY(100%)' },
  aside: { transform: 'translateX(100%)' },
}

const from = (away: object): object => ({
  animationKeyframes: [{ from: away }],
  animationDuration: `${TRANSITION_MS}ms`,
  animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.4, 1)',
  transitionProperty: 'opacity, transform',
  transitionDuration: `${TRANSITION_MS}ms`,
  transitionTimingFunction: 'ease-in',
})
const comes = StyleSheet.create({ fade: from(AWAY.fade), slide: from(AWAY.slide), aside: from(AWAY.aside) })
const gone = StyleSheet.create(AWAY)
