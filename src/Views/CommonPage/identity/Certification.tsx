/*
 * Lets users enter their name, card number and both sides of their identity card, and leads on to
 * the face check. `loadCard` joins two requests into the form's starting values, `useEditForm`
 * holds, checks and saves them, and `after` opens `FaceDetect` once they are saved. The `is_auth`
 * loaded with the form decides whether there is a button to submit with, and which title it bears.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import type { Answer } from '@/api/client/operation'
import { CommonApi } from '@/api/CommonApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { TextRow } from '@/components/forms/TextRow'
import { IdentitySides } from '@/components/upload/CardSide'
import { useEditForm } from '@/hooks/useEditForm'
import { useScreen } from '@/hooks/useScreen'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { CommonStyles, look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'
import { checkCard } from '@/utils/validators'
import type { Id } from '@/utils/values'
import { FaceCheckReturn } from './codes'

interface Props {
  type?: Id
  /** Called however the screen closes, but only with `type` 3. */
  onRefresh?(): void
}

/**
 * The empty form, which also gives the type `Card` and fills in where no earlier record is loaded.
 */
const NO_CARD = { user_name: '', user_card: '', positive_card: '', reverse_card: '', is_auth: 0 }

type Card = typeof NO_CARD

/** By `is_auth`: whether the user has sent their data before. */
const BUTTONS = new Map([
  [1, '重新认证'],
  [2, '下一步'],
])

async function loadCard(): Promise<Answer<Card>> {
  // The answer to this first request is the one passed on, with its code; a failure of the second
  // request only leaves the fields empty.
  const check = await CommonApi.checkUserAuth<Card>()
  // Without data this becomes NaN, which has no entry in `BUTTONS`, so the page then shows no
  // button.
  const is_auth = Number(check.data?.is_auth)
  // Only a user with `is_auth` 1 has a record to fetch. With 2 the second request is left out and
  // the form starts empty.
  const sent = is_auth === 1 ? await answerOf(CommonApi.authIdentityInfo<Card>()) : undefined
  // The record's own `is_auth` tells of the face.
  return { ...check, data: { ...(sent?.code === 200 ? sent.data : NO_CARD), is_auth } }
}

export default function Certification({ type, onRefresh }: Props) {
  const { isOnTop } = useScreen()
  const editing = useEditForm({
    empty: NO_CARD,
    load: loadCard,
    toForm: (card) => card,
    rules: [[({ user_card }) => checkCard(user_card), '身份证号错误']],
    // Picks the four fields by name, which keeps `is_auth` out of the request.
    save: ({ user_name, user_card, positive_card, reverse_card }) =>
      CommonApi.addUserAuthentication({ user_name, user_card, positive_card, reverse_card }),
    after() {
      toast('提交成功')
      // The user may have left while the data was being saved, and shouldn't be pulled into the
      // face check then. The type passed on makes `FaceDetect` close this form along with itself.
      if (isOnTop()) NavigationService.navigate('FaceDetect', { type: FaceCheckReturn.closeWithForm })
    },
  })
  const { form, typed, change } = editing
  const button = BUTTONS.get(form.is_auth)

  const callBack = useEffectEvent(() => Number(type) === FaceCheckReturn.callBack && onRefresh?.())
  // The effect has no dependencies, so its cleanup runs on unmount alone; the effect event lets it
  // still see the latest `type` and `onRefresh`.
  useEffect(() => () => void callBack(), [])

  return (
    <Page {...editing} skeleton={<FormPlaceholder />} style={CommonStyles.boxPadding}>
      <TextRow title="姓名：" placeholder="请输入真实姓名" {...typed('user_name')} />
      <TextRow
        title="身份证号："
        placeholder="请输入身份证号"
        keyboardType="email-address"
        autoCorrect={false}
        {...typed('user_card')}
      />
      <Text role="heading" style={[look.body, styles.heading]}>
        身份证：
      </Text>
      <View style={styles.sides}>
        <IdentitySides form={form} change={change} />
      </View>
      {button && <GuardedButton title={button} uploadTo={editing.submit} />}
    </Page>
  )
}

const styles = StyleSheet.create({
  heading: { marginVertical: SH(28) },
  sides: { marginBottom: SH(80) },
})
