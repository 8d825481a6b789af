import type { ReadFlag } from '@/components/agreement/AgreementTick'
import { isOne, listOf, type Id } from '@/utils/values'

/** What an employer tells the platform, with the names of what is sent by its id. Each kind shows only its own rows. */
const FIELDS = {
  logo: '',
  company_name: '',
  firm_abbreviation: '',
  linkman: '',
  phone: '',
  company_trade: '' as Id,
  trade_name: '',
  company_scale: '' as Id,
  scale_name: '',
  company_quailty: '' as Id,
  quailty_name: '',
  registered_capital: '',
  province_name: '',
  city_name: '',
  region_name: '',
  street_name: '',
  address_detail: '',
  describe: '',
  positive_card: '',
  reverse_card: '',
  shop_classify_1: '' as Id,
  shop_classify_1_name: '',
  shop_classify_2: '' as Id,
  shop_classify_2_name: '',
  company_environment: [] as string[],
  business_img: [] as string[],
  /** Of an enterprise. No row shows them: they go back as they came. */
  benefits: [] as Id[],
  is_read: 2 as ReadFlag,
}

/** The registration as the server keeps it. Names stand where the form has ids. */
export interface EnterpriseDetail {
  /** 1: there is a registration. */
  is_entry?: Id
  /** A `FirmType`. */
  firm_type?: Id
  /** A `Review`, of what was sent last. */
  examine_result?: Id
  examine_info?: string
  logo?: string
  company_name?: string
  firm_abbreviation?: string
  linkman?: string
  phone?: string
  company_trade?: string
  industry_id?: Id
  company_quailty?: string
  company_type_id?: Id
  company_scale?: string
  scale_id?: Id
  /** In 10,000 yuan, in one of two places. */
  register_money?: Id
  registered_capital?: Id
  province_name?: string
  city_name?: string
  region_name?: string
  street_name?: string
  address_detail?: string
  company_introduce?: string
  company_environment?: string[]
  /** Told to the firm itself only. */
  corporation_front?: string
  corporation_back?: string
  business_license?: string[]
  store_class_one?: string
  store_class_two?: string
  shop_classify_1?: Id
  shop_classify_2?: Id
  welfare_name?: Id[]
}

export const EMPTY = { ...FIELDS, onFile: {} as EnterpriseDetail }
export type Form = typeof EMPTY

export const capitalOf = ({ register_money, registered_capital }: EnterpriseDetail) =>
  String(register_money || registered_capital || '')

export const toForm = (onFile: EnterpriseDetail): Partial<Form> => ({
  ...onFile,
  company_trade: onFile.industry_id,
  trade_name: onFile.company_trade,
  company_scale: onFile.scale_id,
  scale_name: onFile.company_scale,
  company_quailty: onFile.company_type_id,
  quailty_name: onFile.company_quailty,
  registered_capital: capitalOf(onFile),
  describe: onFile.company_introduce,
  positive_card: onFile.corporation_front,
  reverse_card: onFile.corporation_back,
  shop_classify_1_name: onFile.store_class_one,
  shop_classify_2_name: onFile.store_class_two,
  company_environment: listOf(onFile.company_environment),
  business_img: listOf(onFile.business_license),
  benefits: listOf(onFile.welfare_name),
  is_read: isOne(onFile.is_entry) ? 1 : 2,
  onFile,
})

/** What is sent, whatever the kind. */
export const recordOf = (form: Form, company_type: number) => ({
  logo: form.logo,
  phone: form.phone,
  linkman: form.linkman,
  company_name: form.company_name,
  firm_abbreviation: form.firm_abbreviation,
  company_trade: form.company_trade,
  company_scale: form.company_scale,
  company_quailty: form.company_quailty,
  registered_capital: form.registered_capital,
  province_name: form.province_name,
  city_name: form.city_name,
  region_name: form.region_name,
  street_name: form.street_name,
  address_detail: form.address_detail,
  describe: form.describe,
  corporation_card_positive: form.positive_card,
  corporation_card_negative: form.reverse_card,
  shop_classify_1: form.shop_classify_1,
  shop_classify_2: form.shop_classify_2,
  company_environment: form.company_environment.join(),
  business_img: form.business_img.join(),
  benefits: form.benefits.join(),
  company_type,
})

/** A company as the registry knows it. */
export interface Registered {
  legalPerson?: string
  contacts?: { phoneNumber?: { value?: string }[] | null }
  province?: string
  city?: string
  district?: string
  companyAddress?: string
  companyType?: string
}

export interface CompanyKind {
  company_quailty_id: Id
  company_quailty: string
}

/** What the registry adds to the form: neither empty texts nor a kind that the platform doesn't offer. */
export function knownOf(company: Registered, kinds: CompanyKind[]): Partial<Form> {
  const kind = kinds.find(({ company_quailty }) => company_quailty === company.companyType)
  const known = {
    linkman: company.legalPerson,
    phone: listOf(company.contacts?.phoneNumber ?? undefined).at(0)?.value,
    province_name: company.province,
    city_name: company.city,
    region_name: company.district,
    street_name: company.companyAddress, // or that of the former place would stay before it
    address_detail: company.companyAddress,
    company_quailty: kind?.company_quailty_id,
    quailty_name: kind?.company_quailty,
  }
  return Object.fromEntries(Object.entries(known).filter(([, value]) => value))
}
