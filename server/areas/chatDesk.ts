// What a chat about work asks for: who the other one is, and phrases to begin with.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { FirmType } from '@/utils/numberings'
import { serveUser, TopLevel } from '../answers'
import { firmType } from '../records/firms'
import { isPartTime, resumesOf } from '../records/resumes'
import { firmOf, isApproved } from '../state/recruiters'
import { byId, region } from '../region'

serveUser(RecruitmentApi.getUserResumeId, ({ user_id }) => {
  const peer = byId(region.people, user_id)
  const published = resumesOf(peer).filter(({ isDraft, isOff }) => !isDraft && !isOff)
  const lasting = published.find((resume) => !isPartTime(resume))
  const firm = firmOf(peer)
  return {
    full_time_resume_id: lasting?.id ?? 0,
    part_time_resume_id: published.find(isPartTime)?.id ?? 0,
    full_time_resume_is_foreign_show: lasting && !lasting.isHidden ? 1 : 2,
    is_firm: isApproved(firm) ? 1 : 2,
    // Only companies name whom to call.
    firm_user_phone: firm && firmType(firm) === FirmType.company ? peer.phone : '',
  }
})

const SEEKER = '2'

const SEEKERS_PHRASES = [
  '您好，这个职位还在招人吗？',
  '请问工资怎么结，有没有试用期？',
  '我随时可以来面试。',
  '我住得不远，早晚班都可以。之前做过类似的工作，上手很快，也愿意从头学。想先了解一下上下班时间、每月休几天、中午有没有饭吃，方便的时候麻烦您回我一下，谢谢！',
  '不好意思，我已经找到工作了，谢谢您。',
]

const EMPLOYERS_PHRASES = [
  '您好，方便聊聊吗？',
  '您最快什么时候可以到岗？',
  '方便发一份简历吗？',
  '我们包一顿午饭，有班车，做满一个月交五险一金。第一天会有老员工带着，不用担心不会。您可以先来看一看，觉得合适再定，来之前给我留个言，我到门口接您。',
  '抱歉，这个职位已经招满了，有合适的再联系您。',
]

serveUser(RecruitmentApi.getCopyWritingList, ({ type }) => {
  const phrases = type === SEEKER ? SEEKERS_PHRASES : EMPLOYERS_PHRASES
  return new TopLevel({ list: phrases.map((content) => ({ content })) })
})
