/*
 * Shows the bars that stand at the top and bottom of pages, with short, long, numeric and text
 * values to try their layout. The exports carry the components' own names, which is why the
 * imports are renamed. Bars that show a choice get it from state kept in the sample around them,
 * and hand the next choice back through a callback; others answer a press with a toast or do
 * nothing.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { BottomBar as Bottom } from '@/components/bars/BottomBar'
import { CommentBar as Commented, Counted } from '@/components/bars/CommentBar'
import { BarSign, CollectSign, DetailBar as Detail } from '@/components/bars/DetailBar'
import { FilterBar as Filters, FilterHeading } from '@/components/bars/FilterBar'
import { FilterOptionPanel as Options } from '@/components/bars/FilterOptionPanel'
import { KeywordSearchBar as Keywords } from '@/components/bars/KeywordSearchBar'
import { PageHeader as Header } from '@/components/bars/PageHeader'
import { ResetConfirmBar as ResetConfirm } from '@/components/bars/ResetConfirmBar'
import { SearchBar as Search } from '@/components/bars/SearchBar'
import { SearchInputBar as SearchInput } from '@/components/bars/SearchInputBar'
import { SortHeader as Sort } from '@/components/bars/SortHeader'
import * as tabs from '@/components/bars/tabs'
import { SectionedPage as Sectioned } from '@/components/basics/SectionedPage'
import { Text } from '@/components/basics/Text'
import { LikeBurst } from '@/components/buttons/LikeBurst'
import { PictureButton } from '@/components/buttons/PictureButton'
import { toast } from '@/platform/overlays'
import { menuSets } from '@/store/menus'
import { color, look } from '@/styles'
import { ListSearchBar as ListSearch } from '@/Views/MoxAdvertise/components/ListSearchBar'

/**
 * Few tabs of equal length, against which `MANY` sets more tabs of unequal length.
 */
const HOUSES = tabs.tabsOf('二手房屋', '出租房屋', '商业地产', '生意转让')
const MANY = tabs.tabsOf('全部', '待支付', '待发货', '待收货', '待使用', '一个很长很长的名字', '退款/售后')

/**
 * Each header lies on a ground of its own: the first type on the theme's colour, the second on
 * white. The long title has to share its line with the link on the right.
 */
export const PageHeader = () => (
  <>
    <View style={{ backgroundColor: color.themeColor }}>
      <Header showLeftBtn type={1} navTitle="店主中心" />
    </View>
    <View style={{ backgroundColor: color.white }}>
      <Header showLeftBtn type={2} navTitle="一个很长很长的标题，长到一行也放不下">
        <Text style={look.link}>管理</Text>
      </Header>
    </View>
  </>
)

/**
 * The three lists share one index, so a press in one moves the others too. The second has just two
 * tabs and gets the index as text; choosing the fourth tab elsewhere hands it '3', which none of
 * its tabs has.
 */
export function TopTabList() {
  const [kind, setKind] = useState(0)
  // Tries a zero, a count of three digits and a zero as text. The array has five entries for seven
  // tabs, so the last two get an undefined count.
  const counted = MANY.map((tab, i) => ({ ...tab, total_num: [0, 1, 120, '0', 12][i] }))
  return (
    <>
      <tabs.TopTabList TopTabList={HOUSES} activeIndex={kind} handleClick={setKind} />
      <tabs.TopTabList TopTabList={HOUSES.slice(0, 2)} activeIndex={String(kind)} handleClick={setKind} />
      <tabs.TopTabList TopTabList={counted} activeIndex={kind} handleClick={setKind} />
    </>
  )
}

/**
 * `i % 3 > 0` marks the second and third headings: 1 and 2 leave a remainder, 0 and 3 do not.
 */
export const FilterBar = () => (
  <Filters>
    {['区域', '临禾区青澜街道', '7000-8500元', '更多'].map((title, i) => (
      <FilterHeading key={title} title={title} isActive={i % 3 > 0} onPress={() => toast(title)} />
    ))}
  </Filters>
)

/**
 * The first bar has its second item active; -1 is no item's index, so the second bar has none.
 */
export const BottomBar = () => (
  <View style={{ gap: 60, paddingTop: 40 }}>
    <Bottom items={menuSets.advertiseJobBottomData} activeIndex={1} onPress={({ title }) => toast(title)} />
    <Bottom items={menuSets.gigmarketBottomPeopleData} activeIndex={-1} onPress={({ title }) => toast(title)} />
  </View>
)

/**
 * The first four headings carry a `sort` from -1 to 2, the last has a panel instead. That one
 * counts as open as long as it is the chosen one, index 4.
 */
export function SortHeader() {
  const [chosen, setChosen] = useState(0)
  const list = [
    { name: '综合', sort: -1 },
    { name: '价格', sort: 0 },
    { name: '销量', sort: 1 },
    { name: '距离', sort: 2 },
    { name: '类别', hasChild: true, isOpen: chosen === 4 },
  ]
  // `isSelect` is derived from the one index at each render, so two headings can't be selected at
  // once.
  return <Sort list={list.map((heading, i) => ({ ...heading, isSelect: i === chosen }))} handleClickTab={setChosen} />
}

/**
 * A heading and the panel it opens, which work on the same two states. `name` is both the
 * heading's title and the mark of the selected option, so choosing one updates the two together.
 * The panel is a sibling after the text in a flexible box, so it can be seen covering what lies
 * below the heading.
 */
