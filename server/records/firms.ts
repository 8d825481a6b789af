// Who hires: the companies, and the shops that look for people. No two of them share an id.
import { FirmType } from '@/utils/numberings'
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { choices, idOf } from './choices'
import { distanceText } from './lists'

/** Whoever has registered here has told the capital, in 10,000 yuan, or left it empty. */
export type Company = Fact<'companies'> & { capital?: string }
export type Firm = Company | Fact<'shops'>

const isShop = (firm: Firm): firm is Fact<'shops'> => 'owner_id' in firm

/** A company of kind `shop` is one that only looks for people here, and sells nothing. */
export const firmType = (firm: Firm) => (isShop(firm) || firm.kind === 'shop' ? FirmType.shop : FirmType.company)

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

/** Which seekers follow a firm. Whoever buys in a shop follows that apart. */
export const firmFollowers = marks()

export const logoOf = ({ photos, id }: Firm) => (photos.length ? photo(photos[0], id) : '')

/** What lists and details say of a firm. */
const profileOf = (firm: Firm) => ({
  company_id: firm.id,
  company_name: firm.name,
  logo: logoOf(firm),
  firm_type: firmType(firm),
  is_attestation: 1,
  company_quailty: isShop(firm) ? '' : firm.nature,
  company_trade: isShop(firm) ? '' : firm.industry,
  company_scale: isShop(firm) ? '' : firm.size,
  address_info: `澄溪市${firm.district}${firm.street}${firm.address}`,
})

/** A firm as a row of a list. */
export const firmRecord = ({ firm, jobs }: ReturnType<typeof hiringFirms>[number]) => ({
  ...profileOf(firm),
  job_info: jobs.map(({ title }) => title),
  is_ad: 2,
})

/** By the size of a company that hasn't told it. */
const CAPITAL = ['50', '200', '1000', '5000']

function capitalText({ capital, size }: Company) {
  const told = capital ?? CAPITAL[Number(idOf(choices.size, size)) - 1]
  return told && `${told}万元`
}

/** Who has only a logo and one picture more hasn't sent any of the premises. */
const premisesOf = ({ photos }: Firm) => (photos.length > 2 ? photos : [])

/** A firm as its own page gets it. */
export const firmDetail = (firm: Firm, lng?: string, lat?: string) => ({
  ...profileOf(firm),
  firm_abbreviation: isShop(firm) ? '' : firm.short,
  province_name: '澄溪市',
  registered_capital: isShop(firm) ? '' : capitalText(firm),
  address: `${firm.district}${firm.street}${firm.address}`,
  work_distance: distanceText(firm, lng, lat),
  lng: firm.lng,
  lat: firm.lat,
  company_environment: premisesOf(firm).map((name) => photo(name, firm.id)),
  company_introduce: `${firm.about.replace(/.+/g, '<p>$&</p>')}${firm.hours && `<p><strong>接待时间</strong>：${firm.hours}</p>`}`,
  welfare_name: isShop(firm) ? [] : (firm.benefits ?? []),
})
