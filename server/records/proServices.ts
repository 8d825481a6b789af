// What the town's experts offer, each thing with its own price, and what their customers have said of them.
import { Review } from '../../src/utils/numberings'
import { centsOf, yuanText } from '../money'
import { photo } from '../pictures/photo'
import { byId, idsAfter, region, timeOf, timeText } from '../region'
import type { User } from '../region/users'
import { distinct, idOf, numbered } from './choices'
import { evaluateTypeOf } from './evaluations'
import { isThere, lengthen, type Texts } from './lists'
import { authorRecord } from './people'
import { expertFacts, providerClasses, providers, type Provider } from './providers'

/** The numbers of `service_type`. */
export const KINDS = { development: 1, innovation: 2, advice: 3 } as const
export type Kind = keyof typeof KINDS

export interface ProService {
  id: number
  /** Who offers it. */
  person_id: number
  kind: Kind
  name: string
  /** What it is of its provider's class, in two levels. */
  classes: [string, string]
  cents: number
  /** What it costs elsewhere. */
  marketCents?: number
  /** For which the price is: "份". */
  unit: string
  about: string
  /** Addresses: the second stands in its page's text. */
  cover: string
  pic: string
  /** How often it was bought. */
  sold: number
  /** Served by phone or by chat alone. */
  by?: 'phone' | 'online'
  /** `off` by its provider, `takenDown` by the platform, `review`, `refused` (with a `reason`) or deleted, else listed. */
  state?: string
  reason?: string
}

/** The third service of expert 7601 is 76012. */
const factsToServices = (): ProService[] =>
  expertFacts.flatMap(({ id, person_id, kind, about = '', services = [], photos = [], served = 0 }) =>
    services.map((fact, i) => ({
      id: id * 10 + i,
      person_id,
      kind: (fact.kind ?? kind) as Kind,
      name: fact.name,
      classes: fact.classes as [string, string],
      cents: centsOf(fact.price),
      marketCents: fact.former_price && centsOf(fact.former_price),
      ...{ unit: fact.unit, about, by: fact.by as ProService['by'] },
      cover: photo(photos[i % photos.length], id + i),
      pic: photo(photos.at(-1)!, id),
      sold: Math.floor(served / (i + 2)),
    })),
  )

let services: ProService[] | undefined

export const proServices = () => (services ??= factsToServices())

export const serviceNamed = (expert_id: number, name: string) =>
  proServices().find((one) => Math.floor(one.id / 10) === expert_id && one.name === name)!

export const providerOf = ({ person_id }: Pick<ProService, 'person_id'>) =>
  providers().find((one) => one.person_id === person_id)

const isListed = (service: ProService) => !service.state && !!providerOf(service)

/** What customers find. */
export const listedServices = (...kinds: Kind[]) =>
  proServices().filter((one) => isListed(one) && (!kinds.length || kinds.includes(one.kind)))

/** What one offers as advice, in every state, the newest first. All else is put up by the platform. */
export const servicesOf = ({ id }: User) =>
  proServices()
    .filter((one) => isThere(one) && one.person_id === id && one.kind === 'advice')
    .reverse()

export const newServiceId = () => idsAfter(proServices())()

export const lengthenServices = (count: number) => lengthen(proServices(), listedServices(), ({ kind }) => kind, count)

// Classes: within each of its experts' classes a service has one of a first level, and one of a second below that.

const pairs = distinct(
  expertFacts.flatMap(({ class: name, services = [] }) =>
    services.map(({ kind, classes }) => JSON.stringify([kind ? '' : name, ...classes])),
  ),
).map((pair) => JSON.parse(pair) as [string, string, string])

export const levelOnes = numbered(distinct(pairs.map(([, one]) => one)), 11)
export const levelTwos = numbered(distinct(pairs.map(([, , two]) => two)), 101)

/** What an expert of this class can offer. */
export const levelOnesOf = (className?: string) =>
  levelOnes.filter(({ name }) => pairs.some(([within, one]) => within === className && one === name))
export const levelTwosOf = (levelOne?: string) =>
  levelTwos.filter(({ name }) => pairs.some(([, one, two]) => one === levelOne && two === name))

