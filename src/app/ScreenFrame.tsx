import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Waits } from '../components/Waits'
import { IsOnTop, ScreenKey } from '../router/screens'

/** What the stack draws around each screen. */
export function ScreenFrame({ id, children }: { id: string; children: ReactNode }) {
  const isOnTop = useIsFocused()
  return (
    <ScreenKey value={id}>
      <IsOnTop value={isOnTop}>
        {children}
        <Waits />
      </IsOnTop>
    </ScreenKey>
  )
}
