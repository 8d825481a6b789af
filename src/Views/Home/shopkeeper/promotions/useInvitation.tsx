import { HomeApi } from '@/api/HomeApi'
import { askLogin } from '@/hooks/askLogin'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { clipboard } from '@/platform/clipboard'
import { toast } from '@/platform/overlays'
import { keepAsker } from '@/router/screens'
import type { Id } from '@/utils/values'
import { askToTakePart } from './askShopkeeper'
import { askCode } from './invitation'
import type { PromotionActivityDetail } from './Promotion'
import { PromotionShareDialog } from './PromotionShareDialog'

/** Gives what invites people to a promotion: it copies the text with the link, and offers the poster. */
export function useInvitation(activity_id: Id) {
  const act = useAction()
  return () =>
    act(async () => {
      if (!(await askLogin())) return
      const [detail, code] = await Promise.all([
        HomeApi.PromonDetail<PromotionActivityDetail | null>({ activity_id }),
        askCode(activity_id),
      ])
      const refusal = [detail, code].find((answer) => answer.code !== 200)
      if (refusal) return refusal
      const promotion = detail.data
      if (!promotion?.share_title || !code.data?.link_url) return toast('网络不给力请稍后再试')
      await keepAsker(clipboard.write(`${promotion.share_title}\r${code.data.link_url}`))
      if (!(await askToTakePart(promotion.join_type))) return
      await present<void>(
        (close) => <PromotionShareDialog promotion={{ ...promotion, activity_id }} code={code} close={close} />,
        undefined,
      )
    })
}
