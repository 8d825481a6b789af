import { JobStatus, ResumeKind, type ValueOf } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** The `status` of whom the platform has shut out. */
export const DISABLED = 2

/** What was pressed at the foot of a job or a talent. `main` delivers the résumé or invites to an interview. */
export const ActionBarCode = { share: 1, collect: 2, phone: 3, chat: 4, main: 5 } as const
export type ActionCode = ValueOf<typeof ActionBarCode>

/** What a résumé or a job needs said against fraud. */
export const TipKind = { job: 1, resume: 2 } as const

/** A résumé's name by its `ResumeKind`, as titles and the analytics have it. */
export const RESUME_NAMES = new Map<number, string>([
  [ResumeKind.fullTime, ' 全职简历'],
  [ResumeKind.partTime, '兼职简历'],
  [ResumeKind.quick, '零工求职'],
])

/** Whether a résumé of this kind looks for part-time work or quick jobs. Such a one is short. */
export const isPartTimeResume = (type?: Id) => int(type) === ResumeKind.partTime || int(type) === ResumeKind.quick

/** What a résumé is for, by its `ResumeKind`. */
export const RESUME_KINDS = new Map<number, string>([
  [ResumeKind.fullTime, '白领'],
  [ResumeKind.worker, '普工'],
  [ResumeKind.shop, '店铺'],
  [ResumeKind.partTime, '兼职'],
  [ResumeKind.quick, '快速求职'],
])

/** What job the form posts: `type` of `AdvertiseRecruitment`. Jobs that are there have a `JobKind`. */
export const RecruitmentType = { company: 1, shop: 2, partTime: 3, storedGig: 4, gig: 6 } as const

export const JOB_STATUSES = new Map<number, string>([
  [JobStatus.online, '在线'],
  [JobStatus.offline, '已下线'],
  [JobStatus.expired, '已过期'],
  [JobStatus.review, '待审核'],
])
