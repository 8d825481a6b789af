import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { FRAME_MS, push, SIZE } from './push.web'
import type { LivePushProps } from './types'

/** Opens the camera or the microphone, until the returned end is called. It fails also when it is taken away later. */
function open(device: MediaStreamConstraints, use: (stream: MediaStream) => unknown, onFail: (error: unknown) => void) {
  let isOpen = true
  const fail = (error: unknown) => isOpen && onFail(error)
  // What was open before is let go first: many phones have one camera at a time.
  const opening = Promise.resolve().then(() => navigator.mediaDevices.getUserMedia(device))
  opening
    .then((stream) => {
      for (const track of stream.getTracks()) track.onended = fail
      return isOpen && use(stream)
    })
    .catch(fail)
  return () => {
    isOpen = false
    opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => {})
  }
}

/** Draws as much of the film's middle as fills the canvas. */
function draw(film: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const scale = Math.max(SIZE.width / film.videoWidth, SIZE.height / film.videoHeight)
  const [width, height] = [film.videoWidth * scale, film.videoHeight * scale]
  canvas.getContext('2d')?.drawImage(film, (SIZE.width - width) / 2, (SIZE.height - height) / 2, width, height)
}

/** The stream comes from a canvas, so that another camera doesn't end it. */
export function LivePush({ rtmpURL, camera, started, onFail }: LivePushProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const [sound, setSound] = useState<MediaStreamTrack>()
  const fail = useEffectEvent((what: 'camera' | 'stream', error: unknown) => {
    console.warn(error)
    onFail(what)
  })

  useEffect(() => {
    const film = Object.assign(document.createElement('video'), { muted: true, playsInline: true })
    const show = (stream: MediaStream) => {
      film.srcObject = stream
      return film.play()
    }
    const facingMode = camera === 'front' ? 'user' : 'environment'
    const close = open({ video: { facingMode } }, show, (error) => fail('camera', error))
    const drawing = setInterval(() => canvas.current && film.videoWidth && draw(film, canvas.current), FRAME_MS)
    return () => {
      clearInterval(drawing)
      close()
    }
  }, [camera])

  // Before the show is on air, for the browser may first ask the user.
  useEffect(() => {
    const listen = (stream: MediaStream) => setSound(stream.getAudioTracks()[0])
    return open({ audio: true }, listen, (error) => fail('camera', error))
  }, [])

  useEffect(() => {
    if (!started || !sound) return
    const end = new AbortController()
    push(canvas.current!, sound, rtmpURL, end.signal).catch((error) => {
      if (end.signal.aborted) return
      end.abort()
      fail('stream', error)
    })
    return () => end.abort()
  }, [started, sound, rtmpURL])

  return (
    <canvas
      ref={canvas}
      {...SIZE}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover', background: 'black' }}
    />
  )
}
