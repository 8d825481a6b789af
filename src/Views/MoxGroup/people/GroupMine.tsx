import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { GroupApi } from '../../../api/GroupApi'
import { FailedView } from '../../../components/basics/EmptyView'
import { Page } from '../../../components/basics/Page'
import { SectionTitleLine } from '../../../components/basics/SectionTitleLine'
import { Text } from '../../../components/basics/Text'
import { IconMenuGrid } from '../../../components/lists/IconMenuGrid'
import { Icon, Photo } from '../../../components/media/Picture'
import { useLoad } from '../../../hooks/useLoad'
import { color, look } from '../../../styles'
import { AppEvents, emitEvent } from '../../../utils/AppEvents'
import { SW } from '../../../utils/ScreenUtils'
import { MENU } from './menu'

interface MyProfile {
  user_pic: string
  user_name: string
  phone: string
}

export default function GroupMine() {
  const me = useLoad(() => GroupApi.MyUserInfo<MyProfile>(), [])
  useEffect(() => () => emitEvent(AppEvents.BACK_TO_GROUP_LIST), [])
  const { user_pic, user_name, phone } = me.data

  // The menu needs no profile, so the page doesn't wait for it.
  return (
    <Page reload={me.reload} isReloading={me.isReloading}>
      <View style={styles.header}>
        <Icon
          picture="/zorGroup/userBackground.png"
          width={750}
          height={330}
          resizeMode="cover"
          style={styles.ground}
        />
        <Photo uri={user_pic} style={styles.avatar} />
        <Text numberOfLines={1} style={[look.heading, styles.name]}>
          {user_name}
        </Text>
        {me.state === 'ready' && <Text style={[look.secondary, styles.phone]}>手机号：{phone}</Text>}
      </View>
      {me.state === 'failed' && <FailedView isSmall retry={me.reload} />}
      <SectionTitleLine title="动态管理" />
      <IconMenuGrid managerList={MENU} />
    </Page>
  )
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    height: SW(330),
    marginBottom: SW(32),
    paddingHorizontal: SW(60),
    paddingTop: SW(62),
  },
  ground: { position: 'absolute', top: 0 },
  avatar: {
    width: SW(104),
    height: SW(104),
    borderRadius: SW(52),
    boxShadow: `0 0 0 ${SW(4)}px rgba(255,255,255,0.53)`,
  },
  name: { marginTop: SW(25), marginBottom: SW(12), color: color.white },
  phone: { color: color.placeholderColor },
})
