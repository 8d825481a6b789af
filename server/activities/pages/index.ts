import { isInApp } from './app'
import { couponSharing } from './couponSharing'
import { showFailure } from './frame'
import { goldenEggs } from './goldenEggs'
import { luckyBag } from './luckyBag'
import { wheel } from './wheel'

const GAMES: Record<string, (fields: Record<string, string>) => Promise<void>> = {
  LuckyBag: luckyBag,
  smashingGoldenEggs: goldenEggs,
  bigTurntable: wheel,
  couponSharing,
}

const [name, query] = location.hash.slice('#/'.length).split('?')
const game = Object.hasOwn(GAMES, name) ? GAMES[name] : luckyBag

// Whoever opens a shared link in a browser is led to the app, and from there back here.
if (isInApp) game(Object.fromEntries(new URLSearchParams(query))).catch(showFailure)
else location.replace(`/api/H5Index/index${location.hash}`)
