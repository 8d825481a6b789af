import { useEffect, useEffectEvent } from 'react'
import { requireNativeComponent, StyleSheet, UIManager, type ViewProps } from 'react-native'
import { system } from '../system'
import type { LivePushProps } from './types'

// The vendor's own view, in builds that have it. What its numbers mean differs between the two systems.
const forSystem = <Value,>(android: Value, ios: Value) => (system === 'android' ? android : ios)

const video = {
  fps: 20,
  bps: 3.6 * 1024 * 1024,
  maxFrameInterval: 60,
  encodeOrientation: 0, // portrait
  h264Profile: forSystem(0, 2), // baseline
  customVideoEncodeSize: { width: 720, height: 1280 },
}
const audio = { rate: 44100, bitrate: 96 * 1024 }

const streamingConfig = {
  muted: false,
  zoom: 0,
  focus: false,
  faceBeautyEnable: false,
  faceBeautySetting: { beautyLevel: 1, whiten: 1, redden: 0.8 },
  watermarkSetting: { src: null, alpha: 122, position: { x: 0, y: 0 }, size: { width: 50, height: 20 } },
  pictureStreamingFile: null,
  pictureStreamingEnable: false,
  torchEnable: false,
  previewMirrorEnable: false,
  encodingMirrorEnable: false,
  audioMixFile: { filePath: null, loop: true },
  playMixAudio: false,
  audioMixVolume: { micVolume: 0.5, musicVolume: 0.5 },
  playbackEnable: false,
  profile: {
    videoStreamingSetting: video,
    audioStreamingSetting: audio,
    encodingSize: 1, // 480 lines
    avCodecType: forSystem(3, 0), // by software, or the system's own
    cameraStreamingSetting: {
      resolution: forSystem(3, 2), // medium
      focusMode: 2, // follows the picture
      videoOrientation: 1, // portrait
    },
    microphoneSteamingSetting: { sampleRate: 44100, channel: 0, isAecEnable: false },
    quicEnable: false,
    bitrateAdjustMode: 0, // automatic
    adaptiveBitrateRange: { minBitrate: 1024, maxBitrate: 1024 * 1024 },
    encoderRCMode: 1, // the bitrate before the picture
    streamInfoUpdateInterval: 5,
    video,
    audio,
  },
}

interface NativeProps extends ViewProps, Pick<LivePushProps, 'rtmpURL' | 'camera' | 'started'> {
  onStateChange(event: { nativeEvent: { state: string } }): void
}

const host =
  UIManager.hasViewManagerConfig('LivePushView') &&
  requireNativeComponent<NativeProps & typeof streamingConfig>('LivePushView')

const BROKEN = ['DISCONNECTED', 'IOERROR']

export function LivePush({ rtmpURL, camera, started, onFail }: LivePushProps) {
  const tellMissing = useEffectEvent(() => onFail('camera'))
  useEffect(() => {
    if (!host) tellMissing()
  }, [])
  if (!host) return null
  const Host = host
  return (
    <Host
      {...streamingConfig}
      {...{ rtmpURL, camera, started }}
      style={StyleSheet.absoluteFill}
      onStateChange={({ nativeEvent: { state } }) => started && BROKEN.includes(state) && onFail('stream')}
    />
  )
}
