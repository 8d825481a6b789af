// An expert's desk: who they are in the line, and what they offer.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { Shelf } from '@/utils/numberings'
import { checkPrice } from '@/utils/validators'
import { needed, pageOf, said, serve, serveUser } from '../answers'
import { control } from '../controls'
import { isAuthOf } from '../state/identity'
import { centsOf, yuanText } from '../money'
import { notify } from '../state/notices'
import { salesOf, servedBy, settledCents } from '../state/proOrders'
import { idOf, nameOf } from '../records/choices'
import { chosenOf, textOf, type Form } from '../records/forms'
import { authorRecord } from '../records/people'
import {
  levelNames,
  levelOnes,
  levelOnesOf,
  levelTwos,
  levelTwosOf,
  listedServices,
  newServiceId,
  proServices,
  servicesOf,
  units,
  type ProService,
} from '../records/proServices'
import { applicationOf, classIdOf, providerClasses, providerOf, yearsText } from '../records/providers'
import { moveOnShelf, reviewOf, takeOffPlatform } from '../records/shelf'
import { byId } from '../region'
import type { User } from '../region/users'
import { offer } from './serveChoices'

// Also answers for users who aren't providers: is_service is then 2, and the work and sales fields
// are left out altogether, because spreading undefined adds nothing.
serveUser(ProfessionalServicesApi.getServiceUserInfo, (_, user) => {
  const provider = providerOf({ person_id: user.id })
  return {
    ...authorRecord(user.id),
    user_phone: user.phone,
    is_auth: isAuthOf(user),
    is_service: provider ? 1 : 2,
    examine_status: applicationOf(user)?.review,
    ...(provider && {
      work_status: provider.isWorking ? 1 : 2,
      classify_name: provider.profile.class,
      employment_name: yearsText(provider),
      sales_num: servedBy(provider),
    }),
  }
})

/**
 * Refuses users without a provider, so whatever follows a call can rely on having one.
 */
const ownProvider = (user: User) => needed(providerOf({ person_id: user.id }), '您还不是专业服务商，请先申请入驻')

// Just '1' means working; any other value, also a missing one, counts as resting.
serveUser(ProfessionalServicesApi.editWorkStatus, ({ work_status }, user) => {
  ownProvider(user).isWorking = work_status === '1'
  return said('修改成功')
})

serveUser(ProServiceApi.getUserIdentity, (_, user) => ({ classify_id: classIdOf(ownProvider(user)) }))

// What a service can be, and what its price is for.

serve(ProServiceApi.selectCompanyList, () => offer(units, 'id', 'set_name'))
// The id of the class is first turned into its name, by which the levels are kept. The answer's
// ids are what serviceIn later expects as service_type_id.
serve(ProServiceApi.selectServiceOneLevel, ({ classify_id }) =>
  offer(levelOnesOf(nameOf(providerClasses, classify_id)), 'id', 'classify_name'),
)
serve(ProServiceApi.selectServiceTwoLevel, ({ one_classify_id }) =>
  offer(levelTwosOf(nameOf(levelOnes, one_classify_id)), 'id', 'classify_name'),
)

// Not cut to whole cents here, whereas serviceIn compares with the amount rounded down. For a
// price of 22.22 the form has to send 19.99.
serveUser(ProfessionalServicesApi.getSystemServiceMoneyInfo, ({ money }) => ({
  money: settledCents(centsOf(money)) / 100, // with a third decimal, where the share isn't a whole cent
}))

// Their services.

const pricesOf = ({ cents, marketCents = cents }: ProService) => ({
  goods_price: yuanText(cents),
  market_price: yuanText(marketCents),
})

serveUser(ProfessionalServicesApi.getUserPublishServiceList, ({ page, limit }, user) => {
  // Called for its refusal alone: someone who isn't a provider gets the reason and not an empty
  // list.
  ownProvider(user)
  // A service without a state is on the shelf. Any state, be it 'review' or 'refused', shows as
  // off.
  const rows = servicesOf(user).map((service) => ({
    id: service.id,
    service_cover: service.cover,
    service_name: service.name,
    ...levelNames(service),
    ...pricesOf(service),
    sales_num: salesOf(service),
    status: service.state ? Shelf.off : Shelf.on,
  }))
  return pageOf(rows, page, limit)
})

serveUser(ProfessionalServicesApi.getEditServiceInfo, ({ id }, user) => {
  // Searching the user's own services keeps those of others out of reach.
  const service = byId(servicesOf(user), id)
  const [levelOne, levelTwo] = service.classes
  // Fills the form with the names that serviceIn reads, so it can be sent back as it is. That is
  // why sys_goods_price is rounded down in the same way as in the check there. The ids are found
  // again from names, as a service keeps just the names.
  return {
    title: service.name,
    ...pricesOf(service),
    sys_goods_price: yuanText(Math.floor(settledCents(service.cents))),
    company_id: idOf(units, service.unit),
    company_name: service.unit,
    service_type_id: idOf(levelOnes, levelOne),
    service_type_name: levelOne,
    service_business_id: idOf(levelTwos, levelTwo),
    service_business_name: levelTwo,
    desc: service.about,
    pic: service.pic,
    examine_status: reviewOf(service),
    examine_reason: service.reason ?? '',
  }
})

