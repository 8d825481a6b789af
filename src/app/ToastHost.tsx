import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Guard } from '@/components/basics/Guard'
import { useWaits } from '@/hooks/present'
import { overlays } from '@/platform/overlays'
import { SH } from '@/utils/ScreenUtils'
import { ToastBox } from './ToastBox'

/** Draws the toasts: one at a time, the newest hides those before, unless a page says the same. */
export function ToastHost() {
  const [toasts, setToasts] = useState<{ text: string; seconds: number }[]>([])
  const toast = toasts.at(-1)

  useLayoutEffect(() => {
    const standing = new Set<string>()
    overlays.toast = (text, seconds) =>
      standing.has(text) || setToasts((before) => (text ? [...before, { text, seconds }] : []))
    overlays.says = (text) => {
      standing.add(text)
      setToasts((shown) => shown.filter((one) => one.text !== text))
      return () => standing.delete(text)
    }
  }, [])
  useEffect(() => {
    if (!toast) return
    // A newer one may have come that isn't drawn yet.
    const end = setTimeout(() => setToasts((now) => (now.at(-1) === toast ? [] : now)), toast.seconds * 1000)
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
