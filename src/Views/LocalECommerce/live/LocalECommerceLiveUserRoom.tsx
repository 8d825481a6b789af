/*
 * Lets a buyer watch a show, chat, follow the shop, take coupons and open the goods. useLiveRoom
 * delivers the record, the chat and the ending for the viewer's side; goods and coupons are loaded
 * beside it by live_id, the coupons only while the record is ready and the show isn't over. The
 * cover lies over the player until the film is prepared, and again once the show is over. One
 * dialog tells endings and troubles, the ending first.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { LiveApi } from '@/api/LiveApi'
import { CommentInput } from '@/components/comments/CommentInput'
import type { CouponRecord } from '@/components/coupons/CouponRecord'
import { ReceiveCouponModal } from '@/components/coupons/ReceiveCouponModal'
import { useCouponOffer } from '@/components/coupons/useCouponOffer'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { openShareSheet } from '@/components/share/ShareSheet'
import { askLogin } from '@/hooks/askLogin'
import { useAction } from '@/hooks/useAction'
import { useRows } from '@/hooks/useLoad'
import { useScreen } from '@/hooks/useScreen'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { LiveStatus, ReportKind, ShareTitleKind, ShareTokenModule } from '@/utils/numberings'
import { SharePaths } from '@/utils/SharePaths'
import { int, type Id } from '@/utils/values'
import { OFF_AIR_TEXTS, type LiveRecord } from './LiveRecord'
import { FollowShopButton, RoomBottomBar, RoomSign, RoomTopBar } from './room/bars'
import { LiveGoodsCard, LiveGoodsDrawer, type LiveGoods } from './room/LiveGoods'
import { PlayerView } from './room/PlayerView'
import { CoverPicture, RoomCover } from './room/RoomCover'
import { RoomFoot } from './room/RoomFoot'
import { playAddressOf, viewer } from './room/sides'
import { useLiveRoom } from './room/useLiveRoom'
import { WelcomeBanner } from './room/WelcomeBanner'

/** Here buyers watch a shop's show, write to it and buy. It goes on, with its sound, below what is opened from it. */
export default function LocalECommerceLiveUserRoom({ live_id }: { live_id: Id }) {
  /** `turn` counts the welcomes: each slides in anew. */
  const [welcome, setWelcome] = useState({ name: '', turn: 0 })
  // The turn goes up even when the name is empty, though no banner is shown then. As it is the
  // banner's key, the same name twice in a row, at turns 1 and 2, still mounts a second banner.
  const greet = (name = '') => setWelcome(({ turn }) => ({ name, turn: turn + 1 }))
  const room = useLiveRoom(live_id, viewer, {
    // A turn of 0 means that nobody has been welcomed yet, so a later connection doesn't repeat
    // this greeting. The callback reads room, which is assigned only when useLiveRoom returns: it
    // must not be called during the hook itself.
    onConnected: () => welcome.turn || greet(room.live.data.user_name),
    onArrival: greet,
  })
  const { live, ending, trouble, isOver } = room
  const goods = useRows(() => LiveApi.getLiveGoodsList<LiveGoods[]>({ live_id }), [live_id])
  const coupons = useRows(() => LiveApi.getLiveCouponList<CouponRecord[]>({ live_id }), [live_id], {
    when: live.state === 'ready' && !isOver,
    onReturn: true,
  })
  const offer = useCouponOffer(coupons, () => {
    coupons.reload()
    return '领取成功'
  })
  // Set once the player is prepared and not reset here, so afterwards only isOver brings the cover
  // back.
  const [isPlaying, setPlaying] = useState(false)
  const [isCardShown, setCardShown] = useState(true)
  const [isWriting, setWriting] = useState(false)
  const [isDrawerOpen, setDrawerOpen] = useState(false)
  // Remembers that the ending was dismissed with cancel. The viewer then stays in the room below
  // its cover, and the dialog is free for a trouble.
  const [hasSeenEnd, setSeenEnd] = useState(false)
  const act = useAction()
  const toggle = useToggle()
  const { key, close } = useScreen()
  useEffect(() => closeOtherRooms(key), [key])

  // The toggle works on is_focus of the loaded record, the same field that FollowShopButton is
  // drawn from.
  const follow = () =>
    toggle(
      live,
      'is_focus',
      () => GoodsApi.addUserFocusShop({ shop_id: live.data.shop_id }),
      (isFollowed) => {
        toast(isFollowed ? '关注成功' : '取消关注')
        coupons.reload() // some are for followers
      },
    )
  // The input opens only after askLogin has answered with yes; otherwise nothing changes.
  const write = () => act(async () => (await askLogin()) && setWriting(true))
  // Whether the chat is entered is asked at each sending, not at rendering. If it isn't, the text
  // goes nowhere and cleanText isn't called from here; the trouble opens the dialog, whose button
  // enters the room anew.
  const submitText: typeof room.submitText = (text, cleanText) =>
    room.chat.isEntered() ? room.submitText(text, cleanText) : room.setTrouble('数据有误，请您重新连接~')

  // The messages are dropped before the room is refreshed, so that the clearing can't take away
  // what the refresh brings in. The coupons aren't reloaded here.
  function refresh() {
    room.chat.clear()
    room.refresh()
    goods.reload()
  }
  // The room stays mounted below the goods page with its state, so a drawer left open would still
  // be there on the way back. The live_id goes along to the goods page.
  function open({ goods_id, activity_type }: LiveGoods) {
    setDrawerOpen(false)
    NavigationService.navigate('localECommerceGoodDetail', {
      goods_id,
      activity_type,
      live_id,
      source_page_title: '本地电商直播详情-直播观看',
    })
  }
  function openCart() {
    setDrawerOpen(false)
    NavigationService.navigate('LocalECommerceCar')
  }

  const uri = playAddressOf(live.data)
  // An ending heard during the show outweighs the record, which may have been loaded while the
  // show was still running: with live_status onAir and an ending set, the status is over.
  const status = ending ? LiveStatus.over : int(live.data.live_status)
  // On air without a film: its anchor is yet to come.
  const isAwaited = live.state === 'ready' && !uri
  // The text for the status itself comes first. Only where there is none does a ready record
  // without a film get the waiting text; if neither applies, the reason stays undefined.
  const reason = OFF_AIR_TEXTS.get(status) ?? (isAwaited ? OFF_AIR_TEXTS.get(LiveStatus.waiting) : undefined)
  // Without this an ending that was already dismissed would hold the dialog open and hide any
  // trouble behind it.
  const end = hasSeenEnd ? undefined : ending
  // Later children cover earlier ones: picture, player, bars and chat, then the cover, then drawer
  // and dialogs. The player is mounted only with an address and while the show isn't over, so an
  // ending takes the film away.
  return (
    <View style={styles.room}>
      <CoverPicture uri={live.data.cover_pic} />
      {!!uri && !isOver && <PlayerView uri={uri} onPrepared={() => setPlaying(true)} />}
      <RoomTopBar
        live={live.data}
        peopleNum={room.peopleNum}
        entry={{
          name: '举报',
          run: () => NavigationService.navigate('Report', { id: live_id, type: ReportKind.liveRoom }),
        }}
        refresh={refresh}
        close={close}
      >
        <FollowShopButton is_focus={live.data.is_focus} onPress={follow} />
      </RoomTopBar>
      <RoomFoot
        messages={room.chat.messages}
        top={
          !!welcome.name && (
            <WelcomeBanner
              key={welcome.turn}
              name={welcome.name}
              onEnd={() => setWelcome((before) => ({ ...before, name: '' }))}
            />
          )
        }
        card={
          isCardShown &&
          goods.data.length > 0 && <LiveGoodsCard goods={goods.data[0]} close={() => setCardShown(false)} open={open} />
        }
        sign={<RoomSign label="商品" picture="shoppingBag.png" onPress={() => setDrawerOpen(true)} />}
      >
        <RoomBottomBar placeholder="输入内容..." write={write}>
          <RoomSign label="分享" picture="share.png" onPress={() => share(live_id, live.data)} />
          <RoomSign label="优惠券" picture="coupon.png" onPress={offer.show} />
        </RoomBottomBar>
      </RoomFoot>
      <CommentInput
        inputShow={isWriting}
        placeholderText="我也说两句..."
        submitText={submitText}
        closeFocus={() => setWriting(false)}
        style={styles.input}
      />
      {(!isPlaying || isOver) && <RoomCover picture={live.data.cover_pic} live={live} reason={reason} close={close} />}

      {isDrawerOpen && (
        <LiveGoodsDrawer goods={goods} close={() => setDrawerOpen(false)} open={open} openCart={openCart} />
      )}
      <ReceiveCouponModal {...offer.modal} />
      <ConfirmDialog
        modalVisible={!!(end || trouble)}
        title={end || trouble}
        hideCancelBtn
        sureText="确定"
        clickSure={end ? close : room.reenter}
        clickCancel={() => (end ? setSeenEnd(true) : room.setTrouble(''))}
      />
    </View>
  )
}

/** A link can open a show above another one: their sounds would mix. */
function closeOtherRooms(own?: string) {
  // The own key is what spares the calling room, so it has to be the key of that very screen.
  // Screens with other names stay open, also those lying between two rooms.
  for (const { name, key } of NavigationService.openScreens())
    if (name === 'LocalECommerceLiveUserRoom' && key !== own) NavigationService.screen(key).close()
}

/**
 * The same id goes into the link and into the token's jump_id, so both lead to the same show.
 */
const share = (live_id: Id, { shop_name, logo }: Partial<LiveRecord>) =>
  openShareSheet({
    title: `${shop_name}的直播`,
    des: `${shop_name}的直播简直太火爆了，快来看！`,
    imgPath: logo,
    linkUrl: SharePaths.getPath(17, { live_id }),
    share_module: ShareTitleKind.shops,
    notShow: 8,
    tokenParameter: { jump_id: live_id, module_type: ShareTokenModule.liveRoom },
  })

const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  input: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
