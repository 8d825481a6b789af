/*
 * Lets the user choose industries from a two-level tree, with the classes on the left and the open
 * one's industries on the right. The choice is kept apart from the tree, so it outlasts a search,
 * which replaces the whole tree. It appears as removable chips at the foot and reaches the caller
 * only through the button there, after the screen has been told to close.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SearchBar } from '@/components/bars/SearchBar'
import { EmptyView } from '@/components/basics/EmptyView'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { SmallButton } from '@/components/buttons/small'
import { RadioMark } from '@/components/forms/Radio'
import { Icon } from '@/components/media/Picture'
import { rowsOf } from '@/hooks/rows'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, CommonStyles, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'
import { listOf } from '@/utils/values'
import type { WorkFunctionNode } from '../components/WorkFunctionPicker'
import { isAmong, toggled, without } from '../components/industries'

/**
 * Holds for multiple choice only. The message in `press` takes its number from here.
 */
const MOST = 5

interface Props {
  /** Classes of industries, two levels deep. */
  list: WorkFunctionNode[]
  /** What was chosen before. */
  resultList: WorkFunctionNode[]
  /**
   * Called only by `sure`. Leaving the screen in another way hands nothing over, so the caller's
   * earlier choice stands.
   */
  getResultData(chosen: WorkFunctionNode[]): void
  /** Otherwise there is exactly one. */
  isMultiple?: boolean
}

export default function AdvertiseSelectIndustry({ list, resultList, getResultData, isMultiple = true }: Props) {
  // `list` is read on the first render only. After that the tree changes through `search` alone,
  // so a later `list` from the caller has no effect.
  const [tree, setTree] = useState(listOf(list))
  // An index into `classes`, not into `tree`. If the tree is 不限 without children, then A, then B,
  // `classes` is A and B, and 0 opens A.
  const [open, setOpen] = useState(0)
  // Whole nodes rather than ids, so a chip can still show its name when a search has removed the
  // industry from the tree.
  const [chosen, setChosen] = useState(listOf(resultList))
  const act = useAction()
  const { close } = useScreen()
  // Filters have a class "不限" with nothing in it: here one takes the choice back.
  const classes = tree.filter(({ children }) => listOf(children).length)

  // `open` goes back to 0 with each new tree. Were it still 3 when the answer holds a single
  // class, `classes[3]` would be undefined and reading its `children` would throw.
  const search = (classify_name: string) =>
    act(
      () => RecruitmentApi.searchWorkTradeList<WorkFunctionNode[]>({ type: 2, classify_name }),
      (answer) => {
        setTree(rowsOf(answer))
        setOpen(0)
      },
    )
  // Each press on the right ends up here, whether the industry is chosen already or not. The chips
  // don't: they take theirs out directly with `without`.
  const press = (industry: WorkFunctionNode) => {
    // Replaces the earlier choice, so the limit needs no check. Pressing the chosen industry again
    // leaves it chosen; its chip is what removes it.
    if (!isMultiple) return setChosen([industry])
    // At the limit a chosen industry still gets through, so it can be taken back. With five
    // chosen, a sixth brings the message and changes nothing, while one of the five goes on to
    // `toggled`. As the test is `>=`, a `resultList` that is already longer takes no more either.
    if (chosen.length >= MOST && !isAmong(chosen, industry)) return toast(`所属行业最多可选${MOST}个`)
    // Gets the full `tree`, not `classes`, so the classes without children are in it too.
    setChosen(toggled(chosen, industry, tree))
  }
  const sure = () => {
    // Comes before the result is handed over: the other way round, a screen that `getResultData`
    // opens could be the one that gets closed.
    close()
    // Nothing asks for a minimum, so with no industry chosen the caller receives an empty list.
    getResultData(chosen)
  }
  // The right column has `open` as its key, so another class mounts a fresh `ScrollView` that
  // begins at the top instead of where the last one was scrolled to. `classes[open]` is read only
  // when there is at least one class; otherwise the empty view takes the place of both columns,
  // and the foot with the choice stays.
  return (
    <View style={CommonStyles.container}>
      <SearchBar searchTo={search} removeShadow />
      {classes.length ? (
        <View style={styles.columns}>
          <ScrollView style={styles.classes}>
            {classes.map(({ specialty_name }, i) => (
              <Pressable
                key={i}
                role="tab"
                aria-selected={i === open}
                style={[styles.row, i === open && styles.open]}
                onPress={() => setOpen(i)}
              >
                <Text style={[look.body, styles.name]}>{specialty_name}</Text>
              </Pressable>
            ))}
          </ScrollView>
          <ScrollView key={open} style={styles.industries}>
            {listOf(classes[open].children).map((industry) => (
              <Pressable
                key={industry.specialty_id}
                role={isMultiple ? 'checkbox' : 'radio'}
                aria-checked={isAmong(chosen, industry)}
                style={styles.row}
                onPress={() => press(industry)}
              >
                <Text style={[look.body, styles.name]}>{industry.specialty_name}</Text>
                <RadioMark isChosen={isAmong(chosen, industry)} />
              </Pressable>
            ))}
          </ScrollView>
        </View>
      ) : (
        <EmptyView style={styles.none} />
      )}
      <View style={styles.foot}>
        <View style={styles.chosen}>
          <Text style={[look.body, styles.label]}>已选：</Text>
          <ScrollView contentContainerStyle={styles.chips}>
            {chosen.map((industry) => (
              <SmallButton
                key={industry.specialty_id}
                label={`删除${industry.specialty_name}`}
                style={styles.chip}
                onPress={() => setChosen(without(chosen, industry))}
              >
                <Text numberOfLines={1} style={[look.secondary, styles.name]}>
                  {industry.specialty_name}
                </Text>
                <Icon picture="/home/imgClose.png" width={28} />
              </SmallButton>
            ))}
          </ScrollView>
        </View>
        <RoundButton title="确定" sure={sure} />
      </View>
    </View>
  )
}

/**
 * The classes keep 40% of the width and the industries get the rest. `chosen` is capped in height,
 * so many or long chips scroll inside it and don't squeeze out the columns. `name` may shrink,
 * which leaves room for the mark or the closing icon beside a long name.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  none: { flex: 1 },
  classes: { flexGrow: 0, flexShrink: 0, width: '40%' },
  industries: { flexBasis: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SW(16),
    minHeight: SH(88),
    paddingVertical: SH(16),
    paddingHorizontal: SW(30),
  },
  open: { backgroundColor: color.inputBackground },
  name: { flexShrink: 1 },
  foot: {
    gap: SH(20),
    padding: SW(30),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  chosen: { flexDirection: 'row', minHeight: SH(48), maxHeight: SH(200) },
  label: { lineHeight: lineOf(SH(48)) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SW(16) },
  chip: { maxWidth: '100%', paddingHorizontal: SW(20), borderRadius: SH(48), backgroundColor: color.inputBackground },
})
