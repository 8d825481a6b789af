// Who answers when a user asks about something. For goods and their shops, see shops.ts.
import { ChatApi } from '@/api/ChatApi'
import { ProServiceType } from '@/utils/numberings'
import { serveUser } from '../answers'
import { ownProOrder } from '../state/proOrders'
import { agencies } from '../records/agencies'
import { sidesOf, sidesWithShop } from '../records/chatSides'
import { firmContactId } from '../records/firms'
import { homesOnOffer } from '../records/homes'
import { contactIdOf, openJobs } from '../records/jobs'
import { listedServices } from '../records/proServices'
import { providers } from '../records/providers'
import { resumes } from '../records/resumes'
import { rides } from '../records/rides'
import { byId, region } from '../region'

serveUser(ChatApi.getGoodsChatInfo, ({ to_user_id }, user) => sidesOf(user.id, Number(to_user_id)))

serveUser(ChatApi.getDeliverChatInfo, ({ user_id }, user) => sidesOf(user.id, Number(user_id)))

serveUser(ChatApi.getSpecialServiceChatInfo, ({ service_id, service_type }, user) => {
  const asked =
    Number(service_type) === ProServiceType.expert ? byId(providers(), service_id) : byId(listedServices(), service_id)
  return sidesOf(user.id, asked.person_id)
})

serveUser(ChatApi.getServiceOrderChatInfo, ({ order_id }, user) => {
  const { user_id, service } = ownProOrder(user, order_id)
  return sidesOf(user.id, user_id === user.id ? service.person_id : user_id)
})

serveUser(ChatApi.getCarChatInfo, ({ publish_id }, user) => {
  const listed = rides().filter(({ state }) => !state)
  return sidesOf(user.id, byId(listed, publish_id).person_id)
})

serveUser(ChatApi.getJobChatInfo, ({ type, job_id, resume_id, firm_id }, user) => {
  if (type === '1') return sidesOf(user.id, contactIdOf(byId(openJobs(), job_id)))
  return sidesOf(user.id, type === '2' ? byId(resumes, resume_id).person_id : firmContactId(firm_id))
})

// Type 1 asks about a service, 2 a shop, 3 a person.
serveUser(ChatApi.getServiceChatInfo, ({ type, service_id, shop_id, user_id }, user) => {
  if (type === '3') return sidesOf(user.id, Number(user_id))
  const shopId = type === '1' ? byId(region.services, service_id).shop_id! : shop_id
  return sidesWithShop(user, byId(region.shops, shopId))
})

serveUser(ChatApi.getHouseChatInfo, ({ house_id }, user) => {
  const { owner_id, agent_id, agent_ids } = byId(homesOnOffer(), house_id)
  return sidesOf(user.id, owner_id ?? agent_id ?? agent_ids![0])
})

serveUser(ChatApi.getRentBuyChatInfo, ({ id }, user) => sidesOf(user.id, byId(region.homesWanted, id).person_id))

// Type 1 asks an agent, whose id is the person's, 2 a private person, 3 an agency.
serveUser(ChatApi.getHouseAgentChatInfo, ({ type, agent_id, user_id, intermediary_id }, user) =>
  sidesOf(
    user.id,
    type === '3' ? byId(agencies, intermediary_id).contact_id : Number(type === '1' ? agent_id : user_id),
  ),
)

// A pushed message has the id of one of the town's chats. Who began that stands first, be it the user or not.
serveUser(ChatApi.getPushMessageChatInfo, ({ id }, user) => {
  const own = region.messages.filter(({ person_ids }) => person_ids?.includes(user.id))
  const { person_ids, messages } = byId(own, id)
  const fromId = messages![0].person_id
  return sidesOf(
    fromId,
    person_ids!.find((one) => one !== fromId)!,
  )
})
