/*
 * Opens a panel in which the user records their voice, and gives back where the upload is kept and
 * how long it lasts. `begin` starts a take, an interval counts its seconds, `end` stops it and
 * `send` uploads the file, after which `onVoice` ends the panel. These steps wait for the
 * microphone or the server, so they compare the token in `newest` after waiting and give up when
 * it has changed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { answerOf } from '@/api/client/ApiClient'
import { uploadSound } from '@/api/client/upload'
import { Text } from '@/components/basics/Text'
import { RoundButton } from '@/components/buttons/RoundButton'
import { useRest } from '@/components/buttons/useRest'
import { askPermission } from '@/components/dialogs/askPermission'
import { Backdrop } from '@/components/dialogs/Backdrop'
import { Overlay } from '@/components/dialogs/Overlay'
import { Ground, Icon } from '@/components/media/Picture'
import { askUploadAgain } from '@/components/upload/askUploadAgain'
import { present } from '@/hooks/present'
import { useAction } from '@/hooks/useAction'
import { useScreen } from '@/hooks/useScreen'
import { alert, toast } from '@/platform/overlays'
import { startRecording } from '@/platform/recording'
import type { Recording, Take } from '@/platform/recording/types'
import { color, look } from '@/styles'
import { ST, SW } from '@/utils/ScreenUtils'
import { secondsText } from './VoicePlayBar'

interface Voice {
  /** Where the server keeps it. */
  sound_src: string
  /**
   * Whole seconds, as last counted while the take was running.
   */
  sound_time: number
}

/** Within a deed: has the user speak, and uploads that. Ends with nothing when they leave without a voice. */
export const recordVoice = () =>
  present<Voice | undefined>((end) => <VoiceRecordPanel onVoice={end} clickCancel={() => end(undefined)} />, undefined)

const MOST_SECONDS = 60

const tellRefusal = () => alert('提示', 'APP需要使用录音，请打开录音权限允许APP使用')
/**
 * On a refusal it tells the user and gives undefined, which `begin` takes as a no.
 */
const mayRecord = async () => (await askPermission('microphone')) || void tellRefusal()

/**
 * Stops a take whose sound isn't wanted. The effect's cleanup also comes here after `end`, so
 * `stop` is called a second time on the same take; if that fails, it just goes to the console.
 */
const drop = (take: Take) => void take.stop().catch(console.warn)

function VoiceRecordPanel({ onVoice, clickCancel }: { onVoice(voice: Voice): void; clickCancel(): void }) {
  const screen = useScreen()
  const act = useAction()
  const [take, setTake] = useState<Take>()
  const [seconds, setSeconds] = useState(0)
  const [isSending, setIsSending] = useState(false)
  /** Stands for the take that counts. A newer one or the panel's end drops what is still on its way. */
  const newest = useRef({})
  // Asks for the microphone as soon as the panel opens, ahead of the first press. The cleanup sets
  // a new token, so a start or an upload that finishes after the panel has gone finds itself
  // outdated.
  useEffect(() => {
    void mayRecord()
    return () => void (newest.current = {})
  }, [])

  async function begin() {
    // From here on an upload of the take before is outdated and returns early, without resetting
    // its own flag. That is why `isSending` is cleared right below.
    const own = (newest.current = {})
    setIsSending(false)
    if (!(await mayRecord())) return
    const begun = await startRecording().catch(tellRefusal)
    if (!begun) return
    // The panel may have closed while the microphone was starting. This take never reaches the
    // state, so the effect's cleanup wouldn't stop it.
    if (newest.current !== own) return drop(begun)
    setSeconds(0)
    setTake(begun)
  }
  // The take leaves the state first, which ends the counting and turns the button back to its
  // start title while the file is still being finished.
  async function end(ended: Take) {
    const own = newest.current
    setTake(undefined)
    const file = await ended.stop().catch(() => undefined)
    if (newest.current !== own) return
    // `seconds` is a whole number, so a take of 0.9 seconds counts as 0 and is refused in the same
    // words as one without a file.
    if (!file || !seconds) return toast('录音时间太短，请重新录制')
    await send(file, seconds)
  }
  // Uploads a finished take. Success needs both code 200 and a path. After a failure the user is
  // asked, and a yes sends the same file again, so they needn't speak anew; after a no the panel
  // stays open for another take.
  async function send(file: Recording, sound_time: number): Promise<void> {
    const own = newest.current
    setIsSending(true)
    const answer = await answerOf(uploadSound(file))
    if (newest.current !== own) return
    setIsSending(false)
    if (answer?.code === 200 && answer.data?.path) onVoice({ sound_src: answer.data.path, sound_time })
    else if (await askUploadAgain(screen)) await send(file, sound_time)
  }

  // An effect event sees the values of the latest render, although the interval is set up just
  // once for a take. Through a plain closure `end` would see `seconds` as it was when the take
  // began, 0, and refuse it as too short.
  const count = useEffectEvent((running: Take) => {
    // At 60.9 seconds `passed` is 60 and still shown; at 61 the take ends, and `seconds` stays 60
    // for the upload. A recorder that has stopped by itself, or another screen on top, also ends
    // the take, and what was spoken until then is still sent.
    const passed = Math.floor(running.seconds())
    if (passed > MOST_SECONDS || !running.isOn() || !screen.isOnTop()) void end(running)
    else setSeconds(passed)
  })
  // Looks five times a second, so the shown second is never far behind and a stopped recorder is
  // noticed soon.
  useEffect(() => {
    if (!take) return
    const counting = setInterval(() => count(take), 200)
    // Runs when the take leaves the state and also when the panel closes in the middle of one, so
    // that the microphone isn't left on.
    return () => {
      clearInterval(counting)
      drop(take)
    }
  }, [take])

  const title = take ? '结束' : '开始'
  // One button both starts and ends a take. Presses are ignored while `useRest`, which is given
  // the changing title, says that the button rests.
  const isResting = useRest(title)
  const press = () => isResting || (take ? end(take) : act(begin))
  return (
    <Overlay onBack={clickCancel}>
      <Backdrop onPress={clickCancel}>
        <View role="dialog" aria-label="录音" style={styles.box}>
          <Text style={look.heading}>录音</Text>
          <View style={styles.ring}>
            <Ground picture="/ProfessionalServices/InformationFilling/qaun.png" />
            <View style={styles.disc}>
              <Icon picture="/ProfessionalServices/InformationFilling/recoading.png" width={60} height={80} />
            </View>
          </View>
          <Text style={look.title}>{secondsText(seconds)}</Text>
          <Text style={[look.hint, styles.state]}>{isSending ? '正在上传…' : ' '}</Text>
          <RoundButton title={title} btnWidth={SW(320)} sure={press} />
        </View>
      </Backdrop>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  state: { lineHeight: ST(36) },
  box: {
    alignItems: 'center',
    gap: SW(20),
    width: SW(552),
    padding: SW(40),
    borderRadius: SW(16),
    backgroundColor: color.white,
  },
  ring: { alignItems: 'center', justifyContent: 'center', width: SW(200), height: SW(200) },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SW(160),
    height: SW(160),
    borderRadius: SW(160),
    backgroundColor: color.themeColor,
  },
})
