import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { Text } from '../../basics/Text'

interface Props {
  name?: string
  lines: number
  /** What fills the mark. Without it only its room is left. */
  ground?: ReactNode
}

/** A name with the mark of the write-off reward over its start, where blanks leave room for it. */
export const MarkedName = ({ name, lines, ground }: Props) => (
  <View>
    <Text numberOfLines={lines} style={[look.cardTitle, styles.name]}>
      {'\u3000'.repeat(4)}
      {name}
    </Text>
    {!!ground && (
      <View style={styles.mark}>
        {ground}
        <Text style={styles.words}>核销有奖</Text>
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  name: { lineHeight: ST(40) },
  mark: {
    position: 'absolute',
    top: SW(4),
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(102),
    height: SW(32),
    overflow: 'hidden',
    borderRadius: SW(6),
  },
  words: { fontSize: ST(20), fontWeight: '700', color: color.white },
})
