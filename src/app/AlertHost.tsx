/*
 * Takes over `overlays.alert`, queues what each call brings in its state, and shows the head of
 * the queue until a button removes it.
 */
import { useLayoutEffect, useState } from 'react'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { CoverGuard } from '@/components/dialogs/CoverGuard'
import { Overlay } from '@/components/dialogs/Overlay'
import { overlays, type AlertButton } from '@/platform/overlays'
import { QuestionBox } from './QuestionBox'

interface Alert {
  id: number
  title: string
  message: string
  buttons: AlertButton[]
}

/** Draws the alerts, one after the other. Only its buttons close one. */
export function AlertHost() {
  const [alerts, setAlerts] = useState<Alert[]>([])
  // Layout effects run before the passive effects of the same commit, so an alert raised in one of
  // those already finds this function.
  useLayoutEffect(() => {
    let lastId = 0
    overlays.alert = (title, message, buttons) => {
      const added = { id: ++lastId, title, message, buttons }
      setAlerts((open) => [...open, added])
    }
  }, [])

  if (!alerts.length) return null
  const [{ id, title, message, buttons }] = alerts
  // Goes by id, not by position: a second press on the same alert can't remove the next.
  const close = () => setAlerts((open) => open.filter((other) => other.id !== id))
  const btn = buttons.map(({ text, onPress }, i) => ({
    text,
    style: i === buttons.length - 1 ? ('active' as const) : undefined,
    onPress() {
      // Closing comes first, so a handler that throws doesn't leave its alert standing.
      close()
      onPress?.()
    },
  }))
  return (
    <CoverGuard key={id} close={close}>
      <Overlay>
        <Backdrop>
          <QuestionBox title={title} content={message} btn={btn} />
        </Backdrop>
      </Overlay>
    </CoverGuard>
  )
}
