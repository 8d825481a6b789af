/*
 * Offers the search's lines to choose from, in two forms with the same props: a grid in a sliding
 * dialog and a menu under the search bar. Both mark the entry whose name equals `modName` and hand
 * a tapped one to `handleClick`. Neither keeps any state, so the owner decides what is chosen and
 * whether the chooser is visible.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { SlideModal } from '@/components/dialogs/SlideModal'
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'

export interface SearchEntry {
  /** A `SearchModule`. */
  id: number
  /**
   * Serves as the label and also as what the chosen entry is recognised by, so it has to be unique
   * within a list.
   */
  name: string
}

interface Props {
  modalVisible: boolean
  list: SearchEntry[]
  /** The name of the chosen one. */
  modName?: string
  /**
   * Picking doesn't close the chooser by itself; the owner has to set `modalVisible` to false.
   */
  handleClick(entry: SearchEntry): void
  closeModal(): void
}

/**
 * Stands in the grid in place of the entries when the list is empty. The menu has no such text.
 */
export const NO_MODULES = '暂无开放模块，持续更新中...'

/** All lines at once, over the darkened screen: who comes from the home first says what they look for. */
export const SearchModuleGrid = ({ modalVisible, list, modName, handleClick, closeModal }: Props) => (
  <SlideModal modalVisible={modalVisible} clickCancel={closeModal}>
    <View role="radiogroup" style={styles.panel}>
      {list.map((entry) => {
        // Compared by name, not by id. Without a `modName` no entry is marked.
        const isChosen = entry.name === modName
        return (
          <Pressable
            key={entry.id}
            role="radio"
            aria-checked={isChosen}
            style={[styles.box, isChosen && styles.chosenBox]}
            onPress={() => handleClick(entry)}
          >
            <Text style={[look.secondary, isChosen && styles.chosenName]}>{entry.name}</Text>
          </Pressable>
        )
      })}
      {!list.length && <Text style={[look.hint, styles.none]}>{NO_MODULES}</Text>}
    </View>
  </SlideModal>
)

/** The same below the module's name in the search bar. */
export function SearchModuleMenu({ modalVisible, list, modName, handleClick, closeModal }: Props) {
  // Read before the early return, because React needs the same hooks in the same order at every
  // render, also while the menu is hidden.
  const statusBarHeight = useStatusBarHeight()
  // With nothing rendered, neither the overlay's back handling nor the backdrop exists while the
  // menu is hidden. The backdrop is fully transparent and only there to close the menu on a tap
  // beside it.
  if (!modalVisible) return null
  return (
    <Overlay onBack={closeModal}>
      <Backdrop opacity={0} style={styles.place} onPress={closeModal}>
        <ScrollView role="menu" style={[styles.menu, { marginTop: statusBarHeight + SH(190) }]}>
          {list.map((entry) => (
            <Pressable key={entry.id} role="menuitem" style={styles.line} onPress={() => handleClick(entry)}>
              <Text style={entry.name === modName ? look.link : look.body}>{entry.name}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </Backdrop>
    </Overlay>
  )
}

/**
 * Four boxes fit a line of the grid: 688 less twice 30 of padding leaves 628, of which four times
 * 23% and three gaps of 14 take about 620. A fifth wraps.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SW(14),
    width: SW(688),
    padding: SW(30),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '23%',
    height: SH(64),
    borderWidth: 1,
    borderColor: color.borderBottomColor,
    borderRadius: SW(12),
  },
  chosenBox: { borderColor: color.themeColor, backgroundColor: color.themeColor },
  chosenName: { color: color.white, fontWeight: '700' },
  none: { flex: 1, marginVertical: SW(40), textAlign: 'center' },
  place: { alignItems: 'flex-start', justifyContent: 'flex-start' },
  menu: {
    flexGrow: 0,
    width: SW(204),
    maxHeight: '80%',
    borderRadius: SW(12),
    backgroundColor: color.white,
    boxShadow: `0 ${SW(8)}px ${SW(28)}px rgba(0, 0, 0, 0.12)`,
  },
  line: { justifyContent: 'center', height: SH(92), paddingHorizontal: SW(24) },
})
