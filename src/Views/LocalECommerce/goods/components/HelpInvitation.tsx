import { useState } from 'react'
import { refusalOf, tellFailure } from '@/api/client/ApiClient'
import { GoodsApi } from '@/api/GoodsApi'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { useAppState } from '@/store/useAppState'
import { isOne, isSame, type Id } from '@/utils/values'
import type { GoodsRecord } from '../GoodsRecord'
import { HelpInviteModal } from './HelpInviteModal'

/** What a link brings by which a friend asks for help. */
export interface HelpLink {
  /** 1 or "true". */
  needHelp?: Id | boolean
  assistance_id?: Id
  /** Of its sender. */
  user_id?: Id
}

interface Props {
  link: HelpLink
  goods: GoodsRecord
  onJoin(): void
}

/** Asks the reader of a help link, once for each time it is opened. Its sender isn't asked. */
export function HelpInvitation({ link: { needHelp, assistance_id, user_id }, goods, onJoin }: Props) {
  const reader = useAppState(({ LoginReducer }) => LoginReducer.appUserInfo?.user_id)
  const [isAnswered, setAnswered] = useState(false)
  // A link that is opened again finds this page still there.
  const lastLink = useAppState(({ LoginReducer }) => LoginReducer.h5LinkPath.param)
  const [knownLink, setKnownLink] = useState(lastLink)
  if (lastLink !== knownLink) {
    setKnownLink(lastLink)
    if (lastLink && isSame(lastLink.assistance_id, assistance_id)) setAnswered(false)
  }
  const act = useAction()
  const isAsked = (isOne(needHelp) || String(needHelp) === 'true') && !(reader && isSame(reader, user_id))

  const help = () =>
    act(
      async () => (await askLogin()) && GoodsApi.addHelpAssistance({ assistance_id }),
      () => {
        setAnswered(true)
        toast('谢谢您的助力~')
      },
      (answer) => {
        if (refusalOf(answer) !== undefined) setAnswered(true) // else nobody has heard of the help yet
        tellFailure(answer)
      },
    )

  function join() {
    setAnswered(true)
    onJoin()
  }

  return (
    <HelpInviteModal
      isShow={isAsked && !isAnswered}
      title={`我是${goods.share_user_name ?? ''},帮我助力一下吧~`}
      topImage={goods.share_user_pic}
      contentImage={goods.cover_pic}
      sureBtn={help}
      sureBtn1={join}
      cancelBtn={() => setAnswered(true)}
    />
  )
}
