import { photo } from '../pictures/photo'
import { region, type Fact } from '../region'

type Shown = 'name' | 'label' | 'points' | 'stock' | 'taken' | 'photos'
export type Reward = Fact<'rewards'> & Required<Pick<Fact<'rewards'>, Shown>>

/** What points buy. */
export const rewards = () => region.rewards.filter((one): one is Reward => one.kind === 'gift')

/** Points goods as a row of a list. */
export const rewardRecord = (reward: Reward) => ({
  goods_id: reward.id,
  goods_name: reward.name,
  goods_label: reward.label,
  cover_pic: photo(reward.photos[0], reward.id),
  integral_num: reward.points,
  stock: reward.stock,
  exchange_num: reward.taken,
  is_ad: 2,
})
