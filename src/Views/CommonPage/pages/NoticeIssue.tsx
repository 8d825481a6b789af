/*
 * Shows the rules chosen by `type` and, for the couriers' rules alone, a button to agree to them.
 * Agreeing closes the screen and then reports true to the opener; leaving in another way reports
 * nothing.
 */
import { StyleSheet, View } from 'react-native'
import { AgreementKind, COURIERS_RULES, useAgreement } from '@/components/agreement/agreements'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { useScreen } from '@/hooks/useScreen'
import { SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'
import { AgreementPage } from './components/AgreementPage'

interface Params {
  type: Id
  /** Openers hand these over, but their own box alone decides. */
  name?: string
  /**
   * Not read by the component, so passing it changes nothing on this screen.
   */
  isAgree?: boolean
  /** Only who has read the couriers' rules says so here. */
  changeAgreement?(isAgree: boolean): void
}

export default function NoticeIssue({ type, changeAgreement }: Params) {
  // `type` may be a number or text, which is why the check for the button below goes through
  // `int`.
  const agreement = useAgreement(AgreementKind.NoticeIssue(type))
  const { close } = useScreen()
  const agree = () => {
    close()
    changeAgreement?.(true)
  }
  return (
    <AgreementPage {...agreement}>
      {changeAgreement && int(type) === COURIERS_RULES && (
        <View style={styles.agree}>
          <GuardedButton title="确定" uploadTo={agree} />
        </View>
      )}
    </AgreementPage>
  )
}

const styles = StyleSheet.create({ agree: { paddingTop: SW(40) } })