/** What a price can be for. */
export const units = numbered(distinct(expertFacts.flatMap(({ services = [] }) => services.map(({ unit }) => unit))))

const HEADINGS = new Map([
  ['法律咨询', '咨询方式'],
  ['合同文书', '文书种类'],
  ['代理记账', '经营规模'],
  ['验房', '房屋类型'],
  ['陪驾', '练习内容'],
])
/** Above the choices of the second level. */
export const headingOf = (levelOne: string) => HEADINGS.get(levelOne) ?? '服务方式'

export const levelNames = ({ classes }: Pick<ProService, 'classes'>) => ({
  level_one_name: classes[0],
  level_two_name: classes[1],
})

/** What it is found by, its name first. */
export function textsOf(service: ProService): Texts {
  const { name, position, field, about, class: kind } = providerOf(service)!.profile
  return [service.name, ...service.classes, field, kind, name, position, about]
}

/** Under which the lists have it. Advice is sorted by who gives it, all else by what it is. */
export const classOf = (service: ProService) =>
  service.kind === 'advice' ? providerOf(service)?.profile.class : service.classes[0]

const yearsText = ({ profile }: Provider) => `${profile.years}年`

/** As a row of a list, or a chat's card. */
export function proServiceRecord(service: ProService) {
  const provider = providerOf(service)
  return {
    id: service.id,
    service_type: KINDS[service.kind],
    is_ad: 2,
    service_name: service.name,
    service_cover: service.cover,
    service_price: yuanText(service.cents),
    user_name: provider?.profile.name ?? '',
    employment_name: provider ? yearsText(provider) : '',
    chat_num: service.sold * 3,
  }
}

/** Of the think tank. */
export const expertRecord = (provider: Provider) => ({
  id: provider.id,
  is_ad: 2,
  expert_cover: provider.profile.portrait,
  expert_name: provider.profile.name,
  employment_name: yearsText(provider),
  major_name: provider.profile.field,
})

export const classIdOf = ({ profile }: Provider) => Number(idOf(providerClasses, profile.class))

export interface ProEvaluation {
  id: number
  service: ProService
  person_id: number
  at: string
  stars: number
  text: string
  pictures: string[]
  answer: string
  order_id?: number
}

let judged: ProEvaluation[] | undefined

/** Most are from before the orders that the town still knows. */
const factsToEvaluations = () => [
  ...expertFacts.flatMap(({ id, evaluations = [], services = [] }) =>
    evaluations.map(({ person_id, at, stars, text, answer = '' }, i) => ({
      id: id * 100 + i,
      service: byId(proServices(), id * 10 + (i % services.length)),
      ...{ person_id, at, stars, text, answer, pictures: [] },
    })),
  ),
  ...region.experts.flatMap(({ id: order_id, expert_id, service, person_id, at, review }) =>
    review
      ? {
          id: order_id * 100,
          service: serviceNamed(expert_id!, service!),
          ...{ person_id, at: at!, order_id, answer: '', pictures: [], ...review },
        }
      : [],
  ),
]

export const proEvaluations = (): ProEvaluation[] => (judged ??= factsToEvaluations())

export const evaluationOf = (order: { id: number }) => proEvaluations().find(({ order_id }) => order_id === order.id)

/** Of all that its provider offers, the newest first. */
export const evaluationsAbout = ({ person_id }: ProService) =>
  proEvaluations()
    .filter(({ service }) => service.person_id === person_id)
    .sort((a, b) => timeOf(b.at) - timeOf(a.at))

export const proEvaluationRecord = (evaluation: ProEvaluation) => ({
  ...authorRecord(evaluation.person_id),
  ...levelNames(evaluation.service),
  evaluate_id: evaluation.id,
  evaluate_time: timeText(timeOf(evaluation.at)).slice(0, 16),
  service_score: evaluation.stars,
  evaluate_type: evaluateTypeOf(evaluation.stars),
  evaluate_content: evaluation.text,
  evaluate_pic: evaluation.pictures,
  reply_content: evaluation.answer,
})

/** Whether the platform still looks at it. */
export const reviewOf = ({ state }: ProService) =>
  state === 'review' ? Review.waiting : state === 'refused' ? Review.refused : Review.approved
