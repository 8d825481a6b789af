/*
 * Lets the user promote goods, by saving a poster or by sending a link over WeChat.
 * `openPromotion` puts up the sheet and copies the text. In the sheet both ways work on the same
 * `poster` view and end in `finish`, and sending first goes through `logShare`, whose answer
 * `sendLink` needs for the link.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '@/api/BenefitsApi'
import { joined } from '@/components/cards/listing'
import { BottomSheet } from '@/components/dialogs/BottomSheet'
import { Photo } from '@/components/media/Picture'
import { PromotionOffer } from '@/components/share/PromotionOffer'
import { askForAlbum, saveToAlbum } from '@/components/share/saveToAlbum'
import { ShareFunctions } from '@/components/share/ShareFunctions'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { album } from '@/platform/album'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { AppStore } from '@/store/AppStore'
import { copyText } from '@/utils/contact'
import { SH, SW } from '@/utils/ScreenUtils'
import { SharePaths } from '@/utils/SharePaths'
import type { Id } from '@/utils/values'
import { reportGoodsShare } from '../../components/reportGoodsShare'
import type { GoodsRecord } from '../GoodsRecord'
import { trackGoods } from '../trackGoods'

/**
 * Here `goods_id` is required, since the share path and the report are built from it.
 */
type Promoted = GoodsRecord & { goods_id: Id }

/** Copies the goods' promotion text and link, and offers their poster. */
export function openPromotion(goods: Promoted) {
  // If this is empty, a toast is all that happens: no sheet opens and nothing is copied.
  const text = joined('\r', goods.share_content, goods.short_link)
  if (!text) return toast('网络不给力请稍后再试')
  void present<void>((close) => <PromotionSheet goods={goods} close={close} />, undefined)
  void copyText(text)
}

function PromotionSheet({ goods, close }: { goods: Promoted; close(): void }) {
  const { goods_id } = goods
  // The view that is saved as a picture. It is null again once the sheet is gone, which `logShare`
  // and `sendLink` use to notice that the user has closed it.
  const poster = useRef<View>(null)
  const act = useAction()

  // The common end of both ways: saving gets here only through the `saved` callback, sending just
  // before WeChat is called.
  function finish() {
    trackGoods('KX_Event_ItemShare', goods)
    reportGoodsShare(goods_id)
    close()
  }

  // Gives undefined, without asking for a log entry, if the album isn't allowed or the sheet has
  // closed while the user was being asked.
  async function logShare() {
    if (!(await askForAlbum()) || !poster.current) return
    // Both run at the same time, and only the log's answer counts. A failed save is swallowed, but
    // a failed log request rejects, so no link goes out without its `log_id`.
    const [log] = await Promise.all([
      BenefitsApi.addShareLog<{ log_id: Id }>({}),
      album.saveView(poster.current).catch(() => {}), // the friend gets the link all the same
    ])
    return log
  }

  // The checks must come before `finish`, which closes the sheet. The link is put together with
  // "&", so the path has to contain its "?" already. With platform 3 and log 71 it ends in
  // "&platformid=3&log_id=71".
  function sendLink({ data: log }: { data?: { log_id: Id } }) {
    const { shareBaseLink, appUserInfo } = AppStore.getState().LoginReducer
    if (!log || !appUserInfo || !poster.current) return // without the poster, the user has closed the sheet meanwhile
    const path = SharePaths.getPath(15, { goods_id, good_type: goods.activity_type })
    finish()
    ShareFunctions.shareWeiXin({
      title: goods.goods_name ?? '',
      des: goods.share_content ?? '',
      imgPath: goods.spec_pic ?? '',
      linkUrl: `${shareBaseLink}${path}&platformid=${appUserInfo.present_platform_id}&log_id=${log.log_id}`,
    })
  }

  // The panel fills the sheet, so a press on its bare parts closes it just as one outside does. It
  // is hidden from keyboard and screen readers, to which only the controls within matter.
  return (
    <BottomSheet style={styles.sheet} onBack={close} onOutside={close}>
      <Pressable accessible={false} tabIndex={-1} style={styles.panel} onPress={() => close()}>
        <PromotionOffer
          profit={goods.shopkeeper_profit}
          text={goods.share_content}
          save={() => act(() => saveToAlbum(poster.current, { saved: finish }))}
          send={() => act(logShare, sendLink)}
        >
          <View ref={poster} collapsable={false}>
            <Photo uri={goods.share_background_pic} resizeMode="stretch" style={styles.ground} />
            <Photo uri={goods.applets_wx_pic} style={styles.code} />
          </View>
        </PromotionOffer>
      </Pressable>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { height: '90%', maxHeight: '90%' },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: SW(40) },
  ground: { width: SW(455), height: SH(662) },
  code: { position: 'absolute', right: SW(10), bottom: SH(16), width: SW(80), height: SW(80) },
})
