/** @jest-environment node */
import { HouseApi } from '@/api/HouseApi'
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { setClock } from '../clock'
import { ask } from './ask'
import './houseChoices'
import './houseLists'

type Row = Record<string, unknown>
type Operation = { path: string }

// Holds the clock at noon in UTC+8, so that the answers in the tests don't depend on the day they
// run. The table of cases below is built earlier, while the module loads, so the ids in it are
// looked up before this takes effect.
beforeAll(() => setClock(Date.parse('2027-01-01T12:00+08:00')))

/**
 * Asks as the buyer for one page of up to 500 rows, so that paging hides nothing from a
 * comparison. Rows with is_ad 1 are dropped, as the lists mix adverts in with the homes.
 */
function rowsOf(operation: Operation, fields: object = {}) {
  const { list } = ask('buyer', operation, { page: '1', limit: '500', ...fields }) as { list: Row[] }
  return list.filter(({ is_ad }) => is_ad !== 1)
}

/** The ids of choices, as the filters are offered them. */
function ids(operation: Operation, fields: object, ...names: string[]) {
  // Each row becomes a bare array of its values, in the order of its properties. The id must
  // therefore be the first property of a choice, while the name may be in any place.
  const rows = rowsOf(operation, fields).map((row) => Object.values(row))
  // A name that no choice has makes the lookup throw, so a renamed choice breaks the test instead
  // of turning into an empty filter. Several ids are joined by commas, in the order of the names.
  return names.map((name) => String(rows.find((row) => row.includes(name))![0])).join()
}

/**
 * Prices to buy and rents are two sets of choices from one operation: money_type '1' gives the
 * former, '2' the latter.
 */
const salePrice = (name: string) => ids(HouseOptionApi.selectPriceList, { money_type: '1' }, name)
const rent = (name: string) => ids(HouseOptionApi.selectPriceList, { money_type: '2' }, name)
const labels = (house_type: string, ...names: string[]) => ids(HouseOptionApi.selectLabelList, { house_type }, ...names)
const { secondHouseList, leaseHouseList, businessHouseList, newHouseList, businessTransferList } = HouseApi

// Each case holds the words for its name, the list to ask, the filter as a form would send it, and
// the titles that must be left.
test.each<[string, Operation, object, string[]]>([
  [
    'price',
    secondHouseList,
    { price_id: salePrice('120万以上') },
    ['望湖台高层全湖景，四房', '文渊府楼王位置，四房带书房'],
  ],
  [
    'rent, without what is negotiable',
    leaseHouseList,
    { price_id: rent('500元以下') },
    ['单间出租，室友是两个护士', '老街两室，四百多一个月'],
  ],
  [
    'area',
    secondHouseList,
    { area_id: ids(HouseOptionApi.selectAreaList, {}, '50m²以下') },
    ['站前公寓一房，现在有租客'],
  ],
  ['rooms, halls and bathrooms', leaseHouseList, { house_type: '1,1,0' }, ['站前一房，赶早班车的人住']],
  [
    'ids of an area',
    leaseHouseList,
    { province_id: '1', city_id: '2', region_id: '8', street_id: '11' },
    ['古镇边三房，画画的来住过'],
  ],
  [
    'the name of an estate',
    secondHouseList,
    { keywords: ' 榆钱新城' },
    ['榆钱新城高楼层三房', '养了两个娃的四房，墙面可洗'],
  ],
  [
    'several labels',
    secondHouseList,
    { more: { label_id: labels('1', '近学校', '电梯房'), house_mold: '0' } },
    ['文渊府楼王位置，四房带书房'],
  ],
  [
    'source, side and state',
    secondHouseList,
    {
      more: {
        house_mold: '1',
        orientation_id: ids(HouseOptionApi.selectOrientationList, {}, '南北'),
        renovation_id: ids(HouseOptionApi.selectRenovationList, {}, '精装'),
      },
    },
    ['丰年里三房，衣帽间很大', '养了两个娃的四房，墙面可洗'],
  ],
  ['video', leaseHouseList, { more: { is_has_video: '1' } }, ['青禾雅苑三房整租，陪读优先']],
  [
    'property right',
    secondHouseList,
    { more: { property_right_id: ids(HouseOptionApi.selectPropertyRightList, {}, '40年') } },
    ['站前公寓一房，现在有租客'],
  ],
  [
    'use and type',
    businessHouseList,
    { type: '1', house_type_id: ids(HouseOptionApi.businessShopTypeList, {}, '临街商铺') },
    ['米市街老铺面，一楼带阁楼', '石桥大街门面带后院'],
  ],
  ['use alone', businessHouseList, { type: '6' }, ['地下车位出租，我家不开车了', '望湖台地下二层车位']],
  ['how its sale stands', newHouseList, { house_status: '1' }, ['河埠新里']],
  ['the price of its flats', newHouseList, { price_id: salePrice('50-80万') }, ['禾悦湾', '丰年里二期']],
  ['nature', newHouseList, { nature_id: ids(HouseOptionApi.newHouseNatureList, {}, '高档住宅') }, ['望湖台收官六号楼']],
  [
    'industry and source',
    businessTransferList,
    { industry_id: ids(HouseOptionApi.industryList, {}, '餐饮美食'), house_mold: '2' },
    ['职校门口麻辣烫转让，设备全留'],
  ],
])('a list of homes filters by %s', (_, operation, condition, found) => {
  // Compares the order as well as the titles, so a change in how a list is sorted can fail a case
  // whose filter still works.
  expect(rowsOf(operation, condition).map(({ title }) => title)).toEqual(found)
})

// The forms send '0', an empty string or '0,0,0' for a choice that was left open. A filter that
// took one of these for a real id would shorten the list, which is why comparing lengths with an
// unfiltered request is enough.
test('who answers that anything will do is shown everything', () => {
  const more = { label_id: '0', label_ids: '0', house_mold: '0', is_has_video: '0', orientation_id: '0', type_id: '0' }
  const anything = { province_id: '0', street_id: '0', price_id: '0', area_id: '', house_type: '0,0,0', more }
  expect(rowsOf(secondHouseList, anything)).toHaveLength(rowsOf(secondHouseList).length)
})
