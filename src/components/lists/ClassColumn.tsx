import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'

export const CLASS_COLUMN_WIDTH = SW(166)

interface Props<Class> {
  classes: Class[]
  chosen?: Class
  onChoose(one: NoInfer<Class>): void
  /** Its height, and where it stands. */
  style?: StyleProp<ViewStyle>
}

/** Classes, to choose what stands beside them. It begins with the chosen one in view. */
export function ClassColumn<Class extends { classify_name: string }>({
  classes,
  chosen,
  onChoose,
  style,
}: Props<Class>) {
  const column = useRef<ScrollView>(null)
  const showChosen = useEffectEvent(() => {
    if (chosen) column.current?.scrollTo({ y: classes.indexOf(chosen) * ROW })
  })
  const hasCome = classes.length > 0
  useEffect(() => showChosen(), [hasCome])
  return (
    <ScrollView ref={column} nestedScrollEnabled showsVerticalScrollIndicator={false} style={[styles.column, style]}>
      {classes.map((one, place) => (
        <Pressable
          key={place}
          role="tab"
          aria-selected={one === chosen}
          style={[styles.row, one === chosen && styles.chosenRow]}
          onPress={() => onChoose(one)}
        >
          {one === chosen && <View style={styles.mark} />}
          <Text numberOfLines={1} style={[look.secondary, one === chosen && styles.chosenName]}>
            {one.classify_name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  )
}

const ROW = SH(90)

const styles = StyleSheet.create({
  column: { flexGrow: 0, width: CLASS_COLUMN_WIDTH, backgroundColor: color.inputBackground },
  row: { alignItems: 'center', justifyContent: 'center', height: ROW, paddingHorizontal: SW(10) },
  chosenRow: { backgroundColor: color.white },
  mark: { position: 'absolute', left: 0, width: SW(6), height: SH(40), backgroundColor: color.themeColor },
  chosenName: { color: color.themeColor, fontWeight: '700' },
})
