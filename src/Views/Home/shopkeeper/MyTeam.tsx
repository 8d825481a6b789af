import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { look } from '@/styles'
import { Review } from '@/utils/numberings'
import { int, isOne, type Id } from '@/utils/values'
import { EarnerRow } from './EarnerRow'
import { sendInvitation } from './sendInvitation'

interface TeamMemberRecord {
  shopkeeper_id: Id
  username: string
  user_pic: string
  /** 1 invited, 2 in the team. */
  shopkeeper_status: Id
  /** Of their application as a shopkeeper, a `Review`. */
  examine_status: Id
  create_time: Id
}

const STATES = new Map([
  [Review.waiting, '待审核'],
  [Review.approved, '审核成功'],
  [Review.refused, '审核失败'],
])

const IN_TEAM = 2

/** The shopkeepers whom the user leads, and those who are invited. */
export default function MyTeam() {
  const team = usePagedList((page, limit) => HomeApi.getMyShopkeeperTeam<TeamMemberRecord[]>({ page, limit }), [], {
    // Who is invited may be no shopkeeper yet.
    id: ({ shopkeeper_id, shopkeeper_status }) => (int(shopkeeper_status) === IN_TEAM ? shopkeeper_id : undefined),
  })
  const act = useAction()
  // Also after an answer that was lost: who was invited all the same stands in the list.
  const invite = () =>
    act(
      () => sendInvitation().finally(team.refresh),
      ({ msg }) => toast(msg),
    )
  return (
    <CardList {...team} draw={(member) => <Member member={member} />}>
      <GuardedButton title="邀请成为掌柜" uploadTo={invite} />
    </CardList>
  )
}

function Member({ member }: { member: TeamMemberRecord }) {
  const { shopkeeper_id, shopkeeper_status, examine_status, create_time } = member
  const state = isOne(shopkeeper_status) ? '待确定' : STATES.get(int(examine_status))
  const earns = int(shopkeeper_status) === IN_TEAM && int(examine_status) === Review.approved
  return (
    <EarnerRow
      picture={member.user_pic}
      name={member.username}
      state={state && <Text style={look.hint}>{state}</Text>}
      seeProfit={earns ? () => NavigationService.navigate('SeeProfit', { shopkeeper_id, fromPage: 1 }) : undefined}
    >
      {!!create_time && create_time !== '0' && <Text style={look.hint}>{create_time}</Text>}
    </EarnerRow>
  )
}
