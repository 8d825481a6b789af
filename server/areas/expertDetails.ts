// What an expert offers, on its own page, and how it is ordered.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { ProServiceType } from '@/utils/numberings'
import { checkPhone } from '@/utils/validators'
import { needed, pageOf, Refusal, serve, serveUser, TopLevel } from '../answers'
import { yuanText } from '../money'
import { pay, placeProOrder, priceOf, salesOf, tell, type Need } from '../state/proOrders'
import { distinct, idOf, nameOf } from '../records/choices'
import { paragraph } from '../records/goodsDetail'
import { proServiceRecord } from '../records/proServiceRecord'
import {
  collectedServices,
  headingOf,
  levelOnes,
  levelTwos,
  listedServices,
  type ProService,
} from '../records/proServices'
import { providerOf } from '../records/providers'
import { byId } from '../region'
import type { User } from '../region/users'

const ADVICE_NOTICE = [
  '付款后专家会在一天内接单，没有接单的订单可以随时取消，钱原路退回。',
  '咨询时间从接单算起，请提前把材料和问题准备好。',
  '专家的意见供您参考，不代替法院、医院和有关部门的决定。',
]

/** What services promise, and for which of them it `holds`. */
const GUARANTEES = [
  { name: '实名认证', text: '专家的身份由平台核对，和证件一致。', holds: () => true },
  { name: '资质审核', text: '执业证和职称证书由平台审核，可以在服务页查看。', holds: () => true },
  { name: '不满意可退', text: '服务开始前取消，全额退款。', holds: ({ by }: ProService) => !!by },
  { name: '隐私保护', text: '您说的话和传的材料，只有您和专家看得到。', holds: () => true },
  { name: '上门服务', text: '专家到您指定的地方，路费已经算在价格里。', holds: ({ by }: ProService) => !by },
]

// The general list has the texts but not which service they hold for. `getPublishServiceInfo`
// answers that by `is_select`, from the same table.
serve(ProServiceApi.getServiceGuarantee, () => {
  const list = GUARANTEES.map(({ name, text }) => ({ guarantee_name: name, content: text }))
  return new TopLevel({ list })
})

/**
 * Looks only among the listed services of the advice kind, so the id of a need is not found here.
 */
const adviceWith = (id: string) => byId(listedServices('consulting'), id)

serve(ProfessionalServicesApi.getPublishServiceInfo, ({ id }, user) => {
  const service = adviceWith(id)
  const provider = providerOf(service)!
  // The answer's `service_id` is the provider's id, while `id` is the service's. The app sends the
  // former back to ask for the certificates, so the two must not be swapped.
  const { id: certificates_id, profile } = provider
  const { employment_name, user_name, chat_num } = proServiceRecord(service)
  // Prices are kept in cents and leave as text in yuan. The same price is sent under two names,
  // and the market price stays blank where the service has none.
  const price = yuanText(service.cents)
  return {
    id: service.id,
    service_id: certificates_id,
    title: service.name,
    desc: service.about,
    cover_pic: service.cover,
    pic: service.pic,
    sound_src: profile.voice?.src ?? '',
    sound_time: profile.voice ? `${profile.voice.seconds}"` : '',
    goods_price: price,
    market_price: service.marketCents ? yuanText(service.marketCents) : '',
    service_price: price,
    user_name,
    employment_name,
    classify_name: profile.class,
    consulting_service_num: chat_num,
    address_info: profile.area.map(({ name }) => name).join(''),
    service_type_id: idOf(levelOnes, service.classes[0]),
    service_type_name: service.classes[0],
    service_business_name: service.classes[1],
    service_guarantee: GUARANTEES.map(({ name, holds }) => ({
      guarantee_name: name,
      is_select: holds(service) ? 1 : 2,
    })),
    position_name: profile.position,
    education_name: profile.education,
    company_name: profile.company,
    advice: ADVICE_NOTICE.map(paragraph).join(''),
    is_collect: collectedServices.flag(user, service),
  }
})

serve(ProfessionalServicesApi.getDevScienceInfo, ({ id }, user) => {
  // Needs come in two kinds with one page between them, so both are searched.
  const service = byId(listedServices('development', 'innovation'), id)
  // The description is built from the row: the classes joined by commas, then the unit the price
  // is for. The picture follows it as markup.
  const terms = `${service.classes.join('，')}，按${service.unit}计价。`
  return {
    ...proServiceRecord(service),
    goods_price: yuanText(service.cents),
    service_desc: service.about,
    sales_num: salesOf(service),
    service_detail: `${paragraph(terms)}<img src="${service.pic}" style="width:100%">`,
    is_collect: collectedServices.flag(user, service),
  }
})

/** First those of the same profession, then of the same kind. */
serve(ProServiceApi.getRecommendServiceList, ({ service_id, page, limit }) => {
  const shown = byId(listedServices(), service_id)
  const classOf = (service: ProService) => providerOf(service)!.profile.class
  // The class weighs 2 and the kind 1, so the scores run from 3 for both down to 0 for neither.
  // The same class with another kind (2) still comes before the same kind with another class (1).
  const nearness = (service: ProService) =>
    Number(classOf(service) === classOf(shown)) * 2 + Number(service.kind === shown.kind)
  // Leaves out everything by the shown expert, not just the shown service. The filter also makes a
  // new array, which the sort below may reorder in place. Services with equal scores keep their
  // listed order.
  const others = listedServices().filter(({ person_id }) => person_id !== shown.person_id)
  return pageOf(others.sort((a, b) => nearness(b) - nearness(a)).map(proServiceRecord), page, limit)
})

