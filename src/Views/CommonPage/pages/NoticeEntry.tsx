import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AgreementKind, useAgreement } from '../../../components/agreement/agreements'
import { AgreementTick, type ReadFlag } from '../../../components/agreement/AgreementTick'
import { GuardedButton } from '../../../components/buttons/GuardedButton'
import { useScreen } from '../../../hooks/useScreen'
import { toast } from '../../../platform/overlays'
import { color, CommonStyles } from '../../../styles'
import { SW } from '../../../utils/ScreenUtils'
import { AgreementPage } from './components/AgreementPage'

interface Params {
  comeType: number
  /** Of the opener's box. Without it there is only the text. */
  is_read?: ReadFlag
  readFn?(is_read: ReadFlag): void
}

export default function NoticeEntry({ comeType, is_read: given, readFn }: Params) {
  const agreement = useAgreement(AgreementKind.NoticeEntry(comeType))
  const [is_read, setIsRead] = useState(given)
  const { close } = useScreen()
  const { title } = agreement.data

  function sure(flag: ReadFlag) {
    if (flag === 2) return toast('您还没有同意入驻须知！')
    close()
    readFn?.(flag)
  }

  return (
    <View style={CommonStyles.container}>
      <AgreementPage {...agreement} />
      {is_read !== undefined && !!title && (
        <View style={styles.foot}>
          <AgreementTick title={title} is_read={is_read} readFn={setIsRead} />
          <GuardedButton title="确认" uploadTo={() => sure(is_read)} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  foot: {
    alignItems: 'center',
    paddingHorizontal: SW(30),
    paddingBottom: SW(40),
    borderTopWidth: SW(1),
    borderColor: color.borderBottomColor,
  },
})
