import { system } from '../system'
import type { StartRecording } from './types'

const SPEECH = { extension: '.m4a', sampleRate: 44100, bitRate: 32000 }

export const startRecording: StartRecording = async () => {
  const { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync } = await import('expo-audio')
  const recorder = new AudioModule.AudioRecorder({
    ...SPEECH,
    ...(system === 'ios'
      ? // For two channels its encoder wants more bits.
        { numberOfChannels: 1, outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.HIGH }
      : { numberOfChannels: 2, outputFormat: 'mpeg4', audioEncoder: 'aac' }),
  })
  // An iPhone that may record plays more quietly.
  const allow = (allowsRecording: boolean) => setAudioModeAsync({ allowsRecording, playsInSilentMode: true })
  const end = () => recorder.stop().finally(() => allow(false))
  try {
    await allow(true)
    await recorder.prepareToRecordAsync()
    recorder.record()
  } catch (error) {
    await end()
    throw error
  }
  let ended: Promise<void> | undefined
  return {
    seconds: () => recorder.getStatus().durationMillis / 1000,
    isOn: () => recorder.isRecording,
    async stop() {
      await (ended ??= end())
      return { uri: recorder.uri!, mimeType: 'audio/mp4' }
    },
  }
}
