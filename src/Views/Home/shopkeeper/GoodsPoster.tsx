/*
 * Shows one product in a dialog, with its cover, name, price and a QR code for its page, and lets
 * the user save that as a picture or share the page. The code picture is requested for the given
 * path, and `usePoster` turns the request and the picture's address into the ref, the save action
 * and the props of the code. Sharing takes the dialog off the screen while the share sheet is open
 * and puts it back when the sheet closes. Back, a press on the ground and `handedOver` all end in
 * the caller's `close`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { RoundButton } from '@/components/buttons/RoundButton'
import { card, Cut, Line } from '@/components/cards/listing'
import { Price } from '@/components/cards/Price'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { Photo } from '@/components/media/Picture'
import { withFields } from '@/components/share/prepareShare'
import { openShareSheet } from '@/components/share/ShareSheet'
import { usePoster } from '@/components/share/usePoster'
import { useLoad } from '@/hooks/useLoad'
import { AppStore } from '@/store/AppStore'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { ShareTitleKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'

export interface PromotedGoods {
  goods_name: string
  goods_price: Id
  cover_pic: string
}

interface Props {
  goods: PromotedGoods
  /** The path of their shared page, which names this share. */
  page: string
  close(): void
}

/** Goods with the code that leads to them. They are sent on as a picture or, while the poster waits, as a link. */
export function GoodsPoster({ goods, page, close }: Props) {
  const { goods_name, goods_price, cover_pic } = goods
  // The store is read when the request runs and not subscribed to, so `shareBaseLink` has to be
  // set before this mounts: a later change there asks for no new code, as only `page` is a
  // dependency.
  const code = useLoad(() => {
    const { shareBaseLink, curPlatformName: platform_name } = AppStore.getState().LoginReducer
    return CommonApi.makeQrcode<{ qr_code_pic: string }>({
      keywords: withFields(shareBaseLink + page, { platform_name }),
    })
  }, [page])
  const { view, save, qrCode } = usePoster({ ...code, uri: code.data.qr_code_pic, handedOver: close })
  const [isSheetOpen, setIsSheetOpen] = useState(false)

  function share() {
    setIsSheetOpen(true)
    openShareSheet(
      {
        title: goods_name,
        imgPath: cover_pic,
        des: '我发现了一个好东西，一起来看看吧~',
        notShow: 8,
        share_module: ShareTitleKind.shops,
        linkUrl: page,
      },
      { closed: () => setIsSheetOpen(false) },
    )
  }

  // Stays below the hooks, which must run in the same order on every render. Returning null keeps
  // the component mounted, so the loaded code outlasts the share sheet.
  if (isSheetOpen) return null
  // The ref needs a native view of its own, and `collapsable={false}` keeps React Native from
  // flattening it away.
  return (
    <Overlay onBack={close}>
      <Backdrop style={styles.middle} onPress={close}>
        <View ref={view} collapsable={false} style={styles.poster}>
          <Photo uri={cover_pic} style={styles.cover} />
          <Line style={styles.foot}>
            <View style={card.beside}>
              <Cut lines={2} style={look.cardTitle}>
                {goods_name}
              </Cut>
              <Price amount={goods_price} />
            </View>
            <Photo aria-label="二维码" {...qrCode} style={styles.code} />
          </Line>
        </View>
        <Line style={styles.buttons}>
          <RoundButton
            title="立即分享"
            btnWidth={SW(272)}
            backColor={color.white}
            textColor={color.textGrayColor}
            sure={share}
          />
          <RoundButton title="保存图片" btnWidth={SW(272)} sure={save} />
        </Line>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  middle: { gap: SW(40) },
  // A press on it goes to the ground, which closes it.
  poster: {
    width: SW(600),
    borderRadius: SW(24),
    overflow: 'hidden',
    backgroundColor: color.white,
    pointerEvents: 'none',
  },
  cover: { width: SW(600), height: SW(600) },
  foot: { columnGap: SW(24), padding: SW(24) },
  code: { width: SW(170), height: SW(170) },
  buttons: { columnGap: SW(56) },
})
