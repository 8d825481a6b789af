import { useEffect, useState } from 'react'
import { OverlayLayer } from '../components/dialogs/Overlay'
import { AppConfig } from '../config/AppConfig'
import { Storage } from '../utils/Storage'
import { MainShell } from './MainShell'
import { PrivacyGate } from './PrivacyGate'

export function App() {
  const [hasAgreed, setHasAgreed] = useState(false)
  useEffect(() => {
    if (AppConfig.IS_RELEASE) return
    void Storage.load<string>('ApiConfigURL')
      .catch(() => AppConfig.RELEASE_URL)
      .then(AppConfig._BASE_URL)
  }, [])

  if (hasAgreed) return <MainShell />
  return (
    <OverlayLayer value="gate">
      <PrivacyGate sure={() => setHasAgreed(true)} />
    </OverlayLayer>
  )
}
