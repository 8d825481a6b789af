import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { Pressable } from '../../platform/Pressable'
import { color, CommonStyles } from '../../styles'
import { lineOf, screenW, SH, ST, SW } from '../../utils/ScreenUtils'
import type { Id } from '../../utils/values'
import { Text } from '../basics/Text'
import { Icon } from '../media/Picture'

interface Tab {
  text: string
  isActive: boolean
  /** A picture after the text. */
  icon?: string
  /** What waits behind the tab. */
  count?: Id
}

/** What sets one kind of row apart from the others. */
interface Look {
  row?: ViewStyle
  tab?: ViewStyle
  text?: TextStyle
  active?: TextStyle
  /** Under the active tab. */
  line?: ViewStyle
  pressed?: ViewStyle
}

interface RowProps {
  tabs: Tab[]
  look: Look
  onPress(position: number): void
}

/** Tabs side by side. Where they are wider than the screen they scroll, and the active one comes into view. */
export function TabRow({ tabs, look, onPress }: RowProps) {
  const row = useRef<ScrollView>(null)
  const middles = useRef<number[]>([])
  const active = tabs.findIndex((tab) => tab.isActive)
  useEffect(() => showMiddle(row.current, middles.current[active]), [active])

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, look.row]}
    >
      {tabs.map(({ text, isActive, icon, count }, i) => (
        <Pressable
          key={i}
          role="tab"
          aria-selected={isActive}
          style={({ pressed }) => [styles.tab, look.tab, pressed && [styles.pressed, look.pressed]]}
          onPress={() => onPress(i)}
          onLayout={({ nativeEvent: { layout } }) => {
            middles.current[i] = layout.x + layout.width / 2
            if (isActive) showMiddle(row.current, middles.current[i])
          }}
        >
          <View>
            <View style={styles.label}>
              <Text numberOfLines={1} style={[styles.text, look.text, isActive && [styles.active, look.active]]}>
                {text}
              </Text>
              {!!icon && <Icon picture={icon} width={13} height={16} style={styles.icon} />}
            </View>
            <View style={[styles.line, look.line, !isActive && styles.hidden]} />
            {Number(count) > 0 && (
              <Text numberOfLines={1} style={[CommonStyles.TextTenFontI, styles.count]}>
                {count}
              </Text>
            )}
          </View>
        </Pressable>
      ))}
    </ScrollView>
  )
}

/** Scrolls a place of the row to the middle of the screen, or as far as the row goes. */
const showMiddle = (row: ScrollView | null, place = 0) => row?.scrollTo({ x: place - screenW / 2 })

interface TypeTabs<Key> {
  TopTabList: { type_id: Key; type_name: string; total_num?: Id }[]
  /** The `type_id` of the active tab. */
  activeIndex?: Id
  handleClick(type_id: NoInfer<Key>): void
}

const TypeRow = <Key extends Id>({ TopTabList, activeIndex, handleClick, look }: TypeTabs<Key> & { look: Look }) => (
  <TabRow
    look={look}
    tabs={TopTabList.map(({ type_id, type_name, total_num }) => ({
      text: type_name,
      isActive: String(type_id) === String(activeIndex),
      count: total_num,
    }))}
    onPress={(position) => handleClick(TopTabList[position].type_id)}
  />
)

const largeGrey = { fontSize: ST(32), color: color.textGrayColorTwo }
const thin = { height: SH(2) }
const packed = (gap: number) => ({ justifyContent: 'flex-start', columnGap: SW(gap - 24) }) as const

const large = {
  row: { justifyContent: 'space-around' },
  text: { ...largeGrey, lineHeight: lineOf(SH(55)) },
  line: { alignSelf: 'center', width: SW(78) },
} as const
export const TopTabList = <Key extends Id>(tabs: TypeTabs<Key>) => <TypeRow {...tabs} look={large} />

const fromLeft = { row: packed(50), line: thin }
const spread = { line: thin }
/** Its tabs start at the left, or with `layWay` spread over the width. */
export const TopTabRow = <Key extends Id>({ layWay, ...tabs }: TypeTabs<Key> & { layWay?: boolean }) => (
  <TypeRow {...tabs} look={layWay ? spread : fromLeft} />
)

