import { BenefitActivity, Way } from '@/utils/numberings'
import { isSent } from '../state/exchanges'
import { photo } from '../pictures/photo'
import { prizesLeft, type Prize, type Win } from '../state/prizes'
import { byId, region, type Fact } from '../region'
import { paragraph } from './goodsDetail'
import { lowestFirst } from './lists'

type Shown = 'name' | 'label' | 'points' | 'stock' | 'taken' | 'photos'
export type Reward = Fact<'rewards'> & Required<Pick<Fact<'rewards'>, Shown>>

const isReward = (one: Fact<'rewards'>): one is Reward => one.kind === 'gift'

/** What points buy. */
export const rewards = () => region.rewards.filter(isReward)

/** By the `order` asked for; the lowest comes first. */
const RANKS = new Map<string, (reward: Reward) => number>([
  ['1', ({ points }) => points],
  ['2', ({ points }) => -points],
  ['3', ({ taken }) => -taken],
  ['4', ({ stock, taken }) => stock / (stock + taken)], // the heat: how much of it has gone
])

export const rewardsBy = (order = '') => lowestFirst(rewards(), RANKS.get(order) ?? (() => 0))

/** What any row says of what can be had. */
const summaryOf = ({ id, name, label = '', photos = [], taken = 0 }: Fact<'rewards'>) => ({
  goods_id: id,
  goods_name: name,
  goods_label: label,
  cover_pic: photo(photos[0] ?? '奖品', id),
  exchange_num: taken,
})

export const leftOf = (item: Fact<'rewards'>) => (isReward(item) ? item.stock : prizesLeft(item))

/** Points goods as a row of a list. */
export const rewardRecord = (reward: Reward) => ({
  ...summaryOf(reward),
  integral_num: reward.points,
  stock: reward.stock,
  is_ad: 2,
})

const ACTIVITY_TYPES = new Map([
  ['bag', BenefitActivity.luckyBag],
  ['egg', BenefitActivity.goldenEggs],
  ['wheel', BenefitActivity.wheel],
  ['coupons', BenefitActivity.couponSharing],
])
/** Shops draw their prizes by a wheel. */
const activityOf = (id?: number) => ({
  activity_id: id ?? '',
  activity_type: ACTIVITY_TYPES.get(id ? (byId(region.rewards, id).type ?? '') : 'wheel'),
})

/** What an activity has to give. */
export const prizeRecord = (prize: Prize) => ({
  ...summaryOf(prize),
  ...activityOf(prize.activity_id),
  id: prize.id,
  goods_label: prize.bags ? `${prize.bags}个福袋` : '',
  stock: prizesLeft(prize),
})

/** A prize as whoever has won it sees it. */
export const winRecord = ({ id, prize, activity_id, order_id }: Win) => ({
  ...summaryOf(prize),
  ...activityOf(activity_id),
  id,
  goods_label: `来自${activity_id ? byId(region.rewards, activity_id).name : '到店抽奖'}`,
  is_receive: order_id ? 1 : 2,
})

const NOTICES = { sent: '兑换后三天内发货，包邮。', used: '兑换后31天内到店，出示核销码使用。' }

/** The page of either. */
export const rewardDetail = (item: Fact<'rewards'>) => ({
  ...summaryOf(item),
  banner_pic: item.photos?.map((name) => photo(name, item.id)),
  goods_type: isSent(item) ? Way.delivered : Way.atStore,
  goods_stock: leftOf(item),
  exchange_integral: item.points,
  change_notice: [item.notice, isSent(item) ? NOTICES.sent : NOTICES.used].filter(Boolean).join('\n'),
  goods_desc: paragraph(item.text),
})
