/*
 * Shows the entry notice chosen by `comeType` and, if the opener passed the state of its tick box,
 * lets the user agree to it. The tick is kept here as a copy; the opener hears of it through
 * `readFn` only when the user confirms.
 */
import { useState } from 'react'
import { AgreementKind, useAgreement } from '@/components/agreement/agreements'
import { AgreementTick, type ReadFlag } from '@/components/agreement/AgreementTick'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { AgreementPage } from './components/AgreementPage'

interface Params {
  comeType: number
  /** Of the opener's box. Without it there is only the text. */
  is_read?: ReadFlag
  readFn?(is_read: ReadFlag): void
}

export default function NoticeEntry({ comeType, is_read: given, readFn }: Params) {
  const agreement = useAgreement(AgreementKind.NoticeEntry(comeType))
  // Only the first `is_read` counts; a later change by the opener doesn't reach this copy.
  const [is_read, setIsRead] = useState(given)
  const { close } = useScreen()

  function sure(flag: ReadFlag) {
    // With 2, not agreed, the screen stays open and the opener isn't told.
    if (flag === 2) return toast('您还没有同意入驻须知！')
    close()
    readFn?.(flag)
  }

  return (
    <AgreementPage {...agreement}>
      {is_read !== undefined && (
        <>
          <AgreementTick title={agreement.data.title} is_read={is_read} readFn={setIsRead} />
          <GuardedButton title="确认" uploadTo={() => sure(is_read)} />
        </>
      )}
    </AgreementPage>
  )
}
