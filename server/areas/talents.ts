// A talent in full, and what a firm notes about one. What it pays for stands in talentDeals.ts.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { ResumeStage } from '@/utils/numberings'
import { needed, serve, serveUser, TopLevel } from '../answers'
import { receivedBy } from '../state/deliveries'
import { hasInvited } from '../state/invitations'
import type { Firm } from '../records/firms'
import { reportsOf } from '../records/reports'
import { resumeDetail, talentFollowers } from '../records/resumeDetail'
import { resumes, resumesOf, type Resume } from '../records/resumes'
import { firmOf, partyOf } from '../state/recruiters'
import { byId } from '../region'
import { collectedResumes, isOpenTo, resumeReaders } from '../state/seekers'
import { hasBought, termsOf } from '../state/talentDeals'

/**
 * Where the firm stands with a talent, or with the delivery that is named. A résumé that it opens counts as seen wherever
 * it has received it.
 */
function stageOf(resume: Resume, firm: Firm, log_id?: string) {
  const received = receivedBy(firm).filter((one) => one.resume === resume)
  for (const delivery of received) if (delivery.stage === ResumeStage.waiting) delivery.stage = ResumeStage.seen
  const delivery = received.find(({ id }) => String(id) === log_id)
  return delivery?.stage ?? (hasInvited(firm, resume) ? ResumeStage.invited : undefined)
}

/** The `user_type` with which seekers ask for what they have written. */
const OWN = '2'

serve([RecruitmentApi.talentDetail, RecruitmentApi.resumeDetail], ({ resume_id, log_id, user_type }, user) => {
  const resume = byId(user && user_type === OWN ? resumesOf(user) : resumes, resume_id)
  const firm = user && firmOf(user)
  // A firm that has received it can read it for ever.
  const isTheirs = resume.person_id === user?.id || (firm && receivedBy(firm).some((one) => one.resume === resume))
  needed(isTheirs || isOpenTo(resume, user), '该简历已下架')
  const { base_info, ...sections } = resumeDetail(resume, user)
  const party = user && partyOf(user)
  if (firm && user_type !== OWN) resumeReaders.set(firm, resume.person_id, true)
  return {
    ...sections,
    base_info: {
      ...base_info,
      is_follow: talentFollowers.flag(party, resume.person_id),
      is_collect: collectedResumes.flag(party, resume.id),
      is_hide_phone: user && hasBought('contact', user, resume) ? 2 : 1,
    },
    look_resume_num: user ? termsOf('contact', user).count : 0,
    resume_status: (firm && stageOf(resume, firm, log_id)) ?? 0,
  }
})

serveUser(RecruitmentApi.addFirmFocusUser, ({ resume_id }, user) => {
  const isFollowed = talentFollowers.toggle(partyOf(user), byId(resumes, resume_id).person_id)
  return new TopLevel({ msg: isFollowed ? '关注成功' : '已取消关注' })
})

serveUser(RecruitmentApi.addFirmCollectResume, ({ resume_id }, user) => {
  const isCollected = collectedResumes.toggle(partyOf(user), byId(resumes, resume_id).id)
  return new TopLevel({ msg: isCollected ? '收藏成功' : '已取消收藏' })
})

const reports = reportsOf('简历')

serveUser(RecruitmentApi.addReportResume, ({ resume_id, reason }, user) =>
  reports.add(user, byId(resumes, resume_id).id, reason),
)
