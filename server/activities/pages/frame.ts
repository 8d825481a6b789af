// What surrounds each game, and what its buttons do.
import { html } from 'hono/html'
import { ask, Refused, tell } from './app'

export type Markup = ReturnType<typeof html> | string | false

export interface Prize {
  id: number
  name: string
  picture: string
  /** How many lucky bags it costs. */
  bags?: number
  isGone: boolean
  gives: 'thing' | 'coupon' | 'points' | 'turn' | 'nothing'
}

export interface Activity {
  id: number
  name: string
  text: string
  /** Why nobody can take part now. */
  closed?: string
  cover: string
  time: string
  joined: number
  points: number
  prizes: Prize[]
  /** The other games that run. */
  others: { name: string; picture: string; jump_id: number }[]
}

/** By the `data-do` of what is pressed. Each gets its value. */
type Deeds = Record<string, (value: string) => unknown>

const common: Deeds = {
  reload: () => location.reload(),
  leave: () => tell('leave'),
  open: (routerName) => tell('jumpPage', { routerName, methods: 'navigate' }),
  other: (jump_id) => tell('clickSwiper', { data: { jump_id: Number(jump_id), is_jump: 1 } }),
}

const main = document.querySelector('main')!

/** Loads the activity of a type and tells the app what to call it. `number` is the type as the app knows it. */
export async function openActivity<More = object>(type: string, number: number) {
  document.body.className = type
  const activity = await ask<Activity & More>('look', { type })
  const { id: activity_id, name, cover, time, joined } = activity
  const info = { activity_name: name, share_cover: cover, start_end_time: time, join_num: joined }
  tell('setTitle', { title: name, info })
  Object.assign(common, {
    share: () => tell('share', { activity_id }, number),
    myprize: () => tell('myprize', { activity_id }),
    exchange: () => tell('exchange', { activity_id }),
  })
  return activity
}

/** Draws the page, and anew after each deed. One runs at a time: a press meanwhile does nothing. */
export function show(draw: () => Markup, own: Deeds = {}) {
  const deeds = { ...common, ...own }
  const redraw = () => void (main.innerHTML = String(draw()))
  let isBusy = false
  main.onclick = async ({ target }) => {
    const button = (target as Element).closest<HTMLButtonElement>('[data-do]')
    if (!button || isBusy) return
    isBusy = true
    button.classList.add('busy')
    try {
      await deeds[button.dataset.do!](button.value)
      redraw()
    } catch (error) {
      if (error instanceof Refused && error.needsLogin) return showFailure(error)
      redraw()
      say(error instanceof Refused ? error.message : '网络不给力，请再点一次')
    } finally {
      isBusy = false
    }
  }
  redraw()
}

/** In place of a page that can't begin, or go on without a login. */
export function showFailure(error: unknown) {
  const refused = error instanceof Refused ? error : undefined
  const [words, deed, value] = refused?.needsLogin
    ? ['登录已过期，登录后接着玩', '去登录', 'HomeLogin']
    : [refused?.message ?? '网络不给力，没能打开活动', '再试一次', '']
  show(
    () =>
      html`<div class="alone">
        <p>${words}</p>
        <button class="main" data-do="${value ? 'open' : 'reload'}" value="${value}">${deed}</button>
        <button class="plain" data-do="leave">返回</button>
      </div>`,
  )
}

function say(words: string) {
  const toast = document.querySelector('output')!
  toast.textContent = words
  toast.className = 'told'
  toast.onanimationend = () => (toast.className = '')
}

export const page = (activity: Activity, game: Markup, prizes: Markup = prizeGrid(activity)) => html`
  <h1>${activity.name}</h1>
  ${activity.joined > 0 && html`<p class="joined">${activity.joined} 位街坊来过</p>`}
  ${activity.closed ? closedCard(activity) : game} ${activity.prizes.length > 0 && prizes}
  <section class="card">
    <h2>怎么玩</h2>
    <p>${activity.text}</p>
    <p class="hint">${activity.time}</p>
  </section>
  ${activity.others.map(
    ({ name, picture, jump_id }) =>
      html`<button class="card other" data-do="other" value="${jump_id}">
        <img src="${picture}" alt="" /><b>${name}</b><span>去看看</span>
      </button>`,
  )}
`

/** What was won can still be claimed. */
const closedCard = ({ closed, prizes }: Activity) =>
  html`<section class="card alone">
    <p>${closed}</p>
    ${prizes.length > 0 && html`<button class="main" data-do="myprize">我的奖品</button>`}
    <button class="plain" data-do="leave">返回</button>
  </section>`

const prizeGrid = ({ prizes }: Activity) =>
  html`<section class="card">
    <h2>能中什么</h2>
    <ul class="grid">
      ${prizes
        .filter(({ gives }) => gives !== 'nothing')
        .map(({ name, picture }) => html`<li><img src="${picture}" alt="" />${name}</li>`)}
    </ul>
  </section>`

/** Over the page, until its `done` is pressed. */
export const dialog = (content: Markup) => html`<div class="over"><div class="card dialog">${content}</div></div>`
