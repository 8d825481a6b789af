import { StyleSheet } from 'react-native'
import { color, look } from '@/styles'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'
import { FormRow } from './FormRow'
import { RowButton } from './RowButton'

interface Props {
  title: string
  value?: string
  /** Until something is chosen. */
  placeholder?: string
  onPress(): void
}

/** A form's row whose value is chosen elsewhere: from a wheel, a list, a map. */
export const PickRow = ({ title, value, placeholder = '请选择', onPress }: Props) => (
  <FormRow title={title} right={<Icon picture="/moxBenefits/enterprise/gayIcon.png" width={16} height={26} />}>
    <RowButton style={styles.value} onPress={onPress}>
      <Text style={[look.body, !value && styles.unchosen]}>{value || placeholder}</Text>
    </RowButton>
  </FormRow>
)

const styles = StyleSheet.create({
  value: { flex: 1 },
  unchosen: { color: color.textGrayColorTwo },
})
