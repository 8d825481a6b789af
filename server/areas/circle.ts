import { GroupApi } from '@/api/GroupApi'
import { pageOf, Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { lengthControl } from '../controls'
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { withAdverts } from '../records/adverts'
import {
  addComment,
  addReply,
  answeredBy,
  commentLikes,
  commentRecord,
  commentsOn,
  deleteComment,
  remarkRecord,
  remarksOn,
  repliesTo,
  type Comment,
} from '../records/comments'
import { agoText, lengthen, newestFirst, setShown } from '../records/lists'
import { authorRecord } from '../records/people'
import {
  ownPosts,
  picturesOf,
  postFor,
  postLikes,
  postRecord,
  postReports,
  posts,
  postsBy,
  shownPosts,
  topicName,
  videosOf,
  type Post,
  type PostVideo,
} from '../records/posts'
import { REASONS } from '../records/reports'
import { takeOffPlatform } from '../records/shelf'
import { atNow, byId, idsAfter, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { notify } from '../state/notices'
import { countDeed, Deed } from '../state/tasks'

const YES = '1'
const recordsOf = (some: Post[], user?: User) => some.map((post) => postRecord(post, user))

// The feed and its topics

const most = (measure: (post: Post) => number) => shownPosts().sort((a, b) => measure(b) - measure(a))
const remarksOf = (post: Post) => remarksOn({ post_id: post.id })

const FEEDS = new Map([
  ['1', () => most(({ pinned }) => (pinned ? 1 : 0))],
  ['2', () => most((post) => post.likes + postLikes.count(post.id))],
  ['3', () => shownPosts().filter((post) => videosOf(post).length)],
  ['4', () => most((post) => Math.max(0, ...remarksOf(post).map(({ at }) => timeOf(at))))],
  // Nobody counts views here: what is much talked about has been much seen.
  ['5', () => most((post) => remarksOf(post).length)],
])

serve(GroupApi.discussList, ({ page, limit, type_id }, user) => {
  countDeed(user, Deed.visitCircle)
  return pageOf(withAdverts(recordsOf(FEEDS.get(type_id ?? '1')?.() ?? [], user), '圈子'), page, limit)
})

const HOT_TOPICS = 5

const postsAbout = (topic: Fact<'topics'>) => shownPosts().filter(({ topic_ids }) => topic_ids?.includes(topic.id))

const topicRecord = (topic: Fact<'topics'>) => ({
  id: topic.id,
  topic_name: topicName(topic),
  topic_pic: photo(topic.photos[0], topic.id),
  topic_desc: topic.line,
  read_num: topic.views,
  focus_num: postsAbout(topic).length,
})

const rankedTopics = () => region.topics.toSorted((a, b) => b.views - a.views).map(topicRecord)

serve(GroupApi.hotTopicList, () => new TopLevel({ list: rankedTopics().slice(0, HOT_TOPICS) }))
serve(GroupApi.MoreHotTopicList, ({ page, limit }) => pageOf(rankedTopics(), page, limit))
serve(GroupApi.HotTopicDetail, ({ id }) => topicRecord(byId(region.topics, id)))
serve(GroupApi.hotTopicDiscussList, ({ page, limit, id }, user) =>
  pageOf(recordsOf(postsAbout(byId(region.topics, id)), user), page, limit),
)

// One post

const MOST_PICTURES = 9
const TAKE_DOWN = '2'

const nextId = idsAfter(posts)
const collected = marks()
const parts = (text = '') => text.split(',').filter(Boolean)

serveUser(GroupApi.addHotTopic, ({ content = '', discuss_pics, discuss_videos, publish_address = '', id }, user) => {
  const videos: PostVideo[] = Array.isArray(discuss_videos) ? discuss_videos : []
  const sent = { pictures: parts(discuss_pics), videos, address: publish_address }
  if (!content.trim()) throw new Refusal(2000, '请输入动态内容')
  if (sent.pictures.length > MOST_PICTURES) throw new Refusal(2000, `最多上传${MOST_PICTURES}张图片`)
  const topic_ids = parts(id).map((one) => byId(region.topics, one).id)
  posts.push({ id: nextId(), person_id: user.id, at: atNow(), likes: 0, text: content, topic_ids, sent })
  countDeed(user, Deed.postInCircle)
})

serve(GroupApi.discussDetail, ({ discuss_id }, user) => postRecord(postFor(user, discuss_id), user))

serveUser(GroupApi.discussPraise, ({ discuss_id, is_praise }, user) =>
  postLikes.set(user, postFor(user, discuss_id).id, is_praise === YES),
)

serveUser(GroupApi.discussCollect, ({ discuss_id, is_collect }, user) =>
  collected.set(user, postFor(user, discuss_id).id, is_collect === YES),
)

serveUser(GroupApi.addShareDiscussLog, ({ discuss_id }, user) => {
  const post = postFor(user, discuss_id)
  post.shares = (post.shares ?? 0) + 1
})

serveUser(GroupApi.delTiding, ({ discuss_id, status }, user) => {
  const post = postFor(user, discuss_id)
  if (status === TAKE_DOWN) {
    const answer = takeOffPlatform(user, post)
    const told = { title: '您的动态已被下架', text: '您可以在“我的动态”里申诉。' }
    notify({ module: 'circle', person_id: post.person_id, ...told })
    return answer
  }
  if (post.person_id !== user.id) throw new Refusal(2000, '只能删除自己的动态')
  post.state = 'deleted'
  return said('删除成功')
})

serve(GroupApi.reportList, () => new TopLevel({ list: REASONS.map((reason, i) => ({ reason_id: i + 1, reason })) }))

serveUser(GroupApi.uploadReport, ({ discuss_id, reason_id }, user) =>
  postReports.add(user, postFor(user, discuss_id).id, reason_id),
)

// Comments

/** Those under the posts that can be seen. */
function circleRemarks() {
  const shown = new Set(shownPosts().map(({ id }) => id))
  return region.comments.filter(({ post_id }) => post_id && shown.has(post_id))
}

serve(GroupApi.commentList, ({ page, limit, discuss_id }, user) => {
  const comments = commentsOn({ post_id: postFor(user, discuss_id).id }).map((one) => commentRecord(one, user))
  return pageOf(comments, page, limit)
})

serve(GroupApi.SecondCommentList, ({ review_id, page, limit }, user) => {
  const replies = repliesTo(byId(circleRemarks(), review_id)).map((one) => remarkRecord(one, user))
  return pageOf(replies, page, limit)
})

serveUser(GroupApi.addCommentDiscuss, ({ discuss_id, review_content }, user) =>
  addComment(user, { post_id: byId(shownPosts(), discuss_id).id }, review_content),
)

serveUser(GroupApi.addCommentReply, ({ review_id, review_content }, user) =>
  addReply(user, byId(circleRemarks(), review_id), review_content),
)

serveUser(GroupApi.commentPraise, ({ review_id, type }, user) =>
  commentLikes.set(user, byId(circleRemarks(), review_id).id, type === YES),
)

serveUser(GroupApi.delMyComment, ({ review_id }, user) => {
  deleteComment(user, byId(circleRemarks(), review_id))
  return said('删除成功')
})

// What a user has done

const postOf = (remark: Comment) => byId(posts, remark.post_id!)
const addresseeOf = (remark: Comment) => (answeredBy(remark) ?? postOf(remark)).person_id

function activityRecord(remark: Comment) {
  const post = postOf(remark)
  const answered = answeredBy(remark)
  return {
    id: remark.id,
    ...authorRecord(remark.person_id),
    to_user_name: authorRecord(addresseeOf(remark)).user_name,
    review_time: agoText(remark.at),
    review_content: remark.text,
    is_type: answered ? 2 : 1,
    reply_content: answered?.text ?? '',
    discuss_id: post.id,
    discuss_pic: picturesOf(post)[0] ?? videosOf(post)[0]?.video_pic ?? '',
    discuss_desc: post.text,
  }
}

const activity = (counts: (remark: Comment) => boolean) =>
  newestFirst(circleRemarks().filter(counts).reverse()).map(activityRecord)

const markedBy = (user: User, { has }: typeof collected) => shownPosts().filter(({ id }) => has(user, id))

serveUser(GroupApi.myTidingList, ({ page, limit }, user) => pageOf(recordsOf(ownPosts(user), user), page, limit))
serveUser(GroupApi.myCollectList, ({ page, limit }, user) =>
  pageOf(recordsOf(markedBy(user, collected), user), page, limit),
)
serveUser(GroupApi.myGiveZanList, ({ page, limit }, user) =>
  pageOf(recordsOf(markedBy(user, postLikes), user), page, limit),
)
serveUser(GroupApi.myCommentList, ({ page, limit }, user) => {
  const written = activity(({ person_id }) => person_id === user.id)
  return pageOf(written, page, limit)
})
serveUser(GroupApi.myReplyList, ({ page, limit }, user) => {
  const received = activity((remark) => remark.person_id !== user.id && addresseeOf(remark) === user.id)
  return pageOf(received, page, limit)
})

// People

const VIDEOS = '2'

const follows = marks()

// In this town, people follow those whose posts they have commented on.
for (const { person_id, post_id, comment_id } of region.comments) {
  const author = post_id && !comment_id && byId(posts, post_id).person_id
  if (author && author !== person_id) follows.set(byId(region.people, person_id), author, true)
}

const followedBy = (user: User) => region.people.filter(({ id }) => follows.has(user, id))
const fansOf = (user: User) => region.people.filter((fan) => follows.has(fan, user.id))
const personRecord = ({ id }: User) => ({ ...authorRecord(id), discuss_desc: postsBy(id)[0]?.text ?? '' })

serveUser(GroupApi.MyUserInfo, (_, user) => ({ ...authorRecord(user.id), phone: user.phone }))

serve(GroupApi.userInfo, ({ user_id }, user) => {
  const person = byId(region.people, user_id)
  return {
    ...authorRecord(person.id),
    follow_count: followedBy(person).length,
    fans_count: follows.count(person.id),
    is_follow: follows.flag(user, person.id),
    follow_id: person.id,
  }
})

serve(GroupApi.UserDiscussList, ({ page, limit, user_id }, user) =>
  pageOf(recordsOf(postsBy(Number(user_id)), user), page, limit),
)

serve(GroupApi.userInfoPicList, ({ page, limit, user_id, type }) => {
  const media = postsBy(Number(user_id)).flatMap((post) =>
    type === VIDEOS
      ? videosOf(post).map(({ path, video_pic }) => ({
          file_path: path,
          video_cover_pic: video_pic,
          video_text: post.text,
        }))
      : picturesOf(post).map((file_path) => ({ file_path })),
  )
  return pageOf(media, page, limit)
})

serveUser(GroupApi.userIsFollow, ({ user_id, is_follow }, user) => {
  const { id } = byId(region.people, user_id)
  if (id === user.id) throw new Refusal(2000, '不能关注自己')
  follows.set(user, id, is_follow === YES)
})

serveUser(GroupApi.myFollowList, ({ page, limit }, user) => {
  const followed = followedBy(user).map((one) => ({ ...personRecord(one), follow_id: one.id, is_follow: 1 }))
  return pageOf(followed, page, limit)
})

// A `fan_id` is no user's id, although it comes back in a field of that name.
const FAN_IDS = 50_000
const fanRecords = (user: User) => fansOf(user).map((fan) => ({ ...personRecord(fan), fan_id: fan.id + FAN_IDS }))

serveUser(GroupApi.myFansList, ({ page, limit }, user) => pageOf(fanRecords(user), page, limit))
serveUser(GroupApi.delFan, ({ user_id }, user) =>
  follows.set(byId(fansOf(user), Number(user_id) - FAN_IDS), user.id, false),
)

lengthControl('circle', 'posts', 'the circle', (count) => {
  setShown(posts, count > 0)
  const some = shownPosts().filter(({ pinned }) => !pinned)
  lengthen(posts, some, () => 'post', count)
})
