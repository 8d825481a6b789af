import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Guard } from '../components/basics/Guard'
import { useWaits } from '../hooks/present'
import { overlays } from '../platform/overlays'
import { SH } from '../utils/ScreenUtils'
import { ToastBox } from './ToastBox'

/** Draws the toasts: one at a time, the newest replaces the one before. */
export function ToastHost() {
  const [toast, setToast] = useState<{ text: string; seconds: number }>()

  useLayoutEffect(() => {
    const standing = new Set<string>()
    overlays.toast = (text, seconds) => setToast(text && !standing.has(text) ? { text, seconds } : undefined)
    overlays.says = (text) => {
      standing.add(text)
      setToast((shown) => (shown?.text === text ? undefined : shown))
      return () => standing.delete(text)
    }
  }, [])
  useEffect(() => {
    if (!toast) return
    const end = setTimeout(() => setToast(undefined), toast.seconds * 1000)
    return () => clearTimeout(end)
  }, [toast])

  const isAsking = useWaits().some(({ question }) => question)

  // Screen readers tell what changes in a place that was there before.
  return (
    <View aria-live="polite" style={[styles.place, isAsking && styles.aboveQuestion]}>
      <Guard retryOn={toast}>{toast && <ToastBox title={toast.text} />}</Guard>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  aboveQuestion: { justifyContent: 'flex-start', paddingTop: SH(320) },
})
