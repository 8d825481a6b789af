import { ScrollView, StyleSheet } from 'react-native'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

const CHOSEN = 1
const OPEN = 2
const MARKS: Record<number, string> = { [CHOSEN]: '/zorGroup/selected.png', [OPEN]: '/zorGroup/noSelect.png' }

export interface Category<Key> {
  category_id: Key
  category_name: string
  /** 1 chosen, 2 not. It is written here, so that the owner's list holds the choice. */
  select: number
}

interface Props<Key> {
  list: Category<Key>[]
  /** Its owner draws the list anew. A press on the chosen category takes the choice back and calls nothing. */
  selectTo(category_id: NoInfer<Key>, category_name: string): void
}

export function CategorySelectList<Key extends Id>({ list, selectTo }: Props<Key>) {
  const press = (category: Category<Key>) => {
    const before = category.select
    if (!MARKS[before]) return
    for (const one of list) one.select = OPEN
    if (before === CHOSEN) return
    category.select = CHOSEN
    selectTo(category.category_id, category.category_name)
  }
  return (
    <ScrollView role="radiogroup" style={styles.list}>
      {list.map((category) => (
        <Pressable
          key={category.category_id}
          role="radio"
          aria-checked={category.select === CHOSEN}
          style={styles.row}
          onPress={() => press(category)}
        >
          <Text numberOfLines={1} style={[look.secondary, styles.name]}>
            {category.category_name}
          </Text>
          {MARKS[category.select] && <Icon picture={MARKS[category.select]} width={32} />}
        </Pressable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: color.white },
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    height: SH(94),
    marginHorizontal: SW(30),
  },
  name: { flex: 1, marginRight: SW(16) },
})
