import { createContext, useContext, useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { backKey, LAYERS, type Layer } from '@/platform/backKey'
import { holdFocus } from '@/platform/focus'
import { Shield } from '@/platform/Transition'
import { TRANSITION_MS } from '@/platform/Transition/types'
import { IsOnTop, ScreenKey } from '@/router/screens'
import { Guard } from '../basics/Guard'
import { useCoverFailure } from './CoverGuard'

interface Covering {
  onBack?(): void
  /** Its content stays a moment after its end, out of reach, so that it can be seen to leave. */
  lingers?: boolean
  children: ReactNode
}
interface Drawn extends Covering {
  onError(): void
  key: string
  layer: Layer
  screen?: string
  isOnTop: boolean
  isLeaving?: boolean
}
type Change = (change: (drawn: Drawn[]) => Drawn[]) => void

const Host = createContext<Change>(() => {})

/** The layer of the overlays within. Those of screens need not name theirs. */
export const OverlayLayer = createContext<Layer>('dialog')

/** Tells the content of an overlay that lingers that its last moment has come. */
export const IsLeaving = createContext(false)

/** Draws what its children put over the whole screen: the front layers last, within a layer the newest. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [drawn, setDrawn] = useState<Drawn[]>([])
  const front = drawn.findLast(({ isOnTop }) => isOnTop)
  return (
    <Host value={setDrawn}>
      <View style={styles.whole} aria-hidden={!!front}>
        {children}
      </View>
      {drawn.map(({ key, layer, screen, isOnTop, isLeaving = false, onError, ...covering }) => (
        <OverlayLayer key={key} value={layer}>
          <ScreenKey value={screen}>
            <IsOnTop value={isOnTop}>
              <IsLeaving value={isLeaving}>
                <Guard onError={onError}>
                  <Cover {...covering} isBehind={key !== front?.key} />
                </Guard>
              </IsLeaving>
            </IsOnTop>
          </ScreenKey>
        </OverlayLayer>
      ))}
    </Host>
  )
}

/**
 * Covers the whole screen, its bars included, for as long as it is rendered and its own screen is on top. The back key
 * calls `onBack`. The host draws it, so of the contexts around it only those that tell its screen reach its content.
 */
export function Overlay(covering: Covering) {
  const { hasFailed, onError } = useCoverFailure(covering.onBack)
  return !hasFailed && <ToHost {...covering} onError={onError} />
}

function ToHost({ onBack, lingers, onError, children }: Covering & Pick<Drawn, 'onError'>) {
  const key = useId()
  const layer = useContext(OverlayLayer)
  const change = useContext(Host)
  const screen = useContext(ScreenKey)
  const isOnTop = useContext(IsOnTop)

  // One that comes up for a covered screen leaves the keyboard to whoever writes above.
  const wasOnTop = useRef(isOnTop)
  useLayoutEffect(() => {
    if (isOnTop || wasOnTop.current) Keyboard.dismiss()
    wasOnTop.current = isOnTop
  }, [isOnTop])
  // The host is told of each new content within the same frame.
  useLayoutEffect(() => {
    const own = { key, layer, screen, isOnTop, onBack, onError, children }
    change((drawn) =>
      drawn.some((one) => one.key === key)
        ? drawn.map((one) => (one.key === key ? own : one))
        : [...drawn, own].sort((a, b) => LAYERS.indexOf(a.layer) - LAYERS.indexOf(b.layer)),
    )
  }, [change, key, layer, screen, isOnTop, onBack, onError, children])
  useLayoutEffect(() => () => letLeave(change, key, lingers), [change, key, lingers])
  return null
}

/**
 * For a moment it still covers the screen, so that the second press of two reaches nothing below. No longer on top, it
 * has neither the back key nor the focus. One that is hidden with its screen goes at once.
 */
function letLeave(change: Change, key: string, lingers?: boolean) {
  const leave = (one: Drawn) =>
    one.isOnTop ? { ...one, isOnTop: false, isLeaving: true, children: lingers && one.children } : []
  change((drawn) => drawn.flatMap((one) => (one.key === key ? leave(one) : one)))
  setTimeout(() => change((drawn) => drawn.filter((one) => one.key !== key || !one.isLeaving)), TRANSITION_MS)
}

function Cover({ onBack, children, isBehind }: Covering & { isBehind: boolean }) {
  const layer = useContext(OverlayLayer)
  const isShown = useContext(IsOnTop)
  const isLeaving = useContext(IsLeaving)
  const part = useRef<View>(null)
  const back = useEffectEvent(() => {
    onBack?.()
    return true
  })
  useEffect(() => (isShown ? backKey.onPress(() => back(), layer) : undefined), [layer, isShown])
  useEffect(() => (part.current && !isBehind ? holdFocus(part.current) : undefined), [isBehind])
  return (
    <View
      ref={part}
      style={[StyleSheet.absoluteFill, !isShown && !isLeaving && styles.away]}
      aria-modal={isShown}
      aria-hidden={isBehind}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.whole, isLeaving && styles.leaving]}
        {...{ inert: isLeaving }} // in a browser it would still take presses and keys
      >
        {children}
      </KeyboardAvoidingView>
      <Shield />
    </View>
  )
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  leaving: { pointerEvents: 'none' },
  // Still there, with all that was typed or chosen, when its screen comes back.
  away: { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as object,
})
