import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect, type ReactNode } from 'react'
import { Waits } from '../components/dialogs/Waits'
import { forgetAsker, IsOnTop, ScreenKey } from '../router/screens'
import { TitleBar } from './TitleBar'

/** What the stack draws around each screen. */
export function ScreenFrame({ id, navTitle, children }: { id: string; navTitle?: string; children: ReactNode }) {
  const isOnTop = useIsFocused()
  useLayoutEffect(forgetAsker, []) // an answer may have opened it, but it asks for itself
  return (
    <ScreenKey value={id}>
      <IsOnTop value={isOnTop}>
        <TitleBar navTitle={navTitle} />
        {children}
        <Waits />
      </IsOnTop>
    </ScreenKey>
  )
}
