// How somebody becomes an expert: what they hand in, and what the platform says to it.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { Review } from '@/utils/numberings'
import { needed, Refusal, said, serve, serveUser, TopLevel } from '../answers'
import { control } from '../controls'
import { notify } from '../state/notices'
import { areaById, areaFields, areaText } from '../records/addresses'
import { choices, distinct, idOf, nameOf, numbered } from '../records/choices'
import { chosenOf, numberOf, textOf, type Form } from '../records/forms'
import { userNamed } from '../records/people'
import {
  applicants,
  applicationOf,
  classIdOf,
  expertFacts,
  providerClasses,
  providers,
  yearsText,
  type Certificate,
  type Profile,
} from '../records/providers'
import { byId, idsAfter, region } from '../region'
import { offer } from './serveChoices'

/**
 * Taken from the facts themselves, so that a new column there is known here without a second
 * declaration.
 */
type Expert = (typeof expertFacts)[number]

/** A choice that depends on the expert's class: `all` rows, and those `within` one class. */
function ownOf(valueOf: (expert: Expert) => string) {
  // Numbered once over all experts, and `within` only filters these rows. An id is therefore the
  // same in a class's list and in `all`, which the application's answer relies on when it looks
  // ids up by name.
  const all = numbered(distinct(expertFacts.map(valueOf)))
  const within = (className?: string) =>
    all.filter(({ name }) => expertFacts.some((one) => one.class === className && valueOf(one) === name))
  return { all, within }
}
const fields = ownOf(({ field }) => field)
/**
 * The position is not among the expert's facts but is the job of the person behind them, found by
 * `person_id`.
 */
const positions = ownOf(({ person_id }) => byId(region.people, person_id).job)

serve(ProServiceApi.selectFieldList, ({ classify_id }) =>
  offer(fields.within(nameOf(providerClasses, classify_id)), 'field_id', 'field_name'),
)
serve(ProServiceApi.selectPositionList, ({ classify_id }) =>
  offer(positions.within(nameOf(providerClasses, classify_id)), 'position_id', 'position_name'),
)
serve(ProServiceApi.selectEducationList, () => offer(choices.education, 'education_id', 'education_name'))

/**
 * Refuses whoever has not applied yet, so that showing and editing can both count on an
 * application.
 */
const ownApplication = (user: Parameters<typeof applicationOf>[0]) =>
  needed(applicationOf(user), '您还没有申请入驻专业服务商')

serveUser(ProServiceApi.getApplyServiceInfo, (_, user) => {
  const application = ownApplication(user)
  // The profile keeps chosen names and not ids. The form needs both, so the ids are looked up
  // again below from the same lists that offer them.
  const { profile } = application
  return {
    classify_id: classIdOf(application),
    classify_name: profile.class,
    user_name: profile.name,
    employment_year: profile.years,
    employment_name: yearsText(application),
    ...areaFields(profile.area),
    address_info: areaText(profile),
    field_id: idOf(fields.all, profile.field),
    field_name: profile.field,
    position_id: idOf(positions.all, profile.position),
    position_name: profile.position,
    education_id: idOf(choices.education, profile.education),
    education_name: profile.education,
    company_name: profile.company,
    desc: profile.about,
    certificates_pic: profile.portrait,
    sound_src: profile.voice?.src ?? '',
    sound_time: profile.voice?.seconds ?? 0,
    certificates_list: profile.certificates,
  }
})

/**
 * Turns the form into a complete profile or throws at the first thing missing. It stores nothing
 * itself, so callers can run it before they change an application.
 */
