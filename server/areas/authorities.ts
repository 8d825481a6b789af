// Institutions write releases, and look after what readers say on them.
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { needed, pageOf, Refusal, said, serveUser, type From } from '../answers'
import { accountOf, accounts, signIn, signOut } from '../state/authorities'
import { control } from '../controls'
import { addReply, comments, remarksOn, type Comment } from '../records/comments'
import { agoText } from '../records/lists'
import { blocksOf, news, newsRecord, videoOf, type News } from '../records/news'
import { atNow, byId, idsAfter, timeOf } from '../region'
import type { User } from '../region/users'

control<{ name: string }>('account', {
  group: 'news',
  title: "Read an authority account's password",
  hint: 'They are made anew at each start.',
  fields: { name: accounts.map(({ authority }) => authority.name) },
  run({ name }) {
    // Either the full name or the short one finds the account, though the form offers just the
    // full ones.
    const account = accounts.find(({ authority }) => [authority.name, authority.short].includes(name))
    if (!account) throw new Refusal(400, 'No such institution')
    return `${account.user_name} ${account.password}`
  },
})

// A wrong name and a wrong password get the same answer. signIn ties the user to the institution;
// the operations below find it again through accountFor instead of asking for the password.
serveUser(LocalInformationApi.login, ({ user_name, password }, user) => {
  const account = accounts.find((one) => one.user_name === user_name && one.password === password)
  const { authority } = needed(account, '用户名或密码错误')
  signIn(user, authority)
  return { government_id: authority.id }
})

serveUser(LocalInformationApi.loginOut, (_, user) => {
  signOut(user)
  return said('退出成功')
})

/**
 * Each operation on releases goes through here, directly or by way of releasesFor, so a user who
 * is not signed in to an account is refused before anything is read or changed.
 */
const accountFor = (user: User, from: From) => needed(accountOf(user, from), '请先登录权威发布账号')

/** What the account for which this request acts has published, the latest first. */
function releasesFor(user: User, from: From) {
  const { id } = accountFor(user, from)
  // Releases without a state and those taken down stay in the list, while any other state, such as
  // 'deleted', drops out. As filter makes a new array, the sort leaves the order of news itself
  // alone. Of two releases from the same time, the one with the higher id comes first.
  return news
    .filter(({ company_id, release, state }) => release && company_id === id && (!state || state === 'takenDown'))
    .sort((a, b) => timeOf(b.at) - timeOf(a.at) || b.id - a.id)
}

const rowOf = (release: News) => ({ ...newsRecord(release), is_undercarriage: release.state === 'takenDown' ? 1 : 2 })

serveUser(LocalInformationApi.governmentNoticeMagList, ({ page, limit, keywords = '' }, user, from) => {
  const found = releasesFor(user, from).filter(({ title }) => title.includes(keywords.trim()))
  return pageOf(found.map(rowOf), page, limit)
})

serveUser(LocalInformationApi.governmentNoticeMagDetail, ({ id }, user, from) => {
  // The lookup is among the account's own releases and not in news, so the id of another
  // institution's release finds nothing here. Editing and deleting rely on the same step.
  const release = byId(releasesFor(user, from), id)
  const { video_path, video_pic } = videoOf(release)
  return {
    id: release.id,
    information_name: release.title,
    information_pic: newsRecord(release).cover_pic,
    information_video: video_path,
    video_pic,
    information_detail: blocksOf(release).map(({ text, pictures }) => ({
      information_text: text,
      information_detail_pic: pictures,
    })),
    is_review: release.closed ? 2 : 1,
  }
})

/**
 * All fields are typed as strings, but information_detail arrives nested, which is why written
 * casts it to SentBlock before reading it.
 */
type Form = Record<
  'information_name' | 'information_pic' | 'information_video' | 'video_pic' | 'information_detail' | 'is_review',
  string
>
interface SentBlock {
  information_text?: string
  information_detail_pic?: string[]
}

