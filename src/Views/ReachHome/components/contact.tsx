import { ChatFromType, openChat } from '@/components/chat/openChat'
import { OptionSheet } from '@/components/dialogs/OptionSheet'
import { present } from '@/hooks/present'
import { callPhone } from '@/utils/contact'
import { int, type Id } from '@/utils/values'

/** Whose `id` it is. */
export const PeerKind = { shop: 1, user: 2 }

interface Peer {
  /** A `PeerKind`. */
  userType: number
  id?: Id
  phone?: string
}

const CALL = '电话联系'
const CHAT = '在线咨询'

/** How somebody can be reached. */
const waysTo = ({ id, phone }: Peer) => [phone && CALL, int(id) && CHAT].filter((way) => !!way)

export const isReachable = (peer: Peer) => waysTo(peer).length > 0

/** Within a deed: lets one side of an order call the other or chat with them. */
export async function contact(peer: Peer) {
  const names = [...waysTo(peer), '取消']
  const at = await present<number | undefined>(
    (answer) => (
      <OptionSheet
        modalVisible
        list={names.map((name, place) => ({ id: place + 1, name: String(name) }))}
        handleClickOpt={answer}
        handleClickCancel={() => answer(undefined)}
      />
    ),
    undefined,
  )
  const way = at !== undefined && names[at]
  if (way === CALL) callPhone(peer.phone, '电话号码为空')
  if (way === CHAT)
    return openChat({
      fromType: ChatFromType.homeServiceShop,
      id: peer.id,
      customData: { userType: peer.userType },
      infoShow: false,
    })
}
