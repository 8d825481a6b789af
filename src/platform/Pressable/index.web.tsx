import { Pressable as PlainPressable, StyleSheet, View, type PressableProps } from 'react-native'

/** The keys that the toolkit leaves out, by the role of what they press. */
const KEYS: Record<string, string> = { link: 'Enter', tab: ' ', radio: ' ', checkbox: ' ' }

const stop = (event: Event) => event.stopPropagation()
const ONCE = { capture: true, once: true }

/** Browsers make a click of a long press's end, and whatever it has brought under the finger would take that. */
function dropClick() {
  addEventListener('click', stop, ONCE)
  addEventListener('pointerdown', () => removeEventListener('click', stop, true), ONCE)
}

// Selecting its text would end a long press.
const HELD = { userSelect: 'none' } as object

/** The toolkit's, which in browsers leaves out `hitSlop`: what reacts is then larger than what shows here too. */
export const Pressable = ({ hitSlop, children, onLongPress, ...props }: PressableProps) => {
  const { role, style } = props
  const byKey = {
    onKeyDown(event: KeyboardEvent) {
      if (event.target !== event.currentTarget || event.key !== KEYS[role ?? '']) return
      event.preventDefault()
      ;(event.target as HTMLElement).click()
    },
  }
  const byHolding: PressableProps = onLongPress
    ? {
        onLongPress(event) {
          dropClick()
          onLongPress(event)
        },
        style: (state) => [HELD, typeof style === 'function' ? style(state) : style],
      }
    : {}
  return (
    <PlainPressable {...byKey} {...props} {...byHolding}>
      {(state) => (
        <>
          {typeof hitSlop === 'number' && <View style={[StyleSheet.absoluteFill, { margin: -hitSlop }]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </PlainPressable>
  )
}
