/*
 * Draws a house's labels as wrapping chips, and nothing but an empty row when there is no list.
 */
import { StyleSheet, View } from 'react-native'
import { Tag } from '../../../components/cards/listing'
import { ST, SW } from '../../../utils/ScreenUtils'
import { listOf } from '../../../utils/values'

/** What speaks for a house, in as many lines as it needs. */
export const HouseLabelChips = ({ list }: { list?: string[] }) => (
  <View style={styles.chips}>
    {listOf(list).map((label, i) => (
      <Tag key={i} style={styles.chip}>
        {label}
      </Tag>
    ))}
  </View>
)

/**
 * `maxWidth` keeps a long label within the row, and the line height of twice the font size gives
 * the chip its height.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SW(16), rowGap: SW(10) },
  chip: { maxWidth: '100%', paddingHorizontal: SW(16), borderRadius: SW(8), fontSize: ST(24), lineHeight: ST(48) },
})
