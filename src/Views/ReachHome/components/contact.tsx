import { ChatFromType, openChat } from '../../../components/chat/openChat'
import { OptionSheet } from '../../../components/dialogs/OptionSheet'
import { present } from '../../../hooks/present'
import { callPhone } from '../../../utils/contact'
import type { Id } from '../../../utils/values'

const WAYS = ['电话联系', '在线咨询', '取消'].map((name, at) => ({ id: at + 1, name }))
const [CALL, CHAT] = [0, 1]

/** Within a deed: lets one side of an order call the other, a user, or chat with them. */
export async function contact(id?: Id, phone?: string) {
  const way = await present<number | undefined>(
    (answer) => (
      <OptionSheet modalVisible list={WAYS} handleClickOpt={answer} handleClickCancel={() => answer(undefined)} />
    ),
    undefined,
  )
  if (way === CALL) callPhone(phone, '电话号码为空')
  if (way === CHAT) return openChat({ fromType: ChatFromType.homeServiceShop, id, customData: { userType: 2 } })
}
