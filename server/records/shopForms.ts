// What a shop tells the platform of itself: as the app's form sends it, and as the town then knows the shop.
import { needed } from '../answers'
import { pathOf, photo } from '../pictures/photo'
import type { Fact } from '../region'
import { video } from '../videos/video'
import { positionOf, townArea } from './addresses'
import { numbered } from './choices'
import { classIdOf, classNameOf } from './classes'
import { streets } from './country'
import { chosenOf, textOf, type Form } from './forms'
import { CITY, CITY_CODE, DISTRICT_CODES, PROVINCE, PROVINCE_CODE } from './places'
import { WEEKDAYS } from './shops'

/** The `entry_type` of 大集, and among home services of who works alone. */
const SECOND = '2'
const isSecond = (entry_type?: string) => entry_type === SECOND

const types = {
  trade: numbered(['实体门店', '公司直营店', '连锁加盟店'], 1),
  market: numbered(['种养殖户', '村街合作社', '非实体经营者'], 4),
}
export const shopTypes = (entry_type?: string) => types[isSecond(entry_type) ? 'market' : 'trade']
export const serviceShopTypes = numbered(['家政公司', '维修门店', '个人师傅'], 1)

const WHOLE_WEEK = '1,2,3,4,5,6,7'
const ALL_DAY = '2'
const LICENCE = '/ovani/icon/home/yyzz.jpg'

type Told = Pick<Fact<'shops'>, keyof Fact<'shopEntries'>>

/** What the owner of a shop would have sent. */
export function formOf(shop: Told): Form {
  const { id, owner_id, name, kind, personal, classes, district, street, address, hours, phone, about, photos } = shop
  const [logo, ...images] = photos.map((one) => photo(one, id))
  const isForHomes = kind === 'home'
  const entry_type = kind === 'market' || personal ? SECOND : '1'
  return {
    entry_type,
    name,
    logo,
    phone,
    desc: about,
    ...(isForHomes
      ? {
          shop_type: String(serviceShopTypes[personal ? 2 : 0].id),
          classify_id: String(classIdOf(classes[0])),
          service_radius: '10',
          qualification_pic: personal ? '' : LICENCE, // who works alone needs none
        }
      : {
          shop_type: String(shopTypes(entry_type)[0].id),
          shop_classify_1: String(classIdOf(classes[0])),
          shop_classify_2: String(classIdOf(classes[1])),
          lng: String(shop.lng),
          lat: String(shop.lat),
        }),
    business_time_type: ALL_DAY,
    business_date: WHOLE_WEEK,
    day_business_time: hours.replace('-', ','),
    province_id: PROVINCE_CODE,
    city_id: CITY_CODE,
    region_id: DISTRICT_CODES[district],
    street_id: String(townArea(district, street).at(-1)!.id),
    address_detail: address,
    images: images.join(),
    video: shop.video && video(id),
    video_pic: shop.video && photo(shop.video.photo, id),
    license_pic: isForHomes && personal ? '' : LICENCE,
    positive_card: photo('身份证人像面', owner_id),
    reverse_card: photo('身份证国徽面', owner_id),
  }
}

/** What the platform's staff notes of who calls to open a shop. The caller fills in the rest. */
export const notedForm = (phone: string): Form => ({
  entry_type: '1',
  phone,
  business_time_type: ALL_DAY,
  business_date: WHOLE_WEEK,
  day_business_time: '08:00,22:00',
})

const districtOf = ({ region_id }: Form) =>
  Object.keys(DISTRICT_CODES).find((name) => DISTRICT_CODES[name] === region_id)
const streetOf = ({ street_id }: Form) => streets.find(({ id }) => String(id) === street_id)?.name ?? ''
const listIn = (sent = '') => sent.split(',').filter(Boolean)

/** As a form gets it to be edited: with the names of what it holds by id, but that of the type of a shop for goods. */
export const editRecord = (form: Form) => ({
  am_business_time: '',
  pm_business_time: '',
  day_business_time: '',
  video: '',
  video_pic: '',
  ...form,
  images: listIn(form.images),
  license_pic: listIn(form.license_pic),
  province_name: PROVINCE,
  city_name: CITY,
  region_name: districtOf(form),
  street_name: streetOf(form),
  ...(form.classify_id === undefined
    ? {
        shop_classify_1_name: classNameOf(form.shop_classify_1),
        shop_classify_2_name: classNameOf(form.shop_classify_2),
      }
    : {
        classify_name: classNameOf(form.classify_id),
        shop_type_name: serviceShopTypes.find(({ id }) => String(id) === form.shop_type)?.name,
        qualification_pic: listIn(form.qualification_pic),
      }),
})

/** "08:00-12:00 13:00-18:00", and on which days where that isn't the whole week. */
function hoursIn(form: Form) {
  const { business_time_type, business_date, am_business_time, pm_business_time, day_business_time } = form
  const spans = business_time_type === ALL_DAY ? [day_business_time] : [am_business_time, pm_business_time]
  const hours = spans.map((span) => needed(span, '请选择营业时间').replace(',', '-'))
  const days = listIn(needed(business_date, '请选择每周营业的日子')).map((day) => WEEKDAYS[Number(day) - 1])
  return [...hours, days.length < WEEKDAYS.length && days.join('、')].filter(Boolean).join(' ')
}

/** What customers get to know of any shop, or a refusal that names what the form lacks. */
function sharedFacts(form: Form) {
  const photos = [needed(form.logo, '请上传店铺logo'), ...listIn(needed(form.images, '请上传店铺图片'))]
  needed(form.positive_card && form.reverse_card, '请上传法人身份证正反面照片')
  return {
    name: textOf(form, 'name', '店铺名称'),
    phone: textOf(form, 'phone', '联系电话'),
    district: needed(districtOf(form), form.region_id ? '店铺位置不在服务范围内' : '请选择店铺位置'),
    street: streetOf(form),
    address: textOf(form, 'address_detail', '详细地址'),
    hours: hoursIn(form),
    about: form.desc ?? '',
    photos: photos.map(pathOf),
    video: form.video ? { photo: pathOf(form.video_pic ?? ''), path: pathOf(form.video) } : undefined,
  }
}

const classIn = (id: string | undefined) => needed(id && classNameOf(id), '请选择店铺分类')

/** Of a shop for goods. */
export function factsIn(form: Form) {
  const classes = [classIn(form.shop_classify_1), classIn(form.shop_classify_2)]
  chosenOf(shopTypes(form.entry_type), form, 'shop_type', '店铺类型')
  const [lng, lat] = [form.lng, form.lat].map(Number)
  needed(form.license_pic, isSecond(form.entry_type) ? '请上传资质照片' : '请上传营业执照')
  needed(lng && lat, '请选择店铺位置')
  return { ...sharedFacts(form), kind: isSecond(form.entry_type) ? 'market' : 'trade', classes, lng, lat }
}

/** Of a shop for home services, which tells no position. */
export function serviceFactsIn(form: Form) {
  const type = classIn(form.classify_id)
  chosenOf(serviceShopTypes, form, 'shop_type', '店铺类型')
  textOf(form, 'service_radius', '服务半径')
  const personal = isSecond(form.entry_type) || undefined
  if (!personal) needed(form.license_pic, '请上传营业执照')
  const facts = sharedFacts(form)
  const near = needed(
    positionOf({ area: townArea(facts.district, facts.street), detail: facts.address }),
    '请选择店铺位置',
  )
  return { ...facts, kind: 'home', personal, classes: [type, type], lng: near.lng, lat: near.lat }
}
