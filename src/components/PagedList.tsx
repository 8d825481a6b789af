import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type ReactElement,
  type Ref,
} from 'react'
import { ActivityIndicator, FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../i18n'
import { RefreshControl } from '../platform/RefreshControl'
import { color, CommonStyles } from '../styles'
import { screenH, SH } from '../utils/ScreenUtils'
import type { Id } from '../utils/values'
import { EmptyView } from './EmptyView'
import { Text } from './Text'

export interface PagedListHandle {
  /** Brings what lies this many points down to the top. */
  myScrollTo(offset: number, animated: boolean): void
}

interface Props<Row> extends Pick<
  ComponentProps<typeof FlatList<Row>>,
  'ListHeaderComponent' | 'ItemSeparatorComponent' | 'scrollEnabled' | 'contentContainerStyle'
> {
  ref?: Ref<PagedListHandle>
  groupList: Row[]
  renderList(row: { item: Row; index: number }): ReactElement | null
  /** More rows may come, or the first ones are still loading. */
  dataFlag: boolean
  /** Milliseconds from a pull until `_onRefresh`. */
  onRefreshTime?: number
  _onRefresh(): void
  /** The end of the rows comes near. */
  _endReached(): void
  column?: number
  columnStyle?: StyleProp<ViewStyle>
  hideBottomTip?: boolean
  /** Below the last row, in place of the usual text. */
  allLoadedText?: string
  notFoundType?: Id
  hideEmptyCom?: boolean
  /** Shown while the first rows load, in their shape. */
  skeleton?: ReactElement
  _onScroll?: ComponentProps<typeof FlatList>['onScroll']
}

/** The one list of the app. `usePagedList` fills it page by page. */
export function PagedList<Row>({
  ref,
  groupList,
  renderList,
  dataFlag,
  onRefreshTime = 0,
  _onRefresh,
  _endReached,
  column = 1,
  columnStyle,
  hideBottomTip,
  allLoadedText = t('allLoaded'),
  notFoundType,
  hideEmptyCom,
  skeleton,
  _onScroll,
  ...list
}: Props<Row>) {
  const rows = useRef<FlatList<Row>>(null)
  useImperativeHandle(ref, () => ({
    myScrollTo: (offset, animated) => rows.current?.scrollToOffset({ offset, animated }),
  }))

  const [refreshing, setRefreshing] = useState(false)
  const [pulls] = useState(() => new Set<ReturnType<typeof setTimeout>>())
  useEffect(() => () => pulls.forEach(clearTimeout), [pulls])
  const pull = () => {
    setRefreshing(true)
    const end = setTimeout(() => {
      pulls.delete(end)
      setRefreshing(false)
      _onRefresh()
    }, onRefreshTime)
    pulls.add(end)
  }

  const footer = dataFlag ? (
    <ActivityIndicator color={color.themeColor} style={styles.footer} />
  ) : (
    !hideBottomTip && <Text style={[CommonStyles.fourTeenTextText, styles.footer]}>{allLoadedText}</Text>
  )
  const empty = (dataFlag && skeleton) || (
    <View style={styles.empty}>{!dataFlag && <EmptyView notFoundType={notFoundType} />}</View>
  )
  return (
    <FlatList
      {...list}
      ref={rows}
      key={column}
      data={groupList}
      renderItem={renderList}
      keyExtractor={(_, index) => String(index)}
      numColumns={column}
      columnWrapperStyle={column > 1 ? columnStyle : undefined}
      ListFooterComponent={groupList.length && footer ? footer : null}
      ListEmptyComponent={hideEmptyCom ? null : empty}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={pull} color={color.themeColor} />}
      onEndReached={_endReached}
      onEndReachedThreshold={0.1}
      // Not every platform tells that the end is near when the rows don't fill the screen.
      onContentSizeChange={(_, height) => height < screenH && _endReached()}
      onScroll={_onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
    />
  )
}

const styles = StyleSheet.create({
  footer: { marginVertical: SH(20), textAlign: 'center' },
  empty: { marginTop: SH(100), marginBottom: SH(60) },
})
