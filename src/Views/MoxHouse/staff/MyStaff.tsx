import { useState } from 'react'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { TopTabList } from '@/components/bars/tabs'
import { RoundButton } from '@/components/buttons/RoundButton'
import { SignButton } from '@/components/buttons/small'
import { CANCEL_OR_CONFIRM } from '@/components/dialogs/confirm'
import { sendLine } from '@/components/dialogs/sendLine'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { AgentStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { StaffCard, type Employee } from './StaffCard'

const TABS = [
  { type_id: AgentStatus.working, type_name: t('beOnTheJob') },
  { type_id: AgentStatus.invited, type_name: t('confirm') },
  { type_id: AgentStatus.left, type_name: t('leaveOffice') },
]

/** The people of the user's agency. */
export default function MyStaff() {
  const [status, setStatus] = useState<number>(AgentStatus.working)
  const staff = usePagedList(
    (page, limit) => HouseAgencyApi.intermediaryAgentList<Employee[]>({ page, limit, agent_status: status }),
    [status],
    { id: 'agent_id' },
  )
  const act = useAction()
  const invite = () =>
    act(sendInvitation, ({ msg }) => {
      toast(msg)
      staff.refresh()
    })

  return (
    <>
      <TopTabList TopTabList={TABS} activeIndex={status} handleClick={setStatus} />
      <CardList
        {...staff}
        draw={(agent) => <StaffCard agent={agent} staffType={status} />}
        drawButtons={
          status === AgentStatus.working
            ? (agent) => (
                <SignButton title={t('edit')} picture="/MoxHouse/mine/editor.png" onPress={() => edit(agent)} />
              )
            : undefined
        }
      >
        <RoundButton title="邀请员工" btnWidth={SW(320)} sure={invite} />
      </CardList>
    </>
  )
}

const sendInvitation = () =>
  sendLine(
    '请输入员工ID',
    { keyboardType: 'numeric', placeholder: '请填写员工ID' },
    (user_id) => HouseAgencyApi.addInviteAgent({ user_id }),
    CANCEL_OR_CONFIRM,
  )

const edit = ({ agent_id, is_manager }: Employee) => NavigationService.navigate('EditStaff', { agent_id, is_manager })
