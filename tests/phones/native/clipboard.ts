import { emit } from './events'
import { isIos, later } from './host'

export const clipboard = {
  text: '',
  /** How often the app has read it. */
  reads: 0,
  /** Androids show it to no window without the focus. */
  hasFocus: true,

  async getStringAsync() {
    clipboard.reads++
    if (!isIos) return clipboard.hasFocus ? clipboard.text : ''
    // An iPhone asks first, over the app. Its user refuses.
    emit('appStateDidChange', { app_state: 'inactive' })
    later(() => emit('appStateDidChange', { app_state: 'active' }))
    return ''
  },
  async setStringAsync(text: string) {
    clipboard.text = text
    return true
  },
}
