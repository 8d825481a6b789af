/*
 * Lists the people the user follows, each card with a button that unfollows; the one list object
 * feeds both `CardList` and `useRemoval`, so a removal works on the rows that are on screen.
 */
import { GroupApi } from '@/api/GroupApi'
import { FollowButton } from '@/components/buttons/FollowButton'
import { CardList } from '@/components/lists/CardList'
import { usePagedList } from '@/hooks/usePagedList'
import { useRemoval } from '@/hooks/useRemoval'
import { toast } from '@/platform/overlays'
import type { Id } from '@/utils/values'
import { Follow } from '../codes'
import { PersonCard, type Person } from './components/PersonCard'

interface CircleFollowee extends Person {
  follow_id: Id
}

export default function MyAttention() {
  // `follow_id` identifies a row of the list, while the request to unfollow takes the person's
  // `user_id`. The two must not be swapped.
  const followed = usePagedList((page, limit) => GroupApi.myFollowList<CircleFollowee[]>({ page, limit }), [], {
    id: 'follow_id',
  })
  const remove = useRemoval(followed)

  const unfollow = (person: CircleFollowee) =>
    remove(
      person,
      () => GroupApi.userIsFollow({ user_id: person.user_id, is_follow: Follow.notFollowed }),
      () => toast('取消关注'),
    )

  return (
    <CardList
      {...followed}
      draw={(person) => (
        <PersonCard
          person={person}
          button={<FollowButton isFollowed title="取消关注" onPress={() => unfollow(person)} />}
        />
      )}
    />
  )
}
