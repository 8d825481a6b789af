import { answerOf, tellFailure } from '@/api/client/ApiClient'
import { uploadImage, type Watermark } from '@/api/client/upload'
import { $loading } from '@/platform/overlays'
import type { PickedFile } from '@/platform/picker/types'
import { withWaiting } from '@/utils/waiting'

/**
 * Uploads pictures side by side under the waiting mark. `onEnded` hears of each in the order of the files; one that
 * has failed has no path, and the user has been told.
 */
export const uploadInOrder = (
  files: PickedFile[],
  is_water: Watermark | undefined,
  onEnded: (path: string | undefined, file: PickedFile) => void,
) =>
  withWaiting($loading, async () => {
    const uploads = files.map((file) => answerOf(uploadImage(file, { is_water })))
    for (const [at, upload] of uploads.entries()) {
      const answer = await upload
      if (answer?.code !== 200) tellFailure(answer)
      else if (!answer.data?.path) tellFailure()
      onEnded(answer?.code === 200 ? answer.data?.path : undefined, files[at])
    }
  })
