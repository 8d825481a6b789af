/*
 * Assembles the page of one job from its list row, its firm, its place and related openings. The
 * row is made first and reused in several sections, so the page and the lists agree. The viewer
 * matters only for the collected flag, the coordinates only for the distance.
 */
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import type { User } from '../region/users'
import { video } from '../videos/video'
import { firmDetail, firmOfJob } from './firms'
import { agesText } from './jobForms'
import { contactIdOf, jobKind, jobRecord, openJobs, placeOfJob, type Job } from './jobs'
import { distanceText } from './lists'
import { authorRecord } from './people'
import { shareLinkOf } from './shareLinks'

export const collectedJobs = marks()

const MOST_RELATED = 5

/** Others of the same kind, those with similar work first. */
function relatedTo(job: Job) {
  // Yields 1 or 0, so subtracting puts similar jobs first. The sort is stable, so ties keep the
  // order of `openJobs`, and it works on the array that `filter` has just made. The job itself is
  // left out by identity, so a copy of it would turn up among its own relations.
  const isSimilar = ({ classes }: Job) => Number(classes[0] === job.classes[0])
  return openJobs()
    .filter((other) => other !== job && jobKind(other) === jobKind(job))
    .sort((a, b) => isSimilar(b) - isSimilar(a))
    .slice(0, MOST_RELATED)
}

/** A job as its own page gets it. */
export function jobDetail(job: Job, user?: User, lng?: string, lat?: string) {
  const row = jobRecord(job)
  const firm = firmOfJob(job)
  // Stays undefined for a job without a firm. Spreading it then adds nothing, and `company_info`
  // keeps the contact's author record.
  const company = firm && firmDetail(firm)
  const place = placeOfJob(job)
  const address = `${place.district}${place.street}${place.address}`
  const classify_name = job.classes[1]
  // Empty parts drop out before joining, so hours alone leave no stray comma.
  const work_time = [job.hours, job.days].filter(Boolean).join('，')
  // The page itself tells the hours of part-time work only.
  const hours = work_time && ['fullTime', 'worker'].includes(job.kind) ? `工作时间：${work_time}\n` : ''
  return {
    job_detail: {
      ...row,
      page_view: job.views,
      classify_name,
      shop_name: row.firm_name,
      firm_abbreviation: company?.firm_abbreviation || firm?.name,
      share_link_id: shareLinkOf('job_id', job.id),
      work_address: { address },
      ...(job.video && { video_path: video(job.id), video_cover_path: photo(job.video.photo, job.id) }),
    },
    job_deions: {
      classify_name,
      job_num: job.people,
      report_duty_time: job.urgent ? '三天内' : '',
      year: agesText(job.ages),
      sex: job.gender ?? '不限',
      marital_status: '不限',
      education: row.education,
      describe: `${job.duties}\n${hours}工资结算：${job.settle}`,
      job_trade: classify_name,
      upload: row.firm_name,
      work_time,
      settlement_period_name: job.settle,
    },
    work_address: { address, work_distance: distanceText(place, lng, lat), lng: place.lng, lat: place.lat },
    benefits: row.benefits,
    company_info: {
      ...authorRecord(contactIdOf(job)),
      ...company,
      is_attestation: row.is_attestation,
      company_phone: row.company_phone || row.phone,
    },
    recommend_list: relatedTo(job).map(jobRecord),
    is_collect: collectedJobs.flag(user, job.id),
    shopkeeper_income: row.shopkeeper_income,
  }
}
