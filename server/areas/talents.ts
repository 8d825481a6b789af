// A talent in full, and what a firm notes about one. What it pays for stands in jobContacts.ts.
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { serve, serveUser, TopLevel } from '../answers'
import { marks } from '../marks'
import { resumeDetail } from '../records/resumeDetail'
import { resumes } from '../records/resumes'
import { membershipOf, partyOf } from '../recruiters'
import { byId } from '../region'
import { isKnown } from './jobContacts'

/** Whom a firm follows, and the résumés that it has collected. */
const followed = marks()
const collected = marks()

serve(RecruitmentApi.talentDetail, ({ resume_id }, user) => {
  const resume = byId(resumes, resume_id)
  const party = user && partyOf(user)
  const { base_info, ...sections } = resumeDetail(resume)
  return {
    ...sections,
    base_info: {
      ...base_info,
      is_follow: followed.flag(party, resume.person_id),
      is_collect: collected.flag(party, resume.id),
      is_hide_phone: user && isKnown(user, resume_id) ? 2 : 1,
    },
    look_resume_num: (user && membershipOf(user)?.free_views) ?? 0,
    resume_status: 0,
  }
})

function serveMark(
  operation: typeof RecruitmentApi.addFirmFocusUser,
  marked: typeof followed,
  idOf: (resume: (typeof resumes)[number]) => number,
  [done, undone]: [string, string],
) {
  serveUser(operation, ({ resume_id }, user) => {
    const id = idOf(byId(resumes, resume_id))
    const isMarked = !marked.has(partyOf(user), id)
    marked.set(partyOf(user), id, isMarked)
    return new TopLevel({ msg: isMarked ? done : undone })
  })
}

serveMark(RecruitmentApi.addFirmFocusUser, followed, ({ person_id }) => person_id, ['关注成功', '已取消关注'])
serveMark(RecruitmentApi.addFirmCollectResume, collected, ({ id }) => id, ['收藏成功', '已取消收藏'])
