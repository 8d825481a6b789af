import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '../../styles'
import { SH, SW } from '../../utils/ScreenUtils'
import { Text } from '../basics/Text'
import { FormPart, type PartProps } from './FormPart'
import { PriceField } from './PriceField'

interface Props extends Omit<PartProps, 'children'> {
  /** Each field by the name of its side. */
  sides: Record<string, ComponentProps<typeof PriceField>>
}

/** How long, wide and high something is. */
export const SizePart = ({ sides, ...part }: Props) => (
  <FormPart {...part}>
    <View style={styles.sides}>
      {Object.entries(sides).map(([name, field]) => (
        <View key={name} style={styles.side}>
          <Text style={look.secondary}>{name}</Text>
          <PriceField aria-label={name} placeholder="请填写" {...field} />
        </View>
      ))}
    </View>
  </FormPart>
)

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: SW(20) },
  side: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SW(16),
    height: SH(72),
    paddingHorizontal: SW(20),
    borderRadius: SW(8),
    backgroundColor: color.inputBackground,
  },
})
