import type { SendFile } from './types'

export const sendFile: SendFile = async ({ url, uri, field, mimeType, texts, onProgress, signal }) => {
  const { File, UploadType } = await import('expo-file-system')
  const file = new File(uri.startsWith('/') ? `file://${uri}` : uri)
  const task = file.createUploadTask(url, {
    uploadType: UploadType.MULTIPART,
    fieldName: field,
    mimeType: file.type || mimeType,
    parameters: texts,
    onProgress: ({ bytesSent, totalBytes }) => onProgress(totalBytes > 0 ? bytesSent / totalBytes : 0),
    signal,
  })
  return task.uploadAsync()
}
