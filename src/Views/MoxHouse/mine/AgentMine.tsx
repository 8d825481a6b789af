import { quietly } from '@/api/client/ApiClient'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { HouseIdentity } from '../codes'
import type { MineProps } from './HouseMine'
import { OfficePage } from './OfficePage'
import { COMPANY_HOUSING, leads, PUBLISH, RECORDS, tool } from './tools'
import { useRefreshAll } from './useRefreshAll'

interface Agent {
  agent_pic: string
  agent_name: string
  agent_phone: string
  main_area: string
  intermediary_name: string
  address: string
}

const MY_PROPERTY = tool('myProperty', 42, 42, () =>
  NavigationService.navigate('MyHousing', { userType: HouseIdentity.agent }),
)

export function AgentMine({ refresh, ...rights }: MineProps) {
  // Whoever was let go meanwhile is refused before this view has gone.
  const load = () => quietly(() => HouseAgencyApi.agentBaseInfo<Agent>())
  const agent = useLoad(load, [], { onReturn: true })
  const { agent_pic, agent_name, agent_phone, main_area, intermediary_name, address } = agent.data
  const refreshAll = tool('clickRefresh', 42, 42, useRefreshAll(HouseAgencyApi.agentAllRefreshNum))

  return (
    <OfficePage
      profile={agent}
      refresh={refresh}
      picture={agent_pic}
      width={154}
      name={agent_name}
      phone={agent_phone}
      area={main_area}
      agency={intermediary_name}
      address={address}
      tools={[
        [t('housingManagement'), [PUBLISH, MY_PROPERTY, COMPANY_HOUSING, refreshAll, ...leads(rights)]],
        [t('myNotes'), RECORDS],
      ]}
    />
  )
}
