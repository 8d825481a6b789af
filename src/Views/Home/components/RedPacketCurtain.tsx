import { useImperativeHandle, useState, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { useAction } from '@/hooks/useAction'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { checkIsLogin } from '@/utils/CommonUtils'
import { SW } from '@/utils/ScreenUtils'
import { isOne, type Id } from '@/utils/values'

const PACKETS = {
  1: { check: 'checkIsHasRedPacket', flag: 'is_has_red_packet', take: 'receiveRedPacket', forGuests: true },
  2: { check: 'checkIsHasPacket', flag: 'is_has_packet', take: 'receivePacket', forGuests: false },
} as const

export interface RedPacketHandle {
  /** Asks the server, and opens the curtain if a packet waits. */
  checkIsHasPacket(): Promise<void>
}

interface Props {
  /** 1: the home's packet, 2: that of the points. */
  packetType: keyof typeof PACKETS
  ref?: Ref<RedPacketHandle>
}

/** Offers the user a red packet, over the whole screen. */
export function RedPacketCurtain({ packetType, ref }: Props) {
  const { check, flag, take, forGuests } = PACKETS[packetType]
  const [isShown, setIsShown] = useState(false)
  const act = useAction()
  useImperativeHandle(ref, () => ({
    async checkIsHasPacket() {
      if (!forGuests && !(await checkIsLogin())) return
      const answer = await answerOf(BenefitsApi[check]<Record<typeof flag, Id> | null>())
      if (answer?.code === 200 && isOne(answer.data?.[flag])) setIsShown(true)
    },
  }))

  if (!isShown) return null
  const close = () => setIsShown(false)
  const receive = () =>
    act(
      () => BenefitsApi[take](),
      ({ msg }) => {
        close()
        toast(msg)
        NavigationService.navigate('HomeUser')
      },
      (refusal) => {
        if (refusal) close()
        tellFailure(refusal)
      },
    )
  return (
    <Overlay onBack={close}>
      <Backdrop>
        <View style={styles.box}>
          <PictureButton
            label="领取红包"
            picture="/Phase2/welfare/picketCoupon.png"
            width={540}
            height={750}
            onPress={receive}
          />
          <PictureButton label="关闭" picture="/share/close.png" width={24} style={styles.close} onPress={close} />
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: SW(28), overflow: 'hidden' },
  close: {
    position: 'absolute',
    top: SW(20),
    right: SW(20),
    width: SW(48),
    height: SW(48),
    borderRadius: SW(24),
    backgroundColor: 'rgba(20, 20, 20, 0.9)',
  },
})
