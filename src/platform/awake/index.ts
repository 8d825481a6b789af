import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** Keeps the screen on until its end is called. Some browsers can't. */
export function keepAwake(tag: string) {
  const asking = activateKeepAwakeAsync(tag).catch(() => {})
  return () => void asking.then(() => deactivateKeepAwake(tag)).catch(() => {})
}
