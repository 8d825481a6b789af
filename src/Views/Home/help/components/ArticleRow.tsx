import { StyleSheet, View } from 'react-native'
import { PlaceholderLine } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'

export const ArticleRow = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Pressable role="link" style={({ pressed }) => [styles.row, pressed && styles.pressed]} onPress={onPress}>
    <Text numberOfLines={2} style={[look.body, styles.title]}>
      {title}
    </Text>
    <Icon picture="/moxBenefits/more.png" width={15} height={25} />
  </Pressable>
)

const WIDTHS = [45, 60, 50, 70, 40, 65, 55, 50]

/** Stands in for rows that are still loading. */
export const ArticleRowsPlaceholder = () =>
  WIDTHS.map((width, i) => (
    <View key={i} style={styles.row}>
      <View style={styles.title}>
        <PlaceholderLine width={width} />
      </View>
    </View>
  ))

const styles = StyleSheet.create({
  row: {
    ...CommonStyles.flexCenter,
    ...CommonStyles.borderLine_1px,
    minHeight: SH(94),
    marginHorizontal: SW(30),
    paddingVertical: SH(20),
  },
  pressed: { opacity: 0.5 },
  title: { flex: 1, marginRight: SW(20), lineHeight: lineOf(SH(42)) },
})
