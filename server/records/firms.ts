// Who hires: the companies, and the shops that look for people. No two of them share an id.
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'

export type Firm = Fact<'companies'> | Fact<'shops'>

export const FirmType = { company: 1, shop: 2 } as const

const isShop = (firm: Firm): firm is Fact<'shops'> => 'owner_id' in firm

export const firmType = (firm: Firm) => (isShop(firm) ? FirmType.shop : FirmType.company)

/** None where a household looks for somebody. */
export const firmOfJob = ({ company_id, shop_id }: Pick<Fact<'jobs'>, 'company_id' | 'shop_id'>): Firm | undefined =>
  company_id ? byId(region.companies, company_id) : shop_id ? byId(region.shops, shop_id) : undefined

/** Who took a recruiting account over, by the id of its firm. */
const heirs = new Map<number, number>()

export const handOver = (firm: Firm, { id }: User) => void heirs.set(firm.id, id)

export const firmById = (id: number | string) => byId<Firm>([...region.companies, ...region.shops], id)

/** Who answers for a company, or for a shop that hires. */
export function firmContactId(firmId: number | string) {
  const firm = firmById(firmId)
  return heirs.get(firm.id) ?? (isShop(firm) ? firm.owner_id : firm.contact_id)
}

/** Those that have a job on offer, with these jobs. */
export function hiringFirms() {
  const jobsOf = new Map<Firm, Fact<'jobs'>[]>()
  for (const job of region.jobs.filter(({ state }) => !state)) {
    const firm = firmOfJob(job)
    if (firm) jobsOf.set(firm, [...(jobsOf.get(firm) ?? []), job])
  }
  return [...jobsOf].map(([firm, jobs]) => ({ firm, jobs }))
}

export const logoOf = ({ photos, id }: Firm) => photo(photos[0], id)

/** A firm as a row of a list. */
export const firmRecord = ({ firm, jobs }: ReturnType<typeof hiringFirms>[number]) => ({
  company_id: firm.id,
  company_name: firm.name,
  logo: logoOf(firm),
  firm_type: firmType(firm),
  is_attestation: 1,
  company_quailty: isShop(firm) ? '' : firm.nature,
  company_trade: isShop(firm) ? '' : firm.industry,
  company_scale: isShop(firm) ? '' : firm.size,
  address_info: `澄溪市${firm.district}${firm.street}${firm.address}`,
  job_info: jobs.map(({ title }) => title),
  is_ad: 2,
})
