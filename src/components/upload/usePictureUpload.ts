import { useState } from 'react'
import type { Watermark } from '@/api/client/upload'
import { useHoldForm } from '@/hooks/uploads'
import { useLatest } from '@/hooks/useLatest'
import { useScreen } from '@/hooks/useScreen'
import type { PickedFile } from '@/platform/picker/types'
import { askFor } from '@/router/screens'
import { askUploadAgain } from './askUploadAgain'
import { pick } from './pick'
import { uploadInOrder } from './uploadInOrder'

export interface PictureOptions {
  is_water?: Watermark
  cropping?: boolean
}

/** `add` has the user pick pictures and uploads them; `onAdded` hears of them in the order of selection. */
export function usePictureUpload({ is_water, cropping }: PictureOptions, onAdded: (path: string) => void) {
  const [onTheirWay, setOnTheirWay] = useState(0)
  const added = useLatest(onAdded)
  const screen = useScreen()
  useHoldForm(onTheirWay > 0)

  async function add(most: number) {
    const files = await askFor(screen, () => pick({ kind: 'image', most, cropping }))
    if (files.length) await send(files)
  }
  async function send(files: PickedFile[]): Promise<void> {
    const failed: PickedFile[] = []
    setOnTheirWay((count) => count + files.length)
    await uploadInOrder(files, is_water, (path, file) => {
      setOnTheirWay((count) => count - 1)
      if (path) added.current?.(path)
      else failed.push(file)
    })
    if (failed.length && (await askUploadAgain(screen))) await send(failed)
  }
  return { add, onTheirWay }
}
