/*
 * Lists the people the user has invited, each with a lapse drawn from their record and a button to
 * the profit they brought.
 */
import { HomeApi } from '@/api/HomeApi'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { NavigationService } from '@/router/NavigationService'
import type { Id } from '@/utils/values'
import { Lapse } from '../components/Lapse'
import { EarnerRow } from './EarnerRow'

interface InviteeRecord {
  id: Id
  username: string
  user_pic: string
  /** Seconds. */
  expire_time: Id
}

/** Whom the user has brought to the platform. */
export default function MyInvitation() {
  // The same `id` goes to `SeeProfit` with `fromPage` 2, whereas MyTeam sends `shopkeeper_id` with
  // 1, so the pairs must not be mixed.
  const invitees = usePagedList((page, limit) => HomeApi.getMyInviteList<InviteeRecord[]>({ page, limit }), [], {
    id: 'id',
  })
  return (
    <CardList
      {...invitees}
      draw={(invitee) => (
        <EarnerRow
          picture={invitee.user_pic}
          name={invitee.username}
          seeProfit={() => NavigationService.navigate('SeeProfit', { id: invitee.id, fromPage: 2 })}
        >
          <Lapse of={invitee} />
        </EarnerRow>
      )}
    />
  )
}
