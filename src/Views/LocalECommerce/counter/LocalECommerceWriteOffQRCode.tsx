import { use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { SmallButton } from '@/components/buttons/small'
import { askPermission } from '@/components/dialogs/askPermission'
import { DialogField } from '@/components/dialogs/sendLine'
import { FormDialog } from '@/components/dialogs/SendingDialog'
import { useOnReturn } from '@/hooks/useScreen'
import { onAppActive } from '@/platform/appState'
import { toast } from '@/platform/overlays'
import { permissions } from '@/platform/permissions'
import { Scanner } from '@/platform/scanner'
import { Sweep } from '@/platform/Sweep'
import { NavigationService } from '@/router/NavigationService'
import { IsOnTop } from '@/router/screens'
import { color, CommonStyles, look } from '@/styles'
import { WriteOffKind } from '@/utils/numberings'
import { SH, SW } from '@/utils/ScreenUtils'
import type { Id } from '@/utils/values'

/** Milliseconds in which the code that was read last may still be in view. */
const PAUSE = 3000

/** When codes are read again, also by a scanner that opens anew: what is in view may have just been used up. */
let readsFrom = 0
const rest = () => void (readsFrom = Date.now() + PAUSE)

/** Takes a buyer's code, by the camera or typed. The page that it opens sends it. */
export default function LocalECommerceWriteOffQRCode({ type = WriteOffKind.goods }: { type?: Id }) {
  const isOnTop = use(IsOnTop)
  const isAllowed = useCamera()
  const [code, setCode] = useState('')
  const [isTyping, setIsTyping] = useState(false)
  if (!isOnTop && (code || isTyping)) {
    setCode('') // or it would be there to be sent for the next buyer
    setIsTyping(false)
  }

  // From when the result is left, not from when the code was sent: the answer may have come late.
  useOnReturn(rest)
  useEffect(() => rest, [])
  const endTyping = () => {
    rest()
    setIsTyping(false)
  }

  function writeOff(goods_code: string) {
    rest()
    NavigationService.navigate('LocalECommerceSuccessCancel', { goods_code, type })
  }
  const read = (text: string) => text && !isTyping && Date.now() >= readsFrom && writeOff(text)

  return (
    <View style={CommonStyles.container}>
      <Page style={styles.page}>
        <View style={styles.view}>
          {isAllowed && isOnTop && <Scanner onRead={read} onFail={() => toast('暂时无法扫码，请使用核销码核销')} />}
          <Sweep distance={VIEW} style={styles.line} />
        </View>
        <Text style={look.body}>请将摄像头对准二维码</Text>
        {!!code && <Text style={[look.heading, styles.code]}>核销码：{code}</Text>}
      </Page>
      <View style={[CommonStyles.btnStyle, styles.foot]}>
        <SmallButton onPress={() => setIsTyping(true)}>
          <Text style={[look.link, styles.underlined]}>使用核销码核销</Text>
        </SmallButton>
        <GuardedButton title="确定" uploadTo={() => (code ? writeOff(code) : toast('请扫描核销码'))} />
      </View>
      {isTyping && (
        <FormDialog name="请输入核销码" cancleText="取消" sureText="确定" clickCancel={endTyping} clickSure={endTyping}>
          <DialogField autoCapitalize="none" autoCorrect={false} aria-label="核销码" onChangeText={setCode} />
        </FormDialog>
      )}
    </View>
  )
}

/** Whether the camera may be used. Asks once: codes can be typed too. */
function useCamera() {
  const [isAllowed, setIsAllowed] = useState(false)
  useEffect(() => {
    void askPermission('camera').then((isGranted) => {
      setIsAllowed(isGranted)
      if (!isGranted) toast('请到应用管理中开启摄像头权限')
    })
    // It may be from there that the user comes back.
    return onAppActive((isActive) => isActive && void permissions.has('camera').then(setIsAllowed, () => {}))
  }, [])
  return isAllowed
}

const VIEW = SW(534)

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SW(30), paddingTop: SH(80), paddingHorizontal: SW(30) },
  view: {
    width: VIEW,
    height: VIEW,
    marginBottom: SW(10),
    borderRadius: SW(24),
    overflow: 'hidden',
    backgroundColor: color.inputBackground,
  },
  line: { height: SW(2), backgroundColor: color.themeColor },
  code: { textAlign: 'center' },
  foot: { gap: SH(20) },
  underlined: { textDecorationLine: 'underline' },
})
