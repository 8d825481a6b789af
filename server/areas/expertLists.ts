// The experts and what they offer, in lists, and what users have collected of them.
import { ProfessionalServicesApi } from '@/api/ProfessionalServicesApi'
import { ProServiceApi } from '@/api/ProServiceApi'
import { ProServiceType } from '@/utils/numberings'
import { pageOf, said, serve, serveUser, TopLevel } from '../answers'
import { schedule } from '../clock'
import { lengthControl } from '../controls'
import { withAdverts } from '../records/adverts'
import { isSet, nameOf } from '../records/choices'
import { isIn } from '../records/country'
import { paragraph } from '../records/goodsDetail'
import { hasWords, isThere, lengthen, lowestFirst, setShown } from '../records/lists'
import { escaped } from '../records/news'
import { proServiceRecord } from '../records/proServiceRecord'
import {
  classOf,
  collectedServices,
  levelOnesOf,
  listedServices,
  proServices,
  textsOf,
  type Kind,
  type ProService,
} from '../records/proServices'
import {
  applicants,
  classesOf,
  collectedExperts,
  expertRecord,
  experts,
  providerClasses,
  providerOf,
} from '../records/providers'
import { takeOffPlatform } from '../records/shelf'
import { byId } from '../region'
import { sampleUser } from '../region/users'
import { FORM, offer } from './serveChoices'

/** Where the line's adverts hang. */
const ON = '专业服务'

// Services

const ALL = { id: 0, name: '全部' }
/**
 * The row for everything comes first. Its id 0 belongs to no class, so `listOf` finds no name for
 * it and does not narrow by class.
 */
const offerClasses = (kind: Kind) => offer([ALL, ...classesOf(kind)], 'id', 'classify_name')

/** Whoever applies as an expert gives advice. */
const entryTypes = () =>
  classesOf('consulting').map(({ id, name }) => ({
    id,
    classify_name: name,
    service_scope: levelOnesOf(name)
      .map((one) => one.name)
      .join('、'),
  }))

// The entry form gets the bare classes with what each covers, without the row for everything,
// since an expert must apply under one class. Everywhere else the list serves as a filter.
serve(ProServiceApi.getClassifyList, ({ type }) =>
  type === FORM ? new TopLevel({ list: entryTypes() }) : offerClasses('consulting'),
)
serve(ProServiceApi.getDevelopmentClassifyList, () => offerClasses('development'))
serve(ProServiceApi.getInnovationClassifyList, () => offerClasses('innovation'))

type Asked = Partial<Record<'page' | 'limit' | 'classify_id' | 'keywords' | 'price' | 'seek_num', string>>

/**
 * A service has no place of its own here: it is where its provider is. The area's names are taken
 * in order from the province down to the street.
 */
function isWithin(service: ProService, asked: Asked) {
  const [province, city, district, street] = providerOf(service)!.profile.area.map(({ name }) => name)
  return isIn({ province, city, district, street }, asked)
}

/** From the lowest by 1, from the highest by 2, else as they stand. */
const sorted = (services: ProService[], by: string | undefined, valueOf: (service: ProService) => number) =>
  isSet(by) ? lowestFirst(services, (one) => (by === '1' ? 1 : -1) * valueOf(one)) : services

/**
 * Narrows by class, place and words together, then sorts, adds the adverts and cuts out the page,
 * in that order.
 */
function listOf(kind: Kind, asked: Asked) {
  const { page = '1', limit = '10', classify_id, keywords, price, seek_num } = asked
  // Without a name the class is not narrowed, which covers both a missing id and the 0 of the row
  // for everything.
  const name = nameOf(providerClasses, classify_id)
  const found = listedServices(kind).filter(
    (one) => (!name || classOf(one) === name) && isWithin(one, asked) && hasWords(textsOf(one), keywords),
  )
  const byPrice = sorted(found, price, ({ cents }) => cents)
  // Sorted after the price, so when both are asked for, the sales decide and the price can only
  // matter between services sold equally often.
  const rows = sorted(byPrice, seek_num, ({ sold }) => sold)
  // Adverts are added before the page is cut, so they count towards its limit and hold their
  // places through the pages.
  return pageOf(withAdverts(rows.map(proServiceRecord), ON), page, limit)
}

