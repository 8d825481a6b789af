/*
 * A button that asks the seller for a text, sends it as the reply to one review and shows the
 * answer's message as a toast.
 */
import { ShopManageApi } from '@/api/ShopManageApi'
import { OutlineActionButton } from '@/components/buttons/OutlineActionButton'
import { sendText } from '@/components/dialogs/sendText'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'

/** Lets a shop answer a review, whose id `order_id` is. */
export function ReplyUserButton({ order_id }: { order_id: Id }) {
  const act = useAction()
  const send = (reply_content: string) => ShopManageApi.addShopEvaluateReply({ evaluate_id: order_id, reply_content })
  // `sendText` gets the function `send`, not a finished text, because the text exists only once
  // the seller has typed it.
  const reply = () =>
    act(
      () => sendText('回复内容', send),
      ({ msg }) => toast(msg),
    )
  return <OutlineActionButton title="回复用户" handleClick={reply} />
}
