import { system } from '../system'
import type { StartRecording } from './types'

const SPEECH = { extension: '.m4a', sampleRate: 44100, numberOfChannels: 2, bitRate: 32000 }

export const startRecording: StartRecording = async () => {
  const { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync } = await import('expo-audio')
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true })
  const recorder = new AudioModule.AudioRecorder({
    ...SPEECH,
    ...(system === 'ios'
      ? { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH }
      : { outputFormat: 'mpeg4', audioEncoder: 'aac' }),
  })
  await recorder.prepareToRecordAsync()
  recorder.record()

  async function end() {
    await recorder.stop()
    // An iPhone that may record plays more quietly.
    await setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true })
    return { uri: recorder.uri!, mimeType: 'audio/mp4' }
  }
  let ended: ReturnType<typeof end> | undefined
  return {
    seconds: () => recorder.getStatus().durationMillis / 1000,
    stop: () => (ended ??= end()),
  }
}