// Advice is chosen by classes on two levels: each pair of them is a service of its own.

const sameProvider = (id: string) => {
  const shown = adviceWith(id)
  // `all` includes the shown service itself, so `levelRows` can find its classes among the rest.
  return { shown, all: listedServices('consulting').filter(({ person_id }) => person_id === shown.person_id) }
}

/** The classes of one level, each with a service: the shown one where it is of that class, else the first. */
const levelRows = (service_id: string, level: 0 | 1, isWithin: (service: ProService) => boolean) => {
  // Take an expert with the services A/x, A/y and B/x, of which A/y is shown. Level 0 gives A with
  // A/y, selected, and B with B/x. Level 1 within A gives x with A/x, and y with A/y, selected.
  const { shown, all } = sameProvider(service_id)
  const within = all.filter(isWithin)
  return distinct(within.map(({ classes }) => classes[level])).map((name) => {
    // The shown service must lie within the narrowed set as well. Otherwise a second-level name
    // that occurs under two first-level classes would be marked under the wrong one.
    const isShown = isWithin(shown) && shown.classes[level] === name
    return {
      id: idOf([levelOnes, levelTwos][level], name),
      service_id: isShown ? shown.id : within.find(({ classes }) => classes[level] === name)!.id,
      classify_name: name,
      is_select: isShown ? 1 : 2,
    }
  })
}

serve(ProfessionalServicesApi.getClassifyLevelOneList, ({ service_id }) => {
  const list = levelRows(service_id, 0, () => true)
  // Each first-level class also carries the heading under which its second level is chosen.
  return new TopLevel({ list: list.map((one) => ({ ...one, child_classify_name: headingOf(one.classify_name) })) })
})

serve(ProfessionalServicesApi.getClassifyLevelTwoList, ({ service_id, one_level_id }) => {
  // Services hold class names, not ids, so the id is translated first. If the chosen class is not
  // that of the shown service, no row is selected.
  const levelOne = nameOf(levelOnes, one_level_id)
  return new TopLevel({ list: levelRows(service_id, 1, ({ classes }) => classes[0] === levelOne) })
})

/** What costs nothing needs no payment. */
function place(user: User, service: ProService, ordered: { count: number; need?: Need }) {
  // Both refusals come before the order is placed, so neither leaves an order behind.
  if (service.person_id === user.id) throw new Refusal(2000, '不能购买自己的服务')
  if (!providerOf(service)!.isWorking) throw new Refusal(2000, '专家休息中，暂时不接单')
  const order = placeProOrder(user, { service, ...ordered })
  // `is_pay` 1 sends the buyer on to payment, 2 says that nothing is left to pay. A free order is
  // marked as paid at once, and the provider is told here because no payment follows that could do
  // so.
  if (priceOf(order)) return { order_id: order.id, is_pay: 1 }
  pay(order)
  tell(order, 'provider', '您有一个新的订单')
  return { order_id: order.id, is_pay: 2 }
}

serveUser(ProfessionalServicesApi.buyService, ({ service_id, one_level_id, two_level_id, goods_num }, user) => {
  const service = adviceWith(service_id)
  const one = needed(nameOf(levelOnes, one_level_id), '请选择服务类型')
  // The message uses the first class's heading, so the first level must be settled before the
  // second.
  const two = needed(nameOf(levelTwos, two_level_id), `请选择${headingOf(one)}`)
  // The service and its two classes arrive separately and must agree: the id of A/x sent with the
  // class y is refused instead of ordering something the buyer did not choose.
  if (service.classes.join() !== [one, two].join()) throw new Refusal(2000, '该服务已变化，请重新选择')
  const count = Number(goods_num)
  // Text that is no number, an empty field, 0, negative numbers and fractions such as 1.5 are
  // refused here.
  needed(Number.isInteger(count) && count > 0, '请填写正确的数量')
  return place(user, service, { count })
})

const PERSON = '1'

serveUser(ProfessionalServicesApi.addNeed, ({ id, service_type, need_type, company_name, need_pic, ...form }, user) => {
  const service = byId(listedServices('development', 'innovation'), id)
  // The kind is turned into its number and compared with the one sent, so a form opened for
  // development cannot order an innovation service.
  needed(ProServiceType[service.kind] === Number(service_type), '服务类型不正确')
  // The checks run in the order of the fields, and the first one missing gives the message. A
  // person needs no company. `phone` takes the number itself, because the check yields it only
  // when it is valid. Pictures come as one text parted by commas, and an empty one gives an empty
  // list instead of a list with one blank.
  const need = {
    company: need_type === PERSON ? '' : needed(company_name, '请填写企业名称'),
    name: needed(form.user_name, '请填写联系人'),
    phone: needed(checkPhone(form.phone) && form.phone, '请填写有效的手机号'),
    text: form.need_desc,
    pictures: need_pic ? need_pic.split(',') : [],
  }
  // A need is ordered once, whatever its unit; the count is not asked for.
  return place(user, service, { count: 1, need })
})
