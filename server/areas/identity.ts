// The real-name check: first the data of the identity card, then the face.
import { CommonApi } from '@/api/CommonApi'
import { checkCard } from '@/utils/validators'
import { Refusal, serveUser, TopLevel } from '../answers'
import { identities, identityOf, isAuthOf } from '../state/identity'

serveUser(CommonApi.getUserExamineStatusInfo, (_, user) => {
  // Three stages: 1 with nothing sent, 2 with the card's data only, 3 once the face has been
  // checked as well.
  const identity = identityOf(user)
  return { is_apply: !identity ? 1 : identity.hasFace ? 3 : 2 }
})

// Here the data alone count.
serveUser(CommonApi.checkUserAuth, (_, user) => ({
  is_auth: identityOf(user) ? 1 : 2,
  examine_status: identityOf(user)?.hasFace ? 2 : 0,
}))

serveUser([CommonApi.authIdentityInfo, CommonApi.getUserAuthenticationInfo], (_, user) => {
  // Someone who has sent nothing gets empty strings and not missing fields. The phone comes from
  // the account and is there either way.
  const { user_name = '', user_card = '', positive_card = '', reverse_card = '' } = identityOf(user) ?? {}
  return { is_auth: isAuthOf(user), user_name, user_card, positive_card, reverse_card, phone: user.phone }
})

serveUser(CommonApi.addUserAuthentication, ({ user_name, user_card, positive_card, reverse_card }, user) => {
  if (!user_name?.trim()) throw new Refusal(2000, '请输入姓名')
  if (!checkCard(user_card)) throw new Refusal(2000, '身份证号错误')
  if (!positive_card || !reverse_card) throw new Refusal(2000, '请上传身份证正反面照片')
  // Sending the data again starts the check over: the new entry replaces the old one and `hasFace`
  // goes back to false.
  identities.set(user.id, { user_name: user_name.trim(), user_card, positive_card, reverse_card, hasFace: false })
})

serveUser(CommonApi.addLivingThing, ({ status, human_face }, user) => {
  const identity = identityOf(user)
  if (!identity) throw new Refusal(2000, '请先提交实名认证资料')
  // The picture needs exactly this prefix and at least one character after the comma, so an
  // 'image/jpeg' prefix fails as well as an empty picture.
  if (Number(status) !== 1 || !/^data:image\/jpg;base64,./.test(human_face)) throw new Refusal(2000, '人脸认证未通过')
  identities.set(user.id, { ...identity, hasFace: true })
  return new TopLevel({ msg: '认证成功' })
})
