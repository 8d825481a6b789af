/*
 * Shows the user's own profile, phone number included, above the grid of `MENU` entries; one load
 * supplies the profile as well as the `reload` and progress state that `Page` works with.
 */
import { GroupApi } from '@/api/GroupApi'
import { Page } from '@/components/basics/Page'
import { ProfileHead, type Me } from '@/components/basics/Profile'
import { SectionTitle } from '@/components/basics/SectionTitle'
import { IconMenuGrid } from '@/components/lists/IconMenuGrid'
import { useLoad } from '@/hooks/useLoad'
import { MENU } from './menu'

export default function GroupMine() {
  const me = useLoad(() => GroupApi.MyUserInfo<Me>(), [])

  return (
    <Page reload={me.reload} isReloading={me.isReloading}>
      <ProfileHead ground="/zorGroup/userBackground.png" me={me}>
        手机号：{me.data.phone}
      </ProfileHead>
      <SectionTitle leftTitle="动态管理" />
      <IconMenuGrid managerList={MENU} />
    </Page>
  )
}
