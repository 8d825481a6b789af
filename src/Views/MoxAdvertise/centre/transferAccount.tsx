import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RecruitmentApi } from '../../../api/RecruitmentApi'
import type { Answer } from '../../../api/client/operation'
import { SendingDialog } from '../../../components/dialogs/SendingDialog'
import { TextField } from '../../../components/forms/TextField'
import { present } from '../../../hooks/present'
import { color } from '../../../styles'
import { SH, SW } from '../../../utils/ScreenUtils'

/** Within a deed: hands the recruiting account to the user of another phone. */
export const transferAccount = () =>
  present<Answer | undefined>((answer) => <TransferDialog onEnd={answer} />, undefined)

function TransferDialog({ onEnd }: { onEnd(answer?: Answer): void }) {
  const [user_phone, setPhone] = useState('')
  return (
    <SendingDialog name="商家转移" send={() => RecruitmentApi.changeJobBusiness({ user_phone })} onEnd={onEnd}>
      <TextField
        placeholder="对方手机号"
        keyboardType="numeric"
        value={user_phone}
        onChangeText={setPhone}
        style={styles.field}
      />
    </SendingDialog>
  )
}

const styles = StyleSheet.create({
  field: {
    height: SH(80),
    marginBottom: SH(16),
    paddingHorizontal: SW(24),
    borderRadius: SW(16),
    backgroundColor: color.inputBackground,
  },
})
