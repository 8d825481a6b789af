import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props<Class> {
  subclasses: Class[]
  isLoading: boolean
  chosen?: Class
  onChoose(one: NoInfer<Class>): void
}

/** One line of them shows, that of the chosen one, until they are opened. */
export function Subclasses<Class extends { classify_name: string }>(props: Props<Class>) {
  const { subclasses, isLoading, chosen, onChoose } = props
  const [isOpen, setOpen] = useState(false)
  /** Where each stands, by its place. */
  const [tops, setTops] = useState<Record<number, number>>({})
  if (!subclasses.length && !isLoading) return null
  const line = tops[subclasses.findIndex((one) => one === chosen)] ?? 0
  return (
    <View style={styles.subclasses}>
      <ScrollView key={String(isOpen)} scrollEnabled={isOpen} style={isOpen ? styles.open : styles.oneLine}>
        <View role="tablist" style={[styles.chips, !isOpen && { marginTop: -line }]}>
          {subclasses.map((one, place) => (
            <Pressable
              key={place}
              role="tab"
              aria-selected={one === chosen}
              style={[styles.chip, one === chosen && styles.chosen]}
              onPress={() => onChoose(one)}
              onLayout={({ nativeEvent }) => setTops((before) => ({ ...before, [place]: nativeEvent.layout.y }))}
            >
              <Text numberOfLines={1} style={[look.hint, one === chosen && styles.chosenName]}>
                {one.classify_name}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
      {Object.values(tops).some((top) => top > 0) && (
        <PictureButton
          label={isOpen ? '收起' : '展开'}
          picture="/moxBenefits/pullDown.png"
          width={20}
          height={15}
          style={[styles.arrow, isOpen && styles.up]}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </View>
  )
}

const CHIP = 50

const styles = StyleSheet.create({
  subclasses: { paddingLeft: SW(20), paddingRight: SW(70), paddingVertical: SH(16) },
  oneLine: { height: SH(CHIP) },
  open: { maxHeight: SH(560) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(14), rowGap: SH(16) },
  chip: {
    justifyContent: 'center',
    height: SH(CHIP),
    paddingHorizontal: SW(22),
    borderWidth: 1,
    borderRadius: SH(CHIP / 2),
    borderColor: color.btnBorderColor,
  },
  chosen: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  chosenName: { fontWeight: '700', color: color.white },
  arrow: { position: 'absolute', top: SH(16), right: 0, width: SW(70), height: SH(CHIP) },
  up: { transform: [{ rotate: '180deg' }] },
})
