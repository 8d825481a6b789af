// What readers keep of the news, what they have written there, and the accounts that they follow.
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { pageOf, said, serve, serveUser } from '../answers'
import { authorities, signedInAs } from '../state/authorities'
import type { marks } from '../state/marks'
import { note } from '../notes'
import { photo } from '../pictures/photo'
import { withAdverts } from '../records/adverts'
import { answeredBy, comments, deleteComment, isShown, remarkRecord, type Comment } from '../records/comments'
import { newestFirst } from '../records/lists'
import {
  accountFollows,
  news,
  newsCollections,
  newsFor,
  newsLikes,
  newsRecord,
  publisherOf,
  releases,
  shownNews,
  type News,
} from '../records/news'
import { authorRecord, userNamed } from '../records/people'
import { byId, region } from '../region'
import type { User } from '../region/users'

serveUser(LocalInformationApi.userInfo, (_, user) => ({
  ...authorRecord(user.id),
  government_is_login: signedInAs(user) ? 1 : 2,
}))

// Likes and collections

const isRelease = ({ release }: News) => !!release

/** In a request, all others being articles and videos. */
const RELEASES = '2'

/** Likes and collections have ids of their own. */
const MARK_IDS = 50_000

function markedBy(user: User, { of }: ReturnType<typeof marks>, kind: string) {
  const shown = new Map(shownNews().map((one) => [one.id, one]))
  return of(user)
    .flatMap((id) => shown.get(id) ?? [])
    .filter((one) => isRelease(one) === (kind === RELEASES))
    .map((one) => ({ ...newsRecord(one), id: one.id + MARK_IDS }))
}

serveUser(LocalInformationApi.myPraiseList, ({ praise_type, page, limit }, user) =>
  pageOf(markedBy(user, newsLikes, praise_type), page, limit),
)
serveUser(LocalInformationApi.myCollectList, ({ type, page, limit }, user) =>
  pageOf(markedBy(user, newsCollections, type), page, limit),
)

const buyer = userNamed('buyer')
const known = [...news.filter(isRelease).slice(-4), ...news.filter((one) => !isRelease(one)).slice(-25)]
known.forEach(({ id }, i) => {
  newsCollections.set(buyer, id, true)
  if (i % 2) newsLikes.set(buyer, id, true)
})
note('news', 'The buyer', 'has pages of news collected, liked and commented on, with answers, and follows institutions')

// Comments

/** `comment_type`: the user's own, or the answers to them. */
const OWN = '1'

/** Those under what can be read. */
function newsRemarks() {
  const shown = new Set(shownNews().map(({ id }) => id))
  return comments.filter((one) => one.news_id && shown.has(one.news_id) && isShown(one))
}

function activityRecord(remark: Comment, user: User) {
  const about = newsFor(remark.news_id!)
  const { news_id, news_type, news_name, cover_pic } = newsRecord(about)
  return {
    ...remarkRecord(remark, user),
    reply_id: remark.id,
    reply_content: answeredBy(remark)?.text ?? '',
    auth_name: publisherOf(about).user_name,
    information_pic: cover_pic,
    desc: news_name,
    news_id,
    news_type,
    is_notice: isRelease(about) ? 1 : 2,
  }
}

serveUser(LocalInformationApi.myCommentList, ({ comment_type, page, limit }, user) => {
  const isOwn = ({ person_id, company_id }: Comment) => person_id === user.id && !company_id
  const answersUser = (remark: Comment) => {
    const answered = answeredBy(remark)
    return !!answered && isOwn(answered) && !isOwn(remark)
  }
  const remarks = newsRemarks().filter(comment_type === OWN ? isOwn : answersUser)
  return pageOf(
    newestFirst(remarks.reverse()).map((one) => activityRecord(one, user)),
    page,
    limit,
  )
})

serveUser(LocalInformationApi.delCommon, ({ id }, user) => {
  deleteComment(user, byId(newsRemarks(), id))
  return said('删除成功')
})

// The authorities' accounts

// In this town, people follow the authorities whose news they talk about.
for (const { person_id, news_id } of comments) {
  const company_id = news_id && byId(news, news_id).company_id
  if (company_id) accountFollows.set(byId(region.people, person_id), company_id, true)
}

serveUser(LocalInformationApi.myFollowList, ({ page, limit }, user) => {
  const followed = accountFollows.of(user).map((id) => {
    const { cert_header, ...account } = pageOfAccount(byId(authorities(), id), user)
    return { ...account, government_id: id, user_pic: cert_header }
  })
  return pageOf(followed, page, limit)
})

const pageOfAccount = (account: ReturnType<typeof authorities>[number], user?: User) => ({
  cert_header: photo(account.photos[0], account.id),
  user_name: account.name,
  fans_num: accountFollows.count(account.id),
  is_follow: accountFollows.flag(user, account.id),
  attestation_type: account.nature,
  phone: account.phone,
  address: account.district + account.address,
})

serve(LocalInformationApi.userDetail, ({ user_id }, user) => pageOfAccount(byId(authorities(), user_id), user))

serve(LocalInformationApi.noticeList, ({ user_id, page, limit }, user) => {
  const { id } = byId(authorities(), user_id)
  const own = releases().filter(({ company_id }) => company_id === id)
  const rows = own.map((one) => ({ ...newsRecord(one), id: undefined, notice_id: one.id, is_ad: 2 }))
  return pageOf(withAdverts(rows, '资讯列表'), page, limit)
})
