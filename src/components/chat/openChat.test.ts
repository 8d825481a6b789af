import { API_PATH, setTransport } from '@/api/client/operation'
import { NavigationService } from '@/router/NavigationService'
import { askWhoTalks, ChatFromType, openChat, sidesOf } from './openChat'

// Kinds and sub-kinds may come as numbers or texts, as the two rows for shops show. A row without
// a path expects no request at all. Missing `customData` still sends the shop request, only
// without fields.
test.each([
  [0, {}, undefined, undefined],
  [1, {}, 'hand/getGoodsChatInfo', { to_user_id: 7 }],
  [2, { service_type: 3, type: 1 }, 'service/getServiceChatInfo', { service_id: 7, service_type: 3, type: 1 }],
  [3, {}, 'employment/getJobChatInfo', { type: 1, job_id: 7 }],
  [4, {}, 'family/getServiceChatInfo', { type: 1, service_id: 7 }],
  [5, { shopFromType: 1 }, 'shop/getShopChatInfo', { type: 1, goods_id: 7 }],
  ['5', { shopFromType: '2' }, 'shop/getShopChatInfo', { type: 2, shop_id: 7 }],
  [5, undefined, 'shop/getShopChatInfo', {}],
  [6, {}, 'employment/getJobChatInfo', { type: 2, resume_id: 7 }],
  [7, {}, 'car/getCarChatInfo', { publish_id: 7 }],
  [8, { homeFromType: 1 }, undefined, undefined],
  [8, { homeFromType: 2 }, 'house/getRentBuyChatInfo', { id: 7 }],
  [8, { homeFromType: 3 }, 'house/getHouseAgentChatInfo', { agent_id: 7, type: 1 }],
  [8, { homeFromType: 3, userType: 2 }, 'house/getHouseAgentChatInfo', { user_id: 7, type: 2 }],
  [8, { homeFromType: 4 }, 'house/getHouseAgentChatInfo', { intermediary_id: 7, type: 3 }],
  [8, { homeFromType: 5 }, 'house/getRentBuyChatInfo', { id: 7 }],
  [8, { homeFromType: 6, houseType: 4 }, 'house/getHouseChatInfo', { type: 4, house_id: 7 }],
  [9, {}, 'deliver/getDeliverChatInfo', { user_id: 7 }],
  [10, {}, 'employment/getJobChatInfo', { type: 3, firm_id: 7 }],
  [11, { userType: 1 }, 'family/getServiceChatInfo', { type: 2, shop_id: 7 }],
  [11, { userType: 2 }, 'family/getServiceChatInfo', { type: 3, user_id: 7 }],
  [11, { userType: 3 }, 'family/getServiceChatInfo', {}],
  [12, { type: 2 }, 'service/getServiceOrderChatInfo', { order_id: 7, type: 2 }],
  [13, {}, 'Common/getPushMessage', { id: 7 }],
])('kind %s with %j asks %s', (fromType, customData, path, fields) => {
  const request = jest.fn()
  setTransport({ system: 'ios', request })
  void askWhoTalks({ fromType, id: 7, customData })
  // Read without awaiting, so the request has to go out synchronously within `askWhoTalks`.
  const asked = request.mock.calls.map(([{ url, data }]) => [url.split(API_PATH)[1], data])
  expect(asked).toEqual(path ? [[path, fields]] : [])
})

const record = { user_id: 1, user_name: '甲', to_user_id: 2, to_user_name: '乙' }

// Only a pushed message may be turned round. Own id '1' equals `user_id` 1 despite the type, so
// the order stays; own id 2 doesn't, so the sides swap. An empty `to_user_id` isn't an id and
// gives no sides.
test.each([
  ['a pushed message of the user', record, 13, '1', ['1', '2', '乙']],
  ['a pushed message to the user', record, 13, 2, ['2', '1', '甲']],
  ['an answer without a peer', { user_id: 1, to_user_id: '' }, 5, 1, undefined],
])('the sides of %s', (_, answer, fromType, ownId, expected) => {
  const sides = sidesOf(answer, fromType, ownId)
  expect(sides && [sides.user_id, sides.to_user_id, sides.to_user_name]).toEqual(expected)
})

test.each([
  ['the server knows who talks', 200, [], ['ChatPages']],
  ['it refuses', 400, [], []],
  ['the user has gone on meanwhile', 200, [{ name: 'HomeMsg', key: 'b' }], []],
])('a chat when %s', async (_, code, above, expected) => {
  const routes = [{ name: 'HouseInfo', key: 'a' }]
  const opened: unknown[] = []
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => opened.push((payload as { name: string }).name),
    getRootState: () => ({ routes, index: 0, key: '', stale: false, type: 'stack', routeNames: [] }),
  })
  // Adds the routes while the request is under way, to the very array `getRootState` returns; this
  // plays the user who moves on before the answer arrives.
  setTransport({ system: 'ios', request: async () => (routes.push(...above), { code }) as never })
  // The answer comes back in all three cases, also when no page opens.
  expect(await openChat({ fromType: ChatFromType.carrier, id: 7 })).toEqual({ code })
  expect(opened).toEqual(expected)
})
