import { AppStore } from '../../../store/AppStore'
import { useAppState } from '../../../store/useAppState'

/** Read when a page is asked for, so that a new position restarts no list. */
export function positionNow() {
  const { long, lat } = AppStore.getState().EventReducer.latLong
  return { lng: long, lat }
}

export const useHasPosition = () =>
  useAppState(({ EventReducer: { latLong } }) => latLong.long !== '' && latLong.lat !== '')
