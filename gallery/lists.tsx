/*
 * Shows the kit's lists, empty states and scrolling pages with numbered rows made on the spot. The
 * components here hold the state around a list, such as the chosen tab or the rows that are left,
 * and change it from the list's callbacks. Deletion finds rows by object identity, so the rows
 * must stay the same objects between draws. Scrolling goes the other way, through handles kept in
 * refs. Lists that scroll stand in a frame of fixed height.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { bannerPicture } from '../server/pictures/photo'
import type { Answer } from '@/api/client/operation'
import { EmptyView as Empty, FailedView as Failed } from '@/components/basics/EmptyView'
import { Page as Whole, type PageHandle } from '@/components/basics/Page'
import { CardList as Cards } from '@/components/lists/CardList'
import { ClassColumn as Classes } from '@/components/lists/ClassColumn'
import { IndexedList as Indexed } from '@/components/lists/IndexedList'
import { PagedList as List, type PagedListHandle } from '@/components/lists/PagedList'
import { RowOrAdvert as Entry } from '@/components/lists/RowOrAdvert'
import { EditBar as Bar, SelectableRow } from '@/components/lists/selection'
import { SwipeDeleteRow as Swipe } from '@/components/lists/SwipeDeleteRow'
import { TopTabList } from '@/components/bars/tabs'
import { Text } from '@/components/basics/Text'
import { OutlinedPill } from '@/components/buttons/small'
import { Ledger as Log, LedgerRow } from '@/components/wallet/Ledger'
import { useSpan } from '@/components/wallet/useSpan'
import { Balance, WalletCard, WalletRules } from '@/components/wallet/WalletCard'
import { usePagedList } from '@/hooks/usePagedList'
import { useRowSelection } from '@/hooks/useRowSelection'
import { toast } from '@/platform/overlays'
import { color, look } from '@/styles'
import { lineOf, SH, SW } from '@/utils/ScreenUtils'

/**
 * `rows(3)` gives the ids 1, 2 and 3, so an id is the row's position plus one. Each call makes new
 * objects: rows that are compared by identity have to come from the same call.
 */
const rows = (count: number) => Array.from({ length: count }, (_, i) => ({ id: i + 1 }))
/**
 * `height` is in the units of `SW` and is that of the grey picture, not of the whole row. The
 * default of 120 equals its width, which makes it a square.
 */
const Row = ({ id, height = 120 }: { id: number; height?: number }) => (
  <View style={styles.row}>
    <View style={[styles.picture, { height: SW(height) }]} />
    <Text style={look.cardTitle}>第 {id} 行</Text>
  </View>
)

/**
 * Made once, so that each page is cut from the same objects and a reload brings back identical
 * rows.
 */
const THOUSAND = rows(1000)
/**
 * Pages count from 1: page 2 with a limit of 500 is `slice(500, 1000)`, the ids 501 to 1000. A
 * page past the end is an empty list, while `count` stays 1000.
 */
const pageOfThousand = async (page: number, limit: number) =>
  ({ code: 200, list: THOUSAND.slice((page - 1) * limit, page * limit), count: 1000 }) as Answer<typeof THOUSAND>

/** A thousand rows, which must scroll smoothly. */
export function PagedList() {
  // With 500 to a page, two pages hold all the rows.
  const list = usePagedList(pageOfThousand, [], { id: 'id', limit: 500 })
  return (
    <View style={styles.screen}>
      <List {...list} renderList={({ item }) => <Row {...item} />} />
    </View>
  )
}

/**
 * Carries no `is_ad`: each row below adds its own, so every row has the advert's fields whether or
 * not it is one.
 */
const advert = { ad_type: 2, file_path: [location.origin + bannerPicture(2602, [690, 160])], jump_id: 23, detail_id: 1 }

/** The third is of a kind that the app doesn't know. */
export const RowOrAdvert = () =>
  [2, 1, 3, 2].map((is_ad, at) => (
    <Entry key={at} row={{ ...advert, is_ad }}>
      <Row id={at + 1} />
    </Entry>
  ))

/**
 * The list draws its cards through functions: `draw` for the body and `drawButtons` for the
 * buttons of one card, both given the row. The child is the button for the list as a whole.
 */
