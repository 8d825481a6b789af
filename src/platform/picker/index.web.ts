import type { OpenPicker, PickedFile } from './types'

export const closesEarly = false

let endFormer = () => {}

/** The browser's file chooser; a phone's browser opens its camera for it. */
export const openPicker: OpenPicker = (source, { kind, most = 1 }) =>
  new Promise((resolve) => {
    // Older browsers don't tell that their chooser was left.
    endFormer()
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: `${kind}/*`,
      multiple: most > 1 && source === 'album',
      hidden: true,
    })
    if (source === 'camera') input.setAttribute('capture', 'environment')
    const end = () => {
      input.remove()
      resolve(Promise.all(Array.from(input.files ?? [], describe)))
      endFormer = () => {}
    }
    endFormer = input.onchange = input.oncancel = end
    document.body.appendChild(input).click()
  })

const describe = (file: File) =>
  new Promise<PickedFile>((resolve) => {
    const picked = { uri: URL.createObjectURL(file), size: file.size, mimeType: file.type }
    if (!file.type.startsWith('image/')) return resolve(picked)
    const image = new Image()
    image.onload = () => resolve({ ...picked, width: image.naturalWidth, height: image.naturalHeight })
    image.onerror = () => resolve(picked)
    image.src = picked.uri
  })