const dark = {
  row: { justifyContent: 'space-around', paddingHorizontal: 0 },
  text: largeGrey,
  active: { color: color.textGrayColor },
  line: thin,
} as const
export const TypeTabBar = <Key extends Id>(tabs: TypeTabs<Key>) => <TypeRow {...tabs} look={dark} />

const short = { ...dark, line: { alignSelf: 'center', width: SW(64) } } as const
interface TextTabs {
  array: string[]
  /** The place of the active tab, from 1. */
  praise_type?: number
  handleChangeTab?(place: number): void
}
/** Tabs that are known by their place. */
export const TextTabBar = ({ array, praise_type = 1, handleChangeTab }: TextTabs) => (
  <TabRow
    look={short}
    tabs={array.map((text, i) => ({ text, isActive: i + 1 === praise_type }))}
    onPress={(i) => handleChangeTab?.(i + 1)}
  />
)

/** Sizes in design units. */
interface Underline {
  lineWidth: number
  lineHeight: number
  /** Between text and line. */
  lineTop?: number
  boxHeight: number
  /** Above the tabs. */
  marginTopBox?: number
}
export const UnderlineTabBar = <Key extends Id>({
  lineWidth,
  lineHeight,
  lineTop = 6,
  boxHeight,
  marginTopBox,
  ...tabs
}: TypeTabs<Key> & Underline) => (
  <TypeRow
    {...tabs}
    look={{
      row: { height: SH(boxHeight) },
      tab: marginTopBox === undefined ? undefined : { justifyContent: 'flex-start', paddingTop: SH(marginTopBox) },
      text: { color: color.textGrayColorTwo, lineHeight: lineOf(SH(34)) },
      active: { fontSize: ST(34) },
      line: { alignSelf: 'center', width: SW(lineWidth), height: SH(lineHeight), marginTop: SH(lineTop) },
    }}
  />
)

const counted = { row: { ...packed(66), height: SH(96) }, text: { lineHeight: lineOf(SH(52)) } }
/** Tabs with the number of what waits behind them. */
export const CountTabStrip = <Key extends Id>(tabs: TypeTabs<Key>) => <TypeRow {...tabs} look={counted} />

const scrolled = { row: packed(78), text: { color: color.textGrayColorFirst }, active: { fontSize: ST(34) } }
/** The kinds or states of what a list holds, however many the server has. */
export const ScrollTabBar = <Key extends Id>(tabs: TypeTabs<Key>) => <TypeRow {...tabs} look={scrolled} />

/** The headings over a list by which it is filtered or sorted. */
export const headings = { row: { height: SH(72) }, text: { fontSize: ST(24) }, line: { height: 0 } }
const still = { ...headings, pressed: { opacity: 1 } }

interface Statuses<Key> {
  status: {
    id: Key
    title: string
    /** 1 marks the active one. */
    isSelect?: number
    icon?: string
  }[]
  handleClick(id: NoInfer<Key>): void
}
export const StatusTabBar = <Key extends Id>({ status, handleClick }: Statuses<Key>) => (
  <TabRow
    look={still}
    tabs={status.map(({ title, isSelect, icon }) => ({ text: title, isActive: isSelect === 1, icon }))}
    onPress={(position) => handleClick(status[position].id)}
  />
)

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: color.white },
  row: { flexGrow: 1, justifyContent: 'space-between', height: SH(86), paddingHorizontal: SW(18) },
  // The space around a tab takes presses too.
  tab: { justifyContent: 'center', paddingHorizontal: SW(12) },
  pressed: { opacity: 0.5 },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: ST(28), lineHeight: lineOf(SH(48)), color: color.textGrayColor },
  active: { fontWeight: '700', color: color.themeColor },
  icon: { marginLeft: SW(10) },
  line: { height: SH(4), borderRadius: SH(4), backgroundColor: color.themeColor },
  hidden: { opacity: 0 },
  count: {
    position: 'absolute',
    top: SH(-10),
    left: '100%',
    minWidth: SH(30),
    height: SH(30),
    marginLeft: SW(-8),
    paddingHorizontal: SW(8),
    borderRadius: SH(15),
    overflow: 'hidden',
    backgroundColor: color.littleRed,
    lineHeight: lineOf(SH(30)),
    textAlign: 'center',
  },
})
