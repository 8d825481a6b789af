/*
 * Searches within one service line and draws the records with that line's own card. The line in
 * use selects the entry of `lines` that supplies request and card, and also the past and popular
 * words on offer. Nothing is searched until `search` sets `isAsked`; `selectModule` clears it
 * again, so a newly chosen line starts from its words. The grid and the menu choose from the same
 * entries, and one state keeps them from being open together.
 */
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { SearchInputBar, type SearchInputBarRef } from '@/components/bars/SearchInputBar'
import { Text } from '@/components/basics/Text'
import { ShopPlaceholder } from '@/components/cards/ShopCard'
import { Chip, Chips } from '@/components/forms/Chip'
import { PagedList } from '@/components/lists/PagedList'
import { Icon } from '@/components/media/Picture'
import { getModuleName, isOpenModule, type Switches } from '@/components/modules/ModuleHelpers'
import { useFilter } from '@/hooks/useFilter'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad, useRows } from '@/hooks/useLoad'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { convert, ModuleType, SearchModule } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { useErrandIdentity, useGrab } from '@/Views/MoxTakeDelivery'
import { homeOrder, lineOrder, lines } from './lines'
import { NO_MODULES, SearchModuleGrid, SearchModuleMenu, type SearchEntry } from './moduleChoosers'

interface Keyword {
  keywords: string
}

/** Searches one service line at a time, and shows what it finds as that line does. */
export default function SmSearch({ fromPage = 0 }: { fromPage?: Id }) {
  // No `fromPage`, or 0, means the home page: its order of lines applies and the grid opens first.
  // Any other number is the line to start with.
  const isFromHome = !int(fromPage)
  const bar = useRef<SearchInputBarRef>(null)
  const { entries, isKnown } = useOpenModules(isFromHome ? homeOrder : lineOrder)
  const [chosen, setChosen] = useState(int(fromPage))
  const [chooser, setChooser] = useState<'grid' | 'menu' | false>(isFromHome && 'grid')
  // If the chosen line is not among the open ones, the first open one takes its place. With no
  // line open, `id` is undefined, which holds back the words and the search.
  const { id, name } = entries.find((entry) => entry.id === chosen) ?? entries.at(0) ?? {}

  const isSignedIn = useIsSignedIn()
  // Whoever lacks these can search all the same, also when their login has run out.
  const past = useRows(() => quietly(() => CommonApi.searchHistoryList<Keyword[]>({ module_type: id })), [id], {
    when: !!id && isSignedIn,
  })
  // Needs no login, unlike the history. The line's id travels as `name` here and as `module_type`
  // there.
  const hot = useRows(() => quietly(() => CommonApi.hotSearchList<Keyword[]>({ name: id })), [id], { when: !!id })
  // Loaded for the jobs line alone; the status reaches the card through `known`.
  const { data: user } = useLoad(() => quietly(() => CommonApi.userInfo<{ shopkeeper_examine_status: Id }>({})), [], {
    when: id === SearchModule.jobs && isSignedIn,
  })

  const [isAsked, setIsAsked] = useState(false)
  const [filter, change] = useFilter({ keywords: '' })
  const found = usePagedList(
    async (page, limit) => {
      // `when` guarantees an id here. The request and the card's code are fetched side by side,
      // and the page is complete once both have come, so rows don't arrive before the component
      // that draws them. What else the line defines comes out again in `found.beside`.
      const { ask, card, ...line } = lines[id!]
      const [answer, { default: Card }] = await Promise.all([ask({ page, limit, ...filter.fields }), card()])
      return { ...answer, ...line, Card }
    },
    [id, filter],
    { when: !!id && isAsked, id: idOf },
  )
  // Undefined until the first answer, which is why `renderList` tests `Card` before using it.
  const { Card, kind, isBoxed } = found.beside

  const { identity, openTask } = useErrandIdentity({ when: id === SearchModule.errands })
  const grab = useGrab(found.refresh)

  // The layout is remembered across lines but counts for second-hand goods only: after choosing
  // 'row' there, another line still shows one column, and coming back shows two.
  const hasGrid = id === SearchModule.secondHand
  const [lay, setLay] = useState('column')
  const isGrid = hasGrid && lay === 'row'

  /** Without a word, by the last one. */
  function search(word: { keywords?: string } = {}) {
    if (!id) return tellNoModules()
    setChooser(false)
    setIsAsked(true)
    change(word)
  }
  // Writes the tapped word into the bar as well, so the bar shows what the results belong to.
  function searchWord(keywords: string) {
    Keyboard.dismiss()
    bar.current?.setText(keywords)
    search({ keywords })
  }
  // Clearing `isAsked` matters: otherwise the changed `id` would at once search the new line for
  // the old word.
  function selectModule(entry: SearchEntry) {
    setChosen(entry.id)
    setChooser(false)
    setIsAsked(false)
    bar.current?.toFocus()
  }

  const { shopkeeper_examine_status } = user
  // One set of props for the cards of all lines; each card picks out what it needs.
  const known = { kind, isGrid, shopkeeper_examine_status, ...identity, openTask, grab }
  const choices = { list: entries, modName: name, handleClick: selectModule, closeModal: () => setChooser(false) }
  // The notice for no results replaces the list only after a successful, empty answer. Before a
  // search, or when one fails with no rows to show, the header offers the past and popular words
  // instead.
  return (
    <>
      <SearchInputBar
        ref={bar}
        modName={name}
        iconStatus={chooser === 'menu'}
        supportRow={hasGrid}
        handleClick={() => (id ? setChooser('menu') : tellNoModules())}
        handleType={() => setChooser(false)} // or a late grid would open over it
        handleSearch={(text) => (text.trim() ? search({ keywords: text }) : toast('请输入关键字'))}
        handleChangeLayout={setLay}
      />
      {found.state === 'ready' && !found.groupList.length ? (
        <NothingFound />
      ) : (
        <PagedList
          {...found}
          column={isGrid ? 2 : 1}
          columnStyle={styles.pair}
          contentContainerStyle={styles.list}
          _onRefresh={() => search()}
          skeleton={<ShopPlaceholder />}
          ListHeaderComponent={
            found.state === 'waiting' || (found.state === 'failed' && !found.groupList.length) ? (
              <View style={styles.words}>
                <Keywords title="历史搜索" rows={past.data} onPress={searchWord} />
                <Keywords title="热门搜索" rows={hot.data} onPress={searchWord} />
              </View>
            ) : null
          }
          renderList={({ item }) => (
            <View style={isBoxed && !isGrid && styles.boxed}>
              {Card && <Card record={item as object} {...known} />}
            </View>
          )}
        />
      )}
      <SearchModuleGrid {...choices} modalVisible={isKnown && chooser === 'grid'} />
      <SearchModuleMenu {...choices} modalVisible={chooser === 'menu'} />
    </>
  )
}

