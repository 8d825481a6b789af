import { photo } from '../pictures/photo'
import { byId, region, type Fact } from '../region'
import type { User } from '../region/users'
import { distanceText, newestFirst } from './lists'
import { authorRecord } from './people'

/** A second-hand post as a row of a list, for a reader at this position. */
export function secondhandRecord(post: Fact<'secondhand'>, lng?: string, lat?: string) {
  const { user_name: username, user_pic } = authorRecord(post.person_id)
  const price = post.kind === 'give' ? 0 : post.price
  return {
    goods_id: post.id,
    goods_name: post.title,
    goods_pic: photo(post.photos?.[0] ?? post.title, post.id),
    publish_type: post.kind === 'want' ? 2 : 1,
    label_name: [post.condition ?? [], post.labels].flat(),
    car_classify: post.vehicle?.model,
    car_color: post.vehicle?.color,
    is_meet_discuss: price === undefined ? 1 : 2,
    goods_price: String(price ?? '面议'),
    user_pic,
    username,
    distance: distanceText(byId(region.places, byId(region.people, post.person_id).place_id), lng, lat),
    read_num: post.views,
  }
}

/** A post as its own page gets it. */
export const secondhandDetail = (post: Fact<'secondhand'>, lng?: string, lat?: string) => ({
  ...secondhandRecord(post, lng, lat),
  goods_pic: (post.photos ?? []).map((name, i) => photo(name, post.id + i)),
  goods_type: post.vehicle ? 2 : 1,
})

export const secondhandOnOffer = () => newestFirst(region.secondhand.filter(({ state }) => !state))

/** In every state. */
export const ownSecondhand = (user: User) => region.secondhand.filter(({ person_id }) => person_id === user.id)
