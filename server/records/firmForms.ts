// What an employer tells the platform of itself: as the app's form sends it, and as the town then knows the firm.
import { FirmType } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed } from '../answers'
import { pathOf, photo } from '../pictures/photo'
import { byId, region } from '../region'
import type { User } from '../region/users'
import { positionOf, townArea } from './addresses'
import { choices, idOf } from './choices'
import { classIdOf, classNameOf } from './classes'
import { firmContactId, firmDetail, firmType, type Company, type Firm } from './firms'
import { chosenOf, textOf, type Form } from './forms'

/**
 * Given for a company that has sent no licence. A shop gets an empty text instead, which
 * `settledRecord` counts as missing.
 */
const LICENCE = '/ovani/icon/home/yyzz.jpg'
/**
 * The form's `company_type` for a shop; any other value, or none, is taken as a company.
 */
const SHOP = '2'

/** What only the platform learns, by the id of its firm. */
const papers = new Map<number, Form>()

/** What a firm would have sent that the town knew before. */
function papersOf(firm: Firm): Form {
  // Follows a handover, so the name and the card pictures are those of whoever answers for the
  // firm now. Papers the firm has sent are spread last and replace these defaults field by field.
  const contact = firmContactId(firm.id)
  return {
    linkman: byId(region.people, contact).name,
    province_name: '澄江省',
    city_name: '澄溪市',
    region_name: firm.district,
    street_name: firm.street,
    address_detail: firm.address,
    corporation_card_positive: photo('身份证人像面', contact),
    corporation_card_negative: photo('身份证国徽面', contact),
    business_img: firmType(firm) === FirmType.shop ? '' : LICENCE,
    ...papers.get(firm.id),
  }
}

/**
 * Splitting an empty text gives one empty entry; the filter drops it, so an empty field becomes an
 * empty list.
 */
const listIn = (sent = '') => sent.split(',').filter(Boolean)

/** Of a new firm, or of one that changes what it tells; a refusal names what is missing. */
export function firmIn(form: Form, user: User) {
  const isShop = form.company_type === SHOP
  const name = textOf(form, 'company_name', isShop ? '店铺名称' : '公司名称')
  // The checks run in the order of the code, so with several fields missing the refusal names the
  // first of them.
  needed(form.linkman, '请填写联系人')
  // Landlines pass too: three or four digits, an optional hyphen, then seven digits. The chain
  // ends in `form.phone` so that `needed` gets the number itself and not `true`.
  const phone = needed(
    form.phone && (checkPhone(form.phone) || /^\d{3,4}-?\d{7}$/.test(form.phone)) && form.phone,
    '请填写正确的联系电话',
  )
  // The size may stay open: an unknown `company_scale` gives an empty text and no refusal.
  const trade = isShop
    ? { industry: needed(classNameOf(form.shop_classify_1), '请选择店铺分类'), nature: '', size: '' }
    : {
        industry: chosenOf(choices.industry, form, 'company_trade', '行业'),
        nature: chosenOf(choices.nature, form, 'company_quailty', '公司性质'),
        size: choices.size.find(({ id }) => String(id) === form.company_scale)?.name ?? '',
      }
  const district = needed(form.region_name, isShop ? '请选择店铺地址' : '请选择公司地址')
  const address = textOf(form, 'address_detail', '详细地址')
  needed(form.corporation_card_positive && form.corporation_card_negative, '请上传身份证正反面照片')
  needed(form.business_img, '请上传资质照片')
  // An address that can't be placed gets the position of the region's first place, so that a firm
  // has coordinates for `firmDetail` to measure its distance from.
  const { lng, lat } = positionOf({ area: townArea(district), detail: address }) ?? region.places[0]
  return {
    name,
    short: form.firm_abbreviation || name,
    kind: isShop ? 'shop' : 'employer',
    ...trade,
    district,
    street: '',
    address,
    lng,
    lat,
    contact_id: user.id,
    hours: '',
    phone,
    capital: form.registered_capital ?? '',
    benefits: [] as string[],
    about: form.describe ?? '',
    photos: [form.logo ?? '', ...listIn(form.company_environment)].filter(Boolean).map(pathOf),
  } satisfies Omit<Company, 'id' | 'since'>
}

/**
 * Replaces what was kept before, without merging: a field left out of the later form falls back to
 * the default in `papersOf`.
 */
export const keepPapers = ({ id }: Firm, form: Form) => void papers.set(id, form)

/** As the form and the profile get it. Nobody but the firm itself sees the identity card. */
export function settledRecord(firm: Firm, isOwn: boolean) {
  const detail = firmDetail(firm)
  const form = papersOf(firm)
  // Only a field that was never sent falls back to the firm's known pictures; one sent empty
  // clears them.
  const environment =
    form.company_environment === undefined ? detail.company_environment : listIn(form.company_environment)
  const licences = listIn(form.business_img)
  // The firm's detail comes first so that what the form told wins over it. `parseInt` strips the
  // unit from the capital: `50万元` gives 50, and an empty text gives `NaN`, which becomes an empty
  // text again.
  const told = {
    ...detail,
    firm_id: firm.id,
    firm_abbreviation: form.firm_abbreviation ?? detail.firm_abbreviation,
    linkman: form.linkman,
    phone: firm.phone,
    province_name: form.province_name,
    city_name: form.city_name,
    region_name: form.region_name,
    street_name: form.street_name,
    address_detail: form.address_detail,
    industry_id: idOf(choices.industry, detail.company_trade),
    company_type_id: idOf(choices.nature, detail.company_quailty),
    scale_id: idOf(choices.size, detail.company_scale),
    register_money: form.registered_capital ?? '',
    registered_capital: parseInt(detail.registered_capital) || '',
    company_introduce: form.describe ?? firm.about,
    company_environment: environment,
    business_license: licences,
    welfare_name: listIn(form.benefits),
    ...classesOf(firm, form),
  }
  // Five items at 20 percent each: with the logo and the licence missing, the ratio is 60. Lists
  // count by their length, since an empty array is truthy.
  const items = [told.logo, told.company_introduce, environment.length, licences.length, form.corporation_card_positive]
  const missing = items.filter((item) => !item).length
  return {
    ...told,
    completion_ratio: 100 - 20 * missing,
    completion_num: missing,
    ...(isOwn && {
      corporation_front: form.corporation_card_positive,
      corporation_back: form.corporation_card_negative,
    }),
  }
}

/**
 * Firms that carry `classes` name them themselves; for others the names come from the ids in the
 * form. A class that is absent gives empty texts for both its id and its name.
 */
function classesOf(firm: Firm, { shop_classify_1, shop_classify_2 }: Form) {
  const [first, second] =
    'classes' in firm ? firm.classes : [classNameOf(shop_classify_1), classNameOf(shop_classify_2)]
  return {
    shop_classify_1: first ? classIdOf(first) : '',
    shop_classify_2: second ? classIdOf(second) : '',
    store_class_one: first ?? '',
    store_class_two: second ?? '',
  }
}