function tellNoModules() {
  toast(NO_MODULES)
  emitEvent(AppEvents.TRIED_AGAIN) // the platform may only have refused to say which are open
}

/** Until the platform has said which of its lines are open, all are. */
function useOpenModules(order: number[]) {
  const { state, code, data } = useLoad(() => CommonApi.appModuleSwitch<Switches>(), [])
  // A failure with a code means that the platform answered and refused, so no line is offered. A
  // failure without one says nothing about the lines, and all stay on offer.
  const isRefused = state === 'failed' && code !== undefined
  // The switches and the names go by `ModuleType`, while the rest of the screen uses
  // `SearchModule` ids, so each id is converted for the lookup and returned unchanged. An id put
  // into `order` needs a counterpart in both.
  const entries = order
    .map((id) => ({ id, type: convert(id, SearchModule, ModuleType)! }))
    .filter(({ type }) => (state === 'ready' ? isOpenModule(type, data) : !isRefused))
    .map(({ id, type }) => ({ id, name: getModuleName(type) }))
  // A failed load counts as known too, or the grid would stay hidden after it.
  return { entries, isKnown: state !== 'loading' }
}

/**
 * With no words the heading goes as well. The index serves as key because the same word may occur
 * twice.
 */
function Keywords({ title, rows, onPress }: { title: string; rows: Keyword[]; onPress(keywords: string): void }) {
  if (!rows.length) return null
  return (
    <>
      <Text role="heading" style={look.heading}>
        {title}
      </Text>
      <Chips>
        {rows.map(({ keywords }, i) => (
          <Chip key={i} label={keywords} role="button" onPress={() => onPress(keywords)} />
        ))}
      </Chips>
    </>
  )
}

const NothingFound = () => (
  <View style={styles.nothing}>
    <Icon picture="/scondHandMarket/empty.png" width={202} height={156} />
    <Text style={look.hint}>暂未找到相关内容，换个关键词词试试吧~</Text>
  </View>
)

const LINES_IDS = 'job_id company_id goods_id service_id shop_id discuss_id order_id notice_id'
/**
 * `idOf` joins all these fields, and a missing one leaves an empty place: goods 7 of type 2 become
 * ',,7,,,,,,,2,'. A shop 7 has its number at another place, and the types keep apart records whose
 * ids are equal.
 */
const IDS = [...LINES_IDS.split(' '), 'id', 'type', 'service_type']

/** Records of several kinds stand in one list, each with an id of its own name. */
const idOf = (row: unknown) => IDS.map((field) => (row as Record<string, Id>)[field]).join()

const styles = StyleSheet.create({
  words: { gap: SW(24), paddingVertical: SW(10), paddingHorizontal: SW(30) },
  list: { paddingTop: SW(20) },
  boxed: { marginHorizontal: SW(30), marginBottom: SW(20) },
  pair: { justifyContent: 'space-between', marginHorizontal: SW(30), marginBottom: SW(20) },
  nothing: { alignItems: 'center', gap: SW(30), marginTop: SH(200) },
})
