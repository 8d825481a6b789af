import { useRef } from 'react'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { NavigationService } from '@/router/NavigationService'
import { askFor } from '@/router/screens'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { beginWait } from './present'
import { useScreen } from './useScreen'

/** It ends with the server's answer, or with false or nothing where none is to be judged, as when the user says no. */
export type Deed<Whole> = () => Promise<Whole | false | undefined | void>

/**
 * Gives `act`, which runs one deed of the user at a time, its questions included: a press meanwhile does nothing. `after`
 * gets a success, `otherwise` a refusal, or nothing when no answer came; of a `postOnce` then one that `isLost`.
 */
export function useAction() {
  const screen = useScreen()
  const isBusy = useRef(false)

  return function act<Whole extends Answer>(
    deed: Deed<Whole>,
    after?: (answer: Whole) => void,
    otherwise: (answer?: Whole) => void = tellFailure,
  ) {
    if (isBusy.current) return
    isBusy.current = true
    const endWait = beginWait({ screen })
    void answerOf(askFor(screen, async () => [await deed()])).then((ended) => {
      isBusy.current = false
      endWait()
      if (!screen.isOpen()) emitEvent(AppEvents.SHOWN_AGAIN, NavigationService.topScreen().key)
      if (!ended) return otherwise()
      const [answer] = ended
      if (answer === false || answer === undefined) return
      if (answer?.code === 200) after?.(answer)
      else otherwise(answer?.code === undefined ? undefined : answer)
    })
  }
}
