/*
 * Describes an employer's firm and jobs, and turns them into the cards that a chat sends. Each
 * builder copies chosen fields only and sets a marker field of its own, such as `company_type` or
 * `address_type`.
 */
import type { Id } from '@/utils/values'
import type { ChatCard } from '../message'

/** The employer's own. */
export interface Firm {
  id: Id
  firm_name: string
  address_info: string
  lat: Id
  lng: Id
  logo: string
  company_trade: string
}

export interface FirmJob {
  job_id: Id
  job_name: string
  money_area?: string
  company_name?: string
  city_name?: string
  position_type?: Id
  experience_name?: string
  education?: string
  communicationClick?: Id
}

// What a chat shows of them

export const jobCard = (job: FirmJob): ChatCard => ({
  communication_status: 1,
  job_id: job.job_id,
  company_name: job.company_name,
  job_name: job.job_name,
  city_name: job.city_name,
  position_type: job.position_type,
  experience_name: job.experience_name,
  education: job.education,
  money_area: job.money_area,
  communicationClick: job.communicationClick,
})

/**
 * Accepts an incomplete firm; what is absent stays undefined in the card. `id` becomes `firm_id`
 * here.
 */
export const firmCard = ({ id, firm_name, address_info, logo, company_trade }: Partial<Firm>): ChatCard => ({
  company_type: 1,
  logo,
  address: address_info,
  company_trade,
  firm_name,
  firm_id: id,
})

/**
 * Unlike the firm's card, this one carries the coordinates.
 */
export const placeCard = ({ firm_name, address_info, lat, lng }: Partial<Firm>): ChatCard => ({
  address_type: 1,
  address: address_info,
  firm_name,
  lat,
  lng,
})
