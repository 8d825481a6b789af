import { StyleSheet, View } from 'react-native'
import { TRANSITION_MS, type TransitionProps } from './types'

/** The browser moves it by itself, however busy the app is. */
export const Transition = ({ way, isLeaving, style, children }: TransitionProps) => (
  <View style={[style, comes[way], isLeaving && gone[way]]}>{children}</View>
)

/** Lies over what has just come, and takes the second press of two: that was meant for what has opened it. */
export const Shield = () => <View style={styles.shield} />

const AWAY = {
  fade: { opacity: 0 },
  slide: { transform: 'translateY(100%)' },
  fromLeft: { transform: 'translateX(-100%)' },
  fromRight: { transform: 'translateX(100%)' },
}

const from = (away: object): object => ({
  animationKeyframes: [{ from: away }],
  animationDuration: `${TRANSITION_MS}ms`,
  animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.4, 1)',
  transitionProperty: 'opacity, transform',
  transitionDuration: `${TRANSITION_MS}ms`,
  transitionTimingFunction: 'ease-in',
})
const comes = StyleSheet.create({
  fade: from(AWAY.fade),
  slide: from(AWAY.slide),
  fromLeft: from(AWAY.fromLeft),
  fromRight: from(AWAY.fromRight),
})
const gone = StyleSheet.create(AWAY)

const styles = StyleSheet.create({
  // No timer: the browser takes it away by itself, as soon as all has come to rest.
  shield: {
    ...StyleSheet.absoluteFill,
    visibility: 'hidden',
    animationKeyframes: [{ from: { visibility: 'visible' }, to: { visibility: 'visible' } }],
    animationDuration: `${TRANSITION_MS}ms`,
  } as object,
})
