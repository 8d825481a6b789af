// What the golden eggs and the wheel have in common: turns that cost points.
import { html } from 'hono/html'
import { ask, tell } from './app'
import { dialog, type Activity, type Prize } from './frame'

export interface Chances {
  /** Made so far. */
  turn: number
  /** Today. */
  left: number
  isFree: boolean
  points: number
}

export interface Game extends Activity, Chances {
  cost: number
}

export interface Won extends Chances {
  prize_id: number
  /** Of a prize that has to be claimed. */
  win_id?: number
}

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

/** Asked again after a lost answer it tells what was won, and costs nothing. */
export const takeTurn = (type: string, { turn }: Game) => ask<Won>('turn', { type, turn: String(turn) })

export const claim = (prize_id: string) => tell('receive', { prize_id: Number(prize_id) })

/** The balance, and what the next turn costs. */
export const balance = ({ points, cost, left, isFree }: Game) => html`
  <button class="points" data-do="open" value="BenefitsIntegral">我的积分 <b>${points}</b> 赚积分 ›</button>
  <p class="left">
    ${isFree ? '这次不花积分' : left ? `每次${cost}积分，今天还有${left}次` : '今天的次数用完了，明天再来'}
  </p>
`

export const doors = html`<div class="pair">
  <button class="plain" data-do="myprize">我的奖品</button>
  <button class="main" data-do="share">喊街坊一起来</button>
</div>`

const WORDS = {
  thing: '抽中啦！',
  coupon: '券已经放进您的卡包',
  points: '积分已经到账',
  turn: '这次不花积分，再来',
  nothing: '这回没中，祝您今天顺顺利利',
}

export function result({ prize_id, win_id }: Won, prizes: Prize[]) {
  const { name, picture, gives } = prizes.find(({ id }) => id === prize_id)!
  return dialog(html`
    <p>${WORDS[gives]}</p>
    <img src="${picture}" alt="" />
    <h2>${name}</h2>
    ${win_id && html`<button class="main" data-do="claim" value="${win_id}">去领取</button>`}
    ${gives === 'coupon' && html`<button class="main" data-do="open" value="BenefitsCoupon">去卡包看看</button>`}
    <button class="${win_id || gives === 'coupon' ? 'plain' : 'main'}" data-do="done">
      ${win_id ? '先放着，再玩一会儿' : '好'}
    </button>
  `)
}
