/*
 * Checks the home and the migrants' feed by calling their handlers directly and searching the
 * answer as JSON text. Searching text finds pictures, links and names however deep they lie in a
 * block, but it depends on how the keys are written and ordered. The pictures found are then
 * requested from the picture server, and the links compared with the app's own jump table. Only
 * the test of the lottery heading parses the feed again, since it needs to know which goods stand
 * under which heading.
 */
import { HomeApi } from '@/api/HomeApi'
import { MigrantApi } from '@/api/MigrantApi'
import { JumpTable } from '@/components/links/JumpTable'
import { handlerOf, type TopLevel } from '../answers'
import { pictures } from '../pictures'
import { collections } from '../records/collections'
import './feeds'

/**
 * Calls without a user, as a visitor would. If no handler is registered for the path, reading
 * `fields` throws and the test fails.
 */
const feedOf = ({ path }: { path: string }, platformId?: number) =>
  JSON.stringify((handlerOf(path)?.({}, undefined, { platformId }) as TopLevel).fields)
/**
 * Gives the first group of each match. The pattern needs the flag g, or matchAll throws.
 */
const all = (feed: string, pattern: RegExp) => [...feed.matchAll(pattern)].map(([, found]) => found)

test.each([undefined, 3])('the home of platform %s has all fourteen kinds, and no goods or news twice', (platform) => {
  const feed = feedOf(HomeApi.getComponentInfo, platform)
  // A Set, because a kind may occur more than once in a feed and should count once.
  expect(new Set(all(feed, /"component_id":(\d+)/g)).size).toBe(14)
  const names = all(feed, /"(?:goods|news)_name":"(.*?)"/g)
  // Comparing with the list freed of doubles makes a failure show which name is there twice.
  expect(names).toEqual([...new Set(names)])
})

test.each([HomeApi.getComponentInfo, MigrantApi.getMigrantIndex])(
  'every picture of $path is drawn, and every link opens a screen',
  async (operation) => {
    const feeds = feedOf(operation, 2) + feedOf(operation, 3)
    for (const path of all(feeds, /"(\/ovani\/.*?)"/g)) {
      const { status } = await pictures.request(path, { headers: { Accept: 'image/svg+xml' } })
      // The path is compared along with the status just so that a failure names the picture.
      expect([path, status]).toEqual([path, 200])
    }
    // Entries without a route count as unknown, so a link to one of them fails below.
    const known = JumpTable({}).flatMap(([ids, route]) => (route ? ids : []))
    // The group is optional: an is_jump without a jump_id right before it gives undefined, then
    // NaN, which no route has. So a link lacking its target is reported too.
    const links = all(feeds, /(?:"jump_id":(\d+),)?"is_jump"/g).map(Number)
    expect(links.filter((id) => !known.includes(id))).toEqual([])
  },
)

test.each([HomeApi.getComponentInfo, MigrantApi.getMigrantIndex])(
  "under an open platform's lottery heading, $path has only goods with a lottery",
  (operation) => {
    const { list }: { list: { info?: { collection_id?: number }; list?: object[] }[] } = JSON.parse(
      feedOf(operation, 2),
    )
    // The gift packs have a heading of their own and are left out.
    const headed = list.filter(({ info }) => info?.collection_id && info.collection_id !== collections.giftPacks.id)
    const goods = headed.flatMap((block) => block.list ?? [])
    expect(goods).toEqual(goods.map(() => expect.objectContaining({ is_write_off_activity_goods: 1 })))
    // Without this an empty feed would pass, as the comparison above holds for two empty lists.
    expect(goods.length).toBeGreaterThan(0)
  },
)