export const CardList = () => (
  <View style={styles.screen}>
    <Cards
      groupList={rows(3)}
      keyOf={({ id }) => id}
      draw={({ id }) => <Text style={look.cardTitle}>第 {id} 行</Text>}
      drawButtons={({ id }) => <OutlinedPill title="编辑" onPress={() => toast(`编辑 ${id}`)} />}
    >
      <OutlinedPill title="新增" onPress={() => toast('新增')} />
    </Cards>
  </View>
)

/** What somebody has, over the log of how it came. */
export function Ledger() {
  // A span with a `code` shows two rows and one without shows eight, so that choosing visibly
  // changes the log.
  const { span, select } = useSpan('全部', '近一周')
  return (
    <View style={styles.screen}>
      <Log
        log={{ groupList: rows(span.code ? 2 : 8), keyOf: ({ id }) => id }}
        head={
          <WalletCard>
            <WalletRules title="余额说明" open={() => toast('余额说明')} />
            <Balance title="当前余额" amount="1234567.89" />
          </WalletCard>
        }
        title="余额明细"
        select={select}
        renderList={({ item: { id } }) => (
          <LedgerRow isIncome title={`第 ${id} 行`} lines={['2026-12-24 18:30']} state="已入账" amount="+￥12.50" />
        )}
      />
    </View>
  )
}

/**
 * Takes its rows directly, without the paging hook. Eight rows in two columns make four lines, and
 * `flexGrow` in `styles.row` lets a row fill its column.
 */
export const PagedListInColumns = () => (
  <View style={styles.screen}>
    <List column={2} groupList={rows(8)} keyOf={({ id }) => id} renderList={({ item }) => <Row {...item} />} />
  </View>
)

/**
 * The tab's id is the number it leads to: `tabsTo(1, 40)` gives the tabs '到 1' and '到 40'.
 */
const tabsTo = (...ids: number[]) => ids.map((type_id) => ({ type_id, type_name: `到 ${type_id}` }))

/** A bar that stays at the top and leads to rows of very different heights. */
export function PagedListWithBar() {
  const list = useRef<PagedListHandle>(null)
  // Starts at the id of the first tab, since the list starts at its top.
  const [chosen, setChosen] = useState(1)
  // Marks the tab and moves the list in one go, because the tab bar is told its active tab from
  // here.
  const choose = (id: number) => {
    setChosen(id)
    // Rows are numbered from 1 and positions from 0, so tab 40 asks for position 39.
    list.current?.scrollToRow(id - 1)
  }
  // Every seventh row has a picture 700 high, the others 60. Before row 40 stand five tall ones
  // (7, 14, 21, 28 and 35), so its place can't be found by multiplying one height.
  return (
    <View style={styles.screen}>
      <List
        ref={list}
        groupList={rows(200)}
        keyOf={({ id }) => id}
        ListHeaderComponent={<View style={styles.header} />}
        bar={<TopTabList TopTabList={tabsTo(1, 40, 150)} activeIndex={chosen} handleClick={choose} />}
        renderList={({ item: { id } }) => <Row id={id} height={id % 7 ? 60 : 700} />}
      />
    </View>
  )
}

/**
 * The tabs hand the page a mounted view to scroll to, not a number. There are four parts but three
 * tabs, so the last is reached by hand.
 */
export function Page() {
  const page = useRef<PageHandle>(null)
  // Indexed by row id, so slot 0 stays empty. React fills a slot when the part mounts and puts
  // null there when it goes; the `void` keeps the ref callback from returning the view.
  const parts = useRef<(View | null)[]>([])
  // Set by each scroll report, which redraws this component; the rounding is for display only.
  const [offset, setOffset] = useState(0)
  return (
    <View style={styles.screen}>
      <TopTabList TopTabList={tabsTo(1, 2, 3)} handleClick={(id) => page.current?.scrollToPart(parts.current[id])} />
      <Text style={[look.hint, styles.offset]}>已滚动 {Math.round(offset)}</Text>
      <Whole ref={page} onScroll={setOffset}>
        {rows(4).map(({ id }) => (
          <View key={id} ref={(part) => void (parts.current[id] = part)}>
            <Row id={id} height={500} />
          </View>
        ))}
      </Whole>
    </View>
  )
}

