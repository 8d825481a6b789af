/*
 * Presents a won prize on a red packet, with a button to claim it and another to close. It holds
 * no state: the window is there as long as the parent renders it, and the callbacks are its only
 * way to ask for an end.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { PictureButton } from '@/components/buttons/PictureButton'
import { Overlay } from '@/components/dialogs/Overlay'
import { Icon, Photo } from '@/components/media/Picture'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { LotteryPrize } from '../LotteryActivity'

interface Props {
  /** Missing when the activity doesn't list what was won. */
  prize?: LotteryPrize
  /**
   * Called by the claim button alone. PrizeGrid answers by removing the window before it goes to
   * the order page.
   */
  onClaim(): void
  /**
   * Serves both the close button and the overlay's back action, so either one leaves without
   * claiming.
   */
  onClose(): void
}

export function PrizeWindow({ prize, onClaim, onClose }: Props) {
  // Used twice below, once with the count: an unlisted prize reads "奖品1个" and "奖品".
  const title = prize?.title ?? '奖品'
  // The ground is placed absolutely and has to come first in the packet, so that the picture, the
  // texts and the button are drawn over it.
  return (
    <Overlay onBack={onClose}>
      <View role="dialog" style={styles.veil}>
        <View style={styles.packet}>
          <Icon picture="/moxBenefits/active/redbag3.png" width={540} height={680} style={styles.ground} />
          <Photo uri={prize?.cover_pic ?? '/common/redPaper.png'} style={styles.picture} />
          <Text numberOfLines={2} style={[look.title, styles.text]}>
            {title}1个
          </Text>
          <Text numberOfLines={1} style={[look.secondary, styles.text]}>
            {title}
          </Text>
          <Pressable role="button" style={styles.claim} onPress={onClaim}>
            <Text style={[look.heading, styles.claimText]}>领取</Text>
          </Pressable>
        </View>
        <PictureButton label="关闭" picture="/share/close.png" width={32} style={styles.close} onPress={onClose} />
      </View>
    </Overlay>
  )
}

/**
 * The packet measures the same 540 by 680 as its ground picture, so the two have to change
 * together. The automatic top margin of the claim button holds it at the bottom whatever the
 * length of the title.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SW(40), backgroundColor: 'rgba(0,0,0,0.5)' },
  packet: { width: SW(540), height: SW(680), alignItems: 'center', gap: SW(14), padding: SW(44) },
  ground: { position: 'absolute', top: 0, left: 0 },
  picture: { width: SW(200), height: SW(200), borderRadius: SW(16) },
  text: { color: color.white, textAlign: 'center' },
  claim: {
    width: SW(360),
    height: SW(88),
    marginTop: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SW(44),
    backgroundColor: '#FFD98A',
  },
  claimText: { color: color.red },
  close: { width: SW(64), height: SW(64), borderWidth: SW(2), borderColor: color.white, borderRadius: SW(32) },
})
