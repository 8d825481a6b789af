/*
 * Shows another user's page: the profile card and tabs as a header, and below it the posts,
 * pictures or videos. The header is handed to the list of the open tab, so it scrolls as part of
 * that list. The profile loads apart from the lists, and only its failure replaces the whole
 * screen.
 */
import { useState } from 'react'
import { GroupApi } from '@/api/GroupApi'
import { TopTabList } from '@/components/bars/tabs'
import { FailedView } from '@/components/basics/EmptyView'
import { useLoad } from '@/hooks/useLoad'
import { useToggle } from '@/hooks/useToggle'
import { toast } from '@/platform/overlays'
import { CommonStyles } from '@/styles'
import type { Id } from '@/utils/values'
import { UserTab } from '../codes'
import { ProfileCard, type Profile } from './components/ProfileCard'
import { UserMedia, UserPosts } from './components/userLists'

const TABS = [
  { type_id: UserTab.posts, type_name: '动态' },
  { type_id: UserTab.pictures, type_name: '相册' },
  { type_id: UserTab.videos, type_name: '视频' },
]

export default function UserDetails({ user_id }: { user_id?: Id }) {
  const profile = useLoad(() => GroupApi.userInfo<Profile>({ user_id }), [user_id], { onReturn: true })
  // Every press on a tab, the open one too, begins its list anew.
  const [{ tab, presses }, setChoice] = useState({ tab: UserTab.posts as number, presses: 0 })
  const toggle = useToggle()

  // `toggle` hands the new `is_follow` value to the request, and its outcome picks the toast.
  const follow = () =>
    toggle(
      profile,
      'is_follow',
      (is_follow) => GroupApi.userIsFollow({ user_id, is_follow }),
      (isFollowed) => {
        toast(isFollowed ? '关注成功' : '取消关注')
        profile.reload() // for the counts
      },
    )

  const header = (
    <>
      <ProfileCard profile={profile.data} onFollow={follow} />
      <TopTabList TopTabList={TABS} activeIndex={tab} handleClick={(tab) => setChoice({ tab, presses: presses + 1 })} />
    </>
  )

  if (profile.state === 'failed') return <FailedView {...profile.page} style={CommonStyles.container} />
  // A changed `key` makes React discard the list and mount a new one. Two presses on the same tab
  // take `presses` from 0 to 1 to 2, so each starts with fresh state.
  if (tab === UserTab.posts) return <UserPosts key={presses} user_id={user_id} header={header} />
  return <UserMedia key={presses} user_id={user_id} header={header} type={tab} />
}
