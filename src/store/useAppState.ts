import { useSyncExternalStore } from 'react'
import { AppStore, type AppState } from './AppStore'

/** A value of the store, as it stands there: `pick` builds no new record. The component is drawn anew when it changes. */
export const useAppState = <Value>(pick: (state: AppState) => Value) =>
  useSyncExternalStore(AppStore.subscribe, () => pick(AppStore.getState()))
