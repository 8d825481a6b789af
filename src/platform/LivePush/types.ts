/** What the camera sees, and the microphone hears, on its way to the streaming server. The picture fills its box. */
export interface LivePushProps {
  /** Where the stream goes. */
  rtmpURL: string
  camera: 'back' | 'front'
  /** The stream runs. Without it the picture is for the anchor alone. */
  started: boolean
  /** The camera or the microphone may not be used, or the stream has broken off. Only a new `LivePush` tries again. */
  onFail(what: 'camera' | 'stream'): void
}
