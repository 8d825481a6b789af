import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { FieldArea } from './FieldArea'
import { PriceField } from './PriceField'

/** Numbers that stand side by side, each field by its name. */
export const NumberFields = ({ fields }: { fields: Record<string, ComponentProps<typeof PriceField>> }) => (
  <View style={styles.fields}>
    {Object.entries(fields).map(([name, field]) => (
      <FieldArea key={name} title={name} style={styles.field}>
        <Text style={look.secondary}>{name}</Text>
        <PriceField placeholder="请填写" {...field} />
      </FieldArea>
    ))}
  </View>
)

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: SW(20) },
  field: {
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
