/*
 * Holds the town's posts and decides who sees which: everyone gets those without a state, and
 * authors also get their own that are still there. postFor looks an id up among both, and
 * postRecord turns a post into what the app shows. Likes and reports are kept apart from the
 * posts, by post id, and joined in the record.
 */
import { marks } from '../state/marks'
import { photo } from '../pictures/photo'
import { byId, region, timeOf, type Fact } from '../region'
import type { User } from '../region/users'
import { video } from '../videos/video'
import { remarksOn } from './comments'
import { agoText, isThere } from './lists'
import { authorRecord } from './people'
import { reportsOf } from './reports'
import { shareLinkOf } from './shareLinks'

export interface PostVideo {
  path: string
  video_pic: string
}

/**
 * Once sent is set, its three parts replace the town's together, even where they are empty.
 */
export type Post = Fact<'posts'> & {
  /** What the app has sent, in place of the town's photos, video and place. */
  sent?: { pictures: string[]; videos: PostVideo[]; address: string }
  shares?: number
}

/**
 * The region's own array, not a copy, so a change to either shows in both. The lists above all
 * filter before sorting, which leaves its order alone.
 */
export const posts: Post[] = region.posts
export const postLikes = marks()
export const postReports = reportsOf('动态')

/**
 * Posts of the same time fall back to the higher id, which keeps their order fixed.
 */
const latestFirst = (a: Post, b: Post) => timeOf(b.at) - timeOf(a.at) || b.id - a.id

/** What everyone can see, the latest first. */
export const shownPosts = () => posts.filter(({ state }) => !state).sort(latestFirst)

export const postsBy = (personId: number) => shownPosts().filter(({ person_id }) => person_id === personId)

/** An author still sees what has been taken down, and can appeal. */
export const ownPosts = (user: User) =>
  posts.filter((post) => post.person_id === user.id && isThere(post)).sort(latestFirst)

/** Refuses a post that this user can't see. */
export const postFor = (user: User | undefined, id: number | string) =>
  byId([...shownPosts(), ...(user ? ownPosts(user) : [])], id)

/**
 * An empty sent list means no pictures and doesn't fall back to photos. The index is added to the
 * id, so post 40 asks for its photos with 40, 41 and 42.
 */
export const picturesOf = ({ id, sent, photos = [] }: Post) =>
  sent?.pictures ?? photos.map((name, i) => photo(name, id + i))

export const videosOf = (post: Post): PostVideo[] =>
  post.sent?.videos ?? (post.video ? [{ path: video(post.id), video_pic: photo(post.video.photo, post.id) }] : [])

const addressOf = ({ sent, place_id }: Post) => sent?.address ?? (place_id ? byId(region.places, place_id).name : '')

/** The town's topics have plain names; the platform writes them between two marks. */
export const topicName = (topic: Fact<'topics'>) => `#${topic.name}#`

export const topicsOf = ({ topic_ids = [] }: Post) => topic_ids.map((id) => byId(region.topics, id))

/**
 * Counters add what users did to the town's figures: 30 likes give 2 shares, plus those in shares.
 * Without a user, the flags are asked for undefined.
 */
export const postRecord = (post: Post, user?: User) => ({
  discuss_id: post.id,
  ...authorRecord(post.person_id),
  publish_time: agoText(post.at),
  publish_address: addressOf(post),
  discuss_desc: post.text,
  discuss_pics: picturesOf(post),
  discuss_videos: videosOf(post),
  topic_info: topicsOf(post).map((topic) => ({ topic_id: topic.id, topic_name: topicName(topic) })),
  is_top: post.pinned ? 1 : 2,
  is_praise: postLikes.flag(user, post.id),
  praise_num: post.likes + postLikes.count(post.id),
  review_num: remarksOn({ post_id: post.id }).length,
  share_num: Math.floor(post.likes / 12) + (post.shares ?? 0),
  share_link_id: shareLinkOf('post_id', post.id),
  report_off_type: post.state === 'takenDown' ? 1 : 2,
  is_report: postReports.flag(user, post.id),
  is_ad: 2,
})
