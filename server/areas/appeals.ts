// Whoever owns what the platform has taken down can object to it.
import { GroupApi } from '../../src/api/GroupApi'
import { HouseAgencyApi } from '../../src/api/HouseAgencyApi'
import { RecruitmentApi } from '../../src/api/RecruitmentApi'
import { SecondHandApi } from '../../src/api/SecondHandApi'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { ownJobs } from '../records/jobs'
import { ownHomes } from '../records/listings'
import { ownPosts } from '../records/posts'
import { resumesOf } from '../records/resumes'
import { ownSecondhand } from '../records/secondhand'
import { atNow } from '../region'
import type { User } from '../region/users'

interface Content {
  id: number
  state?: string
  isTakenDown?: boolean
}

interface Appeal {
  text: string
  pictures: string[]
  at: string
}

/** The platform has yet to answer them. */
const waiting = new Map<Content, Appeal>()

/** The app sends one id under the names of all lines. */
function hear(
  operation: typeof GroupApi.addDiscussAppeal,
  name: 'goods_id' | 'discuss_id' | 'job_id' | 'house_id' | 'resume_id',
  ownOf: (user: User) => Content[],
) {
  serveUser(operation, ({ [name]: id, appeal_desc, appeal_pics }, user) => {
    const own = ownOf(user).find((one) => String(one.id) === id)
    const isTakenDown = own?.isTakenDown || own?.state === 'takenDown'
    const content = needed(isTakenDown && own, '只能申诉自己被平台下架的内容')
    if (waiting.has(content)) throw new Refusal(2000, '您已提交过申诉，请等待平台处理')
    waiting.set(content, { text: appeal_desc, pictures: appeal_pics.split(',').filter(Boolean), at: atNow() })
    return new TopLevel({ msg: '申诉已提交，请等待平台处理' })
  })
}

hear(SecondHandApi.addGoodsAppeal, 'goods_id', ownSecondhand)
hear(GroupApi.addDiscussAppeal, 'discuss_id', ownPosts)
hear(RecruitmentApi.addJobAppeal, 'job_id', ownJobs)
hear(HouseAgencyApi.addHouseAppeal, 'house_id', ownHomes)
hear(RecruitmentApi.addResumeAppeal, 'resume_id', resumesOf)
