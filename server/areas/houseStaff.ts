// Who works for an agency. Only its store manager changes that.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { AgentStatus } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { notify } from '../state/notices'
import { agentRecord, agents, invite, leave, ownAgency, ownWork, remove } from '../records/agencies'
import { byId, region } from '../region'
import type { User } from '../region/users'

/**
 * Holds everyone tied to the agency whatever their status, including those invited and those who
 * have left. `ownAgency` comes first, and every operation here passes through it directly or by
 * way of this function, so an ordinary agent gets no further.
 */
function staffOf(user: User) {
  const agency = ownAgency(user)
  return agents.filter((agent) => agent.agency === agency)
}

/**
 * Stricter than a lookup in `staffOf`: someone invited or already gone is found but refused. Use
 * it wherever the change makes sense only for a person at work.
 */
function colleague(user: User, agentId: string) {
  const agent = byId(staffOf(user), agentId)
  if (agent.status !== AgentStatus.working) throw new Refusal(2000, '该员工不在职')
  return agent
}

serveUser(HouseAgencyApi.intermediaryAgentList, ({ page, limit, agent_status }, user) => {
  const found = staffOf(user).filter(({ status }) => status === Number(agent_status))
  return pageOf(found.map(agentRecord), page, limit)
})

serveUser(HouseAgencyApi.agentDetail, ({ agent_id }, user) => agentRecord(byId(staffOf(user), agent_id)))

serveUser(HouseAgencyApi.editIntermediaryAgentInfo, ({ agent_id, agent_status, qualification, ...form }, user) => {
  const agent = colleague(user, agent_id)
  // The object is built in full before it is assigned, so a missing field leaves the earlier
  // profile untouched. It replaces the old one whole, and an optional field left out is therefore
  // cleared. An empty `qualification` becomes an empty list, since splitting '' would give one
  // empty entry.
  agent.edited = {
    agent_pic: needed(form.agent_pic, '请上传工作照片'),
    agent_name: needed(form.agent_name, '请填写姓名'),
    agent_phone: needed(checkPhone(form.agent_phone) && form.agent_phone, '请填写有效的电话'),
    main_area: needed(form.main_area, '请填写主营区域'),
    main_quarters: form.main_quarters,
    value_added_services: form.value_added_services,
    working_years: form.working_years,
    qualification: qualification ? qualification.split(',') : [],
  }
  if (Number(agent_status) === AgentStatus.left) leave(agent)
})

serveUser(HouseAgencyApi.addInviteAgent, ({ user_id }, user) => {
  const agency = ownAgency(user)
  needed(user_id, '请填写员工ID')
  // Text that is no number turns into NaN, which equals no id, and so ends in the same refusal as
  // an unknown person.
  const person = region.people.find(({ id }) => id === Number(user_id))
  if (!person) throw new Refusal(2000, '没有找到该用户，请检查员工ID')
  // Comes before the notice, so that a refusal in here, for instance of someone who works
  // elsewhere, sends nobody a message.
  invite(person.id, agency)
  notify({
    module: 'houses',
    person_id: person.id,
    company_id: agency.id,
    title: '门店邀请',
    text: `${agency.form.user_name}邀请您加入${agency.form.name}，接受后就是这里的经纪人。`,
    invite: true,
  })
  return new TopLevel({ msg: '邀请已发送，请等待对方确认' })
})

serveUser(HouseAgencyApi.delIntermediaryAgent, ({ agent_id }, user) => remove(byId(staffOf(user), agent_id)))

const LEAVES = '1'

serveUser(HouseAgencyApi.editIntermediaryLeader, ({ leader_status, agent_id }, user) => {
  const heir = colleague(user, agent_id)
  if (heir.id === user.id) throw new Refusal(2000, '该员工已是店长')
  // Whoever is the agency's contact is its manager, so this one assignment is the handover. It
  // precedes the leaving below, so the agency has its new manager by the time the old one goes.
  heir.agency.contact_id = heir.id
  if (leader_status === LEAVES) leave(ownWork(user))
})

serveUser(HouseAgencyApi.getAgentPermissionInfo, (_, user) => ownAgency(user).limits)

serveUser(HouseAgencyApi.editAgentPermission, (form, user) => {
  // Accepts one to four digits, so 0 to 9999; empty text, signs and decimals are refused. All
  // three values are checked before the assignment, and one bad entry leaves the old limits as
  // they were.
  const limit = (typed: string, name: string) => {
    if (!/^\d{1,4}$/.test(typed)) throw new Refusal(2000, `请填写${name}，0表示不限`)
    return Number(typed)
  }
  ownAgency(user).limits = {
    day_publish_house_num: limit(form.day_publish_house_num, '每日可发布房源'),
    day_all_refresh_num: limit(form.day_all_refresh_num, '每日一键刷新房源'),
    day_refresh_num: limit(form.day_refresh_num, '每日单条房源刷新次数'),
  }
})
