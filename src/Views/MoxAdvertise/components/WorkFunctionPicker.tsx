/*
 * Lets the user descend a tree of trades in a bottom sheet until a node without children is
 * pressed, which is the result. The tabs show the way taken so far, and pressing one goes back to
 * that level. Path and level are one state, since the list, the tabs and the marked row all follow
 * from both. Closing the sheet ends it without a choice.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { CloseButton } from '@/components/buttons/PictureButton'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { present } from '@/hooks/present'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { listOf, type Id } from '@/utils/values'

/** A trade, or what is done within one. */
export interface WorkFunctionNode {
  specialty_id: Id
  specialty_name: string
  /** Empty where it can be chosen. */
  children?: WorkFunctionNode[]
}

interface Props {
  workTradeList: WorkFunctionNode[]
  sureSelect(leaf: WorkFunctionNode): void
  closePicker(): void
}

/** Leads from a trade, level by level, to one of its functions: what has none within is the choice. */
function WorkFunctionPicker({ workTradeList, sureSelect, closePicker }: Props) {
  // The path holds the opened nodes, and level is the depth whose nodes are listed. Level never
  // exceeds the length of the path: it equals it after a descent, and is one less after going back
  // to an earlier tab.
  const [{ path, level }, setPlace] = useState({ path: [] as WorkFunctionNode[], level: 0 })
  // Level 0 lists the trades, level 1 the children of path[0], and so on.
  const nodes = level ? listOf(path[level - 1].children) : workTradeList
  const names = path.map(({ specialty_name }) => specialty_name)
  // The extra tab stands for the level where nothing is chosen yet. After opening A the tabs are
  // "A" and "请选择"; back on the first tab only "A" is left, and its row is marked.
  if (level === path.length) names.push('请选择')

  // Only nodes with children enter the path. Cutting it at the current level drops what was opened
  // below: with path [A] at level 0, pressing B gives [B] at level 1.
  const choose = (node: WorkFunctionNode) => {
    if (!listOf(node.children).length) return sureSelect(node)
    setPlace({ path: [...path.slice(0, level), node], level: level + 1 })
  }
  // The scroll view's key changes with the tabs, so React mounts a new one and the next list
  // begins at its top instead of where the last was scrolled to.
  return (
    <BottomSheet onBack={closePicker} onOutside={closePicker} style={styles.sheet}>
      <View style={styles.head}>
        <Text style={look.heading}>请选择职能</Text>
        <CloseButton onPress={closePicker} />
      </View>
      <View style={styles.path}>
        <TopTabList
          TopTabList={tabsOf(...names)}
          activeIndex={level}
          handleClick={(level) => setPlace({ path: path.slice(0, level + 1), level })}
        />
      </View>
      <ScrollView key={names.join('/')}>
        {nodes.map((node) => (
          <Pressable
            key={node.specialty_id}
            role="option"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => choose(node)}
          >
            <Text style={[look.body, node === path[level] && styles.chosen]}>{node.specialty_name}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}

/** Ends with the chosen function, or with nothing. */
export const askWorkFunction = (workTradeList: WorkFunctionNode[]) =>
  present<WorkFunctionNode | undefined>(
    (answer) => (
      <WorkFunctionPicker workTradeList={workTradeList} sureSelect={answer} closePicker={() => answer(undefined)} />
    ),
    undefined,
  )

const styles = StyleSheet.create({
  sheet: { height: '70%' },
  head: { alignItems: 'center', justifyContent: 'center', height: SH(100) },
  path: { alignSelf: 'flex-start', maxWidth: '100%' },
  row: {
    justifyContent: 'center',
    minHeight: SH(88),
    marginHorizontal: SW(30),
    paddingVertical: SH(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.borderBottomColor,
  },
  pressed: { opacity: 0.5 },
  chosen: { fontWeight: '700', color: color.themeColor },
})
