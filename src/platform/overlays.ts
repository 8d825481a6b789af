import type { ReactNode } from 'react'
import { BackHandler, type StyleProp, type ViewStyle } from 'react-native'

export interface AlertButton {
  text: string
  onPress?(): void
}

export interface PopupOptions {
  /** A dialog with buttons, or a dark box that says what the app is doing. */
  skin: 'pop' | 'toast'
  /** The dialog's heading or the box's text. */
  title: string
  /** The dialog's message. */
  content: ReactNode
  /** The dialog's buttons; a press closes nothing. The style "active" fills one. */
  btn: { text: string; onPress?(): void; style?: 'active' | '' }[]
  /** Above the box's text. */
  icon?: 'loading'
  /** How dark the screen behind gets, from 0 to 1. */
  opacity: number | string
  style?: StyleProp<ViewStyle>
  groupBtn?: StyleProp<ViewStyle>
}

/** What the shell draws over every screen. It fills these in as it mounts; before that a call shows nothing. */
export const overlays = {
  toast: (_text: string, _seconds: number) => {},
  says: (_text: string) => () => {},
  alert: (_title: string, _message: string, _buttons: AlertButton[]) => {},
  loading: (_shown: boolean) => {},
  popup: (_options: Partial<PopupOptions>) => () => {},
  closePopup: () => {},
  end: () => {},
}

const SHORT = 2
const LONG = 3.5

/** A text that goes by itself: in the middle of the screen, or above a question there. */
export const toast = (text: string) => overlays.toast(text, SHORT)
export const longToast = (text: string) => overlays.toast(text, LONG)

/** For a text that stands in the page: no toast says it too. Returns what ends that. */
export const says = (text: string) => overlays.says(text)

/** A question over everything that stays until a button is pressed. */
export const alert = (title: string, message: string, buttons: AlertButton[] = [{ text: '确定' }]) =>
  overlays.alert(title, message, buttons)

/** The waiting mark over every screen. Calls don't count: one hide takes it down. */
export const $loading = {
  showLoading: () => overlays.loading(true),
  hideLoading: () => overlays.loading(false),
}

/** The one popup of the app. It outlives the screen that shows it, and what is shown meanwhile is dropped. */
export const $popRef = {
  /** Returns what closes this one and no other. */
  show: (options: Partial<PopupOptions>) => overlays.popup(options),
  close: () => overlays.closePopup(),
}

/** Ends the app. Where the system lets no app end itself, a page is left that offers to open it again. */
export function exitApp() {
  overlays.end()
  BackHandler.exitApp()
}

const TWICE_MS = 2000
let lastPress = -Infinity

/** For the back key where nothing lies behind. Tells whether this press has ended the app. */
export function exitOnSecondPress() {
  const isSecond = Date.now() - lastPress <= TWICE_MS
  lastPress = isSecond ? -Infinity : Date.now()
  if (isSecond) exitApp()
  else longToast('再按一次返回键退出Ovani')
  return isSecond
}
