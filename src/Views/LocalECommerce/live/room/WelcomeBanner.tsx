import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { hasNativeAnimations } from '@/platform/system'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

const SHOWN_MS = 1500
/** In points. */
const AWAY = -300

/** Slides in, and rests a moment. Each welcome is a new one. */
export function WelcomeBanner({ name, onEnd }: { name: string; onEnd(): void }) {
  const [way] = useState(() => new Animated.Value(0))
  const end = useEffectEvent(() => onEnd())
  useEffect(() => {
    const move = Animated.timing(way, {
      toValue: 1,
      duration: SHOWN_MS,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimations,
    })
    move.start(({ finished }) => finished && end())
    return move.stop
  }, [way])
  const translateX = way.interpolate({ inputRange: [0, 0.5, 1], outputRange: [AWAY, 0, 0] })
  return (
    <Animated.View role="marquee" style={[styles.tag, { transform: [{ translateX }] }]}>
      <Text style={styles.text}>欢迎 </Text>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {name}
      </Text>
      <Text style={styles.text}> 的到来~</Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    maxWidth: SW(500),
    marginBottom: SW(16),
    paddingVertical: SW(8),
    paddingHorizontal: SW(20),
    borderRadius: SW(30),
    backgroundColor: color.themeColor,
  },
  text: { ...StyleSheet.flatten(look.secondary), fontWeight: '700', color: color.white },
  name: { flexShrink: 1 },
})
