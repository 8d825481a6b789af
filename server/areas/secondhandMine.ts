// What users have put up second-hand, collected and looked at.
import { SecondHandApi } from '@/api/SecondHandApi'
import { SecondhandFilter } from '@/utils/numberings'
import { pageOf, serveUser } from '../answers'
import { control } from '../controls'
import { remarksOn } from '../records/comments'
import { isInRange, isThere } from '../records/lists'
import { authorRecord } from '../records/people'
import {
  collected,
  ownSecondhand,
  secondhand,
  secondhandRecord,
  standingFields,
  viewed,
  type SecondhandPost,
} from '../records/secondhand'
import { byId } from '../region'
import { sampleUser } from '../region/users'

/**
 * No posts give 0.
 */
const sum = (posts: SecondhandPost[], countOf: (post: SecondhandPost) => number) =>
  posts.reduce((total, post) => total + countOf(post), 0)

// The figures run over all the user's own posts, whatever their state, so a post that is sold or
// refused still counts with its comments and collections.
serveUser(SecondHandApi.userBaseInfo, (_, user) => {
  const posts = ownSecondhand(user)
  const { user_name: username, user_pic } = authorRecord(user.id)
  return {
    user_pic,
    username,
    phone: user.phone,
    gain_common_num: sum(posts, ({ id }) => remarksOn({ secondhand_id: id }).length),
    gain_collect_num: sum(posts, collected.count),
    publish_num: posts.length,
  }
})

/** What is sold only stands among all. */
const FILTERS = new Map<number, (string | undefined)[]>([
  [SecondhandFilter.onShelf, [undefined]],
  [SecondhandFilter.offShelf, ['off', 'takenDown']],
  [SecondhandFilter.inReview, ['waiting']],
  [SecondhandFilter.refused, ['refused']],
  [SecondhandFilter.cancelled, ['withdrawn', 'expired']],
  [SecondhandFilter.unpaid, ['unpaid']],
])

/** Of a filter, 0 and nothing mean all. */
const fits = (filter: string, value: unknown) => !Number(filter) || filter === String(value)

/**
 * Compares with the finished record and not the post, so it has to run after `secondhandRecord`.
 */
const isOfKind = ({ publish_type, goods_type }: ReturnType<typeof secondhandRecord>, asked: Record<string, string>) =>
  fits(asked.publish_type, publish_type) && fits(asked.goods_type, goods_type)

serveUser(SecondHandApi.myPublishList, ({ page, limit, status, ...asked }, user) => {
  // A status without an entry gives undefined, and then each state passes. The shelf's entry is
  // [undefined], which is not the same: `includes` finds undefined in it, so just the posts
  // without a state pass.
  const states = FILTERS.get(Number(status))
  const rows = ownSecondhand(user)
    .filter(({ state }) => !states || states.includes(state))
    .map((post) => ({ ...secondhandRecord(post), ...standingFields(post) }))
  // Filtered before the cut, so pages are full and the count fits the filter.
  return pageOf(
    rows.filter((row) => isOfKind(row, asked)),
    page,
    limit,
  )
})

// Collections and the browsing log

/** What is sold or off the shelf stays in these lists. Its page says so. */
const rowsOf = (entries: ReturnType<typeof collected.of>) =>
  entries.filter(({ row }) => isThere(row)).map(({ log_id, row }) => ({ ...secondhandRecord(row), log_id }))

// The row carries the `log_id` of its entry, which is what a later removal asks for, not the
// post's id.
serveUser(SecondHandApi.myCollectList, ({ page, limit, ...asked }, user) => {
  const rows = rowsOf(collected.of(user)).filter((row) => isOfKind(row, asked))
  return pageOf(rows, page, limit)
})

// The range is held against the time of the look, not of the post. That time is on the entry and
// not in the row, so it is filtered first.
serveUser(SecondHandApi.myReadLogList, ({ page, limit, time_range }, user) =>
  pageOf(rowsOf(viewed.of(user).filter(({ at }) => isInRange(at, time_range))), page, limit),
)

serveUser(SecondHandApi.delMyCollect, ({ log_id }, user) => collected.remove(user, log_id))
serveUser(SecondHandApi.delMyReadLog, ({ log_id }, user) => viewed.remove(user, log_id))
// Without a `log_id` the whole log of this user goes.
serveUser(SecondHandApi.delAllMyReadLog, (_, user) => viewed.remove(user))

function fillBuyersLists(count: number) {
  const buyer = sampleUser('buyer')
  // The buyer's own posts are left out. With fewer posts than asked for, the lists are just
  // shorter.
  const posts = secondhand.filter(({ person_id }) => person_id !== buyer.id).slice(0, count)
  // With a count of 0 both are filled with nothing, which empties them.
  for (const log of [collected, viewed]) log.fill(buyer, posts)
  // Adds the first post once more, as looked at twenty days ago, so the log has an older entry and
  // a repeated post. Without the check an empty list would hand over undefined.
  if (posts.length) viewed.add(buyer, posts[0], '-20d')
}

// Runs when the module loads, so the lists are there before the control is first used.
fillBuyersLists(25)
for (const role of ['courier', 'expert'] as const) collected.add(sampleUser(role), byId(secondhand, 5034))

control<{ count: number }>('secondhandLists', {
  group: 'second-hand',
  title: "Fill the buyer's collected second-hand posts and browsing log",
  hint: 'Up to 40; 0 empties them. The log has one post twice.',
  fields: { count: 25 },
  // `Number` lets the count come as text as well.
  run: ({ count }) => fillBuyersLists(Number(count)),
})
