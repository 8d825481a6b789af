// What the forms of a résumé save: they check nothing themselves.
import type { Operation } from '@/api/client/operation'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeKind } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { areaById, areaByName } from '../records/addresses'
import { choices, classesOf, monthlyPay, nameOf, partTimePay } from '../records/choices'
import { entryRecords, intentionForm } from '../records/resumeDetail'
import {
  hasIntention,
  NO_INTENTION,
  nextEntryId,
  nextResumeId,
  resumes,
  resumesOf,
  whoOf,
  type Entry,
  type Resume,
  type Section,
  type Who,
} from '../records/resumes'
import { atNow, byId } from '../region'
import type { User } from '../region/users'

// The base form

type Form = Record<string, string>

function emptyResume({ id }: User, type?: string): Resume {
  const kind = Object.entries(ResumeKind).find(([, number]) => String(number) === type)?.[0]
  return {
    id: nextResumeId(),
    person_id: id,
    kind: needed(kind, '请选择简历类型'),
    ...NO_INTENTION,
    education: '',
    experience: '',
    work: [],
    schools: [],
    projects: [],
    skills: [],
    about: '',
    views: 0,
    at: atNow(),
  }
}

const filled = (fields: Partial<Form>) => Object.fromEntries(Object.entries(fields).filter(([, text]) => text))

/** What a kind of résumé isn't asked for stays as it was. */
function readBase(form: Form, resume: Resume) {
  const isShop = resume.kind === 'shop'
  const isFullTime = resume.kind === 'fullTime'
  const asked = (isAsked: boolean, text: string | undefined, missing: string) =>
    isAsked ? needed(text, missing) : text
  const known = whoOf(resume)
  const who: Who = {
    ...known,
    ...filled({
      user_pic: form.user_pic,
      resume_name: asked(isShop, form.resume_name, '请填写职位名称'),
      user_name: asked(!isShop, form.user_name, '请填写姓名'),
      user_phone: asked(!isShop, form.user_phone, '请填写电话'),
      sex: needed(nameOf(choices.gender, form.sex), '请选择性别'),
      birthday: asked(!isShop, form.birthday, '请选择出生日期'),
      political_name: asked(isFullTime, nameOf(choices.political, form.policital_status), '请选择政治面貌'),
      marry_status: asked(isFullTime, nameOf(choices.marital, form.marital_status), '请选择婚姻状况'),
      school_name: form.school_name,
      old_address: form.address_detail,
    }),
    domicile: form.province_id ? areaById(form) : known.domicile,
    living: areaByName(form, 'living_'),
    living_address: form.living_detail ?? '',
  }
  if (!checkPhone(who.user_phone)) throw new Refusal(2000, '请填写正确的手机号')
  return {
    who,
    education: asked(isFullTime, nameOf(choices.education, form.education), '请选择学历') || resume.education,
    experience: asked(isFullTime, nameOf(choices.experience, form.require_id), '请选择工作经验') || resume.experience,
  }
}

function save(resume: Resume, changes: Partial<Resume>) {
  Object.assign(resume, changes)
  if (!resumes.includes(resume)) resumes.push(resume)
  return new TopLevel({ msg: '保存成功', data: { resume_id: resume.id, update_id: 0 } })
}

serveUser(RecruitmentApi.addWhiteFirstResumeV1, (form, user) => {
  const resume = emptyResume(user, form.type)
  if (resumesOf(user).some(({ kind }) => kind === resume.kind))
    throw new Refusal(2000, '您已有该类型的简历，请在我的简历中编辑')
  return save(resume, { ...readBase(form, resume), isDraft: true })
})

serveUser(RecruitmentApi.editWhiteFirstResumeV1, (form, user) => {
  const resume = byId(resumesOf(user), form.resume_id)
  return save(resume, readBase(form, resume))
})

// What someone looks for

