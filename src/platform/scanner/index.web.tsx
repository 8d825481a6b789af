import { useEffect, useEffectEvent, useRef } from 'react'
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm'
import type { ScannerProps } from './types'

const BETWEEN_READS = 200

/** Not the browser's own: most have none, or one that needs services which many phones lack. */
async function openReader() {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill')
  prepareZXingModule({ overrides: { locateFile: () => readerFile } }) // or it comes from a public server
  return new BarcodeDetector()
}

const openCamera = async () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })

/** The browser's own element: the phones' package leaves the camera on when its user goes before it has opened. */
export function Scanner(hear: ScannerProps) {
  const view = useRef<HTMLVideoElement>(null)
  const read = useEffectEvent((text: string) => hear.onRead(text))
  const fail = useEffectEvent(() => hear.onFail())
  useEffect(() => {
    let isOpen = true
    const camera = openCamera()

    async function watch(video: HTMLVideoElement) {
      const opening = openReader()
      video.srcObject = await camera
      const reader = await opening
      while (isOpen) {
        const [code] = video.readyState >= video.HAVE_CURRENT_DATA ? await reader.detect(video) : []
        if (code && isOpen) read(code.rawValue)
        await new Promise((resolve) => setTimeout(resolve, BETWEEN_READS))
      }
    }
    watch(view.current!).catch((error) => {
      console.warn(error)
      if (isOpen) fail()
    })
    return () => {
      isOpen = false
      camera.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => {})
    }
  }, [])
  return (
    <video
      ref={view}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  )
}