serve(ProfessionalServicesApi.getServiceList, (asked) => listOf('consulting', asked))
// Whatever is not innovation is answered as development. The type is taken out of `asked`, as the
// kind now stands for it.
serve(ProfessionalServicesApi.getDevScienceList, ({ service_type, ...asked }) =>
  listOf(Number(service_type) === ProServiceType.innovation ? 'innovation' : 'development', asked),
)

// Experts

serve(ProfessionalServicesApi.getExpertList, ({ page, limit }) =>
  pageOf(withAdverts(experts().map(expertRecord), ON), page, limit),
)

serve(ProfessionalServicesApi.getExpertInfo, ({ id }, user) => {
  const expert = byId(experts(), id)
  const { about, company, certificates } = expert.profile
  const names = certificates.map(({ name }) => name).join('、')
  // The texts are escaped because they end up within markup. `content` below carries the same
  // introduction as plain text and so is left as it was written. Without a company or
  // certificates, their label is dropped too.
  const paragraphs = [escaped(about), company && `任职：${escaped(company)}`, names && `证书：${escaped(names)}`]
  return {
    ...expertRecord(expert),
    expert_detail: paragraphs.map(paragraph).join(''),
    content: about,
    is_collect: collectedExperts.flag(user, expert),
  }
})

serveUser(ProfessionalServicesApi.delExpert, ({ id }, user) => takeOffPlatform(user, byId(experts(), id)))

// Collections

serveUser(ProfessionalServicesApi.addCollectService, ({ service_type, id }, user) => {
  // Only the expert's number leads to the experts; every other one looks the id up among the
  // services. `toggle` tells the state after the change, which chooses the message.
  const isCollected =
    Number(service_type) === ProServiceType.expert
      ? collectedExperts.toggle(user, byId(experts(), id))
      : collectedServices.toggle(user, byId(listedServices(), id))
  return said(isCollected ? '收藏成功' : '已取消收藏')
})

/** The tabs, a numbering of their own. */
const ADVICE = '2'
/**
 * Not the number used when an expert is collected: that is `ProServiceType.expert`, so the two
 * must not be compared with each other.
 */
const EXPERTS = '3'

/**
 * One collected thing and the id of its entry in the collection. `keptRecords` sends the entry as
 * `id` and the thing itself as `service_id`, writing over the `id` its record came with.
 */
type Kept<Row> = { log_id: number; row: Row }

/** What is no longer on offer stays in these lists. Its page says so. */
const keptRecords = <Row extends { id: number; state?: string }>(kept: Kept<Row>[], recordOf: (row: Row) => object) =>
  kept
    .filter(({ row }) => isThere(row))
    .map(({ log_id, row }) => ({ ...recordOf(row), id: log_id, service_id: row.id }))

serveUser(ProfessionalServicesApi.getUserCollectList, ({ service_type, page, limit }, user) => {
  if (service_type === EXPERTS) return pageOf(keptRecords(collectedExperts.of(user), expertRecord), page, limit)
  const isAdvice = service_type === ADVICE
  // The tab for advice takes the consulting services. Any other takes the rest, so development and
  // innovation share one.
  const services = collectedServices.of(user).filter(({ row }) => (row.kind === 'consulting') === isAdvice)
  return pageOf(keptRecords(services, proServiceRecord), page, limit)
})

/**
 * Leaves the buyer with some things collected and some not. Of the services every third is
 * skipped, starting with the second: of ten, those at 1, 4 and 7 are left out and seven are kept.
 * Of the experts the first three are left out.
 */
function fillCollections() {
  const buyer = sampleUser('buyer')
  collectedServices.fill(
    buyer,
    listedServices().filter((_, i) => i % 3 !== 1),
  )
  collectedExperts.fill(buyer, experts().slice(3))
}
schedule(0, fillCollections) // with the first request, since what experts are hangs on the region's time

lengthControl('experts', 'experts', 'experts, their services and what the buyer has collected', (count) => {
  // A count of 0 hides the rows, and any higher one shows them again. This comes first because the
  // lists of what is on offer are read after it.
  for (const rows of [proServices(), applicants()]) setShown(rows, count > 0)
  // Services are lengthened by kind, so that each of the three lists grows. Experts share one
  // list, and so one empty key.
  lengthen(proServices(), listedServices(), ({ kind }) => kind, count)
  lengthen(applicants(), experts(), () => '', count)
  // The collections were drawn from the lists as they stood before, so they are filled again from
  // the new ones.
  fillCollections()
})
