/*
 * Pins the request that each search line sends, by calling its `ask` on a mocked transport. The
 * same input goes to all of them, so the table shows what a line adds or renames.
 */
import { API_PATH, setTransport } from '@/api/client/operation'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { lines } from './lines'

const asked = { page: 2, limit: 10, keywords: '面' }
const here = { lng: '116.1', lat: '30.5' }

test.each([
  [1, 'localInformation/searchNewsList', asked],
  [2, 'hand/getSearchGoodsList', { ...asked, ...here }],
  [3, 'employment/searchList', { page: 2, limti: 10, keywords: '面', is_job: 1 }],
  [4, 'house/searchList', { ...asked, ...here }],
  [5, 'family/searchList', { ...asked, ...here }],
  [6, 'car/index', { ...asked, ...here }],
  [7, 'ovaniGroup/getSearchDiscussList', asked],
  [8, 'shop/searchGoodsList', { ...asked, ...here }],
  [9, 'deliver/getTaskList', asked],
  [10, 'welfare/getExchangeGoodsList', asked],
  [11, 'service/index', asked],
])('line %s is searched by %s', (id, path, fields) => {
  // The expected position must be in the store before `ask` is called.
  AppStore.dispatch(AppActions.saveLatLong({ long: here.lng, lat: here.lat }))
  const request = jest.fn()
  setTransport({ system: 'ios', request })
  // Not awaited: the request has to reach the mock within this call, as the next line reads it.
  void lines[id].ask(asked)
  const [{ url, data }] = request.mock.lastCall!
  expect([url.split(API_PATH)[1], data]).toEqual([path, fields])
})
