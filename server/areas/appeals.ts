// Whoever owns what the platform has taken down can object to it.
import { GroupApi } from '@/api/GroupApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { note } from '../notes'
import { notify } from '../state/notices'
import { ownJobs } from '../records/jobs'
import { ownHomes } from '../records/listings'
import { ownPosts } from '../records/posts'
import { resumesOf } from '../records/resumes'
import { ownSecondhand } from '../records/secondhand'
import { atNow } from '../region'
import type { User } from '../region/users'

/**
 * What posts, goods, jobs, homes and résumés have in common here. They mark a takedown in
 * different ways: some by `state`, some by `isTakenDown`.
 */
interface Content {
  id: number
  state?: string
  isOff?: boolean
  isTakenDown?: boolean
}

interface Appeal {
  text: string
  pictures: string[]
  at: string
  /**
   * Taken from the parameter of `notify`, so a module that notices don't accept fails to compile.
   */
  module: Parameters<typeof notify>[0]['module']
  person_id: number
}

/** The platform has yet to answer them. */
const waiting = new Map<Content, Appeal>()

const isTakenDown = (content: Content) => content.isTakenDown || content.state === 'takenDown'

/** The app sends one id under the names of all lines. */
function hear(
  operation: typeof GroupApi.addDiscussAppeal,
  module: Appeal['module'],
  name: 'goods_id' | 'discuss_id' | 'job_id' | 'house_id' | 'resume_id',
  ownOf: (user: User) => Content[],
) {
  // The computed key picks the field of this line: with `name` as "job_id", `id` is what the form
  // holds under `job_id`.
  serveUser(operation, ({ [name]: id, appeal_desc, appeal_pics }, user) => {
    const own = ownOf(user).find((one) => String(one.id) === id)
    // An unknown id, somebody else's content and content that is still on the shelf all end in
    // this same refusal.
    const content = needed(own && isTakenDown(own) && own, '只能申诉自己被平台下架的内容')
    // Appeals are found by the content object itself, not by its id, as ids of different lines may
    // coincide. `ownOf` therefore has to return the stored objects, not copies.
    if (waiting.has(content)) throw new Refusal(2000, '您已提交过申诉，请等待平台处理')
    const pictures = appeal_pics.split(',').filter(Boolean)
    waiting.set(content, { text: appeal_desc, pictures, at: atNow(), module, person_id: user.id })
    return new TopLevel({ msg: '申诉已提交，请等待平台处理' })
  })
}

hear(SecondHandApi.addGoodsAppeal, 'secondHand', 'goods_id', ownSecondhand)
hear(GroupApi.addDiscussAppeal, 'circle', 'discuss_id', ownPosts)
hear(RecruitmentApi.addJobAppeal, 'jobs', 'job_id', ownJobs)
hear(HouseAgencyApi.addHouseAppeal, 'houses', 'house_id', ownHomes)
// Résumés share the module of jobs, so the answers to both arrive as notices of the same kind.
hear(RecruitmentApi.addResumeAppeal, 'jobs', 'resume_id', resumesOf)

note(
  'platform',
  'Taken down',
  "are the buyer's posts 3074 (circle) and 5046 (second-hand), the employer's job 2099, the estateAgent's home 3120 and the courier's résumé 4037: their owners can appeal",
)

control<{ answer?: 'approved' | 'refused'; reason?: string }>('answerAppeals', {
  group: 'platform',
  title: 'Answer all appeals that wait',
  hint: 'What is approved is on the shelf again. After a refusal its owner can appeal once more.',
  fields: { answer: ['approved', 'refused'], reason: '' },
  run({ answer = 'approved', reason }) {
    const isApproved = answer === 'approved'
    for (const [content, { module, person_id }] of waiting) {
      // Content that is no longer taken down when the answer comes is left alone, though its owner
      // still gets the notice. All three marks are reset together, so this needn't know which of
      // them the content uses.
      if (isApproved && isTakenDown(content))
        Object.assign(content, { state: undefined, isOff: false, isTakenDown: false })
      notify({
        module,
        person_id,
        title: isApproved ? '您的申诉已通过' : '您的申诉未通过',
        text: isApproved ? '您的内容已重新上架。' : reason || '经核实，内容违反平台规定，维持下架。',
      })
    }
    // Emptied once everyone has been told. A refused owner is no longer waiting then, which is
    // what lets them appeal again.
    waiting.clear()
  },
})
