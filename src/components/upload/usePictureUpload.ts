import { useState } from 'react'
import { answerOf, tellFailure } from '../../api/client/ApiClient'
import { uploadImage, type Watermark } from '../../api/client/upload'
import { useHoldForm } from '../../hooks/uploads'
import { $loading } from '../../platform/overlays'
import { withWaiting } from '../../utils/waiting'
import { pick } from './pick'
import { useLatest } from './useLatest'

export interface PictureOptions {
  is_water?: Watermark
  cropping?: boolean
}

/** `add` has the user pick pictures and uploads them side by side; `onAdded` hears of them in the order of selection. */
export function usePictureUpload({ is_water, cropping }: PictureOptions, onAdded: (path: string) => void) {
  const [onTheirWay, setOnTheirWay] = useState(0)
  const added = useLatest(onAdded)
  useHoldForm(onTheirWay > 0)

  async function add(most: number) {
    const files = await pick({ kind: 'image', most, cropping })
    if (!files.length) return
    setOnTheirWay((count) => count + files.length)
    await withWaiting($loading, async () => {
      for (const upload of files.map((file) => answerOf(uploadImage(file, { is_water })))) {
        const answer = await upload
        setOnTheirWay((count) => count - 1)
        if (answer?.code !== 200) tellFailure(answer)
        else if (answer.data?.path) added.current?.(answer.data.path)
        else tellFailure()
      }
    })
  }
  return { add, onTheirWay }
}
