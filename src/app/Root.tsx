import { useEffect, useLayoutEffect, useState } from 'react'
import { Provider } from 'react-redux'
import '../api/client/ApiClient' // carries every operation
import { OverlayHost, OverlayLayer } from '../components/Overlay'
import { onAppActive } from '../platform/appState'
import { overlays } from '../platform/overlays'
import { AppStore } from '../store/AppStore'
import { AlertHost } from './AlertHost'
import { App } from './App'
import { ToastHost } from './ToastHost'

export default function Root() {
  const [hasEnded, setHasEnded] = useState(false)
  useLayoutEffect(() => {
    overlays.end = () => setHasEnded(true)
  }, [])

  // The system may keep an ended app in memory: it starts anew when the user comes back.
  useEffect(() => onAppActive((active) => active && setHasEnded(false)), [])

  if (hasEnded) return null
  return (
    <Provider store={AppStore}>
      <OverlayHost>
        <App />
        <OverlayLayer value="alert">
          <AlertHost />
        </OverlayLayer>
      </OverlayHost>
      <ToastHost />
    </Provider>
  )
}
