/*
 * Takes a user name and a password and, once the server answers with a `government_id`, lets the
 * app act for that account. `actFor` puts the id into the store, and an event then tells what
 * failed without it to try again. Where the user goes next depends on `scene`: `openNewRelease`
 * sets it to reach the editor, while `askAccount` leaves it out and waits for this page to close.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { tellFailure } from '@/api/client/ApiClient'
import { LocalInformationApi } from '@/api/LocalInformationApi'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { TextField } from '@/components/forms/TextField'
import { Icon, PageGround } from '@/components/media/Picture'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { color, CommonStyles, look } from '@/styles'
import { AppEvents, emitEvent } from '@/utils/AppEvents'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { actFor, TO_NEW_RELEASE } from './account'
import { NEW } from './Release'

/** Signs the user in to an authority account, besides the login of the app. */
export default function LoginLocaInformation({ scene }: { scene?: Id }) {
  const screen = useScreen()
  const { typed, submit } = useEditForm({
    empty: { user_name: '', password: '' },
    // The type allows for an answer with null data or without a `government_id`, which is why
    // `after` checks the data itself before it treats the user as signed in.
    save: (form) => LocalInformationApi.login<{ government_id?: Id } | null>(form),
    // The order matters. The account must be in the store before `TRIED_AGAIN` goes out, or the
    // pages asking again would still do so without it. Leaving comes last, and without an id none
    // of this happens and the user stays on the form.
    after({ data }, leave) {
      if (!data?.government_id) return tellFailure() // without an account nobody is signed in
      toast('登录成功')
      actFor(data.government_id)
      emitEvent(AppEvents.TRIED_AGAIN) // what has failed without it
      // With a `scene` of 2 the editor takes the place of this page, so that going back from it
      // does not end at the login. In other cases the page just leaves, and the deed waiting in
      // `askAccount` goes on.
      if (int(scene) === TO_NEW_RELEASE) screen.replace('AuthorityRelease', { id: NEW })
      else leave()
    },
  })

  return (
    <Page style={styles.page}>
      <PageGround picture="/LocalInformation/loginBg.png" height={404} resizeMode="cover" />
      <View style={styles.card}>
        <Text role="heading" style={[look.title, styles.heading]}>
          权威发布登录
        </Text>
        <Row picture="user">
          <TextField
            placeholder="用户名"
            autoCapitalize="none"
            autoComplete="username"
            style={styles.field}
            {...typed('user_name')}
          />
        </Row>
        <Row picture="lock">
          <TextField
            placeholder="密码"
            secureTextEntry
            autoComplete="current-password"
            style={styles.field}
            {...typed('password')}
          />
        </Row>
        <View style={styles.button}>
          <GuardedButton title="登录" uploadTo={submit} />
        </View>
      </View>
    </Page>
  )
}

/**
 * The name is completed to a path, so 'user' gives /LocalInformation/user.png. The input comes as
 * a child, which leaves its settings for autofill and hidden text to the form above.
 */
const Row = ({ picture, children }: { picture: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon picture={`/LocalInformation/${picture}.png`} width={32} />
    {children}
  </View>
)

/**
 * `field` stretches over the full height of `row` in spite of that row's centring, so a press
 * above or below the text still reaches the input.
 */
const styles = StyleSheet.create({
  page: { paddingTop: SW(90) },
  card: {
    marginHorizontal: SW(60),
    paddingHorizontal: SW(40),
    paddingVertical: SH(60),
    borderRadius: SW(24),
    backgroundColor: color.white,
    boxShadow: '0 6px 14px rgba(10, 108, 128, 0.1)',
  },
  heading: { marginBottom: SH(40), textAlign: 'center' },
  row: { ...CommonStyles.borderLine_1px, flexDirection: 'row', alignItems: 'center', gap: SW(24), height: SH(96) },
  field: { alignSelf: 'stretch', fontSize: ST(30) },
  button: { marginTop: SH(60) },
})
