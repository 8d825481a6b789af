import { useEffect, useEffectEvent, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { CarApi } from '../api/CarApi'
import { AgreementDialog } from '../components/dialogs/AgreementDialog'
import { CoverGuard } from '../components/dialogs/CoverGuard'
import { RichTextView } from '../components/media/RichTextView'
import { Text } from '../components/basics/Text'
import { exitApp, overlays } from '../platform/overlays'
import { push } from '../platform/push'
import { splash } from '../platform/splash'
import { system } from '../platform/system'
import { color } from '../styles'
import { SH, ST, SW } from '../utils/ScreenUtils'
import { Storage } from '../utils/Storage'
import icon from '../../assets/icon-front.png'

const PRIVACY_POLICY = 9

/** Calls `sure` once the user has agreed to the privacy policy, on a later start at once. Who refuses ends the app. */
export function PrivacyGate({ sure }: { sure(): void }) {
  const [isAsking, setIsAsking] = useState(false)
  const [policy, setPolicy] = useState('')
  const [attempt, setAttempt] = useState(0)

  const load = () =>
    CarApi.new_Agreement<{ content: string }>({ scene: PRIVACY_POLICY })
      .then(({ code, data }) => code === 200 && setPolicy(data.content))
      .catch(() => {}) // the dialog offers to ask again

  const start = () => {
    if (system === 'android') push.initUm()
    setTimeout(splash.hide, 1000)
    sure()
  }
  const ask = () => {
    splash.hide() // the same picture stands behind the dialog
    setIsAsking(true)
    void load()
  }
  const begin = useEffectEvent((hasAgreed: boolean) => (hasAgreed ? start() : ask()))
  useEffect(() => {
    void Storage.load('hasAgreePri').then(
      () => begin(true),
      () => begin(false),
    )
  }, [])

  const agree = () => {
    setIsAsking(false)
    start()
    void Storage.save('hasAgreePri', 1)
  }

  const forget = () => {
    if (!policy) return overlays.end()
    setPolicy('')
    setAttempt(attempt + 1)
  }

  if (!isAsking) return null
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
          clickSure={policy ? agree : load}
          clickCancel={policy ? exitApp : load}
        >
          <ScrollView style={styles.policy}>
            {policy ? <RichTextView richText={policy} /> : <Text style={styles.missing}>隐私政策还没有加载出来</Text>}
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