/** The town's people ask for sums that the form doesn't offer. Who doesn't choose anew keeps theirs. */
function readPay({ salary_id }: Form, resume: Resume, bands: typeof monthlyPay, unit?: string) {
  const offered = needed(bands.payOf(salary_id), '请选择期望薪资')
  const per = needed(unit, '请选择期望薪资')
  const isKept = per === resume.per && String(bands.bandOf(resume.pay)?.id) === salary_id
  return { pay: isKept ? resume.pay : offered, per }
}

const workIn = ({ time_job_id }: Form) => needed(classesOf(time_job_id).at(1), '请选择岗位名称')

/** The owner's other résumé of that kind for the same work, if there is one. */
const twinOf = ({ id, kind, person_id }: Resume, work: string) =>
  resumes.find((one) => one.person_id === person_id && one.id !== id && one.kind === kind && one.classes.includes(work))

function readJob(form: Form, resume: Resume) {
  const work = workIn(form)
  return {
    // The town's people have called it in their own words.
    title: resume.classes.includes(work) ? resume.title : work,
    classes: classesOf(form.time_job_id),
    ...readPay(form, resume, partTimePay, nameOf(choices.per, form.salary_company_id)),
  }
}

serveUser(RecruitmentApi.checkResumeUnique, (form, user) => {
  const { resume_id, resume_type } = form
  const resume = resume_id ? byId(resumesOf(user), resume_id) : emptyResume(user, resume_type)
  return { update_id: twinOf(resume, workIn(form))?.id ?? 0 }
})

// Part-time résumés are on the shelf as soon as their one form is saved.
function savePartTime(form: Form, resume: Resume) {
  const twin = twinOf(resume, workIn(form))
  if (twin) return { update_id: twin.id }
  return save(resume, {
    ...readBase(form, resume),
    ...readJob(form, resume),
    about: needed(form.self_evaluate, '请填写自我介绍'),
    at: atNow(),
  })
}

serveUser(RecruitmentApi.addPartTimeResume, (form, user) => savePartTime(form, emptyResume(user, form.publish_type)))

serveUser(RecruitmentApi.editPartTimeResume, (form, user) => savePartTime(form, byId(resumesOf(user), form.resume_id)))

function readHope(form: Form) {
  const area = areaById(form, 'hope_')
  if (area.length < 2) throw new Refusal(2000, '请选择期望工作地址')
  return area
}

serveUser([RecruitmentApi.addJobIntension, RecruitmentApi.editJobIntension], (form, user) => {
  const resume = byId(resumesOf(user), form.resume_id)
  const title = needed(form.job_name, '请填写求职岗位')
  const classes = classesOf(form.work_function)
  if (!classes.length) throw new Refusal(2000, '请选择所属行业')
  return save(resume, {
    title,
    classes,
    ...readPay(form, resume, monthlyPay, '月'),
    hope: readHope(form),
    start: needed(nameOf(choices.start, form.report_duty_time), '请选择到岗时间'),
    state: needed(nameOf(choices.state, form.current_status), '请选择目前状态'),
  })
})

serveUser([RecruitmentApi.addPartTimeIntension, RecruitmentApi.editPartTimeIntension], (form, user) => {
  const resume = byId(resumesOf(user), form.resume_id)
  if (twinOf(resume, workIn(form))) throw new Refusal(2000, '已有同类型的简历')
  return save(resume, {
    ...readJob(form, resume),
    settle: needed(nameOf(choices.settle, form.settle_id), '请选择结算周期'),
    hope: readHope(form),
  })
})

// An intention has the id of its résumé: there is one in each.
const ownIntention = (user: User, id: string) => byId(resumesOf(user).filter(hasIntention), id)

serveUser(RecruitmentApi.getJobIntentionInfo, ({ id }, user) => intentionForm(ownIntention(user, id)))
serveUser(RecruitmentApi.getPartTimeJobIntentionInfo, ({ resume_id }, user) =>
  intentionForm(ownIntention(user, resume_id)),
)

const deleted = new TopLevel({ msg: '删除成功' })

