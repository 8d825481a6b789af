/*
 * Checks which request each operation turns into, without a network. A transport registered here
 * writes every request down as one line of text holding the method, the address and the encoded
 * body. Each table row calls one operation, and the test at the end takes the newest line off the
 * shared list and compares it with the row's expected text. The transport and the base addresses
 * are set while the module loads, before any row runs.
 */
import { AppConfig } from '@/config/AppConfig'
import { settings } from '@/config/settings'
import { ChatApi } from '../ChatApi'
import { CommonApi } from '../CommonApi'
import { FamilyClassifyApi } from '../FamilyClassifyApi'
import { FamilyEntryApi } from '../FamilyEntryApi'
import { HomeApi } from '../HomeApi'
import { HouseOptionApi } from '../HouseOptionApi'
import { RecruitmentApi } from '../RecruitmentApi'
import { formBody } from './form'
import { setTransport } from './operation'

const sent: string[] = []
setTransport({
  async request<Body>({ url, method, data }: { url: string; method: string; data: object }) {
    // An operation called without fields hands over an empty record, whose body is empty text. The
    // trim drops the space left before it, so the row "none" ends with its path.
    sent.push(`${method} ${url} ${formBody(data)}`.trim())
    return { code: 200 } as Body
  },
  system: 'ios',
})
AppConfig.BASE_URL = 'platform:/'
settings.services = { map: 'map:/', testBuilds: 'testBuilds:/', chatRooms: 'chatRooms:/' }

const own = 'platform://api/phone/ovaniService'
const place = { key: 'k', longitude: 87.6, latitude: 43.8 }

// Title, call and expected line. The call is wrapped in a function, so nothing is sent until the
// row's turn. Where an operation builds a query, the given fields appear twice: in the address as
// the query arranges them, and after the space unchanged as the body. The comma of "87.6,43.8"
// becomes %2C, and a typed "&" becomes %26, so it can't start another field.
test.each<[string, () => Promise<unknown>, string]>([
  ['fields', () => CommonApi.getCity({ province_id: 3, type: '' }), `post ${own}/common/getCity province_id=3&type=`],
  ['none', () => CommonApi.loginOut(), `post ${own}/Login/loginOut`],
  ['left out', () => CommonApi.getCity(), `post ${own}/common/getCity`],
  ['a path of its own', () => CommonApi.getPlatfromProvince(), 'post platform://api/region/getPlatfromProvince'],
  ['any fields', () => HomeApi.carTimeList({ a: [1] }), `post ${own}/system/carTimeList a%5B0%5D=1`],

  ['GET', () => CommonApi.getAppVersion(), `get ${own}/common/getAppVersion`],
  ['a filled field', () => CommonApi.provinceList(), `post ${own}/common/getProvince type=2`],
  ['a given one', () => CommonApi.provinceList({ type: 1 }), `post ${own}/common/getProvince type=1`],
  ['the house kinds', () => HouseOptionApi.newHouseNatureList(), `post ${own}/house/getNewHouseNatureList type=1`],
  ['the own shop', () => FamilyEntryApi.getShopDetailInfo(), `post ${own}/family/getShopDetailInfo type=2`],
  [
    'the phone',
    () => CommonApi.weChatLogin({ open_id: 'o', access_token: 't' }),
    `post ${own}/login/weChatLogin open_id=o&access_token=t&system_version=ios`,
  ],
  [
    'the job fair',
    () => RecruitmentApi.addCompanySettledFair({ job_fair_id: 5 }),
    `post ${own}/employment/addCompanySettledFair job_fair_id=5&type=1`,
  ],
  [
    'the home page',
    () => FamilyClassifyApi.templateComponent(),
    'post platform://api/family/v1/templateComponent module_type=7',
  ],

  [
    'a point',
    () => HomeApi.mapLocation(place),
    'post map://v3/geocode/regeo?key=k&location=87.6%2C43.8&radius=1000&extensions=all&batch=false&roadlevel=0' +
      ' key=k&longitude=87.6&latitude=43.8',
  ],
  [
    'typed words',
    () => HomeApi.mapSearch({ key: 'k', keywords: 'a&city=b #1', city: '云城', page: 2 }),
    `get map://v3/place/text?key=k&keywords=a%26city%3Db%20%231&city=${encodeURIComponent('云城')}&page=2&citylimit=true&offset=20` +
      ` key=k&keywords=a%26city%3Db%20%231&city=${encodeURIComponent('云城')}&page=2`,
  ],
  [
    'places around',
    () => HomeApi.poiSearch({ key: 'k', long: 1, lat: 2, keywords: '&' }),
    'post map://v3/place/text?location=1%2C2&key=k&keywords=%26 key=k&long=1&lat=2&keywords=%26',
  ],
  ['test builds', () => CommonApi.PGY_Check({ appKey: 'a' }), 'post testBuilds://apiv2/app/check appKey=a'],
  [
    'chat rooms',
    () => ChatApi.chatRoomAddress({ roomid: 1 }),
    'post chatRooms://nimserver/chatroom/requestAddr.action roomid=1',
  ],
])('%s', async (_, call, request) => {
  await call()
  // Taking the line off leaves nothing behind for the next row: a call that sends nothing gets
  // undefined and fails.
  expect(sent.pop()).toBe(request)
})
