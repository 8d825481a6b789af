/*
 * Shows the user's profile and saves the parts that may be edited here. `useEditForm` loads the
 * profile into the form, the fields write to it through `typed`, `choice` and `change`, and the
 * button submits it. A successful save also updates the session's user, then tells the caller and
 * leaves. The phone number is changed on a screen of its own, and coming back from there loads the
 * profile again.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HomeApi } from '@/api/HomeApi'
import { Page } from '@/components/basics/Page'
import { FormPlaceholder, ImgContent } from '@/components/basics/Placeholders'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { FormRow } from '@/components/forms/FormRow'
import { Radio, Radios } from '@/components/forms/Radio'
import { RowLink } from '@/components/forms/RowButton'
import { TextField } from '@/components/forms/TextField'
import { DateSelectField } from '@/components/pickers/DateSelectField'
import { PortraitUploader } from '@/components/upload/PortraitUploader'
import { useEditForm } from '@/hooks/useEditForm'
import { useOnReturn } from '@/hooks/useScreen'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'
import { changeUser } from './session'

const MALE = 1
const FEMALE = 2

/**
 * Also gives the type of the loaded profile, so a field added here is expected from the server
 * too. `sex` is widened to `Id`, since it would otherwise admit only a number.
 */
const empty = {
  user_pic: '',
  username: '',
  sex: MALE as Id,
  phone: '',
  birthday: '',
  email: '',
  real_name: '',
  user_card: '',
}

export default function EditUserInfo({ refresh }: { refresh?(): void }) {
  const editing = useEditForm({
    empty,
    load: () => HomeApi.getUserBaseInfo<typeof empty>(),
    // The profile's field names are already those of the form, so nothing is converted.
    toForm: (profile) => profile,
    // Of the eight fields only these five are sent. The phone, the real name and the card number
    // are shown but not saved from here.
    save: async ({ username, sex, user_pic, email, birthday }) => {
      const answer = await HomeApi.editUserInfo({ username, sex, user_pic, email, birthday })
      // The session calls the name `user_name`, the form `username`. Only a 200 gets this far, so
      // a refused change doesn't show up in the session.
      if (answer.code === 200) changeUser({ user_name: username, user_pic })
      // Returned in either case, as the form needs the answer to know whether the save succeeded.
      return answer
    },
    // The caller refreshes before this screen leaves, if it gave a `refresh` at all.
    after: (_, leave) => {
      refresh?.()
      leave()
    },
  })
  // The phone number may be another by then. What was typed stays.
  useOnReturn(editing.retry)
  // Empty until the email field is first focused, so that until then an empty row shows just the
  // words at its right. It isn't cleared afterwards.
  const [emailHint, setEmailHint] = useState('')
  const { form, change } = editing
  // The other screen gets the number as the form holds it at the tap.
  const changePhone = () => NavigationService.navigate('ResetPhone', { phone: form.phone })

  return (
    <Page {...editing} skeleton={<Skeleton />}>
      <PortraitUploader uri={form.user_pic} imageAdd={(user_pic) => change({ user_pic })} />
      <View style={styles.block}>
        <FormRow title="昵称">
          <TextField {...editing.typed('username')} maxLength={10} placeholder="必填" style={styles.right} />
        </FormRow>
        <FormRow title="性别">
          <Radios>
            <Radio label="男" {...editing.choice('sex', MALE)} />
            <Radio label="女" {...editing.choice('sex', FEMALE)} />
          </Radios>
        </FormRow>
        <FormRow title="手机号" right={<RowLink onPress={changePhone}>更换手机号</RowLink>}>
          {form.phone}
        </FormRow>
        <FormRow
          title="设置生日"
          right={<DateSelectField timeType="pre" hideVal pickTime={(birthday) => change({ birthday })} />}
        >
          {form.birthday}
        </FormRow>
        <FormRow title="邮箱" right={!form.email && <Text style={look.link}>设置邮箱</Text>}>
          <TextField
            {...editing.typed('email')}
            inputMode="email"
            autoCapitalize="none"
            placeholder={emailHint}
            onFocus={() => setEmailHint('请填写邮箱')}
          />
        </FormRow>
      </View>
      <View style={[styles.block, styles.apart]}>
        <FormRow title="姓名">{form.real_name}</FormRow>
        <FormRow title="身份证号">{form.user_card}</FormRow>
      </View>
      <GuardedButton title="保存" uploadTo={editing.submit} />
    </Page>
  )
}

/**
 * Used further up, which works because the component first renders after the whole module has run.
 * The circle of 136 with radius 68 stands where the portrait will be.
 */
const Skeleton = () => (
  <View style={styles.block}>
    <View style={styles.picture}>
      <ImgContent width={136} height={136} radius={68} />
    </View>
    <FormPlaceholder />
  </View>
)

/**
 * The second block is set apart by a thick top border in the input background's colour, not by a
 * margin.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', alignItems: 'center', gap: SW(20), marginVertical: SW(40) },
  block: { paddingHorizontal: SW(30) },
  apart: { marginBottom: SW(40), borderTopWidth: SW(20), borderColor: color.inputBackground },
  right: { textAlign: 'right' },
})
