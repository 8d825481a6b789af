import { useLayoutEffect, useState } from 'react'
import { WaitingMark } from '@/components/dialogs/Waits'
import { overlays } from '@/platform/overlays'

/** Draws `$loading`. */
export function LoadingOverlay() {
  const [visible, setVisible] = useState(false)
  useLayoutEffect(() => {
    overlays.loading = setVisible
  }, [])
  return visible && <WaitingMark onBack={() => setVisible(false)} />
}
