import type { ComponentProps } from 'react'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { present } from '@/hooks/present'

/** Shows the platform's number, which can be called as often as it takes. */
export const offerHotline = (message: string, hotline = '', texts: ComponentProps<typeof ConfirmDialog>) =>
  present<void>(
    (close) => (
      <ConfirmDialog
        {...texts}
        modalVisible
        title={message + hotline}
        clickCancel={close}
        clickSure={() => playReallyCall(hotline)}
      />
    ),
    undefined,
  )
