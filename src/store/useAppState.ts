import { useSelector } from 'react-redux'
import type { AppState } from './AppStore'

/** A value of the store; the component draws itself anew when it changes. */
export const useAppState = useSelector.withTypes<AppState>()
