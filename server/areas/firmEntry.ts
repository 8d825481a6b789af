// How somebody registers as an employer, and what the platform makes of it.
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Review } from '@/utils/numberings'
import { Refusal, said, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { distinct, numbered } from '../records/choices'
import { firmById, firmContactId, type Firm } from '../records/firms'
import { firmIn, keepPapers, settledRecord } from '../records/firmForms'
import { userNamed } from '../records/people'
import { HOTLINE } from '../records/platforms'
import { note } from '../notes'
import { firmOf, ownFirm, partyOf, register, standingOf } from '../state/recruiters'
import { atNow, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'

serveUser([RecruitmentApi.companyInfo, RecruitmentApi.companySettledDetail], ({ firm_id }, user) => {
  // An id of 0, an empty one or a missing one means the user's own firm.
  const firm = Number(firm_id) ? firmById(firm_id) : ownFirm(user)
  // The review is kept apart from the firm, in its standing, and its status goes out under another
  // name.
  const { examine_status: examine_result, examine_info } = standingOf(firm)
  return {
    ...settledRecord(firm, firm === firmOf(user)),
    id: firm.id,
    firm_name: firm.name,
    examine_result,
    examine_info,
  }
})

serveUser(RecruitmentApi.addCompanySettled, (form, user) => {
  if (firmOf(user)) throw new Refusal(2000, '您已入驻，请在原资料中修改')
  // Reads the form before anything is added, so a form that throws leaves no half-made firm.
  const facts = firmIn(form, user)
  // One above the highest id, not the number of firms: with the ids 1, 2 and 7 the next is 8.
  const id = Math.max(...region.companies.map((company) => company.id)) + 1
  // The time text starts with the year, so its first four characters are the year of registration
  // by the server's clock.
  const firm = { id, since: Number(timeText(timeOf(atNow())).slice(0, 4)), ...facts }
  region.companies.push(firm)
  register(firm)
  submit(firm, form)
})

/** What is changed is reviewed anew. */
serveUser(RecruitmentApi.editFirmInfo, (form, user) => {
  const firm = ownFirm(user)
  // The fields named before `facts` are taken out so that they aren't assigned: the firm keeps its
  // own kind, contact, hours, benefits and street, whatever firmIn made of them.
  const { kind, contact_id, hours, benefits, street, ...facts } = firmIn(form, user)
  Object.assign(firm, facts)
  submit(firm, form)
})

/**
 * Both ways of handing in end here. Setting the status to waiting undoes an earlier approval, and
 * emptying examine_info removes the reason of an earlier refusal.
 */
function submit(firm: Firm, form: Parameters<typeof keepPapers>[1]) {
  keepPapers(firm, form)
  Object.assign(standingOf(firm), { is_entry: 1, examine_status: Review.waiting, examine_info: '' })
  return said('提交成功，请等待审核')
}

control<{ user: string; answer: keyof typeof Review; reason?: string }>('reviewFirm', {
  group: 'jobs',
  title: 'Review what an employer has told of the firm',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'buyer', answer: ['approved', 'refused', 'waiting'], reason: '营业执照照片不清晰，请重新上传。' },
  run({ user, answer, reason = '营业执照照片不清晰，请重新上传。' }) {
    // The answer is used as a key below, so it has to be one that Review has itself. hasOwn also
    // turns down inherited names such as 'toString'.
    if (!Object.hasOwn(Review, answer)) throw new Refusal(400, 'Expected an answer')
    // The reason is stored with a refusal alone. Any other answer clears it, so an approved firm
    // doesn't go on showing why it was once turned down.
    Object.assign(standingOf(ownFirm(userNamed(user))), {
      examine_status: Review[answer],
      examine_info: answer === 'refused' ? reason : '',
    })
  },
})

// The registry of companies knows those of the town, and some that aren't here yet.

const NEWCOMERS = [
  {
    name: '澄溪老街坊餐饮管理有限公司',
    legalPerson: '顾阿妹',
    phone: '13800006677',
    district: '临禾区',
    address: '青澜大道118号一楼',
    nature: '民营企业',
  },
  // The registry knows no number of this one, and calls its kind otherwise.
  {
    name: '澄溪半山民宿合作社',
    legalPerson: '葛长根',
    district: '望湖区',
    address: '湖滨路9号',
    nature: '农民专业合作社',
  },
]
// Runs once while the module loads and tells whoever tries the app which names will be found.
for (const { name } of NEWCOMERS) note('jobs', name, 'can be registered as a new employer: the registry knows it')

// Finds a company by its full name, with spaces around it ignored; a part of the name finds
// nothing. The newcomers come first, so one that has registered since is still answered from the
// entry above.
serveUser(RecruitmentApi.getApiFirmInfo, ({ keyword = '' }) => {
  // Firms know their contact by id alone, so the name is looked up among the people, and is empty
  // if nobody has that id.
  const known = region.companies.map(({ contact_id, ...company }) => ({
    ...company,
    legalPerson: region.people.find(({ id }) => id === contact_id)?.name ?? '',
  }))
  const found = [...NEWCOMERS, ...known].find(({ name }) => name === keyword.trim())
  // The answer for an unknown name is an empty list, not an object with empty fields.
  if (!found) return []
  return {
    legalPerson: found.legalPerson,
    contacts: { phoneNumber: found.phone ? [{ value: found.phone }] : null },
    province: '澄江省',
    city: '澄溪市',
    district: found.district,
    companyAddress: found.address,
    companyType: found.nature,
  }
})

serveUser(RecruitmentApi.checkFirmName, ({ firm_name = '' }, user) => {
  const taken = region.companies.find(({ name }) => name === firm_name.trim())
  // The contact of the firm may use its name again, so editing one's own entry doesn't count as a
  // clash.
  const isTaken = !!taken && firmContactId(taken.id) !== user.id
  // 1 means taken and 2 free, so both are truthy and have to be compared by number.
  return {
    is_exist: isTaken ? 1 : 2,
    msg: isTaken ? `“${taken.name}”已被其他账号入驻，如非本人操作请联系客服` : '',
    phone: HOTLINE,
  }
})

// Benefits are the platform's, or an employer's own

interface Benefit {
  /**
   * Unique for as long as the server runs: deleted ids aren't given out again, see lastBenefit.
   */
  welfare_id: number
  welfare_name: string
  /** 0 for those of the platform. */
  firm_id: number
}

/** A benefit that only one company gives counts as added by that company. */
export const benefits = numbered(distinct(region.companies.flatMap(({ benefits = [] }) => benefits))).map(
  ({ id, name }): Benefit => {
    // The names come from these same companies, so at least one is found. A benefit given by the
    // firms 3 and 5 gets the firm_id 0, one given by 3 alone gets 3.
    const [first, ...others] = region.companies.filter(({ benefits }) => benefits?.includes(name))
    return { welfare_id: id, welfare_name: name, firm_id: others.length ? 0 : first.id }
  },
)
/**
 * Counts up apart from the list's length. With ten at the start the first one added gets 11; if it
 * is deleted, the next gets 12, whereas the length would give 11 again.
 */
let lastBenefit = benefits.length

/**
 * The platform's benefits and the user's own. Those that other employers added stay out of sight.
 */
const benefitsFor = (user: User) => benefits.filter(({ firm_id }) => !firm_id || firm_id === partyOf(user).id)

serveUser(RecruitmentApi.benefitsList, (_, user) => new TopLevel({ list: benefitsFor(user) }))

// The name is trimmed before it is measured, so ten characters pass and eleven don't. A double is
// looked for just among what the user can see, so two employers may each add the same name.
serveUser(RecruitmentApi.addFirmBenefits, ({ benefit = '' }, user) => {
  const welfare_name = benefit.trim()
  if (!welfare_name) throw new Refusal(2000, '请输入福利名称')
  if (welfare_name.length > 10) throw new Refusal(2000, '福利名称不能超过10个字')
  if (benefitsFor(user).some((one) => one.welfare_name === welfare_name)) throw new Refusal(2000, '该福利已存在')
  const made = { welfare_id: ++lastBenefit, welfare_name, firm_id: partyOf(user).id }
  benefits.push(made)
  return made
})

serveUser(RecruitmentApi.delFirmBenefits, ({ id }, user) => {
  // The id arrives as text, hence String. The owner is part of the search, so a benefit of the
  // platform or of another firm is treated like one that doesn't exist.
  const at = benefits.findIndex(({ welfare_id, firm_id }) => String(welfare_id) === id && firm_id === partyOf(user).id)
  if (at < 0) throw new Refusal(2000, '只能删除自己添加的福利')
  // Removes it in place, since the array is exported and other modules hold the same one.
  benefits.splice(at, 1)
})
