// Who gives advice, develops or innovates in town: with what they have applied, and what the platform has said to that.
import { Review } from '@/utils/numberings'
import { photo } from '../pictures/photo'
import { byId, region, timeOf, timeText, type Fact } from '../region'
import type { User } from '../region/users'
import { townArea } from './addresses'
import { distinct, idOf, numbered } from './choices'
import type { Place } from './country'
import { reviewOf } from './shelf'
import { userLog } from './userLog'

export interface Certificate {
  name: string
  /** An address. */
  pic: string
}

/** What the app's form sends, and gets back to be edited. */
export interface Profile {
  name: string
  /** One of `providerClasses`. */
  class: string
  /** In practice. */
  years: number
  area: Place[]
  field: string
  position: string
  education: string
  company: string
  about: string
  portrait: string
  voice?: { src: string; seconds: number }
  certificates: Certificate[]
}

export interface Provider {
  /** As an expert of the think tank. */
  id: number
  person_id: number
  profile: Profile
  /** A `Review`. */
  review: number
  reason?: string
  /** Whether they take new orders. */
  isWorking: boolean
  /** How many people they have served before the orders that the town still knows. */
  served: number
  /** `takenDown` from the think tank by the platform, else listed there. */
  state?: string
}

type Expert = Fact<'experts'> & Required<Pick<Fact<'experts'>, 'class' | 'field' | 'since'>>

export const expertFacts = region.experts.filter((one): one is Expert => one.kind !== 'request')

/** What experts enter as. Whoever applies in the app gives advice. */
export const providerClasses = numbered(distinct(expertFacts.map((one) => one.class)))

export const classesOf = (kind: string) =>
  providerClasses.filter(({ name }) => expertFacts.some((one) => one.kind === kind && one.class === name))

/** The seconds of the one sample voice. */
const VOICE_SECONDS = 24

function factToProvider(fact: Expert): Provider {
  const { id, person_id, since, certificates = [], firm = '', education = '', about = '', served = 0 } = fact
  const person = byId(region.people, person_id)
  const { district, street } = byId(region.places, person.place_id)
  return {
    id,
    person_id,
    served,
    reason: fact.reason,
    isWorking: true,
    review: reviewOf(fact),
    profile: {
      name: person.name,
      class: fact.class,
      years: Number(timeText(timeOf('now')).slice(0, 4)) - since,
      area: townArea(district, street),
      field: fact.field,
      position: person.job,
      education,
      about,
      company: firm,
      portrait: photo('头像', person_id),
      voice: fact.voice ? { src: `/ovani/voice/${id}.mp3`, seconds: VOICE_SECONDS } : undefined,
      certificates: certificates.map((name, i) => ({ name, pic: photo(name, id + i) })),
    },
  }
}

let all: Provider[] | undefined

/** All who have ever applied. Made when first asked for: they need the region's time, which a test may still want to set. */
export const applicants = () => (all ??= expertFacts.map(factToProvider))

/** Whoever the platform has let in. */
export const providers = () => applicants().filter(({ review }) => review === Review.approved)

export const providerOf = ({ person_id }: { person_id: number }) =>
  providers().find((one) => one.person_id === person_id)

/** The think tank. */
export const experts = () => providers().filter(({ state }) => !state)

export const collectedExperts = userLog<Provider>()

export const applicationOf = (user?: User) => applicants().find(({ person_id }) => person_id === user?.id)

export const isProvider = (user: User) => applicationOf(user)?.review === Review.approved

export const yearsText = ({ profile }: Provider) => `${profile.years}年`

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
