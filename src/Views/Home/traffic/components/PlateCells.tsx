import { useRef, useState } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { Text } from '@/components/basics/Text'
import { TextField } from '@/components/forms/TextField'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { cellsOf, mark, typeInto, type Plate } from '../plate'

// An empty field doesn't tell of the delete key, and a stored plate's letters were never typed into it.
// Not spaces: a browser strips them from an e-mail field.
const PADDING = '_'.repeat(7)

/** A plate's letters, one in each cell. The keys come through a field that can't be seen. */
export function PlateCells({ plate, onChange }: { plate: Plate; onChange(plate: Plate): void }) {
  const field = useRef<TextInput>(null)
  const [text, setText] = useState(PADDING)

  const hear = (next: string) => {
    setText(next)
    onChange(typeInto(plate, text, next))
  }
  const tap = (cell: number) => {
    onChange(mark(plate, cell))
    field.current?.focus()
  }

  return (
    <View style={styles.cells}>
      <TextField
        ref={field}
        aria-label="车牌号"
        autoFocus
        autoCorrect={false}
        autoComplete="off"
        keyboardType="email-address"
        value={text}
        onChangeText={hear}
        style={styles.field}
      />
      {cellsOf(plate).map((letter, at) => (
        <Pressable
          key={at}
          role="button"
          testID="cell"
          aria-selected={at === plate.marked}
          style={[styles.cell, at === plate.marked && styles.marked]}
          onPress={() => tap(at)}
        >
          <Text style={at < plate.letters.length ? look.title : look.hint}>{letter}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  cells: { flex: 1, flexDirection: 'row', gap: SW(10) },
  field: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: SH(96),
    borderWidth: 1,
    borderColor: color.borderGray,
    borderRadius: SW(8),
  },
  marked: { borderWidth: 2, borderColor: color.themeColor },
})
