/*
 * Checks on both systems which map apps are found and what links they build. The address holds
 * `&`, a space and `#`, which would cut a link short or add parameters if they weren't encoded.
 */
import { installedMapApps } from './mapApps'

let mockSystem = 'android'
// A getter, so that each case can switch the system after the import. Jest lifts this call above
// the imports and lets its factory use outer variables only if their names begin with `mock`.
jest.mock('@/platform/system', () => ({
  get system() {
    return mockSystem
  },
}))
jest.mock('@/platform/links', () => ({
  links: { canOpen: (url: string) => (url.startsWith('bdapp') ? Promise.reject(new Error()) : Promise.resolve(true)) },
}))

const tencent = 'qqmap://map/routeplan?type=drive&from=&fromcoord=,&to=A%26B%20%233&tocoord=30.2,112.8&referer='

test.each([
  [
    'android',
    [
      'androidamap://route?&sourceApplication=com.ovani.app&did=BGVIS2&dlat=30.2&dlon=112.8&dname=A%26B%20%233&dev=0&t=2',
      tencent,
    ],
  ],
  [
    'ios',
    [
      'iosamap://path?sname=x%26y&did=&dlat=30.2&dlon=112.8&dname=A%26B%20%233&dev=0&t=0',
      'baidumap://map/direction?destination=name:A%26B%20%233|latlng:30.2,112.8&coord_type=gcj02&mode=driving&src=',
      tencent,
      'https://maps.apple.com/?saddr=&daddr=30.2,112.8',
    ],
  ],
])('on %s the apps that answer get links which no address can change', async (system, routes) => {
  mockSystem = system
  const apps = await installedMapApps()
  expect(apps.map((app) => app.route({ lat: 30.2, lng: '112.8', address: 'A&B #3' }, 'x&y'))).toEqual(routes)
})
