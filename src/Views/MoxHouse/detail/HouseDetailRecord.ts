import type { HouseListItem } from '@/components/cards/houseTexts'
import type { Id } from '@/utils/values'
import type { HouseAgent } from '../components/HouseAgentContactRow'

/** A home, a commercial property or a business to take over; each lacks what only others have. */
export interface HouseDetailRecord extends Omit<HouseListItem, 'type'> {
  renovation_name?: string
  residential_quarters?: string
  /** From the user, as a text. */
  distance?: string
  lng?: Id
  lat?: Id
  survey?: { title_name: string; num_info?: Id }[]
  house_configure_name?: string[]
  desc?: string
  /** The address of a tour through it. */
  vr_src?: string
  agent_list?: HouseAgent[]
  pic?: string[]
  video?: string
  video_pic?: string
  /** Its floor plan. */
  model_figure?: string
  is_collect?: Id
  phone?: string
  logo?: string
  intermediary_name?: string
  share_link_id?: Id
  recommend_list?: { list: HouseListItem[]; count: number }

  // Of a business to take over

  /** The first part of its address; `street_name` is the second. */
  house_position?: string
  house_rent?: Id
  transfer_money?: Id
  industry_name?: string
  house_type?: string
  floor?: Id
  width?: Id
  /** Its depth, and `deep` is its height. */
  long?: Id
  deep?: Id
  /** Months that are left; 0 = no end. */
  lease_term?: Id
  /** Months without rent. */
  fee_lease_term?: Id
  guest_flow?: string
  pay_way?: string
}
