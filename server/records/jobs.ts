import { byId, region, type Fact } from '../region'
import { agoText, newestFirst } from './lists'

const KINDS: Record<string, number> = { fullTime: 1, worker: 2, partTime: 3, quick: 4 }
const SHOP_JOB = 5

/** Who answers for a company, or for a shop that hires. */
export const firmContactId = (firmId: number | string) =>
  region.shops.find(({ id }) => id === Number(firmId))?.owner_id ?? byId(region.companies, firmId).contact_id

export const contactIdOf = ({ contact_id, company_id, shop_id, person_id }: Fact<'jobs'>) => {
  const firmId = company_id ?? shop_id
  return contact_id ?? (firmId ? firmContactId(firmId) : person_id!)
}

/** A job as a row of a list. */
export function jobRecord(job: Fact<'jobs'>) {
  const company = job.company_id ? byId(region.companies, job.company_id) : undefined
  const shop = job.shop_id ? byId(region.shops, job.shop_id) : undefined
  const firm = company ?? shop
  const contact = byId(region.people, contactIdOf(job))
  const place = job.place_id || !firm ? byId(region.places, job.place_id ?? contact.place_id) : firm
  return {
    job_id: job.id,
    job_name: job.title,
    position_type: shop && job.kind === 'fullTime' ? SHOP_JOB : KINDS[job.kind],
    money_area: `${[...new Set(job.pay)].join('-')}元/${job.per}`,
    city_name: '澄溪市',
    region_name: place.district,
    address: place.address,
    experience_name: job.experience ?? '不限',
    education: job.education ?? '不限',
    lately_time: agoText(job.at),
    upload_time: agoText(job.at),
    benefits: job.benefits ?? company?.benefits ?? [],
    company_name: firm?.name ?? contact.nickname,
    firm_id: firm?.id ?? 0,
    firm_type: shop ? '2' : '1',
    is_attestation: firm ? 1 : 2,
    is_top_info: job.urgent ? 1 : 2,
    job_status: job.state === 'closed' ? 2 : 1,
    phone: contact.phone,
    company_phone: firm?.phone ?? '',
  }
}

export const openJobs = () => newestFirst(region.jobs.filter(({ state }) => !state))