serveUser(RecruitmentApi.delJobIntention, ({ id }, user) => {
  Object.assign(ownIntention(user, id), NO_INTENTION)
  return deleted
})

// What someone has done and learned

function readPeriod(start: string, end: string) {
  const from = needed(start, '请选择开始时间')
  const to = needed(end, '请选择结束时间')
  // Compared as texts, and no further than `to` goes: the town's own dates have no day. "至今" comes after all digits.
  if (to < from.slice(0, to.length)) throw new Refusal(2000, '结束时间不能早于开始时间')
  return { from, to }
}

type Called = Pick<Operation, 'path'>

/** `read` is what the section's form has sent. */
function serveSection<Name extends Section>(
  section: Name,
  { add, edit, remove, detail }: { add: Called; edit: Called; remove: Called; detail?: Called },
  read: (form: Form) => Omit<Entry<Name>, 'id'>,
) {
  const entriesOf = (resume: Resume): Entry<Name>[] => resume[section]
  const ownEntry = (user: User, id: string) => byId(resumesOf(user).flatMap(entriesOf), id)

  serveUser(add, (form: Form, user) => {
    const resume = byId(resumesOf(user), form.resume_id)
    entriesOf(resume).push({ ...read(form), id: nextEntryId() } as Entry<Name>)
  })
  serveUser(edit, (form: Form, user) => void Object.assign(ownEntry(user, form.id), read(form)))
  serveUser(remove, ({ id }: Form, user) => {
    const entry = ownEntry(user, id)
    const entries = resumesOf(user)
      .map(entriesOf)
      .find((some) => some.includes(entry))!
    entries.splice(entries.indexOf(entry), 1)
    return deleted
  })
  if (detail) serveUser(detail, ({ id }: Form, user) => entryRecords[section](ownEntry(user, id)))
}

serveSection(
  'work',
  {
    add: RecruitmentApi.addWorkExperience,
    edit: RecruitmentApi.editJobWorkExperience,
    remove: RecruitmentApi.delJobWorkExperience,
    detail: RecruitmentApi.workExperienceDetail,
  },
  (form) => ({
    employer: needed(form.company_name, '请填写公司名称'),
    ...readPeriod(form.work_start_time, form.work_end_time),
    job: needed(form.job_name, '请填写岗位名称'),
    duties: needed(form.work_duty, '请填写岗位职责'),
  }),
)

const WITHOUT_MAJOR = ['初中', '高中']

serveSection(
  'schools',
  {
    add: RecruitmentApi.addEducation,
    edit: RecruitmentApi.editEducationExperience,
    remove: RecruitmentApi.delJobEducation,
    detail: RecruitmentApi.educationDetail,
  },
  (form) => {
    const level = nameOf(choices.education, form.educate_id)
    return {
      name: needed(form.school_name, '请填写学校名称'),
      ...readPeriod(form.education_start_time, form.education_end_time),
      major: level && WITHOUT_MAJOR.includes(level) ? form.specialty_id : needed(form.specialty_id, '请填写专业'),
      level: needed(level, '请选择学历'),
    }
  },
)

serveSection(
  'projects',
  {
    add: RecruitmentApi.addProjectExperience,
    edit: RecruitmentApi.editProjectExperience,
    remove: RecruitmentApi.delJobItem,
    detail: RecruitmentApi.subjectDetail,
  },
  (form) => ({
    name: needed(form.project_name, '请填写项目名称'),
    ...readPeriod(form.project_start_time, form.project_end_time),
    job: needed(form.position, '请填写职位'),
    duties: needed(form.project_detail, '请填写项目内容'),
  }),
)

serveSection(
  'skills',
  { add: RecruitmentApi.addVocationSkills, edit: RecruitmentApi.editJobMajor, remove: RecruitmentApi.delJobMajor },
  (form) => ({
    name: needed(form.vocation_name, '请填写职业技能'),
    got: needed(form.vocation_time, '请填写掌握时间'),
  }),
)
