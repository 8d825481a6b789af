/*
 * Lets the user of a form record a spoken introduction, hear it and replace it. Without a
 * `sound_src` there is a picture to press for recording; with one, the play bar and a link to
 * record anew. Both lead to `recordVoice`, whose result goes to the form through `change`.
 */
import { StyleSheet, View } from 'react-native'
import { PictureButton } from '@/components/buttons/PictureButton'
import { RowLink } from '@/components/forms/RowButton'
import { useVoice } from '@/components/media/useVoice'
import { useAction } from '@/hooks/useAction'
import type { ProviderEntryRecord } from './ProviderEntry'
import { recordVoice } from './recordVoice'
import { VoicePlayBar } from './VoicePlayBar'

type Voice = Pick<ProviderEntryRecord, 'sound_src' | 'sound_time'>

/** Of a form: how somebody introduces themselves. What is there stays until there is another. */
export function VoiceField({ sound_src, sound_time, change }: Voice & { change(voice: Voice): void }) {
  const voice = useVoice(sound_src)
  const act = useAction()
  // Playback stops first, or the old voice would sound into the new recording. Address and length
  // arrive together, so the length shown fits the voice.
  function speak() {
    voice.stop()
    act(async () => {
      const spoken = await recordVoice()
      if (spoken) change(spoken)
    })
  }
  // This early return has to stay below the hooks, which must run in the same order with and
  // without a voice.
  if (!sound_src)
    return (
      <PictureButton
        label="录音"
        picture="/ProfessionalServices/InformationFilling/soundRecording.png"
        width={196}
        style={styles.tile}
        onPress={speak}
      />
    )
  return (
    <View style={styles.voice}>
      <VoicePlayBar voice={voice} sound_time={sound_time} />
      <RowLink onPress={speak}>重新录音</RowLink>
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { alignSelf: 'flex-start' },
  voice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
