import { html } from 'hono/html'
import { ask } from './app'
import { openActivity, page, show, type Prize } from './frame'

interface Bags {
  /** The user's own. */
  bags: number
  /** Who has sent the link. */
  friend?: { name: string; picture: string; isHelped: boolean }
}

export async function luckyBag({ log_id = '' }) {
  const activity = await openActivity('bag', 1)
  let { bags, friend } = await ask<Bags>('bags', { log_id })

  const plea = ({ name, picture, isHelped }: NonNullable<Bags['friend']>) =>
    html`<section class="card friend">
      <img src="${picture}" alt="" />
      <p><b>${name}</b>${isHelped ? '多了一个福袋，谢谢您' : '请您帮忙攒一个福袋'}</p>
      ${
        isHelped
          ? html`<button class="plain" data-do="leave">返回</button>`
          : html`<button class="main" data-do="help">帮一下</button>`
      }
    </section>`

  const row = ({ name, picture, bags: price = 0, isGone }: Prize) =>
    html`<li>
      <img src="${picture}" alt="" />
      <p><b>${name}</b>${price}个福袋</p>
      <span>${isGone ? '换完了' : price > bags ? `还差${price - bags}个` : '够了'}</span>
    </li>`

  const draw = () => html`
    ${friend && plea(friend)}
    <div class="pouch"><i>福</i></div>
    <p class="left">您有 <b>${bags}</b> 个福袋</p>
    <div class="pair">
      <button class="plain" data-do="exchange">去兑换</button>
      <button class="main" data-do="share">请街坊帮忙</button>
    </div>
  `
  const prizes = () =>
    html`<section class="card">
      <h2>能换什么</h2>
      <ul class="rows">
        ${activity.prizes.map(row)}
      </ul>
    </section>`

  show(() => page(activity, draw(), prizes()), {
    async help() {
      await ask('help', { log_id })
      friend = { ...friend!, isHelped: true }
    },
  })
}
