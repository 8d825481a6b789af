/*
 * Changes who is signed in, and on which platform, by writing straight to the app's store, with no
 * request to a server. The sample users come from the server's own data. What is marked as chosen
 * follows from the `token` and `isOpenPlatform` props, so the caller has to pass these anew after
 * the store changes.
 */
import { ScrollView, StyleSheet } from 'react-native'
import people from '../server/region/people.json'
import { loginOf, platform, userOf, type User } from '../server/region/users'
import { Text } from '@/components/basics/Text'
import { Pressable } from '@/platform/Pressable'
import { AppActions } from '@/store/AppActions'
import { AppStore } from '@/store/AppStore'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'

/**
 * The undefined in front is the guest; people without a role are left out. Filtering keeps the
 * very objects, which matters because the chosen one is found by comparing with `===`.
 */
const guestAndUsers = [undefined, ...people.filter(({ role }) => role)]

/**
 * A guest is an empty user record. The platform's name is saved for users only, so signing out
 * leaves the name as it was.
 */
function signIn(user?: User) {
  AppStore.dispatch(AppActions.setUserInfo(user ? loginOf(user, location.origin) : {}))
  if (user) AppStore.dispatch(AppActions.saveCurPlatformName(platform.name))
}

const OPEN_PLATFORM = 4

/**
 * Spreads the present record first, so the login stays and only the platform's id changes.
 */
function moveTo(present_platform_id: number) {
  const { appUserInfo } = AppStore.getState().LoginReducer
  AppStore.dispatch(AppActions.setUserInfo({ ...appUserInfo, present_platform_id }))
}

/** Moves between the open and the regional platform, and signs in as one of the sample users, by role. */
export const UserSwitch = ({ token, isOpenPlatform }: { token?: string; isOpenPlatform: boolean }) => (
  <ScrollView horizontal role="radiogroup" style={styles.bar}>
    <Pressable
      role="switch"
      aria-label="open platform"
      aria-checked={isOpenPlatform}
      onPress={() => moveTo(isOpenPlatform ? platform.id : OPEN_PLATFORM)}
    >
      <Text style={[look.hint, styles.role, styles.chosen]}>⇄ {isOpenPlatform ? 'open' : 'regional'}</Text>
    </Pressable>
    {guestAndUsers.map((user) => (
      <Pressable key={user?.id ?? 0} role="radio" aria-checked={user === userOf(token)} onPress={() => signIn(user)}>
        <Text style={[look.hint, styles.role, user === userOf(token) && styles.chosen]}>{user?.role ?? 'guest'}</Text>
      </Pressable>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, backgroundColor: color.white },
  role: { padding: SW(24) },
  chosen: { color: color.themeColor, fontWeight: '700' },
})
