import {
  createContext,
  memo,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type ComponentType,
  type ReactElement,
  type Ref,
  type RefObject,
} from 'react'
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useHeight } from '@/hooks/useHeight'
import type { LoadState } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { RefreshControl } from '@/platform/RefreshControl'
import { color, CommonStyles } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { screenH, SH } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { EmptyView, FailedView } from '../basics/EmptyView'
import { Text } from '../basics/Text'
import { Skeletons } from './Skeletons'
import { useSeek } from './useSeek'

export interface PagedListHandle {
  /** Brings what lies this many points down to the top. */
  myScrollTo(offset: number, animated: boolean): void
  /** Brings a row to the top, below the bar. */
  scrollToRow(index: number): void
}

type PassedOn =
  'scrollEnabled' | 'contentContainerStyle' | 'initialNumToRender' | 'maxToRenderPerBatch' | 'updateCellsBatchingPeriod'

interface Props<Row> extends Pick<ComponentProps<typeof FlatList>, PassedOn> {
  ref?: Ref<PagedListHandle>
  groupList: Row[]
  /** What tells a row from the others wherever it stands. */
  keyOf(row: Row, index: number): Id
  renderList(row: { item: Row; index: number }): ReactElement | null
  /** Of the rows that were last asked for, as the hooks tell it. */
  state?: LoadState
  /** Why they weren't given, as the hooks tell it. */
  refusal?: string
  /** More rows may come, or the first ones are still loading. */
  dataFlag?: boolean
  /** Of a list that comes whole. */
  reload?(): void
  /** Asks again for what has failed. */
  retry?(): void
  /** Milliseconds from a pull until `_onRefresh`. */
  onRefreshTime?: number
  _onRefresh?(): void
  /** The end of the rows comes near. */
  _endReached?(): void
  ListHeaderComponent?: ReactElement | null
  /**
   * Between the header and the rows. It stays at the top when the header has gone out, and however few rows a press in it
   * leaves, it doesn't jump from under the finger.
   */
  bar?: ReactElement | null
  ItemSeparatorComponent?: ComponentType
  column?: number
  columnStyle?: StyleProp<ViewStyle>
  /** Of what stands below the rows, or in their place. */
  footStyle?: StyleProp<ViewStyle>
  hideBottomTip?: boolean
  /** Below the last row, in place of the usual text. */
  allLoadedText?: string
  notFoundType?: Id
  hideEmptyCom?: boolean
  /** Shown while the first rows load, in the shape of one or some of them. It is repeated to fill the page. */
  skeleton?: ReactElement
  _onScroll?(event: NativeSyntheticEvent<NativeScrollEvent>): void
}

/** How near the end is when more rows are asked for, in heights of the list. */
const END = 0.1

/** What the toolkit's list draws: the rows side by side from the `first` one on. */
interface RowLine {
  key: string
  first: number
}

/** In place of a row's position. */
const BAR = -1

/** Where a row stands, for what in it minds being moved. */
export const PlaceInList = createContext<number | undefined>(undefined)

