// A seeker's résumés: what they tell of the person, whether they are published, on the shelf and complete.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeKind } from '@/utils/numberings'
import { pageOf, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { receivedBy } from '../state/deliveries'
import {
  completeness,
  fullTimeResume,
  hasIntention,
  isPartTime,
  LEAST_COMPLETE,
  resumeKind,
  resumeName,
  resumes,
  resumesOf,
  talentRecord,
  type Resume,
} from '../records/resumes'
import { countDeeds, rewardInviter } from '../state/promotionRewards'
import { firmOf } from '../state/recruiters'
import { atNow, byId } from '../region'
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

serveUser(RecruitmentApi.isAddResume, ({ type }, user) => {
  const resume = resumesOf(user).find((one) => String(resumeKind(one)) === type)
  return resume ? { is_exist_resume: 1, resume_id: resume.id } : { is_exist_resume: 2 }
})

serveUser(RecruitmentApi.getUserResumeCompletion, (_, user) => {
  const resume = fullTimeResume(user)
  return { completion_ratio: resume ? completeness(resume).ratio : 0, resume_min_completion: LEAST_COMPLETE }
})

const statusOf = ({ isOff, isTakenDown }: Resume) => ({ status: isOff ? 2 : 1, off_resume_type: isTakenDown ? 1 : 0 })

serveUser(RecruitmentApi.myResumeList, ({ page = '1', limit = '100' }, user) => {
  const own = resumesOf(user)
  const byDefault = own.find((resume) => resume.default) ?? own[0]
  const rows = own.map((resume) => ({
    resume_id: resume.id,
    resume_name: resumeName(resume),
    resume_type: resumeKind(resume),
    is_default: resume === byDefault ? 1 : 2,
    ...statusOf(resume),
  }))
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.getPartTimeList, ({ page, limit }, user) => {
  const rows = resumesOf(user)
    .filter(isPartTime)
    .map((resume) => {
      const row = talentRecord(resume)
      return { ...row, username: row.user_name, age: row.year, ...statusOf(resume) }
    })
  return pageOf(rows, page, limit)
})

serveUser(RecruitmentApi.addResumeIsDefault, ({ resume_id }, user) => {
  const chosen = byId(resumesOf(user), resume_id)
  for (const resume of resumesOf(user)) resume.default = resume === chosen
})

/** One's own, or one that was sent to one's firm. No mail goes out. */
serveUser(RecruitmentApi.sendEmailResume, ({ resume_id }, user) => {
  const firm = firmOf(user)
  const received = firm ? receivedBy(firm).map(({ resume }) => resume) : []
  byId([...resumesOf(user), ...received], resume_id)
  return new TopLevel({ msg: '已发送到您绑定的邮箱' })
})

const SHELF = new Map([
  ['1', { isOff: false, msg: '上架成功' }],
  ['2', { isOff: true, msg: '下架成功' }],
])

serveUser(RecruitmentApi.delMyResume, ({ resume_id, status }, user) => {
  const move = SHELF.get(status)
  if (move?.isOff && user.role === 'administrator') {
    Object.assign(byId(resumes, resume_id), { isOff: true, isTakenDown: true })
    return new TopLevel({ msg: move.msg })
  }
  const resume = byId(resumesOf(user), resume_id)
  if (move && resume.isTakenDown) throw new Refusal(2000, '该简历已被平台下架，请先申诉')
  if (move) resume.isOff = move.isOff
  else resumes.splice(resumes.indexOf(resume), 1)
  return new TopLevel({ msg: move?.msg ?? '删除成功' })
})

serveUser(RecruitmentApi.uploadResumeTo, ({ resume_id, self_evaluate = '', is_talent_pool }, user) => {
  const resume = byId(resumesOf(user), resume_id)
  if (!hasIntention(resume)) throw new Refusal(2000, '请填写求职意向')
  const isNew = resume.isDraft
  Object.assign(resume, { about: self_evaluate, talentPool: is_talent_pool, isDraft: false, at: atNow() })
  if (isNew && isFullTime(resume)) rewardInviter(resume, 'create_resume')
  countDeeds(resume)
  return new TopLevel({ msg: '发布成功' })
})

const ownResumes = resumesOf(sampleUser('jobSeeker'))
const unchanged = structuredClone(ownResumes)
const isFullTime = ({ kind }: Resume) => kind === 'fullTime'

/** What becomes of each résumé; nothing when it is gone. */
const SHAPES: Record<string, (resume: Resume) => Partial<Resume> | undefined> = {
  complete: () => ({}),
  incomplete: () => ({ classes: [], work: [], schools: [], skills: [], projects: [], about: '' }),
  unpublished: (resume) => ({ isDraft: isFullTime(resume) }),
  offShelf: (resume) => ({ isOff: !isFullTime(resume) }),
  takenDown: (resume) => ({ isOff: isFullTime(resume), isTakenDown: isFullTime(resume) }),
  onlyGig: ({ kind }) => (kind === 'quick' ? {} : undefined),
  none: () => undefined,
}

const UNTOUCHED = { who: undefined, hope: undefined, isDraft: false, isOff: false, isTakenDown: false }

control<{ are: string }>('resumes', {
  group: 'jobs',
  title: "Change the job seeker's résumés",
  hint: '"complete" brings them back as they were.',
  fields: { are: Object.keys(SHAPES) },
  run({ are }) {
    if (!Object.hasOwn(SHAPES, are)) throw new Refusal(400, `Expected one of ${Object.keys(SHAPES).join(', ')}`)
    const kept = ownResumes.flatMap((resume, i) => {
      const shape = SHAPES[are](resume)
      return shape ? Object.assign(resume, UNTOUCHED, structuredClone(unchanged[i]), shape) : []
    })
    const others = resumes.filter(({ person_id }) => person_id !== ownResumes[0].person_id)
    resumes.splice(0, resumes.length, ...kept, ...others)
  },
})
