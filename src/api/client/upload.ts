import { AppConfig } from '@/config/AppConfig'
import type { PickedFile } from '@/platform/picker/types'
import type { Recording } from '@/platform/recording/types'
import { sendFile } from '@/platform/uploader'
import { keepAsker } from '@/router/screens'
import { UploadApi } from '../UploadApi'
import { errorFunc, originNow, responseFunc } from './ApiClient'
import { RequestError } from './send'
import type { Answer } from './operation'

interface Watch {
  /** Whole percent. */
  onProgress?(percent: number): void
  /** Cancels it, and it ends like a failed one. */
  signal?: AbortSignal
}

/** "1" has the server put its watermark on the picture, "2" doesn't. */
export type Watermark = '1' | '2'

const KINDS = {
  image: { path: UploadApi.uploadImgFile.path, mimeType: 'image/jpeg' },
  video: { path: UploadApi.uploadVideo.path, mimeType: 'video/mp4' },
  audio: { path: UploadApi.uploadAudio.path, mimeType: 'audio/mp4' },
}

/** An upload may take any time, but has failed when it stands still for this long. */
const MOST_SECONDS_STILL = 120

async function upload(
  field: keyof typeof KINDS,
  file: Pick<PickedFile, 'uri' | 'mimeType'>,
  texts: Record<string, string>,
  { onProgress, signal }: Watch = {},
) {
  const url = AppConfig.BASE_URL + KINDS[field].path
  const own = new AbortController()
  signal?.addEventListener('abort', () => own.abort())
  if (signal?.aborted) own.abort()
  // Counted in ticks, since the transfer goes on unheard while the app sleeps.
  let still = 0
  const watchdog = setInterval(() => ++still > MOST_SECONDS_STILL && own.abort(), 1000)
  try {
    const { status, body } = await sendFile({
      url,
      field,
      uri: file.uri,
      mimeType: file.mimeType || KINDS[field].mimeType,
      texts,
      signal: own.signal,
      onProgress(share) {
        still = 0
        onProgress?.(Math.floor(share * 100))
      },
    })
    return { status, config: { url }, data: JSON.parse(body) as unknown }
  } catch {
    throw new RequestError(0, url)
  } finally {
    clearInterval(watchdog)
  }
}

/** Told beside a picture or a video. */
const about = ({ size }: PickedFile) => ({ file_size: String(size), type: '8' })

function uploadHeeded(...sent: Parameters<typeof upload>) {
  const origin = originNow()
  return keepAsker(upload(...sent)).then((reply) => responseFunc<Answer<{ path: string }>>(reply, origin), errorFunc)
}

/** Ends as a request does: with the answer, whose shared codes have been heeded, or with a `RequestError`. */
export const uploadImage = (file: PickedFile, { is_water = '1', ...watch }: Watch & { is_water?: Watermark } = {}) =>
  uploadHeeded('image', file, { ...about(file), is_water }, watch)

/** Like `uploadImage`. */
export const uploadSound = (recording: Recording) => uploadHeeded('audio', recording, {})

/** Like `uploadImage`, but no code of its answer means anything to the rest of the app. */
export async function uploadVideo(file: PickedFile, watch: Watch = {}) {
  const { status, config, data } = await keepAsker(upload('video', file, about(file), watch))
  if (status !== 200) throw new RequestError(status, config.url, data)
  return data as Answer<{ path: string; video_pic: string }>
}
