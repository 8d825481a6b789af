import { Pressable as PlainPressable, StyleSheet, View, type PressableProps } from 'react-native'

/** The toolkit's, which in browsers leaves out `hitSlop`: what reacts is then larger than what shows here too. */
export const Pressable = ({ hitSlop, children, ...props }: PressableProps) => (
  <PlainPressable {...props}>
    {(state) => (
      <>
        {typeof hitSlop === 'number' && <View style={[StyleSheet.absoluteFill, { margin: -hitSlop }]} />}
        {typeof children === 'function' ? children(state) : children}
      </>
    )}
  </PlainPressable>
)
