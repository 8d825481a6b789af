import { Hono, type HonoRequest } from 'hono'
import { UploadApi } from '@/api/UploadApi'
import { Refusal, serve } from '../answers'
import { photo } from '../pictures/photo'

const PATHS = Object.values(UploadApi).map(({ path }) => path)

/** These come as multipart forms, without any of the app's headers. */
export const isUpload = (request: HonoRequest) =>
  PATHS.includes(request.path) && !!request.header('content-type')?.startsWith('multipart/form-data')

const stored: Blob[] = []

const CALLED = { image: '图片', video: '视频', audio: '录音' }

function store(file: unknown, kind: keyof typeof CALLED) {
  // No type with a "+": an SVG picture could run scripts as this website.
  if (!(file instanceof Blob) || !file.size || !new RegExp(`^${kind}/[\\w.-]+$`).test(file.type))
    throw new Refusal(2000, `请上传${CALLED[kind]}文件`)
  return `/ovani/upload/${stored.push(file)}`
}

serve([UploadApi.uploadImg, UploadApi.uploadImgFile], ({ image }) => ({ path: store(image, 'image') }))
serve(UploadApi.uploadAudio, ({ audio }) => ({ path: store(audio, 'audio') }))
// This server can't look into a video: one of its own photos stands for the cover.
serve(UploadApi.uploadVideo, ({ video }) => ({ path: store(video, 'video'), video_pic: photo('风景', stored.length) }))

export const uploads = new Hono().get('/ovani/upload/:id', async (c) => {
  const file = stored[Number(c.req.param('id')) - 1]
  if (!file) return c.notFound()
  const headers = { 'Content-Type': file.type, 'X-Content-Type-Options': 'nosniff', 'Accept-Ranges': 'bytes' }
  // Players ask for a video piece by piece.
  const [, from, to] = c.req.header('Range')?.match(/^bytes=(\d+)-(\d*)$/) ?? []
  if (!from) return c.body(await file.arrayBuffer(), 200, headers)
  const piece = file.slice(Number(from), to ? Number(to) + 1 : undefined)
  if (!piece.size) return c.body(null, 416)
  const range = `bytes ${from}-${Number(from) + piece.size - 1}/${file.size}`
  return c.body(await piece.arrayBuffer(), 206, { ...headers, 'Content-Range': range })
})
