import type { HouseListItem } from '@/components/cards/houseTexts'
import type { Id } from '@/utils/values'
import type { HouseAgent } from '../components/HouseAgentContactRow'

/** A development. */
export interface NewHouseInfoRecord {
  id?: Id
  title?: string
  /** Its slogan. */
  one_word?: string
  label_name?: string[]
  average_price?: Id
  intermediary_name?: string
  opening_time?: string
  /** Whether the user hears when it gets cheaper, and when it opens: 1 or 2. */
  cut_price_status?: Id
  open_notice_status?: Id
  detail?: string
  lng?: Id
  lat?: Id
  property_overview?: string
  vr_src?: string
  sand_table_pic?: string
  banner_pic?: string[]
  covers?: string
  logo?: string
  region_name?: string
  share_link_id?: Id
  is_collect?: Id
  phone?: string
}

export interface DevelopmentAnswer {
  new_house_info: NewHouseInfoRecord
  recommend_agent?: HouseAgent[]
  property_list?: NewHouseBuildingRecord[]
  video?: string
  video_pic?: string
  /** Others like it. */
  recommend_house?: { list: HouseListItem[]; count: number }
}

export interface NewHouseBuildingRecord {
  floor_num?: Id
  /** See `saleState`. */
  house_status?: Id
  opening_time?: string
  delivery_time?: string
  Echelon?: string
  units_num?: Id
  total_houses?: Id
  property_rights?: string
  total_layer?: Id
  on_sale_num?: Id
  floor_type?: string
  renovation?: string
}

/** A layout of its flats. */
export interface NewHouseTypeRecord {
  house_pic?: string
  house_type?: string
  /** In square metres. */
  house_area?: Id
  /** See `saleState`. */
  house_status?: Id
  orientation?: string
}

const SALE_STATES = new Map([
  ['1', '待售'],
  ['2', '在售'],
  ['3', '停售'],
  ['4', '售罄'],
])

/** Of a layout or a building. */
export const saleState = (house_status?: Id) => SALE_STATES.get(String(house_status))
