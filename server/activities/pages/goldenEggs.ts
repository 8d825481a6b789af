import { html } from 'hono/html'
import { openActivity, page, show } from './frame'
import { balance, claim, doors, pause, result, takeTurn, type Game, type Won } from './turns'

const EGGS = ['左边', '中间', '右边']
const SMASHING_MS = 900

export async function goldenEggs() {
  const game = await openActivity<Game>('egg', 2)
  let won: (Won & { place: string }) | undefined

  const egg = (place: string) =>
    html`<button
      class="shell ${place === won?.place ? 'smashed' : ''}"
      data-do="smash"
      value="${place}"
      aria-label="${place}的金蛋"
    >
      <i></i><b></b>
    </button>`
  const draw = () => html`
    <div class="eggs">${EGGS.map(egg)}</div>
    ${balance(game)} ${doors} ${won && result(won, game.prizes)}
  `

  show(() => page(game, draw()), {
    async smash(place) {
      const answer = await takeTurn('egg', game)
      document.querySelector(`.shell[value="${place}"]`)!.classList.add('smashed')
      await pause(SMASHING_MS)
      won = { ...answer, place }
      Object.assign(game, answer)
    },
    claim,
    done: () => (won = undefined),
  })
}
