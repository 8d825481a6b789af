import { useRef, type ReactNode } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { CommonStyles, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { RowOfField } from './TextField'

interface Props {
  title: string
  /** The value: a text, a `TextField` or another control. */
  children?: ReactNode
  /** A control at the row's end. */
  right?: ReactNode
}

/** A line of a form. A press anywhere on it leads into its field. */
export function FormRow({ title, children, right }: Props) {
  const field = useRef<TextInput>(null)
  const isText = typeof children === 'string' || typeof children === 'number'
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={() => field.current?.focus()}>
      <Text numberOfLines={1} style={[look.body, styles.title]}>
        {title}
      </Text>
      <View style={styles.value}>
        <RowOfField value={{ title, field }}>
          {isText ? <Text style={look.body}>{children}</Text> : children}
        </RowOfField>
      </View>
      {right && <View style={styles.right}>{right}</View>}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SH(84),
    paddingVertical: SH(12),
  },
  title: { flexShrink: 0, minWidth: SW(170), maxWidth: '60%', paddingRight: SW(16) },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 0 },
  right: { flexDirection: 'row', flexShrink: 0, marginLeft: SW(20) },
})
