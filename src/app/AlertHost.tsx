import { useLayoutEffect, useState } from 'react'
import { Backdrop } from '../components/dialogs/Backdrop'
import { Overlay } from '../components/dialogs/Overlay'
import { overlays, type AlertButton } from '../platform/overlays'
import { QuestionBox } from './QuestionBox'

interface Alert {
  title: string
  message: string
  buttons: AlertButton[]
}

/** Draws the alerts, one after the other. Only its buttons close one. */
export function AlertHost() {
  const [alerts, setAlerts] = useState<Alert[]>([])
  useLayoutEffect(() => {
    overlays.alert = (title, message, buttons) => setAlerts((open) => [...open, { title, message, buttons }])
  }, [])

  if (!alerts.length) return null
  const [{ title, message, buttons }] = alerts
  const btn = buttons.map(({ text, onPress }, i) => ({
    text,
    style: i === buttons.length - 1 ? ('active' as const) : undefined,
    onPress() {
      setAlerts((open) => open.slice(1))
      onPress?.()
    },
  }))
  return (
    <Overlay>
      <Backdrop>
        <QuestionBox title={title} content={message} btn={btn} />
      </Backdrop>
    </Overlay>
  )
}
