import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchBox } from '@/components/bars/SearchBar'
import { SearchInput } from '@/components/bars/SearchInput'
import { ClassColumn } from '@/components/lists/ClassColumn'
import { PagedList } from '@/components/lists/PagedList'
import { SH, SW } from '@/utils/ScreenUtils'
import { BAR_RISE } from '../components/LineBar'
import type { ServiceCategory, useServiceCategories } from './useServiceCategories'

interface Props {
  categories: ReturnType<typeof useServiceCategories>
  /** So many stand side by side. */
  column: number
  /** In the shape of one category. */
  skeleton: ReactElement
  draw(category: ServiceCategory): ReactElement
}

/** The groups beside the categories of the chosen one, below the search through all. */
export function CategoryColumns({ categories, column, skeleton, draw }: Props) {
  const { groups, group, chooseGroup, list, field } = categories
  const cell = (content: ReactElement, key?: number) => (
    <View key={key} style={{ width: `${100 / column}%` }}>
      {content}
    </View>
  )
  return (
    <>
      <View style={styles.search}>
        <SearchBox>
          <SearchInput {...field} placeholder="搜索分类" returnKeyType="search" />
        </SearchBox>
      </View>
      <View style={styles.columns}>
        <ClassColumn classes={groups} chosen={group} onChoose={chooseGroup} />
        <View style={styles.categories}>
          <PagedList
            {...list}
            groupList={list.data}
            keyOf={({ id }) => id}
            column={column}
            skeleton={<View style={styles.row}>{Array.from({ length: column }, (_, i) => cell(skeleton, i))}</View>}
            renderList={({ item }) => cell(draw(item))}
            footStyle={styles.foot}
            hideBottomTip
          />
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: SW(30), paddingVertical: SH(20) },
  columns: { flex: 1, flexDirection: 'row' },
  categories: { flex: 1, paddingHorizontal: SW(12) },
  row: { flexDirection: 'row' },
  foot: { paddingBottom: BAR_RISE },
})
