import { byId, region, type Fact } from '../region'
import { logoOf } from './firms'
import { homesOnOffer } from './homes'
import { authorRecord } from './people'

type Agency = Fact<'companies'>

export const agencies = region.companies.filter(({ kind }) => kind === 'agency')

/** Whoever answers for an agency is one of its agents too. */
export const agentsOf = ({ contact_id, staff_ids = [] }: Agency) => [contact_id, ...staff_ids]

export const agencyOf = (agentId: number) => agencies.find((agency) => agentsOf(agency).includes(agentId))

/** Whom to ask about a home. The id is the person's, be it an agent or the owner. */
export function contactRecord(id: number) {
  const { user_name, user_pic } = authorRecord(id)
  return { id, agent_id: id, agent_name: user_name, agent_pic: user_pic, agent_phone: byId(region.people, id).phone }
}

/** An agency as a row of a list. */
export function agencyRecord(agency: Agency) {
  const agentIds = agentsOf(agency)
  return {
    is_ad: 2,
    intermediary_id: agency.id,
    logo: logoOf(agency),
    name: agency.name,
    house_num: homesOnOffer().filter(({ agent_id = 0 }) => agentIds.includes(agent_id)).length,
    agent_num: agentIds.length,
  }
}

export const agentRecord = (id: number) => ({ ...contactRecord(id), is_ad: 2, intermediary_name: agencyOf(id)!.name })
