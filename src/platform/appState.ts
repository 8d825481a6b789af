import { AppState } from 'react-native'

/** Calls the listener each time the app comes to the foreground (true) or leaves it (false). */
export function onAppActive(listener: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
  return () => subscription.remove()
}