function profileIn(form: Form, certificates: Certificate[] = []): Profile {
  // The class comes first because the field and the position are then chosen only from those
  // within it. A field left over from another class is refused.
  const className = chosenOf(providerClasses, form, 'classify_id', '入驻类型')
  const name = textOf(form, 'user_name', '姓名')
  const years = numberOf(form, 'employment_year', '执业年限')
  const area = areaById(form)
  // An empty list is itself truthy, so the length is checked: 0 counts as missing.
  needed(area.length, '请选择所在地区')
  return {
    class: className,
    name,
    years,
    area,
    field: chosenOf(fields.within(className), form, 'field_id', '擅长领域'),
    position: chosenOf(positions.within(className), form, 'position_id', '职务职称'),
    education: chosenOf(choices.education, form, 'education_id', '教育背景'),
    company: textOf(form, 'company_name', '任职单位'),
    about: textOf(form, 'desc', '个人简介'),
    portrait: needed(form.certificates_pic, '请上传证件照')!,
    voice: form.sound_src ? { src: form.sound_src, seconds: Number(form.sound_time) } : undefined,
    certificates: certificates.map(({ name: called, pic }) => ({
      name: needed(called, '请填写证书名称'),
      pic: needed(pic, '请上传证书图片'),
    })),
  }
}

/** The app leaves an empty list out. */
const certificatesIn = ({ certificates }: { certificates: unknown }) => certificates as Certificate[] | undefined

/**
 * The states that rule out a new application. Refused is not among them, so whoever was turned
 * down may apply again.
 */
const HELD = new Map<number, string>([
  [Review.waiting, '您的入驻申请正在审核中，请耐心等待'],
  [Review.approved, '您已入驻专业服务商，无需重复申请'],
])

serveUser(ProServiceApi.applyService, (form, user) => {
  const former = applicationOf(user)
  const held = former && HELD.get(former.review)
  if (held) throw new Refusal(2000, held)
  // The form is checked here, before anything is stored. The undefined `reason` is written out on
  // purpose: assigned to the former row, it clears why that one was refused.
  const entry = { profile: profileIn(form, certificatesIn(form)), review: Review.waiting, reason: undefined }
  // A former application is overwritten in place, which keeps its id, its person and its count of
  // served customers. Only a first one adds a row, so each user has at most one.
  if (former) Object.assign(former, entry)
  else applicants().push({ ...entry, id: idsAfter(applicants())(), person_id: user.id, isWorking: true, served: 0 })
  return said('提交成功，请等待审核')
})

serveUser(ProServiceApi.editService, (form, user) => {
  const application = ownApplication(user)
  // If the form is refused, this throws and both the old profile and the review stay as they were.
  application.profile = profileIn(form, certificatesIn(form))
  // A refused application goes back into review once it is edited. An approved one stays approved,
  // and a waiting one goes on waiting.
  if (application.review === Review.refused) application.review = Review.waiting
  return said('修改成功')
})

/** Asked by the expert's id, which a service's page calls `service_id`. */
serve(
  ProfessionalServicesApi.getCertificatesList,
  ({ service_id }) => new TopLevel({ list: byId(providers(), service_id).profile.certificates }),
)

control<{ user: string; answer: keyof typeof Review; reason: string }>('reviewExpert', {
  group: 'experts',
  title: 'Review who has applied as an expert',
  hint: 'The user is a role or a phone number.',
  fields: { user: 'homeProvider', answer: ['approved', 'refused', 'waiting'], reason: '' },
  run({ user, answer = 'approved', reason }) {
    const application = applicationOf(userNamed(user))
    if (!application) throw new Refusal(400, 'They have not applied')
    const isRefused = answer === 'refused'
    // A refusal needs a reason to show, so a blank one gets a standard text. The other answers
    // empty it, which also removes the reason of an earlier refusal.
    const why = isRefused ? reason || '请上传清晰的资质证书。' : ''
    Object.assign(application, { review: Review[answer], reason: why })
    // Setting an application back to waiting is silent. For an approval `why` is empty, so the
    // notice falls back to saying that services can now be published.
    if (answer !== 'waiting')
      notify({
        module: 'professional',
        person_id: application.person_id,
        title: isRefused ? '您的专业服务入驻申请未通过' : '您的专业服务入驻申请已通过',
        text: why || '现在可以发布您的服务了。',
        to: { line: '专业服务' },
      })
  },
})
