import { useState } from 'react'
import { ShopManageApi } from '../../../../api/ShopManageApi'
import { useAction } from '../../../../hooks/useAction'
import { toast } from '../../../../platform/overlays'
import type { Evaluation } from '../../components/EvaluationItem'

/** Lets a shop's staff answer an evaluation: `begin` opens the `input`, which is spread into a `CommentInput`. */
export function useEvaluationReply<Row extends Evaluation>(
  onAnswered: (row: Row, change: { is_reply: 1; reply_content: string }) => void,
) {
  const [row, setRow] = useState<Row>()
  const act = useAction()

  function submitText(reply_content: string, cleanText: () => void) {
    if (!row) return
    // An evaluation is answered only once, so an empty reply would use that up.
    if (!reply_content.trim()) return toast('请输入回复内容')
    act(
      () => ShopManageApi.addShopEvaluateReply({ evaluate_id: row.evaluate_id, reply_content }),
      () => {
        onAnswered(row, { is_reply: 1, reply_content })
        cleanText()
      },
    )
  }

  return {
    begin: (evaluation: Row) => setRow(evaluation),
    input: {
      inputShow: !!row,
      answered: row?.evaluate_id,
      placeholderText: '我也说两句/回复',
      closeFocus: () => setRow(undefined),
      submitText,
    },
  }
}
