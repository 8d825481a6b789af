/*
 * Takes a report on a post, job, résumé, live room or house through one shared form. `type` picks
 * the request from `CALLS`, which fits the form's grounds to the field names of each service. The
 * reasons on offer come from the circle's API whatever the kind is.
 */
import type { Answer } from '@/api/client/operation'
import { GroupApi } from '@/api/GroupApi'
import { HouseAgencyApi } from '@/api/HouseAgencyApi'
import { LiveApi } from '@/api/LiveApi'
import { RecruitmentApi } from '@/api/RecruitmentApi'
import { Page } from '@/components/basics/Page'
import { ReportForm, type Grounds, type ReportReason } from '@/components/forms/ReportForm'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { ReportKind } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

interface Params {
  id: Id
  /** A `ReportKind`. */
  type: Id
  house_type?: Id
}

/**
 * `house_type` is passed to each call, but only the one for houses uses it.
 */
type Call = (id: Id, grounds: Grounds, house_type?: Id) => Promise<Answer>

// `reason` is the reason's id for jobs and résumés, and the user's text for houses.
const CALLS: Partial<Record<number, Call>> = {
  // The grounds are spread whole, so a field added to `Grounds` would be sent as well.
  [ReportKind.circlePost]: (discuss_id, grounds) => GroupApi.uploadReport({ discuss_id, ...grounds }),
  [ReportKind.job]: (job_id, { reason_id, reason_text }) =>
    RecruitmentApi.addReportJob({ job_id, reason: reason_id, reason_text }),
  [ReportKind.resume]: (resume_id, { reason_id, reason_text }) =>
    RecruitmentApi.addReportResume({ resume_id, reason: reason_id, reason_text }),
  [ReportKind.liveRoom]: (live_id, grounds) => LiveApi.addReportLive({ live_id, ...grounds }),
  [ReportKind.house]: (house_id, { reason_id, reason_text }, house_type) =>
    HouseAgencyApi.addReportHouse({ house_id, house_type, reason_id, reason: reason_text }),
}

export default function Report({ id, type, house_type }: Params) {
  const reasons = useRows(() => GroupApi.reportList<ReportReason[]>(), [])
  const screen = useScreen()
  // `type` may arrive as text, so it is made a number before the strict comparison in `leave`.
  const kind = int(type)

  // Nothing is sent for an empty id, which gets a toast, or for a kind without an entry in
  // `CALLS`. Both cases yield `undefined` instead of an answer.
  async function save(grounds: Grounds) {
    if (id !== '') return CALLS[kind]?.(id, grounds, house_type)
    toast('id为空')
  }

  // After a report on a circle post its `ArticleDetail` page below is closed too, so the user does
  // not return to the reported post. For other kinds only this screen closes.
  function leave() {
    toast('举报成功')
    if (kind === ReportKind.circlePost) screen.closeBelow('ArticleDetail')
    screen.close()
  }

  return (
    <Page {...reasons.page}>
      <ReportForm reasons={reasons.data} placeholder="请填写原因：" save={save} after={leave} />
    </Page>
  )
}
