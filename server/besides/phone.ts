/*
 * Plays what surrounds a phone for the app in a browser. Links and notifications are pushed at
 * once over event streams that the app holds open, while position, refused permissions and social
 * accounts lie in one shared state that the browser asks for. The controls feed both ways. In the
 * other direction, the app posts its reports here, and they can be read back.
 */
import { Hono } from 'hono'
import { streamSSE, type SSEStreamingApi } from 'hono/streaming'
import { Refusal } from '../answers'
import { control } from '../controls'
import { HARBOUR, mapped } from '../records/places'

/**
 * One entry for each open event stream, from its start until the browser goes away.
 */
const listening = new Set<SSEStreamingApi>()

/** Where the app in a browser hears of what would reach a phone from outside. */
export const phone = new Hono().get('/phone/orders', (c) =>
  streamSSE(c, async (stream) => {
    listening.add(stream)
    // The stream ends when this callback returns, so the promise holds it open until the browser
    // breaks off. Only then is it taken from the set, and `tellPhones` no longer writes to it.
    await new Promise<void>((resolve) => stream.onAbort(resolve))
    listening.delete(stream)
  }),
)

/** To every browser in which the app is open. */
async function tellPhones(event: string, data: string) {
  // Events aren't kept for later: with nobody listening the control fails instead of losing the
  // event silently.
  if (!listening.size) throw new Refusal(400, 'The app is not open in any browser')
  await Promise.all([...listening].map((stream) => stream.writeSSE({ event, data })))
}

control<{ link: string }>('link', {
  group: 'phone',
  title: 'Send a link',
  hint: 'As if it were tapped in another app. What stands behind "#" counts.',
  fields: { link: '#/Views/MoxHouse/Page/HouseInfo/HouseInfo?id=3&type=1' },
  run({ link }) {
    if (typeof link !== 'string' || !link) throw new Refusal(400, 'Expected {"link": "…"}')
    return tellPhones('link', link)
  },
})

control('push', {
  group: 'phone',
  title: 'Tap a notification',
  hint: 'The numbers are those of src/components/links/JumpTable.ts.',
  fields: { jump_id: 171, detail_id: '', jump_url: '' },
  // An event carries text only, so the whole message travels as JSON.
  run: (message) => tellPhones('push', JSON.stringify(message)),
})

/**
 * Changed in place by the controls below and sent whole at each request. An undefined position
 * drops out of the JSON, and the browser finds no such field.
 */
const state = {
  position: undefined as { longitude: number; latitude: number } | undefined,
  denied: [] as string[],
  social: { wechat: 'wechat-new', qq: 'qq-new' },
}

/** The browser asks here where the phone that it plays stands, and what its user refuses. */
phone.get('/phone/state', (c) => c.json(state))

const BROWSER = "The browser's own position"
/**
 * The same text is the choice shown in the control and the key to find the place again. A place
 * without a district goes by its city.
 */
const spots = new Map(mapped.map((place) => [`${place.district || place.city} ${place.name}`, place]))

control<{ place: string }>('position', {
  group: 'phone',
  title: 'Move the phone',
  hint: `Counts from the next fix. The place chooses the platform only while no region is stored; ${HARBOUR.district} has none.`,
  fields: { place: [BROWSER, ...spots.keys()] },
  run({ place }) {
    const spot = spots.get(place)
    // The browser's own position is no key of `spots`, so it finds no spot but isn't refused. The
    // next line then clears the stored position.
    if (!spot && place !== BROWSER) throw new Refusal(400, 'Expected {"place": "临禾区 青禾雅苑"}')
    state.position = spot && { longitude: spot.lng, latitude: spot.lat }
  },
})

control<Record<'location' | 'camera' | 'microphone' | 'photos', boolean>>('deny', {
  group: 'phone',
  title: 'Refuse permissions',
  hint: 'What is ticked is refused from now on.',
  fields: { location: false, camera: false, microphone: false, photos: false },
  run(order) {
    // The list is replaced and not added to, so a permission no longer ticked is granted again.
    // With only the location ticked it becomes ["location"].
    state.denied = Object.entries(order).flatMap(([permission, isDenied]) => (isDenied ? [permission] : []))
  },
})

control<typeof state.social>('social', {
  group: 'phone',
  title: 'Sign in to WeChat and QQ',
  hint: 'The open ids that the two apps grant. A new one must first bind a phone number, "wechat-of-shopOwner" has one. With an empty one the authorisation fails.',
  fields: { ...state.social },
  // Overwrites just the accounts that are given, so one left out keeps its id.
  run: (social) => void Object.assign(state.social, social),
})

const reports: unknown[] = []

/** The last of what the phone would have told the services outside: analytics events, push aliases. */
phone
  .get('/phone/reports', (c) => c.json(reports))
  .post(async (c) => {
    // `push` returns the new length: the 301st report drives out the oldest, and 300 remain.
    if (reports.push(await c.req.json()) > 300) reports.shift()
    return c.body(null, 204)
  })
