// A seeker's résumés, as far as a job asks for them, and their delivery.
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { ResumeKind } from '../../src/utils/numberings'
import { pageOf, Refusal, serveUser } from '../answers'
import { control } from '../controls'
import { deliver, deliveryTo, Stage } from '../deliveries'
import { invite, ownAddress, send } from '../invitations'
import { firmOfJob } from '../records/firms'
import { openJobs } from '../records/jobs'
import {
  completionOf,
  fullTimeResume,
  LEAST_COMPLETE,
  resumeKind,
  resumes,
  resumesOf,
  type Resume,
} from '../records/resumes'
import { byId, region, timeOf, timeText } from '../region'
import { sampleUser } from '../region/users'

serveUser(RecruitmentApi.getUserResumeNumInfo, (_, user) => {
  const count = (kind: number, isOff = false) =>
    resumesOf(user).filter((resume) => resumeKind(resume) === kind && !!resume.isOff === isOff).length
  return {
    full_time_resume_num: fullTimeResume(user) ? 1 : 0,
    part_time_resume_num: count(ResumeKind.partTime),
    under_part_time_resume_num: count(ResumeKind.partTime, true),
    odd_job_resume_num: count(ResumeKind.quick),
    under_odd_job_resume_num: count(ResumeKind.quick, true),
  }
})

serveUser(RecruitmentApi.getUserResumeCompletion, (_, user) => {
  const resume = fullTimeResume(user)
  return { completion_ratio: resume ? completionOf(resume) : 0, resume_min_completion: LEAST_COMPLETE }
})

serveUser(RecruitmentApi.myResumeList, ({ page = '1', limit = '100' }, user) => {
  const rows = resumesOf(user).map((resume) => ({
    resume_id: resume.id,
    resume_name: resume.title,
    resume_type: resumeKind(resume),
    is_default: resume.default ? 1 : 2,
    status: resume.isOff ? 2 : 1,
    off_resume_type: 0,
  }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.checkIsSendResume, ({ job_id }, user) => ({
  is_send_resume: deliveryTo(byId(region.jobs, job_id), user) ? 1 : 2,
}))

serveUser(RecruitmentApi.addDeliveryResume, ({ resume_id, job_id }, user) => {
  const hasRoom = deliver(user, byId(resumesOf(user), resume_id), byId(openJobs(), job_id))
  return { is_can_send: hasRoom ? 1 : 2 }
})

const seeker = sampleUser('jobSeeker')

control<{ job_id: number; answer: keyof typeof Stage }>('answerDelivery', {
  title: 'Answer the résumé that the job seeker has delivered',
  fields: { job_id: 2001, answer: ['seen', 'invited', 'refused'] },
  run({ job_id, answer }) {
    const delivery = deliveryTo(byId(region.jobs, job_id), seeker)
    if (!delivery) throw new Refusal(400, 'Nothing was delivered to this job')
    const { resume, job } = delivery
    const firm = firmOfJob(job)
    if (answer !== 'invited' || !firm) return void (delivery.stage = Stage[answer])
    const time = `${timeText(timeOf('+2d')).slice(0, 10)}  10:00`
    send(invite({ firm, resume, job, time, address: ownAddress(firm), remarks: '请带身份证', delivery }))
  },
})

const ownResumes = resumesOf(seeker)
const unchanged = structuredClone(ownResumes)
const isFullTime = ({ kind }: Resume) => kind === 'fullTime'

/** What becomes of each résumé; nothing when it is gone. */
const SHAPES: Record<string, (resume: Resume) => Partial<Resume> | undefined> = {
  complete: () => ({}),
  incomplete: () => ({ work: [], schools: [], skills: [], projects: [], about: '' }),
  unpublished: (resume) => ({ isDraft: isFullTime(resume) }),
  offShelf: (resume) => ({ isOff: !isFullTime(resume) }),
  onlyGig: ({ kind }) => (kind === 'quick' ? {} : undefined),
  none: () => undefined,
}

control<{ are: string }>('resumes', {
  title: "Change the job seeker's résumés",
  fields: { are: Object.keys(SHAPES) },
  run({ are }) {
    if (!Object.hasOwn(SHAPES, are)) throw new Refusal(400, `Expected one of ${Object.keys(SHAPES).join(', ')}`)
    const kept = ownResumes.flatMap((resume, i) => {
      const shape = SHAPES[are](resume)
      return shape ? Object.assign(resume, { isDraft: false, isOff: false }, unchanged[i], shape) : []
    })
    resumes.splice(0, resumes.length, ...kept, ...resumes.filter(({ person_id }) => person_id !== seeker.id))
  },
})
