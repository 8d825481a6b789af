// Agencies, and who works where. Every answer about that derives from here.
import { AgentStatus } from '@/utils/numberings'
import { Refusal } from '../answers'
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { byId, idsAfter, region, type Fact } from '../region'
import type { User } from '../region/users'
import { areaText, positionOf, townArea } from './addresses'
import type { Place } from './country'
import { logoOf } from './firms'
import { homesOnOffer, type Home } from './homes'
import { authorRecord } from './people'
import type { Point } from './places'

/** What an agency tells of itself when it applies. The papers are for the platform alone. */
export interface AgencyForm {
  name: string
  user_name: string
  phone: string
  business_area: string
  area: Place[]
  detail: string
  logo: string
  license: string
  positive_card: string
  reverse_card: string
  qualifications: string[]
}

export interface Agency extends Point {
  id: number
  /** The store manager. */
  contact_id: number
  /** As the platform has approved it. */
  form: AgencyForm
  /** Those that it knows best. */
  estates: string
  /** Missing while it has none. `until` is told as the region's records tell times. */
  membership?: { name: string; until: string }
  /** How often a day all its homes can be refreshed at once for nothing. */
  refreshes: number
  /** What each of its agents may do in a day, 0 = as often as they like. Nothing until it is set. */
  limits: { day_publish_house_num?: number; day_all_refresh_num?: number; day_refresh_num?: number }
}

function agencyInTown(company: Fact<'companies'>): Agency {
  const { id, contact_id, district, street, lng, lat, place_ids = [], member = false } = company
  const manager = byId(region.people, contact_id)
  return {
    id,
    contact_id,
    lng,
    lat,
    form: {
      name: company.name,
      user_name: manager.name,
      phone: manager.phone,
      business_area: district + street,
      area: townArea(district, street),
      detail: company.address,
      logo: logoOf(company),
      license: photo('营业执照', id),
      positive_card: photo('身份证人像面', contact_id),
      reverse_card: photo('身份证国徽面', contact_id),
      qualifications: [photo('从业资格证', id)],
    },
    estates: place_ids.map((place) => byId(region.places, place).name).join('、'),
    membership: member ? { name: '年度会员', until: '+200d' } : undefined,
    refreshes: member ? 3 : 1,
    limits: {},
  }
}

const inTown = region.companies.filter(({ kind }) => kind === 'agency')

/** Those that the platform has approved. */
export const agencies = inTown.map(agencyInTown)
const nextId = idsAfter(agencies)

/** Somebody at an agency. Who has left one may work for another. */
export interface Agent {
  /** The person's, which is the agent's too. */
  id: number
  agency: Agency
  status: number
  /** Who is invited has worked here before. */
  isBack?: boolean
  /** What the agency has written into their profile. */
  edited?: object
  // 2 = may not see what landlords entrust, or who is interested in the agency's homes.
  is_look_landlord: number
  is_look_intention_customer: number
}

const agentAt = (agency: Agency, status: number) => (id: number) => ({
  id,
  agency,
  status,
  is_look_landlord: 1,
  is_look_intention_customer: 1,
})

export const agents: Agent[] = inTown.flatMap(({ id, contact_id, staff_ids = [], former_staff_ids = [] }) => {
  const agency = byId(agencies, id)
  const invitations = region.messages.filter(({ invite, company_id }) => invite && company_id === id)
  return [
    ...[contact_id, ...staff_ids].map(agentAt(agency, AgentStatus.working)),
    ...former_staff_ids.map(agentAt(agency, AgentStatus.left)),
    ...invitations.map(({ person_id }) => person_id!).map(agentAt(agency, AgentStatus.invited)),
  ]
})

const workOf = (id: number) => agents.find((agent) => agent.id === id && agent.status === AgentStatus.working)

/** For which this person works. */
export const agencyOf = (id: number) => workOf(id)?.agency

/** The ids of who works there. */
export const agentsOf = (agency: Agency) =>
  agents.filter((agent) => agent.agency === agency && agent.status === AgentStatus.working).map(({ id }) => id)

/** The agency that a user runs. */
export const agencyRunBy = ({ id }: User) => agencies.find(({ contact_id }) => contact_id === id)

/** As whom a user deals with homes: 1 = a private person, 2 an agent, 3 who runs an agency. */
export const identityAmongHomes = (user: User) => (agencyRunBy(user) ? 3 : agencyOf(user.id) ? 2 : 1)

/** The homes of their agency that agents have taken among their own. */
export const recordedHomes = marks()

// Rights

export function ownWork({ id }: User) {
  const agent = workOf(id)
  if (!agent) throw new Refusal(2000, '您还没有加入中介机构')
  return agent
}

export function ownAgency(user: User) {
  const agency = agencyRunBy(user)
  if (!agency) throw new Refusal(2000, '只有店长可以操作')
  return agency
}

// Coming and going

function refuseEmployed(id: number) {
  if (agencyOf(id)) throw new Refusal(2000, '该用户已在中介机构任职')
}

