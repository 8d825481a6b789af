import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PagedList as List } from '../src/components/PagedList'
import { EmptyView as Empty } from '../src/components/EmptyView'
import { Text } from '../src/components/Text'
import { color, CommonStyles } from '../src/styles'
import { SH, SW } from '../src/utils/ScreenUtils'

const rows = (count: number) => Array.from({ length: count }, (_, i) => `第 ${i + 1} 行`)
const row = ({ item }: { item: string }) => (
  <View style={styles.row}>
    <View style={styles.picture} />
    <Text style={CommonStyles.fourTeenTextTextI}>{item}</Text>
  </View>
)

/** A thousand rows, which must scroll smoothly. */
export function PagedList() {
  const [groupList, setGroupList] = useState(() => rows(500))
  return (
    <View style={styles.screen}>
      <List
        groupList={groupList}
        renderList={row}
        dataFlag={groupList.length < 1000}
        onRefreshTime={1500}
        _onRefresh={() => setGroupList(rows(500))}
        _endReached={() => setGroupList(rows(1000))}
      />
    </View>
  )
}

export const PagedListInColumns = () => (
  <View style={styles.screen}>
    <List
      column={2}
      groupList={rows(8)}
      renderList={row}
      dataFlag={false}
      _onRefresh={() => {}}
      _endReached={() => {}}
    />
  </View>
)

export const EmptyView = () => <Empty notFoundType={1} />

const styles = StyleSheet.create({
  screen: { height: SH(900) },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SW(30),
    marginBottom: SH(20),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  picture: {
    width: SW(120),
    height: SW(120),
    marginRight: SW(24),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
})
