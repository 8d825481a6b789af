import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { Paragraph } from '../../../components/basics/Placeholders'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { card, Cut, Gap, Line } from '../../../components/cards/listing'
import { PagedList } from '../../../components/lists/PagedList'
import { usePagedList } from '../../../hooks/usePagedList'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { convert, HouseListKind, HouseRouteKind } from '../../../utils/numberings'
import { SH, SW } from '../../../utils/ScreenUtils'
import { int, type Id } from '../../../utils/values'
import { HouseIdentity } from '../codes'
import { useKindTabs } from '../components/useKindTabs'

const { secondHandHome, rental, commercial, transfer } = HouseRouteKind

interface Placement {
  title: string
  position: Id
  total_days: Id
  /** In yuan. */
  total_money: Id
  end_time: string
}

/** The places at the top of the lists that a user, or with another `userType` an agent or an agency, has bought. */
export default function HousingTop({ userType = HouseIdentity.user }: { userType?: Id }) {
  const [kind, tabs] = useKindTabs([secondHandHome, rental, commercial, transfer])
  const type = convert(kind, HouseRouteKind, HouseListKind)
  const isUser = int(userType) === HouseIdentity.user
  const placements = usePagedList(
    (page, limit) =>
      (isUser ? HouseAgencyApi.userHouseTopList : HouseAgencyApi.IntermediaryHouseTopList)<Placement[]>({
        page,
        limit,
        type,
      }),
    [isUser, type],
    { onReturn: true },
  )

  return (
    <View style={styles.ground}>
      <PagedList
        {...placements}
        bar={tabs}
        skeleton={
          <View style={[card.column, styles.card]}>
            <Paragraph widths={[80, 60, 40]} />
          </View>
        }
        renderList={({ item }) => <PlacementCard placement={item} />}
      />
      <View style={styles.foot}>
        <GuardedButton title="新增" uploadTo={() => NavigationService.navigate('MoxHouseSetJobTop', { type })} />
      </View>
    </View>
  )
}

const PlacementCard = ({ placement }: { placement: Placement }) => (
  <View style={[card.column, styles.card]}>
    <Line style={styles.head}>
      <Cut lines={3} style={look.cardTitle}>
        {placement.title}
      </Cut>
      <Gap />
      <Text style={[look.secondary, styles.position]}>位置：{placement.position}</Text>
    </Line>
    <Line>
      <Text style={look.secondary}>置顶：{placement.total_days}天</Text>
      <Gap />
      <Text style={look.secondary}>
        总金额：<Text style={styles.money}>{placement.total_money}</Text>元
      </Text>
    </Line>
    <Text style={look.hint}>下架日期：{placement.end_time}</Text>
  </View>
)

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.inputBackground },
  card: { marginTop: SW(20), marginHorizontal: SW(30), borderRadius: SW(16) },
  head: { alignItems: 'flex-start', columnGap: SW(20) },
  position: { flexShrink: 0 },
  money: { color: color.orange, fontWeight: '700' },
  foot: { paddingVertical: SH(20), backgroundColor: color.white },
})
