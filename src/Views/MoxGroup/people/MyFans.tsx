/*
 * Lists the user's fans in pages, each card with a button that removes that fan through the same
 * list object the cards are drawn from.
 */
import { GroupApi } from '@/api/GroupApi'
import { OutlinedPill } from '@/components/buttons/small'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { PersonCard, type Person } from './components/PersonCard'

interface CircleFan extends Person {
  /** No user's id, although `delFan` takes it as `user_id`. */
  fan_id: Id
}

export default function MyFans() {
  const fans = usePagedList((page, limit) => GroupApi.myFansList<CircleFan[]>({ page, limit }), [], { id: 'fan_id' })
  const remove = useRemoval(fans)

  // Both ids of a fan are in use: `fan_id` identifies the row and goes into this request, while a
  // press on the card opens the page of `user_id`.
  const removeFan = (fan: CircleFan) =>
    remove(
      fan,
      () => GroupApi.delFan({ user_id: fan.fan_id }),
      () => toast('移除成功'),
    )

  return (
    <CardList
      {...fans}
      draw={(fan) => <PersonCard person={fan} button={<OutlinedPill title="移除" onPress={() => removeFan(fan)} />} />}
    />
  )
}
