import { useLayoutEffect, useState } from 'react'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { overlays, type PopupOptions } from '@/platform/overlays'
import { QuestionBox } from './QuestionBox'
import { ToastBox } from './ToastBox'

const DEFAULTS: PopupOptions = { skin: 'pop', title: '温馨提示', content: '', btn: [], opacity: 0.5 }

/** Draws `$popRef`. */
export function PopupLayer() {
  const [popup, setPopup] = useState<PopupOptions | null>(null)
  useLayoutEffect(() => {
    overlays.closePopup = () => setPopup(null)
    overlays.popup = (options) => {
      const own = { ...DEFAULTS, ...options }
      setPopup((shown) => shown ?? own)
      return () => setPopup((shown) => (shown === own ? null : shown))
    }
  }, [])

  if (!popup) return null
  return (
    <Overlay onBack={() => setPopup(null)}>
      <Backdrop opacity={popup.opacity}>
        {popup.skin === 'toast' ? <ToastBox icon={popup.icon} title={popup.title} /> : <QuestionBox {...popup} />}
      </Backdrop>
    </Overlay>
  )
}
