// Couriers publish their trips, so that others can ask them to bring something along.
import { DeliverOrderApi } from '@/api/DeliverOrderApi'
import { Shelf } from '@/utils/numberings'
import { needed, pageOf, Refusal, said, serve, serveUser } from '../answers'
import { control } from '../controls'
import { isCourier } from '../state/couriers'
import { notify } from '../state/notices'
import { withAdverts } from '../records/adverts'
import {
  addRoute,
  comingRoutes,
  errandRoutes,
  isApproved,
  routeDetail,
  routeRecord,
  routesOf,
  type ErrandRoute,
  type Stop,
} from '../records/errandRoutes'
import { departureOf } from '../records/forms'
import { isToCome } from '../records/lists'
import { CITY, sites, stops } from '../records/places'
import { takeOffPlatform } from '../records/shelf'
import { byId } from '../region'

// Adverts are mixed in before the list is cut, so they take up places on a page and are counted
// with the routes.
serve(DeliverOrderApi.routeList, ({ page, limit }) =>
  pageOf(withAdverts(comingRoutes().map(routeRecord), '捎货路线'), page, limit),
)

/** What the form calls by its name, placed by the gazetteer. */
function stopNamed(name: string, district: string, missing: string): Stop {
  // The district must match too, as a name alone may fit places in several. `stops` are searched
  // before `sites`, and the first match wins.
  const site = [...stops, ...sites].find((one) => one.name === needed(name, missing) && one.district === district)
  return { city: CITY, ...needed(site, `“${name}”不在服务范围内`) }
}

interface SentStop {
  address_info: string
  region_name: string
}

serveUser(DeliverOrderApi.addRouteLine, (form, user) => {
  needed(isCourier(user), '您还不是捎货员')
  const leaves = departureOf(form, 'set_out_time')
  // The places on the way may come as an array or as an object with numbered keys; Object.values
  // takes both, and integer keys come out in rising order. None at all gives an empty list.
  const between = Object.values((form.pass_by_address ?? {}) as unknown as SentStop[])
  // In the order of travel, from departure to destination. This `stops` hides the imported one
  // inside the handler only; stopNamed still searches the gazetteer.
  const stops = [
    stopNamed(form.departure_address, form.departure_region, '请选择出发地'),
    ...between.map((stop) => stopNamed(stop.address_info, stop.region_name, '请选择途经地')),
    stopNamed(form.destination_address, form.destination_region, '请选择目的地'),
  ]
  addRoute({ person_id: user.id, leaves, stops })
  return said('发布成功，请等待审核')
})

// Open to visitors who aren't logged in, hence `user?.id`.
serve(DeliverOrderApi.routeInfo, ({ id }, user) => {
  const route = byId(errandRoutes(), id)
  // Of a deleted route nobody learns more than that. One that isn't listed only its courier can open.
  if (route.state === 'deleted') return { id: route.id, status: Shelf.deleted }
  needed(route.state === 'listed' || route.person_id === user?.id, '内容不存在或已删除')
  return routeDetail(route)
})

serveUser(DeliverOrderApi.getCargoManRouteLineList, ({ page, limit }, user) =>
  pageOf(routesOf(user).map(routeRecord), page, limit),
)

/** By the `status` that the app asks for. */
const MOVES = new Map<number, { state: ErrandRoute['state']; msg: string }>([
  [Shelf.on, { state: 'listed', msg: '上架成功' }],
  [Shelf.off, { state: 'off', msg: '下架成功' }],
  [Shelf.deleted, { state: 'deleted', msg: '删除成功' }],
])

serveUser(DeliverOrderApi.delRouteLine, ({ id, status }, user) => {
  // An administrator who asks for `off` acts on any approved route, not just on their own. With
  // any other status they go on below like everybody else, limited to the routes they published.
  if (user.role === 'administrator' && Number(status) === Shelf.off)
    return takeOffPlatform(user, byId(errandRoutes().filter(isApproved), id))
  const route = byId(routesOf(user), id)
  // An unknown status is refused before anything is changed.
  const { state, msg } = needed(MOVES.get(Number(status)), '操作有误')
  // Deleting skips both checks, so a route that waits, was refused or was taken down can still be
  // deleted. Putting it on or off needs an approved one; otherwise a courier could list a route by
  // themselves and pass over the review.
  if (state !== 'deleted') {
    if (route.state === 'takenDown') throw new Refusal(2000, '该路线已被平台下架，请联系平台')
    needed(isApproved(route), '该路线尚未通过审核')
  }
  route.state = state
  return said(msg)
})

const REASON = '途经地与目的地方向相反，请按实际行程重新发布。'
const TOO_LATE = '审核时已过出发时间，请按新的时间重新发布。'

control<{ id?: number | ''; answer?: string }>('reviewRoute', {
  group: 'errands',
  title: "Review a courier's route, or all that wait",
  fields: { id: '', answer: ['approved', 'refused'] },
  run({ id, answer = 'approved' }) {
    const waiting = errandRoutes().filter(({ state }) => state === 'review')
    for (const route of id ? [byId(waiting, id)] : waiting) {
      // Approval isn't enough: a route whose departure has passed is refused as too late even when
      // the answer is `approved`. REASON is for one still to come that the answer refuses.
      const reason = isToCome(route) ? REASON : TOO_LATE
      const hasPassed = answer === 'approved' && isToCome(route)
      // A reason is stored with a refusal alone.
      Object.assign(route, hasPassed ? { state: 'listed' } : { state: 'refused', reason })
      const title = hasPassed ? '您的路线已通过审核' : '您的路线未通过审核'
      notify({
        module: 'errands',
        person_id: route.person_id,
        title,
        text: hasPassed ? '现在大家都能看到它了。' : reason,
        to: { line: '我的捎货' },
      })
    }
  },
})
