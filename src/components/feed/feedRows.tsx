import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { SW } from '@/utils/ScreenUtils'
import { isRecord, type Id } from '@/utils/values'
import { Guard } from '../basics/Guard'

interface Row {
  key: string
  view: ReactElement
}

/** The blocks of a page that the server composes, to be spread into a `PagedList`. */
export const feedRows = <Block extends { component_id: Id }>(
  blocks: Block[],
  rowsOf: (block: Block) => ReactElement[],
  isOpenPlatform: boolean,
) => ({
  groupList: blocks.flatMap((block, place) =>
    (isRecord(block) ? rowsOf(block) : []).map((row, index, { length }) => ({
      key: `${place} ${block.component_id} ${index}`,
      view: (
        <Guard retryOn={block}>
          <View style={index === length - 1 && (isOpenPlatform ? styles.narrowGap : styles.gap)}>{row}</View>
        </Guard>
      ),
    })),
  ),
  keyOf: ({ key }: Row) => key,
  renderList: ({ item }: { item: Row }) => item.view,
  // Its rows are tall and rich: more than one at a time would hold up the first, and make scrolling stutter.
  initialNumToRender: 1,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 0,
})

const styles = StyleSheet.create({
  gap: { paddingBottom: SW(28) },
  narrowGap: { paddingBottom: SW(20) },
})
