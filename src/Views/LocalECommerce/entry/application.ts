import type { MapPlace } from '@/api/client/MapWebServiceApi'
import type { ReadFlag } from '@/components/agreement/AgreementTick'
import type { VideoEntry } from '@/components/upload/VideoUploader'
import type { ShopEntry } from '@/utils/shopEntry'
import { isOne, type Id } from '@/utils/values'
import { ShopEntryKind } from '../codes'
import { spansOf } from './hours'

/** What somebody tells of the shop with which they enter, be it for goods or for home services. Pictures are addresses. */
const FIELDS = {
  entry_type: ShopEntryKind.tradeArea as Id,
  logo: '',
  name: '',
  phone: '',
  shop_classify_1: '' as Id,
  shop_classify_1_name: '',
  shop_classify_2: '' as Id,
  shop_classify_2_name: '',
  shop_type: '' as Id,
  shop_type_name: '',
  business_time_type: 1 as Id,
  business_date: [1, 2, 3, 4, 5, 6, 7] as Id[],
  am_business_time: ['08:00', '12:00'],
  pm_business_time: ['13:00', '16:00'],
  day_business_time: ['08:00', '12:00'],
  province_id: '' as Id,
  province_name: '',
  city_id: '' as Id,
  city_name: '',
  region_id: '' as Id,
  region_name: '',
  street_id: '' as Id,
  street_name: '',
  address_detail: '',
  lat: '' as Id,
  lng: '' as Id,
  desc: '',
  images: [] as string[],
  video: [] as VideoEntry[],
  license_pic: [] as string[],
  // Of home services
  classify_id: '' as Id,
  classify_name: '',
  service_radius: '' as Id,
  qualification_pic: [] as string[],

  positive_card: '',
  reverse_card: '',
  is_read: 2 as ReadFlag,
}
type Fields = typeof FIELDS

type Spans = 'am_business_time' | 'pm_business_time' | 'day_business_time'
type Lists = Spans | 'business_date' | 'images' | 'license_pic' | 'qualification_pic'
type Told = Partial<Omit<Fields, Lists | 'video'> & Record<Lists, Id | string[]>>

/** An application as the server keeps it, and how it stands. Of who has never sent one it has what they have proved. */
export interface ShopRecord extends Told, ShopEntry {
  video?: string
  video_pic?: string
  /** A rich text. */
  refuse_reason?: string
}

export const EMPTY = { ...FIELDS, onFile: {} as ShopRecord }
export type Form = typeof EMPTY

/** Most lists come as a text, which is empty where there is nothing, and a single day as a number. */
const listIn = (value?: Id | string[]) =>
  value == null || Array.isArray(value) ? value : String(value).split(',').filter(Boolean)

export const toForm = (onFile: ShopRecord): Partial<Form> => ({
  ...onFile,
  business_date: listIn(onFile.business_date),
  am_business_time: listIn(onFile.am_business_time),
  pm_business_time: listIn(onFile.pm_business_time),
  day_business_time: listIn(onFile.day_business_time),
  images: listIn(onFile.images),
  license_pic: listIn(onFile.license_pic),
  qualification_pic: listIn(onFile.qualification_pic),
  video: onFile.video ? [{ file_path: onFile.video, video_pic: onFile.video_pic ?? '' }] : [],
  is_read: isOne(onFile.is_entry) ? 1 : 2,
  onFile,
})

/** What goes out for either kind of shop. */
const sharedPart = (form: Form) => ({
  name: form.name,
  logo: form.logo,
  phone: form.phone,
  shop_type: form.shop_type,
  business_time_type: form.business_time_type,
  province_id: form.province_id,
  city_id: form.city_id,
  region_id: form.region_id,
  street_id: form.street_id,
  address_detail: form.address_detail,
  desc: form.desc,
  entry_type: form.entry_type,
  positive_card: form.positive_card,
  reverse_card: form.reverse_card,
  ...Object.fromEntries(spansOf(form).map(({ field }) => [field, form[field].join()])),
  business_date: form.business_date.join(),
  images: form.images.join(),
  license_pic: form.license_pic.join(),
})

/** What goes out for a shop for goods. A video that was taken out is sent empty, or it would stay. */
export function applicationOf(form: Form) {
  const [video] = form.video
  return {
    ...sharedPart(form),
    lat: form.lat,
    lng: form.lng,
    shop_classify_1: form.shop_classify_1,
    shop_classify_2: form.shop_classify_2,
    video: video?.file_path ?? '',
    video_pic: video?.video_pic ?? '',
  }
}

/** The same for home services. Of a video only a change is sent. */
export function serviceApplicationOf(form: Form) {
  const [video] = form.video
  return {
    ...sharedPart(form),
    classify_id: form.classify_id,
    service_radius: form.service_radius,
    qualification_pic: form.qualification_pic.join(),
    ...((video || form.onFile.video) && { video: video?.file_path ?? '', video_pic: video?.video_pic ?? '' }),
  }
}

/** Of a correction: what the record doesn't name and nobody has set since isn't sent, and so stays as it is. */
export function correctionOf(form: Form) {
  const known: Record<string, unknown> = { ...form.onFile }
  const { business_time_type = EMPTY.business_time_type } = form.onFile
  const untouched: Record<string, unknown> = applicationOf({ ...EMPTY, business_time_type })
  const isToSend = ([name, value]: [string, unknown]) => known[name] !== undefined || value !== untouched[name]
  return Object.fromEntries(Object.entries(applicationOf(form)).filter(isToSend))
}

/** Of a place on the map. The street's id is that of the former place. */
export function placeFields({ pcode, pname, cityname, adcode, adname, name, location }: MapPlace) {
  const [lng, lat] = location.split(',')
  return {
    province_id: pcode,
    province_name: pname,
    city_id: `${adcode.slice(0, -2)}00`,
    city_name: cityname,
    region_id: adcode,
    region_name: adname,
    street_id: '',
    street_name: '',
    address_detail: name,
    lng,
    lat,
  }
}
