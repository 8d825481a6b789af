import type { From } from '../answers'
import { note } from '../notes'
import { platform, type User } from '../region/users'

interface Platform {
  id: number
  name: string
  /** The districts that it serves, each with the letter under which it is listed. */
  regions: Record<string, string>
  /** The lines that it hasn't opened, each with the ids of the links into it. */
  closed?: Record<string, number[]>
  /** Whoever applies as a shopkeeper or an employer must have proved their name. */
  wantsNames?: boolean
  /** Employers refresh and post jobs from their list only as members. */
  membersOnly?: boolean
}

/** Of the platform's own people. */
export const HOTLINE = '400-000-6621'

const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i)

/** 2 and 4 have the open platforms' home. Nobody serves 新港区. All show the one town's shops and people. */
export const platforms: Platform[] = [
  { ...platform, regions: { 临禾区: 'L', 望湖区: 'W' } },
  { id: 2, name: '岚山省开放平台', regions: { 城关区: 'C', 南岭区: 'N', 雁塔区: 'Y' } },
  { id: 4, name: 'Ovani开放平台', regions: { 江北区: 'J', 江南区: 'J', 明湾市: 'M' } },
  {
    id: 5,
    name: '栖云市平台',
    regions: { 白石县: 'B', 云台区: 'Y' },
    closed: { car: range(40, 59), deliver: [4, 60, 61, 62, 194], hand: [...range(30, 39), 219, 220] },
    wantsNames: true,
    membersOnly: true,
  },
]

note('platform', '岚山省开放平台, Ovani开放平台', 'show the home that guests see')
note(
  'platform',
  '栖云市平台 (白石县, 云台区)',
  'has no carpool, errands or second-hand; shopkeepers and employers must have proved their names, and only members refresh several jobs',
)

export const platformOf = (id?: number | string) => platforms.find((one) => one.id === Number(id))

/** The one that is named, or else the town's own. */
export const platformFor = (id?: number) => platformOf(id) ?? platforms[0]

/** Whether the platform hasn't opened the line that this link leads into. */
export const isClosed = (platformId: number | undefined, jump_id: unknown) =>
  Object.values(platformOf(platformId)?.closed ?? {}).some((ids) => ids.includes(Number(jump_id)))

/** The platform that a user has last changed to. */
export const chosenPlatforms = new Map<User, Platform>()

/** What a login and the profile say of it. Of who has never changed it, `loginOf` tells. */
export function platformFields(user: User) {
  const chosen = chosenPlatforms.get(user)
  return chosen && { present_platform_id: chosen.id, platform_name: chosen.name }
}

/** Whether the app wears the open platform's look, as it does for a guest. */
export const isOpen = ({ platformId }: From) => !platformId || platformId === 2 || platformId === 4
