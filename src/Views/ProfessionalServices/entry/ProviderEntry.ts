import type { Id } from '@/utils/values'

export interface ProviderCertificate {
  name: string
  pic: string
}

/** What somebody has handed in to be an expert. */
export interface ProviderEntryRecord {
  classify_id: Id
  classify_name: string
  user_name: string
  employment_year: Id
  /** The years as a text. */
  employment_name: string
  province_id: Id
  city_id: Id
  region_id: Id
  street_id: Id
  address_info: string
  field_id: Id
  field_name: string
  position_id: Id
  position_name: string
  education_id: Id
  education_name: string
  company_name: string
  desc: string
  certificates_pic: string
  sound_src: string
  sound_time: Id
  certificates_list: ProviderCertificate[]
}
