/** @jest-environment node */
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { setClock } from '../clock'
import { ask } from './ask'
import './expertLists'

type Row = Record<string, unknown>
type Operation = { path: string }

// Who counts as an expert depends on the region's time, so the clock is fixed before the tests
// run.
beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

const { getServiceList, getDevScienceList, getUserCollectList, addCollectService } = ProfessionalServicesApi
const { getClassifyList, getDevelopmentClassifyList, getInnovationClassifyList } = ProServiceApi

/**
 * The limit of 500 puts the whole list on one page, so that the expected names can be compared in
 * full.
 */
function rowsOf(operation: Operation, fields: object = {}) {
  const { list } = ask('buyer', operation, { page: '1', limit: '500', ...fields }) as { list: Row[] }
  // Adverts are mixed in among the rows and would disturb the expected order.
  return list.filter(({ is_ad }) => is_ad !== 1)
}

/**
 * Finds a class's id by the name users see, from the same operation that offers it, so the tests
 * need not repeat the numbering.
 */
const classId = (operation: Operation, name: string) =>
  String(rowsOf(operation, { type: '1' }).find(({ classify_name }) => classify_name === name)?.id)

const advice = (name: string) => ({ classify_id: classId(getClassifyList, name) })
/** 云杉街道 */
const street = { province_id: '1', city_id: '2', region_id: '3', street_id: '5' }

// The names are compared in order as well: price '1' puts the cheapest first, `seek_num` '2' the
// most sold. The table is built while the file loads, so its class ids are asked for before
// `beforeAll` sets the clock.
test.each<[string, Operation, object, string[]]>([
  [
    'a class of experts, from the cheapest',
    getServiceList,
    { ...advice('财务'), price: '1' },
    ['问一次', '教您记家里的账', '整理旧账', '合伙人当面对账', '小店代账', '公司代账'],
  ],
  ['a street and a class', getServiceList, { ...street, ...advice('房屋') }, ['到楼里看一看', '陪开一次业主会']],
  [
    'words, in all classes',
    getServiceList,
    { ...advice('全部'), keywords: '图书馆 孩子' },
    ['给孩子开一张书单', '陪挑一次书'],
  ],
  [
    'what is asked about most',
    getDevScienceList,
    { service_type: '1', seek_num: '2', classify_id: classId(getDevelopmentClassifyList, '软件') },
    ['小店点单程序', '一页网站', '会自己算的表格'],
  ],
  [
    'a class of needs, whoever serves them',
    getDevScienceList,
    { service_type: '2', classify_id: classId(getInnovationClassifyList, '知识产权') },
    ['技术转让合同，两边都看得懂', '商标代办', '专利材料', '查名字有没有人用'],
  ],
])('the lists are narrowed by %s', (_, operation, fields, names) =>
  expect(rowsOf(operation, fields).map(({ service_name }) => service_name)).toEqual(names),
)

// What is collected and the tab it appears under are numbered differently: an expert is sent as 4
// but listed under 3.
test.each([
  ['an expert', '4', '7601', '3'],
  ['advice', '3', '76011', '2'],
  ['a need', '2', '76100', '1'],
])('%s is collected and given back under its own tab', (_, service_type, id, tab) => {
  // Compares `service_id`, because `id` in these lists is that of the collection's entry.
  const isKept = () =>
    rowsOf(getUserCollectList, { service_type: tab }).some(({ service_id }) => String(service_id) === id)
  // The buyer starts with some things collected, so the test expects a change and not a fixed
  // state. The second request undoes the first and leaves the next case untouched.
  const before = isKept()
  ask('buyer', addCollectService, { service_type, id })
  expect(isKept()).toBe(!before)
  ask('buyer', addCollectService, { service_type, id })
  expect(isKept()).toBe(before)
})