export function FilterOptionPanel() {
  const [name, choose] = useState('综合')
  const [isOpen, setOpen] = useState(true)
  const options = ['综合', '最新', '最热', '求购', '一个很长很长的名字，长到一行也放不下，长到一行也放不下']
  return (
    <View style={{ height: 420 }}>
      <Sort list={[{ name, hasChild: true, isOpen, isSelect: true }]} handleClickTab={() => setOpen(!isOpen)} />
      <View style={{ flex: 1 }}>
        <Text style={[look.body, { padding: 15 }]}>下面的列表</Text>
        {isOpen && (
          <Options
            list={options.map((one) => ({ name: one, isSelect: one === name }))}
            handleClickPanel={(option) => {
              // Choosing also closes the panel; closing it in another way keeps the earlier name.
              choose(option.name)
              setOpen(false)
            }}
            closeModal={() => setOpen(false)}
          />
        )}
      </View>
    </View>
  )
}

export const ResetConfirmBar = () => <ResetConfirm handleRest={() => {}} handleSure={() => {}} />

/**
 * Each search is added to those before, repeated ones too, so the text shows how often `searchTo`
 * was called: two searches for 米 give `米、米`. The second bar is there for its look without a
 * shadow.
 */
export function SearchBar() {
  const [found, setFound] = useState<string[]>([])
  return (
    <>
      <Search searchTo={(text) => setFound([...found, text])}>
        <Text>{found.join('、')}</Text>
      </Search>
      <Search removeShadow searchTo={() => {}} />
    </>
  )
}

export const ListSearchBar = () => <ListSearch onSubmitEditingHandle={(text) => toast(`搜索：${text}`)} />

/**
 * The bar's three callbacks feed state that is visible here. `said` holds the last thing the bar
 * reported, whether a search or a change of layout, so the later report replaces the earlier.
 */
export function SearchInputBar() {
  // Changed only by the word below the bar, which shows how the bar takes a text from outside.
  // Pressing that word again sets the same value and causes no change.
  const [value, setValue] = useState('')
  const [isOpen, setIsOpen] = useState(false)
  const [said, setSaid] = useState('')
  return (
    <View>
      <SearchInput
        value={value}
        modName="二手市场"
        supportRow
        iconStatus={isOpen}
        handleClick={() => setIsOpen(!isOpen)}
        handleSearch={(text) => setSaid(`搜索：${text}`)}
        handleChangeLayout={setSaid}
      />
      <Text role="button" onPress={() => setValue('自行车')}>
        自行车
      </Text>
      <Text testID="said">{said}</Text>
    </View>
  )
}

export const KeywordSearchBar = () => <Keywords searchTo={() => toast('去搜索')} />

/**
 * Lays out the bar with four, three, two, one and no signs beside one or two buttons, since these
 * share the width. The signs are made once as elements and used in several bars; the collect signs
 * share one state and therefore change together.
 */
export function DetailBar() {
  const [is_collect, setCollected] = useState(2)
  const press = () => toast('点了')
  const share = <BarSign title="分享" picture="/zorGroup/share.png" onPress={press} />
  // The flag is 1 or 2, so `3 - is_collect` swaps them: 2 becomes 1, and 1 becomes 2.
  const collect = <CollectSign is_collect={is_collect} onPress={() => setCollected(3 - is_collect)} />
  const phone = <BarSign title="电话聊聊" picture="/MoxAdvertise/home/telIcon.png" onPress={press} />
  const chat = { title: '在线聊聊', ground: color.orange, onPress: press }
  // Spread in the second bar with other colours, so the same long title and price stand side by
  // side in both looks.
  const buy = { title: '一个很长很长的名字', price: '1280.00', onPress: press }
  return (
    <View style={{ gap: 12 }}>
      <Detail buttons={[chat, { title: '投递简历', onPress: press }]}>
        {share}
        {collect}
        {phone}
      </Detail>
      <Detail buttons={[{ ...buy, ground: '#E3F9FC', ink: color.textGrayColor }, buy]}>
        {share}
        {collect}
        {share}
        {collect}
      </Detail>
      <Detail buttons={[{ title: '已下架' }]}>
        {collect}
        <BarSign title="一个很长很长的名字" picture="/zorGroup/report2.png" onPress={press} />
      </Detail>
      <Detail buttons={[chat, { title: '一个很长很长的名字', onPress: press }]}>{share}</Detail>
      <Detail buttons={[chat, { title: '拨打电话', onPress: press }]} />
    </View>
  )
}

/**
 * The first count is text and has five digits, the second follows from the like.
 */
export function CommentBar() {
  // Starts at 2, not liked, so the count `2 - is_praise` is 0; a press makes it 1 and the count 1.
  const [is_praise, setLiked] = useState(2)
  return (
    <Commented onWrite={() => toast('写评论')}>
      <Counted count="12180">
        <PictureButton label="评论" picture="/zorGroup/comment.png" onPress={() => {}} />
      </Counted>
      <Counted count={2 - is_praise}>
        <LikeBurst info={{ is_praise }} handleClick={() => setLiked(3 - is_praise)} />
      </Counted>
    </Commented>
  )
}

/**
 * Has a set height, so that a section's length doesn't depend on its text.
 */
const block = (name: string, height: number) => <Text style={[look.title, { height, padding: 15 }]}>{name}</Text>

/**
 * The blocks add up to 400 + 200 + 700 + 200 = 1500 in a box 500 high, so there is enough to
 * scroll. The middle section is taller than the box and the last is shorter, which tries the tabs'
 * marking at both extremes.
 */
export const SectionedPage = () => (
  <View style={{ height: 500 }}>
    <Sectioned
      sections={[
        { tab: '温馨提示', content: block('温馨提示', 200) },
        { tab: '商品详情', content: block('商品详情', 700) },
        { tab: '用户评价', content: block('用户评价', 200) },
      ]}
    >
      {block('向上滑动', 400)}
    </Sectioned>
  </View>
)
