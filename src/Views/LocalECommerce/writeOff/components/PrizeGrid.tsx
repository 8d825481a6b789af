/*
 * Shows a lottery's prizes and plays a draw whose outcome comes from the server; the moving light
 * is only for show. draw asks for the result, reveal sends the light to its cell and then opens
 * the window or a toast, and claim goes on to the order page. count places the light and also bars
 * another draw while it is moving.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GoodsApi } from '@/api/GoodsApi'
import { Text } from '@/components/basics/Text'
import { randomBelow, Ring, RING_SIZE, ringStyles, useWalk } from '@/components/lottery/ring'
import { Photo } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { int, isOne, listOf } from '@/utils/values'
import type { DrawResult, LotteryActivity, LotteryPrize, LotteryTicket } from '../LotteryActivity'
import { PrizeWindow } from './PrizeWindow'

/** The prizes, and the draw among them from the tap to the claim. */
export function PrizeGrid({ activity, ticket }: { activity: Partial<LotteryActivity>; ticket: LotteryTicket }) {
  const act = useAction()
  const { replace } = useScreen()
  const { count, walk } = useWalk(100)
  const [shown, setShown] = useState<DrawResult & { prize?: LotteryPrize }>()
  const prizes = listOf(activity.activity_prize)

  function draw() {
    if (count !== undefined) return
    if (!isOne(activity.is_can_draw)) return toast('没有可抽奖次数')
    // A null answer is revealed as an empty result, so the light still has its walk.
    act(
      () => GoodsApi.welfareDraw<DrawResult | null>(ticket),
      ({ data }) => reveal(data ?? {}),
    )
  }

  function reveal(result: DrawResult) {
    const isDrawn = ({ id }: LotteryPrize) => int(id) === int(result.prize_id)
    // A prize beyond the eighth has no cell, but can be won.
    const prize = prizes.find(isDrawn)
    // Only the cells of the ring count here, unlike for prize above. A prize without a cell gives
    // -1, so the walk stops one short of full rounds: 8 * 4 - 1 = 31, and 31 % 8 is cell 7.
    const position = prizes.slice(0, RING_SIZE).findIndex(isDrawn)
    // Whole rounds don't change where the light ends, so their number can be random: with eight
    // cells, four rounds and position 2, the walk is 34, and 34 % 8 = 2. Afterwards a listed prize
    // or a set is_prize is enough for the window; the toast needs both to be lacking.
    walk(RING_SIZE * (3 + randomBelow(3)) + position, () =>
      prize || int(result.is_prize) ? setShown({ ...result, prize }) : toast('很遗憾，未中奖'),
    )
  }

  function claim({ is_prize, id }: DrawResult) {
    setShown(undefined)
    // The id is that of the draw, not of the prize. Without is_prize, claiming just closes the
    // window.
    if (int(is_prize)) replace('ConfirmOrder', { isReceive: 1, id })
  }

  // An effect event, so that the effect below can run once on mounting without naming draw as a
  // dependency. The page mounts this grid only when the activity is ready, so is_auto_draw is
  // known by then. An automatic draw passes the same checks as a tap.
  const open = useEffectEvent(() => isOne(activity.is_auto_draw) && draw())
  useEffect(() => void open(), [])

  const cell = (position: number) => (
    <View
      key={position}
      style={[ringStyles.cell, count !== undefined && count % RING_SIZE === position ? styles.lit : styles.plain]}
    >
      <Photo uri={prizes[position]?.cover_pic} style={styles.picture} />
      <Text numberOfLines={1} style={look.secondary}>
        {prizes[position]?.title}
      </Text>
    </View>
  )
  const drawCell = (
    <Pressable role="button" style={[ringStyles.cell, styles.lit]} onPress={draw}>
      <Text style={styles.draw}>抽奖</Text>
    </Pressable>
  )

  // The ring takes eight prizes or more and has the draw cell in its middle. Fewer prizes stand in
  // a plain grid, which has no such cell.
  return (
    <>
      {prizes.length > 0 && (
        <View style={styles.frame}>
          {prizes.length < RING_SIZE ? (
            <View style={ringStyles.grid}>{prizes.map((_, position) => cell(position))}</View>
          ) : (
            <Ring cell={cell} middle={drawCell} />
          )}
        </View>
      )}
      {shown && <PrizeWindow prize={shown.prize} onClaim={() => claim(shown)} onClose={() => setShown(undefined)} />}
    </>
  )
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: SW(30), paddingVertical: SW(24), borderRadius: SW(28), backgroundColor: '#F2554A' },
  plain: { backgroundColor: '#FDF9D9' },
  lit: { backgroundColor: '#FFC75B' },
  picture: { width: SW(116), height: SW(116), borderRadius: SW(12) },
  draw: { fontSize: ST(52), fontWeight: '700', color: color.red },
})
