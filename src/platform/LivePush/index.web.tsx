import { useEffect, useEffectEvent, useRef } from 'react'
import { FRAME_MS, push, SIZE } from './push.web'
import type { LivePushProps } from './types'

const openCamera = async (camera: LivePushProps['camera']) =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: camera === 'front' ? 'user' : 'environment' } })

/** Draws as much of the film's middle as fills the canvas. */
function draw(film: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const scale = Math.max(SIZE.width / film.videoWidth, SIZE.height / film.videoHeight)
  const [width, height] = [film.videoWidth * scale, film.videoHeight * scale]
  canvas.getContext('2d')?.drawImage(film, (SIZE.width - width) / 2, (SIZE.height - height) / 2, width, height)
}

/** The stream comes from a canvas, so that another camera doesn't end it. */
export function LivePush({ rtmpURL, camera, started, onFail }: LivePushProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  const fail = useEffectEvent((what: 'camera' | 'stream', error?: unknown) => {
    console.warn(error)
    onFail(what)
  })

  useEffect(() => {
    const film = Object.assign(document.createElement('video'), { muted: true, playsInline: true })
    const opening = openCamera(camera)
    let drawing: ReturnType<typeof setInterval> | undefined
    let isOpen = true
    async function show() {
      film.srcObject = await opening
      for (const track of film.srcObject.getTracks()) track.onended = () => fail('camera')
      await film.play()
      if (isOpen) drawing = setInterval(() => canvas.current && draw(film, canvas.current), FRAME_MS)
    }
    show().catch((error) => isOpen && fail('camera', error))
    return () => {
      isOpen = false
      clearInterval(drawing)
      opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => {})
    }
  }, [camera])

  useEffect(() => {
    if (!started) return
    const end = new AbortController()
    push(canvas.current!, rtmpURL, end.signal).catch((error) => end.signal.aborted || fail('stream', error))
    return () => end.abort()
  }, [started, rtmpURL])

  return (
    <canvas
      ref={canvas}
      {...SIZE}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover', background: 'black' }}
    />
  )
}
