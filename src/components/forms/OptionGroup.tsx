import { StyleSheet, View } from 'react-native'
import { look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { Chip, Chips } from './Chip'
import { Text } from '../basics/Text'

interface Props<Option> {
  title: string
  list: Option[]
  /** The field of an option that its chip shows. */
  nameIndex: keyof Option
  /** The chosen position, or several as "1,3". An empty text stands for the first. */
  index: number | string
  /** The position of a pressed chip, chosen or not. */
  handleClick(position: number): void
}

/** One condition of a filter. Its owner keeps the choice, and knows whether there may be several. */
export function OptionGroup<Option>({ title, list, nameIndex, index, handleClick }: Props<Option>) {
  const chosen = String(index).split(',').map(Number)
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <Text style={look.cardTitle}>{title}</Text>
      <Chips>
        {list.map((option, i) => (
          <Chip
            key={i}
            label={String(option[nameIndex] ?? '')}
            isChosen={chosen.includes(i)}
            onPress={() => handleClick(i)}
          />
        ))}
      </Chips>
    </View>
  )
}

const styles = StyleSheet.create({ group: { gap: SW(20), paddingTop: SW(30) } })
