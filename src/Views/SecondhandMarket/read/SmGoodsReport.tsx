/*
 * Sends a report on a post, a comment or a reply, which `type` and `id` tell apart. The server's
 * reasons are loaded first, and `OTHER` is put after them. When the form is done, an alert thanks
 * the user, and its button closes the screen.
 */
import { SecondHandApi } from '@/api/SecondHandApi'
import { Page } from '@/components/basics/Page'
import { ReportForm, type ReportReason } from '@/components/forms/ReportForm'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { alert } from '@/platform/overlays'
import type { Id } from '@/utils/values'

interface Params {
  /** A `SecondhandReportKind`. */
  type: Id
  /** Of the post, or of the comment or reply. */
  id: Id
}

/** The server doesn't name this one. */
const OTHER = { reason_id: 0, reason: '其他' }

export default function SmGoodsReport({ type, id }: Params) {
  const reasons = useRows(() => SecondHandApi.reportReasonList<ReportReason[]>(), [])
  const { close } = useScreen()
  const thank = () =>
    alert('温馨提示', '后台已成功收到您的举报信息，感谢您为净化平台环境做出的贡献！', [
      { text: '确定', onPress: close },
    ])

  // `OTHER` joins a copy, so the loaded rows stay as they are. The form's `reason_text` is sent
  // under the name `reason`, next to a `reason_id` that is 0 for `OTHER`.
  return (
    <Page {...reasons.page}>
      <ReportForm
        reasons={[...reasons.data, OTHER]}
        placeholder="请输入其他原因..."
        save={({ reason_id, reason_text }) => SecondHandApi.addReport({ id, type, reason_id, reason: reason_text })}
        after={thank}
      />
    </Page>
  )
}
