import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import type { Answer } from '@/api/client/operation'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { Photo } from '@/components/media/Picture'
import { PromotionOffer } from '@/components/share/PromotionOffer'
import { ShareFunctions } from '@/components/share/ShareFunctions'
import { usePoster } from '@/components/share/usePoster'
import { useAction } from '@/hooks/useAction'
import { useLoad } from '@/hooks/useLoad'
import { toast } from '@/platform/overlays'
import { color } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { askCode, invitationLink, type InvitationCode } from './invitation'
import type { PromotionActivityDetail } from './Promotion'

interface Props {
  promotion: PromotionActivityDetail & { activity_id: Id }
  /** The answer that has brought the poster's code. Another is asked for where its picture is lost. */
  code: Answer<InvitationCode>
  close(): void
}

/** What a user hands to the people they invite to a promotion. */
export function PromotionShareDialog({ promotion, code: first, close }: Props) {
  const { activity_id, share_title = '', share_cover_pic = '', income_money, join_type } = promotion
  const code = useLoad(() => askCode(activity_id), [activity_id], { early: () => first })
  const { view, save, qrCode } = usePoster({ ...code, uri: code.data.qr_code_pic, handedOver: close })
  const act = useAction()

  const send = () =>
    act(
      () => BenefitsApi.addShareLog<{ log_id?: Id } | null>({}),
      ({ data: log }) => {
        if (!view.current) return // the user has closed the dialog meanwhile
        if (!log?.log_id) return toast('网络不给力请稍后再试')
        ShareFunctions.shareWeiXin({
          title: share_title,
          des: share_title,
          imgPath: share_cover_pic,
          linkUrl: invitationLink(join_type, log.log_id),
        })
        close()
      },
    )

  return (
    <Overlay onBack={close}>
      <Backdrop onPress={close}>
        <View role="dialog" aria-label="邀请新人" style={styles.card}>
          <PromotionOffer profit={income_money} text={share_title} save={save} send={send}>
            <View ref={view} collapsable={false}>
              <Photo uri={share_cover_pic} style={styles.cover} />
              <Photo aria-label="二维码" {...qrCode} style={styles.code} />
            </View>
          </PromotionOffer>
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  card: {
    width: SW(700),
    alignItems: 'center',
    gap: SW(30),
    padding: SW(40),
    borderRadius: SW(24),
    backgroundColor: color.white,
  },
  cover: { width: SW(600), height: SW(510) },
  code: { position: 'absolute', right: 0, bottom: 0, width: SW(170), height: SW(170) },
})
