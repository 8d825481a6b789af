import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { overlays } from '../platform/overlays'
import { CommonStyles } from '../styles'
import { SH, SW } from '../utils/ScreenUtils'

/** Draws the toasts: one at a time, the newest replaces the one before. */
export function ToastHost() {
  const [toast, setToast] = useState<{ text: string; seconds: number }>()

  useEffect(() => {
    overlays.toast = (text, seconds) => setToast(text ? { text, seconds } : undefined)
  }, [])
  useEffect(() => {
    if (!toast) return
    const end = setTimeout(() => setToast(undefined), toast.seconds * 1000)
    return () => clearTimeout(end)
  }, [toast])

  if (!toast) return null
  return (
    <View style={styles.place}>
      <View style={styles.box} role="status">
        <Text style={[CommonStyles.fourTeenTextTextThree, styles.text]}>{toast.text}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    maxWidth: '76%',
    paddingHorizontal: SW(36),
    paddingVertical: SH(22),
    borderRadius: SW(16),
    backgroundColor: 'rgba(0, 0, 0, 0.78)',
  },
  text: { lineHeight: SH(40), textAlign: 'center' },
})
