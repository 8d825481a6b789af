import type { StartRecording } from './types'

/** By the browser's own recorder, which chooses the format. */
export const startRecording: StartRecording = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true })
  const recorder = new MediaRecorder(stream)
  const parts: Blob[] = []
  recorder.ondataavailable = ({ data }) => parts.push(data)
  const ended = new Promise((resolve) => (recorder.onstop = resolve)).then(() => {
    const [mimeType] = recorder.mimeType.split(';') // the codec after it is no part of a file's type
    return { uri: URL.createObjectURL(new Blob(parts, { type: mimeType })), mimeType }
  })
  recorder.start()
  const startedAt = performance.now()
  return {
    seconds: () => (performance.now() - startedAt) / 1000,
    isOn: () => recorder.state === 'recording',
    stop() {
      if (recorder.state !== 'inactive') recorder.stop()
      stream.getTracks().forEach((track) => track.stop())
      return ended
    },
  }
}
