// Who a user is in the recruitment, and the records of their centre there.
import { CommonApi } from '@/api/CommonApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Refusal, serveUser, TopLevel } from '../answers'
import { isAuthOf } from '../state/identity'
import { interviewsOf } from '../state/invitations'
import { settledRecord } from '../records/firmForms'
import { handOver, logoOf } from '../records/firms'
import { collectedJobs } from '../records/jobDetail'
import { openJobsOf } from '../records/jobs'
import { authorRecord } from '../records/people'
import { HOTLINE } from '../records/platforms'
import { talentFollowers } from '../records/resumeDetail'
import { completeness, fullTimeResume, resumesOf } from '../records/resumes'
import { actAs, firmOf, identityRecord, ownFirm, standingOf, userIdentity } from '../state/recruiters'
import { byId, dayText, region, timeOf } from '../region'
import { firmsOn, readersOf } from '../state/seekers'
import { peopleCounts } from './employerPeople'

serveUser(RecruitmentApi.getUserIdentity, (_, user) => ({ ...identityRecord(user), is_auth: isAuthOf(user) }))

// Both ratios are 0 for a user who lacks the résumé or the firm, so the answer has the same fields
// for everyone.
serveUser([CommonApi.getUserInfoIdentity, RecruitmentApi.getJobUserIdentity], (_, user) => {
  const resume = fullTimeResume(user)
  const firm = firmOf(user)
  return {
    user_identity: userIdentity(user),
    resume_completion_ratio: resume ? completeness(resume).ratio : 0,
    firm_completion_ratio: firm ? settledRecord(firm, true).completion_ratio : 0,
  }
})

// In these flags 1 is yes and 2 is no. A finished résumé that its owner has hidden gives
// is_have_resume 1, is_release 1 and is_foreign_show 2, while a draft gives is_release 2.
serveUser([RecruitmentApi.getUserFullTimeResume, RecruitmentApi.isFirstResume], (_, user) => {
  const resume = fullTimeResume(user)
  // Without a résumé the answer stops at two flags: there is no resume_id to send.
  if (!resume) return { is_have_resume: 2, is_release: 2 }
  const { id, isDraft, isHidden } = resume
  return { is_have_resume: 1, is_release: isDraft ? 2 : 1, resume_id: id, is_foreign_show: isHidden ? 2 : 1 }
})

serveUser(RecruitmentApi.setForeign, ({ resume_id, is_foreign_show }, user) => {
  // The conversion accepts 2 as text or number. Any other value makes the résumé visible.
  byId(resumesOf(user), resume_id).isHidden = Number(is_foreign_show) === 2
})

serveUser(RecruitmentApi.changeIdentity, ({ current_identity }, user) => actAs(user, Number(current_identity)))

serveUser(RecruitmentApi.checkFirmIsForbidden, (_, user) => {
  const firm = firmOf(user)
  // Having no firm is no error here. It answers 2, for not forbidden, with an empty name.
  return {
    is_forbidden: firm ? standingOf(firm).is_forbidden : 2,
    firm_name: firm?.name ?? '',
    hotline: HOTLINE,
  }
})

// Hands the user's firm to another registered person. All four checks come before handOver, so a
// refused request changes nothing.
serveUser(RecruitmentApi.changeJobBusiness, ({ user_phone }, user) => {
  const firm = firmOf(user)
  if (!firm) throw new Refusal(2000, '您还没有招聘账号')
  if (!user_phone?.trim()) throw new Refusal(2000, '请输入对方手机号')
  // The number must match in full once the spaces around it are trimmed.
  const heir = region.people.find(({ phone }) => phone === user_phone.trim())
  if (!heir) throw new Refusal(2000, '该手机号还没有注册')
  // This also catches users who enter their own number, since they hold the firm themselves.
  if (firmOf(heir)) throw new Refusal(2000, '对方已有招聘账号')
  handOver(firm, heir)
  return new TopLevel({ msg: '招聘账号已转移' })
})

// The centre

serveUser(RecruitmentApi.userDetail, (_, user) => authorRecord(user.id))

// Each number is the length of a list worked out anew for the request, so no counter has to be
// kept in step.
serveUser(RecruitmentApi.userNumDetail, (_, user) => ({
  get_audition_num: interviewsOf(user).length,
  collect_position: collectedJobs.of(user).length,
  follow_me: firmsOn(talentFollowers, user).length,
  see_me: readersOf(user).length,
}))

serveUser([RecruitmentApi.companyBaseInfo, RecruitmentApi.firmBaseInfo], (_, user) => {
  // No branch here covers a user without a firm: the answer depends on ownFirm to return one,
  // whereas the handlers above use firmOf and test its result.
  const firm = ownFirm(user)
  // Membership and its end come from the same standing, so the flag and the date can't disagree
  // within one answer.
  const { is_vip, vip_until } = standingOf(firm)
  return {
    company_id: firm.id,
    company_name: firm.name,
    logo: logoOf(firm),
    phone: firm.phone,
    hotline: HOTLINE,
    is_vip,
    end_time: dayText(timeOf(vip_until)),
    job_count: openJobsOf(firm).length,
    ...peopleCounts(firm),
  }
})
