import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { AppState, StyleSheet } from 'react-native'
import type { VideoProps } from './types'

export function Video({ ref, uri, paused, rate, volume, muted, repeat, fit, controls, ...hear }: VideoProps) {
  const player = useVideoPlayer(uri)
  useImperativeHandle(ref, () => ({ seek: (currentTime) => void Object.assign(player, { currentTime }) }))
  useEffect(() => {
    Object.assign(player, { playbackRate: rate, volume, muted, loop: repeat, timeUpdateEventInterval: 0.25 })
  }, [player, rate, volume, muted, repeat])
  // Setting the rate starts an iPhone's player, so this follows it.
  useEffect(() => void (paused ? player.pause() : player.play()), [player, paused, rate, volume, muted, repeat])

  useEventListener(player, 'sourceLoad', ({ duration }) => hear.onLoad(duration))
  useEventListener(player, 'timeUpdate', ({ currentTime }) => hear.onProgress(currentTime))
  useEventListener(player, 'playToEnd', () => repeat || hear.onEnd())
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && hear.onError())

  // The player pauses by itself when it loses the sound. Only what a call or another app has stopped plays on.
  const wasInterrupted = useRef(false)
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying !== player.playing || player.status !== 'readyToPlay') return // overtaken, or waiting for data
    wasInterrupted.current = !isPlaying && !paused && AppState.currentState !== 'active'
    hear.onPaused(!isPlaying)
  })
  const comeBack = useEffectEvent(() => wasInterrupted.current && hear.onPaused(false))
  useEffect(() => {
    const listening = AppState.addEventListener('change', (state) => state === 'active' && comeBack())
    return () => listening.remove()
  }, [])

  return (
    <VideoView
      player={player}
      contentFit={fit}
      nativeControls={controls}
      surfaceType="textureView" // the other kind takes no rounded corners
      style={StyleSheet.absoluteFill}
    />
  )
}