/** The one list of the app. `usePagedList` fills it page by page, `useRows` at once. */
export function PagedList<Row>(props: Props<Row>) {
  const { ref, groupList, keyOf, renderList, state, reload, bar, column = 1, _endReached } = props
  const { dataFlag = state === 'loading', _onRefresh = reload, ListHeaderComponent, ItemSeparatorComponent } = props

  const list = useRef<FlatList<RowLine>>(null)
  const seek = useSeek(list)
  const barHeight = useRef(0)
  useImperativeHandle(ref, () => ({
    myScrollTo(offset, animated) {
      seek.stop()
      list.current?.scrollToOffset({ offset, animated })
    },
    scrollToRow(index) {
      const line = Math.floor(index / column) + (bar ? 1 : 0)
      seek.start(line, () => {
        // No browser tells the toolkit of rows that only move, as when the header above them grows.
        if (index < column) list.current?.scrollToOffset({ offset: rowsBegin.current, animated: false })
        else list.current?.scrollToIndex({ index: line, viewOffset: bar ? barHeight.current : 0, animated: false })
      })
    },
  }))
  const { refreshing, pull } = usePull(_onRefresh, props.onRefreshTime)
  const [pageHeight, measurePage] = useHeight()
  const [headerHeight, measureHeader] = useHeight()

  // A new list begins with its first row, below whatever of the header is in view.
  const offset = useRef(0)
  const rowsBegin = useRef(0)
  const hasRows = groupList.length > 0
  const hasHeader = !!ListHeaderComponent
  useLayoutEffect(() => {
    if (!hasHeader) rowsBegin.current = 0
    if (!hasRows && offset.current > rowsBegin.current)
      list.current?.scrollToOffset({ offset: rowsBegin.current, animated: false })
  }, [hasHeader, hasRows])

  // The lines carry their keys: the toolkit's list may ask for those of the last ones when their rows have gone.
  const lines = Array.from({ length: Math.ceil(groupList.length / column) }, (_, line): RowLine => {
    const first = line * column
    return { key: String(keyOf(groupList[first], first)), first }
  })
  const cell = (item: Row, index: number) => (
    <PlaceInList key={keyOf(item, index)} value={index}>
      {renderList({ item, index })}
    </PlaceInList>
  )
  const drawLine = (first: number) => {
    if (first === BAR)
      return <View onLayout={({ nativeEvent }) => (barHeight.current = nativeEvent.layout.height)}>{bar}</View>
    const cells = groupList.slice(first, first + column).map((item, i) => cell(item, first + i))
    return (
      <>
        {first > 0 && ItemSeparatorComponent && <ItemSeparatorComponent />}
        {column > 1 ? <View style={[styles.columns, props.columnStyle]}>{cells}</View> : cells}
      </>
    )
  }

  // The toolkit tells of the end only after it has drawn the last rows, and by then the finger may rest.
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent
    offset.current = contentOffset.y
    placeFoot(contentSize.height)
    if (contentSize.height - contentOffset.y <= (1 + END) * layoutMeasurement.height) _endReached?.()
    props._onScroll?.(event)
  }
  const foot = useRef({ isNear: true, tell: (_isNear: boolean) => {} })
  const placeFoot = (height: number) => {
    const isNear = height - offset.current < 1.2 * screenH
    if (isNear !== foot.current.isNear) foot.current.tell((foot.current.isNear = isNear))
  }
  const filling = !hasRows && styles.filling

  return (
    <FlatList
      ref={list}
      key={column}
      data={bar ? [{ key: 'the bar', first: BAR }, ...lines] : lines}
      renderItem={({ item }) => <Line first={item.first} draw={drawLine} />}
      windowSize={5}
      initialNumToRender={props.initialNumToRender}
      maxToRenderPerBatch={props.maxToRenderPerBatch}
      updateCellsBatchingPeriod={props.updateCellsBatchingPeriod}
      stickyHeaderIndices={bar ? [ListHeaderComponent ? 1 : 0] : undefined}
      ListHeaderComponent={
        ListHeaderComponent && (
          <View
            onLayout={(event) => {
              rowsBegin.current = event.nativeEvent.layout.height
              if (bar) measureHeader(event)
            }}
          >
            {ListHeaderComponent}
          </View>
        )
      }
      ListFooterComponent={<Foot {...props} dataFlag={dataFlag} place={foot} />}
      ListFooterComponentStyle={[styles.foot, filling, props.footStyle]}
      refreshControl={
        _onRefresh && <RefreshControl refreshing={refreshing} onRefresh={pull} color={color.themeColor} />
      }
      onEndReached={() => _endReached?.()}
      onEndReachedThreshold={END}
      // Not every platform tells that the end is near when the rows don't fill the screen.
      onContentSizeChange={(_, height) => {
        placeFoot(height)
        if (height < screenH) _endReached?.()
      }}
      onScroll={scroll}
      onTouchStart={seek.stop}
      onScrollToIndexFailed={seek.guess}
      scrollEventThrottle={16}
      scrollEnabled={props.scrollEnabled}
      onLayout={bar ? measurePage : undefined}
      contentContainerStyle={[
        CommonStyles.clippedAside,
        filling,
        // Unless more rows are to come: their end is asked for by the height that is really there.
        bar && !(hasRows && dataFlag) && { minHeight: headerHeight + pageHeight },
        props.contentContainerStyle,
      ]}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
    />
  )
}

/** Kept while the list scrolls. `draw` is new whenever the list is drawn, since records change in place. */
const Line = memo(function Line({ first, draw }: { first: number; draw(first: number): ReactElement }) {
  return draw(first)
})

type FootPlace = RefObject<{ isNear: boolean; tell(isNear: boolean): void }>

/** More rows are to come. Below the window it rests: turning there would cost frames. */
function MoreMark({ place }: { place: FootPlace }) {
  const [isNear, setNear] = useState(place.current.isNear)
  useLayoutEffect(() => void (place.current.tell = setNear), [place])
  return <ActivityIndicator animating={isNear} color={color.themeColor} style={styles.footer} />
}

/** What stands below the rows, or in their place. */
function Foot<Row>(props: Props<Row> & { place: FootPlace }) {
  const { groupList, state, refusal, dataFlag, reload, retry = reload } = props
  const { skeleton } = props
  const hasRows = groupList.length > 0
  if (state === 'waiting') return null
  if (state === 'failed')
    return <FailedView {...{ retry, refusal }} isSmall={hasRows} style={hasRows ? styles.footer : styles.empty} />
  if (hasRows && dataFlag) return <MoreMark place={props.place} />
  if (hasRows) return !props.hideBottomTip && <AllLoaded text={props.allLoadedText} />
  if (dataFlag) return skeleton && <Skeletons>{skeleton}</Skeletons>
  return !props.hideEmptyCom && <EmptyView notFoundType={props.notFoundType} style={styles.empty} />
}

export const AllLoaded = ({ text = t('allLoaded') }) => (
  <Text style={[CommonStyles.fourTeenTextText, styles.footer]}>{text}</Text>
)

/** The mark of a pull shows for a fixed time, then the rows are asked for. */
function usePull(refresh?: () => void, time = 0) {
  const [refreshing, setRefreshing] = useState(false)
  const [pulls] = useState(() => new Set<ReturnType<typeof setTimeout>>())
  useEffect(() => () => pulls.forEach(clearTimeout), [pulls])
  const pull = () => {
    setRefreshing(true)
    const end = setTimeout(() => {
      pulls.delete(end)
      setRefreshing(false)
      refresh?.()
      emitEvent(AppEvents.TRIED_AGAIN) // what has failed above the rows
    }, time)
    pulls.add(end)
  }
  return { refreshing, pull }
}

const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  // Or a browser follows the list's foot when rows go or come.
  foot: { overflowAnchor: 'none' } as object,
  columns: { flexDirection: 'row' },
  footer: { marginVertical: SH(20), textAlign: 'center' },
  empty: { marginTop: SH(100), marginBottom: SH(60) },
})
