import { useEffect, useState } from 'react'
import { onDemand } from '../components/basics/onDemand'
import { OverlayLayer } from '../components/dialogs/Overlay'
import { AppConfig } from '../config/AppConfig'
import { useAppState } from '../store/useAppState'
import { Storage } from '../utils/Storage'
import { MainShell } from './MainShell'

/** Only a first start needs its code. */
const PrivacyGate = onDemand(() => import('./PrivacyGate'))

/** Nothing is drawn until the storage is read, so that the first drawing is the one that stays. */
export function App() {
  const isReading = useAppState(({ LoginReducer }) => LoginReducer.readStorageStatus)
  const [hasAgreed, setHasAgreed] = useState(false)
  useEffect(() => {
    if (AppConfig.IS_RELEASE) return
    void Storage.load<string>('ApiConfigURL')
      .catch(() => AppConfig.RELEASE_URL)
      .then(AppConfig._BASE_URL)
  }, [])

  if (isReading) return null
  if (hasAgreed || Storage.known('hasAgreePri')) return <MainShell />
  return (
    <OverlayLayer value="gate">
      <PrivacyGate sure={() => setHasAgreed(true)} />
    </OverlayLayer>
  )
}
