/*
 * Renders one pressable row per model and hands the pressed model object itself, not its position
 * or name, to `handleSelect`. No choice is remembered here: `modalVisible` alone decides whether
 * the sheet is mounted, so an owner that wants it gone after a choice clears that flag in its
 * handler.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { bottomInset } from '@/platform/insets'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Sheet } from '../dialogs/Sheet'
import { Text } from '../basics/Text'

/**
 * `Model` is the owner's own row type, so `handleSelect` gives back whatever fields it has; the
 * component reads only `label_name`.
 */
interface Props<Model> {
  list: Model[]
  modalVisible: boolean
  handleSelect(model: Model): void
  /** A press beside the list, or the back key. */
  closeModal(): void
}

/** A list of vehicle models at the right edge. Its owner closes it. */
export function CarModelPicker<Model extends { label_name: string }>({
  list,
  modalVisible,
  handleSelect,
  closeModal,
}: Props<Model>) {
  if (!modalVisible) return null
  return (
    <Sheet way="fade" opacity={0.6} style={styles.panel} onBack={closeModal} onOutside={closeModal}>
      <ScrollView contentContainerStyle={styles.rows}>
        <Text role="heading" style={[look.heading, styles.heading]}>
          选择车型
        </Text>
        {list.map((model, i) => (
          <Pressable key={i} role="button" style={styles.row} onPress={() => handleSelect(model)}>
            <Text numberOfLines={1} style={look.body}>
              {model.label_name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </Sheet>
  )
}

/**
 * The bottom inset pads the scrolled content, not the panel, so the last row can be scrolled clear
 * of it.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'flex-end', width: SW(528), backgroundColor: color.white },
  rows: { paddingTop: SH(100), paddingHorizontal: SW(30), paddingBottom: bottomInset },
  heading: { marginBottom: SH(20) },
  row: {
    height: SH(84),
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
