/*
 * Shows ranking lists under tabs, with the user's own entry in a bar below. The level decides
 * between the boards of shopkeepers and those of teams, and the chosen tab picks both the request
 * and the figure shown in each row. The user's entry comes beside the list in the same answer, so
 * the bar changes together with the board.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { tabsOf, TopTabList } from '@/components/bars/tabs'
import { Paragraph } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { card } from '@/components/cards/listing'
import { PagedList } from '@/components/lists/PagedList'
import { Photo } from '@/components/media/Picture'
import { usePagedList } from '@/hooks/usePagedList'
import { useShellTitle } from '@/hooks/useShellTitle'
import { color, CommonStyles, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, isOne, type Id } from '@/utils/values'

type Figure = 'money' | 'share_num' | 'invite_num' | 'team_man_num'
/**
 * Everything is optional, so that an empty object can stand in for the user's own entry.
 */
type Entry = Partial<Record<'user_rank' | Figure, Id> & Record<'user_pic' | 'shopkeeper_name', string>>

/**
 * The order is shared with the two lists of requests below, since one index picks from both. Index
 * 1, for example, takes `share_num` here and `shareTopList` or `teamShareTopList` there. The team
 * size comes last because only teams have a request for it.
 */
const BOARDS: { name: string; label: string; figure: Figure }[] = [
  { name: '佣金', label: '佣金金额：', figure: 'money' },
  { name: '分享次数', label: '分享次数：', figure: 'share_num' },
  { name: '邀请次数', label: '邀请次数：', figure: 'invite_num' },
  { name: '团队人数', label: '团队人数：', figure: 'team_man_num' },
]
/**
 * These are called as elements of an array, which makes the array their `this`, so they must not
 * depend on `HomeApi` being it.
 */
const { moneyTopList, shareTopList, inviteTopList } = HomeApi
const { teamMoneyTopList, teamShareTopList, teamInviteTopList, teamManTopList } = HomeApi
const ofShopkeepers = [moneyTopList, shareTopList, inviteTopList]
const ofTeams = [teamMoneyTopList, teamShareTopList, teamInviteTopList, teamManTopList]

/** Where the user stands among the shopkeepers, or a leader's team among the teams. */
export default function ShopkeeperRanking({ level }: { level?: Id }) {
  const isLeader = isOne(level)
  useShellTitle(isLeader ? undefined : '个人排行榜')
  const [at, setAt] = useState(0)
  // The request is chosen by `isLeader` and `at`, so both are dependencies: pages of two boards
  // must not mix in one list.
  const ranking = usePagedList(
    (page, limit) => (isLeader ? ofTeams : ofShopkeepers)[at]<Entry[], { login_user?: Entry }>({ page, limit }),
    [isLeader, at],
  )
  // Cut to the three boards that have a request for single shopkeepers; a fourth tab would find no
  // function to call.
  const boards = isLeader ? BOARDS : BOARDS.slice(0, ofShopkeepers.length)
  const board = boards[at]
  // Without an entry of the user the bar is still drawn, with its label but no figures.
  const { login_user: own = {} } = ranking.beside
  // A press on the active tab starts its list over. Setting the same index again would change no
  // state, and so do nothing.
  return (
    <View style={CommonStyles.container}>
      <TopTabList
        TopTabList={tabsOf(...boards.map(({ name }) => name))}
        activeIndex={at}
        handleClick={(next) => (next === at ? ranking.restart() : setAt(next))}
      />
      <PagedList
        {...ranking}
        skeleton={
          <View style={styles.loading}>
            <Paragraph widths={[60, 30]} />
          </View>
        }
        renderList={({ item }) => <Row entry={item} board={board} />}
      />
      <View style={styles.own}>
        <Row entry={own} board={board}>
          <Text style={look.hint}>您的当前排名：{own.user_rank}</Text>
        </Row>
      </View>
    </View>
  )
}

/**
 * A Map compares keys strictly and ranks may come as text, hence the `int` at the lookup. Rank 2
 * gets the second colour; rank 4 finds none and falls back to grey.
 */
const MEDALS = new Map([
  [1, color.numBoxColorTwo],
  [2, color.blue_2],
  [3, color.themeColor],
])

interface RowProps {
  entry: Entry
  board: (typeof BOARDS)[number]
  /** Below the name. */
  children?: ReactNode
}

/**
 * What the destructuring leaves in `figures` is just the figures, so `board.figure` can pick the
 * one that belongs to the tab: `money` on the first board.
 */
const Row = ({ entry: { user_rank, user_pic, shopkeeper_name, ...figures }, board, children }: RowProps) => (
  <View style={[card.row, card.hairline, styles.row]}>
    <Text style={[look.heading, styles.rank, { color: MEDALS.get(int(user_rank)) ?? color.textGrayColor }]}>
      {user_rank}
    </Text>
    <Photo uri={user_pic} style={styles.face} />
    <View style={styles.names}>
      <Text numberOfLines={1} style={look.cardTitle}>
        {shopkeeper_name ?? '\u3000' /* as high as a name, or the bar would jump */}
      </Text>
      {children}
    </View>
    <Text style={look.secondary}>
      {board.label}
      {figures[board.figure]}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  loading: { padding: SW(30) },
  row: { alignItems: 'center', paddingHorizontal: SW(30) },
  rank: { minWidth: SW(52), textAlign: 'center' },
  face: { width: SW(72), height: SW(72), borderRadius: SW(36) },
  names: { flex: 1, minWidth: 0, gap: SW(4) },
  own: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.borderBottomColor },
})
