// What the town's experts offer, each thing with its own price.
import { ProServiceType } from '@/utils/numberings'
import { centsOf } from '../money'
import { photo } from '../pictures/photo'
import { idsAfter } from '../region'
import type { User } from '../region/users'
import { distinct, numbered } from './choices'
import { isThere, type Texts } from './lists'
import { expertFacts, providerOf } from './providers'
import { userLog } from './userLog'

export type Kind = Exclude<keyof typeof ProServiceType, 'expert'>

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
      unit: fact.unit,
      about,
      by: fact.by as ProService['by'],
      cover: photo(photos[i % photos.length], id + i),
      pic: photo(photos.at(-1)!, id),
      sold: Math.floor(served / (i + 2)),
    })),
  )

let services: ProService[] | undefined

export const proServices = () => (services ??= factsToServices())

export const serviceNamed = (expert_id: number, name: string) =>
  proServices().find((one) => Math.floor(one.id / 10) === expert_id && one.name === name)!

const isListed = (service: ProService) => !service.state && !!providerOf(service)

/** What customers find. */
export const listedServices = (...kinds: Kind[]) =>
  proServices().filter((one) => isListed(one) && (!kinds.length || kinds.includes(one.kind)))

/** What one offers as advice, in every state, the newest first. All else is put up by the platform. */
export const servicesOf = ({ id }: User) =>
  proServices()
    .filter((one) => isThere(one) && one.person_id === id && one.kind === 'consulting')
    .reverse()

export const newServiceId = () => idsAfter(proServices())()

export const collectedServices = userLog<ProService>()

// The classes of services, on two levels. Which ones there are depends on the expert's own class.

const classesInUse = expertFacts.flatMap(({ class: within, services = [] }) =>
  services.map(({ kind, classes: [one, two] }) => ({ within: kind ? '' : within, one, two })),
)

export const levelOnes = numbered(distinct(classesInUse.map(({ one }) => one)), 11)
export const levelTwos = numbered(distinct(classesInUse.map(({ two }) => two)), 101)

/** What an expert of this class can offer. */
export const levelOnesOf = (className?: string) =>
  levelOnes.filter(({ name }) => classesInUse.some(({ within, one }) => within === className && one === name))
export const levelTwosOf = (levelOne?: string) =>
  levelTwos.filter(({ name }) => classesInUse.some(({ one, two }) => one === levelOne && two === name))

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
  service.kind === 'consulting' ? providerOf(service)?.profile.class : service.classes[0]
