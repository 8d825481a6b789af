import { html } from 'hono/html'
import { ask } from './app'
import { openActivity, page, show, type Markup } from './frame'

interface Coupon {
  coupon_id: number
  coupon_title: string
  /** 1: money off, 2: a discount. */
  coupon_type: number
  coupon_money: string
  condition_type: number
  condition_money: string
  condition_num: number
  use_end_time: string
  /** 1: the user has it. */
  is_receive: number
}

/** What has become of a coupon that somebody gives away, for others and for them. */
const STATES = {
  open: ['', '等朋友来领'],
  mine: ['已经放进您的卡包', '又回到您的卡包'],
  gone: ['已经被领走了', '朋友已经收下了'],
  over: ['已经失效了', '已经用掉或过期'],
}

interface Coupons {
  coupons: Coupon[]
  gift?: { coupon: Coupon; from: string; isOwn: boolean; state: keyof typeof STATES }
}

const ticket = (coupon: Coupon, foot: Markup) =>
  html`<section class="ticket">
    <p class="worth">
      ${
        coupon.coupon_type === 1
          ? html`<small>¥</small><b>${coupon.coupon_money}</b>`
          : html`<b>${coupon.coupon_money}</b><small>折</small>`
      }
      <span>满${coupon.condition_type === 2 ? `${coupon.condition_num}件` : `${coupon.condition_money}元`}可用</span>
    </p>
    <p><b>${coupon.coupon_title}</b><span class="hint">${coupon.use_end_time}前有效</span></p>
    ${foot}
  </section>`

const wallet = html`<button class="plain" data-do="open" value="BenefitsCoupon">去卡包看看</button>`
const share = html`<button class="main" data-do="share">分给朋友</button>`

export async function couponSharing({ give_coupon_id = '' }) {
  const activity = await openActivity('coupons', 4)
  const load = () => ask<Coupons>('coupons', { give_coupon_id })
  let { coupons, gift } = await load()

  const present = ({ coupon, from, isOwn, state }: NonNullable<Coupons['gift']>) => html`
    <p class="left">${isOwn ? '您送出的券' : `${from}送您一张券`}</p>
    ${ticket(
      coupon,
      state === 'open' && !isOwn
        ? html`<button class="main" data-do="claim">收下</button>`
        : html`<em>${STATES[state][isOwn ? 1 : 0]}</em>`,
    )}
    <div class="pair">${state === 'open' && isOwn ? share : wallet}</div>
  `
  const offers = () => html`
    ${coupons.map((coupon) =>
      ticket(
        coupon,
        coupon.is_receive === 1
          ? html`<em>已领取</em>`
          : html`<button class="main" data-do="take" value="${coupon.coupon_id}">领取</button>`,
      ),
    )}
    <div class="pair">${wallet}${share}</div>
  `

  const change = (deed: (value: string) => Promise<void>) => async (value: string) => {
    try {
      await deed(value)
    } finally {
      ;({ coupons, gift } = await load()) // also after a refusal: a friend may have been faster
    }
  }
  // A friend's coupon needs no activity.
  show(() => (gift ? page({ ...activity, closed: undefined }, present(gift)) : page(activity, offers())), {
    take: change((coupon_id) => ask('take', { coupon_id })),
    claim: change(() => ask('claim', { give_coupon_id })),
  })
}
