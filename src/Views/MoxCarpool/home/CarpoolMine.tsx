/*
 * Shows who the user is to the carpool, their profile and a menu of their pages. Two requests run
 * side by side: the profile, on which the body with the menu depends, and the identity, which
 * fills just the line at the top. Both are repeated on return, since pages reached from the menu
 * can change what they tell.
 */
import { StyleSheet } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { quietly } from '@/api/client/ApiClient'
import { CommonApi } from '@/api/CommonApi'
import { CentreBody, CentreMenu } from '@/components/basics/CentreCard'
import { Profile, UserCentre } from '@/components/basics/Profile'
import { Text } from '@/components/basics/Text'
import { useRealNameBadge } from '@/components/basics/useRealNameBadge'
import { useIsSignedIn } from '@/hooks/useIsSignedIn'
import { useLoad } from '@/hooks/useLoad'
import { t } from '@/i18n'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { CarpoolUser, type CarpoolIdentity } from '../codes'
import { usePublishRide } from '../components/usePublishRide'

const entry = (name: string, picture: string, route: 'Certification' | 'MinBus' | 'MyUpload' | 'RecentContact') => ({
  name,
  picture: `/MoxCarpool/${picture}.png`,
  width: 32,
  open: () => NavigationService.navigate(route),
})

/**
 * Built once on import, so the captions are translated then and not at each render.
 */
const MENU = [
  entry(t('Certification'), 'certification', 'Certification'),
  entry(t('ownerCertification'), 'ownerCertification', 'MinBus'),
  entry(t('myRelease'), 'myRelease', 'MyUpload'),
  entry(t('recentConcat'), 'recentConcat', 'RecentContact'),
]

/**
 * Drivers of cars and lorries are told the same.
 */
const IDENTITIES = new Map<number, string>([
  [CarpoolUser.user, '我是用户'],
  [CarpoolUser.carOwner, '我是车主'],
  [CarpoolUser.lorryOwner, '我是车主'],
])

interface Me {
  user_pic: string
  user_name: string
  user_id: Id
}

/** The user's own page of the line. It asks for the profile in any case, which leads guests to the login. */
export default function CarpoolMine() {
  // Called for its effect alone: it ties the bottom bar's publish item to this page, and the
  // returned `publish` is not needed.
  usePublishRide()
  const me = useLoad(() => CommonApi.userInfo<Me>({}), [], { onReturn: true })
  // Not asked for guests. Until an identity is known, the line at the top falls back to that of a
  // plain user.
  const identity = useLoad(() => quietly(() => CarApi.UserIdentity<CarpoolIdentity>()), [], {
    when: useIsSignedIn(),
    onReturn: true,
  })
  const badge = useRealNameBadge('/MoxCarpool/realName.png')
  // Read without a guard, so `data` has to be an object even before the answer is there.
  const { user_pic, user_name, user_id } = me.data

  return (
    <UserCentre>
      <Text style={[look.title, styles.identity]}>
        {IDENTITIES.get(int(identity.data.user_identity ?? CarpoolUser.user))}
      </Text>
      <Profile picture={user_pic} name={user_name} badge={badge} line={['ID:', user_id]} />
      <CentreBody me={me}>
        <CentreMenu list={MENU} />
      </CentreBody>
    </UserCentre>
  )
}

const styles = StyleSheet.create({ identity: { paddingHorizontal: SW(30), paddingBottom: SW(24), color: color.white } })
