import { useState } from 'react'
import { settings } from '@/config/settings'
import { useAppEvent } from '@/hooks/useAppEvent'
import { useAppState } from '@/store/useAppState'
import { AppEvents } from '@/utils/AppEvents'
import { Storage } from '@/utils/Storage'

const chosenRegion = () => Storage.known<string>('platformCity') ?? settings.defaultDistrict

/** The region that the user has chosen; until the guide has been seen, where the phone is. */
export function useRegion() {
  const located = useAppState(({ EventReducer }) => EventReducer.addressInfo.district)
  const [chosen, setChosen] = useState(() => (Storage.known('guideLogin') ? chosenRegion() : ''))
  const reloadRegion = () => setChosen(chosenRegion())
  useAppEvent(AppEvents.CLOSE_ADVERTISE, reloadRegion)
  return { region: chosen || located, reloadRegion }
}
