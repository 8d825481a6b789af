// The directory of agencies and agents, and the page of each.
import { HouseApi } from '../../src/api/HouseApi'
import { pageOf, serve } from '../answers'
import { agencies, agencyRecord, agentById, agentRecord, agentsOf } from '../records/agencies'
import { hasWords, nearestFirst } from '../records/lists'

const AGENTS = '2'

serve(HouseApi.intermediaryList, ({ page, limit, lng, lat, keywords, type }) => {
  const near = nearestFirst(agencies, (agency) => agency, lng, lat)
  const rows =
    type === AGENTS
      ? near
          .flatMap(agentsOf)
          .map(agentById)
          .map(agentRecord)
          .filter((agent) => hasWords([agent.agent_name, agent.intermediary_name], keywords))
      : near.map(agencyRecord).filter(({ name }) => hasWords([name], keywords))
  return pageOf(rows, page, limit)
})
