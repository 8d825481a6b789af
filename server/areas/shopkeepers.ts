// Who wants to earn by recommending the platform, whom they have brought, and the teams that they form.
import { HomeApi } from '@/api/HomeApi'
import { Review } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, pageOf, Refusal, said, serveUser } from '../answers'
import { isAuthOf } from '../state/identity'
import { inviteesOf, lapseOf, secondsLeft } from '../state/invitees'
import { notify, teamInvitations } from '../state/notices'
import { areaById, areaFields } from '../records/addresses'
import { authorRecord, invitee } from '../records/people'
import { platformOf } from '../records/platforms'
import { timeOf, timeText } from '../region'
import { applicationOf, isLeader, membersOf, shopkeepers, type Application } from '../state/shopkeepers'

// The application

serveUser(HomeApi.getShopkeeperExamineInfo, (_, { id }) => {
  // Someone who has never applied has no entry and falls back on the defaults: is_entry 0,
  // examine_status 0, an empty reason and status 1.
  const { review = 0, reason = '', isDisabled } = shopkeepers.get(id) ?? {}
  return { is_entry: review ? 1 : 0, examine_status: review, examine_reason: reason, status: isDisabled ? 2 : 1 }
})

serveUser(HomeApi.getShopkeeperDetailInfo, (_, user) => {
  // The area is taken out of the application because the form wants it as the separate fields that
  // areaFields makes of it.
  const { area, ...application } = applicationOf(user)
  return { ...application, ...areaFields(area) }
})

function read(form: Record<string, string | undefined>): Application {
  // An empty array is truthy, so needed() would accept it as an answer. The length is therefore
  // tested below, and needed() is handed undefined to make it refuse. The other fields are checked
  // in the order in which they stand, so the user hears of the first one that is wrong.
  const area = areaById(form)
  return {
    name: needed(form.name, '请输入您的姓名'),
    sex: Number(form.sex) === 2 ? 2 : 1,
    phone: needed(checkPhone(form.phone) && form.phone, '请输入正确的手机号'),
    work: needed(form.work, '请输入您的职业'),
    area: area.length ? area : needed(undefined, '请选择您的申请区域'),
    address: needed(form.address, '请输入您的详细地址'),
    person_num: needed(form.person_num, '请输入所在村街或小区人数'),
  }
}

serveUser(HomeApi.addApplyShopkeeper, (form, user, { platformId }) => {
  // Any entry blocks a second application, whatever came of the first. Someone who was refused
  // applies again by editing, which puts the review back to waiting.
  if (shopkeepers.has(user.id)) throw new Refusal(2000, '您已提交过申请，请勿重复提交')
  // Platforms that want names demand a verified identity first. This refusal carries 5003 instead
  // of the usual 2000, so a caller can tell it from the others.
  if (platformOf(platformId)?.wantsNames && isAuthOf(user) !== 1) throw new Refusal(5003, '请先完成实名认证')
  // read() is evaluated before set() is called, so a faulty form leaves no entry behind that would
  // block the next try.
  shopkeepers.set(user.id, { review: Review.waiting, application: read(form) })
  return said('申请已提交，请等待审核')
})

serveUser(HomeApi.editShopkeeperInfo, (form, user) => {
  const shopkeeper = shopkeepers.get(user.id)
  if (!shopkeeper) throw new Refusal(2000, '您还没有申请掌柜')
  if (shopkeeper.isDisabled) throw new Refusal(2000, '您的掌柜已被禁用，请联系管理员')
  shopkeeper.application = read(form)
  // An approved shopkeeper stays approved after changing their details; from any other state the
  // application waits for review again.
  if (shopkeeper.review === Review.approved) return said('保存成功')
  shopkeeper.review = Review.waiting
  return said('资料已提交，请等待审核')
})

// Teams

const personRecord = (id: number) => {
  const { user_name: username, user_pic } = authorRecord(id)
  return { username, user_pic }
}

const INVITED = 1
const CONFIRMED = 2

serveUser(HomeApi.getMyShopkeeperTeam, ({ page, limit }, user) => {
  // Open invitations come before the members, whatever their dates.
  const invited = teamInvitations(user).map(({ person_id, at }) => ({ id: person_id!, at, status: INVITED }))
  // The latest to join come first. A member without a joining date is sorted as time 0, so ends up
  // last, and gets 0 as create_time below.
  const members = membersOf(user)
    .map(({ id }) => ({ id, at: shopkeepers.get(id)?.joinedAt, status: CONFIRMED }))
    .sort((a, b) => (b.at ? timeOf(b.at) : 0) - (a.at ? timeOf(a.at) : 0))
  // Someone invited need not have applied to be a shopkeeper: without an entry, both shopkeeper_id
  // and examine_status are 0.
  const rows = [...invited, ...members].map(({ id, at, status }) => ({
    ...personRecord(id),
    shopkeeper_id: shopkeepers.has(id) ? id : 0,
    shopkeeper_status: status,
    examine_status: shopkeepers.get(id)?.review ?? 0,
    create_time: at ? timeText(timeOf(at)).slice(0, 16) : 0,
  }))
  return pageOf(rows, page, limit)
})

const BY_PHONE = '1'

serveUser(HomeApi.inviteShopkeeper, ({ invite_type, keywords }, user) => {
  if (!isLeader(user)) throw new Refusal(2000, '您还没有自己的掌柜团队')
  // invite_type only picks the wording for a missing entry. The lookup itself gets nothing but the
  // keywords, whether they hold a phone number or a user ID.
  const person = invitee(user, needed(keywords, invite_type === BY_PHONE ? '请填写手机号码' : '请填写用户ID'))
  if (shopkeepers.get(person.id)?.leaderId) throw new Refusal(2000, '该用户已加入掌柜团队')
  // Only this leader's own open invitations are looked through, so one from another leader does
  // not stand in the way.
  if (teamInvitations(user).some(({ person_id }) => person_id === person.id))
    throw new Refusal(2000, '您已邀请过该用户，请等待对方确认')
  // The invitation is only a notice: person_id is the one invited and owner_id the leader. Nobody
  // joins here, since leaderId is left untouched.
  notify({
    module: 'system',
    person_id: person.id,
    owner_id: user.id,
    title: '掌柜邀请',
    text: `${user.name}邀请您加入${user.nickname}的掌柜团队，一起推荐街坊爱买的好东西。`,
    invite: true,
  })
  return said('邀请已发送，请等待对方确认')
})

// Whom they have brought to the platform

serveUser(HomeApi.getMyInviteList, ({ page, limit }, user) => {
  // The later an invitee lapses, the higher they stand. expire_time is the number of seconds left
  // at the moment of the request, not a date.
  const rows = inviteesOf(user)
    .sort((a, b) => lapseOf(b) - lapseOf(a))
    .map((invitee) => ({
      id: invitee.id,
      ...personRecord(invitee.user_id),
      expire_time: secondsLeft(invitee),
    }))
  return pageOf(rows, page, limit)
})
