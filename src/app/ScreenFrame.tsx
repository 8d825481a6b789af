import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect, type ReactNode } from 'react'
import { Waits } from '../components/dialogs/Waits'
import { forgetAsker, IsOnTop, ScreenKey } from '../router/screens'

/** What the stack draws around each screen. */
export function ScreenFrame({ id, children }: { id: string; children: ReactNode }) {
  const isOnTop = useIsFocused()
  useLayoutEffect(forgetAsker, []) // an answer may have opened it, but it asks for itself
  return (
    <ScreenKey value={id}>
      <IsOnTop value={isOnTop}>
        {children}
        <Waits />
      </IsOnTop>
    </ScreenKey>
  )
}
