/*
 * Answers the lists of choices behind the filters and forms for homes. A call of serveChoices ties
 * a path to its rows and to the two field names under which their id and name are sent. Many rows
 * are drawn by choicesAmong from the homes in the region, narrowed by homesOf or usedAs. Rows
 * passed as a value are drawn once, when the module loads, so the region must be filled by then.
 * Rows passed as a function are worked out for each request and can depend on its fields.
 */
import { HouseOptionApi } from '@/api/HouseOptionApi'
import { convert, HouseRouteKind, HouseServerKind } from '@/utils/numberings'
import { serve, TopLevel } from '../answers'
import { numbered } from '../records/choices'
import { entrustedUses } from '../records/entrustments'
import { areas, choicesAmong, formChoices, homeChoices, rents, salePrices } from '../records/homeFilters'
import { commercialUses, kindOf } from '../records/homes'
import { region } from '../region'
import { ANY, choiceRows, offer, serveChoices } from './serveChoices'

/**
 * Reads all homes in the region and not just those on offer, so a choice can appear without a home
 * to show for it. The kind may be undefined when a conversion finds no match.
 */
const homesOf = (kind?: number) => region.homes.filter((home) => kindOf(home) === kind)
/**
 * The `!` only quiets the compiler: a home without a use is simply not included.
 */
const usedAs = (...uses: string[]) => homesOf(HouseRouteKind.commercial).filter(({ use }) => uses.includes(use!))

/**
 * Taken by position, so commercialUses must keep shops first and offices second. Whatever follows
 * falls into OTHERS.
 */
const [SHOP, OFFICE, ...OTHERS] = commercialUses
/**
 * Any other money_type, or none, gets the prices for sale.
 */
const RENT = '2'

// What filters ask

serveChoices(
  HouseOptionApi.selectPriceList,
  ({ money_type }) => (money_type === RENT ? rents : salePrices).offered,
  'price_id',
  'price_name',
)
serveChoices(HouseOptionApi.selectAreaList, areas.offered, 'area_id', 'area_name')
serveChoices(
  HouseOptionApi.houseTypeList,
  ({ get_type }) => {
    // The types count from 1, so '2' picks 厅 and the rows run from 1厅 to 5厅. A missing or unknown
    // type finds nothing in the array and falls back to 室.
    const unit = ['室', '厅', '卫'][Number(get_type) - 1] ?? '室'
    return numbered([1, 2, 3, 4, 5].map((count) => `${count}${unit}`))
  },
  'house_type_id',
  'house_type_name',
)
serveChoices(HouseOptionApi.selectOrientationList, homeChoices.facing, 'id', 'set_name')
serveChoices(HouseOptionApi.selectRenovationList, homeChoices.decoration, 'renovation_id', 'renovation_name')
serveChoices(HouseOptionApi.selectPropertyRightList, homeChoices.right, 'property_right_id', 'property_right_name')
serveChoices(HouseOptionApi.selectTypeList, homeChoices.use, 'type_id', 'type_name')
// The request uses the server's numbers for kinds of homes, while homesOf compares with those of
// the routes, hence the conversion. Labels are drawn from that kind alone.
serveChoices(
  HouseOptionApi.selectLabelList,
  ({ house_type }) => choicesAmong(homesOf(convert(house_type, HouseServerKind, HouseRouteKind)), 'tags'),
  'label_id',
  'label_name',
)
serveChoices(HouseOptionApi.businessShopTypeList, choicesAmong(usedAs(SHOP), 'type'), 'id', 'set_name')
serveChoices(HouseOptionApi.businessOfficeTypeList, choicesAmong(usedAs(OFFICE), 'type'), 'id', 'set_name')
serveChoices(HouseOptionApi.workTypeList, choicesAmong(usedAs(...OTHERS), 'type'), 'id', 'set_name')
// '1' asks for shops and '2' for offices. Any other value, or none, misses the array and takes the
// remaining uses.
serveChoices(
  HouseOptionApi.businessNatureList,
  ({ business_type }) => choicesAmong(usedAs(...([[SHOP], [OFFICE]][Number(business_type) - 1] ?? OTHERS)), 'nature'),
  'id',
  'set_name',
)
serveChoices(HouseOptionApi.industryList, homeChoices.industry, 'id', 'industry_name')

// The first one alone names its fields in another way.
serve(HouseOptionApi.newHouseNatureList, () => {
  const natures = choicesAmong(homesOf(HouseRouteKind.newDevelopment), 'use')
  // One call of choiceRows names all its rows alike, so the row for any nature needs a call of its
  // own to get different fields.
  return new TopLevel({
    list: [...choiceRows([ANY], 'type_id', 'type_name'), ...choiceRows(natures, 'nature_id', 'nature_name')],
  })
})

// What forms ask besides

const months = (...counts: number[]) => counts.map((id) => ({ id, name: `${id}个月` }))
/**
 * This '1' belongs to house_config_type alone and is unrelated to RENT above, which is '2' for
 * money_type. Any other value gets the fittings of transfers.
 */
const RENTAL = '1'

serveChoices(HouseOptionApi.houseFloorList, formChoices.floor, 'floor_id', 'floor_name')
serveChoices(HouseOptionApi.leasingModeList, formChoices.way, 'type_id', 'type_name')
serveChoices(
  HouseOptionApi.houseConfigureList,
  ({ house_config_type }) => {
    const kind = house_config_type === RENTAL ? HouseRouteKind.rental : HouseRouteKind.transfer
    return choicesAmong(homesOf(kind), 'fittings')
  },
  'configure_id',
  'configure_name',
)
serveChoices(HouseOptionApi.leaseTermList, formChoices.lease, 'id', 'set_name')
serveChoices(HouseOptionApi.houseStatusList, formChoices.condition, 'id', 'set_name')
// The id of a term is its number of months, so 12 reads 12个月 and can be used as a length without a
// table.
serveChoices(
  HouseOptionApi.surplusLeaseTermList,
  [ANY, ...months(3, 6, 12, 24, 36, 60)],
  'lease_term',
  'lease_term_name',
)
// Here 0 is a real answer, no free months, and not the absence of a choice, so ANY is not offered.
serveChoices(
  HouseOptionApi.feelLeaseTermList,
  [{ id: 0, name: '无' }, ...months(1, 2, 3)],
  'fee_lease_term',
  'fee_lease_term_name',
)
serveChoices(
  HouseOptionApi.getTransferTypeList,
  choicesAmong(homesOf(HouseRouteKind.transfer), 'type'),
  'house_type',
  'type_name',
)
serveChoices(HouseOptionApi.entrustTypeList, entrustedUses, 'type_id', 'type_name')
serveChoices(HouseOptionApi.payWayPressureList, formChoices.deposit, 'pressure_id', 'pressure_name')

// These two are asked without a `type`.
serve(HouseOptionApi.payWayPayList, () => offer(formChoices.payment, 'pay_id', 'pay_name'))
serve(HouseOptionApi.architecturalAge, () => offer(formChoices.year, 'id', 'set_name'))
