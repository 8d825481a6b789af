/*
 * Answers the list of second-hand posts and the labels to narrow it by. The posts on offer are
 * filtered and sorted as posts, then turned into records, mixed with adverts and cut to a page.
 * Requests name labels by id while posts are matched by label name, so the label lists are joined
 * once for that lookup. A control changes the length of the shared list of posts, which the next
 * request then reads.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { pageOf, serve } from '../answers'
import { lengthControl } from '../controls'
import { withAdverts } from '../records/adverts'
import { isSet, type Choice } from '../records/choices'
import { lengthen, lowestFirst, nearestFirst, setShown } from '../records/lists'
import {
  labelsOf,
  placeOfPost,
  priceOf,
  secondhand,
  secondhandOnOffer,
  secondhandRecord,
  typeOfPost,
  type SecondhandPost,
} from '../records/secondhand'
import { carLabels, goodsLabels } from '../records/secondhandChoices'
import { offer } from './serveChoices'

const labelRows = (labels: Choice[]) => offer(labels, 'label_id', 'label_name')

serve([SecondHandApi.goodsLabelList, SecondHandApi.publishGoodsLabelList], () => labelRows(goodsLabels))
serve(SecondHandApi.getCarLabelList, ({ car_type }) => labelRows(carLabels(car_type)))

/**
 * Joined so that an id can be looked up without knowing which kind of goods it belongs to.
 */
const allLabels = [goodsLabels, carLabels('1'), carLabels('2')].flat()

/** Of several labels a post needs one. */
function fits(post: SecondhandPost, asked: Record<'goods_type' | 'label_id' | 'car_type' | 'order', string>) {
  const { goods_type, label_id, car_type, order } = asked
  // Whole ids are compared, so '1' does not match 12. A missing field gives the text 'undefined',
  // but then the labels are not looked at below.
  const ids = String(label_id).split(',')
  const names = allLabels.filter(({ id }) => ids.includes(String(id))).map(({ name }) => name)
  return (
    (!isSet(goods_type) || typeOfPost(post) === Number(goods_type)) &&
    (!label_id || labelsOf(post).some((name) => names.includes(name))) &&
    (!isSet(car_type) || post.vehicle?.motor === (car_type === '1')) &&
    (order !== '3' || post.kind === 'want') &&
    (order !== '4' || post.kind !== 'want')
  )
}

/** By `order`; any other leaves the latest first. What has no price stands last. */
const ORDERS = new Map<string, (posts: SecondhandPost[], lng?: string, lat?: string) => SecondhandPost[]>([
  ['2', (posts) => lowestFirst(posts, ({ views }) => -views)],
  ['5', (posts) => lowestFirst(posts, (post) => priceOf(post) ?? Infinity)],
  ['6', (posts) => lowestFirst(posts, (post) => -(priceOf(post) ?? -Infinity))],
  ['7', (posts, lng, lat) => nearestFirst(posts, placeOfPost, lng, lat)],
])

serve(SecondHandApi.IndexGoodsList, ({ page, limit, lng, lat, ...asked }) => {
  const posts = secondhandOnOffer().filter((post) => fits(post, asked))
  // An order without an entry keeps the posts as they came; '3' and '4' have none because they
  // filter in `fits`. For '6' a missing price becomes -(-Infinity), which is Infinity, and so
  // sorts behind a price of 80, which becomes -80.
  const sorted = ORDERS.get(asked.order)?.(posts, lng, lat) ?? posts
  const rows = sorted.map((post) => secondhandRecord(post, lng, lat))
  // Adverts come in after the sorting, which would otherwise move them.
  return pageOf(withAdverts(rows, '二手'), page, limit)
})

lengthControl('second-hand', 'secondhand', 'second-hand goods and vehicles', (count) => {
  // Goes first because the next line reads the posts on offer, which are what gets copied.
  setShown(secondhand, count > 0)
  lengthen(secondhand, secondhandOnOffer(), typeOfPost, count)
})
