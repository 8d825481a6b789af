import { HouseOptionApi } from '@/api/HouseOptionApi'
import type { Choice } from '@/components/pickers/ChoiceChip'
import type { NameOf } from '@/hooks/useEditForm'
import { convert, HouseListKind, HouseServerKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'
import type { ListingForm, ListingKind } from './listings'

type Option = Record<string, Id>

/** A choice, with the fields of the form that hold its id and its name. */
export type ListingChoice = Choice & { fields: [id: NameOf<ListingForm, Id>, name: NameOf<ListingForm, string>] }

/** No list has "不限". */
const forForms = { type: 2 }

const decoration: ListingChoice = {
  label: '装修',
  load: () => HouseOptionApi.selectRenovationList<Option[]>(forForms),
  idKey: 'renovation_id',
  nameKey: 'renovation_name',
  fields: ['renovation_id', 'renovation_name'],
}
const homeType: ListingChoice = {
  label: '类型',
  load: () => HouseOptionApi.selectTypeList<Option[]>(forForms),
  idKey: 'type_id',
  nameKey: 'type_name',
  fields: ['type_id', 'type_name'],
}
const facing: ListingChoice = {
  label: '朝向',
  load: () => HouseOptionApi.selectOrientationList<Option[]>(forForms),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['orientation_id', 'orientation_name'],
}
const right: ListingChoice = {
  label: '产权',
  load: () => HouseOptionApi.selectPropertyRightList<Option[]>(forForms),
  idKey: 'property_right_id',
  nameKey: 'property_right_name',
  fields: ['property_right_id', 'property_right_name'],
}
const builtIn: ListingChoice = {
  label: '建筑年代',
  load: () => HouseOptionApi.architecturalAge<Option[]>(),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['architectural_age_id', 'architectural_age_name'],
}
const lettingMode: ListingChoice = {
  label: '承租方式',
  load: () => HouseOptionApi.leasingModeList<Option[]>(forForms),
  idKey: 'type_id',
  nameKey: 'type_name',
  fields: ['lessee_way_id', 'lessee_way_name'],
}
const remainingLease: ListingChoice = {
  label: '剩余租期',
  load: () => HouseOptionApi.surplusLeaseTermList<Option[]>(forForms),
  idKey: 'lease_term',
  nameKey: 'lease_term_name',
  fields: ['lease_term', 'lease_term_name'],
}
const rentFree: ListingChoice = {
  label: '免租期',
  load: () => HouseOptionApi.feelLeaseTermList<Option[]>(forForms),
  idKey: 'fee_lease_term',
  nameKey: 'fee_lease_term_name',
  fields: ['fee_lease_term', 'fee_lease_term_name'],
}
export const lease: ListingChoice = {
  label: '租期',
  load: () => HouseOptionApi.leaseTermList<Option[]>(forForms),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['lease_term', 'lease_term_name'],
}
const state: ListingChoice = {
  label: '状态',
  load: () => HouseOptionApi.houseStatusList<Option[]>(forForms),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['house_status', 'house_status_name'],
}

/** Of shops, offices and, under any other number, factories. */
const commercialTypes = new Map([
  [1, HouseOptionApi.businessShopTypeList],
  [2, HouseOptionApi.businessOfficeTypeList],
])
const commercialType = (use?: Id): ListingChoice => ({
  label: '房源类型',
  subject: '类型',
  none: '此项暂未设置数据',
  load: () => (commercialTypes.get(int(use)) ?? HouseOptionApi.workTypeList)<Option[]>(forForms),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['type_id', 'type_name'],
})
const nature = (use?: Id): ListingChoice => ({
  label: '性质',
  load: () => HouseOptionApi.businessNatureList<Option[]>({ ...forForms, business_type: use }),
  idKey: 'id',
  nameKey: 'set_name',
  fields: ['nature_id', 'nature_name'],
})

/** What there is to say about each kind. `use` is the kind of commercial homes. */
export const factsOf = (kind: ListingKind, use?: Id) =>
  ({
    [HouseListKind.secondHandHome]: [decoration, homeType, facing, right, builtIn],
    [HouseListKind.rental]: [decoration, homeType, facing, lettingMode],
    [HouseListKind.commercial]: [commercialType(use), lease, nature(use), state],
    [HouseListKind.transfer]: [remainingLease, rentFree],
  })[kind]

export const industry: ListingChoice = {
  label: '行业',
  load: () => HouseOptionApi.industryList<Option[]>(forForms),
  idKey: 'id',
  nameKey: 'industry_name',
  fields: ['industry_id', 'industry_name'],
}
export const transferType: ListingChoice = {
  label: '房屋类型',
  load: () => HouseOptionApi.getTransferTypeList<Option[]>(forForms),
  idKey: 'house_type',
  nameKey: 'type_name',
  fields: ['type_id', 'type_name'],
}

const floor = {
  subject: '楼层',
  load: () => HouseOptionApi.houseFloorList<Option[]>(forForms),
  idKey: 'floor_id',
  nameKey: 'floor_name',
}
export const floors: ListingChoice[] = [
  { ...floor, label: '所在层', fields: ['floor_id', 'floor_name'] },
  { ...floor, label: '总楼层', fields: ['total_layer', 'total_layer_name'] },
]

const payWay = { title: '选择付款方式' }
export const payWays: ListingChoice[] = [
  {
    ...payWay,
    label: '押',
    subject: '押金',
    load: () => HouseOptionApi.payWayPressureList<Option[]>(forForms),
    idKey: 'pressure_id',
    nameKey: 'pressure_name',
    fields: ['pledge_id', 'pay_type_pledge'],
  },
  {
    ...payWay,
    label: '付',
    subject: '付金',
    load: () => HouseOptionApi.payWayPayList<Option[]>(),
    idKey: 'pay_id',
    nameKey: 'pay_name',
    fields: ['pay_id', 'pay_type_pay'],
  },
]

/** What a rented home or a shop has in it. */
export const fittings = (kind: ListingKind): Choice => ({
  label: '房屋配置',
  load: () =>
    HouseOptionApi.houseConfigureList<Option[]>({
      ...forForms,
      house_config_type: kind === HouseListKind.rental ? 1 : 2,
    }),
  idKey: 'configure_id',
  nameKey: 'configure_name',
})
export const labels = (kind: ListingKind): Choice => ({
  label: '标签',
  load: () =>
    HouseOptionApi.selectLabelList<Option[]>({
      ...forForms,
      house_type: convert(kind, HouseListKind, HouseServerKind),
    }),
  idKey: 'label_id',
  nameKey: 'label_name',
})
