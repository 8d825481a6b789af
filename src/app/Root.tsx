import { useEffect, useLayoutEffect, useState, type ReactNode } from 'react'
import { carryOperations } from '@/api/client/ApiClient'
import { Guard } from '@/components/basics/Guard'
import { OverlayHost, OverlayLayer } from '@/components/dialogs/Overlay'
import { Waits } from '@/components/dialogs/Waits'
import { onAppActive } from '@/platform/appState'
import { links } from '@/platform/links'
import { overlays } from '@/platform/overlays'
import { splash } from '@/platform/splash'
import { AlertHost } from './AlertHost'
import { App } from './App'
import { holdLinks, openLink } from './openLink'
import { Restart } from './Restart'
import { ToastHost } from './ToastHost'

splash.keep()
carryOperations()

/** What lies around everything else: whatever covers the screen. */
export default function Root({ children = <App /> }: { children?: ReactNode }) {
  const [hasEnded, setHasEnded] = useState(false)
  useLayoutEffect(() => {
    overlays.end = () => {
      setHasEnded(true)
      holdLinks()
      links.show('') // or the next run would begin where this one has ended
    }
    return links.onLink(openLink) // an app that has ended hears them too: they bring it back
  }, [])

  // The system may keep an ended app in memory: it starts anew when the user comes back.
  useEffect(() => onAppActive((active) => active && setHasEnded(false)), [])

  if (hasEnded) return <Restart reason="应用已退出" onPress={() => setHasEnded(false)} />
  return (
    <Guard instead={(retry) => <Restart reason="应用出了点问题" onPress={retry} />}>
      <OverlayHost>
        {children}
        <Waits />
        <OverlayLayer value="alert">
          <AlertHost />
        </OverlayLayer>
      </OverlayHost>
      <ToastHost />
    </Guard>
  )
}
