import { useEffect, useState, type ReactNode } from 'react'
import { Animated, ScrollView, StyleSheet } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { bottomInset, hasNativeAnimations } from '../../platform/system'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Backdrop } from '../dialogs/Backdrop'
import { Overlay } from '../dialogs/Overlay'
import { Text } from '../basics/Text'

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
    <Overlay onBack={closeModal}>
      <FadeIn>
        <Backdrop opacity={0.6} style={styles.right} onPress={closeModal}>
          <ScrollView style={styles.panel} contentContainerStyle={styles.rows}>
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
        </Backdrop>
      </FadeIn>
    </Overlay>
  )
}

function FadeIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: hasNativeAnimations }).start()
  }, [opacity])
  return <Animated.View style={[styles.whole, { opacity }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  right: { alignItems: 'flex-end' },
  panel: { width: SW(528), backgroundColor: color.white },
  rows: { paddingTop: SH(100), paddingHorizontal: SW(30), paddingBottom: bottomInset },
  heading: { marginBottom: SH(20) },
  row: {
    height: SH(84),
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
})
