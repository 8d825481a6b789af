import { Pressable as PlainPressable, StyleSheet, View, type PressableProps } from 'react-native'

/** The keys that the toolkit leaves out, by the role of what they press. */
const KEYS: Record<string, string> = { link: 'Enter', tab: ' ', radio: ' ', checkbox: ' ' }

/** The toolkit's, which in browsers leaves out `hitSlop`: what reacts is then larger than what shows here too. */
export const Pressable = ({ hitSlop, children, ...props }: PressableProps) => {
  const byKey = {
    onKeyDown(event: KeyboardEvent) {
      if (event.target !== event.currentTarget || event.key !== KEYS[props.role ?? '']) return
      event.preventDefault()
      ;(event.target as HTMLElement).click()
    },
  }
  return (
    <PlainPressable {...byKey} {...props}>
      {(state) => (
        <>
          {typeof hitSlop === 'number' && <View style={[StyleSheet.absoluteFill, { margin: -hitSlop }]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </PlainPressable>
  )
}
