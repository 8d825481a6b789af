import { AppEvents } from '@/utils/AppEvents'
import { useAppEvent } from './useAppEvent'
import { useScreen } from './useScreen'

/** Hears the publish item of the bottom bar, of which a line has one for several screens: only the one on top answers. */
export function usePublishButton(listener: () => void) {
  const { isOnTop } = useScreen()
  useAppEvent(AppEvents.CLICK_PUBLIC_BUTTON, () => isOnTop() && listener())
}
