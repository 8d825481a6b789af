import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { SignButton } from '@/components/buttons/small'
import { confirm } from '@/components/dialogs/confirm'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { CardList } from '@/components/lists/CardList'
import { useAction } from '@/hooks/useAction'
import { usePagedList } from '@/hooks/usePagedList'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { AgentStatus } from '@/utils/numberings'
import { SW } from '@/utils/ScreenUtils'
import { StaffCard, type Employee } from './StaffCard'

/** What becomes of whoever answers for the agency now. */
const FATES = [
  { leader_status: 1, title: '离职', announced: '你将离职' },
  { leader_status: 2, title: '降为经纪人', announced: '你将被降为经纪人' },
]

/** Who answers for the agency hands that on to one of its agents. */
export default function ChangeStoreManager() {
  const [fate, setFate] = useState(FATES[0])
  const agents = usePagedList(
    (page, limit) =>
      HouseAgencyApi.intermediaryAgentList<Employee[]>({ page, limit, agent_status: AgentStatus.working }),
    [],
    { id: 'agent_id' },
  )
  const act = useAction()
  const { close } = useScreen()
  const handOver = ({ agent_id, agent_name }: Employee) =>
    act(
      async () =>
        (await confirm(`${fate.announced}，同时设置员工"${agent_name}"为新人店长`, {
          cancleText: '我再想想',
          sureText: '确定',
        })) && HouseAgencyApi.editIntermediaryLeader({ leader_status: fate.leader_status, agent_id }),
      () => {
        toast('设置成功')
        close() // the user has no say here any more
      },
    )

  return (
    <>
      <View style={styles.head}>
        <FormRow title="现任店长">
          <Radios>
            {FATES.map((one) => (
              <Radio key={one.title} label={one.title} isChosen={one === fate} onPress={() => setFate(one)} />
            ))}
          </Radios>
        </FormRow>
      </View>
      <CardList
        {...agents}
        draw={(agent) => <StaffCard agent={agent} />}
        drawButtons={(agent) => (
          <SignButton title="设为店长" picture="/MoxHouse/mine/setManager.png" onPress={() => handOver(agent)} />
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({ head: { paddingHorizontal: SW(30), backgroundColor: color.white } })
