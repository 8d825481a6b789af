import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { RowLink } from '@/components/forms/RowButton'
import { ErrandPlace } from '@/components/lists/DeliveryOrderSection'
import { Pressable } from '@/platform/Pressable'
import { CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

interface Props {
  /** Of `ErrandPlace`. */
  icon: string
  title: string
  text: string
  /** The most that the text may take. */
  lines?: number
  onPress(): void
  onChoose(): void
}

/** One end of an errand: a press on its words writes it anew, the link chooses one that is known. */
export const EndRow = ({ icon, title, text, lines, onPress, onChoose }: Props) => (
  <View style={styles.row}>
    <Pressable role="button" style={styles.words} onPress={onPress}>
      <ErrandPlace icon={icon}>
        <Text style={look.cardTitle}>{title}</Text>
        <Text numberOfLines={lines} style={look.secondary}>
          {text}
        </Text>
      </ErrandPlace>
    </Pressable>
    <RowLink onPress={onChoose}>选择地址</RowLink>
  </View>
)

const styles = StyleSheet.create({
  row: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center', gap: SW(20) },
  words: { flex: 1, paddingVertical: SH(24) },
})
