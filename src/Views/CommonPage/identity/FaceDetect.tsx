/*
 * Takes a picture of the user's face and sends it to the server. `capture` only opens the
 * platform's capture; the outcome comes separately, through the `onResult` listener, to `hear`. A
 * passed capture is uploaded by `record`, after which `leave` closes screens or calls back as the
 * `type` from the first render demands. The user can also go to `Certification` to correct their
 * data, and comes back here from there.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CommonApi } from '@/api/CommonApi'
import { Page } from '@/components/basics/Page'
import { Text } from '@/components/basics/Text'
import { GuardedButton } from '@/components/buttons/GuardedButton'
import { SmallButton } from '@/components/buttons/small'
import { askPermission } from '@/components/dialogs/askPermission'
import { Icon } from '@/components/media/Picture'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { faceCapture } from '@/platform/faceCapture'
import { RemindCode, type FaceResult } from '@/platform/faceCapture/types'
import { toast } from '@/platform/overlays'
import { system } from '@/platform/system'
import { NavigationService } from '@/router/NavigationService'
import { color, look } from '@/styles'
import { SH, ST, SW } from '@/utils/ScreenUtils'
import { FaceCheckReturn } from './codes'

interface Props {
  type: number
  /** With `type` 3: the face is recorded and the screen closed. */
  onRefresh?(): void
}

export default function FaceDetect({ type: latestType, onRefresh }: Props) {
  // Whoever corrects their data comes back here with another type, and must still return to where they began.
  const [type] = useState(latestType)
  const screen = useScreen()
  const start = useAction()
  const record = useAction()

  // Shared by the picture and the button below it, so both run through the same `start` action.
  const capture = () =>
    start(async () => {
      // On iOS no permission is asked for here; elsewhere the capture opens only once the camera
      // is granted.
      const isAllowed = system === 'ios' || (await askPermission('camera'))
      // The question about the permission takes time, so the screen is checked again first: if it
      // is no longer on top, neither the capture nor the toast appears. Otherwise a refused
      // permission and a capture that doesn't open end in the same message.
      if (screen.isOnTop() && !(isAllowed && faceCapture.open())) toast('认证失败')
    })

  // With 1 only this screen closes, with 2 the form below goes too, and with 3 this screen closes
  // and the opener is called. Another number closes nothing, so the user stays here and sees just
  // the server's message.
  function leave() {
    if (type === FaceCheckReturn.closeWithForm) screen.closeBelow('Certification')
    if (Object.values<number>(FaceCheckReturn).includes(type)) screen.close()
    if (type === FaceCheckReturn.callBack) onRefresh?.()
  }

  const hear = useEffectEvent(({ remindCode, images }: FaceResult) => {
    // Of the outcomes other than a pass, this is the only one the user is told of; the rest end
    // silently at the next check.
    if (remindCode === RemindCode.timedOut) return toast('采集超时')
    // A closed screen listens for as long as it slides out.
    if (remindCode !== RemindCode.passed || !screen.isOpen()) return
    // Takes the first picture, whatever its key. If there is none, or it is empty, nothing is
    // uploaded.
    const [picture] = Object.values(images ?? {})
    if (!picture) return toast('认证失败')
    record(
      () => CommonApi.addLivingThing({ status: 1, human_face: `data:image/jpg;base64,${picture}` }),
      ({ msg }) => {
        leave()
        toast(msg)
      },
    )
  })
  // Subscribes once and unsubscribes on unmount, while `hear` still reads the values of the latest
  // render.
  useEffect(() => faceCapture.onResult((result) => hear(result)), [])

  return (
    <Page style={styles.page}>
      <Text style={look.body}>拍摄您本人人脸，请确保正对手机，光线充足</Text>
      <SmallButton label="开始采集" onPress={capture}>
        <Icon picture="/common/faceImg.png" width={360} style={styles.face} />
      </SmallButton>
      <View style={styles.buttons}>
        <SmallButton style={styles.edit} onPress={() => NavigationService.navigate('Certification')}>
          <Text style={[look.link, styles.editTitle]}>重新编辑资料</Text>
        </SmallButton>
        <GuardedButton title="采集本人人脸" width={300} uploadTo={capture} />
      </View>
    </Page>
  )
}

/**
 * The radius of `face` is half the picture's width of 360, which rounds a square picture into a
 * circle.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SH(80), paddingVertical: SH(80) },
  face: { borderRadius: SW(180) },
  buttons: { flexDirection: 'row', gap: SW(40) },
  edit: {
    justifyContent: 'center',
    width: SW(300),
    height: SH(72),
    borderWidth: 1,
    borderRadius: SH(72),
    borderColor: color.themeColor,
  },
  editTitle: { fontSize: ST(30) },
})
