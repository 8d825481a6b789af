import type { Answer } from '@/api/client/operation'
import { HousePublishApi } from '@/api/HousePublishApi'
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import type { VideoEntry } from '@/components/upload/VideoUploader'
import { HouseListKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'

/** A form for all kinds of homes and shops; none of them fills it all. */
export const empty = {
  /** Of a commercial home: 1 to let, 2 for sale. */
  deal: 1 as Id,
  title: '',
  street_id: '' as Id,
  street_name: '',
  residential_quarters: '',
  lng: '',
  lat: '',

  industry_id: '' as Id,
  industry_name: '',
  type_id: '' as Id,
  type_name: '',
  renovation_id: '' as Id,
  renovation_name: '',
  orientation_id: '' as Id,
  orientation_name: '',
  property_right_id: '' as Id,
  property_right_name: '',
  architectural_age_id: '' as Id,
  architectural_age_name: '',
  lessee_way_id: '' as Id,
  lessee_way_name: '',
  lease_term: '' as Id,
  lease_term_name: '',
  fee_lease_term: '' as Id,
  fee_lease_term_name: '',
  nature_id: '' as Id,
  nature_name: '',
  house_status: '' as Id,
  house_status_name: '',

  /** Of rooms, halls and bathrooms. */
  layout: [] as Id[],
  layout_names: [] as string[],
  pledge_id: '' as Id,
  pay_type_pledge: '',
  pay_id: '' as Id,
  pay_type_pay: '',
  floor_id: '' as Id,
  floor_name: '',
  total_layer: '' as Id,
  total_layer_name: '',
  long: '',
  width: '',
  deep: '',
  guest_flow: '',
  area: '',
  price: '',
  house_rent: '',
  transfer_money: '',

  username: '',
  sex: 1,
  phone: '',
  covers: [] as string[],
  model_figure: [] as string[],
  pic: [] as string[],
  video: [] as VideoEntry[],
  video_pic: [] as string[],
  vr_src: '',
  house_configure_id: [] as Id[],
  label_ids: [] as Id[],
  desc: '',
  /** 2 for a home that all agencies may offer. */
  is_private: 1 as Id,
  is_read: 2 as ReadFlag,
}

export type ListingForm = typeof empty
export type Field = keyof ListingForm

const { secondHandHome, rental, commercial, transfer } = HouseListKind
export type ListingKind = typeof secondHandHome | typeof rental | typeof commercial | typeof transfer

export type Sent = Field | 'pay_way'
type Names = { [Name in Field]?: string }

const place: Sent[] = ['title', 'street_id', 'residential_quarters', 'floor_id', 'total_layer', 'area']
const contact: Sent[] = ['username', 'sex', 'phone', 'is_private']
const media: Sent[] = ['covers', 'pic', 'video', 'video_pic', 'vr_src', 'label_ids', 'desc']
const every = [...place, ...contact, ...media]
/** The price of a rental isn't asked, and goes back as it came. */
const home: Sent[] = ['renovation_id', 'type_id', 'orientation_id', 'property_right_id', 'layout', 'price']
const shop: Sent[] = [
  'lng',
  'lat',
  'industry_id',
  'type_id',
  'long',
  'width',
  'deep',
  'guest_flow',
  'house_configure_id',
]
const handedOn: Sent[] = ['lease_term', 'fee_lease_term', 'house_rent', 'transfer_money', 'pay_way']

interface Listing {
  add(fields: object): Promise<Answer<never>>
  /** Over the pictures. */
  pictures: string
  /** What the form has, and sends. */
  sent: Sent[]
  /** What the server calls a field, where that isn't the form's name. */
  names: Names
  /** What it calls a field that it gets, where that is another name still. */
  sentNames: Names
}

export const LISTINGS: Record<ListingKind, Listing> = {
  [secondHandHome]: {
    add: HousePublishApi.addSecondHouse,
    pictures: '房屋照片( 单张大小不超过是10M,至少一张 )',
    sent: [...every, ...home, 'architectural_age_id', 'model_figure'],
    names: { layout: 'house_type' },
    sentNames: { username: 'user_name' },
  },
  [rental]: {
    add: HousePublishApi.addLeaseHouse,
    pictures: '轮播图',
    sent: [...every, ...home, 'lessee_way_id', 'house_rent', 'pay_way', 'house_configure_id'],
    names: { layout: 'house_type' },
    sentNames: { username: 'user_name' },
  },
  [commercial]: {
    // Without a video this one has no such field.
    add: ({ video, ...fields }: { video?: string }) =>
      HousePublishApi.addBusinessHouse({ ...fields, ...(video && { video }) }),
    pictures: '轮播图',
    sent: [...every, 'deal', 'type_id', 'nature_id', 'house_status', 'lease_term', 'pay_way', 'price'],
    names: { deal: 'publish_type', type_id: 'house_type_id', floor_id: 'floor' },
    sentNames: { username: 'user_name' },
  },
  [transfer]: {
    add: HousePublishApi.addBusinessTransfer,
    pictures: '店内环境/图片',
    sent: [...every, ...shop, ...handedOn],
    names: {
      residential_quarters: 'house_position',
      type_id: 'house_type',
      area: 'house_area',
      username: 'linkman',
      floor_name: 'place_floor',
      total_layer_name: 'total_floor',
    },
    sentNames: { desc: 'house_desc', pic: 'banner_pic', house_configure_id: 'dispose_ids' },
  },
}

/** The fields as they go out: texts, and lists as texts with commas. */
export function fieldsOf(kind: ListingKind, form: ListingForm) {
  const { sent, names, sentNames } = LISTINGS[kind]
  const called: Record<string, string> = { ...names, ...sentNames }
  const pay_way = [form.pledge_id, form.pay_id].join()
  const values = { ...form, video: form.video[0]?.file_path ?? '', pay_way: pay_way === ',' ? '' : pay_way }
  return Object.fromEntries(sent.map((field) => [called[field] ?? field, String(values[field])]))
}

/** Of a layout. */
export const UNITS = ['室', '厅', '卫']

type ListingRecord = Partial<Record<string, unknown>>

const entriesOf = (value: unknown) => (Array.isArray(value) ? value : value ? String(value).split(',') : [])

/** Fills the form with a listing that is there already. */
export function formOf(kind: ListingKind, listing: ListingRecord): Partial<ListingForm> {
  const names: Record<string, string> = LISTINGS[kind].names
  const fields = Object.entries(empty).map(([field, nothing]) => {
    const value = listing[names[field] ?? field]
    return [field, Array.isArray(nothing) ? entriesOf(value) : value]
  })
  const { room_num, drawing_room_num, toilet_num, video, video_pic } = listing
  const rooms = [room_num, drawing_room_num, toilet_num]
  const [pledge_id, pay_id] = entriesOf(listing.pay_way)
  return {
    ...Object.fromEntries(fields),
    layout_names: UNITS.map((unit, i) => ((rooms[i] ?? '') === '' ? '' : `${rooms[i]}${unit}`)),
    pledge_id,
    pay_id,
    video: video ? [{ file_path: video, video_pic: video_pic ?? '' }] : [],
    is_read: kind === commercial ? 2 : 1,
  }
}
