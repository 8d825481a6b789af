import { useState, type ComponentProps } from 'react'
import type { Answer } from '@/api/client/operation'
import { useAction, type Deed } from '@/hooks/useAction'
import { useKept } from '@/hooks/useScreen'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ConfirmDialog } from './ConfirmDialog'

type Dialog = ComponentProps<typeof ConfirmDialog>

/** A dialog with fields. The back key leaves it open, so that nothing typed is lost by a slip. */
export function FormDialog(dialog: Dialog) {
  useKept(true)
  return <ConfirmDialog modalVisible customMsg ignoresBack boxWidth={SW(620)} Surewidth={240} {...dialog} />
}

interface Props extends Dialog {
  send: Deed<Answer>
  /** With the server's good answer, or with none when the user gives up. */
  onEnd(answer?: Answer): void
}

/** A `FormDialog` that stays until the server has taken what it holds. */
export function SendingDialog({ send, onEnd, ...dialog }: Props) {
  const act = useAction()
  const [isSending, setIsSending] = useState(false)
  const sendOnce = () =>
    act(() => {
      setIsSending(true)
      return send().finally(() => setIsSending(false))
    }, onEnd)
  return (
    <FormDialog
      {...dialog}
      sureBgColor={isSending ? color.textGrayColorTwo : undefined}
      clickSure={sendOnce}
      clickCancel={() => isSending || onEnd()}
    />
  )
}
