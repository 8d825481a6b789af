import { html } from 'hono/html'
import { openActivity, page, show, type Prize } from './frame'
import { balance, claim, doors, pause, result, takeTurn, type Game, type Won } from './turns'

const SPINNING_MS = 3600
const SPINS = 5

export async function wheel() {
  const game = await openActivity<Game>('wheel', 3)
  // The colours of the sectors alternate, also where the last meets the first.
  const sectors = game.prizes.length % 2 ? [...game.prizes, game.prizes.at(-1)!] : game.prizes
  const width = 360 / sectors.length
  let turned = 0
  let won: Won | undefined

  const sector = ({ name, picture }: Prize, i: number) =>
    html`<li style="transform: rotate(${i * width}deg)"><span>${name}</span><img src="${picture}" alt="" /></li>`
  const draw = () => html`
    <div class="disc">
      <ul style="--width: ${width}deg; transform: rotate(${turned}deg)">
        ${sectors.map(sector)}
      </ul>
      <button data-do="spin">${game.isFree ? '再转' : '开转'}</button>
    </div>
    ${balance(game)} ${doors} ${won && result(won, game.prizes)}
  `

  show(() => page(game, draw()), {
    async spin() {
      const answer = await takeTurn('wheel', game)
      const at = sectors.findIndex(({ id }) => id === answer.prize_id)
      turned = (Math.ceil(turned / 360) + SPINS) * 360 - at * width
      document.querySelector<HTMLElement>('.disc ul')!.style.transform = `rotate(${turned}deg)`
      await pause(SPINNING_MS)
      won = answer
      Object.assign(game, answer)
    },
    claim,
    done: () => (won = undefined),
  })
}