/** What an edit leaves out of the video stays as it `was`. */
const written = (form: Form, was = { video_path: '', video_pic: '' }) => ({
  title: needed(form.information_name, '请填写标题'),
  closed: form.is_review === '2',
  sent: {
    cover: needed(form.information_pic, '请上传封面'),
    video: form.information_video ?? was.video_path,
    video_pic: form.video_pic ?? was.video_pic,
    blocks: Object.values((form.information_detail ?? []) as unknown as SentBlock[]).map((block) => ({
      text: block.information_text ?? '',
      pictures: Object.values(block.information_detail_pic ?? []),
    })),
  },
})

serveUser(LocalInformationApi.addGovernmentNoticeMag, (form, user, from) => {
  const { id: company_id } = accountFor(user, from)
  const facts = {
    id: idsAfter(news)(),
    company_id,
    platform_id: from.platformId,
    class: '通知',
    at: atNow(),
    views: 0,
    likes: 0,
    summary: '',
    paragraphs: [],
  }
  // written runs before the push, so a form without title or cover is refused and leaves news
  // unchanged. The new release has no state, so releasesFor lists it at once. Its text is in the
  // sent blocks, hence the empty summary and paragraphs.
  news.push({ ...facts, release: 'blocks', ...written(form) })
  return said('发布成功')
})

serveUser(LocalInformationApi.editGovernmentNoticeMag, (form, user, from) => {
  const release = byId(releasesFor(user, from), form.id)
  // This overwrites title, closed and sent as a whole, and keeps id, date and counts. The old
  // video is passed in because just a field that is absent falls back to it: one sent empty
  // replaces it.
  Object.assign(release, written(form, videoOf(release)))
  return said('修改成功')
})

serveUser(LocalInformationApi.delGovernmentNoticeMag, ({ id }, user, from) => {
  // The release stays in news with a state that releasesFor leaves out, so the account can no
  // longer list, edit or delete it.
  byId(releasesFor(user, from), id).state = 'deleted'
  return said('删除成功')
})

/** The last comment that the account has seen on a release. */
const seen = new Map<number, number>()
/**
 * Remarks with a company_id, those made for an institution, are left out, so they don't count as
 * unread.
 */
const saidOn = ({ id }: News) => remarksOn({ news_id: id }, true).filter(({ company_id }) => !company_id)

serveUser(LocalInformationApi.governmentNoticeInteractionDetail, ({ page, limit }, user, from) => {
  // Unread is whatever has a higher id than the last one seen: with remarks 3, 5 and 8 and 5 seen,
  // the total is 1. A release never opened counts from 0, so all its remarks are unread.
  const rows = releasesFor(user, from).map((release) => {
    const remarks = saidOn(release)
    return {
      ...rowOf(release),
      unread_review_total: remarks.filter(({ id }) => id > (seen.get(release.id) ?? 0)).length,
      review_time: remarks.length ? agoText(remarks.at(-1)!.at) : '',
    }
  })
  return pageOf(rows, page, limit)
})

serveUser(LocalInformationApi.noticeInteractionInfo, ({ id }, user, from) => {
  const release = byId(releasesFor(user, from), id)
  // Opening the release marks its remarks as seen. The 0 matters when there are none, as Math.max
  // without arguments would give -Infinity.
  seen.set(release.id, Math.max(0, ...saidOn(release).map((remark) => remark.id)))
  return { ...rowOf(release), review_num: remarksOn({ news_id: release.id }, true).length }
})

/** Said on a release of the account. */
function remarkFor(user: User, from: From, id: string): Comment {
  const remark = byId(comments, id)
  // The result is dropped, since the call is there for its check: the remark must belong to a
  // release of this account before anybody hides it or replies to it.
  byId(releasesFor(user, from), remark.news_id ?? '')
  return remark
}

serveUser(LocalInformationApi.changeReviewStatus, ({ id, status }, user, from) => {
  // Just '2' hides a remark; any other status shows it again.
  const isHidden = status === '2'
  remarkFor(user, from, id).isHidden = isHidden
  return said(isHidden ? '已隐藏' : '已显示')
})

serveUser(LocalInformationApi.addNoticeInteractionReply, ({ review_id, review_content }, user, from) => {
  addReply(user, remarkFor(user, from, review_id), review_content, accountFor(user, from).id)
  return null
})