/**
 * If the check passes, the expression is the text itself, otherwise false, which needed turns into
 * the refusal. A missing field is checked as an empty text. So '01' as goods_price ends in
 * 请填写正确的服务价格.
 */
const priceOf = (form: Form, field: string, called: string) =>
  centsOf(needed(checkPrice(form[field] ?? '') && form[field], `请填写正确的${called}`))

/**
 * Shared by adding and editing. The fields are checked in the order of the code, and the first bad
 * one gives the message. Nothing is changed here, so a refused form has no effect. The result
 * always has the state 'review', and its `reason: undefined` wipes out that of an earlier refusal
 * when it is assigned over a service.
 */
function serviceIn(form: Form, user: User) {
  const name = textOf(form, 'title', '服务标题')
  const cents = priceOf(form, 'goods_price', '服务价格')
  // The settled price is worked out anew from the price and merely compared: 22.22 needs 19.99,
  // and 19.98 is refused. It isn't stored, since it follows from the cents.
  needed(
    centsOf(form.sys_goods_price!) === Math.floor(settledCents(cents)),
    '结算价格与服务价格不符，请重新填写服务价格',
  )
  const marketCents = priceOf(form, 'market_price', '线下价格')
  const unit = chosenOf(units, form, 'company_id', '价格单位')
  // Each choice narrows the next: the provider's class allows certain first levels, and the chosen
  // one allows certain second levels. An id from another branch is refused, even if it exists.
  const levelOne = chosenOf(levelOnesOf(ownProvider(user).profile.class), form, 'service_type_id', '服务类型')
  const levelTwo = chosenOf(levelTwosOf(levelOne), form, 'service_business_id', '服务业务')
  const about = textOf(form, 'desc', '服务介绍')
  const pic = needed(form.pic, '请上传服务详情图片')
  return {
    name,
    cents,
    marketCents,
    unit,
    about,
    pic,
    classes: [levelOne, levelTwo] as ProService['classes'],
    state: 'review',
    reason: undefined,
  }
}

// The id, the owner and the kind come from the server and are spread after the form's values. The
// picture serves as cover too.
serveUser(ProfessionalServicesApi.addPublishService, (form, user) => {
  const service = serviceIn(form, user)
  const own = { id: newServiceId(), person_id: user.id, kind: 'consulting' as const, sold: 0 }
  proServices().push({ ...service, ...own, cover: service.pic })
  return said('提交成功，请等待审核')
})

serveUser(ProfessionalServicesApi.editPublishService, (form, user) => {
  const service = byId(servicesOf(user), form.id)
  // Must come before the assignment below: if the form is refused, the service stays listed as it
  // was.
  const changed = serviceIn(form, user)
  // For example, a stored '/a/1.png' that returns with a host in front still ends in '/a/1.png'.
  // The cover is then kept, because it may be another picture than `pic`; a new picture becomes
  // the cover as well.
  const isKept = changed.pic.endsWith(service.pic) // it comes back with this server's address
  const cover = isKept ? service.cover : changed.pic
  // Writes into the same object, so its id, owner and sales remain.
  Object.assign(service, changed, { cover })
  return said('修改成功，请等待审核')
})

// An administrator who takes something off picks from the services that customers see, whoever
// owns them. In all other cases the user moves one of their own, and moveOnShelf refuses what its
// state doesn't allow.
serveUser(ProfessionalServicesApi.delPublishService, ({ id, status }, user) => {
  if (user.role === 'administrator' && Number(status) === Shelf.off)
    return takeOffPlatform(user, byId(listedServices('consulting'), id))
  return moveOnShelf(byId(servicesOf(user), id), status)
})

// The counterpart for the two other kinds. There is no status, as this can just take off.
serveUser(ProfessionalServicesApi.delDevScience, ({ id }, user) =>
  takeOffPlatform(user, byId(listedServices('development', 'innovation'), id)),
)

control<{ id?: number | ''; answer?: 'approved' | 'refused'; reason?: string }>('reviewExpertService', {
  group: 'experts',
  title: "Review an expert's service, or all that wait",
  fields: { id: '', answer: ['approved', 'refused'], reason: '' },
  run({ id, answer = 'approved', reason }) {
    // An id is looked up among these too, so a service that has already been reviewed can't get a
    // second answer.
    const waiting = proServices().filter(({ state }) => state === 'review')
    const hasPassed = answer === 'approved'
    // With `||` an empty reason, as the form sends by default, falls back to the text here; `??`
    // would keep it empty.
    const why = reason || '服务介绍过于简单，请写明服务内容。'
    for (const service of id ? [byId(waiting, id)] : waiting) {
      // Having no state is what makes a service visible, so approval clears it. Any answer but
      // 'approved' refuses.
      Object.assign(service, hasPassed ? { state: undefined } : { state: 'refused', reason: why })
      notify({
        module: 'professional',
        person_id: service.person_id,
        title: hasPassed ? '您的服务已通过审核' : '您的服务未通过审核',
        text: `“${service.name}”：${hasPassed ? '现在大家都能看到它了。' : why}`,
        to: { line: '专业服务' },
      })
    }
  },
})
