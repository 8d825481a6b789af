import { createContext, useContext, useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { backKey, LAYERS, type Layer } from '../platform/backKey'
import { holdFocus } from '../platform/focus'

interface Covering {
  onBack?(): void
  children: ReactNode
}
interface Drawn extends Covering {
  key: string
  layer: Layer
}
type Change = (change: (drawn: Drawn[]) => Drawn[]) => void

const Host = createContext<Change>(() => {})

/** The layer of the overlays within. Those of screens need not name theirs. */
export const OverlayLayer = createContext<Layer>('dialog')

/** Draws what its children put over the whole screen: the front layers last, within a layer the newest. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [drawn, setDrawn] = useState<Drawn[]>([])
  return (
    <Host value={setDrawn}>
      <View style={styles.whole} aria-hidden={drawn.length > 0}>
        {children}
      </View>
      {drawn.map(({ key, layer, ...covering }, i) => (
        <OverlayLayer key={key} value={layer}>
          <Cover {...covering} isBehind={i < drawn.length - 1} />
        </OverlayLayer>
      ))}
    </Host>
  )
}

/**
 * Covers the whole screen, its bars included, for as long as it is rendered. The back key calls `onBack`. The host draws
 * it, so contexts of the screen, such as those of the stack, don't reach its content.
 */
export function Overlay({ onBack, children }: Covering) {
  const key = useId()
  const layer = useContext(OverlayLayer)
  const change = useContext(Host)

  useLayoutEffect(() => Keyboard.dismiss(), [])
  // The host is told of each new content within the same frame.
  useLayoutEffect(() => {
    const own = { key, layer, onBack, children }
    change((drawn) =>
      drawn.some((one) => one.key === key)
        ? drawn.map((one) => (one.key === key ? own : one))
        : [...drawn, own].sort((a, b) => LAYERS.indexOf(a.layer) - LAYERS.indexOf(b.layer)),
    )
  }, [change, key, layer, onBack, children])
  useLayoutEffect(() => () => change((drawn) => drawn.filter((one) => one.key !== key)), [change, key])
  return null
}

function Cover({ onBack, children, isBehind }: Covering & { isBehind: boolean }) {
  const layer = useContext(OverlayLayer)
  const part = useRef<View>(null)
  const back = useEffectEvent(() => {
    onBack?.()
    return true
  })
  useEffect(() => backKey.onPress(() => back(), layer), [layer])
  useEffect(() => (part.current && !isBehind ? holdFocus(part.current) : undefined), [isBehind])
  return (
    <View ref={part} style={StyleSheet.absoluteFill} aria-modal aria-hidden={isBehind}>
      <KeyboardAvoidingView behavior="padding" style={styles.whole}>
        {children}
      </KeyboardAvoidingView>
    </View>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 } })
