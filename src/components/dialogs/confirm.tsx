import type { ComponentProps, ReactNode } from 'react'
import { present } from '@/hooks/present'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { ConfirmDialog } from './ConfirmDialog'

/** The words of a dialog's buttons where the answer isn't yes or no. */
export const CANCEL_OR_CONFIRM = { cancleText: '取消', sureText: '确定' }

/** Asks the user for yes or no. The back key means no, and so does a screen that goes meanwhile. */
export const confirm = (text: ReactNode, dialog?: ComponentProps<typeof ConfirmDialog>) =>
  present<boolean>(
    (answer) => (
      <ConfirmDialog
        {...dialog}
        modalVisible
        title={text}
        clickSure={() => answer(true)}
        clickCancel={() => answer(false)}
      />
    ),
    false,
  )

/** The question before something is deleted. */
export const confirmDeletion = (question = '您确认要删除此项内容吗？') =>
  confirm(question, { name: '提示', cancleText: '取消', sureText: t('delete') })

/** For who reads a toast, before the next question. */
const READING = 500

/** Within the deed that has sent an application: says so, then asks what follows. Meanwhile no press sends it again. */
export async function confirmSent(...question: Parameters<typeof confirm>) {
  toast('上传成功')
  await present<void>((end) => {
    setTimeout(end, READING)
    return null
  }, undefined)
  return confirm(...question)
}
