import { useEffect, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { CarApi } from '@/api/CarApi'
import { answerOf } from '@/api/client/ApiClient'
import { AgreementDialog } from '@/components/dialogs/AgreementDialog'
import { CoverGuard } from '@/components/dialogs/CoverGuard'
import { RichTextView } from '@/components/media/RichTextView'
import { Text } from '@/components/basics/Text'
import { exitApp, overlays } from '@/platform/overlays'
import { splash } from '@/platform/splash'
import { color } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { Storage } from '@/utils/Storage'
import icon from '../../assets/icon-front.png'

const PRIVACY_POLICY = 9

/** Asks the user to agree to the privacy policy. Who refuses ends the app. */
export default function PrivacyGate({ sure }: { sure(): void }) {
  /** None until the server has answered, and empty when it hasn't told one: the dialog then offers to ask again. */
  const [policy, setPolicy] = useState<string>()
  const [attempt, setAttempt] = useState(0)

  const load = () =>
    answerOf(CarApi.new_Agreement<{ content?: string } | null>({ scene: PRIVACY_POLICY })).then((answer) =>
      setPolicy((answer?.code === 200 && answer.data?.content) || ''),
    )

  useEffect(() => {
    splash.hide() // the same picture stands behind the dialog
    void load()
  }, [])

  const retry = () => {
    setPolicy(undefined)
    void load()
  }
  const agree = () => {
    sure()
    void Storage.save('hasAgreePri', 1)
  }

  const forget = () => {
    if (!policy) return overlays.end()
    setPolicy('')
    setAttempt(attempt + 1)
  }

  return (
    <View style={styles.page}>
      <Image source={icon} style={styles.icon} />
      {/* Nobody agrees to a policy that can't be drawn: it is asked for anew. */}
      <CoverGuard key={attempt} close={forget}>
        <AgreementDialog
          modalVisible
          customMsg
          name="隐私政策说明"
          sureText={policy ? '同意并继续' : '刷新'}
          cancleText="不同意"
          hideCancelBtn={!policy}
          btnPadding={SW(10)}
          clickSure={policy ? agree : retry}
          clickCancel={policy ? exitApp : retry}
        >
          <ScrollView style={styles.policy}>
            {policy ? (
              <RichTextView richText={policy} />
            ) : (
              <Text style={styles.missing}>{policy === undefined ? '加载中…' : '隐私政策还没有加载出来'}</Text>
            )}
          </ScrollView>
        </AgreementDialog>
      </CoverGuard>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.themeColor },
  icon: { width: 200, height: 200 },
  policy: { height: SH(600) },
  missing: { marginTop: SH(100), fontSize: ST(28), color: color.textGrayColorTwo, textAlign: 'center' },
})
