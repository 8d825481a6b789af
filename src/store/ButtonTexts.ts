import { AppStore } from './AppStore'

let buttonTexts: Record<string, string> | undefined
const listeners = new Set<() => void>()

export const ButtonTexts = {
  /** The texts that the server gives to the buttons of orders, by the button's key. */
  setButtonTexts(texts: Record<string, string>) {
    buttonTexts = texts
    listeners.forEach((listener) => listener())
  },
  /** Hears the texts arrive. Returns what ends the listening. */
  listen(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  /** Undefined while the server has given none: the screen then shows its own text. */
  getbuttonTextWihtKey: (key: string) => buttonTexts?.[key],
  /** The user's platform is one of the two on which the home feed has its open look. */
  getOpenPlatform() {
    const platform = AppStore.getState().LoginReducer.appUserInfo?.present_platform_id || 4
    return ['2', '4'].includes(String(platform))
  },
}
