// The people whom employers have to do with: who applies, is collected or followed, and who takes an interest in them.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeStage } from '@/utils/numberings'
import { pageOf, Refusal, said, serveUser } from '../answers'
import { receivedBy, refuse, type Delivery } from '../state/deliveries'
import { deliveryOf, invitations, isInForce } from '../state/invitations'
import { firmFollowers, firmOfJob, type Firm } from '../records/firms'
import { newestFirst } from '../records/lists'
import { authorRecord } from '../records/people'
import { talentFollowers } from '../records/resumeDetail'
import {
  fullTimeResume,
  isPartTime,
  resumeName,
  resumes,
  shownResumes,
  talentRecord,
  type Resume,
} from '../records/resumes'
import { approvedFirmOf, partyOf } from '../state/recruiters'
import { byId, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { browsedJobs, collectedResumes } from '../state/seekers'

const minuteText = (at: string) => timeText(timeOf(at)).slice(0, 16)

/** A person as a row of an employer's list. */
function personRecord(resume: Resume) {
  const { sex_id, year, settle_name, hope_job, time_job_name, ...row } = talentRecord(resume)
  return {
    ...row,
    sex: sex_id,
    age: year,
    resume_username: row.user_name,
    resume_name: isPartTime(resume) ? time_job_name : resumeName(resume),
    hope_work: hope_job,
    settlement_period: settle_name,
    work_type: resume.kind === 'fullTime' ? 1 : 2,
  }
}

// Received résumés

const received = (firm: Firm) => receivedBy(firm).filter(({ isHidden }) => !isHidden)
const delivery = (user: User, log_id: string) => byId(received(approvedFirmOf(user)), log_id)

const { waiting, seen, refused } = ResumeStage

/** Without a job, the filter for what the employer has seen asks for all that still waits for an answer. */
const isMeant = ({ stage }: Delivery, filter: number, job_id?: string) =>
  !filter || stage === filter || (!job_id && filter === seen && stage === waiting)

serveUser(RecruitmentApi.resumeManageList, ({ page, limit, resume_type, job_id }, user) => {
  const rows = newestFirst(received(approvedFirmOf(user)))
    .filter(({ job }) => !job_id || String(job.id) === job_id)
    .filter((one) => isMeant(one, Number(resume_type), job_id))
    .map((one) => {
      const invitation = invitations.find((invitation) => isInForce(invitation) && deliveryOf(invitation) === one)
      return {
        ...personRecord(one.resume),
        log_id: one.id,
        resume_status: one.stage,
        job_name: one.job.title,
        delivery_time: minuteText(one.at),
        interview_time: invitation?.time ?? '',
        invite_time: invitation ? minuteText(invitation.at) : '',
        resume_note: one.note ?? '',
      }
    })
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.addResumeImproper, ({ log_id }, user) => {
  const one = delivery(user, log_id)
  if (one.stage !== refused) refuse(one)
})

serveUser(RecruitmentApi.delReceiveResume, ({ log_id }, user) => void (delivery(user, log_id).isHidden = true))

serveUser(RecruitmentApi.addResumeNote, ({ log_id, resume_note = '' }, user) => {
  if (resume_note.length > 500) throw new Refusal(2000, '备注不能超过500字')
  delivery(user, log_id).note = resume_note
})

// Those whom the employer has found

serveUser(RecruitmentApi.resumeCollectList, ({ page, limit }, user) => {
  // Their owners may have deleted some.
  const kept = collectedResumes.of(partyOf(user)).flatMap((id) => resumes.find((one) => one.id === id) ?? [])
  const rows = kept.map((resume) => ({ ...personRecord(resume), collect_id: resume.id }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.delCollectResume, ({ collect_id }, user) => {
  collectedResumes.set(partyOf(user), Number(collect_id), false)
  return said('删除成功')
})

/** What somebody shows of themselves, the full-time résumé first. */
const shownOf = (person_id: number) => {
  const own = fullTimeResume(byId(region.people, person_id))
  const shown = shownResumes().filter((resume) => resume.person_id === person_id)
  return shown.find((resume) => resume === own) ?? shown.at(0)
}

serveUser(RecruitmentApi.talentFollowList, ({ page, limit }, user) => {
  const party = partyOf(user)
  const rows = talentFollowers
    .all()
    .filter(({ by }) => by === party.id)
    .flatMap(({ id, at }) => {
      const resume = shownOf(id)
      return resume ? { ...personRecord(resume), log_time: minuteText(at) } : []
    })
  return pageOf(rows, page, limit)
})

// Those who have found the employer

interface Entry {
  log_id: number
  person_id: number
  at: string
  browse_work?: string
}

function entryRecord({ person_id, at, ...entry }: Entry) {
  const resume = shownOf(person_id)
  const { nickname } = byId(region.people, person_id)
  const unknown = { resume_id: 0, user_name: nickname, user_pic: authorRecord(person_id).user_pic }
  return { ...(resume ? personRecord(resume) : unknown), ...entry, log_time: minuteText(at) }
}

/** What was deleted from these lists, by firm and entry. */
const deleted = new Set<string>()

const followers = (firm: Firm): Entry[] =>
  firmFollowers
    .all()
    .filter(({ id }) => id === firm.id)
    .map(({ by, at }) => ({ log_id: by, person_id: by, at }))

const viewers = (firm: Firm): Entry[] =>
  browsedJobs.all().flatMap(({ by, id, at }) => {
    const job = byId(region.jobs, id)
    return firmOfJob(job) === firm ? { log_id: Number(`${by}${id}`), person_id: by, at, browse_work: job.title } : []
  })

const [interested, seenBy] = [
  { list: RecruitmentApi.firmFollowMe, remove: RecruitmentApi.delFirmFollowMeLog, entriesOf: followers },
  { list: RecruitmentApi.browseMeCompanyList, remove: RecruitmentApi.delFirmSeeMeLog, entriesOf: viewers },
].map(({ list, remove, entriesOf }) => {
  const keyOf = (firm: Firm, log_id: number | string) => [firm.id, list.path, log_id].join()
  const leftOf = (firm: Firm) => entriesOf(firm).filter(({ log_id }) => !deleted.has(keyOf(firm, log_id)))

  serveUser(list, ({ page, limit }, user) => pageOf(leftOf(approvedFirmOf(user)).map(entryRecord), page, limit))
  serveUser(remove, ({ log_id }, user) => void deleted.add(keyOf(approvedFirmOf(user), log_id)))
  return leftOf
})

/** How long the lists are to which the centre's counters lead. */
export const peopleCounts = (firm: Firm) => ({
  received_resume_num: received(firm).length,
  follow_num: interested(firm).length,
  read_num: seenBy(firm).length,
})
