import { StyleSheet } from 'react-native'
import { HouseAgencyApi } from '../../../api/HouseAgencyApi'
import { Text } from '../../../components/basics/Text'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { Cut, Gap, Line } from '../../../components/cards/listing'
import { CardList } from '../../../components/lists/CardList'
import { usePagedList } from '../../../hooks/usePagedList'
import { NavigationService } from '../../../router/NavigationService'
import { color, look } from '../../../styles'
import { convert, HouseListKind, HouseRouteKind } from '../../../utils/numberings'
import { SW } from '../../../utils/ScreenUtils'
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
  const ask = isUser ? HouseAgencyApi.userHouseTopList : HouseAgencyApi.IntermediaryHouseTopList
  const placements = usePagedList((page, limit) => ask<Placement[]>({ page, limit, type }), [ask, type])

  return (
    <CardList {...placements} bar={tabs} draw={(placement) => <PlacementCard {...placement} />}>
      <GuardedButton title="新增" uploadTo={() => NavigationService.navigate('MoxHouseSetJobTop', { type })} />
    </CardList>
  )
}

const PlacementCard = (placement: Placement) => (
  <>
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
  </>
)

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', columnGap: SW(20) },
  position: { flexShrink: 0 },
  money: { color: color.orange, fontWeight: '700' },
})