export function invite(id: number, agency: Agency) {
  refuseEmployed(id)
  const known = agents.find((agent) => agent.id === id && agent.agency === agency)
  if (known?.status === AgentStatus.invited) throw new Refusal(2000, '已邀请过该用户，请等待对方确认')
  if (known) Object.assign(known, { status: AgentStatus.invited, isBack: true })
  else agents.push(agentAt(agency, AgentStatus.invited)(id))
}

/** With which an agency waits for somebody's answer. */
export const invitationTo = ({ id }: User, agencyId: number) =>
  agents.find((one) => one.id === id && one.agency.id === agencyId && one.status === AgentStatus.invited)

export function join(agent: Agent) {
  refuseEmployed(agent.id)
  agent.status = AgentStatus.working
}

/** The homes stay with the agency, and its store manager answers for them. */
export function leave(agent: Agent) {
  const { id, agency } = agent
  if (agency.contact_id === id) throw new Refusal(2000, '店长离职前请先更换店长')
  agent.status = AgentStatus.left
  const heirOf = (agentId: number) => (agentId === id ? agency.contact_id : agentId)
  const homes: Home[] = region.homes
  for (const home of homes) {
    if (home.agent_id === id) Object.assign(home, { agent_id: heirOf(id), contact: undefined })
    if (home.agent_ids) home.agent_ids = [...new Set(home.agent_ids.map(heirOf))]
  }
  for (const home of recordedHomes.of(agent)) recordedHomes.set(agent, home, false)
}

/** Takes them, or their invitation, off the staff. */
export function remove(agent: Agent) {
  if (agent.status === AgentStatus.working) leave(agent)
  agents.splice(agents.indexOf(agent), 1)
}

/** Leaves the agency as it was before it invited them. */
export function decline(agent: Agent) {
  if (agent.isBack) agent.status = AgentStatus.left
  else remove(agent)
}

/** A new one, run by who has applied for it. */
export function openAgency(form: AgencyForm, { id }: User) {
  refuseEmployed(id)
  const { lng, lat } = positionOf(form) ?? region.places[0]
  const agency = {
    id: nextId(),
    contact_id: id,
    lng,
    lat,
    form,
    estates: '',
    refreshes: 1,
    limits: {},
  }
  agencies.push(agency)
  agents.push(agentAt(agency, AgentStatus.working)(id))
}

// What is told of them

/** The homes on offer through these agents. */
export const homesThrough = (agentIds: number[]) =>
  homesOnOffer().filter(({ agent_id, agent_ids = [] }) =>
    agentIds.some((id) => id === agent_id || agent_ids.includes(id)),
  )

/** Whom to ask about a home. The id is the person's, be it an agent or the owner. */
export function contactRecord(id: number) {
  const { user_name, user_pic } = authorRecord(id)
  const contact = { agent_name: user_name, agent_pic: user_pic, agent_phone: byId(region.people, id).phone }
  return { id, agent_id: id, ...contact, ...workOf(id)?.edited }
}

/** Whoever is hired from now on is new to the trade. */
const experienced = new Set(agents.flatMap(({ id, status }) => (status === AgentStatus.invited ? [] : id)))

/** With the year in which they began, nobody is younger than 25. */
const yearsOf = (id: number) => (experienced.has(id) ? Math.max(1, byId(region.people, id).age - 25) : 0)

/** How many people these agents have served: nearly one a day. */
const servedBy = (agentIds: number[]) => agentIds.reduce((served, id) => served + yearsOf(id) * 300, 0)

/** An agency as a row of a list. */
export function agencyRecord(agency: Agency) {
  const agentIds = agentsOf(agency)
  const { name, logo, phone, business_area, area, detail } = agency.form
  return {
    is_ad: 2,
    intermediary_id: agency.id,
    logo,
    name,
    phone,
    business_area,
    address_info: areaText({ area: area.slice(1) }) + detail,
    house_num: homesThrough(agentIds).length,
    agent_num: agentIds.length,
    service_num: servedBy(agentIds),
  }
}

/** An agent in any state, with their profile. */
export function agentRecord({ id, agency, status, edited }: Agent) {
  return {
    ...contactRecord(id),
    is_ad: 2,
    agent_status: status,
    is_manager: agency.contact_id === id ? 1 : 2,
    intermediary_name: agency.form.name,
    house_num: homesThrough([id]).length,
    main_area: agency.form.business_area,
    main_quarters: agency.estates,
    value_added_services: '代办过户、贷款咨询',
    working_years: yearsOf(id) ? `${yearsOf(id)}年` : '不足1年',
    service_num: servedBy([id]),
    qualification: [photo('从业资格证', id)],
    ...edited,
  }
}

/** By the person's id; who has left one agency and works for another is told as there. */
export const agentById = (id: number | string) =>
  byId(
    [...agents].sort((a, b) => a.status - b.status),
    id,
  )
