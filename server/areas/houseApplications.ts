// What an agency tells the platform of itself, at first and whenever that changes.
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { HouseApi } from '@/api/HouseApi'
import { HousePublishApi } from '@/api/HousePublishApi'
import { checkPhone } from '@/utils/validators'
import { needed, Refusal, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { areaById, areaFields } from '../records/addresses'
import { agencyRunBy } from '../records/agencies'
import { applicationOf, apply, review } from '../records/agencyApplications'
import { userNamed } from '../records/people'

serveUser(HousePublishApi.getUserApplyInfo, (_, user) => {
  // This `review` is the state of the application and hides the imported function of that name
  // within the handler. Whether the user already runs an agency is asked separately, so is_entry
  // does not follow from the state.
  const { review, refuse_reason = '' } = applicationOf(user)
  return { examine_status: review, refuse_reason, is_entry: agencyRunBy(user) ? 1 : 2 }
})

serveUser(HouseAgencyApi.intermediaryInfo, (_, user) => {
  const { form } = applicationOf(user)
  if (!form) throw new Refusal(2000, '您还没有申请入驻')
  // The page expects `username` and separate area fields, so these two are taken out and renamed
  // while the rest passes as stored. A new field of the form therefore shows up here by itself.
  const { user_name, area, ...rest } = form
  return { ...rest, username: user_name, ...areaFields(area) }
})

// First application and later change share one handler, so a change has to pass the same checks
// and is handed to `apply` in the same way.
serveUser([HouseApi.intermediaryApply, HouseAgencyApi.editIntermediaryInfo], (form, user) => {
  const area = areaById(form)
  // The argument is built before `apply` runs, so one missing field stops everything and nothing
  // is stored. The checks go from top to bottom, and the user reads the message of the first that
  // fails. The area needs its length tested because an empty array is truthy. The qualifications
  // may be absent, and an empty text becomes an empty list, where splitting it would give one
  // empty entry.
  apply(user, {
    name: needed(form.name, '请填写中介机构'),
    user_name: needed(form.user_name, '请填写联系人'),
    phone: needed(checkPhone(form.phone) && form.phone, '请填写有效的联系电话'),
    business_area: needed(form.business_area, '请填写主营区域'),
    area: needed(area.length > 0 && area, '请选择地址'),
    detail: needed(form.detail, '请填写详细地址'),
    logo: needed(form.logo, '请上传公司logo'),
    license: needed(form.license, '请上传公司营业执照'),
    positive_card: needed(form.positive_card, '请上传法人身份证正面照片'),
    reverse_card: needed(form.reverse_card, '请上传法人身份证反面照片'),
    qualifications: form.qualifications ? form.qualifications.split(',') : [],
  })
  return new TopLevel({ msg: '提交成功，请等待审核' })
})

control<{ user: string; answer: string }>('reviewAgency', {
  group: 'homes',
  title: 'Review what an agency has sent',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'buyer', answer: ['approved', 'refused'] },
  run({ user, answer }) {
    // The answer arrives as plain text whatever the fields offer. This check also narrows its type
    // to the two words that `review` takes.
    if (answer !== 'approved' && answer !== 'refused') throw new Refusal(400, 'Expected "approved" or "refused"')
    review(userNamed(user), answer)
  },
})
