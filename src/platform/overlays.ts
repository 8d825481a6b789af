export interface AlertButton {
  text: string
  onPress?(): void
}

/** What the shell draws over every screen. It fills these in as it mounts; before that a call shows nothing. */
export const overlays = {
  toast: (_text: string, _seconds: number) => {},
  alert: (_title: string, _message: string, _buttons: AlertButton[]) => {},
  loading: (_shown: boolean) => {},
}

const SHORT = 2
const LONG = 3.5

/** A text in the middle of the screen that goes by itself. */
export const toast = (text: string) => overlays.toast(text, SHORT)
export const longToast = (text: string) => overlays.toast(text, LONG)

/** A question over everything that stays until a button is pressed. */
export const alert = (title: string, message: string, buttons: AlertButton[] = [{ text: '确定' }]) =>
  overlays.alert(title, message, buttons)

/** The waiting mark over every screen. Calls don't count: one hide takes it down. */
export const $loading = {
  showLoading: () => overlays.loading(true),
  hideLoading: () => overlays.loading(false),
}
