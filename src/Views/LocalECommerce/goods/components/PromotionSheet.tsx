import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BenefitsApi } from '../../../../api/BenefitsApi'
import { Text } from '../../../../components/basics/Text'
import { joined, Line } from '../../../../components/cards/listing'
import { BottomSheet } from '../../../../components/dialogs/BottomSheet'
import { Icon, Photo } from '../../../../components/media/Picture'
import { askForAlbum, saveToAlbum } from '../../../../components/share/saveToAlbum'
import { ShareFunctions } from '../../../../components/share/ShareFunctions'
import { present } from '../../../../hooks/present'
import { useAction } from '../../../../hooks/useAction'
import { album } from '../../../../platform/album'
import { toast } from '../../../../platform/overlays'
import { Pressable } from '../../../../platform/Pressable'
import { AppStore } from '../../../../store/AppStore'
import { color, look } from '../../../../styles'
import { copyText } from '../../../../utils/contact'
import { SH, ST, SW } from '../../../../utils/ScreenUtils'
import { SharePaths } from '../../../../utils/SharePaths'
import type { Id } from '../../../../utils/values'
import { reportGoodsShare } from '../../components/reportGoodsShare'
import type { GoodsRecord } from '../GoodsRecord'
import { trackGoods } from '../trackGoods'

type Promoted = GoodsRecord & { goods_id: Id }

/** Copies the goods' promotion text and link, and offers their poster. */
export function openPromotion(goods: Promoted) {
  const text = joined('\r', goods.share_content, goods.short_link)
  if (!text) return toast('网络不给力请稍后再试')
  void present<void>((close) => <PromotionSheet goods={goods} close={close} />, undefined)
  copyText(text).catch(() => toast('复制失败'))
}

function PromotionSheet({ goods, close }: { goods: Promoted; close(): void }) {
  const { goods_id } = goods
  const poster = useRef<View>(null)
  const act = useAction()

  function finish() {
    trackGoods('KX_Event_ItemShare', goods)
    reportGoodsShare(goods_id)
    close()
  }

  async function logShare() {
    if (!(await askForAlbum()) || !poster.current) return
    const [log] = await Promise.all([
      BenefitsApi.addShareLog<{ log_id: Id }>({}),
      album.saveView(poster.current).catch(() => {}), // the friend gets the link all the same
    ])
    return log
  }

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

  return (
    <BottomSheet style={styles.sheet} onBack={close} onOutside={close}>
      <Pressable accessible={false} tabIndex={-1} style={styles.panel} onPress={() => close()}>
        <View style={styles.words}>
          <Text role="heading" style={look.title}>
            推广预计赚
            {Number(goods.shopkeeper_profit) > 0 && <Text style={styles.profit}>￥{goods.shopkeeper_profit}</Text>}
          </Text>
          <Text style={look.hint}>已帮您成功复制文案</Text>
          {!!goods.share_content && (
            <View style={styles.copied}>
              <Text numberOfLines={2} style={[look.secondary, styles.copiedText]}>
                {goods.share_content}
              </Text>
            </View>
          )}
        </View>
        <View ref={poster} collapsable={false}>
          <Photo uri={goods.share_background_pic} resizeMode="stretch" style={styles.ground} />
          <Photo uri={goods.applets_wx_pic} style={styles.code} />
        </View>
        <Line style={styles.ways}>
          <Way
            title="保存图片"
            picture="/LocalECommerce/home/xz.png"
            onPress={() => act(() => saveToAlbum(poster.current, finish))}
          />
          <Way title="分享朋友" picture="/LocalECommerce/home/wx.png" onPress={() => act(logShare, sendLink)} />
        </Line>
      </Pressable>
    </BottomSheet>
  )
}

const Way = ({ title, picture, onPress }: { title: string; picture: string; onPress(): void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.way, pressed && styles.pressed]} onPress={onPress}>
    <Icon picture={picture} width={64} />
    <Text style={look.secondary}>{title}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  sheet: { height: '90%', maxHeight: '90%' },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: SW(40) },
  words: { alignItems: 'center', alignSelf: 'stretch', gap: SH(16) },
  profit: { color: color.red },
  copied: {
    alignSelf: 'stretch',
    paddingHorizontal: SW(24),
    paddingVertical: SH(12),
    borderRadius: SW(12),
    backgroundColor: color.inputBackground,
  },
  copiedText: { lineHeight: ST(34) },
  ground: { width: SW(455), height: SH(662) },
  code: { position: 'absolute', right: SW(10), bottom: SH(16), width: SW(80), height: SW(80) },
  ways: { columnGap: SW(120) },
  way: { alignItems: 'center', gap: SH(10), padding: SW(16) },
  pressed: { opacity: 0.6 },
})
