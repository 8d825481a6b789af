/*
 * Lays a dimmed layer with a list of choices over the view that holds it. A press on a row reports
 * the option and its position; a press on the dimmed layer or the back key asks the owner to
 * close. The panel neither marks a choice nor closes itself after one, so the owner does both.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useBackKey } from '@/hooks/useBackKey'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { Text } from '../basics/Text'
import { Backdrop } from '../dialogs/Backdrop'
import { Icon } from '../media/Picture'

interface Props<Option> {
  list: Option[]
  /**
   * `position` is the index in `list`, which tells options of the same name apart.
   */
  handleClickPanel(option: Option, position: number): void
  closeModal(): void
}

/**
 * The choices of a heading, over whatever fills the view around it: the list below the headings, which stay in reach.
 * Its owner renders it while it is open.
 */
export function FilterOptionPanel<Option extends { name: string; isSelect?: boolean }>(props: Props<Option>) {
  const { list, handleClickPanel, closeModal } = props
  // Bound for as long as the panel is rendered, which is why the owner must take it out of the
  // tree when closed and not merely hide it.
  useBackKey(closeModal)
  return (
    <View style={StyleSheet.absoluteFill}>
      <Backdrop opacity={0.4} onPress={closeModal} style={styles.place}>
        <ScrollView role="radiogroup" style={styles.list}>
          {list.map((option, i) => (
            <Pressable
              key={i}
              role="radio"
              aria-checked={!!option.isSelect}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => handleClickPanel(option, i)}
            >
              <Text numberOfLines={1} style={[look.body, styles.name, option.isSelect && styles.chosen]}>
                {option.name}
              </Text>
              {option.isSelect && <Icon picture="/scondHandMarket/select.png" width={28} height={20} />}
            </Pressable>
          ))}
        </ScrollView>
      </Backdrop>
    </View>
  )
}

/**
 * `flexGrow: 0` keeps a short list as high as its rows. Seven rows of 88 make 616 and fit below
 * 700; eight make 704, so from there on the list scrolls.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'flex-start', alignItems: 'stretch' },
  list: { flexGrow: 0, maxHeight: SH(700), backgroundColor: color.white },
  row: {
    ...CommonStyles.borderLine_1px,
    flexDirection: 'row',
    alignItems: 'center',
    height: SH(88),
    marginHorizontal: SW(30),
  },
  pressed: { opacity: 0.5 },
  name: { flex: 1, marginRight: SW(16) },
  chosen: { fontWeight: '700', color: color.themeColor },
})
