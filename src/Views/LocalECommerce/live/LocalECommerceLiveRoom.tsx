/*
 * Runs the screen from which a shop broadcasts its show. LivePushPanel brings the camera on air
 * and reports it through its start callback, which sets isOnAir; from then on useLiveRoom is told
 * to follow the show and delivers chat, endings and troubles. Ways out go through leave, which
 * asks first while the record is ready. One dialog serves the endings, the questions and the
 * troubles, and agree and decline work out from the shown text what a press means.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { deadlineOf } from '@/api/client/deadlines'
import { LiveApi } from '@/api/LiveApi'
import { ShopManageApi } from '@/api/ShopManageApi'
import { Text } from '@/components/basics/Text'
import { CountdownTimer } from '@/components/cards/countdowns'
import { CommentInput } from '@/components/comments/CommentInput'
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog'
import { useAction } from '@/hooks/useAction'
import { useBackKey } from '@/hooks/useBackKey'
import { useRows } from '@/hooks/useLoad'
import { GONE, useKept, useScreen } from '@/hooks/useScreen'
import type { LivePushProps } from '@/platform/LivePush/types'
import { color, look } from '@/styles'
import { LiveEnding, LiveStatus } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { RoomBottomBar, RoomSign, RoomTopBar } from './room/bars'
import { LiveGoodsCard, LiveGoodsDrawer, type LiveGoods } from './room/LiveGoods'
import { LivePushPanel } from './room/LivePushPanel'
import { RoomFoot } from './room/RoomFoot'
import { RoomFailure } from './room/RoomCover'
import { anchor } from './room/sides'
import { useLiveRoom } from './room/useLiveRoom'

/** From here a shop goes on air. */
export default function LocalECommerceLiveRoom({ live_id }: { live_id: Id }) {
  // Nothing here sets it back to false. Whether the show has ended is read from room.isOver, so a
  // running show is the two together: isOnAir and not isOver.
  const [isOnAir, setOnAir] = useState(false)
  const room = useLiveRoom(live_id, anchor, { isFollowed: isOnAir })
  const { live, code, ending, trouble, status } = room
  useKept(isOnAir && !room.isOver) // closed, it would end the show
  const goods = useRows(() => LiveApi.getLiveGoodsList<LiveGoods[]>({ live_id }), [live_id])
  const [camera, setCamera] = useState<LivePushProps['camera']>('back')
  // Goes to false when the anchor closes the card or begins to write, and nothing here brings the
  // card back.
  const [isCardShown, setCardShown] = useState(true)
  const [isWriting, setWriting] = useState(false)
  const [isDrawerOpen, setDrawerOpen] = useState(false)
  // The text is the state: empty means that nothing is asked, anything else opens the dialog with
  // these words as its title.
  const [question, setQuestion] = useState('')
  const act = useAction()
  const { close } = useScreen()
  // Where nothing has begun there is nothing to end.
  const leave = (text: string) => (live.state === 'ready' ? setQuestion(text) : close())
  // The back key takes the same way as the close button of the top bar, only with other words.
  useBackKey(() => leave('您是否要关闭当前直播!'))
  // What the user has asked stays before them: no other question takes the press that was meant for it.
  const notice = ending || question || trouble

  // The server refuses where there is nothing to end. That is as good, unless it says that the show runs on.
  const end = () =>
    act(
      () => ShopManageApi.shutdownShopLive<{ live_status?: Id } | null>({ live_id }),
      close,
      (refusal) => {
        // The refusal is told in either case, even when the screen closes right after it.
        tellFailure(refusal)
        // NaN makes both comparisons below false, so a refusal with any other code than GONE
        // leaves the room open. With GONE the status sent along decides: a number above 0 that
        // isn't onAir closes the screen, while onAir keeps it.
        const left = refusal?.code === GONE ? int(refusal.data?.live_status) : NaN
        if (left > 0 && left !== LiveStatus.onAir) close()
      },
    )

  // The cases follow the order in which notice picks its text: an ending first, then a question,
  // then a trouble. Most important is timeIsUp: it isn't simply closed like other endings but runs
  // on to end(), so the server is told as well. A trouble leads to a new entry into the room.
  function agree() {
    if (ending && code !== LiveEnding.timeIsUp) return close()
    if (notice === trouble) return room.reenter()
    setQuestion('')
    end()
  }
  // Declining a question only takes the question away. Declining an ending or a trouble leaves the
  // screen without a call to end().
  const decline = () => (notice === question ? setQuestion('') : close())

  // Opening the input also hides the goods card; closeFocus later resets isWriting alone.
  function write() {
    setCardShown(false)
    setWriting(true)
  }

  // Later children lie over earlier ones, so the camera picture comes first and the dialog last.
  // An ending unmounts the push panel and its stream with it. An open question reaches the panel
  // as isWaiting and holds up its start. The dialog has its text as key, so a new notice mounts a
  // fresh dialog instead of changing the words of the old one.
  return (
    <View style={styles.room}>
      {live.state === 'ready' && !ending && (
        <LivePushPanel
          live={live.data}
          camera={camera}
          isWaiting={!!question}
          started={isOnAir && !room.isOver}
          start={() => setOnAir(true)}
        />
      )}
      <RoomFailure {...live} />
      <RoomTopBar
        live={live.data}
        peopleNum={room.peopleNum}
        entry={{ name: '切换摄像头', run: () => setCamera(camera === 'back' ? 'front' : 'back') }}
        refresh={room.refresh}
        close={() => leave('您是否要结束当前直播!')}
      />
      {status && code === LiveEnding.isNear && (
        <View style={styles.countdown}>
          <Text style={[look.secondary, styles.white]}>距离您预约直播结束：</Text>
          <CountdownTimer deadline={deadlineOf(status, 'expire_time')} backColor={color.yellow} />
        </View>
      )}
      <RoomFoot
        messages={room.chat.messages}
        card={
          isOnAir &&
          isCardShown &&
          goods.data.length > 0 && <LiveGoodsCard goods={goods.data[0]} close={() => setCardShown(false)} />
        }
      >
        <RoomBottomBar placeholder="发布广播..." write={write}>
          <RoomSign label="商品" picture="shoppingBag.png" onPress={() => setDrawerOpen(true)} />
        </RoomBottomBar>
      </RoomFoot>
      <CommentInput
        inputShow={isWriting}
        placeholderText="发送消息..."
        submitText={room.submitText}
        closeFocus={() => setWriting(false)}
        style={styles.input}
      />
      {isDrawerOpen && <LiveGoodsDrawer goods={goods} close={() => setDrawerOpen(false)} />}
      <ConfirmDialog key={notice} modalVisible={!!notice} title={notice} clickSure={agree} clickCancel={decline} />
    </View>
  )
}

/**
 * The countdown and the input are placed absolutely: they come and go without moving the other
 * parts of the room.
 */
const styles = StyleSheet.create({
  room: { flex: 1, overflow: 'hidden', backgroundColor: color.black },
  countdown: {
    position: 'absolute',
    top: SH(170),
    left: SW(24),
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SW(12),
    paddingHorizontal: SW(20),
    borderRadius: SW(16),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  white: { color: color.white },
  input: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
