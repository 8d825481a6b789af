import { createContext, use, useState, type ReactNode } from 'react'
import { toast } from '@/platform/overlays'
import { Guard } from '../basics/Guard'

const Close = createContext<(() => void) | undefined>(undefined)

function giveUp(close?: () => void) {
  toast('出了点问题，请稍后再试')
  close?.()
}

/** For an owner who must know that its cover can't be drawn: `close` is called then, in place of the cover's `onBack`. */
export const CoverGuard = ({ close, children }: { close(): void; children: ReactNode }) => (
  <Close value={close}>
    <Guard onError={() => giveUp(close)}>{children}</Guard>
  </Close>
)

/** After an error in its content a cover is closed as by the back key, and stays away if its owner takes no notice. */
export function useCoverFailure(onBack?: () => void) {
  const close = use(Close) ?? onBack
  const [hasFailed, setHasFailed] = useState(false)
  const onError = () => {
    setHasFailed(true)
    giveUp(close)
  }
  return { hasFailed, onError }
}
