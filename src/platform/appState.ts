import { AppState, Platform } from 'react-native'

export const isAppActive = () => AppState.currentState === 'active'

/** Calls the listener each time the app comes to the foreground (true) or leaves it (false). */
export function onAppActive(listener: (active: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'))
  return () => subscription.remove()
}

/**
 * Calls the listener each time the user comes back from elsewhere, once the app may read the clipboard. An iPhone's own
 * questions, such as whether it may, only make the app inactive. Androids want the window to have the focus: it gets that
 * a moment after the return, and also when the notifications are closed.
 */
export function onReturn(listener: () => void) {
  const isAndroid = Platform.OS === 'android'
  let wasAway = false
  function arrive() {
    if (wasAway) listener()
    wasAway = false
  }
  AppState.addEventListener('change', (state) => {
    if (state === 'background') wasAway = true
    else if (state === 'active' && !isAndroid) arrive()
  })
  if (isAndroid) AppState.addEventListener('focus', arrive)
}
