// The directory of agencies and agents, and the page of each.
import { HouseApi } from '@/api/HouseApi'
import { convert, HouseListKind, HouseRouteKind } from '@/utils/numberings'
import { pageOf, serve } from '../answers'
import { areaText } from '../records/addresses'
import { withAdverts } from '../records/adverts'
import { agencies, agencyRecord, agentById, agentRecord, agentsOf, homesThrough } from '../records/agencies'
import { homeRecord, kindOf } from '../records/homes'
import { distanceText, hasWords, nearestFirst } from '../records/lists'
import { byId } from '../region'

/**
 * Any other `type` gets the agencies.
 */
const AGENTS = '2'

serve(HouseApi.intermediaryList, ({ page, limit, lng, lat, keywords, type }) => {
  // Both branches start from this order. Agents have no distance of their own here: they follow
  // their agency, so those of the nearest one come first and stay together.
  const near = nearestFirst(agencies, (agency) => agency, lng, lat)
  const rows =
    type === AGENTS
      ? near
          .flatMap(agentsOf)
          .map(agentById)
          .map(agentRecord)
          .filter((agent) => hasWords([agent.agent_name, agent.intermediary_name], keywords))
      : near
          .filter(({ form }) => hasWords([form.name], keywords))
          .map((agency) => ({
            ...agencyRecord(agency),
            house_position: areaText({ area: agency.form.area.slice(1) }),
            address_info: agency.form.detail,
            distance: distanceText(agency, lng, lat) || '',
            lng: agency.lng,
            lat: agency.lat,
          }))
  // Agents are searched by their own name and by their agency's, agencies by the name in their
  // form. Both searches are done by now, so the pages are cut from the matches alone.
  return pageOf(withAdverts(rows, '房产'), page, limit)
})

/** All that these agents offer, of every kind. */
const offersOf = (agentIds: number[], { page, limit }: Record<'page' | 'limit', string>) =>
  pageOf(
    homesThrough(agentIds).map((home) => ({
      ...homeRecord(home),
      type: convert(kindOf(home), HouseRouteKind, HouseListKind),
    })),
    page,
    limit,
  ).inData

// The page and limit cut house_list only, while agent_list comes whole with each page. In
// house_list, `type` is converted from the numbering of the routes to that of the lists, and
// overrides whatever homeRecord puts there.
serve(HouseApi.intermediaryInfo, ({ intermediary_id, ...paged }) => {
  const agency = byId(agencies, intermediary_id)
  // The same ids give the agents shown and the homes offered, so the two lists cannot disagree.
  const agentIds = agentsOf(agency)
  return {
    ...agencyRecord(agency),
    agent_list: agentIds.map(agentById).map(agentRecord),
    house_list: offersOf(agentIds, paged),
  }
})

serve(HouseApi.agentDetailInfo, ({ agent_id, ...paged }) => {
  // The id arrives as text. The found agent's own id is passed on, since offersOf works with
  // numbers.
  const agent = agentById(agent_id)
  return { ...agentRecord(agent), house_list: offersOf([agent.id], paged) }
})
