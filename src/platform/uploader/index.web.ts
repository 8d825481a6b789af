import type { SendFile } from './types'

export const sendFile: SendFile = async ({ url, uri, field, mimeType, texts, onProgress, signal }) => {
  const blob = await (await fetch(uri)).blob()
  signal.throwIfAborted()
  // The type stands on the file's part: as a header it would replace the form's own, which names the boundary.
  const type = blob.type || mimeType
  const form = new FormData()
  Object.entries(texts).forEach(([name, text]) => form.append(name, text))
  form.append(field, new Blob([blob], { type }), `${field}.${type.split('/')[1]}`)

  // fetch tells of no progress.
  const request = new XMLHttpRequest()
  return new Promise((resolve, reject) => {
    request.upload.onprogress = ({ loaded, total }) => onProgress(total ? loaded / total : 0)
    request.onload = () => resolve({ status: request.status, body: request.responseText })
    request.onerror = request.onabort = reject
    signal.addEventListener('abort', () => request.abort())
    request.open('POST', url)
    request.send(form)
  })
}
