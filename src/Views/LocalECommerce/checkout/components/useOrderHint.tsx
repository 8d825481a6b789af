import { useState } from 'react'
import { answerOf } from '@/api/client/ApiClient'
import { GoodsOrderApi } from '@/api/GoodsOrderApi'
import { rowsOf } from '@/hooks/rows'
import { useCountdown } from '@/hooks/useCountdown'
import { Storage } from '@/utils/Storage'
import { int, isOne, isSame, listOf, type Id } from '@/utils/values'
import { OrderActivityPrompt } from '../../components/OrderActivityPrompt'

interface Activity {
  activity_id: Id
  place_order_hint_switch?: Id
  place_order_hint_pic?: string
  /** In seconds. */
  close_time_info?: Id
}

interface Hint {
  activity: Activity
  seconds: number
  deadline: number
}

const MUTED = 'OrderPromptKeyName'
const mutedIds = () => Storage.load<Id[]>(MUTED).then(listOf, () => [] as Id[])

/** What a shop's activity tells who orders its goods. `ask` shows the first that isn't muted, `among` so many. */
export function useOrderHint() {
  const [hint, setHint] = useState<Hint>()

  async function ask(goods_id: Id, among = Infinity) {
    const [answer, muted] = await Promise.all([
      answerOf(GoodsOrderApi.getMakOrderHintInfo<Activity[]>({ goods_id })),
      mutedIds(),
    ])
    const activity = (answer?.code === 200 ? (rowsOf(answer) as Activity[]) : [])
      .slice(0, among)
      .find((one) => isOne(one.place_order_hint_switch) && !muted.some((id) => isSame(id, one.activity_id)))
    if (!activity) return
    const seconds = int(activity.close_time_info) || 5
    setHint({ activity, seconds, deadline: Date.now() + seconds * 1000 })
  }

  return { ask, prompt: hint && <Prompt {...hint} close={() => setHint(undefined)} /> }
}

function Prompt({ activity, seconds, deadline, close }: Hint & { close(): void }) {
  const left = useCountdown(deadline, close)
  async function mute() {
    close()
    await Storage.save(MUTED, [...(await mutedIds()), activity.activity_id])
  }
  return (
    <OrderActivityPrompt
      type={1}
      imageURL={activity.place_order_hint_pic}
      close_time_info={left === seconds ? `${left} s` : `${left}s`}
      closeBox={close}
      promptAgain={() => void mute()}
    />
  )
}
