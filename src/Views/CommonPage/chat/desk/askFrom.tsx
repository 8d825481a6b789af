/*
 * Shows a list of rows in a bottom sheet and hands the caller the one that was pressed. The caller
 * awaits the result and supplies `draw` for a row's content, while the press, the spacing and the
 * dividing line are handled here. Rows are keyed by their position, so they need no id of their
 * own.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/components/basics/Text'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { present } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

/** Within a deed: ends with the row that the user presses, or with nothing. */
export const askFrom = <Row,>(title: string, rows: Row[], draw: (row: Row) => ReactNode) =>
  present<Row | undefined>((answer) => {
    // Going back and pressing outside both answer undefined, so callers must check the result
    // before using it.
    const giveUp = () => answer(undefined)
    return (
      <BottomSheet onBack={giveUp} onOutside={giveUp}>
        <Text role="heading" style={[look.heading, styles.title]}>
          {title}
        </Text>
        <ScrollView contentContainerStyle={styles.rows}>
          {rows.map((row, at) => (
            <Pressable
              key={at}
              role="button"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => answer(row)}
            >
              {draw(row)}
            </Pressable>
          ))}
        </ScrollView>
      </BottomSheet>
    )
  }, undefined)

const styles = StyleSheet.create({
  title: { marginVertical: SH(30), textAlign: 'center' },
  rows: { paddingBottom: SH(30) },
  row: {
    gap: SW(10),
    marginHorizontal: SW(30),
    paddingVertical: SH(26),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  pressed: { opacity: 0.6 },
})
