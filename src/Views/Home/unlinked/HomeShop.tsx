/*
 * A demonstration page of two independent panels under a header. One redraws itself from its own
 * state when its buttons are pressed, the other writes to the console as it comes and goes.
 * Nothing is loaded or saved, so leaving the page loses the state.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/components/bars/PageHeader'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { t } from '@/i18n'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/** Shows newcomers how a component keeps its own state. */
export default function HomeShop() {
  return (
    <View style={styles.page}>
      <PageHeader navTitle={t('user')} type={1} />
      <StatePanel />
      <EffectPanel />
    </View>
  )
}

function StatePanel() {
  // Pressing again sets the same word, so nothing more changes on screen.
  const [word, setWord] = useState('hello')
  // Raised through an updater, so two presses handled before the next render take 0 to 2. Adding
  // to the rendered `count` would give 1 both times.
  const [count, setCount] = useState(0)
  return (
    <View style={styles.panel}>
      <View style={styles.line}>
        <Text style={look.body}>useState：{word}</Text>
        <OutlinedPill title="点击" tint={color.themeColor} onPress={() => setWord('nihao')} />
      </View>
      <View style={styles.line}>
        <Text style={look.body}>数据：{count}</Text>
        <OutlinedPill title="计算" tint={color.themeColor} onPress={() => setCount((before) => before + 1)} />
      </View>
    </View>
  )
}

function EffectPanel() {
  // The empty list ties the effect to mounting: redrawing doesn't run it again, and the returned
  // function runs on removal.
  useEffect(() => {
    console.info('useEffect: shown')
    return () => console.info('useEffect: removed')
  }, [])
  return (
    <View style={styles.panel}>
      <Text style={look.body}>useEffect</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.themeColor },
  panel: {
    gap: SW(24),
    marginHorizontal: SW(30),
    marginBottom: SW(24),
    padding: SW(30),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
