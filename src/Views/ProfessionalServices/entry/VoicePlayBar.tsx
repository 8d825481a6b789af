/*
 * Draws the bar that plays a recorded voice, with its length in seconds beside it. The caller owns
 * the playback and passes it in as `voice`; the bar renders its `player`, toggles it on a press
 * and lays `Wipe` over the icon while it plays.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics/Text'
import { Icon } from '@/components/media/Picture'
import type { useVoice } from '@/components/media/useVoice'
import { Pressable } from '@/platform/Pressable'
import { color, look } from '@/styles'
import { SH, SW } from '@/utils/ScreenUtils'
import { int, type Id } from '@/utils/values'

/**
 * Gives at least two digits: 7 becomes '07' and 60 stays '60'. A missing or unreadable length
 * becomes '00'.
 */
export const secondsText = (seconds?: Id) => String(int(seconds) || 0).padStart(2, '0')

interface Props {
  voice: ReturnType<typeof useVoice>
  /** How long it is. One without a length can't be played. */
  sound_time?: Id
}

/** Plays how an expert introduces themselves. */
export const VoicePlayBar = ({ voice, sound_time }: Props) => (
  <View style={styles.bar}>
    {voice.player}
    <Pressable
      role="button"
      aria-label={voice.isPlaying ? '暂停录音' : '播放录音'}
      hitSlop={SH(16)}
      style={styles.button}
      onPress={() => int(sound_time) > 0 && voice.toggle()}
    >
      <Icon picture="/ProfessionalServices/InformationFilling/voice.png" width={42} />
      {voice.isPlaying && <Wipe />}
    </Pressable>
    <Text style={look.body}>{`${secondsText(sound_time)}"`}</Text>
  </View>
)

/**
 * One round lasts 800 ms in 10 steps, so the patch moves every 80 ms.
 */
const WIPE_MS = 800
const STEPS = 10

/** Uncovers the sound's waves from the left, again and again. */
function Wipe() {
  const [step, setStep] = useState(0)
  // `Wipe` is mounted just while the voice plays. The interval has to be cleared with it, or it
  // would go on ticking after the playback.
  useEffect(() => {
    const moving = setInterval(() => setStep((before) => (before + 1) % STEPS), WIPE_MS / STEPS)
    return () => clearInterval(moving)
  }, [])
  // A patch in the button's own colour moves right across the icon. Its left edge advances by 10 a
  // step up to step 5, then by 2: step 4 gives min(40, 48) = 40, step 6 gives min(60, 52) = 52 and
  // step 9 gives min(90, 58) = 58. After that it starts again at 0.
  return <View style={[styles.wipe, { left: SW(Math.min(step * 10, 40 + step * 2)) }]} />
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: SW(16) },
  button: {
    justifyContent: 'center',
    width: SW(180),
    height: SW(60),
    paddingHorizontal: SW(20),
    borderRadius: SW(60),
    overflow: 'hidden',
    backgroundColor: color.themeColor,
  },
  wipe: { position: 'absolute', width: SW(42), height: SW(52), backgroundColor: color.themeColor },
})
