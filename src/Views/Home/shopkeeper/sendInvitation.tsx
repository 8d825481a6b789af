import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Answer } from '@/api/client/operation'
import { HomeApi } from '@/api/HomeApi'
import { Text } from '@/components/basics/Text'
import { SendingDialog } from '@/components/dialogs/SendingDialog'
import { phoneIn } from '@/components/forms/PhoneField'
import { Radio, Radios } from '@/components/forms/Radio'
import { TextRow } from '@/components/forms/TextRow'
import { present } from '@/hooks/present'
import { look } from '@/styles'
import { SH } from '@/utils/ScreenUtils'

/** Within a deed: asks whom to invite into the user's team, and invites them. */
export const sendInvitation = () =>
  present<Answer | undefined>((answer) => <InvitationDialog onEnd={answer} />, undefined)

const BY_PHONE = 1

/** What names somebody, by its `invite_type`. */
const NAMES = new Map([
  [BY_PHONE, '手机号码：'],
  [2, '用户ID：'],
])

function InvitationDialog({ onEnd }: { onEnd(answer?: Answer): void }) {
  const [invite_type, setType] = useState(BY_PHONE)
  const [keywords, setKeywords] = useState('')
  return (
    <SendingDialog
      name="邀请用户"
      cancleText="取消"
      sureText="确定"
      send={() =>
        HomeApi.inviteShopkeeper({ invite_type, keywords: invite_type === BY_PHONE ? phoneIn(keywords) : keywords })
      }
      onEnd={onEnd}
    >
      <View style={styles.choice}>
        <Text style={look.body}>邀请凭证:</Text>
        <Radios>
          {[...NAMES].map(([type, name]) => (
            <Radio key={type} label={name} isChosen={type === invite_type} onPress={() => setType(type)} />
          ))}
        </Radios>
      </View>
      <TextRow
        title={NAMES.get(invite_type)!}
        keyboardType="numeric"
        clearButtonMode="while-editing"
        value={keywords}
        onChangeText={setKeywords}
      />
    </SendingDialog>
  )
}

const styles = StyleSheet.create({ choice: { gap: SH(20), marginBottom: SH(16) } })
