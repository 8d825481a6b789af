import { useRef, useState, type ReactNode } from 'react'
import type { StyleProp, TextInput, ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { RowOfField } from './TextField'

interface Props {
  /** Names the field. */
  title: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A field with what belongs to it. A press anywhere leads into the field or, without one, opens its first picker. */
export function FieldArea({ title, style, children }: Props) {
  const field = useRef<TextInput>(null)
  const [buttons] = useState(() => new Set<() => void>())
  const press = () => (field.current ? field.current.focus() : [...buttons][0]?.())
  return (
    <Pressable accessible={false} tabIndex={-1} style={style} onPress={press}>
      <RowOfField value={{ title: title.replace('*', ''), field, buttons }}>{children}</RowOfField>
    </Pressable>
  )
}
