import { quietly } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { present } from '@/hooks/present'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { InvitationReply, MessageModule, Review } from '@/utils/numberings'
import { int, type Id } from '@/utils/values'

/** A system message that may ask its reader to join somebody. */
export interface Invitation {
  id: Id
  content?: string
  /** 0 as long as it asks nothing. */
  confirm_type?: unknown
  /** A `MessageModule`, which tells what one would join. */
  modular_type?: Id
  /** The inviting shop, agency or shopkeeper. */
  detail_id?: Id
}

type Reply = { message_id: Id; type: number }

const answers = new Map<number, (inviter: Id | undefined, reply: Reply) => Promise<Answer>>([
  [MessageModule.houses, (intermediary_id, it) => CommonApi.userDealIntermediaryInvite({ intermediary_id, ...it })],
  [MessageModule.homeServices, (shop_id, it) => CommonApi.userDealFamilyInvite({ shop_id, ...it })],
  [MessageModule.shops, (shop_id, it) => CommonApi.userDealShopInvite({ shop_id, ...it })],
  [MessageModule.system, (shopkeeper_id, it) => CommonApi.userDealShopkeeperInvite({ shopkeeper_id, ...it })],
])

export const isInvitation = ({ confirm_type, modular_type }: Invitation) =>
  !!int(confirm_type) && answers.has(int(modular_type))

/** Who invites, and whereto, stands within the message's text. One in other words is asked as it is. */
export function questionOf({ content = '', modular_type }: Invitation) {
  const [, name] = /^(.*)邀请/s.exec(content) ?? []
  const [, place] = /加入(.*)，/s.exec(content) ?? []
  if (name === undefined || place === undefined) return content
  const role = int(modular_type) === MessageModule.system ? '一员' : '员工'
  return `${name}邀请您成为${place}中的${role}，是否接受？`
}

/** The back key refuses. If the screen goes first, nothing is answered. */
const askReply = (question: string) =>
  present<number | undefined>(
    (answer) => (
      <ConfirmDialog
        modalVisible
        title={question}
        sureText="接受"
        cancleText="拒绝"
        clickSure={() => answer(InvitationReply.accepted)}
        clickCancel={() => answer(InvitationReply.refused)}
      />
    ),
    undefined,
  )

/** Only a shopkeeper, or who has applied to be one, can join a team of them. */
async function mustApply() {
  const answer = await quietly(() => CommonApi.userInfo<{ shopkeeper_examine_status?: Id } | null>({}))
  return [0, Review.refused].includes(int(answer?.data?.shopkeeper_examine_status))
}

export async function answerInvitation(invitation: Invitation) {
  const { id: message_id, detail_id } = invitation
  const type = await askReply(questionOf(invitation))
  if (!type) return

  if (
    int(invitation.modular_type) === MessageModule.system &&
    type === InvitationReply.accepted &&
    (await mustApply())
  ) {
    toast('您尚未入驻掌柜，请先申请！')
    const params = { message_id, shopkeeper_id: detail_id, type }
    return NavigationService.navigate('ApplyShopkeeper', { fromPage: 1, params })
  }
  return answers.get(int(invitation.modular_type))!(detail_id, { message_id, type })
}
