/*
 * Offers a table of functions that open the chat page with the parameters of each kind of chat. An
 * entry is called with refreshBackData and then navigates. Most entries come from a builder whose
 * records are looked up once, when the module loads; the two plain conversations look up the peer
 * and the signed-in user at the moment of opening. An id has meaning only together with its
 * fromType: 2001 is a job in kind 3 and a piece of goods in kind 5. Within a kind, fields such as
 * homeFromType, shopFromType and userType tell the variants apart.
 */
import { errandRoutes, routeRecord } from '../server/records/errandRoutes'
import { homeRecord } from '../server/records/homes'
import { jobRecord } from '../server/records/jobs'
import { authorRecord } from '../server/records/people'
import { proServiceRecord } from '../server/records/proServiceRecord'
import { proServices } from '../server/records/proServices'
import { rideRecord, rides } from '../server/records/rides'
import { secondhandRecord } from '../server/records/secondhand'
import { byId, region } from '../server/region'
import { NavigationService } from '@/router/NavigationService'
import { AppStore } from '@/store/AppStore'

/**
 * Works in two steps: the first call fixes the parameters while the table is built, the second
 * navigates. rest is spread last so that it can override what stands before it: chat(10, 501, {
 * firm_id: 501 }, { infoShow: false }) ends with infoShow false, while an entry without rest keeps
 * true.
 */
const chat =
  (fromType: number, id: number, customData: object = {}, rest?: object) =>
  (refreshBackData: () => void) =>
    NavigationService.navigate('ChatPages', { fromType, id, customData, infoShow: true, refreshBackData, ...rest })

/** As the list of conversations does it, for whoever is signed in. */
const conversationWith = (peerId: number) => (refreshBackData: () => void) => {
  const { user_name, user_pic } = authorRecord(peerId)
  // Read at each opening and not at load, so a change of account between two openings is picked
  // up.
  const user_id = String(AppStore.getState().LoginReducer.appUserInfo?.user_id)
  // Both ids go in as text, so peer 1013 becomes "1013". The name and picture are the peer's, next
  // to the signed-in user's own user_id.
  const customData = { user_id, user_name, user_pic, to_user_id: String(peerId), to_user_name: user_name }
  // No id or infoShow is passed for this kind; the peer is named solely inside customData.
  NavigationService.navigate('ChatPages', { fromType: 0, customData, refreshBackData })
}

/** Each kind of chat, as its page opens it. The order and the pushed messages are the buyer's. */
export const chatOpeners = {
  'Chat 0 estateAgent': conversationWith(1013),
  'Chat 0 carOwner': conversationWith(1023),
  'Chat 1 second-hand': chat(1, 1149, secondhandRecord(byId(region.secondhand, 5002))),
  'Chat 2 expert': chat(2, 76010, { ...proServiceRecord(byId(proServices(), 76010)), type: 1 }),
  'Chat 3 job': chat(3, 2001, jobRecord(byId(region.jobs, 2001)), { message_type: 1, chatResumeType: 1 }),
  'Chat 3 firm that answers': chat(3, 2016, jobRecord(byId(region.jobs, 2016)), { message_type: 1, chatResumeType: 1 }),
  'Chat 4 home service': chat(4, 7001, { service_id: 7001, service_name: byId(region.services, 7001).name }),
  'Chat 5 goods': chat(5, 2001, { shopFromType: 1, goods_id: 2001, goods_name: byId(region.goods, 2001).name }),
  'Chat 5 shop that answers': chat(5, 314, { shopFromType: 2, shop_id: 314 }, { infoShow: false }),
  'Chat 5 gone': chat(5, 1, { shopFromType: 1 }),
  'Chat 6 résumé': chat(6, 4001, { resume_id: 4001, ...authorRecord(1008) }, { message_type: 2 }),
  'Chat 7 carpool': chat(7, 7201, rideRecord(byId(rides(), 7201))),
  'Chat 8 wanted': chat(8, 3201, { homeFromType: 5, id: 3201, title: byId(region.homesWanted, 3201).title }),
  'Chat 8 agent': chat(8, 1013, { homeFromType: 3 }, { infoShow: false }),
  'Chat 8 private person': chat(8, 1008, { homeFromType: 3, userType: 2 }, { infoShow: false }),
  'Chat 8 agency': chat(8, 526, { homeFromType: 4 }, { infoShow: false }),
  'Chat 8 listing': chat(8, 3001, { ...homeRecord(byId(region.homes, 3001)), homeFromType: 6, houseType: 1 }),
  'Chat 9 carrier': chat(9, 1015, routeRecord(byId(errandRoutes(), 7501))),
  'Chat 10 company': chat(10, 501, { firm_id: 501 }, { infoShow: false }),
  'Chat 11 shop': chat(11, 333, { userType: 1 }, { infoShow: false }),
  'Chat 11 provider': chat(11, 1009, { userType: 2 }, { infoShow: false }),
  'Chat 12 order': chat(12, 7662, { type: 1 }, { infoShow: false }),
  'Chat 13 pushed': chat(13, 6025, {}, { infoShow: false }),
  'Chat 13 sides swapped': chat(13, 6027, {}, { infoShow: false }),
}
