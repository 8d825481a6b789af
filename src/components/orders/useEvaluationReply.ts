import { useState } from 'react'
import { tellFailure } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { FamilyShopManageApi } from '@/api/FamilyShopManageApi'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import type { Evaluation } from './EvaluationItem'

interface List<Row> {
  patchRow(row: Row, change: { reply_content: string }): void
  refresh(): void
}

type Reply = (evaluate_id: Id, reply_content: string) => Promise<Answer>

/** For a home service. In spite of its name, the field wants the evaluation. */
export const replyOnService: Reply = (order_id, reply_content) =>
  FamilyShopManageApi.addShopEvaluateReply({ order_id, reply_content })

/** Lets a shop's staff answer an evaluation: `begin` opens the `input`, which is spread into a `CommentInput`. */
export function useEvaluationReply<Row extends Evaluation>(evaluations: List<Row>, reply: Reply) {
  const [row, setRow] = useState<Row>()
  const act = useAction()

  function submitText(reply_content: string, cleanText: () => void) {
    if (!row) return
    // An evaluation is answered only once, so an empty reply would use that up.
    if (!reply_content.trim()) return toast('请输入回复内容')
    act(
      () => reply(row.evaluate_id, reply_content),
      () => {
        evaluations.patchRow(row, { reply_content })
        cleanText()
      },
      (answer) => {
        tellFailure(answer)
        evaluations.refresh() // a colleague may have been quicker, or only the answer was lost
      },
    )
  }

  return {
    begin: (evaluation: Row) => setRow(evaluation),
    input: {
      inputShow: !!row,
      answered: row?.evaluate_id,
      closeFocus: () => setRow(undefined),
      submitText,
    },
  }
}