export const EmptyView = () => <Empty notFoundType={1} />
/**
 * Once without a reason and once with the words of a refusal.
 */
export const FailedView = () => (
  <>
    <Failed />
    <Failed refusal="该商品已被商家删除" />
  </>
)

/**
 * `item` must be the object from `list`, because the row handed back is taken out by identity.
 * After the third deletion the map is empty and nothing is drawn.
 */
export function SwipeDeleteRow() {
  const [list, setList] = useState(rows(3))
  return list.map((row) => (
    <Swipe
      key={row.id}
      item={row}
      btnType={1}
      rightBtnWidth={210}
      backgroundColor={color.containerColor}
      onPressDeleteItem={(gone) => setList(list.filter((other) => other !== gone))}
    >
      <Text style={[look.body, styles.line, { marginHorizontal: SW(30) }]}>第 {row.id} 行，向左滑动删除</Text>
    </Swipe>
  ))
}

/**
 * One selection is shared by the button, the rows and the bar: the button switches editing, the
 * rows take part in the choice, and the bar hands the chosen rows to `onDelete`.
 */
export function EditBar() {
  // Held in state so that the row objects last between draws; `includes` in `onDelete` compares
  // them by identity.
  const [left, setLeft] = useState(() => rows(3))
  // Given `left` and not the first three rows, so the selection works on what remains after a
  // deletion.
  const selection = useRowSelection({ groupList: left, keyOf: ({ id }) => id })
  return (
    <>
      <OutlinedPill
        title={selection.isEditing ? '完成' : '编辑'}
        onPress={() => selection.setEditing(!selection.isEditing)}
      />
      {left.map((row) => (
        <SelectableRow key={row.id} selection={selection} row={row}>
          <Text style={[look.body, styles.line]}>第 {row.id} 行</Text>
        </SelectableRow>
      ))}
      <Bar
        selection={selection}
        hint="请选择"
        onDelete={(gone) => setLeft(left.filter((row) => !gone.includes(row)))}
      />
    </>
  )
}

/**
 * The index starts at 0 and the ids at 1. The names run from two to eight characters, to show how
 * a narrow column treats a long one.
 */
const CLASSES = ['热食', '饮料', '牛奶乳品', '进口休闲零食礼盒', '速食', '水果'].map((classify_name, id) => ({
  goods_classify_1_id: id + 1,
  classify_name,
}))

/**
 * Keeps the whole class and not its id, so the text beside the column can read the name without a
 * search.
 */
export function ClassColumn() {
  const [chosen, setChosen] = useState(CLASSES[0])
  return (
    <View style={styles.beside}>
      <Classes classes={CLASSES} chosen={chosen} onChoose={setChosen} style={{ height: SH(400) }} />
      <Text style={[look.body, styles.line]}>{chosen.classify_name}</Text>
    </View>
  )
}

/**
 * Twenty-six groups of three texts, such as 'A 组第 1 行': 78 entries, enough to make jumping by
 * letter worthwhile.
 */
const ALPHABET = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((name) => ({
  name,
  list: rows(3).map(({ id }) => `${name} 组第 ${id} 行`),
}))

/**
 * The entries are plain strings, so `labelOf` returns them as they are and `toast` can serve as
 * the handler itself.
 */
export const IndexedList = () => (
  <View style={styles.screen}>
    <Indexed data={ALPHABET} labelOf={(row) => row} onChoose={toast} />
  </View>
)

/**
 * `screen` bounds the height of the lists, without which they would grow with their rows and have
 * nothing to scroll.
 */
const styles = StyleSheet.create({
  beside: { flexDirection: 'row', gap: SW(30), backgroundColor: color.white },
  line: { lineHeight: lineOf(SH(100)) },
  screen: { height: SH(900) },
  header: { height: SW(240), backgroundColor: color.themeColor },
  offset: { marginHorizontal: SW(30), marginVertical: SW(12) },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: SW(30),
    marginTop: SW(20),
    padding: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  picture: { width: SW(120), marginRight: SW(24), borderRadius: SW(12), backgroundColor: color.inputBackground },
})
