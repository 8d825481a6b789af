import { listenToBackKey } from './source'

/** What may want the back key, from back to front. The overlays are drawn in this order too. */
export const LAYERS = ['stack', 'screen', 'dialog', 'advert', 'loading', 'popup', 'gate', 'update', 'alert'] as const
export type Layer = (typeof LAYERS)[number]

let handlers: { press(): boolean; depth: number }[] = []
const press = () => handlers.some((handler) => handler.press())

export const backKey = {
  /** Whether a dialog or the like has the key before any screen. */
  isOverScreens: () => handlers.some(({ depth }) => depth >= LAYERS.indexOf('dialog')),
  /**
   * The front layer is asked first, and in a layer the handler added last. One that returns true has used the press.
   * Returns its removal.
   */
  onPress(handler: () => boolean, layer: Layer = 'screen') {
    const own = { press: handler, depth: LAYERS.indexOf(layer) }
    handlers = [own, ...handlers].sort((a, b) => b.depth - a.depth)
    listenToBackKey(press)
    return () => {
      handlers = handlers.filter((other) => other !== own)
    }
  },
}
