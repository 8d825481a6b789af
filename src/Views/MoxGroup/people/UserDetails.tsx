import { useEffect, useState } from 'react'
import { GroupApi } from '../../../api/GroupApi'
import { FailedView } from '../../../components/basics/EmptyView'
import { useAction } from '../../../hooks/useAction'
import { useLoad } from '../../../hooks/useLoad'
import { toast } from '../../../platform/overlays'
import { CommonStyles } from '../../../styles'
import { AppEvents, emitEvent } from '../../../utils/AppEvents'
import { isOne, type Id } from '../../../utils/values'
import { Follow, UserTab } from '../codes'
import { ProfileCard, type Profile } from './components/ProfileCard'
import { UserMedia, UserPosts } from './components/userLists'
import { UserPageTabs } from './components/UserPageTabs'

export default function UserDetails({ user_id }: { user_id?: Id }) {
  const profile = useLoad(() => GroupApi.userInfo<Profile>({ user_id }), [user_id])
  // Every press on a tab, the open one too, begins its list anew.
  const [{ tab, presses }, setChoice] = useState({ tab: UserTab.posts as number, presses: 0 })
  const act = useAction()
  useEffect(() => () => emitEvent(AppEvents.BACK_TO_MY_ATTENTION), [])

  function toggleFollow() {
    const isFollowed = isOne(profile.data.is_follow)
    const is_follow = isFollowed ? Follow.notFollowed : Follow.followed
    act(
      () => GroupApi.userIsFollow({ user_id, is_follow }),
      () => {
        toast(isFollowed ? '取消关注' : '关注成功')
        profile.patch({ is_follow })
        profile.reload() // for the counts
      },
    )
  }

  const header = (
    <>
      <ProfileCard profile={profile.data} onFollow={toggleFollow} />
      <UserPageTabs articleIndex={tab} handleClick={(tab) => setChoice({ tab, presses: presses + 1 })} />
    </>
  )

  if (profile.state === 'failed') return <FailedView retry={profile.reload} style={CommonStyles.container} />
  if (tab === UserTab.posts) return <UserPosts key={presses} user_id={user_id} header={header} />
  return <UserMedia key={presses} user_id={user_id} header={header} type={tab} />
}
