/*
 * Waits for the first data, then shows the privacy gate or the shell. Agreeing sets a flag in
 * state, which swaps the gate for the shell.
 */
import { use, useEffect, useState } from 'react'
import { onDemand } from '@/components/basics/onDemand'
import { OverlayLayer } from '@/components/dialogs/Overlay'
import { AppConfig } from '@/config/AppConfig'
import { Storage } from '@/utils/Storage'
import { firstData } from './ahead'
import { MainShell } from './MainShell'

/** Only a first start needs its code. */
const PrivacyGate = onDemand(() => import('./PrivacyGate'))

export function App() {
  // Suspends until the promise resolves: neither the effect nor the choice below runs earlier.
  use(firstData())
  const [hasAgreed, setHasAgreed] = useState(false)
  useEffect(() => {
    if (AppConfig.IS_RELEASE) return
    void Storage.load<string>('ApiConfigURL')
      .catch(() => AppConfig.RELEASE_URL)
      .then(AppConfig._BASE_URL)
  }, [])

  // The flag covers an agreement given just now.
  if (hasAgreed || Storage.known('hasAgreePri')) return <MainShell />
  return (
    <OverlayLayer value="gate">
      <PrivacyGate sure={() => setHasAgreed(true)} />
    </OverlayLayer>
  )
}
